using GameData;
using Package;

namespace Game;

/// <summary>The hours in which a role learns while its player is away. Cards add some.</summary>
public partial class OffHookManager : BaseSubSystemManager
{
    private const int MostSeconds = 8 * 3600;

    /// <summary>What items of this kind do.</summary>
    private const int HookCard = 2;

    public static OffHookManager Instance { get; } = new();

    /// <summary>As the server last told; null before the login.</summary>
    public OffLineLoginPush? Info { get; private set; }

    /// <summary>The town has told the player of them.</summary>
    public bool isInit { get; set; }

    /// <summary>There is room for more hours.</summary>
    public bool IsOnLegalCheckHookTime() => Info == null || Info.hasTime < MostSeconds;

    public void SendBuyPlanReq(int itemId) => NetworkManager.Send(new OffLineReq { itemId = itemId }, ServerType.Depend);

    /// <summary>Lays a card that leads to more hours.</summary>
    /// <param name="showHaveCount">the bag holds this item; otherwise the shop has it</param>
    public void GetRecommendItem(int itemCfgID, Transform trans, bool showHaveCount)
    {
        if (GameTables.Instance.Row<Items>(itemCfgID) is not { function: HookCard } || EquipRecommendItem.FindOrAdd(trans, "Equip_" + itemCfgID) is not { } card)
        {
            return;
        }
        card.UpdateUIData(
            itemCfgID,
            GameDataUtils.GetChineseContent(showHaveCount ? 621264 : 330009),
            GameDataUtils.GetChineseContent(showHaveCount ? 530112 : 513202),
            showHaveCount ? () => UseCard(itemCfgID) : LinkNavigationManager.OpenXMarketUI2,
            true,
            null,
            EquipRecommendItem.UsualDepth);
        if (!showHaveCount)
        {
            card.ItemNameContent = GameDataUtils.GetChineseContent(530113);
        }
    }

    public override void Release() => (Info, isInit) = (null, false);

    protected override void AddListener()
    {
        Answer<OffLineLoginPush>(down => Info = down);
        Answer<OffLineRes>(down => (Info ??= new()).hasTime = down.hasTime);
    }

    private void UseCard(int itemId)
    {
        if (IsOnLegalCheckHookTime())
        {
            SendBuyPlanReq(itemId);
            return;
        }
        UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(330034));
    }
}
