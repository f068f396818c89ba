namespace Game;

/// <summary>Days of VIP on trial: what is left of them, and the cards that tell of their beginning and their end.</summary>
public class VipTrial : BaseUIBehaviour
{
    private const int SecondsOfHour = 3600;

    private TimeCountDown? timeCoundDown;
    private SceneObject VipTasteRegion;
    private Text TextVipTasteTime;

    private static VipTasteCardManager Trials => VipTasteCardManager.Instance;

    private Transform OverCards => FindTransform("OffLineRecommendRegion");

    /// <summary>Proposes a trial that lies in the bag, once a login.</summary>
    public void CheckVipTasteCard()
    {
        if (!Trials.isHaveShow && Trials.CheckId > 0 && BackpackManager.Instance.OnGetGoodCount(Trials.CheckId) > 0)
        {
            Trials.isHaveShow = true;
            Trials.GetRecommendItem(Trials.CheckId, FindTransform("VipTasteRecommendRegion"), VipTasteCardMode.Taste);
            return;
        }
        OnUpdateVipTasteCard();
    }

    /// <summary>Says once that a trial is over.</summary>
    public void OnUpdateVipTasteCard()
    {
        OnUpdateLimtCardExpire();
        if (!Trials.isExpireShow && Trials.CheckId > 0)
        {
            Trials.isExpireShow = true;
            if (!VIPManager.Instance.IsVIPPrivilegeOn())
            {
                Trials.GetRecommendItem(Trials.CheckId, OverCards, VipTasteCardMode.Expire);
            }
        }
        CheckVipTasteCardTime();
    }

    /// <summary>Says once that the privileges that were paid for are over, and takes it back when there are some again.</summary>
    public void OnUpdateLimtCardExpire()
    {
        if (VIPManager.Instance.IsVIPPrivilegeOn() || VIPManager.Instance.IsVIPCardOn())
        {
            Trials.RemoveRecommendItem(OverCards);
            return;
        }
        if (EntityWorld.Instance.EntSelf?.VipLv >= 1 && !VIPManager.Instance.IsShowLimtCardTimeArrive && Trials.CheckId >= 1)
        {
            VIPManager.Instance.IsShowLimtCardTimeArrive = true;
            Trials.GetRecommendItem(Trials.CheckId, OverCards, VipTasteCardMode.MyVip);
        }
    }

    public void CheckVipTasteCardTime()
    {
        timeCoundDown?.Dispose();
        var seconds = Trials.CardTime - TimeManager.Instance.PreciseServerSecond;
        VipTasteRegion.SetActive(seconds > 0);
        timeCoundDown = seconds < 1 ? null : new TimeCountDown(
            seconds,
            seconds < SecondsOfHour ? TimeFormat.MMSS_Chinese : TimeFormat.HHMMSS,
            () => TextVipTasteTime.Content = timeCoundDown!.GetTime(),
            () => VipTasteRegion.SetActive(false),
            true);
    }

    public void Hide()
    {
        timeCoundDown?.Dispose();
        timeCoundDown = null;
        VipTasteRegion.SetActive(false);
    }

    protected override void InitUI()
    {
        VipTasteRegion = FindTransform("VipTasteRegion").SceneObject;
        TextVipTasteTime = FindComponent<Text>("TextVipTasteTime");
        SetUITextContentIfExist("TextVipTasteTitle", 508101);
        SetUITextContentIfExist("TextVipTasteStr1", 508104);
        SetUITextContentIfExist("TextVipTasteStr2", 508110);
        SetUITextContentIfExist("TextVipTasteStr3", 508107);
    }

    protected override void AddListeners() => Listen(EventNames.VipTasteCardNty, OnUpdateVipTasteCard);
}
