/*
 * Gives a role its model and exchanges it when its look changes. UpdateActor drops the old model,
 * asks GetActor for the new one, and in the callback sets it up, starts its state and passes on to
 * the rider and then the parts. DropActor saves place and direction in Pos and Dir for the next
 * model. The small Update methods put weapon, clothes, wing and magic things on whatever body
 * EquipActor gives at that moment.
 */
namespace Game;

/// <summary>The model of a role. Another look may want another one, at any time.</summary>
public abstract partial class EntityRole
{
    /// <summary>Metres down, where a model that goes this frame is in nobody's way.</summary>
    private const float OutOfTheWay = 5000;

    protected readonly ActorRequest actorRequest = new();

    public override void OnLeaveField()
    {
        // Requests, rider, pet and worn things are given up before the base takes down the role
        // they hang on.
        actorRequest.GiveUp();
        DropRider();
        RemoveFollowPet();
        EquipCustomizationer.Release();
        base.OnLeaveField();
    }

    /// <summary>Fetches the model for the look of now; it may come later.</summary>
    protected abstract void GetActor(Action<ActorParent> callback);

    /// <summary>The model stands there, with nothing in its hands yet.</summary>
    protected virtual void OnActorApplied()
    {
    }

    protected override void UpdatePlateName() => HeadInfoManager.Instance.SetName(ID, Lv, 0, Name);

    protected void FillPlate()
    {
        UpdatePlateName();
        HeadInfoManager.Instance.SetTitle(ID, TitleID);
        HeadInfoManager.Instance.SetGuildTitle(ID, GuildTitle);
    }

    protected override void InitActorState()
    {
        base.InitActorState();
        // On only while a model stands: DropActor turns it off, and it comes back here once the
        // new one is set up.
        ExteriorUnit.IsAutoUpdateExterior = true;
        UpdateFollowPet();
    }

    /// <summary>The new model stands where this one stood.</summary>
    protected virtual void DropActor()
    {
        ExteriorUnit.IsAutoUpdateExterior = false;
        // A model asked for earlier belongs to an older look and must not arrive after the new
        // one.
        actorRequest.GiveUp();
        if (Actor is not { } old)
        {
            return;
        }
        DropRider();
        // Worn things are released while the old model still exists, before it is faded or
        // destroyed.
        EquipCustomizationer.Release();
        (Pos, Dir) = (old.FixTransform.Position, old.FixTransform.Forward);
        Actor = null;
        // In a fight the old model fades out where it stands. Otherwise it is first moved down,
        // from a height of 12 to -4988, and then destroyed, so it can't be in the way of its
        // successor.
        if (IsInBattle && MySceneManager.Instance.IsSceneExist)
        {
            old.FadeDestroyScript();
            return;
        }
        old.FixTransform.Position -= Vector3.UnitY * OutOfTheWay;
        old.DestroyScript();
    }

    private void UpdateActor(Action<Action> loadRider, Action loadParts)
    {
        DropActor();
        GetActor(actor =>
        {
            // Set first, because the steps below and the rider's loading work through Actor. The
            // rider comes last, as it needs the mount in place; it receives loadParts so that
            // things are put on only when their wearer is there.
            Actor = actor;
            actor.Name = ID.ToString();
            actor.SceneObject.SetActive(true);
            SetUpModel(actor);
            ResetBillBoard();
            ShadowController.ShowShadow(ID, actor, false, FixModelID);
            CastFirstAction(actor);
            OnActorApplied();
            InitActorState();
            loadRider(loadParts);
        });
    }

    private void CastFirstAction(ActorParent actor)
    {
        if (IsInBattle && IsDead)
        {
            // Somebody already dead is put straight into the death pose, so a change of model
            // doesn't play the fall again.
            CommandCenter.ExecuteCommand(actor.FixTransform, new PlayActionCmd { actName = ActionStatusName.DIE, jumpToPlay = true, percent = 1 });
        }
        else
        {
            actor.CastAction(IsInBattle ? ActionStatusName.BORN : ActionStatusName.IDLE);
        }
    }

    private void UpdateWeapon()
    {
        TakeEquipActor().EquipGogokNum = ExteriorUnit.FinalWeaponGogok;
        EquipCustomizationer.EquipOn(ExteriorUnit.FinalWeaponID);
    }

    private void UpdateClothes() => TakeEquipActor().EquipOn(ExteriorUnit.FinalClothesID);

    private void UpdateWing() => TakeEquipActor().EquipWingOn(ExteriorUnit.FinalWingID);

    private void UpdateMagicHuangGuang() => TakeEquipActor().EquipHuangGuanOn(ExteriorUnit.FinalMagicID, ExteriorUnit.JobTypeID);

    private void UpdateMagicFaBao() => TakeEquipActor().EquipFaBaoOn(ExteriorUnit.FinalMagic2ID, ExteriorUnit.JobTypeID);

    private void UpdateMagicGuangHuan() => TakeEquipActor().EquipGuangHuanOn(ExteriorUnit.FinalMagic3ID, ExteriorUnit.JobTypeID);

    private EquipCustomization TakeEquipActor()
    {
        // Set anew for each piece, since the wearer changes between the role's own model and the
        // rider. It is null while a rider still loads.
        EquipCustomizationer.ActorTarget = EquipActor;
        return EquipCustomizationer;
    }
}
