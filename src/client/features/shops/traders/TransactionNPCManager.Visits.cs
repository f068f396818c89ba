using GameData;

namespace Game;

/// <summary>The trader before whom the role stands.</summary>
public partial class TransactionNPCManager
{
    private const int RandomGoods = 1;

    /// <summary>The row of his shop; 0 when the role stands before nobody.</summary>
    private int systemId;

    public int CurrentShopId { get; private set; } = 2001;

    public bool IsWaitForUI => systemId > 0;

    public static bool CheckIsNpcRandomShop(int shopId) => GameTables.Instance.Row<NPCShangChengBiao>(shopId)?.type == RandomGoods;

    public void OnClickChallengeUI() => OpenShop();

    public void OpenRandomNpcShop() => OpenShop();

    public void OpenStationaryNpcShop() => OpenShop();

    /// <summary>The role is gone.</summary>
    public void Clear() => systemId = 0;

    private void OnEnterMineNPC(NPC npc)
    {
        if (npc.function is [SystemId, var shop, ..])
        {
            systemId = shop;
        }
    }

    private void OpenShop()
    {
        CurrentShopId = systemId > 0 ? systemId : CurrentShopId;
        LinkNavigationManager.OpenNpcShopUIUI();
    }
}
