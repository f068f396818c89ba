using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Interop.BasicDescriptors;

namespace Game.Tests;

/// <summary>What is open for the publishers' scripts alone: nothing else here would miss it.</summary>
public sealed class ScriptNamesTests
{
    [Theory]
    [InlineData("GameManager", "UnLoadResource UpdateClientVersionFile GetServerVersions GetCfgVersions CheckVersion CurrentApkMd5 IsDebug")]
    [InlineData("GlobalReliveUI", "countDownEndCallBack buyBtnCallBack exitBtnCallBack")]
    [InlineData("CamerasMgr", "Camera2Storyboard CreateCameraOfBattleSpine _canvasOfBattleSpine CameraOfBattleSpine")]
    [InlineData("FXSequenceFrames", "SizeY SizeX Circle")]
    [InlineData("TownUI", "m_ChatTipUIRoot FXGodWeaponProgressUI m_goDynamicActBtn IsForceOpenRightBottom FinishAnimationClose ControlSystemOfFirstCharge")]
    [InlineData("TownUI", "ControlSystemOfDayGift OnClickDynamicActBtn OnClickRandomNpcShop OnClickStationaryNpcShop ShowTopLeftTabs MoveAreaButtons")]
    [InlineData("TownUI", "ClearNewPlayerRecommendRegion ClearGrowUpPlanRecommendRegion SetFirstPayRecommend UpdatePetTaskRecommend ClearPetTaskRecommend")]
    [InlineData("TownUI", "ClearNewRideRecommend OnFirstChargeOpen OnGetDailyTaskPrize OnFiveStarPraiseShow OnCurrentActivityShow TodayLoginAlert CheckSignBadage")]
    [InlineData("TownUI", "CheckVelkoraNewsBadage CheckDiscountActivityTips CheckVipCanGetRewardTip CheckPayTip CheckOperateActivityRedPoint")]
    [InlineData("TownUI", "SetGuildWarCityResouceLeftInfo SetGuildWarCityResouceRightInfo ShowTransactionBubble SetDailyTaskEffectVisable")]
    [InlineData("TownUI", "OnRefreshNewPeoperGiftButton OnLoginGiftProgressTip UpdateHolidayActivityNameImage")]
    [InlineData("ResourceConfig", "TerrestrialGlobeUI ItemTipUI EquipCompareTipUI AccessChannelUI SourceReferenceUI MeltingPotUI ChoosePurchageChannelUI")]
    [InlineData("RewardUI", "SetDoubleReward ShowTaskFinishedFX CountToAutoOpen fx_zi_1 fx_zi_2 action_taskopen")]
    [InlineData("RewardItem", "StartSpine")]
    [InlineData("MainTaskManager", "RingTask2Id TreasureTaskId LastTaskIdDict OnUpdateTask IsUseDiamond QuickAcceptQueue QuickCommitQueue TaskTimes IsAllAuto")]
    [InlineData("MainTaskManager", "IsOpenAgainOnEnable OpenNpcSystemAgainOnEnable OpenNpcMenuAgainOnEnable UseFlyShoeCount UseDiamondMult UseExtraDiamondMult")]
    [InlineData("MainTaskManager", "UseExtraDiamondCount ZeroTaskMaxCountDown ZeroTaskRefreshItem CanAcceptTask CanCommitTask QuickAcceptTask QuickCommitTask")]
    [InlineData("MainTaskManager", "CheckQuickTask ActiveMainTask CheckZeroTaskGroupReward")]
    [InlineData("ChapterManager", "OpenChapterUI SaveCurChapter ChaptersKey")]
    [InlineData("ChapterUI", "ShowDarkMask")]
    [InlineData("SystemOpenManager", "GetIndexOfLeftMiddle GetIndexOfRightTop GetBehinds")]
    [InlineData("RideManager", "IsExistWithMountId IsExistWithCfgId IsBreakDo IsRidingStatus SetRide AddOrUpdateMountInfo")]
    [InlineData("RoleShowUIViewModel", "SetEquipItems ShowRoleModel ResetRoleModel BuddyPetFormations m_profession")]
    [InlineData("PVPManager", "SendChallengeRecordReq SendCancleChallengeReq OpenPVPSendReq ClosePVPUI OpenBattleTypeUI ChallengePVPData")]
    [InlineData("PVPUI", "UpdateUI UpdateChallengeUI UpdateSeasonTimeText")]
    [InlineData("KuaFuActivityManager", "SendLeaveToLocalServer OpenCurrentActivityUI CheckActivityIsOpen GetChineseContentID HandleTeamKuaFuInvite")]
    [InlineData("KuaFuActivityManager", "SendTeamEnterKuaFuAnswerReq CloseTeamEnterKuaFuReplyUI")]
    [InlineData("GangFightUI", "OnClickBtnStart OnClickBtnGangFightReport")]
    [InlineData("MultiPVPManager", "SendMultiPvpBeginMatchReq UpdateMultiPvpVSInfo UpdateMyRoleBattleInfo ShowReliveUI HideReliveUI GetMultiPvpCfgValueByKey")]
    [InlineData("MultiPVPUI", "RefreshUI RemoveRemainTimeCD")]
    [InlineData("PyramidGangFightManager", "GetActivityStepByServerStep GetActivityOpenDateTime GetStepActivityOpenTime GetStepActivityCloseTime")]
    [InlineData("PyramidGangFightUI", "RefreshUI RemoveStepRemainTimeCD")]
    [InlineData("GiftRewardItem", "AwakeSelf")]
    [InlineData("ChaoZhiLiBaoPageUI", "Instance")]
    [InlineData("RechargeManager", "IsNeedRequestFromServer GetRechargeGoodsInfo GetRechargeMonthGoodsInfo GetRechargeZhuanZhiJiJinGoodsInfo GetPriceByID")]
    [InlineData("RechargeManager", "GetTodayRechargeCount isFirstRechargeById IsFirstRechargeKorrin isRechargeOutOfLimit CheckBoxTips GetRechargeActInfoByDay")]
    [InlineData("RechargeManager", "getProductName korrinGetProductName getProductTypeString getProductType HWGetDisplayGoodsPrice HWGetVIPCardPrice")]
    [InlineData("RechargeManager", "sRecharge6yuanLimiteTimes RechargeLimitinfos sPurchaseCountry sISOCountryCode")]
    [InlineData("SystemInfoTools", "GetDeviceName GetDeviceModel UseGT IsXiaoMi")]
    [InlineData("PushNotificationManager", "IsSettingItemSettings InitSettingsToPushTags SendUpdateXGToken IsPushOn IsSystemOn IsLocalPushOn")]
    [InlineData("LuaManager", "AddLoader LoadPbFile LoadBinSchemaFile luaEnv")]
    [InlineData("LuaResLoader", "GetBinFileBytes")]
    [InlineData("MessageEvent", "X_AddListener X_RemoveListener X_BroadCast")]
    [InlineData("LuaDebug", "LogInfo LogError")]
    [InlineData("LuaUtil", "GetButton")]
    public void ScriptsFindWhatTheyRelyOn(string type, string names)
    {
        var classes = new Table(null);
        LuaClasses.AddTo(classes);
        var members = (DispatchingUserDataDescriptor)classes.Get(type).UserData.Descriptor;
        Assert.All(names.Split(' '), name => Assert.True(members.FindMember(name) != null, name));
    }
}
