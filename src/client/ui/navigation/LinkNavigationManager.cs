/*
 * Turns a system id, a missing item or a chat link into the opening of a view. SystemLink checks
 * that the id is known and open to the player, then looks for it in two tables of actions and last
 * in a range of gift tabs. ItemNotEnoughToLink picks a system for the item and asks the player;
 * its button then runs the caller's callback or goes through SystemLink. BroadcastLink matches
 * numbers of its own and doesn't use the tables.
 */
using GameData;
using Package;

namespace Game;

/// <summary>Leads from any view to a feature by the feature's system id, if the player may enter it.</summary>
public static partial class LinkNavigationManager
{
    private const int PetPool = 0;
    private const int TrumpPool = 1;
    /// <summary>
    /// Both ends belong to the range, so 123 to 129 makes seven ids, and SystemLink hands the id
    /// itself on as the tab.
    /// </summary>
    private const int FirstSuperGiftTab = 123;
    private const int LastSuperGiftTab = 129;

    /// <summary>These run the callback themselves, once their view is there.</summary>
    private static readonly Dictionary<int, Action<Action>> LinksWithCallback = new()
    {
        [3] = OpenSkillUI,
        [4] = OpenPetUI,
        [5] = OpenActorUI,
        [9] = OpenFirstPayUI,
        [21] = finish_callback => OpenEquipStrengthenUI(EquipLibType.ELT.Weapon, finish_callback),
        [35] = finish_callback => OpenActorUI(() => ShowWings(finish_callback)),
        [37] = finish_callback => OpenEquipStarUpUI(EquipLibType.ELT.Weapon, finish_callback),
        [38] = finish_callback => OpenEquipWashUI(EquipLibType.ELT.Weapon, finish_callback),
        [39] = finish_callback => OpenEquipEnchantmentUI(EquipLibType.ELT.Weapon, finish_callback),
        [45] = OpenGuildUI,
        [78] = finish_callback => OpenEquipSuitForgeUI(EquipLibType.ELT.Weapon, finish_callback),
    };

    /// <summary>
    /// SystemLink runs the callback as soon as one of these actions returns, without waiting for a
    /// view to load, so a link whose callback needs the finished view belongs in LinksWithCallback.
    /// An empty action still counts as a link: ids 28 and 107 open nothing, log nothing and let the
    /// callback run. A key written twice here would silently replace the earlier entry.
    /// </summary>
    private static readonly Dictionary<int, Action> Links = new()
    {
        [7] = () => OpenLuckDrawUI(PetPool),
        [10] = OpenSignInUI,
        [11] = OpenDailyTaskUI,
        [13] = () => OpenPVPUI(false),
        [14] = () => Feature.Call("InstanceManagerUI", "OpenGangFightUI"),
        [15] = OpenSurvivalChallengeUI,
        [16] = () => Open(0, "ElementInstanceUI", null, false, UIType.FullScreen),
        [17] = () => Feature.Call("InstanceManagerUI", "OpenSpecialInstanceUI"),
        [18] = () => Feature.Call("InstanceManagerUI", "OpenEliteDungeonUI"),
        [19] = () => Feature.Call("MultiPlayerManager", "OpenMultiPlayerUI", 10002, GameDataUtils.GetChineseContent(40997)),
        [22] = () => OpenEquipGemUI(EquipLibType.ELT.Weapon, null),
        [24] = OpenPetLevelUI,
        [25] = OpenPetStarUI,
        [27] = () => Feature.Call("InstanceManagerUI", "OpenBountyUI"),
        [28] = () => { },
        [29] = () => Feature.Call("CurrenciesUIViewModel", "OnClickGold"),
        [31] = () => Feature.Call("EnergyManager", "BuyEnergy", new object[] { null }),
        [32] = OpenVIPUI2VipLimit,
        [33] = () => OpenVIPUI2Recharge(true),
        [46] = ExecuteRingTask,
        [48] = UIStackManager.Instance.PopTownUI,
        [54] = () => Feature.Call("InstanceManagerUI", "OpenSpecialInstanceGuardUI"),
        [55] = OpenTramcarUI,
        [56] = () => Feature.Call("InstanceManagerUI", "OpenSpecialInstanceAttackUI"),
        [61] = OpenMemCollabUI,
        [62] = OpenXMarketUI,
        [63] = () => Feature.Call("InstanceManagerUI", "OpenSpecialInstanceExperienceUI"),
        [65] = OpenGodSoldierUI,
        [66] = OpenMushroomHitUI,
        [67] = () => OpenGodWeaponUI(0),
        [68] = () => OpenBossBookUI(0),
        [71] = () => Open(0, "RadarMapUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen),
        [74] = () => OpenHuntUI(0),
        [75] = OpenSevenDayUI,
        [79] = OpenFriendUI,
        [102] = OpenXMarketUI2,
        [104] = OpenZeroTaskUI,
        [105] = () => OpenPVPShopUI(false),
        [106] = OpenVIPUI2VipInvest,
        [107] = () => { },
        [110] = OpenMultiPVPUI,
        [111] = OpenMultiPVEUI,
        [112] = OpenPetTaskUI,
        [113] = OpenRankUpChangeUI,
        [115] = OpenLuckyWheelUI,
        [116] = () => OpenRideUI(0),
        [117] = OpenHolidayActivityUI,
        [120] = OpenDefendZeroUI,
        [121] = OpenWorldBossUI,
        [135] = OpenUtilityAct,
        [136] = () => OpenOperateActivity(12),
        [137] = () => OpenOperateActivity(13),
        [139] = () => OpenYokeUI(null),
        [140] = OpenVIPUI2VipInvest2,
        [141] = () => OpenLuckDrawUI(TrumpPool),
        [144] = OpenBigWheelUI,
        [146] = OpenAcOpenServerUI,
    };

    /// <param name="isTip">A refusal is shown to the player.</param>
    /// <param name="finish_callback">Runs after the jump, not after a refusal.</param>
    public static void SystemLink(int systemId, bool isTip, Action finish_callback)
    {
        if (!DataReader<SystemOpen>.Contains(systemId))
        {
            Log.Info("<color=red>Error:</color>找不到对应的系统, systemId = " + systemId);
            return;
        }
        if (!SystemOpenManager.Instance.IsSystemClickOpen(systemId, 0, isTip))
        {
            return;
        }
        // This table is asked first, so an id entered in both would be served from here. The
        // callback is handed over, not run: for id 35 it passes through OpenActorUI to ShowWings,
        // which runs it after switching the tab.
        if (LinksWithCallback.TryGetValue(systemId, out var openThenCall))
        {
            openThenCall(finish_callback);
        }
        else if (Links.TryGetValue(systemId, out var open))
        {
            open();
            finish_callback?.Invoke();
        }
        else if (systemId is >= FirstSuperGiftTab and <= LastSuperGiftTab)
        {
            OpenHaoLiChaoZhiLiBaoTab(systemId);
            finish_callback?.Invoke();
        }
        else
        {
            // A system can be known and open and still have no link; the callback isn't run in
            // that case either.
            Log.Info("<color=red>Error:</color>找不到超链接: systemId = " + systemId);
        }
    }

    /// <summary>Names a place where a missing item can be had, and offers to go there.</summary>
    /// <param name="callbck">Goes instead of the link.</param>
    /// <param name="Rclose">With a callback: whether the right button closes the question.</param>
    public static void ItemNotEnoughToLink(int itemID, bool showItemName, Action callbck, bool Rclose)
    {
        if (DataReader<Items>.Get(itemID) is not { } item)
        {
            return;
        }
        // The first matching rule in SourceOf wins, and secondType is tested before id: an item
        // with id 2 leads to system 29, but with secondType 6 it would lead to 62.
        var (target, sentence) = SourceOf(item);
        // The pattern covers both numbers, so the payment switch applies to 102 and 62 alike. With
        // payment off, item 36203 leads by its id to 62 and ends in the toast, while item 11 leads
        // to 18 and still gets the dialog.
        if (!SystemConfig.IsOpenPay && target is 102 or 62)
        {
            UIManagerControl.Instance.ShowToastText(Text(530603, GameDataUtils.GetItemName(itemID, true)));
            return;
        }
        // The question needs the system's name from this row, so without a row nothing is asked.
        if (DataReader<SystemOpen>.Get(target) is not { } system)
        {
            return;
        }
        var missing = showItemName ? Text(508022, GameDataUtils.GetItemName(itemID, false)) : Text(530033);
        // The message joins what is missing with where to get it: for item 2, text 505103 is
        // filled with the name of system 29. Go is only handed over here and runs when the dialog
        // calls it.
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Text(621264),
            missing + Text(sentence, Text(system.name)),
            null,
            Go,
            Text(505113),
            Text(505114),
            ButtonColorMgr.BTN.ORANGE,
            ButtonColorMgr.BTN.YELLOW,
            itemID == 37001 ? UINodesManager.MiddleUIRoot : UINodesManager.TopUIRoot);
        DialogBoxUIView.Instance.SetMask(UIBase.DEFAULT_MASK_A, true, false);

        void Go()
        {
            if (callbck == null)
            {
                SystemLink(target, true, null);
                return;
            }
            callbck();
            // Set after the callback has run, so this value replaces anything the callback did to
            // the same flag.
            DialogBoxUIViewModel.Instance.BtnRclose = Rclose;
        }
    }

    /// <summary>Follows the links that chat and broadcast lines carry; false after telling that there is none.</summary>
    public static bool BroadcastLink(int link)
    {
        // The cases are LinkID constants, not the system ids of the tables, and those that open a
        // view call its opener directly instead of going through SystemLink.
        switch (link)
        {
            case LinkID.MultiInstance:
                return true;
            case LinkID.PVP:
                OpenPVPUI(false);
                return true;
            case LinkID.GangFight:
                OpenGangFightUI();
                return true;
            case LinkID.SurvivalChallenge:
                OpenSurvivalChallengeUI();
                return true;
            case LinkID.Vip1:
            case LinkID.MonthCard:
                OpenVIPUI2VipLimit();
                return true;
            case LinkID.Vip2:
                OpenVIPUI2Privilege();
                return true;
            case LinkID.Mushroom:
                OpenMushroomHitUI();
                return true;
            default:
                UIManagerControl.Instance.ShowToastText(Text(530031) + link);
                return false;
        }
    }

    /// <summary>The system that has the item, and the text that tells so.</summary>
    private static (int System, int Text) SourceOf(Items item) => item switch
    {
        { secondType: 6 or 63 } => (62, 505104),
        { secondType: 101 } => (141, 505103),
        { id: 2 } => (29, 505103),
        { id: 11 } => (18, 505104),
        { id: 37001 } => (102, 505110),
        { id: >= 36200 and <= 36205 } => (62, 505103),
        { id: >= 36206 and <= 36208 } => (33, 505103),
        _ => (102, 505103),
    };

    /// <summary>
    /// Without arguments string.Format is skipped, so braces in the text come out as they are; with
    /// arguments the text must be a valid format string.
    /// </summary>
    private static string Text(int id, params object[] arguments) =>
        arguments.Length == 0 ? GameDataUtils.GetChineseContent(id) : string.Format(GameDataUtils.GetChineseContent(id), arguments);

    /// <summary>
    /// Link 35 passes this to OpenActorUI as its callback. If ActorUI doesn't exist when it runs,
    /// the tab isn't switched and the inner callback isn't run.
    /// </summary>
    private static void ShowWings(Action callback)
    {
        if (UIManagerControl.Instance.GetUIIfExist("ActorUI") != null)
        {
            Feature.Call("ActorUI", "LogicClickTabToWing");
            callback?.Invoke();
        }
    }

    private static void ExecuteRingTask()
    {
        // Link 48 does this step alone. The task id is read at each call, so the link follows the
        // current ring task.
        UIStackManager.Instance.PopTownUI();
        MainTaskManager.Instance.ExecuteTask(MainTaskManager.Instance.RingTaskId, false);
    }
}
