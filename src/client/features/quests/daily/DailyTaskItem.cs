using GameData;
using Package;

namespace Game;

/// <summary>A task of the day: with a way into its feature, with what making up for it costs, or with its hours.</summary>
public class DailyTaskItem : BaseUIBehaviour
{
    private const string GoSprite = "qw_button";
    private const string BuySprite = "qw_button_1";
    private const int GoText = 301028;
    private const int BuyText = 301027;
    private const int FindText = 301029;
    private const int PointsText = 301048;
    private const int LevelText = 301034;
    private const int SomeTaskText = 301035;
    private const int TaskText = 301036;
    private const int MissedText = 301037;
    private const int GuildText = 301049;
    private const int MostRewards = 2;
    private const int AttentionFX = 603;
    private const int FXDepth = 2001;

    private Action<DailyTaskItem> mEventHandler;
    private ListPool rewards;
    private int mFxId;

    public DailyTask Task { get; private set; }

    public DailyTaskType Type { get; private set; }

    public MeiRiMuBiao DailyData { get; private set; }

    public MZhaoHui? FindData { get; private set; }

    public int GoldPrice => FindData?.goldUnivalent ?? 0;

    public int DiamondPrice => FindData?.diamondUnivalent ?? 0;

    public string TaskName => FindComponent<Text>("txName").Content;

    /// <summary>The button buys further tries.</summary>
    public bool CanShowBuy { get; private set; }

    private bool IsDone => Task.count >= DailyData.completeTime;

    /// <summary>Whether a page has the task.</summary>
    public static bool IsOn(DailyTask task, DailyTaskType page) => GameTables.Instance.Row<MeiRiMuBiao>(task.taskId) is { } row && page switch
    {
        DailyTaskType.DAILY => row.activity == 2,
        DailyTaskType.LIMIT => row.activity == 1 && row.activityId > 0,
        _ => row.Retrieve == 1 && task.canFindTimes >= 0 && SystemOpenManager.IsSystemOn(row.sysId) && DataReader<MZhaoHui>.Contains(row.id),
    };

    /// <param name="clickCallBack">told of a press on the button</param>
    public void SetData(DailyTask task, DailyTaskType type, bool isGoldBuy, Action<DailyTaskItem> clickCallBack)
    {
        (Task, Type, mEventHandler) = (task, type, clickCallBack);
        DailyData = DataReader<MeiRiMuBiao>.Get(task.taskId)!;
        FindData = type == DailyTaskType.FIND ? DataReader<MZhaoHui>.Get(task.taskId) : null;
        CanShowBuy = false;
        FXSpineManager.Instance.DeleteSpine(mFxId, true);
        mFxId = 0;
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(DailyData.iconId));
        SetText("txName", Words.Of(DailyData.introduction1));
        SetText("txReward", type == DailyTaskType.DAILY ? Words.Of(PointsText, DailyData.vitality) : "");
        ShowPart("Price", type == DailyTaskType.FIND);
        ShowPart("Finded", type == DailyTaskType.FIND && task.canFindTimes < 1);
        switch (type)
        {
            case DailyTaskType.FIND:
                SetFindData(isGoldBuy);
                break;
            case DailyTaskType.LIMIT:
                SetTimeData();
                break;
            default:
                SetDailyData();
                break;
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        rewards = FindComponent<ListPool>("Rewards");
        On("BtnGoto", () => mEventHandler(this));
        On("background", () => TaskTipsUI.OpenView()?.OnOpen(DailyData));
    }

    private void SetDailyData()
    {
        SetText("txDesc", Words.Of(DailyData.introduction2, DailyData.completeTime, Task.count, DailyData.completeTime));
        rewards.Clear();
        var isForSale = IsDone && DailyData.buyTime == 1 && DailyTaskManager.IsCanBuy(DailyData.system);
        CanShowBuy = isForSale && !DailyTaskManager.IsFinish(DailyData.system);
        ShowAction(CanShowBuy ? BuyText : GoText, WhyLocked(), IsDone && !CanShowBuy && (isForSale || DailyData.buyTime == 2));
    }

    /// <summary>Gold brings less than diamonds.</summary>
    private void SetFindData(bool isGoldBuy)
    {
        SetText("txDesc", Words.Of(MissedText, Task.canFindTimes));
        SetText("PriceText", Utils.SwitchChineseValue(isGoldBuy ? GoldPrice : DiamondPrice));
        ResourceManager.SetSprite(FindComponent<Image>("PriceIcon"), ResourceManager.GetIconSprite(isGoldBuy ? "nav_icon_gold" : "nav_icon_diamond"));
        var rules = isGoldBuy ? FindData!.goldReward : [.. Task.dropList.Select(static rule => (int)rule)];
        var items = rules.SelectMany(static rule => DropUtil.GetDropGoodsByDropID(rule)).Take(MostRewards).ToList();
        rewards.Create(items.Count, index => rewards.GetItemComponent<RewardItem>(index).SetRewardItem(items[index].Item, items[index].Count));
        ShowAction(FindText, "", false);
        ShowPart("Goto", Task.canFindTimes > 0);
    }

    private void SetTimeData()
    {
        rewards.Clear();
        SetText("txDesc", ActivityCenterManager.GetActivityCfgData(DailyData.activityId) is { } hours
            ? ActivityCenterManager.Instance.GetFormatOpenTime(hours, true, true, " ")
            : "");
        var isOn = ActivityCenterManager.Instance.IsRunning(DailyData.activityId);
        ShowAction(GoText, WhyLocked(), !isOn && IsDone && DailyData.buyTime == 2);
        if (!isOn)
        {
            ShowPart("Goto", false);
        }
        else if (FindTransform("Goto").SceneObject.ActiveSelf)
        {
            mFxId = FXSpineManager.Instance.ReplaySpine(mFxId, AttentionFX, FindTransform("BtnGoto"), "DailyTaskUI", FXDepth, xScale: 1.7f, yScale: 1.2f);
        }
    }

    /// <param name="locked">what the task still waits for</param>
    private void ShowAction(int caption, string locked, bool isFinished)
    {
        SetText("Text", Words.Of(caption));
        SetText("UnOpen", locked);
        ShowPart("Finish", locked.Length == 0 && isFinished);
        ShowPart("Goto", locked.Length == 0 && !isFinished);
        ResourceManager.SetSprite(FindComponent<Image>("BtnGoto"), ResourceManager.GetIconSprite(CanShowBuy ? BuySprite : GoSprite));
    }

    private string WhyLocked()
    {
        SystemOpenManager.IsSystemOn(DailyData.sysId, out var reason, out var value);
        return reason switch
        {
            SystemOpenFailedType.LevelOpen => Words.Of(LevelText, value),
            SystemOpenFailedType.Task when GameTables.Instance.Row<RenWuPeiZhi>(value) is { } task => Words.Of(TaskText, Words.Of(task.dramaIntroduce)),
            SystemOpenFailedType.None when DailyTaskManager.IsOfGuild(DailyData.id) && !GuildManager.Instance.IsJoinInGuild() => Words.Of(GuildText),
            SystemOpenFailedType.None => "",
            _ => Words.Of(SomeTaskText),
        };
    }
}
