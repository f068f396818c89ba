namespace Engine;

/// <summary>The assets that are there before any other bundle: one archive beside the program, opened on first use.</summary>
public static class Resources
{
    public const string FileName = "resources.vbnd";

    private static AssetBundle? bundle;

    public static EngineObject? Load(string path, Type type)
    {
        if (bundle == null)
        {
            bundle = AssetBundle.LoadFile(Path.Combine(Application.DataPath, FileName));
        }
        return bundle?.LoadPath(path, type);
    }

    public static T? Load<T>(string path) where T : EngineObject => (T?)Load(path, typeof(T));

    internal static void Reset() => bundle = null;
}
