using GameData;
using Package;

namespace Game;

/// <summary>Leads from any view to a feature by the feature's system id, if the player may enter it.</summary>
public static partial class LinkNavigationManager
{
    private const int PetPool = 0;
    private const int TrumpPool = 1;
    private const int NotInFights = 741134;
    private const int NoErrandsLeft = 530585;

    /// <summary>These run the callback themselves, once their view is there.</summary>
    private static readonly Dictionary<int, Action<Action?>> LinksWithCallback = new()
    {
        [SystemID.Skill] = OpenSkillUI,
        [SystemID.Pet] = OpenPetUI,
        [SystemID.Role] = OpenActorUI,
        [SystemID.FirstCharge] = OpenFirstPayUI,
        [SystemID.EquipStrengthen] = finish_callback => OpenEquipStrengthenUI(EquipLibType.ELT.Weapon, finish_callback),
        [SystemID.Wing] = OpenWings,
        [SystemID.EquipStarUp] = finish_callback => OpenEquipStarUpUI(EquipLibType.ELT.Weapon, finish_callback),
        [SystemID.EquipWash] = finish_callback => OpenEquipWashUI(EquipLibType.ELT.Weapon, finish_callback),
        [SystemID.EquipEnchantment] = finish_callback => OpenEquipEnchantmentUI(EquipLibType.ELT.Weapon, finish_callback),
        [SystemID.Guild] = OpenGuildUI,
        [SystemID.EquipSuitForge] = finish_callback => OpenEquipSuitForgeUI(EquipLibType.ELT.Weapon, finish_callback),
    };

    private static readonly Dictionary<int, Action> Links = new()
    {
        [SystemID.LuckDraw] = () => OpenLuckDrawUI(PetPool),
        [SystemID.SignIn] = OpenSignInUI,
        [SystemID.DailyTask] = OpenDailyTaskUI,
        [SystemID.PVP] = () => OpenPVPUI(false),
        [SystemID.Melee] = InstanceManagerUI.OpenGangFightUI,
        [SystemID.SurvivalChallenge] = OpenSurvivalChallengeUI,
        [SystemID.SlaySpire] = OpenSlaySpireUI,
        [SystemID.ElementMine] = () => Open(0, "ElementInstanceUI", null, false, UIType.FullScreen),
        [SystemID.SpecialInstance] = InstanceManagerUI.OpenSpecialInstanceUI,
        [SystemID.ExpertInstance] = InstanceManagerUI.OpenEliteDungeonUI,
        [SystemID.MultiInstance] = InstanceManagerUI.OpenMultiPlayerUI,
        [SystemID.Gem] = () => OpenEquipGemUI(EquipLibType.ELT.Weapon, null),
        [SystemID.PetLV] = OpenPetLevelUI,
        [SystemID.PetUpgrade] = OpenPetStarUI,
        [SystemID.BountyTask] = OpenBountyUI,
        [SystemID.Normal] = () => { },
        [SystemID.Gold] = () => CurrenciesUIViewModel.Instance.OnClickGold(),
        [SystemID.Stronger] = OpenStrongerUI,
        [SystemID.Strength] = () => BuyEnergy(),
        [SystemID.VIP] = OpenVIPUI2VipLimit,
        [SystemID.Diamond] = () => OpenVIPUI2Recharge(true),
        [SystemID.RingTask] = ExecuteRingTask,
        [SystemID.BOSS] = UIStackManager.Instance.PopTownUI,
        [SystemID.SpecialOfGuard] = InstanceManagerUI.OpenSpecialInstanceGuardUI,
        [SystemID.SpecialOfEscort] = OpenTramcarUI,
        [SystemID.SpecialOfAttack] = InstanceManagerUI.OpenSpecialInstanceAttackUI,
        [SystemID.MemCollab] = OpenMemCollabUI,
        [SystemID.XMarket] = OpenXMarketUI,
        [SystemID.ExpInstance] = InstanceManagerUI.OpenSpecialInstanceExperienceUI,
        [SystemID.OffHook] = OpenOffHookUI,
        [SystemID.GodSoldier] = OpenGodSoldierUI,
        [SystemID.MushroomHit] = OpenMushroomHitUI,
        [SystemID.GodWeapon] = () => OpenGodWeaponUI(0),
        [SystemID.BossBook] = () => OpenBossBookUI(0),
        [SystemID.RadarMap] = () => Open(0, "RadarMapUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen),
        [SystemID.Hunt] = () => OpenHuntUI(0),
        [SystemID.SevenDay] = OpenSevenDayUI,
        [SystemID.Friend] = OpenFriendUI,
        [SystemID.XMarket2] = OpenXMarketUI2,
        [SystemID.ZeroTask] = OpenZeroTaskUI,
        [SystemID.PVPShop] = () => OpenPVPShopUI(false),
        [SystemID.VipInvest] = OpenVIPUI2VipInvest,
        [SystemID.RankUp] = () => { },
        [SystemID.MultiPVP] = OpenMultiPVPUI,
        [SystemID.MultiPVE] = OpenMultiPVEUI,
        [SystemID.PetTask] = OpenPetTaskUI,
        [SystemID.RankUpChange] = OpenRankUpChangeUI,
        [SystemID.ChangeCareer] = () => OpenChangeCareerUI(),
        [SystemID.RoleTalent] = OpenRoleTalentUI,
        [SystemID.LuckyWheel] = OpenLuckyWheelUI,
        [SystemID.MeltingPot] = () => OpenMeltingPotUI(0),
        [SystemID.Ride] = () => OpenRideUI(0),
        [SystemID.MayHoliday] = OpenHolidayActivityUI,
        [SystemID.DefendZero] = OpenDefendZeroUI,
        [SystemID.WorldBossID] = OpenWorldBossUI,
        [SystemID.UtilityAct] = OpenUtilityAct,
        [SystemID.LianXuChongZhiUI] = () => OpenOperateActivity(12),
        [SystemID.MeiZhouChongZhiUI] = () => OpenOperateActivity(13),
        [SystemID.Yoke] = () => OpenYokeUI(null),
        [SystemID.VipInvest2] = OpenVIPUI2VipInvest2,
        [SystemID.LuckDrawTrump] = () => OpenLuckDrawUI(TrumpPool),
        [SystemID.BigWheel] = OpenBigWheelUI,
        [SystemID.KaiFuHuoDong] = OpenAcOpenServerUI,
        [SystemID.PyramidGangFight] = () => OpenPyramidGangFightUI(false),
        [SystemID.GuildWarReward] = static () => ActivityCenterManager.OpenActivity((int)ActivityType.GuildWar),
        [SystemID.GuildField] = static () => ActivityCenterManager.OpenActivity((int)ActivityType.GuildField),
    };

    /// <param name="isTip">A refusal is shown to the player.</param>
    /// <param name="finish_callback">Runs after the jump, not after a refusal.</param>
    /// <returns>False when the role may not go there, or no way leads there: the callback never runs.</returns>
    public static bool SystemLink(int systemId, bool isTip, Action? finish_callback)
    {
        if (!DataReader<SystemOpen>.Contains(systemId))
        {
            Log.Warning("<color=red>Error:</color>找不到对应的系统, systemId = " + systemId);
            return false;
        }
        if (!SystemOpenManager.IsSystemClickOpen(systemId, 0, isTip))
        {
            return false;
        }
        if (LinksWithCallback.TryGetValue(systemId, out var openThenCall))
        {
            openThenCall(finish_callback);
        }
        else if (Links.TryGetValue(systemId, out var open))
        {
            open();
            finish_callback?.Invoke();
        }
        else if (systemId is >= SystemID.OpenHaoLiChaoZhiLiBaoTab1 and <= SystemID.OpenHaoLiChaoZhiLiBaoTab7)
        {
            OpenHaoLiChaoZhiLiBaoTab(systemId);
            finish_callback?.Invoke();
        }
        else
        {
            Log.Warning("<color=red>Error:</color>找不到超链接: systemId = " + systemId);
            return false;
        }
        return true;
    }

    /// <summary>Names a place where a missing item can be had, and offers to go there.</summary>
    /// <param name="callbck">Goes instead of the link.</param>
    /// <param name="Rclose">With a callback: whether the right button closes the question.</param>
    /// <returns>False where nothing could be told.</returns>
    public static bool ItemNotEnoughToLink(int itemID, bool showItemName, Action? callbck, bool Rclose)
    {
        if (DataReader<Items>.Get(itemID) is not { } item)
        {
            return false;
        }
        var (target, sentence) = SourceOf(item);
        if (target == 0 || !SystemConfig.IsOpenPay && target is SystemID.XMarket2 or SystemID.XMarket
            || callbck == null && !SystemOpenManager.IsSystemOn(target))
        {
            if (item.getWay.Count > 0 && UIManagerControl.Instance.OpenUI("SourceReferenceUI", UINodesManager.TopUIRoot) is SourceReferenceUI ways)
            {
                ways.ShowSourceReference(itemID, null);
                return true;
            }
            Toast.Show(530603, GameDataUtils.GetItemName(itemID, true));
            return true;
        }
        if (DataReader<SystemOpen>.Get(target) is not { } system)
        {
            return false;
        }
        var missing = showItemName ? Words.Of(508022, GameDataUtils.GetItemName(itemID, false)) : Words.Of(530033);
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Words.Of(621264),
            missing + Words.Of(sentence, Words.Of(system.name)),
            null,
            Go,
            Words.Of(505113),
            Words.Of(505114),
            ButtonColorMgr.BTN.ORANGE,
            ButtonColorMgr.BTN.YELLOW,
            itemID == MainTaskManager.FlyShoe ? UINodesManager.MiddleUIRoot : UINodesManager.TopUIRoot);
        DialogBoxUIView.Instance!.SetMask(UIBase.DEFAULT_MASK_A, true, false);
        return true;

        void Go()
        {
            if (callbck == null)
            {
                SystemLink(target, true, null);
                return;
            }
            callbck();
            DialogBoxUIViewModel.Instance.BtnRclose = Rclose;
        }
    }

    /// <summary>Follows the links that chat and broadcast lines carry; false after telling that there is none, or that a fight goes on.</summary>
    public static bool BroadcastLink(int link)
    {
        if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
        {
            Toast.Show(NotInFights);
            return false;
        }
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
                Toast.Show(Words.Of(530031) + link);
                return false;
        }
    }

    /// <summary>The system that has the item, and the text that tells so; system 0 for what isn't sold. Some come only with other content.</summary>
    private static (int System, int Text) SourceOf(Items item) => item switch
    {
        { secondType: 101 } => (SystemID.LuckDrawTrump, 505103),
        { id: 2 } => (SystemID.Gold, 505103),
        { id: >= 36200 and <= 36205 } => (SystemID.XMarket, 505103),
        { id: >= 36206 and <= 36208 } => (SystemID.Diamond, 505103),
        { id: MainTaskManager.FlyShoe } => (ShelfOf(item.id), 505110),
        _ => (ShelfOf(item.id), 505103),
    };

    /// <summary>Each of the store's first two shelves has a link of its own.</summary>
    private static int ShelfOf(int item) => IsOnShelf(item, 1) ? SystemID.XMarket2 : IsOnShelf(item, 0) ? SystemID.XMarket : 0;

    private static bool IsOnShelf(int item, int shelf) => DataReader<SShangChengLeiXing>.DataList.ElementAtOrDefault(shelf) is { } row
        && DataReader<SShangPinKu>.DataList.Exists(goods => goods.goodsPool == row.goodsPool && goods.itemId == item);

    private static void OpenWings(Action? finish_callback) =>
        OpenAsync(SystemID.Role, "ActorUI", finish_callback, nameof(ActorUI.LogicClickTabToWing));

    /// <summary>For none the role would go on with what it does anyway.</summary>
    private static void ExecuteRingTask()
    {
        if (MainTaskManager.Instance.RingTaskId < 1)
        {
            Toast.Show(NoErrandsLeft);
            return;
        }
        UIStackManager.Instance.PopTownUI();
        MainTaskManager.Instance.ExecuteTask(MainTaskManager.Instance.RingTaskId, false);
    }
}
