namespace Game;

/// <summary>Creates and initialises all managers in their one order.</summary>
public static class BaseServiceMgr
{
    /// <summary>Services first, then the features, which rely on them.</summary>
    private static readonly Action[] InitOrder =
    [
        static () => FPSManager.Instance.Init(),
        static () => SoundManager.Init(),
        static () => SDKManager.Instance.Init(),
        static () => NativeCallManager.Init(),
        static () => PushNotificationManager.Instance.Init(),
        static () => AssetManager.AssetOfTPManager.Instance.Init(),
        static () => UIQueueManager.Instance.Init(),
        static () => UIStackManager.Instance.Init(),
        static () => GuideManager.Instance.Init(),
        static () => NetworkManager.Instance.Init(),
        static () => LoginManager.Instance.Init(),
        static () => ReconnectManager.Instance.Init(),
        static () => EntityWorld.Instance.Init(),
        static () => MySceneManager.Instance.Init(),
        static () => AOIService.Instance.Init(),
        static () => CityManager.Instance.Init(),
        static () => InstanceManager.Init(),
        static () => GangFightManager.Instance.Init(),
        static () => BountyManager.Instance.Init(),
        static () => ExperienceInstanceManager.Instance.Init(),
        static () => DungeonManager.Instance.Init(),
        static () => MopupManager.Instance.Init(),
        static () => DefendFightManager.Instance.Init(),
        static () => SurvivalManager.Instance.Init(),
        static () => PVPManager.Instance.Init(),
        static () => ServerGMManager.Instance.Init(),
        static () => ElementInstanceManager.Instance.Init(),
        static () => WildBossManager.Instance.Init(),
        static () => WorldBossManager.Instance.Init(),
        static () => SpecialFightManager.Instance.Init(),
        static () => DarkTrialManager.Instance.Init(),
        static () => FashionManager.Instance.Init(),
        static () => RadarManager.Instance.Init(),
        static () => MemCollabManager.Instance.Init(),
        static () => SystemOpenProgressManager.Instance.Init(),
        static () => BadgeManager.Instance.Init(),
        static () => NPCManager.Instance.Init(),
        static () => TaskNPCManager.Instance.Init(),
        static () => WildBossNPCManager.Instance.Init(),
        static () => WorldBossNPCManager.Instance.Init(),
        static () => HearthNPCManager.Instance.Init(),
        static () => CollectionNPCManager.Instance.Init(),
        static () => GuildWarMineNPCManager.Instance.Init(),
        static () => PetManager.Instance.Init(),
        static () => RideManager.Instance.Init(),
        static () => TreasureMapManager.Instance.Init(),
        static () => BackpackManager.Instance.Init(),
        static () => EnergyManager.Instance.Init(),
        static () => BoxRewardManager.Instance.Init(),
        static () => GuildManager.Instance.Init(),
        static () => TeamManager.Instance.Init(),
        static () => MultiPlayerManager.Instance.Init(),
        static () => GoldBuyManager.Instance.Init(),
        static () => ElementManager.Instance.Init(),
        static () => ChangeCareerManager.Instance.Init(),
        static () => GlobalManager.Instance.Init(),
        static () => EquipmentManager.Instance.Init(),
        static () => SignInManager.Instance.Init(),
        static () => MainTaskManager.Instance.Init(),
        static () => DailyTaskManager.Instance.Init(),
        static () => CharacterManager.Instance.Init(),
        static () => UpgradeManager.Instance.Init(),
        static () => GuildWarManager.Instance.Init(),
        static () => VIPManager.Instance.Init(),
        static () => RechargeManager.Instance.Init(),
        static () => RankingManager.Instance.Init(),
        static () => SkillUIManager.Instance.Init(),
        static () => SkillDataManager.Instance.Init(),
        static () => RoleTalentManager.Instance.Init(),
        static () => TipsManager.Instance.Init(),
        static () => EliteDungeonManager.Instance.Init(),
        static () => TeamBasicManager.Instance.Init(),
        static () => WildMonsterManager.Instance.Init(),
        static () => GodSoldierManager.Instance.Init(),
        static () => GodWeaponManager.Instance.Init(),
        static () => SkillRuneManager.Instance.Init(),
        static () => GuildBossManager.Instance.Init(),
        static () => RenameManager.Instance.Init(),
        static () => HuntManager.Instance.Init(),
        static () => RankUpManager.Instance.Init(),
        static () => RankUpChangeManager.Instance.Init(),
        static () => MultiPVPManager.Instance.Init(),
        static () => TramcarManager.Instance.Init(),
        static () => GuildSkillManager.Instance.Init(),
        static () => PetTaskManager.Instance.Init(),
        static () => LuckyWheelManager.Instance.Init(),
        static () => DefendZeroManager.Instance.Init(),
        static () => ChapterManager.Instance.Init(),
        static () => GuildStorageManager.Instance.Init(),
        static () => PyramidGangFightManager.Instance.Init(),
        static () => PlunderManager.Instance.Init(),
        static () => SlaySpireManager.Instance.Init(),
        static () => UtilityActManager.Instance.Init(),
        static () => YokeManager.Instance.Init(),
        static () => MarketManager.Instance.Init(),
        static () => LimitTimeMarketManager.Instance.Init(),
        static () => GuildMarketManager.Instance.Init(),
        static () => XMarketManager.Instance.Init(),
        static () => TransactionNPCManager.Instance.Init(),
        static () => GlobalBattleNetwork.Instance.Init(),
        static () => BattleBlackboard.Instance.Init(),
        static () => LocalInstanceHandler.Instance.Init(),
        static () => LocalBattleHandler.Instance.Init(),
        static () => LocalAgent.Intergrate(LocalInstanceHandler.Instance, LocalBattleHandler.Instance), // fights that the client decides itself
        static () => SelfAIControlManager.Instance.Init(),
        static () => BattleTimeManager.Instance.Init(),
        static () => BattleDialogManager.Instance.Init(),
        static () => ChatManager.Instance.Init(),
        static () => FriendManager.Instance.Init(),
        static () => MailManager.Instance.Init(),
        static () => TitleManager.Instance.Init(),
        static () => BroadcastManager.Instance.Init(),
        static () => BillboardManager.Instance.Init(),
        static () => FloatTextAddManager.Instance.Init(),
        static () => MagicGemManager.Instance.Init(),
        static () => GemManager.Instance.Init(),
        static () => Activity7DayManager.Instance.Init(),
        static () => ActivityCenterManager.Instance.Init(),
        static () => ActivityScoreRankManager.Instance.Init(),
        static () => KuaFuActivityManager.Instance.Init(),
        static () => WingManager.Instance.Init(),
        static () => ConsumeRechargeManager.Instance.Init(),
        static () => LuckDrawManager.Instance.Init(),
        static () => NoticeManager.Instance.Init(),
        static () => OperateActivityManager.Instance.Init(),
        static () => AchievementManager.Instance.Init(),
        static () => StrongerManager.Instance.Init(),
        static () => FirstPayManager.Instance.Init(),
        static () => InvestFundManager.Instance.Init(),
        static () => InvestFundManager2.Instance.Init(),
        static () => GrowUpPlanManager.Instance.Init(),
        static () => ActivityTossDiscountManager.Instance.Init(),
        static () => NewPeoperGiftPackageManager.Instance.Init(),
        static () => CheckPlayerInfoManager.Instance.Init(),
        static () => LoginGiftManager.Instance.Init(),
        static () => OffHookManager.Instance.Init(),
        static () => MushroomHitManager.Instance.Init(),
        static () => BossBookManager.Instance.Init(),
        static () => GiftExchangeManager.Instance.Init(),
        static () => DayGiftManager.Instance.Init(),
        static () => VipTasteCardManager.Instance.Init(),
        static () => AcOpenServerManager.Instance.Init(),
        static () => RedBagManager.Instance.Init(),
        static () => PreloadingManager.Instance.Init(),
        static () => DrawMachineManager.Instance.Init(),
        static () => OrnamentMgrManager.Instance.Init(),
        static () => HolidayActivityManager.Instance.Init(),
        static () => SuperVIPManager.Instance.Init(),
        static () => ActivityBoardManager.Instance.Init(),
        static () => BigWheelManager.Instance.Init(),
        static () => NewComposeManager.Instance.Init(),
    ];

    private static readonly Action[] ReleasedFirst =
    [
        static () => GlobalBattleNetwork.Instance.Release(),
        static () => BattleBlackboard.Instance.Release(),
        static () => LocalBattleHandler.Instance.Release(),
        static () => LocalInstanceHandler.Instance.Release(),
        static () => CityManager.Instance.Release(),
        static () => AOIService.Instance.Release(),
        static () => EntityWorld.Instance.Release(),
        static () => InstanceManager.Release(),
        static () => LoginManager.Instance.Release(),
        static () => ReconnectManager.Instance.Release(),
        static () => NetworkManager.Instance.Release(),
        static () => RechargeManager.Instance.Release(),
        static () => OrnamentMgrManager.Instance.Release(),
        static () => UtilityActManager.Instance.Release(),
        static () => NewComposeManager.Instance.Release(),
        static () => UIQueueManager.Instance.Release(),
    ];

    /// <summary>Called before any table is read; no setting needs it.</summary>
    public static void InitGameSettingManagers()
    {
    }

    public static void InitManagers()
    {
        foreach (var init in InitOrder)
        {
            Guard(init);
        }
    }

    public static void ReleaseManagers()
    {
        foreach (var release in ReleasedFirst)
        {
            Guard(release);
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
}
