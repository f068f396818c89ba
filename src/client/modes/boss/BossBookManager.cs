using Package;

namespace Game;

/// <summary>The bosses that the player follows, and when they come.</summary>
public partial class BossBookManager : BaseSubSystemManager
{
    /// <summary>Seconds before it that the player is told.</summary>
    private const int Notice = 300;

    private readonly Dictionary<int, int> TrackBossComeOutUtcDic = [];
    private TimeCountDown? bossBookCD;

    public static BossBookManager Instance { get; } = new();

    /// <summary>One is about to come. Otherwise the time until then begins to run.</summary>
    public bool CheckBossBookComeOutTip()
    {
        RemoveBossBookCountDown();
        if (TrackBossComeOutUtcDic.Count == 0)
        {
            return false;
        }
        var next = TrackBossComeOutUtcDic.Values.Min() - TimeManager.Instance.PreciseServerSecond;
        if (next <= Notice)
        {
            return true;
        }
        bossBookCD = new TimeCountDown(
            next - Notice,
            TimeFormat.SECOND,
            null!,
            static () => EventDispatcher.Broadcast(EventNames.BossBookComeOutTipUpdate),
            true);
        return false;
    }

    /// <summary>The player has looked: those that are due are forgotten.</summary>
    public void HideBossBookComeOutTip()
    {
        var due = TimeManager.Instance.PreciseServerSecond + Notice;
        foreach (var (boss, _) in TrackBossComeOutUtcDic.Where(boss => boss.Value <= due).ToList())
        {
            TrackBossComeOutUtcDic.Remove(boss);
        }
        CheckBossBookComeOutTip();
    }

    public void RemoveBossBookCountDown()
    {
        bossBookCD?.Dispose();
        bossBookCD = null;
    }

    public override void Release()
    {
        TrackBossComeOutUtcDic.Clear();
        RemoveBossBookCountDown();
    }

    protected override void AddListener() => Answer<TraceBossLabelInfoPush>(down =>
    {
        foreach (var boss in down.info.Where(boss => boss.nextTime > 0))
        {
            TrackBossComeOutUtcDic[boss.labelId] = boss.nextTime;
        }
        EventDispatcher.Broadcast(EventNames.BossBookComeOutTipUpdate);
    });
}
