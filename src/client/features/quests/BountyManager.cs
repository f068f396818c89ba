using GameData;

namespace Game;

/// <summary>Tasks with a price on somebody's head.</summary>
public partial class BountyManager
{
    public static BountyManager Instance { get; } = new();

    /// <summary>The board shows the day's task, not the urgent one.</summary>
    public bool isSelectDaily { get; set; }

    /// <summary>An urgent task can be had now.</summary>
    public bool HasOpenedUrgentTask()
    {
        var now = TimeManager.Instance.PreciseServerTime;
        return DataReader<JinJiKaiFangShiJian>.DataList.Exists(window =>
            TimeSpan.TryParse(window.openTime, out var start) && now > now.Date + start && now < now.Date + start + TimeSpan.FromSeconds(window.time));
    }
}
