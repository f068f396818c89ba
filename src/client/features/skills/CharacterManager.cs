using GameData;

namespace Game;

/// <summary>Body refining.</summary>
public partial class CharacterManager
{
    public static CharacterManager Instance { get; } = new();

    /// <summary>What a point gives, one attribute a line.</summary>
    public string GetPointAttr(int id) =>
        DataReader<LianTiShuXing>.Get(id) is { } point && DataReader<Attrs>.Get(point.attributeTemplateID) is { } attributes
            ? string.Concat(attributes.attrs.Zip(attributes.values, (type, value) => $"{GameDataUtils.GetChineseContent(type)}+{value}\n"))
            : "";
}
