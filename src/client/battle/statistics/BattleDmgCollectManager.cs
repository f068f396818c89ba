using Package;
using SoldierSettleInfo = Package.ChallengeResult.SoldierSettleInfo;

namespace Game;

/// <summary>
/// Who has hurt and healed whom in a fight, and with what. The server sends the records of its fights; those of the client's
/// own are collected here. From either come two views: what the fighters did (each with its skills, and their targets), and
/// what was done to them (each with those who did it, and their skills).
/// </summary>
public partial class BattleDmgCollectManager
{
    private readonly Dictionary<long, SoldierSettleInfo> dicSoldierSettleInfo = [];

    public static BattleDmgCollectManager Instance { get; } = new();

    // What they did, the player's side and the others; the greatest first.

    public List<DamageCalModel> listActiveModeDataCampSelf { get; } = [];

    public List<DamageCalModel> listActiveModeDataCampEnemy { get; } = [];

    public long campSelfTotalActive { get; private set; }

    public long campEnemyTotalActive { get; private set; }

    // What was done to them.

    public List<DamageCalModel> listInActiveModeDataCampSelf { get; } = [];

    public List<DamageCalModel> listInActiveModeDataCampEnemy { get; } = [];

    public long campSelfTotalInActive { get; private set; }

    public long campEnemyTotalInActive { get; private set; }

    private List<DamageCalModel>[] Views =>
        [listActiveModeDataCampSelf, listActiveModeDataCampEnemy, listInActiveModeDataCampSelf, listInActiveModeDataCampEnemy];

    /// <summary>For a new fight.</summary>
    public void ClearData()
    {
        ClearViews();
        localSoldierSettleInfos.Clear();
        localDicSoldierSettleInfo.Clear();
        localRecords.Clear();
    }

    /// <summary>Builds the views anew; a fight may be settled twice. Without the player among the fighters they stay as they are.</summary>
    public void SetDmgCalByChallengeResult(List<SoldierSettleInfo> soldierSettleInfos)
    {
        if (soldierSettleInfos.Find(static fighter => fighter.soldierId == EntityWorld.Instance.EntSelf?.ID) is not { camp: var ownCamp })
        {
            return;
        }
        ClearViews();
        soldierSettleInfos.ForEach(fighter => dicSoldierSettleInfo.TryAdd(fighter.soldierId, fighter));
        foreach (var fighter in soldierSettleInfos)
        {
            if (fighter.dmgTreatRcds is not { actives: var done, inActives: var suffered })
            {
                continue;
            }
            if (fighter.camp == ownCamp)
            {
                campSelfTotalActive += AddFighter(listActiveModeDataCampSelf, fighter, done, true);
                campSelfTotalInActive += AddFighter(listInActiveModeDataCampSelf, fighter, suffered, false);
            }
            else
            {
                campEnemyTotalActive += AddFighter(listActiveModeDataCampEnemy, fighter, done, true);
                campEnemyTotalInActive += AddFighter(listInActiveModeDataCampEnemy, fighter, suffered, false);
            }
        }
        foreach (var view in Views)
        {
            view.RemoveAll(static model => model.total == 0);
            Sort(view);
        }
    }

    /// <returns>the sum of the records</returns>
    private long AddFighter(List<DamageCalModel> view, SoldierSettleInfo fighter, List<BattleDmgTreatRcd> records, bool isActive)
    {
        long sum = 0;
        var first = FindFighter(view, fighter);
        foreach (var record in records)
        {
            if (!dicSoldierSettleInfo.TryGetValue(record.targetId, out var other))
            {
                continue;
            }
            var second = isActive ? FindSkill(first.listChildren, record) : FindFighter(first.listChildren, other);
            var third = isActive ? FindFighter(second.listChildren, other) : FindSkill(second.listChildren, record);
            first.Add(record);
            second.Add(record);
            third.Add(record);
            sum += record.val;
        }
        return sum;
    }

    /// <summary>Monsters of one type share a line, which counts them.</summary>
    private DamageCalModel FindFighter(List<DamageCalModel> view, SoldierSettleInfo fighter)
    {
        var isMonster = fighter.wrapType == MapObjectType.ENUM.Monster;
        var id = isMonster ? fighter.soldierTypeId : fighter.soldierId;
        var model = view.Find(model => model.id == id && model.ModelObjType == fighter.wrapType);
        if (model == null)
        {
            var (name, icon) = GetName(fighter);
            model = new DamageCalModel(id, fighter.wrapType) { name = name, iconId = icon, amount = isMonster ? 0 : 1 };
            view.Add(model);
        }
        if (isMonster)
        {
            model.amount++;
        }
        return model;
    }

    private static DamageCalModel FindSkill(List<DamageCalModel> view, BattleDmgTreatRcd record)
    {
        var id = GetSkill(record);
        var model = view.Find(model => model.id == id && model.ModelObjType == MapObjectType.ENUM.OtherType);
        if (model == null)
        {
            var (name, icon) = GetSkillName(id);
            model = new DamageCalModel(id, MapObjectType.ENUM.OtherType) { name = name, iconId = icon, amount = 1 };
            view.Add(model);
        }
        return model;
    }

    private static void Sort(List<DamageCalModel> view)
    {
        var sorted = view.OrderByDescending(static model => model.total).ToList();
        view.Clear();
        view.AddRange(sorted);
        view.ForEach(static model => Sort(model.listChildren));
    }

    private void ClearViews()
    {
        campSelfTotalActive = campEnemyTotalActive = campSelfTotalInActive = campEnemyTotalInActive = 0;
        dicSoldierSettleInfo.Clear();
        Array.ForEach(Views, static view => view.Clear());
    }
}
