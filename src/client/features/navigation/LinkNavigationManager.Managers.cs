using Package;

namespace Game;

/// <summary>Openings that a feature's manager carries out.</summary>
public static partial class LinkNavigationManager
{
    private const int SuperGiftPage = 11;
    private const int ArenaShop = 2;
    private const int FleaMarketShop = 3;
    private const int CrossServerShop = 8;

    public static bool BuyEnergy()
    {
        EnergyManager.Instance.BuyEnergy(null);
        return true;
    }

    public static void OpenPVPUI(bool isKuaFu) => OpenIfOn(SystemID.PVP, static () => InstanceManagerUI.OpenPVPUI(null));

    public static void OpenSurvivalChallengeUI() => OpenIfOn(SystemID.SurvivalChallenge, static () => InstanceManagerUI.OpenSurvivalChallengeUI(null));

    public static void OpenSpecialInstanceUI() => InstanceManagerUI.OpenSpecialInstanceUI();

    /// <summary>Urgent ones have their hours; outside them nobody can be caught there.</summary>
    public static void OpenBountyUI() => OpenIfOn(SystemID.BountyTask, static () =>
    {
        BountyManager.Instance.isSelectDaily = !BountyManager.Instance.HasOpenedUrgentTask();
        InstanceManagerUI.OpenBountyUI();
    });

    public static void OpenPetLevelUI() => PetManager.Instance.Jump2PetLevelUI();

    public static void OpenPetStarUI() => PetManager.Instance.Jump2PetUpgradeUI();

    public static void OpenPetSkillUI() => PetManager.Instance.Jump2PetSkillUI();

    public static void OpenXMarketUI() => OpenIfOn(SystemID.XMarket, static () => XMarketManager.Instance.OpenShop(0));

    public static void OpenXMarketUI2() => OpenIfOn(SystemID.XMarket, static () => XMarketManager.Instance.OpenShop(1));

    public static void OpenPVPShopUI(bool isKuaFu) => OpenIfOn(SystemID.PVPShop, () => MarketManager.Instance.OpenShop(isKuaFu ? CrossServerShop : ArenaShop));

    public static void OpenFleaMarketUI() => OpenIfOn(SystemID.FleaMarket, static () => MarketManager.Instance.OpenShop(FleaMarketShop));

    public static void OpenGuildMarketUI() => GuildMarketManager.Instance.OpenShop();

    public static void OpenRankUpChangeUI() => OpenIfOn(SystemID.RankUpChange, RankUpChangeManager.Instance.OpenRankUpChangeUI);

    public static void OpenWorldBossUI() => OpenIfOn(SystemID.WorldBossID, WorldBossManager.Instance.ShowWorldBossUI);

    public static void OpenRankingUI() => OpenIfOn(SystemID.Rank, RankingManager.Instance.OpenRankingUI);

    public static void OpenActivityScoreRankUI() => OpenIfOn(SystemID.ScoreRank, ActivityScoreRankManager.Instance.OpenScoreRankUI);

    public static void OpenPlunderUI() => OpenIfOn(SystemID.Plunder, PlunderManager.Instance.OpenPlunderUI);

    public static void OpenSlaySpireUI() => SlaySpireManager.Instance.OpenSlaySpireUI();

    /// <summary>The team for a door of the tower is there.</summary>
    public static void OpenSlayChallengeUI()
    {
        SlayChallengeUI.OpenChallengeUI(Challenge, SlaySpireManager.Instance);

        static void Challenge()
        {
            if (SlaySpireManager.Instance.CurrentSelectDoor is >= 0 and var door)
            {
                SlaySpireManager.Instance.SendDoorChallengeReq(door);
                UIManagerControl.Instance.HideUI("SlayChallengeUI");
            }
        }
    }

    /// <summary>The view opens when the answer arrives.</summary>
    public static void OpenOrnamentMgrUI(int id) => OrnamentMgrManager.Instance.MagicInfoReq(id);

    public static void OpenMeltingPotUI(int id) => OpenIfOn(SystemID.MeltingPot, NewComposeManager.Instance.GetComposeInfoReq);

    public static void OpenUtilityAct() => UtilityActManager.Instance.SendGetActTemplateInfoReq();

    /// <summary>The view opens when the yoke information has arrived.</summary>
    public static void OpenYokeUI(Action? finish_callback) =>
        OpenIfOn(SystemID.Yoke, static () => YokeManager.Instance.SendYokeInfoReq(static () => Open(0, "YokeUI", null, true, UIType.FullScreen)));

    public static void OpenSeekTeamUI(DungeonType.ENUM type, int param) => TeamBasicManager.Instance.OpenSeekTeamUI(type, param, null);

    public static void OpenOperateActivity(int openTypeId)
    {
        if (IsOpen(SystemID.OperatingOfActivities))
        {
            EventDispatcher.Broadcast(EventNames.OpenActivityUI, openTypeId);
        }
    }

    public static void OpenHaoLiChaoZhiLiBaoTab(int itabindex)
    {
        UIBaseHelp.AddCustomData("ChaoZhiLiBaoUI", itabindex);
        EventDispatcher.Broadcast(EventNames.OpenActivityUI, SuperGiftPage);
    }

    /// <summary>An item's model, or the fashion that it is.</summary>
    public static void OpenItemPreviewUI(int itemId, Transform root) => FashionManager.Instance.OpenItemPreviewUI(itemId, root);

    public static BattleUI? OpenBattleUI() => Show("BattleUI", null, true, UIType.FullScreen) as BattleUI;

    public static BattleLoseUI? OpenBattleLoseUI()
    {
        BattleFinishSetting();
        return Show("BattleLoseUI", null, true, UIType.NonPush) as BattleLoseUI;
    }

    public static CommonBattlePassUI? OpenCommonBattlePassUI()
    {
        BattleFinishSetting();
        return Show("CommonBattlePassUI", null, false, UIType.NonPush) as CommonBattlePassUI;
    }

    public static UIBase? OpenMultiPVPPassUI()
    {
        BattleFinishSetting();
        return Show("MultiPVPPassUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
    }

    public static UIBase? OpenRewardUI(Transform? root) => Show("RewardUI", root, false, UIType.NonPush);

    /// <summary>The result of a battle stands alone. A window that was left over the fight would bring it back when it closes.</summary>
    public static void BattleFinishSetting()
    {
        UIStackManager.Instance.ClearAbove("BattleUI");
        UIManagerControl.Instance.HideUI("RoleShowUI");
        UIManagerControl.Instance.HideUI("ChatUI");
        UIManagerControl.Instance.HideUI("PopButtonsAdjustUI");
        UIManagerControl.Instance.HideUI("BattleBackpackUI");
        UIManagerControl.Instance.HideUI("ItemTipUI");
    }

    /// <summary>The details of a task; while the tutorial holds them back, only a click opens them.</summary>
    public static void OpenTaskDescUI(int taskId, bool isFromClick, bool isQuickCommit)
    {
        GuideManager.Instance.StepBackFor("TaskDescUI");
        if (!isFromClick && GuideManager.Instance.talk_desc_ui_lock)
        {
            Log.Info($"任务详细[{taskId}]被新手开关拦截!!!");
            return;
        }
        if (GodWeaponManager.Instance.WeaponLock)
        {
            Log.Info($"任务详细[{taskId}]被神器开关拦截!!!");
            return;
        }
        var wasOpen = UIManagerControl.Instance.IsOpen("TaskDescUI");
        UIManagerControl.Instance.HideUI("ChatUI");
        MainTaskManager.Instance.CurTaskId = taskId;
        TaskDescUI.OpenByTaskId = taskId;
        UIManagerControl.Instance.HideAllInNormalMiddleUIRoot("TaskDescUI");
        Show("TaskDescUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
        if (!wasOpen && !isFromClick && GuideManager.Instance.talk_desc_ui_lock)
        {
            UIManagerControl.Instance.HideUI("TaskDescUI");
        }
        else if (TownUI.IsTownUIOn())
        {
            TownUI.Instance!.SwitchRightBottom(false, false);
        }
    }

    /// <summary>Teams open from the town's own panel.</summary>
    public static void OpenTeamUI()
    {
    }

    /// <summary>The guild's war, boss and boss call are pages of the guild's view.</summary>
    public static void OpenGuildWarRewardUI()
    {
    }

    public static void OpenGuildBossUI()
    {
    }

    public static void OpenGuildBossCallUI()
    {
    }

    public static bool OpenRankUpUI() => false;

    private static void OpenIfOn(int systemId, Action open)
    {
        if (IsOpen(systemId))
        {
            open();
        }
    }

    private static UIBase? Show(string view, Transform? root, bool hideTheVisible, UIType type) =>
        Open(0, view, root, hideTheVisible, type) ? UIManagerControl.Instance.GetUIIfExist(view) : null;
}
