/*
 * Supplies the string constants that serve as keys in EventDispatcher's table. The dispatcher
 * compares whole names, case included, and passes over a name without listeners, so a mismatch
 * shows only as a reaction that doesn't come. While a name has listeners it is bound to their
 * argument types, so its broadcasts must pass the same ones. No two members share a value, and a
 * new one must keep to that, since equal strings would be one event with one list of listeners.
 */
namespace Game;

/// <summary>The names of the program-wide events. Most equal their member; broadcaster and listener both use the member.</summary>
public static class EventNames
{
    /// <summary>
    /// nameof is replaced by the member's own name at compile time. Renaming the member therefore
    /// renames the event for all code that uses the member, while the same text typed out as a
    /// literal would stay behind. Being a const, the value is also copied into each assembly that
    /// uses it, which must be rebuilt after a change.
    /// </summary>
    public const string NetworkDisconnect = nameof(NetworkDisconnect);
    public const string NetworkError = nameof(NetworkError);
    public const string NetworkChange = nameof(NetworkChange);
    /// <summary>
    /// PrintEventTable and the dispatcher's exceptions show the value, so in a log this event is
    /// SelfAtt.
    /// </summary>
    public const string SELF_ATT = "SelfAtt";
    public const string ActSelfChanged = nameof(ActSelfChanged);
    public const string TraSelfChanged = nameof(TraSelfChanged);
    public const string OnGetRoleAttrChangedNty = nameof(OnGetRoleAttrChangedNty);
    public const string FightingChangedNty = nameof(FightingChangedNty);
    /// <summary>
    /// Case counts in the comparison: the text MONSTER_DEAD would be another event than
    /// MonsterDead.
    /// </summary>
    public const string MONSTER_DEAD = "MonsterDead";
    /// <summary>
    /// The value has a word that the member lacks, so it can't be worked out from the member's
    /// name.
    /// </summary>
    public const string CLIENT_STATE_CHANGE = "ClientStateMachineChange";
    /// <summary>
    /// This and the next two have literal values, so renaming the members leaves the events' names
    /// as they are.
    /// </summary>
    public const string PLAYERS_MOVE = "PlayersMove";
    public const string REMOVE_PLAYERS = "RemovePlayers";
    public const string PLAYERS_ROT = "PlayersRot";

    /// <summary>
    /// The value is ServerList, while UPDATE_SERVER_LIST below has its own member name as its
    /// value. They are two events.
    /// </summary>
    public const string SERVER_LIST = "ServerList";
    /// <summary>
    /// Written like SERVER_LIST, yet its value is the upper-case name itself. The style of a member
    /// doesn't tell the form of its value.
    /// </summary>
    public const string SERVER_SELECT = nameof(SERVER_SELECT);
    public const string Update_CurrentServer_Name = nameof(Update_CurrentServer_Name);
    public const string CLOSE_SELECTCRATEPANEL = nameof(CLOSE_SELECTCRATEPANEL);
    public const string ServerQueueLoginNty = nameof(ServerQueueLoginNty);
    public const string InstanceDetailDragDropItem = nameof(InstanceDetailDragDropItem);
    /// <summary>
    /// This name is the beginning of the next one, but the dispatcher knows no prefixes: a listener
    /// of FuseTime isn't called for FuseTimeEnd.
    /// </summary>
    public const string FuseTime = nameof(FuseTime);
    public const string FuseTimeEnd = nameof(FuseTimeEnd);

    /// <summary>
    /// The value keeps an underscore in the middle, as LoginDays_Point does, unlike the other
    /// values that were turned from upper case into mixed case.
    /// </summary>
    public const string FIRST_PAY_STATUS = "FirstPay_Status";
    public const string LOGIN_DAYS_POINT = "LoginDays_Point";
    /// <summary>
    /// The value, UpdateDataServerList, reads much like the next member. A log line with it belongs
    /// to this event and not to UPDATE_SERVER_LIST.
    /// </summary>
    public const string UPDATE_SERVER_DATA = "UpdateDataServerList";
    public const string UPDATE_SERVER_LIST = nameof(UPDATE_SERVER_LIST);
    public const string Download_AnnouncementFile_Finish = nameof(Download_AnnouncementFile_Finish);

    public const string UpdataEliteInfo = nameof(UpdataEliteInfo);
    public const string EliteMapChange = nameof(EliteMapChange);
    public const string EliteCopyMiscChange = nameof(EliteCopyMiscChange);
    /// <summary>
    /// The reverse roll has its own name, so a listener that needs both ends has to be added under
    /// both.
    /// </summary>
    public const string BallRollFinish = nameof(BallRollFinish);
    public const string BallRollReverseFinish = nameof(BallRollReverseFinish);
    public const string OnGetAllDungeonChallengeTimesResetNty = nameof(OnGetAllDungeonChallengeTimesResetNty);
    public const string InstanceDetailShouldClose = nameof(InstanceDetailShouldClose);
    public const string InstanceDetailShouldRefresh = nameof(InstanceDetailShouldRefresh);
    public const string OnGetChapterAwardChangeNty = nameof(OnGetChapterAwardChangeNty);
    public const string OnGetReceiveAwardRes = nameof(OnGetReceiveAwardRes);
    /// <summary>
    /// Closing and opening are two names. Code that follows the state adds a handler to each and
    /// must later remove both, since RemoveListener works on one name at a time.
    /// </summary>
    public const string CloseMopupBtn = nameof(CloseMopupBtn);
    public const string OpenMopupBtn = nameof(OpenMopupBtn);
    public const string UsedFreeMopUpTimesChange = nameof(UsedFreeMopUpTimesChange);

    /// <summary>
    /// The value speaks of ByType where the member has Cur. Look for OnGetSetFormationIdByTypeRes
    /// in a log, and change neither text in the belief that it must match the other.
    /// </summary>
    public const string OnGetSetCurFormationIdRes = "OnGetSetFormationIdByTypeRes";
    public const string ShouldShowInstanceDetailUI = nameof(ShouldShowInstanceDetailUI);
    public const string OnGetElementChangedNty = nameof(OnGetElementChangedNty);
    public const string ElementUpgrade = nameof(ElementUpgrade);
    public const string ElementUnLock = nameof(ElementUnLock);
    public const string BackToTownAndShowLastUI = nameof(BackToTownAndShowLastUI);

    public const string PutEquip = nameof(PutEquip);
    public const string OnGetAcquireNewEquipNty = nameof(OnGetAcquireNewEquipNty);
    /// <summary>
    /// Four names here end in Sucess, and their values with them. A literal has to copy that ending
    /// letter by letter; using the member avoids the question.
    /// </summary>
    public const string LightEquipmentSucess = nameof(LightEquipmentSucess);
    public const string ComposeEquipmentSucess = nameof(ComposeEquipmentSucess);
    public const string EquipEquipmentSucess = nameof(EquipEquipmentSucess);
    public const string RuneEquipmentSucess = nameof(RuneEquipmentSucess);
    public const string EquipViewShouldClose = nameof(EquipViewShouldClose);

    public const string OnUpdateGoods = nameof(OnUpdateGoods);
    public const string OnGetUseGoodRes = nameof(OnGetUseGoodRes);
    public const string OnGetEquipAdvancedRes = nameof(OnGetEquipAdvancedRes);
    public const string OnResetEquipStar = nameof(OnResetEquipStar);
    public const string OnGetBuyGoldRes = nameof(OnGetBuyGoldRes);
    public const string EquipDetailedShouldCheckBadge = nameof(EquipDetailedShouldCheckBadge);
    public const string OnIntensifyPosSuccessOrFailed = nameof(OnIntensifyPosSuccessOrFailed);
    /// <summary>
    /// OnRefineEquipRes and OnRefineEquipResultAckRes begin alike as far as Res, so a text search
    /// for the shorter finds both. As events they have nothing in common.
    /// </summary>
    public const string OnRefineEquipRes = nameof(OnRefineEquipRes);
    public const string OnRefineEquipResultAckRes = nameof(OnRefineEquipResultAckRes);
    public const string OnEnchantEquipResultAckRes = nameof(OnEnchantEquipResultAckRes);
    public const string OnCancelRefineDataRes = nameof(OnCancelRefineDataRes);
    /// <summary>
    /// The name with Trig at its end is a separate event. A broadcast of this one doesn't set off
    /// the other.
    /// </summary>
    public const string OnDecomposeEquipRes = nameof(OnDecomposeEquipRes);
    public const string OnDecomposeEquipResTrig = nameof(OnDecomposeEquipResTrig);
    public const string OnStarUpRes = nameof(OnStarUpRes);
    public const string OnForgingSuitRes = nameof(OnForgingSuitRes);

    public const string OnGoldChanged = nameof(OnGoldChanged);
    public const string UpdateEquipRecommend = nameof(UpdateEquipRecommend);
    public const string UpdateEquipPosDataNty = nameof(UpdateEquipPosDataNty);
    public const string UpdateEquipPosGemData = nameof(UpdateEquipPosGemData);

    public const string UpdateTownUI = nameof(UpdateTownUI);
    public const string UpdateTalkBubble = nameof(UpdateTalkBubble);
    public const string UpdateItemUseRecommendTip = nameof(UpdateItemUseRecommendTip);
    public const string ClearNewPlayerRecommendTip = nameof(ClearNewPlayerRecommendTip);
    /// <summary>
    /// Three names share the ending GrowUpPlanRecommendTip: one with Clear, one with Open and one
    /// bare. A search for the bare name hits all three, so check the beginning before changing a
    /// use.
    /// </summary>
    public const string ClearGrowUpPlanRecommendTip = nameof(ClearGrowUpPlanRecommendTip);
    public const string GrowUpPlanRecommendTip = nameof(GrowUpPlanRecommendTip);
    public const string ControllNewPeopleGiftBtn = nameof(ControllNewPeopleGiftBtn);
    public const string OpenGrowUpPlanRecommendTip = nameof(OpenGrowUpPlanRecommendTip);
    /// <summary>
    /// Not to be confused with LoginGiftProgressHongDianTip further down, which has its own
    /// listeners.
    /// </summary>
    public const string LoginGiftProgressTip = nameof(LoginGiftProgressTip);
    public const string OnYokeLevelChanged = nameof(OnYokeLevelChanged);

    public const string UpdateTaskUI = nameof(UpdateTaskUI);
    public const string UpdateTaskData = nameof(UpdateTaskData);
    public const string AcceptTaskRes = nameof(AcceptTaskRes);
    public const string FinishTaskNty = nameof(FinishTaskNty);
    public const string SortTaskList = nameof(SortTaskList);
    public const string PushOtherData = nameof(PushOtherData);
    /// <summary>
    /// Begin and end are separate events, and the dispatcher doesn't pair them or check their
    /// order.
    /// </summary>
    public const string BeginNav = nameof(BeginNav);
    public const string EndNav = nameof(EndNav);
    public const string StopSwitchCity = nameof(StopSwitchCity);
    public const string MirrorResultNty = nameof(MirrorResultNty);
    public const string ExitTaskFightResult = nameof(ExitTaskFightResult);
    public const string DungeonResultNty = nameof(DungeonResultNty);
    public const string ChallengeDungeonResult = nameof(ChallengeDungeonResult);
    /// <summary>
    /// Has the length of UpdateTaskUI, 12, and the same letters at the sampled indexes 3, 6 and 9.
    /// Only the last letter, d against I, gives the two different hashes.
    /// </summary>
    public const string UpdateTaskId = nameof(UpdateTaskId);
    public const string UpdateMainTask = nameof(UpdateMainTask);
    public const string CurTaskChange = nameof(CurTaskChange);
    public const string SystemOpenProgressChange = nameof(SystemOpenProgressChange);
    public const string RefreshCollect = nameof(RefreshCollect);

    public const string OnComposeItemResEvent = nameof(OnComposeItemResEvent);
    public const string OnGetComposeInfoResEvent = nameof(OnGetComposeInfoResEvent);
    public const string StartCollecting = nameof(StartCollecting);
    /// <summary>
    /// Finishing and stopping are told apart by name, so a handler added for one isn't called for
    /// the other.
    /// </summary>
    public const string FinishCollecting = nameof(FinishCollecting);
    public const string StopCollecting = nameof(StopCollecting);
    public const string ChangeAutoTask = nameof(ChangeAutoTask);
    public const string GetExtraRewardRes = nameof(GetExtraRewardRes);

    public const string OpenNPCMenu = nameof(OpenNPCMenu);
    public const string CloseNPCMenu = nameof(CloseNPCMenu);
    public const string OpenNPCSystem = nameof(OpenNPCSystem);
    public const string GetZeroTaskRewardRes = nameof(GetZeroTaskRewardRes);
    public const string RefreshZeroTaskRes = nameof(RefreshZeroTaskRes);
    public const string OnGetVelkoraServerTime = nameof(OnGetVelkoraServerTime);

    public const string GetDailyTaskPrize = nameof(GetDailyTaskPrize);
    /// <summary>
    /// Names that start with DailyTask form no group for the dispatcher. Whoever wants them all
    /// adds a listener for each.
    /// </summary>
    public const string DailyTaskNty = nameof(DailyTaskNty);
    public const string DailyTaskActivityNty = nameof(DailyTaskActivityNty);
    public const string DailyTaskResetNty = nameof(DailyTaskResetNty);
    public const string DailyTaskFindRes = nameof(DailyTaskFindRes);

    /// <summary>
    /// The whole of this name also begins UpdateRiseUIPoint, yet each has its own entry in the
    /// table and may have its own argument types.
    /// </summary>
    public const string UpdateRiseUI = nameof(UpdateRiseUI);
    public const string UpdateSlider = nameof(UpdateSlider);
    public const string UpdateRiseUIPoint = nameof(UpdateRiseUIPoint);
    public const string UpdateRiseItem = nameof(UpdateRiseItem);
    /// <summary>
    /// LightPoint, LightEndPoint and LightPointOver differ by one word and its place. All three are
    /// valid names, so the compiler won't notice if one is used for another.
    /// </summary>
    public const string LightPoint = nameof(LightPoint);
    public const string LightEndPoint = nameof(LightEndPoint);
    public const string LightPointOver = nameof(LightPointOver);
    public const string SliderOverflow = nameof(SliderOverflow);

    /// <summary>
    /// The prefix alone keeps this pair apart from SCUpdateList and SCUpdateUI. Without it the
    /// values would be equal and the listeners of both would be called together.
    /// </summary>
    public const string PVPUpdateList = nameof(PVPUpdateList);
    public const string PVPUpdateUI = nameof(PVPUpdateUI);
    public const string OnMultiPvpDailyRewardInfoNty = nameof(OnMultiPvpDailyRewardInfoNty);

    public const string SCUpdateUI = nameof(SCUpdateUI);
    public const string SCUpdateList = nameof(SCUpdateList);
    /// <summary>
    /// This name and the next few carry no prefix, though the table is shared by the whole program.
    /// An event elsewhere that took the same text would reach these listeners, or throw if its
    /// arguments differ.
    /// </summary>
    public const string InitProgress = nameof(InitProgress);
    public const string SetProgress = nameof(SetProgress);
    public const string SetKillTime = nameof(SetKillTime);
    public const string SCItemPrice = nameof(SCItemPrice);
    public const string InitHardLevel = nameof(InitHardLevel);
    /// <summary>
    /// As general as the names above: any code that broadcasts this text reaches all its listeners,
    /// whichever image it is about.
    /// </summary>
    public const string ImageOnClick = nameof(ImageOnClick);
    public const string SCGoOn = nameof(SCGoOn);
    public const string UpdateSCWinUI = nameof(UpdateSCWinUI);
    public const string UpdateSCLoseUI = nameof(UpdateSCLoseUI);

    public const string OnGetStartGangFightingRes = nameof(OnGetStartGangFightingRes);
    public const string OnGetGangFightMatchRoleSummary = nameof(OnGetGangFightMatchRoleSummary);
    public const string OnGetCancelGangFightingRes = nameof(OnGetCancelGangFightingRes);
    public const string OnGetGangFightMatchFail = nameof(OnGetGangFightMatchFail);
    public const string OnGetGangFightPersonalInfo = nameof(OnGetGangFightPersonalInfo);
    public const string OnGetCombatWinRankingsInfo = nameof(OnGetCombatWinRankingsInfo);
    public const string OnGetFightRecordList = nameof(OnGetFightRecordList);
    public const string OnGetGangFightBattleResult = nameof(OnGetGangFightBattleResult);
    public const string OnGetGangFightExitBattle = nameof(OnGetGangFightExitBattle);
    public const string CloseGangfight = nameof(CloseGangfight);
    public const string RefreshChallengeCount = nameof(RefreshChallengeCount);

    public const string CreateTeamSuccess = nameof(CreateTeamSuccess);
    /// <summary>
    /// The bare name, the one with Special and the one with Error are three events, so a handler
    /// for the first hears nothing of an error.
    /// </summary>
    public const string TeamAotoMatch = nameof(TeamAotoMatch);
    public const string TeamAotoMatchSpecial = nameof(TeamAotoMatchSpecial);
    public const string TeamAotoMatchError = nameof(TeamAotoMatchError);
    public const string MultiInviteItemUpdate = nameof(MultiInviteItemUpdate);
    public const string MultiTimeDown = nameof(MultiTimeDown);
    public const string CloseMultiTimeUp = nameof(CloseMultiTimeUp);
    public const string InviteMemberUpdate = nameof(InviteMemberUpdate);
    public const string ActorUIShouldShouldEquipment = nameof(ActorUIShouldShouldEquipment);

    public const string OnUpgradeGuildRes = nameof(OnUpgradeGuildRes);
    public const string OnGuildSettingNty = nameof(OnGuildSettingNty);
    public const string OnGuildExitNty = nameof(OnGuildExitNty);
    /// <summary>
    /// Also the beginning of UpdateGuildInfoList and UpdateGuildInfoCoolDown. Neither of them calls
    /// the listeners of this name.
    /// </summary>
    public const string UpdateGuildInfo = nameof(UpdateGuildInfo);
    public const string UpdateGuildInfoList = nameof(UpdateGuildInfoList);
    public const string UpdateSearchGuildList = nameof(UpdateSearchGuildList);
    public const string UpdateGuildLogList = nameof(UpdateGuildLogList);
    /// <summary>
    /// OnGuildInfoChangeNty is a separate name, so a view that depends on both has to listen to
    /// both.
    /// </summary>
    public const string OnGuildInfoNty = nameof(OnGuildInfoNty);
    public const string OnDissolveGuildRes = nameof(OnDissolveGuildRes);
    public const string UpdateGuildApplication = nameof(UpdateGuildApplication);
    public const string UpdateGuildMemberList = nameof(UpdateGuildMemberList);
    public const string UpdateGuildInfoCoolDown = nameof(UpdateGuildInfoCoolDown);
    public const string OnGuildInfoChangeNty = nameof(OnGuildInfoChangeNty);
    public const string OnGuildActivityNty = nameof(OnGuildActivityNty);
    public const string OnGuildEquipEssenceNty = nameof(OnGuildEquipEssenceNty);
    public const string OnGuildBuildRes = nameof(OnGuildBuildRes);
    public const string UpdateGuildSkillInfo = nameof(UpdateGuildSkillInfo);
    public const string OnGuildWarStepNty = nameof(OnGuildWarStepNty);
    public const string OnEligibilityGuildInfoRes = nameof(OnEligibilityGuildInfoRes);
    public const string OnWeekVsInfosRes = nameof(OnWeekVsInfosRes);
    public const string OnGetMyGuildMembersInGuildWar = nameof(OnGetMyGuildMembersInGuildWar);
    public const string OnUpdateCurrentResourceInfo = nameof(OnUpdateCurrentResourceInfo);
    public const string OnGetGuildWarChampionRes = nameof(OnGetGuildWarChampionRes);
    public const string OnGuildWarMisNty = nameof(OnGuildWarMisNty);
    public const string OnGetGuildBossInfo = nameof(OnGetGuildBossInfo);
    public const string OnCallGuildBossRes = nameof(OnCallGuildBossRes);
    public const string OnGuildBossStatusNty = nameof(OnGuildBossStatusNty);
    public const string OnQueryGuildStorageInfoRes = nameof(OnQueryGuildStorageInfoRes);

    /// <summary>
    /// The class name is part of the literal. nameof(EventNames.RollingNext) would give only
    /// RollingNext, so replacing the literal by nameof changes the event's name.
    /// </summary>
    public const string RollingNext = "EventNames.RollingNext";

    public const string OnSkillConfigInfoChangeNty = nameof(OnSkillConfigInfoChangeNty);
    public const string OnSkillTrainChangeNty = nameof(OnSkillTrainChangeNty);
    public const string OnSkillUpgradeRes = nameof(OnSkillUpgradeRes);
    public const string OnSkillConfigRes = nameof(OnSkillConfigRes);
    public const string OnRuneStoneEmbedRes = nameof(OnRuneStoneEmbedRes);
    public const string OnRunedStoneUpgradeRes = nameof(OnRunedStoneUpgradeRes);
    public const string OnRuneStoneChangedNty = nameof(OnRuneStoneChangedNty);
    /// <summary>
    /// As with RollingNext, the class name is written into the value and doesn't follow if the
    /// class is renamed.
    /// </summary>
    public const string TalentPointBadge = "EventNames.TalentPointBadge";

    public const string OnGetSignChangedNty = nameof(OnGetSignChangedNty);
    public const string OnGetMonthTotalChangeNty = nameof(OnGetMonthTotalChangeNty);
    public const string OnLuckDrawInfoChangeNty = nameof(OnLuckDrawInfoChangeNty);
    public const string OnDrawRes = nameof(OnDrawRes);
    public const string OnAnimationEnd = nameof(OnAnimationEnd);

    /// <summary>
    /// Three separate events in spite of the shared ending. The longer names don't count as special
    /// cases of this one.
    /// </summary>
    public const string OnRankingPush = nameof(OnRankingPush);
    public const string OnRankingPersonalPush = nameof(OnRankingPersonalPush);
    public const string OnRankingCommonlPush = nameof(OnRankingCommonlPush);

    /// <summary>
    /// The names in this block follow their members throughout, so what a log shows can be searched
    /// for directly as a member.
    /// </summary>
    public const string OnGetExploreEnergyChangedNty = nameof(OnGetExploreEnergyChangedNty);
    public const string OnGetExploreBlockRes = nameof(OnGetExploreBlockRes);
    public const string OnGetRecoveryToFullEnergyRes = nameof(OnGetRecoveryToFullEnergyRes);
    public const string OnGetBlockStatusChangedNty = nameof(OnGetBlockStatusChangedNty);
    public const string OnGetExploreLogChangedNty = nameof(OnGetExploreLogChangedNty);
    public const string OnGetMineInfoRes = nameof(OnGetMineInfoRes);
    public const string OnGetEvacuatePetRes = nameof(OnGetEvacuatePetRes);
    public const string OnGetElementCopyBattleResultNty = nameof(OnGetElementCopyBattleResultNty);
    public const string OnGetSelectPetToMiningRes = nameof(OnGetSelectPetToMiningRes);
    public const string OnGetSelectSkillUseGroup = nameof(OnGetSelectSkillUseGroup);
    public const string OnGetMineInfoChangedNty = nameof(OnGetMineInfoChangedNty);
    public const string OnGetAccepttDebrisRes = nameof(OnGetAccepttDebrisRes);
    public const string OnGetLastBlockChangedNty = nameof(OnGetLastBlockChangedNty);
    public const string OnGetStartToFightRes = nameof(OnGetStartToFightRes);
    public const string OnGetMineInfoResidueTimeChangeNty = nameof(OnGetMineInfoResidueTimeChangeNty);

    public const string UpdateSpecialInstanceUI = nameof(UpdateSpecialInstanceUI);
    /// <summary>
    /// Says nothing of the area it belongs to, unlike its neighbours, so a new event about another
    /// probability needs a different name.
    /// </summary>
    public const string UpdateProbability = nameof(UpdateProbability);
    public const string UpdateSpecialInstanceDetailUI = nameof(UpdateSpecialInstanceDetailUI);
    public const string SpecialInstanceUIFightClose = nameof(SpecialInstanceUIFightClose);
    public const string ExitExperienceSuccess = nameof(ExitExperienceSuccess);
    public const string DefendFightCarReachTipsNty = nameof(DefendFightCarReachTipsNty);
    public const string DefendFightMonsterTipsNty = nameof(DefendFightMonsterTipsNty);
    public const string GetExperienceCopyRewardRes = nameof(GetExperienceCopyRewardRes);

    /// <summary>
    /// Member and value have no word in common: listeners of OpenActivityUI stand in the table as
    /// OnReflashDifficulty. An error about that name is about this member.
    /// </summary>
    public const string OpenActivityUI = "OnReflashDifficulty";
    public const string RefreshActivityInfo = nameof(RefreshActivityInfo);
    public const string OperateActivityBadgeTipOn = nameof(OperateActivityBadgeTipOn);
    public const string OperateActivityTipsUpdate = nameof(OperateActivityTipsUpdate);
    public const string GetActivityItemPrize = nameof(GetActivityItemPrize);
    public const string OpenServerBoxUpdate = nameof(OpenServerBoxUpdate);
    public const string OnLoginWelfareUpdate = nameof(OnLoginWelfareUpdate);
    public const string GetActTemplateInfoRes = nameof(GetActTemplateInfoRes);
    /// <summary>
    /// The next name differs only by its final 2. As the dispatcher binds argument types to each
    /// name, the two may carry different arguments, and one can't simply be put in place of the
    /// other.
    /// </summary>
    public const string UtilityActivityTipsUpdate = nameof(UtilityActivityTipsUpdate);
    public const string UtilityActivityTipsUpdate2 = nameof(UtilityActivityTipsUpdate2);

    public const string OnGetOpenServerActInfoRes = nameof(OnGetOpenServerActInfoRes);
    public const string OnOpenServerActStatusNty = nameof(OnOpenServerActStatusNty);
    public const string OnGetOpenServerActRewardRes = nameof(OnGetOpenServerActRewardRes);
    public const string UpdateAcTypeCanGetRewardTip = nameof(UpdateAcTypeCanGetRewardTip);
    public const string OnNewPeoperGiftPackage = nameof(OnNewPeoperGiftPackage);
    public const string UpdateAwardPush = nameof(UpdateAwardPush);

    public const string UpdateDownloadProgress = nameof(UpdateDownloadProgress);
    public const string UpdateStartDownloadRes = nameof(UpdateStartDownloadRes);
    public const string UpdateDownloadFinish = nameof(UpdateDownloadFinish);
    /// <summary>
    /// GetUpdateRewardRes is no reply that the dispatcher knows of. It links no two names, so any
    /// relation between them lies in the code that broadcasts.
    /// </summary>
    public const string GetAllUpdateReward = nameof(GetAllUpdateReward);
    public const string GetUpdateRewardRes = nameof(GetUpdateRewardRes);
    public const string UpdateGrowUpPlanReward = nameof(UpdateGrowUpPlanReward);

    public const string OpenTitleUI = nameof(OpenTitleUI);
    /// <summary>
    /// RefreshTitleInfoNewFlag starts with this name but is broadcast on its own.
    /// </summary>
    public const string RefreshTitleInfo = nameof(RefreshTitleInfo);
    public const string UpdateWearInfo = nameof(UpdateWearInfo);
    public const string RefreshTitleInfoNewFlag = nameof(RefreshTitleInfoNewFlag);
    public const string RefreshTitleButtonStateInActorUI = nameof(RefreshTitleButtonStateInActorUI);

    /// <summary>
    /// The value begins with TownUI and a dot. The dot means nothing to the dispatcher, which sees
    /// one plain string.
    /// </summary>
    public const string BroadcastOfTownUI = "TownUI.BroadcastOfTownUI";
    /// <summary>
    /// The TipsManager prefix in these three values is typed out and bound to no type, so the
    /// compiler wouldn't notice if it no longer fitted.
    /// </summary>
    public const string OnTipsStateChange = "TipsManager.OnTipsStateChange";
    public const string RefreshTipsButtonStateInUIBase = "TipsManager.RefreshTipsButtonStateInUIBase";
    public const string RefreshTipsButtonStateByName = "TipsManager.RefreshTipsButtonStateByName";
    public const string FirstChargeBadge = nameof(FirstChargeBadge);
    public const string DayGiftBadge = nameof(DayGiftBadge);
    public const string RefreshAchievementInfo = nameof(RefreshAchievementInfo);
    public const string RefreshStrongerUI = nameof(RefreshStrongerUI);
    public const string UpdatePromoteWayTip = nameof(UpdatePromoteWayTip);

    public const string BattleDialogTrigger = nameof(BattleDialogTrigger);
    public const string BattleDialogInstanceEscapeTime = nameof(BattleDialogInstanceEscapeTime);
    public const string OnSlowMotionIntroductionEvent = nameof(OnSlowMotionIntroductionEvent);

    /// <summary>
    /// A countdown that ends and one that starts are separate names. The hash tells them apart by
    /// their length already, 15 against 17.
    /// </summary>
    public const string PetCountDownEnd = nameof(PetCountDownEnd);
    public const string PetCountDownStart = nameof(PetCountDownStart);
    public const string BountyRefreshUI = nameof(BountyRefreshUI);
    public const string ActivityAnnounce = nameof(ActivityAnnounce);
    /// <summary>
    /// This and the next name are both 15 letters long and sampled at 3, 7, 11 and 14. T and y
    /// agree, while L against e and t against d keep the hashes apart.
    /// </summary>
    public const string VipTimeLimitNty = nameof(VipTimeLimitNty);
    public const string VipTasteCardNty = nameof(VipTasteCardNty);
    public const string OnGetSumRechargeRes = nameof(OnGetSumRechargeRes);
    public const string RedBagFresh = nameof(RedBagFresh);
    /// <summary>
    /// The value has InStore added at the end, so a log search for the member's full name also
    /// finds it.
    /// </summary>
    public const string UserFiveStarPraise = "UserFiveStarPraiseInStore";
    public const string GoldBuyChangedNty = nameof(GoldBuyChangedNty);
    public const string GoldBuyFail = nameof(GoldBuyFail);
    public const string ShowCanGetRewardNty = nameof(ShowCanGetRewardNty);

    public const string UpdateQueryTeamBaseInfoList = nameof(UpdateQueryTeamBaseInfoList);
    public const string UpdateTeamBasicInfo = nameof(UpdateTeamBasicInfo);
    public const string LeaveTeamNty = nameof(LeaveTeamNty);
    public const string UpdateCanInviteListByTeamBasic = nameof(UpdateCanInviteListByTeamBasic);
    /// <summary>
    /// The name with KuaFu is counted as another event, so a display that shows both counts needs
    /// two listeners.
    /// </summary>
    public const string UpdateBeInvitedCount = nameof(UpdateBeInvitedCount);
    public const string UpdateBeInvitedKuaFuCount = nameof(UpdateBeInvitedKuaFuCount);
    public const string UpadateAskForJoinList = nameof(UpadateAskForJoinList);
    public const string UpdateWorldRecruiteCDOnSecond = nameof(UpdateWorldRecruiteCDOnSecond);
    public const string UpdateJoinInTeamCoolDown = nameof(UpdateJoinInTeamCoolDown);
    public const string UpdateTeamChatTip = nameof(UpdateTeamChatTip);
    public const string UpdateMemberStartFightState = nameof(UpdateMemberStartFightState);
    public const string OnClickTeamTargetSecondBtn = nameof(OnClickTeamTargetSecondBtn);
    public const string OnQuickEnterTeamRes = nameof(OnQuickEnterTeamRes);

    public const string UpdateInvestFundPush = nameof(UpdateInvestFundPush);
    public const string OnInvestFundBuy = nameof(OnInvestFundBuy);
    /// <summary>
    /// The next name adds only a 2. Both compile wherever a name is expected, so a mix-up shows
    /// only when it runs: as silence, or as an exception if the arguments differ.
    /// </summary>
    public const string OnInvestPushInfo = nameof(OnInvestPushInfo);
    public const string OnInvestPushInfo2 = nameof(OnInvestPushInfo2);
    public const string SpecialInstanceBuffFail = nameof(SpecialInstanceBuffFail);
    /// <summary>
    /// The value follows the pattern of SpecialInstanceBuffFail above, while the member doesn't. In
    /// a log the two outcomes therefore stand under like names.
    /// </summary>
    public const string BuySpecialBuffSuccess = "SpecialInstanceBuffSuccess";

    public const string GodSoldierListNty = nameof(GodSoldierListNty);
    public const string GetGodWeaponListRes = nameof(GetGodWeaponListRes);
    public const string GotGodWeaponNty = nameof(GotGodWeaponNty);
    /// <summary>
    /// The value leaves out the UI that the member has. A literal copied from the member's name
    /// would reach no listener of this event.
    /// </summary>
    public const string PlayGodWeaponUIEffect = "PlayGodWeaponEffect";

    /// <summary>
    /// Each stage of the game has its own name and may have its own arguments. Listeners are
    /// registered per stage, and the dispatcher guarantees no order between them beyond that of the
    /// broadcasts.
    /// </summary>
    public const string MushroomHitInfo = nameof(MushroomHitInfo);
    public const string MushroomHitStart = nameof(MushroomHitStart);
    public const string MushroomHitResult = nameof(MushroomHitResult);
    public const string MushroomHitError = nameof(MushroomHitError);
    public const string MushroomExplode = nameof(MushroomExplode);
    public const string MushroomLifeTime = nameof(MushroomLifeTime);
    public const string MushroomAccel = nameof(MushroomAccel);
    public const string MushroomHitEnd = nameof(MushroomHitEnd);
    public const string MushroomHitRankInfo = nameof(MushroomHitRankInfo);

    /// <summary>
    /// Four of these have counterparts with Ornament in place of BossBook or Boss. A handler that
    /// serves both sets has to be added under both names.
    /// </summary>
    public const string BossBookPageUpdate = nameof(BossBookPageUpdate);
    public const string BossBookItemUpdate = nameof(BossBookItemUpdate);
    public const string BossSlayLogUpdate = nameof(BossSlayLogUpdate);
    public const string BossDropLogUpdate = nameof(BossDropLogUpdate);
    public const string BossBookBossDataUpdate = nameof(BossBookBossDataUpdate);

    public const string OrnamentPageUpdate = nameof(OrnamentPageUpdate);
    public const string OrnamentItemUpdate = nameof(OrnamentItemUpdate);
    public const string OrnamentSlayLogUpdate = nameof(OrnamentSlayLogUpdate);
    public const string OrnamentDropLogUpdate = nameof(OrnamentDropLogUpdate);
    /// <summary>
    /// The value lacks the Boss that the member has, unlike BossBookBossDataUpdate, whose value is
    /// its full name.
    /// </summary>
    public const string OrnamentBossDataUpdate = "OrnamentDataUpdate";
    /// <summary>
    /// Stands among the Ornament names but has the BossBook prefix. The order of the constants has
    /// no effect, and only the text decides who is called.
    /// </summary>
    public const string BossBookComeOutTipUpdate = nameof(BossBookComeOutTipUpdate);

    public const string FlyShoeTransportRes = nameof(FlyShoeTransportRes);
    public const string GetHuntRoomList = nameof(GetHuntRoomList);
    public const string HuntInfosPush = nameof(HuntInfosPush);
    public const string ShowPayUI = nameof(ShowPayUI);
    public const string ShowTaskDescUI = nameof(ShowTaskDescUI);
    public const string RefreshNpcShopExchangeItem = nameof(RefreshNpcShopExchangeItem);

    /// <summary>
    /// Opening and refreshing are separate, so a broadcast of one doesn't run the handlers of the
    /// other.
    /// </summary>
    public const string OpenTramcarUI = nameof(OpenTramcarUI);
    public const string RefreshTramcarUI = nameof(RefreshTramcarUI);
    public const string OpenTramcarLootList = nameof(OpenTramcarLootList);
    public const string OpenTramcarFriendList = nameof(OpenTramcarFriendList);
    public const string TramcarInviteFriendNty = nameof(TramcarInviteFriendNty);
    public const string TramcarLootChangeNty = nameof(TramcarLootChangeNty);
    public const string TramcarProtectFightNty = nameof(TramcarProtectFightNty);
    public const string InviteFriendSuccess = nameof(InviteFriendSuccess);
    public const string UpdateFriendList = nameof(UpdateFriendList);
    public const string TramcarInviteAnswerRes = nameof(TramcarInviteAnswerRes);

    public const string OpenDrawMachineRes = nameof(OpenDrawMachineRes);
    public const string OnGetDrawMachineReward = nameof(OnGetDrawMachineReward);
    /// <summary>
    /// Differs from BigWheelInfoNty below only in its first word, and both belong to wheels, so
    /// take care which one a handler is added for.
    /// </summary>
    public const string LuckyWheelInfoNty = nameof(LuckyWheelInfoNty);
    public const string LuckyWheelRotaryRes = nameof(LuckyWheelRotaryRes);
    public const string LuckyWheelGetBoxRes = nameof(LuckyWheelGetBoxRes);
    public const string OnGetConsumeRankRes = nameof(OnGetConsumeRankRes);
    public const string OnMayCrazyInfoNty = nameof(OnMayCrazyInfoNty);
    public const string OnGetPersonalInfoRes = nameof(OnGetPersonalInfoRes);

    /// <summary>
    /// One name covers both directions and doesn't say which one happened, so a listener has to
    /// learn the state from an argument or look it up. The other names with OpenOrClose are alike
    /// in this.
    /// </summary>
    public const string HolidayActivityOpenOrClose = nameof(HolidayActivityOpenOrClose);
    public const string OnBuyGiftRes = nameof(OnBuyGiftRes);
    public const string OnGetCrazyAwardRes = nameof(OnGetCrazyAwardRes);
    public const string KuaFuActivityOpenOrClose = nameof(KuaFuActivityOpenOrClose);
    public const string ShowKuaFuUI = nameof(ShowKuaFuUI);
    public const string OnLevelGiftBagInfoNty = nameof(OnLevelGiftBagInfoNty);
    public const string LoginGiftProgressHongDianTip = nameof(LoginGiftProgressHongDianTip);
    public const string OnRoleSignNty = nameof(OnRoleSignNty);
    public const string OnClosePetObtainUI = nameof(OnClosePetObtainUI);

    /// <summary>
    /// Being listed here doesn't protect a name's listeners. Cleanup drops them for each name that
    /// hasn't been passed to MarkAsPermanent.
    /// </summary>
    public const string OnGetPyramidRankingData = nameof(OnGetPyramidRankingData);
    public const string OnPyramidPvpStepNty = nameof(OnPyramidPvpStepNty);
    public const string OnGetPyramidPvpRankRes = nameof(OnGetPyramidPvpRankRes);
    public const string OnOpenPyramidPvpScoreAwardRes = nameof(OnOpenPyramidPvpScoreAwardRes);
    public const string OnPyramidPvpMyRankNty = nameof(OnPyramidPvpMyRankNty);

    public const string DefendZeroSkillCDNty = nameof(DefendZeroSkillCDNty);
    public const string SuperVIPOpenOrClose = nameof(SuperVIPOpenOrClose);
    public const string HuaweiLocalPriceTips = nameof(HuaweiLocalPriceTips);
    public const string HolidayEffectOpenOrClose = nameof(HolidayEffectOpenOrClose);

    /// <summary>
    /// A new event needs only a constant like these. The dispatcher has no list of known names and
    /// creates the entry when the first listener is added.
    /// </summary>
    public const string BigWheelInfoNty = nameof(BigWheelInfoNty);
    public const string BigWheelTableRes = nameof(BigWheelTableRes);
}
