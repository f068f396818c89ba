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
