using GameData;

namespace Game;

/// <summary>How a title looks in views: a word, or a picture.</summary>
public static class TitleSign
{
    private const int Word = 1;
    private const int Picture = 2;

    public static string GetName(int title) =>
        GameTables.Instance.Row<ChengHao>(title) is { } row ? TextColorMgr.GetColorByQuality(Words.Of(row.nameId), row.quality) : "";

    /// <param name="title">0 for none</param>
    public static void Show(int title, Text text, Image image)
    {
        var row = GameTables.Instance.Row<ChengHao>(title);
        text.SceneObject.SetActive(row?.displayWay == Word);
        image.SceneObject.SetActive(row?.displayWay == Picture);
        if (row?.displayWay == Word)
        {
            text.Content = TextColorMgr.GetColorByQuality(Words.Of(row.icon), row.quality);
        }
        else if (row?.displayWay == Picture)
        {
            ResourceManager.SetSprite(image, GameDataUtils.GetIcon(row.icon));
        }
    }
}
