using Package;

namespace Game;

/// <summary>Openings that a feature's manager carries out.</summary>
public static partial class LinkNavigationManager
{
    private const int SuperGiftPage = 11;

    public static bool BuyEnergy()
    {
        EnergyManager.Instance.BuyEnergy(null);
        return true;
    }

    public static void OpenPVPUI(bool isKuaFu) => OpenMode(SystemID.PVP, static () => InstanceManagerUI.OpenPVPUI(null));

    public static void OpenSurvivalChallengeUI() => OpenMode(SystemID.SurvivalChallenge, static () => InstanceManagerUI.OpenSurvivalChallengeUI(null));

    public static void OpenSpecialInstanceUI() => InstanceManagerUI.OpenSpecialInstanceUI();

    public static void OpenBountyUI() => OpenMode(SystemID.BountyTask, InstanceManagerUI.OpenBountyUI);

    public static void OpenPetLevelUI() => Ask(0, "PetManager.Jump2PetLevelUI()");

    public static void OpenPetStarUI() => Ask(0, "PetManager.Jump2PetUpgradeUI()");

    public static void OpenPetSkillUI() => Ask(0, "PetManager.Jump2PetSkillUI()");

    public static void OpenXMarketUI() => Ask(SystemID.XMarket, "XMarketManager.OpenShop(0)");

    public static void OpenXMarketUI2() => Ask(SystemID.XMarket, "XMarketManager.OpenShop(1)");

    public static void OpenPVPShopUI(bool isKuaFu) => Ask(SystemID.PVPShop, $"MarketManager.OpenShop({(isKuaFu ? 8 : 2)})");

    public static void OpenFleaMarketUI() => Ask(SystemID.FleaMarket, "MarketManager.OpenShop(3)");

    public static void OpenGuildMarketUI() => Ask(0, "GuildMarketManager.OpenShop()");

    public static void OpenRankUpChangeUI() => Ask(SystemID.RankUpChange, "RankUpChangeManager.OpenRankUpChangeUI()");

    public static void OpenWorldBossUI() => Ask(SystemID.WorldBossID, "WorldBossManager.ShowWorldBossUI()");

    public static void OpenRankingUI() => Ask(SystemID.Rank, "RankingManager.OpenRankingUI()");

    public static void OpenActivityScoreRankUI() => Ask(SystemID.ScoreRank, "ActivityScoreRankManager.OpenScoreRankUI()");

    public static void OpenPlunderUI() => Ask(SystemID.Plunder, "PlunderManager.OpenPlunderUI()");

    public static void OpenSlaySpireUI() => Ask(0, "SlaySpireManager.OpenSlaySpireUI()");

    /// <summary>The team for a door of the tower is there.</summary>
    public static void OpenSlayChallengeUI() => Ask(0, "SlayChallengeUI.OpenChallengeUI(challenge that sends SendDoorChallengeReq for CurrentSelectDoor, SlaySpireManager)");

    /// <summary>The view opens when the answer arrives.</summary>
    public static void OpenOrnamentMgrUI(int id) => Ask(0, $"OrnamentMgrManager.MagicInfoReq({id})");

    public static void OpenMeltingPotUI(int id) => Ask(SystemID.MeltingPot, "NewComposeManager.GetComposeInfoReq()");

    public static void OpenUtilityAct() => UtilityActManager.Instance.SendGetActTemplateInfoReq();

    /// <summary>The view opens when the yoke information has arrived.</summary>
    public static void OpenYokeUI(Action? finish_callback) =>
        Ask(SystemID.Yoke, "YokeManager.SendYokeInfoReq(() => Open(0, YokeUI, null, true, FullScreen))");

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
    public static void OpenItemPreviewUI(int itemId, Transform root) => Ask(0, $"FashionManager.OpenItemPreviewUI({itemId}, root)");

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

    public static UIBase? OpenMultiPVPPassUI() => Show("MultiPVPPassUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);

    public static UIBase? OpenRewardUI(Transform? root) => Show("RewardUI", root, false, UIType.NonPush);

    /// <summary>The result of a battle stands alone.</summary>
    public static void BattleFinishSetting()
    {
        UIManagerControl.Instance.HideUI("RoleShowUI");
        UIManagerControl.Instance.HideUI("ChatUI");
        UIManagerControl.Instance.HideUI("PopButtonsAdjustUI");
    }

    /// <summary>The details of a task; while the tutorial holds them back, only a click opens them.</summary>
    public static void OpenTaskDescUI(int taskId, bool isFromClick, bool isQuickCommit)
    {
        if (!isFromClick && GuideLocks.HoldsTaskDetails)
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
        if (!wasOpen && !isFromClick && GuideLocks.HoldsTaskDetails)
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

    private static void OpenMode(int systemId, Action open)
    {
        if (IsOpen(systemId))
        {
            open();
        }
    }

    /// <summary>Where the feature isn't there. Its developer takes the opener into the feature's folder and calls what stands here.</summary>
    private static void Ask(int systemId, string missing)
    {
        if (IsOpen(systemId))
        {
            Miss(missing);
        }
    }

    private static void Miss(string operation) => Log.Info($"there is no {operation} yet");

    private static UIBase? Show(string view, Transform? root, bool hideTheVisible, UIType type) =>
        Open(0, view, root, hideTheVisible, type) ? UIManagerControl.Instance.GetUIIfExist(view) : null;
}
