using Package;

namespace Game;

/// <summary>How long it took, the grade for it, and what it has brought.</summary>
public class MemCollabRewardUIView : UIBase<MemCollabRewardUIView>
{
    private const int TimeText = 530374;
    private const int TimeUpText = 530375;
    private const int SecondsOfMinute = 60;

    private const int TitleFX = 3406;
    private const int TitleIdleFX = 3401;
    private const int GradeFX = 3406; // and the grade's number
    private const int GradeIdleFX = 3402;
    private const uint LongestFX = 1500; // ms
    private const int Depth = 3001;

    /// <summary>Milliseconds until the grade shows itself, and until the rewards do.</summary>
    private const uint DELAY_01 = 400;
    private const uint DELAY_03 = 1200;

    private readonly List<int> effects = [];
    private readonly List<uint> timers = [];

    /// <summary>Until everything was shown a press closes nothing.</summary>
    private bool m_islock;

    public void Show(int seconds, List<ItemBriefInfo> rewards)
    {
        Clear();
        SetText("GameTime", seconds > MemCollabManager.MAX_SECOND
            ? Words.Of(TimeUpText, MemCollabManager.MAX_SECOND / SecondsOfMinute)
            : Words.Of(TimeText, seconds));
        SetRewards([]);
        SetLock(true);
        var grade = MemCollabManager.GradeOf(seconds)?.value ?? 1;
        StartSpine("Title", TitleFX, TitleIdleFX);
        timers.Add(TimerHeap.AddTimer(DELAY_01, 0, () => StartSpine("GameScore", GradeFX + grade, GradeIdleFX + grade)));
        timers.Add(TimerHeap.AddTimer(DELAY_03, 0, () =>
        {
            SetRewards(rewards);
            SetLock(false);
        }));
    }

    protected override void OnClickMaskAction()
    {
        if (!m_islock)
        {
            base.OnClickMaskAction();
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Clear();
    }

    private void StartSpine(string part, int start, int idle)
    {
        var host = FindTransform(part);
        PlayThen(start, host, Depth, LongestFX, () => effects.Add(FXSpineManager.Instance.PlaySpine(idle, host, prefabName, Depth)));
    }

    private void SetRewards(List<ItemBriefInfo> rewards)
    {
        var list = FindComponent<ListPool>("Rewards");
        list.Create(rewards.Count, index =>
        {
            var cell = list.GetItemComponent<RewardItem>(index);
            cell.SetRewardItem(rewards[index].cfgId, rewards[index].count);
            cell.StartSpine(prefabName, Depth);
        });
    }

    private void SetLock(bool isLocked)
    {
        m_islock = isLocked;
        ShowPart("Hint", !isLocked);
    }

    private void Clear()
    {
        timers.ForEach(TimerHeap.DelTimer);
        timers.Clear();
        effects.ForEach(static uid => FXSpineManager.Instance.DeleteSpine(uid, false));
        effects.Clear();
    }
}
