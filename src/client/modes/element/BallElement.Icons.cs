using GameData;
using Package;
using IncidentType = Package.RandomIncidentType.IncidentType;

namespace Game;

/// <summary>What is known of the blocks: their colours, and what stands on them.</summary>
public partial class BallElement
{
    private const uint OldIconTime = 50; // ms
    private const string MiningFX = "GameEffect/Prefabs/tongyong/f00131";
    private const string FXName = "FX";
    private const float FXSize = 0.08f;

    private readonly Dictionary<string, Material> materials = [];
    private readonly List<string> listFXBlockID = [];

    /// <summary>Something glitters above the mines where pets work.</summary>
    public void RefreshMineFX()
    {
        var mines = Manager.m_elementCopyLoginPush?.minePetInfos ?? [];
        foreach (var left in listFXBlockID.Where(block => !mines.Exists(mine => mine.blockId == block)).ToList())
        {
            listFXBlockID.Remove(left);
            Destroy(Find(left)!.Transform.Find(FXName)!.SceneObject);
        }
        foreach (var mine in mines.Where(mine => !listFXBlockID.Contains(mine.blockId)))
        {
            if (Find(mine.blockId) is { } block)
            {
                listFXBlockID.Add(mine.blockId);
                var effect = Hang(GetAssetByName<SceneObject>(MiningFX), block.Transform);
                (effect.SceneObject.Name, effect.LocalRotation, effect.LocalScale) = (FXName, Rotations.FromEuler(90, 0, 0), new Vector3(FXSize));
                effect.SceneObject.SetActive(true);
            }
        }
    }

    private void Paint()
    {
        if (!this || Manager.m_elementCopyLoginPush is not { } ball)
        {
            return;
        }
        foreach (var item in items)
        {
            var info = Manager.GetBlockInfo(item.Name);
            var isNear = item.isActor || (info is { incidentType: not IncidentType.ROADBLOCK } && Manager.CheckIsAround(item.Name));
            Paint(item, MaterialOf(info, IsPentagon(item), isNear));
            var model = info != null ? ModelOf(info) : ball.mineBlockId.Contains(item.Name) ? Setting("lockMineModel") : "";
            item.blockInfo = info;
            if (item.model != model)
            {
                ChangeIcon(item, model);
            }
        }
        RefreshMineFX();
    }

    private static bool IsPentagon(BallElementItem item) => GameTables.Instance.Row<YBanKuaiSuoYin>(item.Name) is { pentagon: 1 };

    private void Paint(BallElementItem item, string material)
    {
        if (!materials.TryGetValue(material, out var loaded))
        {
            materials.Add(material, loaded = GetAssetByName<Material>(FileSystem.GetPath(material, ""))!);
        }
        Utils.SetShareMaterial(item.GetComponent<MeshRenderer>()!, loaded);
    }

    /// <param name="info">null for what is unknown yet</param>
    private static string MaterialOf(BlockInfo? info, bool isPentagon, bool isNear) => (isPentagon, isNear, info?.isChallenge) switch
    {
        (true, _, null) => "MaterialBallItem_Pentagon",
        (false, _, null) => "MaterialBallItemUnknown",
        (true, true, true) => "MaterialBallItemNearPentagonPassBy",
        (true, true, false) => "MaterialBallItemNearPentagon",
        (true, false, true) => "MaterialBallItemPassByPentagon",
        (true, false, false) => "MaterialBallItem_Pentagon",
        (false, true, true) => "MaterialBallItemNearPassBy",
        (false, false, true) => "MaterialBallItemPassBy",
        (false, true, false) => info!.incidentType == IncidentType.MINE ? "MaterialBallItemMineNear" : "MaterialBallItemNear",
        (false, false, false) => info!.incidentType == IncidentType.MINE ? "MaterialBallItemMine" : "MaterialBallItem",
    };

    /// <summary>"" for nothing: what was found or beaten is gone.</summary>
    private static string ModelOf(BlockInfo info) => info.incidentType switch
    {
        IncidentType.MINE => GameTables.Instance.Row<YKuangJingKu>(info.incidentTypeId)?.Model ?? "",
        IncidentType.ROADBLOCK => Setting("roadBlockModel"),
        _ when info.isChallenge => "",
        IncidentType.MONSTER => GameTables.Instance.Row<YGuaiWuKu>(info.incidentTypeId)?.Model ?? "",
        IncidentType.PETPROPERTY => GameTables.Instance.Row<YChongWuJiaChengKu>(info.incidentTypeId)?.Model ?? "",
        IncidentType.PLAYERPROPERTY => GameTables.Instance.Row<YJiaoSeJiaChengKu>(info.incidentTypeId)?.Model ?? "",
        IncidentType.TOOL => GameTables.Instance.Row<YDaoJuKu>(info.incidentTypeId)?.Model ?? "",
        IncidentType.RECOVRYENERGY => GameTables.Instance.Row<YNengLiangHuiFu>(info.incidentTypeId)?.Model ?? "",
        _ => "",
    };

    private static string Setting(string key) => DataReader<YWanFaSheZhi>.Get(key)?.value ?? "";

    private static void ChangeIcon(BallElementItem item, string model)
    {
        if (item.gameObjectBlockInfo is { } old)
        {
            TimerHeap.AddTimer(OldIconTime, 0, () => Destroy(old));
        }
        (item.gameObjectBlockInfo, item.model) = (null, model);
        if (model.Length > 0)
        {
            item.gameObjectBlockInfo = Make(model, item.Transform).SceneObject;
            StandIcon(item);
        }
    }
}
