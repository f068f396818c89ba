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

    public void ShowOrHideAcOpenServer()
    {
        var manager = AcOpenServerManager.Instance;
        var isShown = ShowEntrance("OpenActivityButton");
        CheckAcOpenServerTip();
        SetAttention(ref AcOpenServerFXID, "OpenActivityButton", isShown && !manager.IsHideTownFX);
    }

    public void ShowOrHideHolidayActivity()
    {
        SetAttention(ref holidayActivityFXId, "MayHolidayButton", ShowEntrance("MayHolidayButton"));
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
        SetAttention(ref kuafuActivityFXId, "KuaFuButton", ShowEntrance("KuaFuButton"));
    }

    public void ShowOrHideHolidayEffect() => Show("HolidayEffect", UtilityActManager.Instance.IsShowHolidayEffect());

    /// <summary>A boss that the player follows is about to come.</summary>
    public void CheckShowBossBookTip()
    {
        if (SceneObject.ActiveInHierarchy)
        {
            StopEffect(ref bossBookFxID);
            SetAttention(ref bossBookFxID, "BossBook", BossBookManager.Instance.CheckBossBookComeOutTip());
        }
    }

    private void AddActivityListeners()
    {
        Listen(EventNames.BossBookComeOutTipUpdate, CheckShowBossBookTip);
        Listen(EventNames.OnGuildWarStepNty, OnGuildWarStepNty);
        Listen(EventNames.OnOpenServerActStatusNty, ShowOrHideAcOpenServer);
        Listen(EventNames.HolidayActivityOpenOrClose, ShowOrHideHolidayActivity);
        Listen(EventNames.HolidayEffectOpenOrClose, ShowOrHideHolidayEffect);
        Listen(EventNames.KuaFuActivityOpenOrClose, ShowOrHideKuaFuActivity);
        Listen(EventNames.RedBagFresh, OnRedBagFresh);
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

    private void CheckRankUpEffect()
    {
        var host = FindTransform("RankUpEffect").SceneObject;
        if (host.ActiveInHierarchy)
        {
            mRankUpBtnFxId = Attract(mRankUpBtnFxId, host, 3907, 1997, scale: 0.3f);
            mRankUpBtnFxId2 = Attract(mRankUpBtnFxId2, host, 2103, y: 3.6f);
        }
    }

    private void PlayVipBtnEffect()
    {
        var host = FindTransform("VIP").SceneObject;
        if (host.ActiveInHierarchy)
        {
            m_vipBtnFxId = Attract(m_vipBtnFxId, host, 708, x: 59, y: 9);
        }
    }

    private void SetAttention(ref int effect, string entrance, bool isOn)
    {
        if (isOn)
        {
            effect = Attract(effect, FindTransform(entrance).SceneObject);
        }
        else
        {
            StopEffect(ref effect);
        }
    }
}
