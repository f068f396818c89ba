using GameData;
using Package;

namespace Game;

/// <summary>The goals of the first seven days: a button for each day, tabs for its goals, and the great chest.</summary>
public class Activity7Day : UIBase<Activity7Day>
{
    private const int Days = 7;
    private const int TimeText = 513165;
    private const int NotOpenText = 513118;
    private const int PreviewTitle = 513163;
    private const int PreviewTips = 513197;
    private const int ChestToTake = 1121; // an effect
    private const int EffectDepth = 2001;

    private static readonly Color ChosenLetters = Color.FromBytes(89, 51, 20);
    private static readonly Color OtherLetters = Color.FromBytes(205, 161, 92);

    /// <summary>Buttons of the first day, of the last one, and of those between: usually, and chosen.</summary>
    private static readonly string[,] DayPictures =
    {
        { "j_bt_celebration001", "j_bt_celebration002" },
        { "j_bt_celebration003", "j_bt_celebration004" },
        { "j_bt_celebration005", "j_bt_celebration006" },
    };

    private static readonly Dictionary<Tab.TAB, int> TabNames = new()
    {
        [Tab.TAB.RoleGrow] = 513189,
        [Tab.TAB.PlayPass] = 513190,
        [Tab.TAB.EquipForming] = 513191,
        [Tab.TAB.PetTrain] = 513192,
    };

    private ButtonCustom[] dayButtons = [];
    private ButtonCustom[] tabButtons = [];
    private ListPool list;
    private List<Tab.TAB> tabs = [];
    private List<RawInfo> goals = [];
    private int day;
    private int tab;
    private int shownHours = -1;
    private int chestEffect;

    private static Activity7DayManager Manager => Activity7DayManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListPool>("scrollLayout");
        dayButtons = [.. Enumerable.Range(1, Days).Select(number => FindComponent<ButtonCustom>("btnDay" + number))];
        tabButtons = [.. Enumerable.Range(1, TabNames.Count).Select(number => FindComponent<ButtonCustom>("btnPage" + number))];
        for (var i = 0; i < dayButtons.Length; i++)
        {
            var number = i + 1;
            dayButtons[i].onClickCustom = _ => OnClickBtnDay(number);
        }
        for (var i = 0; i < tabButtons.Length; i++)
        {
            var place = i;
            tabButtons[i].onClickCustom = _ => ShowTab(place);
        }
        OnSingle("imgBox", OnClickImgBox);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OpenServerBoxUpdate, ShowChest);
        Listen<int>(EventNames.OperateActivityTipsUpdate, type =>
        {
            if (type == OperateActivityTypeID.Activity7Day)
            {
                ShowGoals();
                RefreshRedPoint();
            }
        });
    }

    protected override void UpdateDataUI()
    {
        ShowChest();
        SetTxtTime();
        ShowDay(Math.Clamp(Manager.startDay, 1, Days));
    }

    protected override void Update() => SetTxtTime();

    protected override void OnDisable()
    {
        base.OnDisable();
        StopChestEffect();
    }

    private void SetTxtTime()
    {
        if (Manager.SecondsLeft is { } seconds && (seconds / 3600) is var hours && hours != shownHours)
        {
            shownHours = hours;
            SetText("txtTime", Words.Of(TimeText, hours / 24, hours % 24));
        }
    }

    private void OnClickBtnDay(int number)
    {
        if (number > Manager.startDay)
        {
            Toast.Show(NotOpenText);
        }
        else if (number != day)
        {
            ShowDay(number);
        }
    }

    private void ShowDay(int number)
    {
        day = number;
        tabs = [.. Manager.GetRawInfoList(day, 0, false).Select(static goal => goal.tab).Distinct().Order()];
        for (var i = 0; i < dayButtons.Length; i++)
        {
            var kind = i == 0 ? 0 : i < Days - 1 ? 1 : 2;
            SetPicture(dayButtons[i], DayPictures[kind, i + 1 == day ? 1 : 0]);
        }
        for (var i = 0; i < tabButtons.Length; i++)
        {
            tabButtons[i].SceneObject.SetActive(i < tabs.Count);
            if (i < tabs.Count)
            {
                LettersOf(tabButtons[i]).Content = Words.Of(TabNames[tabs[i]]);
            }
        }
        ShowTab(0);
        RefreshRedPoint();
    }

    private void ShowTab(int place)
    {
        tab = place;
        for (var i = 0; i < tabButtons.Length; i++)
        {
            SetPicture(tabButtons[i], i == tab ? "j_Paging_01" : "j_Paging_02");
            LettersOf(tabButtons[i]).Color = i == tab ? ChosenLetters : OtherLetters;
        }
        goals = tab < tabs.Count ? Manager.GetRawInfoList(day, (int)tabs[tab], true) : [];
        ShowGoals();
        FindComponent<ScrollView>("List").VerticalNormalizedPosition = 1;
    }

    /// <summary>They keep their places while the player claims one after another.</summary>
    private void ShowGoals() => StageItem.ShowAll(list, [.. goals.Select(goal => Describe(goal, Manager.Find(goal.acId)!))]);

    private static Stage Describe(RawInfo goal, ActivityItemInfo now) => new(
        Describe(goal),
        [(goal.rewardItem.itemId, goal.rewardItem.count)],
        now.hasGetPrize ? StageState.Claimed : now.canGetFlag ? StageState.ToBeClaimed : StageState.Ahead,
        () =>
        {
            if (!BackpackManager.Instance.ShowBackpackFull())
            {
                Manager.SendGetActivityItemPrizeReq(OperateActivityTypeID.Activity7Day, goal.acId);
            }
        },
        goal.servletId > 0 ? () => SourceReferenceUI.GoTo((int)goal.servletId) : null);

    private static string Describe(RawInfo goal)
    {
        var values = goal.needParams.ConvertAll(static value => (object)value);
        if (goal.subTab == SubTab.ST.PetUpStage && values.Count > 1)
        {
            values[1] = GameTables.Instance.Row<PetConversion>(goal.needParams[1])?.tianfuSuffix ?? "";
        }
        else if (goal.subTab == SubTab.ST.EliteDungeon && values.Count > 0)
        {
            values[0] = Words.Of(GameTables.Instance.Row<JingYingFuBenPeiZhi>(goal.needParams[0])?.bossName ?? 0);
        }
        return Words.Of((int)goal.chineseId, [.. values]);
    }

    private void RefreshRedPoint()
    {
        for (var i = 0; i < dayButtons.Length; i++)
        {
            DotOf(dayButtons[i]).SetActive(i < Manager.startDay && Manager.GetDayRedPoint(i + 1));
        }
        for (var i = 0; i < tabs.Count; i++)
        {
            DotOf(tabButtons[i]).SetActive(Manager.GetSubPageRedPoint((int)tabs[i], day));
        }
    }

    private void ShowChest()
    {
        if (Manager.boxFlag == (int)StageState.ToBeClaimed)
        {
            chestEffect = FXSpineManager.Instance.ReplaySpine(chestEffect, ChestToTake, FindTransform("imgBox"), prefabName, EffectDepth);
        }
        else
        {
            StopChestEffect();
        }
    }

    private void StopChestEffect()
    {
        FXSpineManager.Instance.DeleteSpine(chestEffect, true);
        chestEffect = 0;
    }

    private static void OnClickImgBox()
    {
        if (Manager.boxFlag == (int)StageState.ToBeClaimed)
        {
            Manager.SendGetOpenServerBoxReq();
        }
        else if (Manager.boxFlag == (int)StageState.Ahead && LinkNavigationManager.OpenRewardUI(UINodesManager.TopUIRoot) is RewardUI view)
        {
            view.SetRewardItem(Words.Of(PreviewTitle), Manager.boxItems.ConvertAll(static item => (item.itemId, item.count)), true, false, null);
            view.SetTipsText(Words.Of(PreviewTips));
        }
    }

    private static void SetPicture(ButtonCustom button, string picture) =>
        ResourceManager.SetSprite(button.GetComponent<Image>()!, ResourceManager.GetIconSprite(picture));

    private static Text LettersOf(ButtonCustom tab) => tab.Transform.Find("Text")!.GetComponent<Text>()!;

    private static SceneObject DotOf(ButtonCustom button) => button.Transform.Find("redPoint")!.SceneObject;
}
