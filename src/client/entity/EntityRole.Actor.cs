using GameData;
using XEngineCommand;

namespace Game;

/// <summary>The model of a role. Another look may want another one, at any time.</summary>
public abstract partial class EntityRole
{
    /// <summary>Metres down, where a model that goes this frame is in nobody's way.</summary>
    private const float OutOfTheWay = 5000;

    /// <summary>Fetches the model for the look of now; it may come later.</summary>
    protected abstract void GetActor(Action<ActorParent> callback);

    protected abstract void CancelGetActor();

    /// <param name="loadRider">goes first where there is one, and then calls what it is given</param>
    protected void UpdateActor(Action<Action>? loadRider, Action? loadParts)
    {
        DropActor();
        GetActor(actor =>
        {
            Actor = actor;
            actor.Name = ID.ToString();
            actor.SceneObject.SetActive(true);
            if (loadRider != null)
            {
                loadRider(() => ApplyActor(loadParts));
            }
            else
            {
                ApplyActor(loadParts);
            }
        });
    }

    /// <summary>The new model stands where this one stood.</summary>
    protected virtual void DropActor()
    {
        ExteriorUnit.IsAutoUpdateExterior = false;
        if (Actor is not { } old)
        {
            CancelGetActor();
            return;
        }
        EquipCustomizationer.Release();
        (Pos, Dir) = (old.FixTransform.Position, old.FixTransform.Forward);
        old.FixTransform.Position -= Vector3.UnitY * OutOfTheWay;
        old.DestroyScript();
        Actor = null;
    }

    /// <summary>The model is complete, with its rider.</summary>
    protected virtual void OnActorApplied()
    {
    }

    protected override void InitActorState()
    {
        base.InitActorState();
        ExteriorUnit.IsAutoUpdateExterior = true;
    }

    private void ApplyActor(Action? loadParts)
    {
        if (Actor is not { } actor)
        {
            return;
        }
        SetUpModel(actor);
        ShadowController.ShowShadow(ID, actor, false, FixModelID);
        CastFirstAction(actor);
        OnActorApplied();
        loadParts?.Invoke();
        InitActorState();
    }

    private void CastFirstAction(ActorParent actor)
    {
        if (IsInBattle && IsDead)
        {
            CommandCenter.ExecuteCommand(actor.FixTransform, new PlayActionCmd { actName = ActionStatusName.DIE, jumpToPlay = true, percent = 1 });
        }
        else
        {
            actor.CastAction(IsInBattle ? ActionStatusName.BORN : ActionStatusName.IDLE);
        }
    }

    private void PutOn(int equipment)
    {
        EquipCustomizationer.ActorTarget = Actor;
        EquipCustomizationer.EquipGogokNum = ExteriorUnit.FinalWeaponGogok;
        EquipCustomizationer.EquipOn(equipment);
    }
}
