using System.Globalization;
using Package;
using AS = Package.CrossActiveCenterInfo.ActiveStatus.AS;

namespace Game;

/// <summary>
/// Activities on the server that several servers share. Its other files have the way there, and how a team decides to go
/// together.
/// </summary>
public partial class KuaFuActivityManager : BaseSubSystemManager
{
    private const int OpenTimeText = 513518;
    private const int EveryDayText = 530026;
    private const int UntilText = 530027;
    private const int AllDayText = 240011;

    /// <summary>The week begins with Monday, and 0 is Sunday, too.</summary>
    private const int Sunday = 7;

    /// <summary>The latest of each that the server has ever told.</summary>
    private static readonly Dictionary<int, CrossActiveCenterInfo> infoDict = [];

    public static KuaFuActivityManager Instance { get; } = new();

    /// <summary>The season is open on this server.</summary>
    public bool IsOpenActivity { get; private set; }

    /// <summary>The role is signed in there.</summary>
    public bool IsInKuaFu { get; set; }

    /// <summary>The one being entered or played; -1 without one.</summary>
    public int CurrentActivityID { get; private set; } = -1;

    /// <summary>In the order of the hall. Null before the server has told them.</summary>
    public List<CrossActiveCenterInfo>? KuaFuActivityList { get; private set; }

    /// <summary>Those that ran when the role came into the game.</summary>
    public Dictionary<int, CrossActiveCenterInfo> CurrentACInfoDic { get; set; } = [];

    public long serverTime { get; private set; }

    public override void Init()
    {
        base.Init();
        CurrentACInfoDic = [];
    }

    public override void Release()
    {
        KuaFuActivityList = null;
        IsOpenActivity = IsInKuaFu = returnFromKuaFuBattle = false;
        mIsInLocalServerMap = true;
        CurrentActivityID = -1;
    }

    public bool CheckCanShowRedPoint() => IsOpenActivity;

    public bool CheckActivityIsOpen(int activityID) => infoDict.GetValueOrDefault(activityID) is { status: AS.Start };

    /// <summary>Its first and last day, and its hours.</summary>
    public string GetFormatOpenTime(CrossActiveCenterInfo activityInfo)
    {
        var days = activityInfo.openDays.Split(',', StringSplitOptions.RemoveEmptyEntries) switch
        {
            [] => Words.Of(EveryDayText),
            [var only] => GetChineseContentID(only),
            [var first, .., var last] => GetChineseContentID(first) + Words.Of(UntilText) + GetChineseContentID(last),
        };
        var hours = activityInfo.openTimes.Length > 0 ? activityInfo.openTimes : Words.Of(AllDayText);
        return $"{Words.Of(OpenTimeText)}\n{days} {hours}";
    }

    /// <summary>The name of a day of the week.</summary>
    public string GetChineseContentID(string weekStr) =>
        Words.Of(OpenTimeText + (int.Parse(weekStr, CultureInfo.InvariantCulture) is > 0 and var day ? day : Sunday));

    protected override void AddListener()
    {
        Answer<CrossActiveCenterLoginPush>(down =>
        {
            Keep(down.activeInfos, down.serverTime);
            IsOpenActivity = down.isOpen;
            foreach (var activity in down.activeInfos.Where(static activity => activity.status == AS.Start))
            {
                CurrentACInfoDic.TryAdd(activity.id, activity);
            }
            EventDispatcher.Broadcast(EventNames.KuaFuActivityOpenOrClose);
        });
        Answer<CrossActiveChangeNty>(down => Keep(down.activeInfos, down.serverTime));
        AddLinkListeners();
        AddVoteListeners();
    }

    private void Keep(List<CrossActiveCenterInfo> activities, long time)
    {
        (KuaFuActivityList, serverTime) = (activities, time);
        activities.ForEach(static activity => infoDict[activity.id] = activity);
    }
}
