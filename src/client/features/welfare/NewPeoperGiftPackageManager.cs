using GameData;
using Package;

namespace Game;

/// <summary>The packs for new players: one at a time, cheap, and not for long.</summary>
public sealed class NewPeoperGiftPackageManager : BaseSubSystemManager
{
    private const int LookText = 530111;

    private TimeCountDown? timeCoundDown;

    private NewPeoperGiftPackageManager()
    {
    }

    public static NewPeoperGiftPackageManager Instance { get; } = new();

    /// <summary>The offer; null before the server has told.</summary>
    public NovicePacksPush? getNovicePacksPush { get; private set; }

    /// <summary>The offer is over.</summary>
    public bool IsBuyFinish { get; private set; }

    /// <summary>The player has seen the card in town, or gone on without it.</summary>
    public bool IsOpened { get; set; }

    /// <summary>The card lies in town.</summary>
    public bool IsRecommendOpening { get; set; }

    public int SecondsLeft => timeCoundDown?.GetSeconds() ?? 0;

    private static NewPeoperGiftPackage? View => NewPeoperGiftPackage.Instance is { isVisible: true } view ? view : null;

    public override void Init()
    {
        base.Init();
        IsBuyFinish = IsOpened = false;
    }

    public override void Release()
    {
        IsOpened = IsRecommendOpening = false;
        ClearTimeCoundDown();
    }

    /// <summary>Also before any pack is known.</summary>
    public bool isAlreadyBuy() =>
        getNovicePacksPush?.pack is not { } pack || DataReader<XinShouLiBao>.DataList is not [var first, ..] || pack.id != first.ID;

    public void sendBuyDiscountItemReq()
    {
        if (getNovicePacksPush?.pack is { } pack)
        {
            VitalSend(new BuyPacksReq { id = pack.id });
        }
    }

    /// <summary>Lays the card that leads to the packs.</summary>
    public void GetRecommendItem(int itemCfgID, Transform trans)
    {
        if (EquipRecommendItem.Add(trans, "TasteCard_" + itemCfgID) is { } card && RecommendTexts.Read("newGift_Chinese") is var (title, name))
        {
            card.UpdateUIData(
                itemCfgID,
                RecommendTexts.Number("newGift_color"),
                title,
                name,
                Words.Of(LookText),
                LinkNavigationManager.OpenNewPeoperGiftUI,
                () => IsOpened = true,
                true,
                EquipRecommendItem.UsualDepth);
        }
    }

    protected override void AddListener()
    {
        Answer<NovicePacksPush>(OnUpdatePanel);
        Answer<BuyPacksRes>(
            static down =>
            {
                View?.AllowBuying();
                RewardUI.OpenRewardUI(down.itemsInfo, UINodesManager.TopUIRoot);
            },
            static _ => View?.AllowBuying());
        Answer<ExpireNty>(_ =>
        {
            IsBuyFinish = true;
            EventDispatcher.Broadcast(EventNames.OnNewPeoperGiftPackage);
            View?.Close();
        });
    }

    private void OnUpdatePanel(NovicePacksPush down)
    {
        getNovicePacksPush = down;
        View?.ShowPack();
        ClearTimeCoundDown();
        if (down.time > 0)
        {
            timeCoundDown = new TimeCountDown(down.time, TimeFormat.HHMMSS, static () => View?.ShowTime(), EndTime, true);
        }
    }

    private void ClearTimeCoundDown()
    {
        timeCoundDown?.Dispose();
        timeCoundDown = null;
    }

    private static void EndTime()
    {
        View?.Close();
        EventDispatcher.Broadcast(EventNames.ControllNewPeopleGiftBtn);
        EventDispatcher.Broadcast(EventNames.ClearNewPlayerRecommendTip);
    }
}
