using GameData;
using Package;

namespace Game;

/// <summary>Hands what blows and cures have done to the statistics.</summary>
internal static class LocalBattleCalculatorCollector
{
    /// <param name="skillID">0 for what no skill has done, which isn't counted</param>
    public static void CollectCalculator(EntityParent caster, EntityParent target, int skillID, long calculateValue, BattleDmgTreatRcd.ENUM calculateType)
    {
        if (skillID == 0 || calculateValue == 0 || TypeOf(caster) is not { } casterType || TypeOf(target) is not { } targetType)
        {
            return;
        }
        var fusePet = (caster as EntityPlayer)?.FusePetID ?? 0;
        BattleDmgCollectManager.Instance.CollectDamageHeal((caster, casterType), (target, targetType), calculateType, skillID, fusePet, calculateValue);
    }

    /// <summary>Null for those who don't count.</summary>
    private static MapObjectType.ENUM? TypeOf(EntityParent entity) => entity switch
    {
        { IsEntityPlayerType: true } => MapObjectType.ENUM.Role,
        { IsEntityPetType: true } => MapObjectType.ENUM.Pet,
        { IsEntityMonsterType: true } when DataReader<Monster>.Get(entity.TypeID) is { damageCollect: 1 } => MapObjectType.ENUM.Monster,
        _ => null,
    };
}
