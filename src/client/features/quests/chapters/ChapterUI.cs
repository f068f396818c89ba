using GameData;

namespace Game;

/// <summary>The card of a chapter: out of the dark, and back into it after a moment.</summary>
public class ChapterUI : UIBase<ChapterUI>
{
    /// <summary>Milliseconds.</summary>
    private const uint DARK_SPEED = 800;

    private const uint TimeToRead = 2000;

    private Image foreground = null!;
    private uint timer;
    private bool isClosing;

    public void ShowDarkMask(Action? onFinish) => Fade(Color.Clear, Color.Black, onFinish);

    protected override void InitUI()
    {
        base.InitUI();
        foreground = FindComponent<Image>("Foreground");
        FindComponent<ButtonCustom>("Background").onClickCustom = _ => FadeOut();
    }

    protected override void UpdateDataUI()
    {
        if (GameTables.Instance.Row<ZhangJiePeiZhi>(ChapterManager.Instance.CurChapter) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("Title"), GameDataUtils.GetIcon(row.pic));
            SetUITextContentIfExist("txChapter", row.chapterTitle);
            SetUITextContentIfExist("txContent", row.chapterDetails);
        }
        isClosing = false;
        Fade(Color.Black, Color.Clear, () =>
        {
            foreground.SceneObject.SetActive(false);
            timer = TimerHeap.AddTimer(TimeToRead, 0, FadeOut);
        });
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TimerHeap.DelTimer(timer);
        UIQueueManager.Instance.Islocked = false;
    }

    private void FadeOut()
    {
        if (!isClosing)
        {
            isClosing = true;
            ShowDarkMask(Close);
        }
    }

    private void Fade(Color from, Color to, Action? after)
    {
        TimerHeap.DelTimer(timer);
        foreground.SceneObject.SetActive(true);
        foreground.Color = from;
        StartRoutine(Auto.ColorTo(foreground, to, DARK_SPEED * 0.001f, Ease.FromType(EaseType.Linear)));
        timer = TimerHeap.AddTimer(DARK_SPEED, 0, () => after?.Invoke());
    }
}
