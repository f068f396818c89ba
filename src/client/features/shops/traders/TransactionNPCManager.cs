using GameData;
using Package;

namespace Game;

/// <summary>The shops of those who trade in town.</summary>
public partial class TransactionNPCManager : BaseSubSystemManager
{
    /// <summary>Whose first function this is keeps a shop; the next one is its row.</summary>
    public const int SystemId = 77;

    public static TransactionNPCManager Instance { get; } = new();

    /// <summary>When each shop has new goods, and which are sold out.</summary>
    public List<NpcShopSt> TransactionNpcData { get; private set; } = [];

    public override void Release() => (TransactionNpcData, systemId) = ([], 0);

    protected override void AddListener()
    {
        Answer<NpcShopStPush>(down => TransactionNpcData = down.npcShopSt);
        Listen<NPC>(EventNames.OpenNPCMenu, OnEnterMineNPC);
        Listen(EventNames.CloseNPCMenu, () => systemId = 0);
    }
}
