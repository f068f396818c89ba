namespace Game;

/// <summary>Red packets and the days of VIP on trial: both run on the server's clock.</summary>
public partial class TownUI
{
    private const int ClickPause = 2;
    private const int SecondsOfHour = 3600;

    private Text TextRedBagTime;
    private TimeCountDown? redBagTimeCoundDown;
    private TimeCountDown? redBagTimeCD;
    private TimeCountDown? timeCoundDown;
    private SceneObject VipTasteRegion;
    private Text TextVipTasteTime;
    private int redBagBtnFxID;
    private int redBagBtnFxID2;

    public void OnRedBagFresh()
    {
        var isActive = RedBagManager.Instance.CheckRedBagActive() && !IsBarred;
        Show("RedBagBtn", isActive);
        if (isActive)
        {
            redBagBtnFxID = Attract(redBagBtnFxID, FindTransform("RedBagBtnEffect").SceneObject, 4507, 1997, scale: 1.5f);
            redBagBtnFxID2 = Attract(redBagBtnFxID2, FindTransform("RedBagBtnEffect2").SceneObject, 4506, 2000, scale: 3.5f);
        }
        else
        {
            RemoveRedBagBtnFx();
        }
        SetUITextContentIfExist(FindComponent<Text>("RedBagCountLab"), $"{RedBagManager.Instance.GetRedBagNum()}");
        CheckRedBagTime();
    }

    public void RemoveRedBagBtnFx()
    {
        StopEffect(ref redBagBtnFxID);
        StopEffect(ref redBagBtnFxID2);
    }

    /// <summary>A card for a trial in the bag, once a login.</summary>
    public void CheckVipTasteCard()
    {
        var manager = VipTasteCardManager.Instance;
        if (!manager.isHaveShow && manager.CheckId > 0 && BackpackManager.Instance.OnGetGoodCount(manager.CheckId) > 0)
        {
            manager.isHaveShow = true;
            manager.GetRecommendItem(manager.CheckId, FindTransform("VipTasteRecommendRegion"), VipTasteCardMode.Taste);
            return;
        }
        OnUpdateVipTasteCard();
    }

    /// <summary>Says once that a trial is over.</summary>
    public void OnUpdateVipTasteCard()
    {
        OnUpdateLimtCardExpire();
        var manager = VipTasteCardManager.Instance;
        if (!manager.isExpireShow && manager.CheckId > 0)
        {
            manager.isExpireShow = true;
            if (!VIPManager.Instance.IsVIPPrivilegeOn())
            {
                manager.GetRecommendItem(manager.CheckId, FindTransform("OffLineRecommendRegion"), VipTasteCardMode.Expire);
            }
        }
        CheckVipTasteCardTime();
    }

    /// <summary>Says once that the privileges that were paid for are over, and takes it back when there are some again.</summary>
    public void OnUpdateLimtCardExpire()
    {
        var manager = VipTasteCardManager.Instance;
        if (VIPManager.Instance.IsVIPPrivilegeOn() || VIPManager.Instance.IsVIPCardOn())
        {
            manager.RemoveRecommendItem(FindTransform("OffLineRecommendRegion"));
            return;
        }
        if (EntityWorld.Instance.EntSelf?.VipLv >= 1 && !VIPManager.Instance.IsShowLimtCardTimeArrive && manager.CheckId >= 1)
        {
            VIPManager.Instance.IsShowLimtCardTimeArrive = true;
            manager.GetRecommendItem(manager.CheckId, FindTransform("OffLineRecommendRegion"), VipTasteCardMode.MyVip);
        }
    }

    public void CheckVipTasteCardTime()
    {
        timeCoundDown?.Dispose();
        var seconds = VipTasteCardManager.Instance.CardTime - TimeManager.Instance.PreciseServerSecond;
        VipTasteRegion.SetActive(seconds > 0);
        timeCoundDown = seconds < 1 ? null : new TimeCountDown(
            seconds,
            seconds < SecondsOfHour ? TimeFormat.MMSS_Chinese : TimeFormat.HHMMSS,
            () => TextVipTasteTime.Content = timeCoundDown!.GetTime(),
            () => VipTasteRegion.SetActive(false),
            true);
    }

    /// <summary>Grey while the level grants nothing.</summary>
    public void OnUpdateVipColor()
    {
        var isOver = EntityWorld.Instance.EntSelf?.VipLv >= 1 && !VIPManager.Instance.IsVIPPrivilegeOn();
        foreach (var image in (ReadOnlySpan<Image>)[m_spVIPLevelBg, m_spVIPTitle, m_spVIPLevel1, m_spVIPLevel2])
        {
            ImageColorMgr.SetImageColor(image, isOver);
        }
        OnUpdateLimtCardExpire();
    }

    private void BindOffers()
    {
        TextRedBagTime = FindComponent<Text>("RedBagTimeLab");
        VipTasteRegion = FindTransform("VipTasteRegion").SceneObject;
        TextVipTasteTime = FindComponent<Text>("TextVipTasteTime");
        SetUITextContentIfExist("TextVipTasteTitle", 508101);
        SetUITextContentIfExist("TextVipTasteStr1", 508104);
        SetUITextContentIfExist("TextVipTasteStr2", 508110);
        SetUITextContentIfExist("TextVipTasteStr3", 508107);
    }

    private void CheckRedBagTime()
    {
        redBagTimeCoundDown?.Dispose();
        TextRedBagTime.Content = "";
        var seconds = RedBagManager.Instance.GetRedBagLeftTime();
        redBagTimeCoundDown = seconds < 1 ? null : new TimeCountDown(
            seconds,
            TimeFormat.HHMMSS,
            () => TextRedBagTime.Content = redBagTimeCoundDown!.GetTime(),
            () => TextRedBagTime.Content = "",
            true);
    }

    /// <summary>One packet at a time.</summary>
    private void SetRedBagTimeCoundDown()
    {
        redBagTimeCD?.Dispose();
        redBagTimeCD = new TimeCountDown(ClickPause, TimeFormat.SECOND, null!, () => isCanClickRedBag = true, true);
    }

    private void StopCountDowns()
    {
        timeCoundDown?.Dispose();
        redBagTimeCoundDown?.Dispose();
        redBagTimeCD?.Dispose();
        timeCoundDown = redBagTimeCoundDown = redBagTimeCD = null;
        isCanClickRedBag = true;
        VipTasteRegion.SetActive(false);
        RemoveRedBagBtnFx();
        ShowGuildWarCityTimeCountDown(false);
        StopEffect(ref guildWarFxID);
        StopEffect(ref bossBookFxID);
        BossBookManager.Instance.RemoveBossBookCountDown();
    }
}
