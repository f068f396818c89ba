using Package;

namespace Game;

/// <summary>The gifts for the first recharge.</summary>
public partial class FirstPayManager : BaseSubSystemManager
{
    private const int Paid = 1;
    private const int Done = 2;

    /// <summary>-1 before the server has told.</summary>
    private int state = -1;

    public static FirstPayManager Instance { get; } = new();

    /// <summary>A gift waits to be taken.</summary>
    public bool IsPayButRewardNoObtain { get; private set; }

    /// <summary>What the role has paid in all.</summary>
    public float AllRechargeRmb { get; private set; }

    /// <summary>The town has proposed the gifts since the login.</summary>
    public bool IsFirstPayRecommend { get; set; }

    public bool CheckFirstPayOn() => state != Done;

    /// <summary>The role has never paid.</summary>
    public bool isFirstPayEver() => AllRechargeRmb <= 0;

    public override void Release() => IsFirstPayRecommend = false;

    protected override void AddListener()
    {
        Answer<FirstRechargePush>(OnFirstRechargePush);
        Answer<RechargeInfosLoginPush>(down => AllRechargeRmb = down.rechargeRmb);
        Answer<RechargeRmbNty>(down => AllRechargeRmb = down.rechargeRmb);
    }

    private void OnFirstRechargePush(FirstRechargePush down)
    {
        state = down.flag;
        IsPayButRewardNoObtain = state == Paid;
        EventDispatcher.Broadcast(EventNames.FirstChargeBadge, IsPayButRewardNoObtain);
        TownUI.Instance?.ControlSystemOpens(false, SystemID.FirstCharge);
    }
}
