using GameData;

namespace Game;

/// <summary>A role turns into its pet for a while, with the pet's body and skills.</summary>
public sealed partial class LocalBattleHandler
{
    private const int AttackIndex = 1;
    private const int FirstSkillIndex = 11;

    private readonly XDict<long, FuseState> fuseStateTable = new();

    /// <summary>Ends it before the role dies or its time is over.</summary>
    /// <param name="isDeadDefuse">it lies there as the pet until its death has been shown</param>
    public void AppClearFuse(long targetID, bool isDeadDefuse)
    {
        if (!fuseStateTable.TryGetValue(targetID, out var state))
        {
            return;
        }
        fuseStateTable.Remove(targetID);
        TimerHeap.DelTimer(state.Timer);
        if (EntityWorld.Instance.GetEntityByID(targetID) is not { } target)
        {
            return;
        }
        if (!isDeadDefuse)
        {
            LocalBattleProtocolSimulator.SendExitFit(target, state.PetID, state.ModelID, state.Skills);
        }
        target.SetValue(AttrType.MoveSpeed, state.MoveSpeed);
    }

    /// <param name="skillID">that of the ritual, which tells the pet</param>
    private void AppFuse(EntityParent? caster, int skillID)
    {
        if (caster?.BattleBaseAttrs == null || LocalAgent.GetPetSpiritByOwnerID(caster.ID) is not { } pets)
        {
            return;
        }
        var index = pets.Values.FindIndex(spirit => spirit.FuseRitualSkillInfo?.skillId == skillID);
        if (index < 0)
        {
            return;
        }
        LocalAgent.RemovePetFuseRitualSkill(caster.ID, pets.Values[index]); // the pet can be called again
        if (FindFightingPet(caster.ID, pets.Keys[index]) is { } pet)
        {
            Fuse(caster, pet);
        }
    }

    private void Fuse(EntityParent caster, EntityPet pet)
    {
        AppClearFuse(caster.ID, false);
        AppClearBuff(caster.ID); // what they lend isn't its own
        AppClearBuff(pet.ID);
        var state = new FuseState(pet.ID, caster.FixModelID, caster.MoveSpeed, new IndexList<int, int>());
        foreach (var (slot, skillID) in caster.GetSkillPairPart())
        {
            state.Skills.Add(slot, skillID);
        }
        caster.GetSkillSinglePart().ForEach(state.Skills.AddValue);

        var seconds = pet.FuseTime + ((caster as EntitySelf)?.TotalFuseTimePlus ?? 0);
        if (DataReader<Pet>.Get(pet.TypeID) is { } row && row.fuseSkill.Find(pair => pair.key == caster.TypeID) is { } skill)
        {
            var skills = new Dictionary<int, int> { [AttackIndex] = row.fuseNormalSkill, [FirstSkillIndex] = skill.value };
            LocalBattleProtocolSimulator.SendFit(caster.ID, pet.ID, row.fuseModle, skills, (int)seconds * 1000);
            caster.SetValue(AttrType.MoveSpeed, DataReader<AvatarModel>.Get(row.fuseModle)?.speed ?? state.MoveSpeed);
        }
        state.Timer = TimerHeap.AddTimer((uint)(seconds * 1000), 0, AppDeFuse, caster.ID);
        fuseStateTable.Add(caster.ID, state);
    }

    private void AppDeFuse(long casterID)
    {
        AppClearBuff(casterID);
        AppClearFuse(casterID, false);
    }

    private void ResetFusions()
    {
        foreach (var id in fuseStateTable.Keys.ToArray())
        {
            AppDeFuse(id);
        }
    }

    private static EntityPet? FindFightingPet(long ownerID, int slot) =>
        EntityWorld.Instance.GetEntities<EntityPet>().Values.Find(pet => pet.IsFighting && pet.OwnerID == ownerID && pet.OwnerListIdx == slot) as EntityPet;

    /// <summary>What the role was before.</summary>
    private sealed record FuseState(long PetID, int ModelID, int MoveSpeed, IndexList<int, int> Skills)
    {
        /// <summary>Ends it.</summary>
        public uint Timer { get; set; }
    }
}
