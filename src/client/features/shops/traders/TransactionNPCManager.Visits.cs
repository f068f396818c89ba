using GameData;

namespace Game;

/// <summary>The trader before whom the role stands.</summary>
public partial class TransactionNPCManager
{
    /// <summary>The row of his shop; 0 when the role stands before nobody.</summary>
    private int systemId;

    public int CurrentShopId { get; private set; } = 2001;

    public bool IsWaitForUI => systemId > 0;

    public void OnClickChallengeUI()
    {
        CurrentShopId = systemId > 0 ? systemId : CurrentShopId;
        LinkNavigationManager.OpenNpcShopUIUI();
    }

    /// <summary>The role is gone.</summary>
    public void Clear() => systemId = 0;

    private void OnEnterMineNPC(NPC npc)
    {
        if (npc.function is [SystemId, var shop, ..])
        {
            systemId = shop;
        }
    }
}
