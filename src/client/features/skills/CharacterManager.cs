using GameData;

namespace Game;

/// <summary>Body refining.</summary>
public partial class CharacterManager
{
    public static CharacterManager Instance { get; } = new();

    /// <summary>What a point gives, one attribute a line.</summary>
    public string GetPointAttr(int id)
    {
        var attributes = DataReader<Attrs>.Get(DataReader<LianTiShuXing>.Get(id).attributeTemplateID);
        return string.Concat(attributes.attrs.Zip(attributes.values, (type, value) => $"{GameDataUtils.GetChineseContent(type)}+{value}\n"));
    }
}
