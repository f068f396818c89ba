/*
 * Moves one text at a time across a strip, from right to left. Each Update shifts it and, once it
 * has left the strip or TakeBack has cleared IsRunning, asks BroadcastManager for the next, or
 * closes when there is none.
 */
namespace Game;

/// <summary>Texts that run from the right end of a strip to the left, one after another.</summary>
public class BroadcastUI : UIBase<BroadcastUI>
{
    private RectTransform content;
    private Text words;
    private float room;
    private float speed;

    public bool IsRunning { get; private set; }

    /// <summary>Makes room for the next when it is one of these.</summary>
    public void TakeBack(IReadOnlyCollection<string> contents) => IsRunning &= !contents.Contains(words.Content);

    protected override void Preprocessing()
    {
        isInterruptStick = false;
        isIgnoreToSpine = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        words = FindComponent<Text>("Content");
        content = words.RectTransform;
        room = FindComponent<RectTransform>("Strip").Size.X;
        // Units a second, from a setting in milliseconds for a quarter of the width: with a width
        // of 1200 and a setting of 5000, 300 * 1000 / 5000 gives 60.
        speed = UIConst.UI_SIZE_WIDTH / 4f * 1000 / GlobalNumbers.Get("timePerQuaterScreen");
    }

    protected override void Update()
    {
        content.AnchoredPosition -= new Vector2(speed * FrameClock.UnscaledDeltaTime, 0);
        // A text 300 wide is done at -300.
        if (IsRunning && content.AnchoredPosition.X > -content.Size.X)
        {
            return;
        }
        if (BroadcastManager.Instance.TakeNext() is { } next)
        {
            IsRunning = true;
            words.Content = next;
            // Measured after the text is set, since the check above needs the new width.
            content.SizeDelta = content.SizeDelta with { X = words.PreferredWidth };
            content.AnchoredPosition = content.AnchoredPosition with { X = room };
        }
        else
        {
            IsRunning = false;
            Close();
        }
    }
}
