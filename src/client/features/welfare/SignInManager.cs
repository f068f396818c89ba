using Package;

namespace Game;

/// <summary>Rewards for coming every day: those of the month and those of the first seven days.</summary>
public partial class SignInManager : BaseSubSystemManager
{
    private const int ToBeTaken = 1;

    private readonly List<EveryDayInfo> loginWelfareList = [];
    private MonthSignInfo? monthSignInfo;

    public static SignInManager Instance { get; } = new();

    /// <summary>Today's sign is still to be made.</summary>
    public bool ChckeBadage() => monthSignInfo is { isSign: false };

    /// <summary>A reward of the first seven days can be taken.</summary>
    public bool CheckSeverSignBadage() => loginWelfareList.Exists(day => day.status == ToBeTaken);

    public override void Release()
    {
        loginWelfareList.Clear();
        monthSignInfo = null;
    }

    protected override void AddListener()
    {
        Answer<SignLoginPush>(down => monthSignInfo = down.monthSignInfo);
        Answer<SignChangedNty>(down =>
        {
            monthSignInfo = down.monthSignInfo;
            EventDispatcher.Broadcast(EventNames.OnGetSignChangedNty);
            TownUI.Instance?.CheckBeniftRedPoint();
        });
        Answer<LoginWelfarePush>(down =>
        {
            loginWelfareList.Clear();
            loginWelfareList.AddRange(down.everyDayInfo);
            EventDispatcher.Broadcast(EventNames.OnLoginWelfareUpdate);
        });
        Answer<LoginWelfareNty>(OnLoginWelfareNty);
    }

    private void OnLoginWelfareNty(LoginWelfareNty down)
    {
        var index = loginWelfareList.FindIndex(day => day.loginDays == down.everyDayInfo.loginDays);
        if (index >= 0)
        {
            loginWelfareList[index] = down.everyDayInfo;
        }
        else
        {
            loginWelfareList.Add(down.everyDayInfo);
        }
        EventDispatcher.Broadcast(EventNames.OnLoginWelfareUpdate);
    }
}
