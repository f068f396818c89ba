using GameData;

namespace Game;

public class BossBookRecordCell : BaseUIBehaviour
{
    private const float Gap = 50;

    public void Show(string record) => SetText("TextRecord", record);

    /// <summary>Right behind the record, in the colours of its quality.</summary>
    public void ShowDrop(Items? item)
    {
        var text = FindComponent<Text>("TextDrop");
        text.Content = item == null ? "" : Words.Of(item.name);
        if (item != null)
        {
            var colors = GameDataUtils.GetTextColorByQuality(item.color);
            (text.Color, text.GetComponent<Outline>()!.EffectColor) = (colors["TextColor"], colors["TextOutlineColor"]);
            text.RectTransform.AnchoredPosition = new Vector2(FindComponent<Text>("TextRecord").PreferredWidth + Gap, 0);
        }
    }
}
