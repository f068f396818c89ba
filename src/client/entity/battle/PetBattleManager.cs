/*
 * Runs a pet's stay on the field from three messages, keyed by the pet's id. Entering sets the
 * flags, the place and the countdown and may cast a first skill; leaving or fusing ends the
 * countdown and the fighting. The state lives in the owner's IsFighting and IsFuse, and in
 * BattleBlackboard for the display. Since the entity outlasts its stays, entering has to reset
 * what an earlier fusion left behind.
 */
using GameData;
using Package;

namespace EntitySubSystem;

/// <summary>A pet comes into the field, leaves it, and becomes one with its owner. It exists all the time.</summary>
public class PetBattleManager : BattleManager
{
    private const int LeavingFX = 96;

    private EntityPet Pet => (EntityPet)owner;

    protected override void AddListeners()
    {
        base.AddListeners();
        Hear<BattleAction_PetEnterField>(BattleActionEvent.PetEnterBattleField, data => data.petId, PetEnterBattleField);
        Hear<BattleAction_PetLeaveField>(BattleActionEvent.PetLeaveBattleField, data => data.petId, PetLeaveBattleField);
        // The same event reaches the role by roleId; here fitPetId picks the pet.
        Hear<BattleAction_Fit>(BattleActionEvent.Fit, data => data.fitPetId, Fit);
    }

    private void PetEnterBattleField(BattleAction_PetEnterField data)
    {
        // A dead pet ignores the message entirely, so none of the flags below change.
        if (owner.IsDead)
        {
            return;
        }
        owner.GetSkillManager()?.SetDebutCD();
        Pet.ExistTime = data.exitTime;
        ShowCountDown(data.exitTime);
        owner.IsFighting = true;
        owner.IsFuse = false;
        Place(data);
        if (owner.Actor is { } actor)
        {
            actor.EndAnimationResetToIdle();
            actor.ChangeAction(ActionStatusName.HIDE, true, false);
        }
        if (InstanceManager.CurrentCommunicationType == CommunicationType.Mixed && owner.Owner is { } caller)
        {
            // A pet without a row is announced as type 0, which meets only conditions whose list
            // of pet types is empty or contains 0.
            SummonPetAnnouncer.Announce(caller, DataReader<Pet>.Get(owner.TypeID)?.petType ?? 0); // only the server knows that it came
        }
        if (owner.IsClientDominate)
        {
            EnterBattleFieldAnnouncer.Announce(owner);
        }
        // An index without a skill yields 0, and then nothing is cast. The target is set first so
        // that the cast finds it.
        if (InstanceManager.IsLocalBattle && owner.GetSkillIDByIndex(PetSkillManager.DebutSkillIndex) is not 0 and var skillID)
        {
            owner.GetSkillManager()?.SetTargetBySkillID(skillID, TargetRangeType.SkillRange, 0);
            owner.GetSkillManager()?.ClientCastSkillByID(skillID);
        }
    }

    /// <summary>Beside its owner, where the client knows better than the server where that is.</summary>
    private void Place(BattleAction_PetEnterField data)
    {
        // Needs the owner's actor for position and direction. While that is missing, the message's
        // own values serve even in mixed communication.
        if (InstanceManager.CurrentCommunicationType == CommunicationType.Mixed && owner.Owner?.Actor is { } master)
        {
            owner.Pos = LocalInstanceHandler.Instance.GetPetRandomPos(owner.TypeID, master.FixTransform.Position, master.FixTransform.Rotation);
            owner.Dir = master.FixTransform.Forward;
            return;
        }
        owner.Pos = ToGround(data.pos);
        owner.Dir = ToDirection(data.vector);
    }

    private void PetLeaveBattleField(BattleAction_PetLeaveField data)
    {
        if (owner.IsDead)
        {
            return;
        }
        if (owner.IsClientDominate)
        {
            ExitBattleFieldAnnouncer.Announce(owner);
        }
        ShowCountDown(0);
        if (owner.Actor is { } actor)
        {
            actor.EndAnimationResetToIdle();
            // Fit has already cleared IsFighting, so a pet that leaves after fusing shows no
            // leaving effect.
            if (owner.IsFighting)
            {
                FXManager.Instance.PlayFX(LeavingFX, null, actor.FixTransform.Position, actor.FixTransform.Rotation);
            }
        }
        if (owner.IsMixEntity)
        {
            LocalAgent.AppClearBuff(owner.ID);
        }
        if (owner.Actor is { } shown)
        {
            CommandCenter.ExecuteCommand(shown.FixTransform, new RemoveAllFXCmd());
        }
        // Cleared only now, because the effect above depends on the old value.
        owner.IsFighting = false;
    }

    private void Fit(BattleAction_Fit data)
    {
        ShowCountDown(0);
        owner.IsFighting = false;
        owner.IsFuse = true;
        BattleBlackboard.Instance.PetFuseElement = owner.ID;
    }

    /// <summary>On the player's own pets only.</summary>
    private void ShowCountDown(int seconds)
    {
        // The blackboard gets milliseconds and the moment of the start: 30 seconds become 30000
        // from now, and 0 leaves no time to count.
        if (owner.Owner is { IsEntitySelfType: true })
        {
            BattleBlackboard.Instance.SetPetCountDown(owner.OwnerListIdx, new(seconds * 1000, SteadyClock.Now));
        }
    }
}
