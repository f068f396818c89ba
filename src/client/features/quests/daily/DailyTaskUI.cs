using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>The tasks of the day, what can be made up for, and the chests that activity opens.</summary>
public class DailyTaskUI : UIBase<DailyTaskUI>
{
    private const int Title = 110007;
    private const int ActivityText = 301024;
    private const int NoneMissedText = 300022;
    private const int NoTasksText = 300023;
    private const int FindTitle = 530226;
    private const int FindTipsTitle = 301025;
    private const int FindTips = 300021;
    private const int ForDiamonds = 1;
    private const int ForGold = 2;
    private const int TaskOfGuild = 12040;

    private static readonly string[] Tabs = ["BtnDailyTask", "BtnFindTask", "BtnLimitTask"];

    private DailyTaskType mCurTaskType;
    private ListPool rows;
    private List<BoxItem> mBoxList;
    private Slider mSlider;
    private Toggle mTogGold;
    private DateTime currentServerDateTime;
    private uint clock;

    /// <summary>Over the whole view, while a chest opens.</summary>
    public Transform FxMask { get; private set; }

    private static DailyTaskManager Manager => DailyTaskManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        rows = FindComponent<ListPool>("Grid");
        mBoxList = [.. FindTransform("Boxs").GetComponentsInChildren<BoxItem>(true)];
        mSlider = FindComponent<Slider>("Slider");
        mTogGold = FindComponent<Toggle>("Gold");
        FxMask = FindTransform("FxMask");
        mTogGold.ValueChanged += _ => RefreshList();
        for (var i = 0; i < Tabs.Length; i++)
        {
            var type = (DailyTaskType)i;
            On(Tabs[i], () =>
            {
                SwitchButton(type);
                FindComponent<ScrollView>("Rows").VerticalNormalizedPosition = 1;
            });
        }
        On("BtnTips", static () => FindTipsUI.OpenView()?.OnOpen(Words.Of(FindTipsTitle), Words.Of(FindTips)));
        ShowPart("BtnLimitTask", DataReader<MeiRiMuBiao>.DataList.Exists(static row => row.activity == 1));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.DailyTaskNty, RefreshTaskUI);
        Listen(EventNames.DailyTaskActivityNty, RefreshSlider);
        Listen(EventNames.DailyTaskResetNty, OnDailyTaskResetNty);
        Listen<List<ItemInfo1>>(EventNames.DailyTaskFindRes, OnDailyTaskFindRes);
        Listen<string>(EventNames.OnGetVelkoraServerTime, ShowServerTime);
        ListenWhileShown(EventNames.ActivityAnnounce, RefreshList);
        ListenWhileShown(TimeManagerEvent.ClockCorrected, Manager.SendServerTimeReq);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        FxMask.SceneObject.SetActive(false);
        Manager.SendServerTimeReq();
        SwitchButton(mCurTaskType);
        RefreshTaskUI();
        WaitUI.CloseUI(0);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TimerHeap.DelTimer(clock);
    }

    private void SwitchButton(DailyTaskType type)
    {
        mCurTaskType = type;
        for (var i = 0; i < Tabs.Length; i++)
        {
            FindTransform(Tabs[i]).Find("Select")!.SceneObject.SetActive(i == (int)type);
        }
        ShowPart("BuyType", type == DailyTaskType.FIND);
        // The choice lies below the list.
        ((RectTransform)FindTransform("Rows")).OffsetMin = new Vector2(0, type == DailyTaskType.FIND ? ((RectTransform)FindTransform("BuyType")).Size.Y : 0);
        if (type == DailyTaskType.LIMIT)
        {
            ActivityCenterManager.Instance.RemoveCurrentActivityTips();
        }
        RefreshList();
    }

    private void RefreshTaskUI()
    {
        SetText("Liveness", Words.Of(ActivityText, Manager.totalActivity));
        RefreshList();
        RefreshSlider();
    }

    private void RefreshList()
    {
        var tasks = Manager.SortDailyList(mCurTaskType) ?? [];
        var shown = tasks.FindAll(task => DailyTaskItem.IsOn(task, mCurTaskType));
        rows.Create(shown.Count, index => rows.GetItemComponent<DailyTaskItem>(index).SetData(shown[index], mCurTaskType, mTogGold.IsOn, OnClickButton));
        ShowPart("Tips", shown.Count == 0);
        SetText("Tips", Words.Of(mCurTaskType == DailyTaskType.DAILY ? NoTasksText : NoneMissedText));
        ShowDot(DailyTaskType.FIND, tasks.Exists(static task => task.canFindTimes > 0 && DailyTaskItem.IsOn(task, DailyTaskType.FIND)));
        ShowDot(DailyTaskType.LIMIT, Manager.HasLimitTaskOpen && ActivityCenterManager.Instance.CurrentACInfoDic.Count > 0);
    }

    private void ShowDot(DailyTaskType tab, bool isOn) => FindTransform(Tabs[(int)tab]).Find("Point")!.SceneObject.SetActive(isOn);

    private void RefreshSlider()
    {
        var chests = DataReader<HuoYueDuJiangLi>.DataList;
        for (var i = 0; i < mBoxList.Count; i++)
        {
            mBoxList[i].SceneObject.SetActive(i < chests.Count);
            if (i < chests.Count)
            {
                mBoxList[i].SetData(chests[i]);
            }
        }
        ShowDot(DailyTaskType.DAILY, chests.Exists(Manager.IsChestFull));
        mSlider.Value = chests.Count == 0 ? 0 : (float)Manager.totalActivity / chests[^1].numericalValue;
    }

    private void OnClickButton(DailyTaskItem row)
    {
        switch (row.Type)
        {
            case DailyTaskType.FIND:
                AskHowMany(row);
                break;
            case DailyTaskType.LIMIT:
                ActivityCenterManager.OpenActivity(row.DailyData.activityId);
                break;
            case DailyTaskType.DAILY when row.CanShowBuy:
                DailyTaskManager.Buy(row.DailyData.system);
                break;
            case DailyTaskType.DAILY when row.DailyData.id == TaskOfGuild && MainTaskManager.Instance.GuildTaskId > 0:
                ExecuteGuildTask();
                break;
            case DailyTaskType.DAILY when row.DailyData.id == TaskOfGuild && GuildManager.Instance.MyGuildnfo is not null:
                GuildManager.Instance.TakeTask();
                break;
            default:
                LinkNavigationManager.SystemLink(row.DailyData.sysId, true, null);
                break;
        }
    }

    private void AskHowMany(DailyTaskItem row)
    {
        if (row.Task.canFindTimes < 1 || FindTaskUI.OpenView() is not { } question)
        {
            return;
        }
        var isForGold = mTogGold.IsOn;
        question.OnOpen(
            Words.Of(FindTitle), row.Task.canFindTimes, isForGold ? row.GoldPrice : row.DiamondPrice, row.TaskName, isForGold,
            _ => question.SetDetailFindTask(),
            count => Manager.SendDailyTaskPrizeReq(row.Task.taskId, isForGold ? ForGold : ForDiamonds, count));
    }

    private static void ExecuteGuildTask()
    {
        UIStackManager.Instance.PopTownUI();
        MainTaskManager.Instance.ExecuteTask(MainTaskManager.Instance.GuildTaskId, false);
    }

    private void OnDailyTaskFindRes(List<ItemInfo1> items)
    {
        DisplayItemManager.Instance.AddItemBubble(items.Select(static item => item.itemId), items.Select(static item => item.count));
        RefreshList();
    }

    private void OnDailyTaskResetNty()
    {
        if (isVisible)
        {
            Dialog.Tell(NoTasksText, RefreshTaskUI, button: 500011);
        }
    }

    private void ShowServerTime(string text)
    {
        if (DateTime.TryParseExact(text, "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture, DateTimeStyles.None, out currentServerDateTime))
        {
            TimerHeap.DelTimer(clock);
            clock = TimerHeap.AddTimer(1000, 1000, () =>
            {
                currentServerDateTime = currentServerDateTime.AddSeconds(1);
                RefreshServerTime();
            });
            RefreshServerTime();
        }
    }

    private void RefreshServerTime() =>
        SetText("txServerTime", string.Format("Server Time: <color=#ffffff>{0}</color>", currentServerDateTime.ToString("HH:mm", CultureInfo.InvariantCulture)));
}
