using GameData;
using Package;

namespace Game;

/// <summary>The packs for new players, on sale for some days.</summary>
public partial class NewPeoperGiftPackageManager : BaseSubSystemManager
{
    private NovicePacksPush? novicePacksPush;

    public static NewPeoperGiftPackageManager Instance { get; } = new();

    /// <summary>The sale is over.</summary>
    public bool IsBuyFinish { get; private set; }

    /// <summary>The player has seen the card in town, or gone on without it.</summary>
    public bool IsOpened { get; set; }

    /// <summary>The card lies in town.</summary>
    public bool IsRecommendOpening { get; set; }

    public override void Init()
    {
        base.Init();
        IsBuyFinish = false;
    }

    public override void Release() => IsOpened = IsRecommendOpening = false;

    /// <summary>Also before any pack is known.</summary>
    public bool isAlreadyBuy() =>
        novicePacksPush?.pack is not { } pack || DataReader<XinShouLiBao>.DataList is not [var first, ..] || pack.id != first.ID;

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
                GameDataUtils.GetChineseContent(530111),
                LinkNavigationManager.OpenNewPeoperGiftUI,
                () => IsOpened = true,
                true,
                EquipRecommendItem.UsualDepth);
        }
    }

    protected override void AddListener()
    {
        Answer<NovicePacksPush>(down => novicePacksPush = down);
        Answer<ExpireNty>(_ =>
        {
            IsBuyFinish = true;
            EventDispatcher.Broadcast(EventNames.OnNewPeoperGiftPackage);
        });
    }
}
