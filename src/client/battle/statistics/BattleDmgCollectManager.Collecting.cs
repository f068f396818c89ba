using Package;
using SoldierSettleInfo = Package.ChallengeResult.SoldierSettleInfo;

namespace Game;

/// <summary>Keeps the records of a fight that the client runs, as the server keeps those of its own.</summary>
public partial class BattleDmgCollectManager
{
    private readonly Dictionary<long, SoldierSettleInfo> localDicSoldierSettleInfo = [];
    private readonly Dictionary<RecordKey, BattleDmgTreatRcd> localRecords = [];

    /// <summary>The fighters in the order in which they first did or suffered something.</summary>
    public List<SoldierSettleInfo> localSoldierSettleInfos { get; } = [];

    private readonly record struct RecordKey(long Holder, bool IsActive, long Other, int Skill, int FitPet, BattleDmgTreatRcd.ENUM Type);

    /// <summary>Each side keeps it.</summary>
    /// <param name="fitPetID">the type of the pet that the one who acts is fused with, or 0</param>
    public void CollectDamageHeal(
        (EntityParent Entity, MapObjectType.ENUM Type) active,
        (EntityParent Entity, MapObjectType.ENUM Type) inActive,
        BattleDmgTreatRcd.ENUM type,
        int skillId,
        int fitPetID,
        long value)
    {
        Keep(active, new RecordKey(active.Entity.ID, true, inActive.Entity.ID, skillId, fitPetID, type), value);
        Keep(inActive, new RecordKey(inActive.Entity.ID, false, active.Entity.ID, skillId, fitPetID, type), value);
    }

    private void Keep((EntityParent Entity, MapObjectType.ENUM Type) fighter, RecordKey key, long value)
    {
        if (!localRecords.TryGetValue(key, out var record))
        {
            var holder = FindLocal(fighter.Entity, fighter.Type);
            record = new BattleDmgTreatRcd
            {
                type = key.Type,
                isActive = key.IsActive,
                ownerId = holder.ownerId,
                targetId = key.Other,
                skillId = key.Skill,
                fitPetTypeId = key.FitPet,
            };
            localRecords.Add(key, record);
            (key.IsActive ? holder.dmgTreatRcds.actives : holder.dmgTreatRcds.inActives).Add(record);
        }
        record.val += value;
    }

    /// <summary>A fighter is remembered as it first was.</summary>
    private SoldierSettleInfo FindLocal(EntityParent entity, MapObjectType.ENUM type)
    {
        if (!localDicSoldierSettleInfo.TryGetValue(entity.ID, out var info))
        {
            info = new SoldierSettleInfo
            {
                wrapType = type,
                camp = Rules.Camps.SideOf(entity.Camp),
                isBoss = entity.IsLogicBoss,
                soldierId = entity.ID,
                ownerId = entity.OwnerID,
                soldierTypeId = entity.TypeID,
                soldierName = entity.Name,
                dmgTreatRcds = new BattleDmgTreatRcds(),
            };
            localDicSoldierSettleInfo.Add(entity.ID, info);
            localSoldierSettleInfos.Add(info);
        }
        return info;
    }
}
