namespace Game;

/// <summary>
/// Creates and initialises all managers in their one order. A manager takes its place by its class name alone;
/// names without a class are features that this build doesn't have.
/// </summary>
public static class BaseServiceMgr
{
    /// <summary>Services first, then the features, which rely on them.</summary>
    private static readonly string[] InitOrder =
    {
        "FPSManager", "SoundManager", "SDKManager", "NativeCallManager", "VoiceSDKManager", "PushNotificationManager",
        "BTLoader", "AssetManager.AssetOfTPManager", "UIQueueManager", "UIStackManager", "GuideManager",
        "BadWordsFilter", "NetworkManager", "LoginManager", "ReconnectManager", "EntityWorld", "MySceneManager",
        "AOIService", "CityManager", "InstanceManager", "GangFightManager", "BountyManager", "ExperienceInstanceManager", "DungeonManager",
        "MopupManager", "DefendFightManager", "SurvivalManager", "PVPManager", "ServerGMManager", "ElementInstanceManager",
        "WildBossManager", "WorldBossManager", "SpecialFightManager", "DarkTrialManager", "FashionManager",
        "RadarManager", "MemCollabManager", "GodWeaponProgressManager", "SystemOpenProgressManager", "BadgeManager",
        "ActorVisibleManager", "NPCManager", "TaskNPCManager", "WildBossNPCManager", "WorldBossNPCManager",
        "HearthNPCManager", "CollectionNPCManager", "GuildWarMineNPCManager", "PetManager", "RideManager", "TreasureMapManager",
        "BackpackManager", "EnergyManager", "BoxRewardManager", "GuildManager", "TeamManager", "MultiPlayerManager",
        "GoldBuyManager", "ElementManager", "ChangeCareerManager", "GlobalManager", "EquipmentManager",
        "SignInManager", "MainTaskManager", "DailyTaskManager", "CharacterManager", "UpgradeManager",
        "GuildWarManager", "VIPManager", "RechargeManager", "RankingManager", "SkillUIManager", "SkillDataManager", "RoleTalentManager",
        "TipsManager", "EliteDungeonManager", "TeamBasicManager", "WildMonsterManager", "GodSoldierManager",
        "GodWeaponManager", "SkillRuneManager", "GuildBossManager", "RenameManager", "HuntManager", "RankUpManager",
        "RankUpChangeManager", "MultiPVPManager", "TramcarManager", "GuildSkillManager", "PetTaskManager",
        "LuckyWheelManager", "DefendZeroManager", "ChapterManager", "GuildStorageManager", "PyramidGangFightManager",
        "PlunderManager", "SlaySpireManager", "UtilityActManager", "YokeManager", "MarketManager",
        "LimitTimeMarketManager", "GuildMarketManager", "XMarketManager", "TransactionNPCManager",
        "GlobalBattleNetwork", "BattleBlackboard", "LocalInstanceHandler", "LocalBattleHandler", "BattleCalculator",
        "WarningGraghHandler", "SelfAIControlManager", "BattleTimeManager", "BattleDialogManager", "ChatManager", "FriendManager",
        "MailManager", "TitleManager", "BroadcastManager", "BillboardManager", "FloatTextAddManager",
        "MagicGemManager", "GemManager", "Activity7DayManager", "ActivityCenterManager", "ActivityScoreRankManager",
        "KuaFuActivityManager", "WingManager", "ConsumeRechargeManager", "LuckDrawManager", "NoticeManager",
        "OperateActivityManager", "AchievementManager", "StrongerManager", "FirstPayManager", "InvestFundManager",
        "InvestFundManager2", "GrowUpPlanManager", "ActivityTossDiscountManager", "NewPeoperGiftPackageManager",
        "CheckPlayerInfoManager", "LoginGiftManager", "OffHookManager", "MushroomHitManager", "BossBookManager",
        "GiftExchangeManager", "DayGiftManager", "VipTasteCardManager", "AcOpenServerManager", "RedBagManager",
        "PreloadingManager", "DrawMachineManager", "OrnamentMgrManager", "HolidayActivityManager", "SuperVIPManager",
        "ActivityBoardManager", "BigWheelManager", "NewComposeManager",
    };

    private static readonly string[] ReleasedFirst =
    {
        "WarningGraghHandler", "BattleCalculator", "GlobalBattleNetwork", "BattleBlackboard", "LocalBattleHandler", "LocalInstanceHandler",
        "CityManager", "AOIService", "EntityWorld", "InstanceManager", "LoginManager", "ReconnectManager", "NetworkManager",
        "RechargeManager", "OrnamentMgrManager", "UtilityActManager", "NewComposeManager", "UIQueueManager",
    };

    /// <summary>Called before any table is read; no setting needs it.</summary>
    public static void InitGameSettingManagers()
    {
    }

    public static void InitManagers()
    {
        foreach (var name in InitOrder)
        {
            Guard(() => Feature.TryCall(name, "Init"));
            if (name == "LocalBattleHandler")
            {
                Guard(ConnectLocalBattle);
            }
        }
    }

    public static void ReleaseManagers()
    {
        foreach (var name in ReleasedFirst)
        {
            Guard(() => Feature.TryCall(name, "Release"));
        }
        for (var i = 0; i < BaseSubSystemManager.ListManager.Count; i++)
        {
            Guard(BaseSubSystemManager.ListManager[i].Release);
        }
    }

    /// <summary>A feature that fails must not take the way into the game, or out of it, from the player.</summary>
    private static void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }

    /// <summary>Fights that the client decides itself run between these two.</summary>
    private static void ConnectLocalBattle() => LocalAgent.Intergrate(LocalInstanceHandler.Instance, LocalBattleHandler.Instance);
}
