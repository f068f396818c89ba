using GameData;
using Package;

namespace Game;

/// <summary>The races of a server's first days.</summary>
public partial class AcOpenServerManager : BaseSubSystemManager
{
    private readonly HashSet<int> typesWithReward = [];

    public static AcOpenServerManager Instance { get; } = new();

    public bool IsOpenActivity { get; private set; }

    /// <summary>The player knows the way there.</summary>
    public bool IsHideTownFX { get; set; }

    /// <summary>Any race has a reward to take.</summary>
    public bool CheckCanShowAllRedPoint() => typesWithReward.Count > 0;

    public override void Release()
    {
        IsOpenActivity = IsHideTownFX = false;
        typesWithReward.Clear();
    }

    protected override void AddListener()
    {
        Answer<OpenServerActStatusNty>(down =>
        {
            IsOpenActivity = down is { isOpenActivity: true, unLockActTypes.Count: > 0 };
            foreach (var target in down.targetInfos.Where(target => target.status == TargetTaskInfo.GetRewardStatus.Available))
            {
                if (GameTables.Instance.Row<KaiFuPaiMing>(target.targetID) is { } race)
                {
                    typesWithReward.Add(race.Type);
                }
            }
            EventDispatcher.Broadcast(EventNames.OnOpenServerActStatusNty);
        });
    }
}
