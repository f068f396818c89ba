namespace Game;

/// <summary>Runs the scripts that have come with the content or an update, as long as the application lives.</summary>
public class LuaManager : Behaviour
{
    /// <summary>The script that begins all others.</summary>
    public const string Entry = "LuaScripts/Enter";

    private static bool _bLuaInit;

    public static LuaEnv? luaEnv { get; private set; }

    public static byte[]? AddLoader(string fileName) => LuaResLoader.GetLuaFile(fileName);

    public static byte[]? LoadPbFile(string pbfileName) => LuaResLoader.GetPBFile(pbfileName);

    public static byte[]? LoadBinSchemaFile(string binfileName) => LuaResLoader.GetBinPBFile(binfileName);

    protected override void Start()
    {
        KeepOnLoad(SceneObject);
        if (_bLuaInit)
        {
            return;
        }
        _bLuaInit = true;
        luaEnv = new LuaEnv(AddLoader);
        luaEnv.DoString($"require '{Entry}'", "chunk");
    }

    protected override void Update() => luaEnv?.Tick();

    protected override void OnDestroy() => (luaEnv, _bLuaInit) = (null, false);
}
