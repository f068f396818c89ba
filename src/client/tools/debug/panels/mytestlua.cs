namespace Game;

/// <summary>Runs scripts from loose files, which needn't be built into the content first. They begin with Enter.lua.</summary>
public class @mytestlua : Behaviour
{
    private static readonly LuaEnv luaenvScriptCtrl = new(CustomLoaderMethod);

    protected override void Start() => luaenvScriptCtrl.DoString(" require('Enter')", "chunk");

    protected override void Update() => luaenvScriptCtrl.Tick();

    private static byte[]? CustomLoaderMethod(string name)
    {
        var path = PathUtil.Combine(PathSystem.StreamingAssetsPath, "LuaScripts", name.Replace('.', '/') + ".lua");
        Log.Info(path);
        return File.Exists(path) ? File.ReadAllBytes(path) : null;
    }
}
