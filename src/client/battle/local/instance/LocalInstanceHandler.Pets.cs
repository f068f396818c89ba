/*
 * Keeps a spirit for each pet from set-up on, while the entity is made only at the first call.
 * SetPet files the spirits by owner and also among the common ones, through which hit points and
 * death reach them. SummonPet brings a pet in, lends its skill and starts the timer that sends it
 * away through ReleasePet; a death comes through OnPetDie instead. Both the first call and a death
 * make CheckCurrentPetAttrChange work out anew what the talents give. ResetPet must stop the
 * timers before the spirits are forgotten.
 */
using GameData;
using Package;

namespace Game;

/// <summary>Pets come when their owner calls them, stay for a while, and make their owner and each other stronger meanwhile.</summary>
public sealed partial class LocalInstanceHandler
{
    /// <summary>By owner, and by their places among the owner's pets.</summary>
    private readonly Dictionary<long, XDict<int, LocalDimensionPetSpirit>> petSpirit = [];

    /// <summary>Each type as often as there are pets of it.</summary>
    public List<int> GetPreloadPetIDs() => [.. petSpirit.Values.SelectMany(pets => pets.Values).Select(pet => pet.TypeID)];

    /// <summary>
    /// For an owner without pets the empty dictionary is new and isn't kept, so adding to it has no
    /// effect here.
    /// </summary>
    public XDict<int, LocalDimensionPetSpirit> GetPetSpiritByOwnerID(long ownerID) => petSpirit.GetValueOrDefault(ownerID) ?? new XDict<int, LocalDimensionPetSpirit>();

    /// <summary>The dead don't come back.</summary>
    public void SummonPet(long ownerID, LocalDimensionPetSpirit spirit)
    {
        // The owner's actor is needed for the place and direction in which the pet appears.
        if (EntityWorld.Instance.GetEntityByID(ownerID) is not { Actor: { } actor } owner || (spirit.IsSummoned && spirit.IsDead))
        {
            return;
        }
        // Only the first call makes the entity. Where that fails, nothing has been changed yet,
        // and a later call tries again.
        if (!spirit.IsSummoned && !CreatePet(spirit))
        {
            return;
        }
        var (position, rotation) = (actor.FixTransform.Position, actor.FixTransform.Rotation);
        LocalBattleProtocolSimulator.SendPetEnterBattleField(spirit.ID, GetPetRandomPos(spirit.TypeID, position, rotation), GetPetDir(rotation), spirit.ExistTime);
        AddSkill(ownerID, spirit.FuseRitualSkillInfo);
        // A call during the stay starts the time afresh: with 20 seconds and a second call after
        // 15, the pet leaves at 35. The old timer would otherwise still end the stay at 20.
        TimerHeap.DelTimer(spirit.SleepTimer);
        spirit.SleepTimer = TimerHeap.AddTimer((uint)(spirit.ExistTime * 1000), 0, () =>
        {
            RemoveSkill(ownerID, spirit.FuseRitualSkillInfo);
            ReleasePet(spirit, false);
        });
        // Only the first call adds the templates. ReleasePet leaves both the flag and the
        // templates alone, so calling a sleeping pet again doesn't add them twice; OnPetDie takes
        // them off.
        if (!spirit.IsHelpingOwner)
        {
            spirit.IsHelpingOwner = true;
            foreach (var template in spirit.SummonOwnerAttrChangeData)
            {
                owner.AddValuesByTemplateID(template);
            }
            CheckCurrentPetAttrChange();
        }
    }

    /// <summary>It can be called again, unless it is dead.</summary>
    public void ReleasePet(LocalDimensionPetSpirit spirit, bool isDead)
    {
        // The timer goes in either case, or it would release a pet that has already left or died.
        // A dead one gets no message about leaving.
        TimerHeap.DelTimer(spirit.SleepTimer);
        if (!isDead)
        {
            LocalAgent.AppClearBuff(spirit.ID);
            LocalBattleProtocolSimulator.SendPetLeaveBattleField(spirit.ID);
        }
    }

    /// <summary>
    /// ReleasePet doesn't take the fuse skill away; whoever ends a stay before the timer does has
    /// to do it with this.
    /// </summary>
    public void RemovePetFuseRitualSkill(long ownerID, LocalDimensionPetSpirit spirit) => RemoveSkill(ownerID, spirit.FuseRitualSkillInfo);

    /// <summary>Where it appears beside its owner.</summary>
    public Vector3 GetPetRandomPos(int typeID, Vector3 position, Quaternion rotation) => DataReader<Pet>.Get(typeID) is { } row
        ? new XPoint { position = position, rotation = rotation }.ApplyOffset(row.summonOffset).position
        : Vector3.Zero;

    /// <summary>
    /// The forward axis turned by the rotation; without any turn it is (0, 0, 1).
    /// </summary>
    public Vector3 GetPetDir(Quaternion rotation) => Vector3.Transform(Vector3.UnitZ, rotation);

    private void SetPet(List<PetInfo> pets, long ownerID)
    {
        // Replaces whatever the owner had before.
        var ofOwner = petSpirit[ownerID] = new XDict<int, LocalDimensionPetSpirit>();
        foreach (var pet in pets.Where(pet => DataReader<Pet>.Contains(pet.petId)))
        {
            // The place is counted from the pets already taken, so those without a row leave no
            // gap: if the second of three is unknown, the third gets place 1.
            var (index, manager) = (ofOwner.Count, PetManager.Instance);
            var spirit = new LocalDimensionPetSpirit(LocalDimensionPetInfoCreator.CreatePetMapObjInfo(ownerID, index, pet, sceneID))
            {
                ExistTime = manager.GetExistTime(pet),
                SummonSkillInfo = manager.GetSummonSkillInfo(pet, index),
                IsSummonMonopolize = manager.GetSummonMonopolize(pet),
                FuseRitualSkillInfo = manager.GetFuseRitualSkillInfo(pet),
                TalentIDs = manager.GetTalentIDs(pet),
                SummonOwnerAttrChangeData = manager.GetSummonOwnerAttrChange(pet),
                CheckOwnerAttrChangeData = manager.GetCheckOwnerAttrChange(pet),
                CheckSelfAttrChangeData = manager.GetCheckPetSelfAttrChange(pet),
            };
            ofOwner.Add(index, spirit);
            // The same object as in petSpirit; Die knows a pet by its class and passes it to
            // OnPetDie.
            spirits[spirit.ID] = spirit;
        }
    }

    /// <summary>
    /// IsSummoned is set only once the entity exists, and so SummonPet can rely on it.
    /// </summary>
    private static bool CreatePet(LocalDimensionPetSpirit spirit)
    {
        if (EntityWorld.Instance.CreatePet(spirit.InitialData, true) is not { } pet)
        {
            return false;
        }
        pet.Element = DataReader<Pet>.Get(spirit.TypeID)?.element ?? 0;
        spirit.IsSummoned = true;
        return true;
    }

    /// <summary>
    /// Die has marked the spirit dead before this, so FightingPets no longer lists it.
    /// </summary>
    private void OnPetDie(LocalDimensionPetSpirit spirit)
    {
        ReleasePet(spirit, true);
        if (EntityWorld.Instance.GetEntityByID(spirit.OwnerID) is not { } owner)
        {
            return;
        }
        if (owner.IsEntitySelfType)
        {
            // The timer that would have removed the fuse skill was deleted by ReleasePet just
            // above.
            RemoveSkill(owner.ID, spirit.SummonSkillInfo);
            RemoveSkill(owner.ID, spirit.FuseRitualSkillInfo);
        }
        if (spirit.IsHelpingOwner)
        {
            spirit.IsHelpingOwner = false;
            foreach (var template in spirit.SummonOwnerAttrChangeData)
            {
                owner.RemoveValuesByTemplateID(template);
            }
        }
        CheckCurrentPetAttrChange();
    }

    /// <summary>What pets give because of the talents of those who fight on their side changes when one of these comes or dies.</summary>
    private void CheckCurrentPetAttrChange()
    {
        foreach (var pet in FightingPets())
        {
            // A pet's own talents count as well, since it is on its own side.
            var talents = FightingPets().Where(other => other.Owner.Camp == pet.Owner.Camp).SelectMany(other => other.Spirit.TalentIDs).ToHashSet();
            Update(pet.Owner, pet.Spirit.CurrentCheckOwnerAttr, pet.Spirit.CheckOwnerAttrChangeData, talents);
            Update(pet.Entity, pet.Spirit.CurrentCheckSelfAttr, pet.Spirit.CheckSelfAttrChangeData, talents);
        }

        // Changes only the difference. If talents 7 and 8 both give template 100 and 9 gives 200,
        // then with all three present and 100 and 300 in force, 300 is removed, 200 added and 100
        // left untouched.
        static void Update(EntityParent entity, List<int> current, XDict<int, int> byTalent, HashSet<int> talents)
        {
            var wanted = byTalent.Keys.FindAll(talents.Contains).ConvertAll(talent => byTalent[talent]).Distinct().ToList();
            current.Except(wanted).ToList().ForEach(entity.RemoveValuesByTemplateID);
            wanted.Except(current).ToList().ForEach(entity.AddValuesByTemplateID);
            // The list belongs to the spirit and is refilled in place, after both comparisons have
            // used its old content; the next change starts from it.
            current.Clear();
            current.AddRange(wanted);
        }
    }

    /// <summary>
    /// A released pet is still summoned and alive, so it counts for as long as its entity can be
    /// found.
    /// </summary>
    private List<(LocalDimensionPetSpirit Spirit, EntityParent Entity, EntityParent Owner)> FightingPets() =>
        [.. from spirit in petSpirit.Values.SelectMany(pets => pets.Values)
            where spirit is { IsSummoned: true, IsDead: false }
            let entity = EntityWorld.Instance.GetEntityByID(spirit.ID)
            let owner = EntityWorld.Instance.GetEntityByID(spirit.OwnerID)
            where entity != null && owner != null
            select (spirit, entity, owner)];

    private static void MarkSelfPet(EntityPet pet)
    {
        EntityWorld.Instance.EntCurPet[pet.ID] = pet;
        // The pet marked last is the one that attends.
        BattleBlackboard.Instance.AttendPet = pet.ID;
    }

    /// <summary>
    /// No skill, or one with id 0, is passed over here and in RemoveSkill, so callers needn't
    /// check.
    /// </summary>
    private static void AddSkill(long ownerID, BattleSkillInfo? skill)
    {
        if (skill is { skillId: not 0 })
        {
            LocalBattleHandler.Instance.AddSkill(ownerID, skill.skillIdx, skill.skillId, skill.skillLv);
        }
    }

    private static void RemoveSkill(long ownerID, BattleSkillInfo? skill)
    {
        if (skill is { skillId: not 0 })
        {
            LocalBattleHandler.Instance.RemoveSkill(ownerID, skill.skillId);
        }
    }

    private void ResetPet()
    {
        foreach (var pet in petSpirit.Values.SelectMany(pets => pets.Values))
        {
            // A timer left running would act on an owner and a pet of an instance that is over.
            TimerHeap.DelTimer(pet.SleepTimer);
        }
        petSpirit.Clear();
    }
}
