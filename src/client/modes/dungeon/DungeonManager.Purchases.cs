using GameData;
using Package;

namespace Game;

/// <summary>Further tries of a stage, and sweeps of it without a fight.</summary>
public sealed partial class DungeonManager
{
    /// <summary>Kind of price.</summary>
    private const int FurtherTries = 1;

    private const float ToastTime = 1;

    private Action? m_buyChallengeTimesSuccessCallBack;
    private Action? m_buySuccessBuyMopUpTimeCallBack;

    /// <summary>Today.</summary>
    public int UsedFreeMopUpTimes { get; private set; }

    /// <summary>What the last sweep has brought, one for each run.</summary>
    public List<ChallengeResult> listMopUpReslut { get; } = [];

    public void SendMopUpDungeonReq(int dungeonIdPram, int timesParm) =>
        VitalSend(new MopUpDungeonReq { dungeonId = dungeonIdPram, times = timesParm });

    public void SendBuyMopUpTimeReq(int dungeonIdParm, int timesParm, Action? buySuccessBuyMopUpTimeCallBack)
    {
        m_buySuccessBuyMopUpTimeCallBack = buySuccessBuyMopUpTimeCallBack;
        VitalSend(new BuyMopUpTimesReq { dungeonId = dungeonIdParm, times = timesParm });
    }

    public void SendResetChallengeTimesReq(int dungeonIdPram) => VitalSend(new ResetChallengeTimesReq { dungeonId = dungeonIdPram });

    /// <summary>Asks whether the player pays for all tries of the day once more.</summary>
    public void BuyChallengeTimes(int instanceID, Action? buyChallengeTimesSuccessCallBack)
    {
        m_buyChallengeTimesSuccessCallBack = buyChallengeTimesSuccessCallBack;
        if (GetDungeonInfo(instanceID) is not { resetChallengeTimes: var bought })
        {
            return;
        }
        var most = VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.ResetEliteInstance);
        var price = DataReader<LeiXingXiaoHaoBiao>.DataList.Find(row => row.ID == FurtherTries && row.resetTime == bought + 1);
        if (bought >= most || price == null || DataReader<ZhuXianPeiZhi>.Get(instanceID) is not { } stage)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(505118), ToastTime, ToastTime);
            return;
        }
        var question = Words.Of(505071)
            .Replace("x{0}", price.needGoodNum.ToString())
            .Replace("x{1}", stage.num.ToString())
            .Replace("x{2}", (most - bought).ToString())
            .Replace("x{3}", most.ToString());
        Dialog.Ask(question, () => SendResetChallengeTimesReq(instanceID), yesButton: 505114, noButton: 505113, title: 500032);
    }

    private void AddPurchaseListeners()
    {
        Answer<ResetChallengeTimesRes>(_ => RunOnce(ref m_buyChallengeTimesSuccessCallBack));
        Answer<BuyMopUpTimesRes>(_ => RunOnce(ref m_buySuccessBuyMopUpTimeCallBack));
        Answer<DungeonMiscChangedNty>(down =>
        {
            UsedFreeMopUpTimes = down.usedFreeMopUpTimes;
            EventDispatcher.Broadcast(EventNames.UsedFreeMopUpTimesChange);
        });
        Answer<MopUpDungeonRes>(OnMopUpDungeonRes, _ => EventDispatcher.Broadcast(EventNames.OpenMopupBtn));
    }

    private void OnMopUpDungeonRes(MopUpDungeonRes down)
    {
        EventDispatcher.Broadcast(EventNames.OpenMopupBtn);
        listMopUpReslut.Clear();
        listMopUpReslut.AddRange(down.results);
        EventDispatcher.Broadcast(DungeonManagerEvent.OnMopUpDungeonRes);
    }

    private static void RunOnce(ref Action? callback)
    {
        var action = callback;
        callback = null;
        action?.Invoke();
    }
}
