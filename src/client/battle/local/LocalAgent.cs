using System.Diagnostics.CodeAnalysis;
using GameData;
using Package;

namespace Game;

/// <summary>
/// Where the rules of a fight meet its instance and its buffs. On the mixed road the server made the entities and hears of
/// every blow, so their own hit points count; on the other the instance keeps hit points of its own for everybody.
/// </summary>
public static class LocalAgent
{
    private static ILocalDimension? localDimensionLiaison;
    private static ILocalBattleData? localBattleDataLiaison;

    public static void Intergrate(ILocalDimension? theLocalInstanceWorldLiaison, ILocalBattleData? theLocalBattleDataLiaison) =>
        (localDimensionLiaison, localBattleDataLiaison) = (theLocalInstanceWorldLiaison, theLocalBattleDataLiaison);

    /// <param name="deltaTime">seconds of the game, which slow motion stretches</param>
    public static void Update(float deltaTime)
    {
        localDimensionLiaison?.Update(deltaTime);
        localBattleDataLiaison?.Update(deltaTime);
    }

    public static void AppDirectAttrChangeByTemplateID(BattleBaseAttrs? entityBase, int templateID, bool isAdd)
    {
        if (templateID == 0)
        {
            return;
        }
        if (isAdd)
        {
            entityBase?.AddValuesByTemplateID(templateID);
        }
        else
        {
            entityBase?.RemoveValuesByTemplateID(templateID);
        }
    }

    public static bool GetSpiritIsDead(EntityParent entity, bool isCommunicateMix) =>
        isCommunicateMix ? entity.IsDead : localDimensionLiaison?.GetSpiritIsDead(entity) == true;

    public static long GetSpiritCurHp(EntityParent entity, bool isCommunicateMix) =>
        isCommunicateMix ? entity.Hp : localDimensionLiaison?.GetSpiritCurHp(entity) ?? 0;

    /// <summary>On the mixed road the record of the blow changes them.</summary>
    public static void SetSpiritCurHp(EntityParent entity, long curHp, bool isCommunicateMix)
    {
        if (!isCommunicateMix)
        {
            localDimensionLiaison?.SetSpiritCurHp(entity, curHp);
        }
    }

    public static bool GetEntityUsable([NotNullWhen(true)] EntityParent? entity, bool isCommunicateMix) =>
        entity is { IsFighting: true } && !GetSpiritIsDead(entity, isCommunicateMix);

    /// <summary>Whether blows and healing count for it.</summary>
    public static bool GetEntityCalculatable([NotNullWhen(true)] EntityParent? entity, bool isCommunicateMix) =>
        localBattleDataLiaison?.IsEnableCalculate != false && GetEntityUsable(entity, isCommunicateMix) && entity.BattleBaseAttrs != null;

    public static bool GetEntityIsCurable([NotNullWhen(true)] EntityParent? entity, bool isCommunicateMix) =>
        GetEntityCalculatable(entity, isCommunicateMix) && !entity.IsIncurable;

    public static Vector3 GetSpawnPosition(int groupID) => localDimensionLiaison?.GetSpawnPosition(groupID) ?? Vector3.Zero;

    public static XDict<int, LocalDimensionPetSpirit>? GetPetSpiritByOwnerID(long ownerID) => localDimensionLiaison?.GetPetSpiritByOwnerID(ownerID);

    public static void SummonPet(long ownerID, LocalDimensionPetSpirit spirit) => localDimensionLiaison?.SummonPet(ownerID, spirit);

    public static void ReleasePet(LocalDimensionPetSpirit spirit, bool isDead) => localDimensionLiaison?.ReleasePet(spirit, isDead);

    public static void RemovePetFuseRitualSkill(long ownerID, LocalDimensionPetSpirit spirit) =>
        localDimensionLiaison?.RemovePetFuseRitualSkill(ownerID, spirit);

    public static void SummonMonster(int monsterTypeID, int monsterLevel, long ownerID, int camp, int pointGroupID, Quaternion casterRotation, List<int> offset) =>
        localDimensionLiaison?.SummonMonster(monsterTypeID, monsterLevel, ownerID, camp, pointGroupID, casterRotation, offset);

    public static void SummonMonster(int monsterTypeID, int monsterLevel, long ownerID, int camp, Vector3 pos) =>
        localDimensionLiaison?.SummonMonster(monsterTypeID, monsterLevel, ownerID, camp, pos);

    public static void AddGlobalBuff(EntityParent target) => localBattleDataLiaison?.AddGlobalBuff(target);

    public static void AppClearBuff(long id) => localBattleDataLiaison?.AppClearBuff(id);

    public static bool CheckBuffByTargetIDAndBuffID(long targetID, int buffID) =>
        localBattleDataLiaison?.CheckBuffByTargetIDAndBuffID(targetID, buffID) == true;

    public static bool CheckBuffTypeContainOther(Buff buffData, long targetID) =>
        localBattleDataLiaison?.CheckBuffTypeContainOther(buffData, targetID) == true;

    public static List<ClientDrvBuffInfo> MakeClientDrvBuffInfo(long id) => localBattleDataLiaison?.MakeClientDrvBuffInfo(id) ?? [];

    public static void ClearFuseDataByEntityID(long id, bool isDeadDefuse) => localBattleDataLiaison?.AppClearFuse(id, isDeadDefuse);
}
