using GameData;
using Package;

namespace Game;

/// <summary>Rewards for coming every day: those of the month, of a new server, and of the first seven days.</summary>
public sealed class SignInManager : BaseSubSystemManager
{
    private const int ToBeTaken = 1;
    private const int Signed = 502080;
    private const int Received = 502081;

    /// <summary>What was asked for last: answers to nothing are not shown.</summary>
    private MonthSign? monthSignCache;
    private OpenServer? openServerCache;

    private SignInManager()
    {
    }

    public static SignInManager Instance { get; } = new();

    /// <summary>Null before the server has told.</summary>
    public MonthSignInfo? monthSignInfo { get; private set; }

    /// <summary>For many signs in the month; null before the server has told.</summary>
    public List<MonthTotalInfo>? monthToalInfo { get; private set; }

    /// <summary>The days of the login that have a reward.</summary>
    public List<EveryDayInfo> loginWelfareList { get; } = [];

    /// <summary>Today's sign is to be made, or a reward of the month can be taken.</summary>
    public bool CheckMonthSignBadage() => monthSignInfo is { isSign: false } || monthToalInfo?.Exists(static total => total.flag == ToBeTaken) == true;

    /// <summary>Something on the sheet can be taken, of the month or of the new server.</summary>
    public bool ChckeBadage() => CheckMonthSignBadage() || HasServerGift;

    public bool HasServerGift => monthSignInfo?.serialDays.Contains(ToBeTaken) == true;

    /// <summary>A reward of the first seven days can be taken.</summary>
    public bool CheckSeverSignBadage() => loginWelfareList.Exists(static day => day.status == ToBeTaken);

    /// <param name="signFlag">0 signs today, 1 a missed day</param>
    public void SendSignReq(int signFlag, MonthSign monthSign)
    {
        monthSignCache = monthSign;
        VitalSend(new SignReq { signFlag = signFlag });
    }

    public void SendAcceptOpenAwardsReq(int daySerial, OpenServer openServer)
    {
        openServerCache = openServer;
        VitalSend(new AcceptOpenAwardsReq { daySerial = daySerial });
    }

    public void SendGetLoginWelfareReq(int days) => VitalSend(new GetLoginWelfareReq { days = days });

    /// <param name="id">its place in the list that the player sees, from 1 on</param>
    public void SendAcceptMonthTotalReq(int id) => VitalSend(new AcceptMonthTotalReq { id = id });

    public override void Release()
    {
    }

    protected override void AddListener()
    {
        Answer<SignLoginPush>(down => (monthSignInfo, monthToalInfo) = (down.monthSignInfo, down.monthTotalInfo));
        Answer<SignChangedNty>(OnGetSignChangedNty);
        Answer<MonthTotalChangeNty>(down =>
        {
            monthToalInfo = down.monthTotalInfo;
            EventDispatcher.Broadcast(EventNames.OnGetMonthTotalChangeNty);
            TownUI.Instance?.CheckBeniftRedPoint();
        });
        Answer<LoginWelfarePush>(down =>
        {
            loginWelfareList.Clear();
            loginWelfareList.AddRange(down.everyDayInfo);
            TellOfWelfare();
        });
        Answer<LoginWelfareNty>(OnLoginWelfareNty);
        Answer<LoginWelfareCloseNty>(static _ =>
        {
            OperateActivityManager.Instance.CloseSevenDay();
            TownUI.Instance?.CheckBeniftRedPoint();
        });
        Answer<SignRes>(down => ShowGetItems(Signed, monthSignCache != null, down.items));
        Answer<AcceptOpenAwardsRes>(_ => ShowGetItems(Received, openServerCache != null, []));
        Answer<AcceptMonthTotalRes>(static down => ShowGetItems(Received, true, down.items));
        Answer<GetLoginWelfareRes>(static down => RewardUI.OpenRewardUI(down.items, UINodesManager.TopUIRoot));
    }

    private static void TellOfWelfare()
    {
        EventDispatcher.Broadcast(EventNames.OnLoginWelfareUpdate);
        OperateActivityManager.Instance.OnGetSignChangedNty();
    }

    private static void ShowGetItems(int words, bool isAsked, List<ItemBriefInfo> items)
    {
        if (isAsked)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(words), 1, 2);
            RewardUI.OpenRewardUI(items, UINodesManager.TopUIRoot);
        }
    }

    private void OnGetSignChangedNty(SignChangedNty down)
    {
        monthSignInfo = down.monthSignInfo;
        EventDispatcher.Broadcast(EventNames.OnGetSignChangedNty);
        TownUI.Instance?.CheckBeniftRedPoint();
    }

    private void OnLoginWelfareNty(LoginWelfareNty down)
    {
        var known = loginWelfareList.FindIndex(day => day.loginDays == down.everyDayInfo.loginDays);
        if (known < 0)
        {
            loginWelfareList.Add(down.everyDayInfo);
        }
        else
        {
            loginWelfareList[known] = down.everyDayInfo;
        }
        TellOfWelfare();
    }
}
