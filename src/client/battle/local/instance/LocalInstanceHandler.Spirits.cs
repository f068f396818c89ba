using GameData;
using Package;
using Records;

namespace Game;

/// <summary>Everybody's hit points, as long as the client reckons the fight. Where they end, death begins.</summary>
public sealed partial class LocalInstanceHandler
{
    private readonly Dictionary<long, LocalDimensionSpirit> spirits = [];

    public long GetSpiritCurHp(EntityParent entity) => spirits.TryGetValue(entity.ID, out var spirit) ? spirit.CurHp : LocalDimensionSpirit.ERROR_DATA;

    /// <summary>Whoever the server made knows it by itself.</summary>
    public bool GetSpiritIsDead(EntityParent entity) =>
        entity.IsClientCreate ? !spirits.TryGetValue(entity.ID, out var spirit) || spirit.IsDead : entity.IsDead;

    public void SetSpiritCurHp(EntityParent entity, long curHp)
    {
        if (!spirits.TryGetValue(entity.ID, out var spirit))
        {
            return;
        }
        if (curHp == 0)
        {
            Die(spirit, entity);
            return;
        }
        spirit.CurHp = curHp;
        spirit.IsDead &= curHp < 0;
    }

    /// <summary>The player's record for an instance. It brings the hit points, so it must be made after the last reset.</summary>
    /// <param name="trailType">another career, as the next ones for a hero to try</param>
    public MapObjInfo? CreateSelfInfo(
        int instanceDataID,
        int trailType = 0,
        int trailModel = 0,
        MapObjDecorations? trialDecorations = null,
        List<PetInfo>? trialPetInfos = null,
        List<BattleSkillInfo>? trialSkillInfos = null)
    {
        if (EntityWorld.Instance.EntSelf is not { } self || DataReader<FuBenJiChuPeiZhi>.Get(instanceDataID) is not { } row)
        {
            return null;
        }
        var info = LocalDimensionSelfInfoCreator.CreateSelfMapObjInfo(self, row, trailType, trailModel, trialDecorations, trialPetInfos, trialSkillInfos);
        spirits[info.id] = new LocalDimensionSpirit(info);
        return info;
    }

    /// <summary>A twin of the player, for tests.</summary>
    public void CopySelf(int pointGroupID, bool isSameCamp, bool isCopyNow)
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        var pets = PetManager.Instance.GetPetBattleInfo(InstanceManager.CurrentInstanceType).ConvertAll(RecordCodec.Clone);
        pets.ForEach(pet => pet.id = poolID++);
        var actionPoint = InstanceManager.CurrentInstance.InstanceData?.actionPoint ?? 0;
        var info = LocalDimensionPlayerInfoCreator.CreateSelfCopyMapObjInfo(self, poolID++, sceneID, pointGroupID, actionPoint, isSameCamp, isCopyNow, pets);
        spirits[info.id] = new LocalDimensionSpirit(info);
        EntityWorld.Instance.CreateOtherPlayer(info);
        SetPet(pets, info.id);
    }

    private LocalDimensionSpirit? GetSelfSpirit() =>
        EntityWorld.Instance.EntSelf is { } self && spirits.TryGetValue(self.ID, out var spirit) ? spirit : null;

    private void Die(LocalDimensionSpirit spirit, EntityParent entity)
    {
        if (spirit.CurHp == 0)
        {
            return;
        }
        spirit.CurHp = 0;
        spirit.IsDead = true;
        if (entity.IsEntitySelfType)
        {
            CheckDeadFinish();
        }
        else if (spirit is LocalDimensionPetSpirit pet)
        {
            OnPetDie(pet);
        }
        else if (entity.IsEntityMonsterType || monsters.Exists(monster => monster.ID == entity.ID))
        {
            OnMonsterDie(entity.ID, entity.TypeID);
        }
    }

    /// <summary>The server has let somebody come back.</summary>
    private void Revive(MapObjInfo info)
    {
        if (spirits.TryGetValue(info.id, out var spirit) && info.battleInfo?.battleBaseAttr is { Hp: > 0 } attrs)
        {
            spirit.CurHp = attrs.Hp;
            spirit.IsDead = false;
        }
    }

    /// <summary>The end of a wave or of the instance killed it.</summary>
    private void Kill(long monsterID)
    {
        if (EntityWorld.Instance.GetEntityByID(monsterID) is { } monster)
        {
            SetSpiritCurHp(monster, 0);
        }
    }
}
