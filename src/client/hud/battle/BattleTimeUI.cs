namespace Game;

/// <summary>The clock of a fight.</summary>
public class BattleTimeUI : BaseUIBehaviour
{
    private Text TextBattleTime;
    private int previous_time = -1;

    /// <param name="time">whole seconds</param>
    public void UpdateTime(int time)
    {
        if (time == previous_time)
        {
            return;
        }
        previous_time = time;
        time = Math.Max(time, 0);
        TextBattleTime.Content = time < 3600 ? $"{time / 60}:{time % 60:00}" : $"{time / 3600}:{time / 60 % 60:00}:{time % 60:00}";
    }

    public void ResetTime() => UpdateTime(0);

    protected override void InitUI()
    {
        base.InitUI();
        TextBattleTime = FindComponent<Text>("TextBattleTime");
    }

    protected override void OnEnable()
    {
        previous_time = -1;
        BattleTimeManager.Instance.AddCurrentTimeUIAction(UpdateTime);
        TimeManager.Instance.ForceSendSyncServerTime();
    }

    protected override void OnDisable() => BattleTimeManager.Instance.RemoveCurrentTimeUIAction(UpdateTime);
}
