/*
 * Fades in queued lines one at a time and reports when they run out. Init fills the queue and
 * shows the first line; each tap runs ShowNext, even in the middle of a fade, and the tap after
 * the last line closes the view and calls back.
 */
namespace Game;

/// <summary>Lines that tell what no picture does, one after another. A tap leads on.</summary>
public class SubtitlesUI : UIBase<SubtitlesUI>
{
    /// <summary>Seconds until a line can be read in full.</summary>
    private const float FadeTime = 5;

    private readonly Queue<string> content = [];
    private Text texContent;
    private Action? callback;
    private float shown;

    public void Init(IEnumerable<string> lines, Action callback)
    {
        content.Clear();
        foreach (var line in lines)
        {
            content.Enqueue(line);
        }
        this.callback = callback;
        ShowNext();
    }

    protected override void InitUI()
    {
        base.InitUI();
        texContent = FindComponent<Text>("texContent");
        FindComponent<ButtonCustom>("btnClose").onClickCustom = _ => ShowNext();
    }

    protected override void Update()
    {
        if (shown < 1)
        {
            // Grows from 0 to 1 and serves as the alpha: after 2.5 of the 5 seconds the line is
            // half visible.
            shown = Math.Min(1, shown + FrameClock.DeltaTime / FadeTime);
            texContent.Color = texContent.Color with { A = shown };
        }
    }

    private void ShowNext()
    {
        if (content.TryDequeue(out var line))
        {
            texContent.Content = line;
            shown = 0;
            return;
        }
        // Taken out of the field before it runs, so a further tap can't report the end twice and a
        // new Init from within the callback keeps its own.
        var end = callback;
        callback = null;
        Close();
        end?.Invoke();
    }
}
