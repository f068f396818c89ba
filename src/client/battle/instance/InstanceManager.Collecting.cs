using GameData;
using Package;

namespace Game;

/// <summary>Items that lie on the field for whoever picks them up first. The server places them and takes them away.</summary>
public static partial class InstanceManager
{
    /// <summary>Those that the server has placed last; they may come before the scene.</summary>
    private static List<BattleCollectItemAddNty.CollectionInfo>? allCollectItemCache;

    public static void CreateAllCollectItem()
    {
        foreach (var info in allCollectItemCache ?? [])
        {
            if (DataReader<Items>.Get(info.dropItems.typeId) is { modelId: not 0 } row)
            {
                var place = PosDirUtility.ToTerrainPoint(info.pos, 0);
                RealDrop.CreateRealDrop(
                    info.idx, row.modelId, GameDataUtils.GetItemName(row), InstanceDropOriginPosition, place, GetDropWaitFxID(row.color), 0);
            }
        }
    }

    /// <summary>The item goes when the server says so.</summary>
    public static void CollectDrop(int index) => NetworkManager.VitalSend(new BattlePickCollectionReq { pickIdx = index }, ServerType.Depend);

    private static void OnBattleCollectItemInfoAddNty(BattleCollectItemAddNty down)
    {
        allCollectItemCache = down.infoList;
        if (MySceneManager.Instance.IsSceneExist)
        {
            CreateAllCollectItem();
        }
    }

    private static void OnBattleCollectItemInfoRemoveNty(BattleCollectItemRemoveNty down)
    {
        allCollectItemCache?.RemoveAll(info => down.removeIdxList.Contains(info.idx));
        RealDrop.DeleteRealDrop(down.removeIdxList);
    }
}
