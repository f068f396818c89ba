using Package;

namespace Game;

/// <summary>The feast of the season.</summary>
public partial class HolidayActivityManager : BaseSubSystemManager
{
    private const int ToBeTaken = 1;

    private readonly List<AllCrazyInfo> rewards = [];

    public static HolidayActivityManager Instance { get; } = new();

    public bool IsOpenActivity { get; private set; }

    /// <summary>2 has a dress of its own.</summary>
    public int ActivityType { get; private set; }

    public bool CheckCanShowRedPoint() => IsOpenActivity && rewards.Exists(reward => reward.status == ToBeTaken);

    public override void Release()
    {
        IsOpenActivity = false;
        rewards.Clear();
    }

    protected override void AddListener()
    {
        Answer<MayInfoLoginPush>(down =>
        {
            (IsOpenActivity, ActivityType) = (down.runFlag, down.activityType);
            rewards.Clear();
            rewards.AddRange(down.infos);
            EventDispatcher.Broadcast(EventNames.HolidayActivityOpenOrClose);
        });
        Answer<MayCrazyInfoNty>(down =>
        {
            rewards.RemoveAll(known => down.info.Exists(news => news.cfgId == known.cfgId));
            rewards.AddRange(down.info);
            EventDispatcher.Broadcast(EventNames.OnMayCrazyInfoNty);
        });
    }
}
