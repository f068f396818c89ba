namespace Game;

/// <summary>Scripts, their schema files and tables as bytes, read once. What is missing gives null, and may come later.</summary>
public static class LuaResLoader
{
    private const string LuaScriptsPB = "LuaScriptsPB/";
    private const string LuaScriptsBinPB = "LuaScriptsBinPB/";
    private const string SchemaExtension = ".pb";

    private static readonly Dictionary<string, byte[]> dic_LuaFileCache = [];
    private static readonly Dictionary<string, byte[]> dic_PBFileCache = [];
    private static readonly Dictionary<string, byte[]> dic_BinPBFileCache = [];

    public static byte[]? GetLuaFile(string fileName)
    {
        if (dic_LuaFileCache.ContainsKey(fileName) || !AssetBundleLoader.Instance.Knows(fileName) || AssetBundleLoader.Instance.IsAsMapped(fileName))
        {
            return Load(dic_LuaFileCache, fileName);
        }
        Log.Error($"'{fileName}' isn't the script that the map names; it doesn't run");
        return null;
    }

    public static byte[]? GetPBFile(string fileName) => Load(dic_PBFileCache, LuaScriptsPB + fileName.Replace(SchemaExtension, ""));

    public static byte[]? GetBinPBFile(string fileName) => Load(dic_BinPBFileCache, LuaScriptsBinPB + fileName.Replace(SchemaExtension, ""));

    /// <summary>A table, by the class of its rows.</summary>
    public static byte[]? GetBinFileBytes(string sfilename) => Load(dic_BinPBFileCache, "Data/cc_" + sfilename);

    private static byte[]? Load(Dictionary<string, byte[]> cache, string name)
    {
        if (!cache.TryGetValue(name, out var bytes)
            && AssetBundleLoader.Instance.Knows(name)
            && AssetLoader.LoadAssetNow(name, typeof(TextAsset)) is TextAsset asset)
        {
            cache[name] = bytes = asset.Bytes;
            AssetLoader.UnloadAsset(name, null);
        }
        return bytes;
    }
}
