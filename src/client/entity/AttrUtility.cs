namespace Game;

/// <summary>Attributes in words.</summary>
public static partial class AttrUtility
{
    /// <summary>What something adds to an attribute.</summary>
    public static string GetStandardAddDesc(int type, int value) => $"{GameDataUtils.GetChineseContent(type)} +{value}";
}
