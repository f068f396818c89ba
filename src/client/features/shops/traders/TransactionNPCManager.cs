using GameData;
using Package;

namespace Game;

/// <summary>The shops of those who trade in town, who take things for things.</summary>
public partial class TransactionNPCManager : BaseSubSystemManager
{
    /// <summary>Whose first function this is keeps a shop; the next one is its row.</summary>
    public const int SystemId = 77;

    private const int TradedText = 513183;

    public static TransactionNPCManager Instance { get; } = new();

    /// <summary>When each shop has new goods, and which are sold out.</summary>
    public List<NpcShopSt> TransactionNpcData { get; private set; } = [];

    public static void SendNpcShopReq(int shopId) => Ask(new OpenNpcShopReq { shopId = shopId });

    public static void SendShoppingReq(int shopId, int goodsId) =>
        VitalSend(new ShoppingReq { shopType = ShopType.ST.NpcShop, shopId = shopId, goodsId = goodsId, count = 1 });

    public override void Release() => (TransactionNpcData, systemId) = ([], 0);

    protected override void AddListener()
    {
        Answer<NpcShopStPush>(OnNpcShopStPush);
        Answer<OpenNpcShopRes>(static down => Shown?.RefreshUI(down.shopInfo), static _ => WaitUI.CloseUI(0));
        Answer<ShoppingRes>(static down =>
        {
            Toast.Show(TradedText);
            Shown?.UpdateShoppingInfo(down.goodsId, down.stock);
        });
        Listen<NPC>(EventNames.OpenNPCMenu, OnEnterMineNPC);
        Listen<NPC>(EventNames.OpenNPCSystem, OnEnterMineNPC);
        Listen(EventNames.CloseNPCMenu, Clear);
        Listen(SceneManagerEvent.ClearSceneDependentLogic, Clear);
    }

    private static NpcShopUI? Shown => NpcShopUI.Instance is { IsActiveAndEnabled: true } view ? view : null;

    private void OnNpcShopStPush(NpcShopStPush down)
    {
        TransactionNpcData = [.. down.npcShopSt, .. TransactionNpcData.Where(known => !down.npcShopSt.Exists(shop => shop.shopId == known.shopId))];
        if (Shown is { } view)
        {
            view.InitTime();
            SendNpcShopReq(CurrentShopId);
        }
        TaskNPCManager.Instance.UpdateAllShopNPC();
    }
}
