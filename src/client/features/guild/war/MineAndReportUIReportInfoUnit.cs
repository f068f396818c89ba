/*
 * Writes one report into its row and fits text, background and layout element to the height the
 * words take, which MineAndReportUI then adds up for its list.
 */
namespace Game;

/// <summary>A report from the war, as high as its words need.</summary>
public class MineAndReportUIReportInfoUnit : BaseUIBehaviour
{
    private const float BGWidth = 255;
    private const float BGHeightPadding = 10.5f;

    public float Height { get; private set; }

    public void SetData(string text)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        var words = FindComponent<Text>("MineAndReportUIMessageInfoUnitText");
        words.Content = text;
        var place = (RectTransform)words.Transform;
        // Read after the words are set, since the height depends on them. Words 30 high give a row
        // of 40.5.
        place.SizeDelta = place.SizeDelta with { Y = words.PreferredHeight };
        Height = words.PreferredHeight + BGHeightPadding;
        FindComponent<RectTransform>("MineAndReportUIMessageInfoUnitBG").SizeDelta = new Vector2(BGWidth, Height);
        GetComponent<LayoutElement>()!.PreferredHeight = Height;
    }
}
