using Package;

namespace Game;

/// <summary>The operating activities of the account's server.</summary>
public partial class OperateActivityManager : BaseSubSystemManager
{
    private const int SevenDays = 4;

    private readonly List<ActivityInfo> activities = [];

    public static OperateActivityManager Instance { get; } = new();

    /// <summary>Something can be taken there.</summary>
    /// <param name="ActivityTypeId">the page of its view</param>
    public bool GetActivityRedTips(int ActivityTypeId) => activities.Find(activity => activity.typeId == ActivityTypeId) is { canGetFlag: true };

    /// <summary>The gifts of the first seven days still run.</summary>
    public bool isSevenDayOn() => activities.Exists(static activity => activity is { typeId: SevenDays, overdueFlag: false });

    public override void Release() => activities.Clear();

    protected override void AddListener()
    {
        AddUpdateGiftListeners();
        Answer<ActivityLoginPush>(down => Update(down.activitiesInfo));
        Answer<ActivityChangeNty>(down => Update(down.activitiesInfo));
    }

    private void Update(List<ActivityInfo> news)
    {
        activities.RemoveAll(known => news.Exists(activity => activity.typeId == known.typeId));
        activities.AddRange(news);
        TownUI.Instance?.CheckOperateActivityRedPoint();
    }
}
