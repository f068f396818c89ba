namespace Game;

/// <summary>Congratulates on new titles, one after another.</summary>
public class GotTitleUI : UIBase<GotTitleUI>
{
    /// <summary>Milliseconds for each.</summary>
    private const uint Time = 3000;

    private readonly Queue<int> titles = new();
    private uint timer;

    public static void Open(int titleId) =>
        OpenView()?.setTitle(titleId);

    public void setTitle(int titleId)
    {
        titles.Enqueue(titleId);
        if (timer == 0)
        {
            ShowNext();
        }
    }

    protected override void OnDisable()
    {
        TimerHeap.DelTimer(timer);
        timer = 0;
        titles.Clear();
        base.OnDisable();
    }

    private void ShowNext()
    {
        if (!titles.TryDequeue(out var title))
        {
            Close();
            return;
        }
        TitleSign.Show(title, FindComponent<Text>("Title"), FindComponent<Image>("TitleImage"));
        timer = TimerHeap.AddTimer(Time, 0, ShowNext);
    }
}
