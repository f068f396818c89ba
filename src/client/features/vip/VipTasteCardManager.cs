using GameData;
using Package;

namespace Game;

/// <summary>Cards that lend VIP privileges for some time.</summary>
public sealed class VipTasteCardManager : BaseSubSystemManager
{
    private const string CardPrefix = "TasteCard_";

    private VipTasteCardManager()
    {
    }

    public static VipTasteCardManager Instance { get; } = new();

    /// <summary>The player has been shown the card since the login.</summary>
    public bool isHaveShow { get; set; }

    /// <summary>Nothing is left to say about a trial that is over.</summary>
    public bool isExpireShow { get; set; } = true;

    /// <summary>The card as an item.</summary>
    public int CheckId { get; private set; }

    /// <summary>The end of the running trial, in server seconds; 0 when none runs.</summary>
    public int CardTime { get; private set; }

    public override void Init()
    {
        base.Init();
        CheckId = DataReader<vipTiYanQia>.DataList is [var card, ..] ? card.ID : 0;
    }

    public override void Release()
    {
        isHaveShow = false;
        isExpireShow = true;
        CheckId = CardTime = 0;
    }

    /// <summary>Lays a card about it.</summary>
    /// <param name="mode">one of <see cref="VipTasteCardMode"/></param>
    public void GetRecommendItem(int itemCfgID, Transform trans, int mode)
    {
        if (EquipRecommendItem.FindOrAdd(trans, CardPrefix + itemCfgID) is not { } card)
        {
            return;
        }
        var isTaste = mode == VipTasteCardMode.Taste;
        card.UpdateUIData(
            itemCfgID,
            Words.Of(isTaste ? 621264 : 530137),
            Words.Of(isTaste ? 530112 : 530111),
            mode switch
            {
                VipTasteCardMode.Taste => LinkNavigationManager.OpenVipTasteCardUI,
                VipTasteCardMode.Expire => LinkNavigationManager.OpenVipExprieCardUI,
                _ => LinkNavigationManager.OpenVipLimitardExprieUI,
            },
            true,
            null,
            EquipRecommendItem.UsualDepth);
        if (mode == VipTasteCardMode.MyVip)
        {
            card.ItemNameContent = Words.Of(505179);
        }
    }

    /// <summary>What it said isn't true any more.</summary>
    public void RemoveRecommendItem(Transform trans) => trans.Find(CardPrefix + CheckId)?.SceneObject.SetActive(false);

    public void SendUseCard(int itemId) => VitalSend(new UseFreeCardReq { itemId = itemId });

    protected override void AddListener()
    {
        Answer<UseFreeCardRes>(_ => { });
        Answer<FreeCardNty>(down =>
        {
            isExpireShow &= down.times != 0;
            CardTime = down.times;
            EventDispatcher.Broadcast(EventNames.VipTasteCardNty);
        });
    }
}
