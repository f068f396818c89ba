namespace Game;

/// <summary>One message on its plate.</summary>
public class ToastUIItem : Behaviour
{
    private const float PlateMargin = 100;
    private const float PlatePadding = 15;

    [NotSaved] public bool Unused = true;

    private Text TextShow;
    private Image mBackground;

    public string Text
    {
        set
        {
            if (TextShow == null || mBackground == null)
            {
                return;
            }
            TextShow.Content = value;
            TextShow.RectTransform.SizeDelta = TextShow.RectTransform.SizeDelta with { Y = TextShow.PreferredHeight };
            mBackground.RectTransform.SizeDelta = new Vector2(
                MathF.Min(TextShow.PreferredWidth, TextShow.RectTransform.Size.X) + PlateMargin,
                TextShow.PreferredHeight + PlatePadding);
        }
    }

    protected override void Awake()
    {
        TextShow = BaseUIBehaviour.FindChildComponent<Text>(Transform, "TextCal/TextShow")!;
        mBackground = BaseUIBehaviour.FindChildComponent<Image>(Transform, "TextCal/Image")!;
    }
}
