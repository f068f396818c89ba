using GameData;

namespace Game;

/// <summary>Calls the caster's pet of a skill. The others leave, unless it is one that shares the field.</summary>
internal static class LocalBattleEffectSummonPetHandler
{
    public static void AppSummonPet(LocalBattleEffect effect)
    {
        if (effect.IsCommunicateMix || effect.Caster is not { Actor: not null } caster || LocalAgent.GetPetSpiritByOwnerID(caster.ID) is not { Count: > 0 } pets)
        {
            return;
        }
        if (pets.Values.Find(pet => pet.SummonSkillInfo?.skillId == effect.SkillID) is { } called)
        {
            SummonPetAnnouncer.Announce(caster, DataReader<Pet>.Get(called.TypeID)?.petType ?? 0);
            LocalAgent.SummonPet(caster.ID, called);
            if (!called.IsSummonMonopolize)
            {
                return;
            }
        }
        foreach (var other in pets.Values)
        {
            if (other.SummonSkillInfo is { } skill && skill.skillId != effect.SkillID && EntityWorld.Instance.EntCurPet.ContainsKey(other.ID))
            {
                LocalAgent.ReleasePet(other, false);
            }
        }
    }
}
