using GameData;
using Package;

namespace Game;

/// <summary>
/// A sweep: a stage is won again without a fight. It offers to buy whatever the player lacks for that and then goes on.
/// </summary>
public sealed class MopupManager : BaseSubSystemManager
{
    /// <summary>At once.</summary>
    public const int MostRuns = 10;

    private const int Unlimited = -1;
    private const string PriceOfOne = "per_time_mopup_need_diamond";

    // Words.
    private const int NoEnergy = 530101;
    private const int NoFreeSweeps = 502210;
    private const int BuyQuestion = 502211;

    private int currentMopupInstance;
    private FuBenJiChuPeiZhi? currentInstanceData;
    private int mopupTimes;
    private bool isMutliMopup;

    private MopupManager()
    {
    }

    public static MopupManager Instance { get; } = new();

    public void StartMopup(int instanceID, int times)
    {
        mopupTimes = times;
        currentMopupInstance = instanceID;
        isMutliMopup = times > 1;
        currentInstanceData = DataReader<FuBenJiChuPeiZhi>.Get(instanceID);
        if (currentInstanceData == null)
        {
            Log.Warning($"there is no stage {instanceID} to sweep");
            return;
        }
        GoOnMopUp();
    }

    /// <summary>Also after a purchase: the first thing that is missing ends the try.</summary>
    public void GoOnMopUp()
    {
        if (!HasEnergy() || !HasTries() || !HasSweeps() || BackpackManager.Instance.ShowBackpackFull())
        {
            return;
        }
        GlobalManager.Instance.CollectMopupDropitems(mopupTimes);
        DungeonManager.Instance.SendMopUpDungeonReq(currentMopupInstance, mopupTimes);
        EventDispatcher.Broadcast(EventNames.CloseMopupBtn);
    }

    public override void Release() => currentInstanceData = null;

    protected override void AddListener() => Listen(DungeonManagerEvent.OnMopUpDungeonRes, ShowResult);

    private bool HasEnergy()
    {
        if (DataReader<ZhuXianPeiZhi>.Get(currentMopupInstance) is not { } stage)
        {
            return false;
        }
        var needed = stage.expendVit * mopupTimes;
        if (EntityWorld.Instance.EntSelf?.Energy >= needed)
        {
            return true;
        }
        Toast.Show(NoEnergy);
        EnergyManager.Instance.BuyEnergy(GoOnMopUp);
        return false;
    }

    private bool HasTries()
    {
        if (DungeonManager.Instance.GetDungeonInfo(currentMopupInstance) is not { remainingChallengeTimes: var left })
        {
            return false;
        }
        if (left >= mopupTimes && left != 0)
        {
            return true;
        }
        DungeonManager.Instance.BuyChallengeTimes(currentMopupInstance, () =>
        {
            var refilled = DungeonManager.Instance.GetDungeonInfo(currentMopupInstance)?.remainingChallengeTimes ?? 0;
            mopupTimes = isMutliMopup ? Math.Min(refilled, MostRuns) : 1;
            GoOnMopUp();
        });
        return false;
    }

    private bool HasSweeps()
    {
        var missing = CountMissingSweeps();
        if (missing <= 0)
        {
            return true;
        }
        Toast.Show(NoFreeSweeps);
        var price = (int)GlobalNumbers.Get(PriceOfOne) * missing;
        Dialog.Ask(
            Words.Of(BuyQuestion).Replace("x{0}", price.ToString()).Replace("x{1}", missing.ToString()),
            () => BuySweeps(missing),
            yesButton: 505114,
            noButton: 505113,
            title: NoFreeSweeps);
        return false;
    }

    /// <summary>The question may have stood over midnight, when there are free ones again.</summary>
    private void BuySweeps(int agreed)
    {
        if (CountMissingSweeps() is > 0 and var missing)
        {
            DungeonManager.Instance.SendBuyMopUpTimeReq(currentMopupInstance, Math.Min(missing, agreed), GoOnMopUp);
        }
        else
        {
            GoOnMopUp();
        }
    }

    private int CountMissingSweeps()
    {
        var free = VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.SweepFree);
        return free == Unlimited ? 0 : mopupTimes - (free - DungeonManager.Instance.UsedFreeMopUpTimes);
    }

    private static void ShowResult()
    {
        var runs = GlobalManager.Instance.ListDropGoods;
        runs.Clear();
        runs.AddRange(DungeonManager.Instance.listMopUpReslut.Select(static run =>
            run.items.ConvertAll(static item => new DropItem { typeId = item.cfgId, count = item.count })));
        runs.Reverse(); // the view takes the last run first
        if (InstanceCleanFinishUI.OpenView() is { } view)
        {
            view.AddInstanceCleanFinishItems(runs);
        }
    }
}
