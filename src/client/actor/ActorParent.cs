using GameData;

namespace Game;

/// <summary>The visible side of an entity that lives: it acts, walks, is hit and dies.</summary>
public partial class ActorParent : Actor
{
    private readonly AnimatorSpeedSystem animatorSpeedSystem = new();
    private readonly List<BaseUnit> units = [];
    private Animator? fixAnimator;
    private CharacterController? fixCharacterController;
    private float cameraPointHeight = float.NaN;

    /// <summary>A node that stays on the ground while animations lift the model.</summary>
    private Transform? foot_y_node;

    public Transform FixTransform => Transform;

    public SceneObject FixGameObject => SceneObject;

    /// <summary>Null for a model that doesn't move.</summary>
    public Animator? FixAnimator
    {
        get => fixAnimator ? fixAnimator : fixAnimator = GetComponentInChildren<Animator>(true);
        protected set => fixAnimator = value;
    }

    public CharacterController? FixCharacterController =>
        fixCharacterController ? fixCharacterController : fixCharacterController = GetComponent<CharacterController>();

    /// <summary>Null for a model without a body.</summary>
    public ActorCollider? ActorCollider { get; private set; }

    public AudioPlayer? AudioPlayer { get; private set; }

    /// <summary>Metres; high ones are out of some skills' reach. An animation may lift it until its action ends.</summary>
    public float ModelHeight { get; set; }

    public float DefaultModelHeight { get; set; }

    /// <summary>The camera follows the jump of the action.</summary>
    public bool IsJumpFollow { get; private set; }

    /// <summary>Metres above its feet that a camera looks at.</summary>
    public float CameraPointHeight =>
        float.IsNaN(cameraPointHeight) ? cameraPointHeight = XUtility.GetTop(FixTransform, "camerapoint") : cameraPointHeight;

    protected AvatarModel? AvatarRow
    {
        get
        {
            var model = GetEntity()?.FixModelID ?? resGUID;
            return GameTables.Instance.Row<AvatarModel>(model);
        }
    }

    public virtual EntityParent? GetEntity() => null;

    /// <summary>Takes its entity's animations, when it gets the entity.</summary>
    public virtual void ResetController()
    {
    }

    public Vector3 GetAnimationFootPos() => (foot_y_node ?? FixTransform).Position;

    public virtual void SetBorn() => CastAction(ActionStatusName.BORN);

    public void SetDie()
    {
        CastAction(ActionStatusName.DIE);
        IsClearTargetPosition = true; // or it would run on when it is called back
        PlayDeathEffects();
    }

    public virtual void SetAllCollider(bool isEnable)
    {
        if (FixCharacterController is { } body && body)
        {
            body.Enabled = isEnable;
        }
        if (ActorCollider)
        {
            ActorCollider.Enabled = isEnable;
        }
    }

    /// <summary>The player picked something up.</summary>
    public virtual void GotDrop()
    {
    }

    /// <summary>Ends all that would still come.</summary>
    public virtual void ClearData()
    {
        TimerHeap.DelTimer(straightTimerID);
        TimerHeap.DelTimer(stopTimer);
        DeleteFreezeTimers();
    }

    /// <summary>Ends the actor; its model goes back to where it came from.</summary>
    public virtual void DestroyScript() => Destroy(this);

    /// <summary>The same after it has faded away. Until then it is only a picture: its entity may have another actor.</summary>
    public void FadeDestroyScript()
    {
        Enabled = false;
        FadeOut(DestroyScript);
    }

    /// <summary>After its death has been shown.</summary>
    public virtual void DeadToDestroy()
    {
        GetEntity()?.OnLeaveField();
        FrameLayerState = 1;
        ClearStraight();
        ClearFreezeFrame();
        if (ActorCollider)
        {
            ActorCollider.Actor = null;
        }
        DestroyScript();
    }

    public override void OnJumpFollow(JumpFollowCmd cmd) => IsJumpFollow = cmd.jumpFollow == 0;

    public override void OnPointBPriority(PointBPriorityCmd cmd) => FollowCamera.instance?.SetPointBPriority(cmd.number - 1);

    public override void OnCameraPosition(CameraPositionCmd cmd) => FollowCamera.instance?.SetCameraPosition(cmd.distance, cmd.height);

    protected override void Awake()
    {
        base.Awake();
        AudioPlayer = XUtility.AddMissingComponent<AudioPlayer>(FixGameObject);
        FixGameObject.GetComponentsInChildren(true, units);
        SetCollider();
        foot_y_node = XUtility.RecursiveFindTransform(FixTransform, "foot_y_node");
    }

    protected override void Start()
    {
        if (MySceneManager.Instance.IsSceneExist)
        {
            LoadEndResetPoistion();
        }
        AudioPlayer!.RoleId = GetEntity()?.ID ?? 0;
    }

    protected override void Update()
    {
        if (GetEntity() == null)
        {
            return;
        }
        MoveProcess();
        if (TurnsByItself)
        {
            TurnToTarget();
        }
    }

    protected override void OnCreate()
    {
        addColleague(animatorSpeedSystem);
        addColleague(fixFXSystem);
    }

    protected override void OnDestroy()
    {
        ClearData();
        deleteColleague(typeof(AnimatorSpeedSystem));
        deleteColleague(typeof(FXSystem));
        base.OnDestroy();
    }

    /// <summary>Takes a second, in which nobody bumps into it.</summary>
    protected void FadeOut(Action then)
    {
        SetAllCollider(false);
        XUtility.AddMissingComponent<AdjustTransparency>(FixGameObject).SetFade(true, () =>
        {
            SetAllCollider(true);
            then();
        });
    }

    /// <summary>Battle and town have animations of their own.</summary>
    protected void SetController(bool isInBattle)
    {
        if (FixAnimator is not { } animator || !animator || GetEntity() is not { } entity)
        {
            return;
        }
        var old = animator.Controller;
        AssetManager.AssetOfControllerManager.SetController(animator, entity.FixModelID, isInBattle);
        // The new ones begin with whatever comes first, and an action that goes on isn't cast again.
        if (old != animator.Controller && animator.HasState(CurOutPutAction))
        {
            animator.Play(CurOutPutAction);
        }
    }

    protected virtual void BornAnimationEnd() => GetEntity()?.BornEnd();

    protected virtual void VictoryAnimationEnd() => GetEntity()?.VictoryEnd();

    protected virtual void DeadAnimationEnd()
    {
        GetEntity()?.DieEnd();
        DeadToDestroy();
    }

    private void SetCollider()
    {
        if (FixCharacterController is not { } body || !body)
        {
            return;
        }
        var helper = FixTransform.Find("ColliderHelper")?.SceneObject ?? new SceneObject("ColliderHelper");
        helper.Transform.SetParent(FixTransform, false);
        ActorCollider = XUtility.AddMissingComponent<ActorCollider>(helper);
        ActorCollider.SetCollider(this, body, (AvatarRow?.height_HP ?? 0) * 0.1f);
    }
}

/// <summary>An actor with the entity that owns it.</summary>
public abstract class ActorParentContainer<T> : ActorParent where T : EntityParent
{
    private T m_theEntity = null!;

    public T theEntity
    {
        get => m_theEntity;
        set
        {
            m_theEntity = value;
            ResetController();
            InitActionPriorityTable();
        }
    }

    public override EntityParent GetEntity() => theEntity;
}
