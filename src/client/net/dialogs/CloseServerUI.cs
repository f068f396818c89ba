namespace Game;

/// <summary>Counts down to the moment at which the server stops.</summary>
public class CloseServerUI : UIBase
{
    private const string ViewName = "CloseServerTips";
    private const int TimeText = 621307;

    private Text timeDown;
    private float countDownTime;
    private Action? countDownCallBack;

    public static CloseServerUI? Open() => (CloseServerUI?)UIManagerControl.Instance.OpenUI(ViewName, UINodesManager.T4RootOfSpecial);

    public static new void Close() => UIManagerControl.Instance.HideUI(ViewName);

    /// <param name="time">seconds</param>
    public void SetTime(int time, Action endAction)
    {
        countDownTime = time;
        countDownCallBack = endAction;
    }

    protected override void Awake()
    {
        base.Awake();
        timeDown = FindComponent<Text>("TimeDown");
    }

    protected override void Update()
    {
        if (countDownTime <= 0)
        {
            return;
        }
        countDownTime = Math.Max(0, countDownTime - FrameClock.UnscaledDeltaTime);
        var seconds = (int)Math.Ceiling(countDownTime);
        timeDown.Content = Words.Of(TimeText, $"{seconds / 60:00}", $"{seconds % 60:00}");
        if (countDownTime == 0)
        {
            var ended = countDownCallBack;
            countDownCallBack = null;
            ended?.Invoke();
        }
    }
}
