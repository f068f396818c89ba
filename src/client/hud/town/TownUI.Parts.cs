using Package;

namespace Game;

/// <summary>What the town is made of, and what its parts do for the rest of the game and for scripts.</summary>
public partial class TownUI
{
    /// <summary>Milliseconds from the dark to the request of a jump.</summary>
    public const int FLYSHOE_DELAY = 200;

    private RolePanel role;
    private TownCards cards;
    private GiftCards gifts;
    private VipTrial vipTrial;
    private RedPacketButton redPackets;
    private Invitations invitations;
    private DownloadNotice download;
    private FastTravelMask fastTravel;

    public bool IsProposing => cards.IsProposing;

    public void UpdateShowRecommendEquip() => cards.UpdateShowRecommendEquip();

    public void UpdateItemUseRecommendTip() => cards.UpdateItemUseRecommendTip();

    public void OnCurrentActivityShow() => cards.OnCurrentActivityShow();

    public void SetActivityRecommendVisible(bool isShow) => cards.SetActivityRecommendVisible(isShow);

    public void SetFashionTimeoutRecommend(int iconID, string titleName, string itemName, string btnName, Action BtnCallBack, Action BtnCloseCallBack) =>
        cards.SetFashionTimeoutRecommend(iconID, titleName, itemName, btnName, BtnCallBack, BtnCloseCallBack);

    public void SetNewFashionRecommend(
        string currentNewFashionDataID, int iconID, string titleName, string itemName, string btnName, Action BtnCallBack, Action BtnCloseCallBack) =>
        cards.SetNewFashionRecommend(currentNewFashionDataID, iconID, titleName, itemName, btnName, BtnCallBack, BtnCloseCallBack);

    public void UpdatePetTaskRecommend() => cards.UpdatePetTaskRecommend();

    public void ClearPetTaskRecommend() => cards.ClearPetTaskRecommend();

    public void SetNewRideRecommend(MountInfo mountInfo) => cards.SetNewRideRecommend(mountInfo);

    public void ClearNewRideRecommend() => cards.ClearNewRideRecommend();

    /// <summary>The account leaves.</summary>
    public void DropCards() => cards.DropAll();

    public void SetFirstPayRecommend() => gifts.SetFirstPayRecommend();

    public void CheckNewPeopleGift() => gifts.CheckNewPeopleGift();

    public void ClearNewPlayerRecommendRegion() => gifts.ClearNewPlayerRecommendRegion();

    public void ClearGrowUpPlanRecommendRegion() => gifts.ClearGrowUpPlanRecommendRegion();

    public void UpdateCheckOffTime() => gifts.UpdateCheckOffTime();

    public bool CheckLimitCardInBag() => gifts.CheckLimitCardInBag();

    public void CheckVipTasteCard() => vipTrial.CheckVipTasteCard();

    public void CheckVipTasteCardTime() => vipTrial.CheckVipTasteCardTime();

    public void OnUpdateVipTasteCard() => vipTrial.OnUpdateVipTasteCard();

    public void OnUpdateLimtCardExpire() => vipTrial.OnUpdateLimtCardExpire();

    public void OnUpdateVipColor()
    {
        role.ColorVip();
        OnUpdateLimtCardExpire();
    }

    public void OnRedBagFresh() => redPackets.Show();

    public void RemoveRedBagBtnFx() => redPackets.EndEffects();

    public void UpdateTeamBeInvitedUI() => invitations.UpdateTeamBeInvitedUI();

    public void UpdateKuaFuBeInvitedUI() => invitations.UpdateKuaFuBeInvitedUI();

    public void UpdateShowGuildApplicationTip() => invitations.UpdateShowGuildApplicationTip();

    public void CheckTramcarInviteMessage() => invitations.CheckTramcarInviteMessage();

    public void UpdateUpdateButtonState() => download.UpdateUpdateButtonState();

    public void DeleteUpdateSpine() => download.DeleteUpdateSpine();

    public void RefreshUpdateTips(bool visable, string content) => download.RefreshUpdateTips(visable, content);

    public void OnPackageDownloadFinish(int id) => download.OnPackageDownloadFinish(id);

    public void OnGetAllUpdateReward() => download.OnGetAllUpdateReward();

    public void OnUpdateAwardPush() => download.OnUpdateAwardPush();

    public void PlayFastTransMask() => fastTravel.Play();

    public void StopFastTransMask() => fastTravel.Stop();

    public void HideFastTransMask() => fastTravel.Hide();

    /// <summary>
    /// Each has its elements, its state and what it listens to. The view tells them when it is shown and hidden: a window that
    /// opens in its OnEnable hides it before they have had theirs.
    /// </summary>
    private void AddParts()
    {
        role = new RolePanel(this);
        cards = SceneObject.AddComponent<TownCards>();
        gifts = SceneObject.AddComponent<GiftCards>();
        vipTrial = SceneObject.AddComponent<VipTrial>();
        redPackets = SceneObject.AddComponent<RedPacketButton>();
        invitations = SceneObject.AddComponent<Invitations>();
        download = SceneObject.AddComponent<DownloadNotice>();
        fastTravel = SceneObject.AddComponent<FastTravelMask>();
    }
}
