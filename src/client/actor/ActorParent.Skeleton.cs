/*
 * Gives callers the state and calls with which they steer an actor. The properties with plain
 * accessors only store: setting one starts nothing by itself. The methods that act lead to a few
 * members: changes of action end in CastAction, stops in StopMoveToPoint, and new positions go to
 * FixTransform and then through FixCurrentPosition. Others have an empty body or a constant
 * answer, so their arguments have no influence. Subclasses alter behaviour through the virtual
 * members.
 */
namespace Game;

/// <summary>
/// Client, Server and Ignore have the same numbers, 0 to 2, as in EffectFrameMode. None is 3 and
/// has no counterpart there, so a cast between the two needs a check for it first.
/// </summary>
public enum EffectFrameSetMode
{
    Client,
    Server,
    Ignore,
    None,
}

public enum EffectFrameMode
{
    Client,
    Server,
    Ignore,
}

/// <summary>
/// MoveByPoint comes first and so is 0, the value with which CurMoveMode begins. Put another member
/// before it and a new actor would no longer begin in the mode to which a finished swing returns.
/// </summary>
public enum MoveMode
{
    MoveByPoint,
    MoveByAngle,
    MoveAroundByCenter,
    MoveBackByCenter,
}

// The members that other parts of the game call, until each has its place and body in this folder.
public partial class ActorParent
{
    public SceneObject FixGameObject => SceneObject;
    /// <summary>
    /// Looked up at each read, and null when there is none; keep it in a local where it is needed
    /// several times.
    /// </summary>
    public CharacterController? FixCharacterController => GetComponent<CharacterController>();
    public AudioPlayer? AudioPlayer => GetComponent<AudioPlayer>();
    /// <summary>
    /// Empty, not null, until an action is put out. SetController looks for this state after
    /// exchanging the animations and plays it again.
    /// </summary>
    public string CurOutPutAction { get; protected set; } = "";
    public Animator? WingAnimator { get; set; }
    /// <summary>
    /// The table can be filled or emptied but not replaced, so a reference to it stays good.
    /// </summary>
    public XDict<string, int> ActionPriorityTable { get; } = new();
    public string StageSuffix { get; protected set; } = "";
    public bool CanAnimatorApplyMotion { get; set; }
    public bool FreezeXZ { get; set; }
    public bool FreezeY { get; set; }
    public bool IsUnderTermination { get; set; }
    public bool IsUnderCombo { get; set; }
    public bool CanRepeat { get; set; }
    public float RepeatPoint { get; set; }
    public bool IsJumpFollow { get; set; }
    public bool AllowToChangeSpeed { get; set; }
    public bool AllowToChangeDirection { get; set; }
    /// <summary>
    /// Either this or IsLockModelDir makes FindWayToTarget give null, which keeps a turn to the
    /// target from starting and ends one that is under way.
    /// </summary>
    public bool IsLockFaceForward { get; set; }
    public bool IsLockModelDir { get; set; }
    public MoveMode CurMoveMode { get; set; }
    public bool IsMovePausing { get; set; }
    public Vector3 NavMeshPosition { get; set; }
    public int ToCorner { get; set; }
    public float LeftLength { get; set; }
    public float NextPace { get; set; }
    public bool EnableSendPos { get; set; }
    public bool EnableSendDir { get; set; }
    public bool IsRight { get; set; }
    public float MoveByCenterTime { get; set; }
    public bool IsRotating { get; set; }
    public float NextRotateCountDown { get; set; }
    public float RotateSpeed { get; set; } = 90;
    public float RotateInterval { get; set; } = 1;
    public float StartRotateAngle { get; set; } = 5;
    public float FinishRotateAngle { get; set; } = 5;
    public virtual int Floor { get; set; }
    public EffectFrameSetMode SetEffectFrameMode { get; set; } = EffectFrameSetMode.None;
    public EffectFrameMode CurEffectFrameState { get; protected set; }
    public float DefaultModelHeight { get; set; }
    public float ModelHeight { get; set; }
    public float FloatRate { get; set; }
    public int ActionSkillComboID { get; set; }
    public string ActionSkillTag { get; set; } = "";
    public int DataLayerState { get; set; }
    public int FrameLayerState { get; set; }
    public int RedererLayerState { get; set; }
    public float PureMoveSpeed { get; set; }
    public float RealActionSpeed { get; set; }
    /// <summary>
    /// The speeds that begin at 1 are factors, and 1 leaves a product as it is: 1 * 1 * 0.5 gives
    /// 0.5, while a single 0 would stop the animation.
    /// </summary>
    public float PureActionSpeed { get; set; } = 1;
    public float LogicDefaultActionSpeed { get; set; } = 1;
    public float LogicRunActionSpeed { get; set; } = 1;
    public bool IsStraight { get; protected set; }
    public float FrozenActionSpeed { get; set; } = 1;
    public float TempActionSpeed { get; set; } = 1;
    public float CameraPointHeight { get; protected set; }
    /// <summary>
    /// This is the actor's own root and not a node beneath it, so whoever moves or turns it moves
    /// the whole actor.
    /// </summary>
    public Transform ShadowRoot => FixTransform;
    /// <summary>
    /// Worked out at each read. A direction of (0, 0, 1) at speed 3 gives (0, 0, 3); its length
    /// equals the speed only while the direction has length 1.
    /// </summary>
    public Vector3 Velocity => MovingDirection * MovingSpeed;

    /// <summary>
    /// Allows every action here. The swings ask it before they start and while they go on, so an
    /// override that refuses an action also stops those.
    /// </summary>
    public virtual bool CanChangeActionTo(string newAction, bool isCheckHitMoving = true, int candidateSkillID = 0, bool isLogOpen = false) => true;

    /// <summary>
    /// Casts without asking CanChangeActionTo and reports true in any case. Only the name is used
    /// here; an override that cares about force, speed or skill has to handle them itself.
    /// </summary>
    public virtual bool ChangeAction(
        string newAction, bool isForceChange, bool isBreakChange, float extraSpeed = 1, int candidateSkillID = 0, int candidateSkillComboID = 0, string candidateSkillTag = "")
    {
        CastAction(newAction);
        return true;
    }

    /// <summary>
    /// Only the name is passed on. It goes straight to CastAction, so an override of ChangeAction
    /// isn't asked on the way.
    /// </summary>
    public void ServerCastAction(
        string actionStatusName, int actionPriority, EffectFrameSetMode effectSetMode, float extraSpeed = 1, int candidateSkillID = 0, int candidateSkillComboID = 0, string candidateSkillTag = "") =>
        CastAction(actionStatusName);

    public virtual void EndAnimationResetToIdle() => CastAction("idle");
    public virtual void EndAnimationResetToLoopAction(string loopAction) => CastAction(loopAction);
    /// <summary>
    /// The setter of theEntity calls this after ResetController, at each assignment. An override
    /// that fills ActionPriorityTable must therefore cope with entries from an earlier call.
    /// </summary>
    public virtual void InitActionPriorityTable() { }
    /// <summary>
    /// False also for a model without an animator, so callers can ask this first and leave out an
    /// action the model can't show.
    /// </summary>
    public bool HasAction(string actionName) => FixAnimator is { } animated && animated.HasState(actionName);
    /// <summary>
    /// Made from CurActionStatus at each call; ChangeSpeedActionFXCmd carries it as its actionID,
    /// so both sides must hash the name in the same way.
    /// </summary>
    public int GetCurrentActionHash() => Animator.StringToHash(CurActionStatus);
    public void AddStageSuffix(string name) { }
    public void RemoveStageSuffix(string name) { }
    public void UpdateActionSpeed() { }
    public void ClearStraight() { }
    public void ClearFreezeFrame() { }
    public void CheckIsCancelSkill(string actionName) { }
    public virtual void ClearData() { }
    /// <summary>
    /// The last step of both FadeDestroyScript and DeadToDestroy, so an override that leaves out
    /// the base call must end the actor itself.
    /// </summary>
    public virtual void DestroyScript() => Destroy(this);
    public virtual void SetBorn() { }
    public void SetDie() { }
    public virtual void DeadToDestroy() { }
    public void SetAllCollider(bool isEnable) { }
    public virtual void OnSelected(bool isSelected) { }
    public virtual void GotDrop() { }
    public void UpdateSight() { }
    public void SetNavMeshAgent() { }
    /// <summary>
    /// Taken as given, without bringing it to length 1: a direction of length 2 doubles Velocity.
    /// </summary>
    public void ForceSetDirection(Vector3 direction) => MovingDirection = direction;
    public void ForceSetSpeed(float speed) => MovingSpeed = speed;
    public void ApplyMovingDirAsForward() { }
    public bool MoveToAngle(float toYAngle) => false;
    public bool MoveAroundCenter(float time) => false;
    public bool MoveBackCenter(float time) => false;
    public void StopAllMove() => StopMoveToPoint();
    public void StopAIMove() => StopAllMove();
    public void TurnToPos(Vector3 position) { }
    public void Teleport(Vector3 pos) => SetAndFixPosition(pos);

    public void SetAndFixPosition(Vector3 position)
    {
        // The position has to be set first, because FixCurrentPosition takes no argument and is
        // called to correct the new place, not the old one.
        FixTransform.Position = position;
        FixCurrentPosition();
    }

    public virtual void EnableCityAutoSendPos() { }
    public virtual void EnableBattleAutoSendPos() { }
    public virtual void SendPos() { }
    public virtual void CheckSendPrecisePosOnReleaseDrag() { }
    public virtual void SendPrecisePos() { }
    public virtual void SendDir() { }
    public virtual void SendFloor(int sendfloor) { }
    public bool MoveDeviationEstimated(Vector3 toPosition) => false;
    public bool EndAssaultDeviationEstimated(Vector3 toPosition) => false;
    public bool EndHitMoveDeviationEstimated(Vector3 toPosition) => false;
    public bool EndSkillManageDeviationEstimated(Vector3 toPosition) => false;
    public virtual bool MoveToSkillTarget(float skillReach) => false;
    public virtual bool MoveToSkillEdge(float skillReach) => false;
    public void UpdateFloor() { }
    public void SetFloor(float height) { }
    public string GetHitAction(string hitAction) => hitAction;
    public bool ClientPlayHit(string hitAction, int hitStraightTime, int hitPriority, bool isCheckHitMoving) => false;
    public bool ServerPlayHit(string hitAction, int hitStraightTime, int hitPriority, bool isForcePlay) => false;

    public void ClientPlayHitMove(
        string hitAction, Vector3 hitMoveDir, float hitMoveDistance, float hitMoveTime, int hitStraightTime, int hitPriority, Action<Vector3, Vector3>? callback)
    {
    }

    public void ServerPlayHitMove(
        string hitAction, Vector3 hitMoveDir, float hitMoveDistance, float hitMoveTime, int hitStraightTime, int hitPriority, Action<Vector3, Vector3>? callback)
    {
    }

    public void EndHitMove() { }
    public void CancelHitMove() { }
    public void PlayHitFx(Transform casterTransform, int fxID, float scale, List<int>? offsets) { }
    public void PlayParryFx() { }
    public void PlayHitSound(int soundID) { }
    public void EndAssault() { }
    public void CancelAssault() { }
    public void CancelSkillTrustee() { }
    public virtual void UpdateLayer() { }
    /// <summary>
    /// Read from the root, so an animation that moves only nodes beneath it doesn't change the
    /// result.
    /// </summary>
    public Vector3 GetAnimationFootPos() => FixTransform.Position;
}
