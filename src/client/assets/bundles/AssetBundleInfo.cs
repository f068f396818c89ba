using System.Text.Json.Serialization;

namespace Game;

/// <summary>Where an asset lies: one entry of the map "abmap".</summary>
[Serializable]
public class AssetBundleInfo
{
    public string filename;
    public string hash;
    public int package;
    public int offset;
    public int length;
}

/// <summary>Reads the map without looking at types first, which would hold up the start.</summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(XDict<string, AssetBundleInfo>))]
internal sealed partial class BundleMapFormat : JsonSerializerContext;
