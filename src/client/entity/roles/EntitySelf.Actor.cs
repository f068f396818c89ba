namespace Game;

/// <summary>What the player sees of the own role, and where it is put.</summary>
public partial class EntitySelf
{
    private ActorSelf? SelfActor => Actor as ActorSelf;

    /// <summary>The camera jumps with it.</summary>
    public override void Teleport(Vector3 toPos)
    {
        var displacement = FollowCamera.instance ? FollowCamera.instance.TeleportingStart() : Vector3.Zero;
        base.Teleport(toPos);
        if (FollowCamera.instance)
        {
            FollowCamera.instance.TeleportingEnd(displacement);
        }
    }

    public void ShowSelf(bool isShow) => IsVisible = isShow;

    /// <summary>The server learns where the role walks.</summary>
    public void EnableAutoSendPos()
    {
        if (IsInBattle)
        {
            Actor?.EnableBattleAutoSendPos();
        }
        else
        {
            Actor?.EnableCityAutoSendPos();
        }
    }

    public void ShowBorn() => Actor?.ChangeAction(ActionStatusName.BORN, false, true);

    public void GetRealDrop() => Actor?.GotDrop();

    public void GetFakeDrop() => Actor?.GotDrop();

    protected override void GetActor(Action<ActorParent> callback)
    {
        if (AvatarPool.Instance.Get(FixModelID) is not { } actor)
        {
            // The next look may have a model.
            ExteriorUnit.IsAutoUpdateExterior = true;
            return;
        }
        actor.theEntity = this;
        EntityWorld.Instance.ActSelf = actor;
        EntityWorld.Instance.TraSelf = actor.FixTransform;
        callback(actor);
    }

    protected override void DropActor()
    {
        IsNavNeedChangeActor = IsNavigating && Actor;
        base.DropActor();
    }

    /// <summary>Its blood has a place of its own on the screen.</summary>
    protected override void InitBillboard(ActorParent shown, float height, List<int> bloodBarSize)
    {
        BillboardManager.Instance.AddBillboardsInfo(ActorType.Player, shown, height, ID, false, true, !IsDead);
        FillPlate();
    }

    protected override void OnActorApplied() => EventDispatcher.Broadcast(CameraEvent.SelfRebuild);

    protected override void InitActorState()
    {
        base.InitActorState();
        XInputManager.Instance?.StartSendPosAndDir();
        EnableAutoSendPos();
        if (!IsInBattle)
        {
            CheckContinueNavigationOnActorChanged();
        }
    }

    /// <summary>Its name stays over it.</summary>
    protected override void SetIsCloseRenderer(bool state)
    {
        if (Actor is not { } actor)
        {
            return;
        }
        SetRenderers(!state);
        actor.RedererLayerState = state ? 1 : 0;
        if (state)
        {
            SoundManager.Instance.StopPlayer(ID);
        }
    }

    /// <summary>The player's role is steered, not driven.</summary>
    protected override void SetIsFighting(bool state)
    {
    }
}
