/*
 * Passes an entity's state on to its actor, the object the engine shows, which may appear late or
 * be destroyed early. The setters do nothing while Actor is null, so the state has to live
 * elsewhere: in the entity's own properties and attribute sets. Once an actor is there,
 * InitActorState replays that state onto it. SetUpModel adds what depends only on the model's row.
 */
using GameData;

namespace Game;

/// <summary>The way to what is seen of it. Without an actor nothing happens here.</summary>
public abstract partial class EntityParent
{
    private ActorParent? actor;
    private bool isCloseRenderer;

    /// <summary>Null before it is shown, and when the engine has destroyed it.</summary>
    public ActorParent? Actor
    {
        // The test is the engine's own conversion to bool, which is false for a destroyed object.
        // Code here goes through this property, because a plain null check on the field would miss
        // that case.
        get => actor ? actor : null;
        set => actor = value;
    }

    public bool IsVisible
    {
        // Reads false without an actor, and a value set then is lost, unlike IsCloseRenderer,
        // which keeps its value in a field.
        get => Actor is { SceneObject.ActiveSelf: true };
        set => Actor?.SceneObject.SetActive(value);
    }

    /// <summary>Its model is hidden.</summary>
    public virtual bool IsCloseRenderer
    {
        get => isCloseRenderer;
        set
        {
            // Stored before it is applied, so InitActorState can apply it to an actor that comes
            // later.
            isCloseRenderer = value;
            SetIsCloseRenderer(value);
        }
    }

    /// <summary>What it rides does as it does.</summary>
    public virtual void SyncPuppetActor()
    {
    }

    public void SetPos(Vector3 state)
    {
        if (Actor is { } shown)
        {
            shown.FixTransform.Position = state;
        }
    }

    public void SetDir(Vector3 state)
    {
        // A zero vector has no direction to face, so the model keeps the one it has.
        if (Actor is { IsLockModelDir: false } shown && state != Vector3.Zero)
        {
            shown.FixTransform.Forward = state;
        }
    }

    public void SetFloor(int state) => Actor?.SetFloor(state * MySceneManager.FloorHeight);

    /// <param name="state">centimetres a second</param>
    public virtual void SetMoveSpeed(long state)
    {
        if (Actor is { } shown)
        {
            shown.LogicMoveSpeed = (int)state;
        }
    }

    /// <param name="state">per mille, as the next</param>
    public void SetDefaultActionSpeed(long state)
    {
        if (Actor is { } shown)
        {
            shown.LogicDefaultActionSpeed = (int)state;
        }
    }

    public void SetRunActionSpeed(long state)
    {
        if (Actor is { } shown)
        {
            shown.LogicRunActionSpeed = (int)state;
        }
    }

    /// <summary>What the row of its model says of how it stands and turns.</summary>
    protected void SetUpModel(ActorParent shown)
    {
        shown.CanAnimatorApplyMotion = false;
        // Without a row the actor keeps its own settings; only the animator's motion has been
        // switched off by then.
        if (DataReader<AvatarModel>.Get(FixModelID) is not { } row)
        {
            return;
        }
        shown.DataLayerState = row.collideOff > 0 ? 1 : 0;
        shown.DefaultModelHeight = shown.ModelHeight = row.defaultModelHeight;
        // From here on SetDir leaves a locked model's facing alone.
        shown.IsLockModelDir = row.lockDirection == 1;
        shown.RotateSpeed = row.RotateSpeed;
        shown.RotateInterval = row.rotateInterval;
        shown.StartRotateAngle = row.startAngle;
        shown.FinishRotateAngle = row.finishAngle;
        shown.FloatRate = row.floatProba;
        if (row.curve == 1)
        {
            ShaderEffectUtils.SetMeshRenderToLayerFXDistortion(shown.FixGameObject);
        }
    }

    protected virtual void InitActorState()
    {
        // Somebody who died before the actor came must still be seen to fall, unless the actor is
        // already in a die action. Hp also reads 0 where there is no battle set, so zero alone
        // proves no death.
        if (Hp == 0 && IsInBattle && Actor is { } fallen && !ActionStatusName.IsDieAction(fallen.CurActionStatus))
        {
            fallen.CastAction(ActionStatusName.DIE);
        }
        // From here to PushSpeeds, values that were set while there was no actor are applied to
        // the new one.
        PlaceActor();
        SetIsFighting(IsFighting);
        SetIsCloseRenderer(IsCloseRenderer);
        PushSpeeds();
        // A skill still held down is cast again, now that there is an actor to show it.
        if (IsSkillPressing && PressingSkillID != 0)
        {
            GetSkillManager()?.ServerCastSkillByID(PressingSkillID, 0, Dir, IsSkillInTrustee, 0);
        }
        if (IsClientDominate)
        {
            UpdateSkill();
        }
    }

    protected virtual void PlaceActor()
    {
        SetPos(Pos);
        SetDir(Dir);
        SetFloor(Floor);
    }

    protected void PushSpeeds()
    {
        SetMoveSpeed(RealMoveSpeed);
        SetDefaultActionSpeed(ActSpeed);
        SetRunActionSpeed(RealActionSpeed);
    }

    protected virtual void ReleaseActorState()
    {
    }

    protected virtual void SetIsCloseRenderer(bool state)
    {
        if (Actor is not { } shown)
        {
            return;
        }
        // The sense turns round here: state true means hidden, while SetRenderers takes true for
        // shown.
        SetRenderers(!state);
        shown.RedererLayerState = state ? 1 : 0;
        SoundManager.Instance?.SetPlayerMute(ID, state);
        // The dead get no billboard back when their model is shown again.
        ShowBillboards(!state && !IsDead);
    }

    protected void SetRenderers(bool isOn)
    {
        if (Actor is not { } shown)
        {
            return;
        }
        // The argument true includes inactive children, so a part that is switched on later
        // already has the right state.
        foreach (var renderer in shown.GetComponentsInChildren<Renderer>(true))
        {
            renderer.Enabled = isOn;
        }
        ShadowController.ShowShadow(ID, shown, !isOn, FixModelID);
    }
}
