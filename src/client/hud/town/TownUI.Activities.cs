namespace Game;

/// <summary>Ways into what runs for some days only, and the effects that point there.</summary>
public partial class TownUI
{
    private const int SecondHoliday = 2;

    private int AcOpenServerFXID;
    private int holidayActivityFXId;
    private int kuafuActivityFXId;
    private int bossBookFxID;
    private int mRankUpBtnFxId;
    private int mRankUpBtnFxId2;
    private int m_vipBtnFxId;
    private int mStrongerFxId;

    public void ShowOrHideAcOpenServer()
    {
        var isShown = ShowEntrance("OpenActivityButton");
        CheckAcOpenServerTip();
        Attention.Draw(ref AcOpenServerFXID, isShown && !AcOpenServerManager.Instance.IsHideTownFX, FindTransform("OpenActivityButton"));
    }

    public void ShowOrHideHolidayActivity()
    {
        Attention.Draw(ref holidayActivityFXId, ShowEntrance("MayHolidayButton"), FindTransform("MayHolidayButton"));
        CheckHolidayRedPoint();
        UpdateHolidayActivityNameImage();
    }

    public void UpdateHolidayActivityNameImage()
    {
        if (FindTransformByParent("MayHolidayButton", "name")?.Find("Image")?.GetComponent<Image>() is { } name)
        {
            ResourceManager.SetIconSprite(name, HolidayActivityManager.Instance.ActivityType == SecondHoliday ? "z_zi_62" : "z_zi_56");
        }
    }

    public void ShowOrHideKuaFuActivity()
    {
        ShowDot("KuaFuButton");
        Attention.Draw(ref kuafuActivityFXId, ShowEntrance("KuaFuButton"), FindTransform("KuaFuButton"));
    }

    public void ShowOrHideHolidayEffect() => Show("HolidayEffect", UtilityActManager.Instance.IsShowHolidayEffect());

    /// <summary>A boss that the player follows is about to come.</summary>
    public void CheckShowBossBookTip()
    {
        if (SceneObject.ActiveInHierarchy)
        {
            Attention.Draw(ref bossBookFxID, BossBookManager.Instance.CheckBossBookComeOutTip(), FindTransform("BossBook"));
        }
    }

    public void UpdateShowPromoteWay()
    {
        var isShown = StrongerManager.Instance.CheckCanShowPromoteWay() && !IsBarred;
        Show("BtnBeStrongerTip", isShown);
        Attention.Draw(ref mStrongerFxId, isShown, FindTransform("BtnBeStrongerTip"));
    }

    public void OnRefreshNewPeoperGiftButton() => ControlSystemOpens(false, SystemID.NewPeoperGiftPackageUI);

    public void RemovePromoteWayFXs() => Attention.End(ref mStrongerFxId);

    private void AddActivityListeners()
    {
        Listen(EventNames.UpdatePromoteWayTip, UpdateShowPromoteWay);
        Listen(EventNames.OnNewPeoperGiftPackage, OnRefreshNewPeoperGiftButton);
        Listen(EventNames.ControllNewPeopleGiftBtn, () => Show("NewPeoperGiftButton", false));
        Listen(EventNames.BossBookComeOutTipUpdate, CheckShowBossBookTip);
        Listen(EventNames.OnGuildWarStepNty, OnGuildWarStepNty);
        Listen(EventNames.OnOpenServerActStatusNty, ShowOrHideAcOpenServer);
        Listen(EventNames.HolidayActivityOpenOrClose, ShowOrHideHolidayActivity);
        Listen(EventNames.HolidayEffectOpenOrClose, ShowOrHideHolidayEffect);
        Listen(EventNames.KuaFuActivityOpenOrClose, ShowOrHideKuaFuActivity);
        Listen(EventNames.BountyRefreshUI, ShowUrgentBounty);
    }

    private void ShowActivities()
    {
        ShowOrHideAcOpenServer();
        ShowOrHideHolidayActivity();
        ShowOrHideKuaFuActivity();
        ShowOrHideHolidayEffect();
        CheckShowBossBookTip();
        BossBookManager.Instance.ContinueNavToBoss();
        CheckRankUpEffect();
        PlayVipBtnEffect();
    }

    private void HideActivities()
    {
        RemovePromoteWayFXs();
        Attention.End(ref bossBookFxID);
        BossBookManager.Instance.RemoveBossBookCountDown();
    }

    private void CheckRankUpEffect()
    {
        var host = FindTransform("RankUpEffect");
        if (host.SceneObject.ActiveInHierarchy)
        {
            Attention.Draw(ref mRankUpBtnFxId, true, host, 3907, 1997, scale: 0.3f);
            Attention.Draw(ref mRankUpBtnFxId2, true, host, 2103, y: 3.6f);
        }
    }

    private void PlayVipBtnEffect()
    {
        var host = FindTransform("VIP");
        if (host.SceneObject.ActiveInHierarchy)
        {
            Attention.Draw(ref m_vipBtnFxId, true, host, 708, x: 59, y: 9);
        }
    }
}
