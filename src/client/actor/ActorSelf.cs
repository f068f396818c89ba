namespace Game;

/// <summary>The player's own role as it is seen. The input steers it, and it tells the server where it goes.</summary>
public partial class ActorSelf : ActorParentContainer<EntitySelf>
{
    /// <summary>Above the ground, so that the first step finds it below.</summary>
    private const float PlaceHeight = 0.05f;

    private bool isClearTargetPosition = true;
    private DateTime lastGetDropTime;

    /// <summary>In town the camera follows a way differently from steps.</summary>
    public override bool IsClearTargetPosition
    {
        get => isClearTargetPosition;
        set
        {
            if (value != isClearTargetPosition && theEntity is { IsInBattle: false })
            {
                EventDispatcher.Broadcast(CameraEvent.Pathfinding, !value);
            }
            isClearTargetPosition = value;
        }
    }

    public override int Floor
    {
        get => base.Floor;
        set
        {
            if (value != base.Floor)
            {
                SendFloor(value);
            }
            base.Floor = value;
        }
    }

    public override void ResetController() => SetController(theEntity.IsInBattle);

    /// <summary>Whoever breaks an action off gives up its skill.</summary>
    public override bool ChangeAction(
        string newAction,
        bool isForceChange,
        bool isBreakChange,
        float extraSpeed = 1,
        int candidateSkillID = 0,
        int candidateSkillComboID = 0,
        string candidateSkillTag = "")
    {
        var before = CurActionStatus;
        var isChanged = base.ChangeAction(
            newAction, isForceChange, isBreakChange, extraSpeed, candidateSkillID, candidateSkillComboID, candidateSkillTag);
        if (isChanged && isBreakChange)
        {
            CheckIsCancelSkill(before);
        }
        return isChanged;
    }

    public void CheckIsCancelCurSkill() => CheckIsCancelSkill(CurActionStatus);

    /// <summary>Where there is no ground it goes to where people arrive.</summary>
    public override void LoadEndResetPoistion()
    {
        var position = FixTransform.Position;
        var way = PosRecord.Kept;
        if (!MySceneManager.GetTerrainPoint(position.X, position.Z, theEntity.CurFloorStandardHeight, out var point))
        {
            if (!MySceneManager.GetTerrainBornPoint(theEntity.CurFloorStandardHeight, out point))
            {
                Toast.Show(530022);
                return;
            }
            Toast.Show(530021);
            way = PosRecord.Moved;
        }
        FixTransform.Position = point + Vector3.UnitY * PlaceHeight;
        EntityWorld.Instance.AddPosRecord(theEntity.ID, FixTransform.Position, way);
    }

    /// <summary>Many things at once shine once.</summary>
    public override void GotDrop()
    {
        if ((DateTime.Now - lastGetDropTime).TotalSeconds >= 1)
        {
            lastGetDropTime = DateTime.Now;
            FXManager.Instance.PlayFX(SpecialConstFXID.GetDrop, FixTransform, Vector3.Zero, Quaternion.Identity);
        }
    }

    /// <summary>A press shortly before counts now.</summary>
    public override void OnCheckCombo(CheckComboCmd cmd)
    {
        IsUnderCombo = true;
        XInputManager.Instance?.ComboFramePressSkillKey();
    }

    /// <summary>The animation puts the weapon elsewhere, and back.</summary>
    public override void OnChangeWeaponSlot(ChangeWeaponSlotCmd cmd) =>
        theEntity.EquipCustomizationer.ChangeWeaponSlot(cmd.slot_name.Split(',')[0], true);

    public override void OnChangeWeaponSlotWithoutChangePositionOver(ChangeWeaponSlotWithoutChangePositionOverCmd cmd) =>
        theEntity.EquipCustomizationer.ChangeWeaponSlot("", false);

    protected override void Awake()
    {
        base.Awake();
        SetElevationRotator();
        XInputManager.Instance!.Actor = this;
    }

    protected override void Update()
    {
        base.Update();
        LookAtWay();
        UpdateElevationRotator();
        UpdatePointer();
    }

    /// <summary>After a flight of the camera, too, during which the role is hidden.</summary>
    protected override void OnEnable() => theEntity?.EnableAutoSendPos();

    protected override void OnDisable()
    {
        HidePointer(0);
        StopAutoSendPos();
    }

    protected override void AssaultSuccess() => theEntity.GetSkillManager()?.ClientEndAssault();

    /// <summary>The dead role stays where it is until it is called back.</summary>
    protected override void DeadAnimationEnd()
    {
        if (theEntity.IsFuse)
        {
            theEntity.DieEndDefuse();
        }
        else
        {
            theEntity.DieEnd();
        }
    }
}
