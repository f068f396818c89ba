using System.Reflection;
using System.Security.Cryptography;

namespace Game;

/// <summary>The first step of the program: the optional extension module, then the start-up object.</summary>
public class StartUpCommand
{
    private const string ExtensionMain = "Vaub.Main";

    public void Execute(object? message)
    {
        StartScene.Build();
        LoadExtension(Path.Combine(Application.PackagedDataPath, AppConst.CodeName));
        new SceneObject("GameManager").AddComponent<GameManager>().StartUp();
    }

    /// <summary>Foreign code runs only when it is the very module that this build names.</summary>
    private static void LoadExtension(string path)
    {
        if (!File.Exists(path))
        {
            return;
        }
        var code = File.ReadAllBytes(path);
        if (!Convert.ToHexString(SHA256.HashData(code)).Equals(AppConst.CodeDigest, StringComparison.OrdinalIgnoreCase))
        {
            Log.Error($"'{path}' isn't the extension that belongs to this build; it is left out");
            return;
        }
        var module = Assembly.Load(code);
        Log.Info(module);
        if (module.GetType(ExtensionMain) is { } main && main.IsAssignableTo(typeof(Component)))
        {
            new SceneObject("X").AddComponent(main);
        }
    }
}
