using System.Globalization;
using GameData;

namespace Game;

/// <summary>The contests of the first days: one is chosen at the left, its goals stand beside it, and at the right how the player does.</summary>
public class AcOpenServerUI : UIBase<AcOpenServerUI>
{
    private const int PlaceText = 530141;
    private const int NoPlaceText = 530142;
    private const int OverText = 530143;
    private const int HelpTitle = 513240;
    private const int HelpText = 513239;
    private const int DayText = 513169;
    private const int OpensText = 508009;

    private ListPool taskListPool;
    private ChoiceList<AcOpenServerBtnItem, KaiFuHuoDong> activityTypes;
    private ListPool upWayListPool;
    private TimeCountDown? activityRemainCD;
    private int shownType;

    private static AcOpenServerManager Manager => AcOpenServerManager.Instance;

    /// <summary>The contests anew; the chosen one stays.</summary>
    public void RefreshUI()
    {
        var types = Manager.GetCanShowActivityTypes();
        var chosen = activityTypes.Chosen is { } current ? types.FindIndex(row => row.Type == current.Type) : Manager.GetSelectBtnTab();
        chosen = chosen < 0 || chosen >= types.Count || !Manager.CheckActivityTypeUnLock(types[chosen].Type) ? 0 : chosen;
        activityTypes.Show(types, chosen);
    }

    protected override void InitUI()
    {
        base.InitUI();
        taskListPool = FindComponent<ListPool>("TaskListPool");
        activityTypes = new(FindComponent<ListPool>("ActivityTypeListPool"), static (tab, contest) => tab.UpdateUI(contest), ShowContest, MayChoose);
        upWayListPool = FindComponent<ListPool>("UpWayListPool");
        On("IntroductionBtn", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot!, HelpTitle, HelpText));
        On("RefreshBtn", () =>
        {
            if (activityTypes.Chosen is { } contest)
            {
                Manager.SendGetOpenServerActInfoReq(contest.Type);
            }
        });
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetOpenServerActInfoRes, () =>
        {
            if (activityTypes.Chosen is { Type: var type } && Manager.ActivityTargetTaskDic.ContainsKey(type))
            {
                UpdateUIByType(type);
                UpdateMyTargetInfo(type);
            }
        });
        Listen(EventNames.OnOpenServerActStatusNty, () =>
        {
            if (IsActiveAndEnabled && !CloseWhenOver())
            {
                RefreshUI();
            }
        });
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, () => // the news of the day came before the clock knew it
        {
            if (activityTypes.Chosen is { Type: var type })
            {
                UpdateActivityCountDown(type);
            }
        });
        Listen(EventNames.OnGetSumRechargeRes, () =>
        {
            if (!CloseWhenOver() && activityTypes.Chosen is { } contest)
            {
                UpdateMyTargetInfo(contest.Type);
            }
        });
    }

    protected override void UpdateDataUI() => RefreshUI();

    protected override void OnDisable()
    {
        base.OnDisable();
        taskListPool.Clear();
        RemoveActivityCountDown();
    }

    private bool CloseWhenOver()
    {
        if (Manager.IsOpenActivity || !IsActiveAndEnabled)
        {
            return false;
        }
        if (UIManagerControl.Instance.IsOpen("RewardUI"))
        {
            Close(); // the last reward has ended it
        }
        else
        {
            CloseAsOver();
        }
        return true;
    }

    private static bool MayChoose(KaiFuHuoDong contest)
    {
        var isOpen = Manager.CheckActivityTypeUnLock(contest.Type);
        if (!isOpen && contest.openDay is [>= 1 and var first, ..])
        {
            Toast.Show(Words.Of(DayText, first) + Words.Of(OpensText));
        }
        return isOpen;
    }

    /// <summary>What is known shows at once, the rest with the answer.</summary>
    private void ShowContest(KaiFuHuoDong contest)
    {
        var type = contest.Type;
        Manager.SendGetOpenServerActInfoReq(type);
        UpdateUIByType(type);
        UpdateMyTargetInfo(type);
        UpdateActivityCountDown(type);
        UpdateUpWayListByType(type);
        if (type != shownType)
        {
            shownType = type;
            FindComponent<ScrollView>("Goals").VerticalNormalizedPosition = 1;
        }
    }

    private void UpdateUIByType(int type)
    {
        var goals = Manager.GetActivityTaskListByType(type);
        taskListPool.Create(goals.Count, index => taskListPool.GetItemComponent<AcOpenServerItem>(index).UpdateUI(goals[index]));
    }

    private void UpdateMyTargetInfo(int type)
    {
        ResourceManager.SetIconSprite(FindComponent<Image>("LeftPictureImg"), Manager.GetAcTypeLeftPictureName(type));
        SetText("MyRankingText", Manager.MyRoleRankNum < 1 ? Words.Of(NoPlaceText) : Words.Of(PlaceText, Manager.MyRoleRankNum));
        SetText("MyLevelTextName", Manager.GetAcOpenServerRightText(type));
        SetText("MyLevelText", Manager.MyRoleScore.ToString(CultureInfo.InvariantCulture));
    }

    private void UpdateActivityCountDown(int type)
    {
        RemoveActivityCountDown();
        if (Manager.GetRemainActivityTime(type) is >= 1 and var seconds)
        {
            activityRemainCD = new TimeCountDown(seconds, TimeFormat.HHMMSS, ShowTime, ShowOver, true);
            ShowTime();
        }
        else
        {
            ShowOver();
        }
    }

    private void RemoveActivityCountDown()
    {
        activityRemainCD?.Dispose();
        activityRemainCD = null;
    }

    private void ShowTime()
    {
        ShowPart("RemainTimeCDTextName", true);
        SetText("RemainTimeCDText", $"<color=#FFEBD2>{activityRemainCD?.GetTime()}</color>");
    }

    private void ShowOver()
    {
        ShowPart("RemainTimeCDTextName", false);
        SetText("RemainTimeCDText", $"<color=#ff0000>{Words.Of(OverText)}</color>");
    }

    private void UpdateUpWayListByType(int type)
    {
        var ways = Manager.GetUpWayListByType(type).Select(GameTables.Instance.Row<SystemOpen>).OfType<SystemOpen>().ToList();
        upWayListPool.Create(ways.Count, index =>
        {
            var (cell, way) = (upWayListPool.Items[index]!, ways[index]);
            ResourceManager.SetSprite(cell.Transform.Find("SystemImg")!.GetComponent<Image>(), GameDataUtils.GetIcon(way.icon));
            cell.GetComponentInChildren<Text>()!.Content = Words.Of(way.name);
            cell.GetComponent<ButtonCustom>()!.onClickCustom = _ => FollowWay(way.id);
        });
    }

    private void FollowWay(int system)
    {
        if (SystemOpenManager.IsSystemClickOpen(system, 0, true))
        {
            Close();
            LinkNavigationManager.SystemLink(system, true, null);
        }
    }
}
