using GameData;
using Package;

namespace Game;

/// <summary>Cards that lend VIP privileges for some time.</summary>
public sealed class VipTasteCardManager : BaseSubSystemManager
{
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

    public void SendUseCard(int itemId) => NetworkManager.Send(new UseFreeCardReq { itemId = itemId }, ServerType.Depend);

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
