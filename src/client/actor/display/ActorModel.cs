namespace XEngineActor;

/// <summary>
/// A model that belongs to no entity, shown in a view. It stays invisible until its first action really plays, so that
/// nobody sees the pose in which it was pooled.
/// </summary>
public class ActorModel : Actor
{
    private readonly List<Renderer> renderers = [];
    private EquipCustomization mEquipCustomizationer;
    private Animator mAnimator;
    private Vector3 _InitLocalPosition;
    private Action? m_uiDisplaySkillEnd;
    private string modelLayer = LayerSystem.Layers.CameraRange;

    /// <summary>Takes a crown as the views of roles show it.</summary>
    public bool m_bIsRoleShowModel { get; set; }

    public string CurActionName { get; private set; } = "";

    /// <summary>False while it waits for an action to play.</summary>
    public bool IsFirstPlayActionEnd { get; private set; } = true;

    public bool IsFirstSetActionEnd { get; private set; }

    public bool IsShowing { get; private set; } = true;

    public string ModelLayer
    {
        get => modelLayer;
        set
        {
            modelLayer = value;
            SetGameObjectLayer();
        }
    }

    public Vector3 InitLocalPosition
    {
        get => _InitLocalPosition;
        set
        {
            _InitLocalPosition = value;
            ResetPosition();
        }
    }

    public EquipCustomization EquipCustomizationer => mEquipCustomizationer ??= new EquipCustomization();

    public Animator GetAnimator()
    {
        if (!mAnimator && GetComponentInChildren<Animator>(true) is { } found)
        {
            mAnimator = found;
            AssetManager.AssetOfControllerManager.SetController(found, resGUID, EntityWorld.Instance.IsEntitySelfInBattle);
        }
        return mAnimator;
    }

    public void SetGameObjectLayer() => LayerSystem.SetGameObjectLayer(SceneObject, modelLayer, LayerSystem.IgnoreLayerType.None);

    public void ResetPosition() => Transform.LocalPosition = _InitLocalPosition;

    public void ShowSelf(bool isShow)
    {
        if (IsShowing == isShow)
        {
            return;
        }
        IsShowing = isShow;
        foreach (var renderer in renderers)
        {
            if (renderer)
            {
                renderer.Enabled = isShow;
            }
        }
    }

    /// <summary>The first action shows the model when it plays, every later one at once.</summary>
    public void PreciseSetAction(string actionName)
    {
        CurActionName = actionName;
        if (!IsFirstPlayActionEnd)
        {
            IsFirstPlayActionEnd = true;
            ShowSelf(true);
        }
        if (!IsFirstSetActionEnd)
        {
            IsFirstSetActionEnd = true;
            IsFirstPlayActionEnd = false;
            ShowSelf(false);
        }
        Play(actionName);
    }

    /// <summary>How it enters the view; it is idle afterwards.</summary>
    public void SetBornAction(string actionName)
    {
        CurActionName = actionName;
        IsFirstPlayActionEnd = false;
        Play(actionName);
    }

    /// <summary>One action from its beginning; it is idle afterwards.</summary>
    /// <param name="actionEnd">runs also when the model can't do that</param>
    public void PlayActionImmediate(string actionName, Action? actionEnd)
    {
        ResetPosition();
        m_uiDisplaySkillEnd = actionEnd;
        if (GetAnimator() is { } animator && animator.HasState(actionName))
        {
            PreciseSetAction(actionName);
        }
        else
        {
            DoUIDisplaySkillEnd();
        }
    }

    public void ChangeToIdle() => PreciseSetAction("idle");

    /// <param name="id">a row of the equipment</param>
    public void EquipOn(int id, int gogokNum)
    {
        TakeEquipment().EquipGogokNum = gogokNum;
        EquipCustomizationer.EquipOn(id);
    }

    public void EquipWingOn(int wingModelId) => TakeEquipment().EquipWingOn(wingModelId);

    /// <param name="iJobTypeID">the career, as for the next two</param>
    public void EquipHuangGuanOn(int modelId, int iJobTypeID) => TakeEquipment().EquipHuangGuanOn(modelId, iJobTypeID);

    public void EquipFaBaoOn(int modelId, int iJobTypeID) => TakeEquipment().EquipFaBaoOn(modelId, iJobTypeID);

    public void EquipGuangHuanOn(int modelId, int iJobTypeID) => TakeEquipment().EquipGuangHuanOn(modelId, iJobTypeID);

    /// <summary>A new part takes the model's layer.</summary>
    public void EquipSuccess() => SetGameObjectLayer();

    protected override void Awake()
    {
        renderers.AddRange(GetComponentsInChildren<Renderer>(true));
        ShowSelf(false);
        ResetPosition();
    }

    protected override void Update()
    {
        if (GetAnimator() is not { } animator)
        {
            return;
        }
        if (!IsFirstPlayActionEnd)
        {
            ShowSelf(animator.CurrentState.IsName(CurActionName));
        }
        if (animator.CurrentState is { Loop: false, NormalizedTime: >= 1 })
        {
            if (!CurActionName.StartsWith("die", StringComparison.Ordinal))
            {
                ChangeToIdle();
            }
            DoUIDisplaySkillEnd();
        }
    }

    protected override void OnDestroy()
    {
        mEquipCustomizationer?.Release();
        base.OnDestroy();
    }

    private EquipCustomization TakeEquipment()
    {
        EquipCustomizationer.ActorTarget = this;
        return EquipCustomizationer;
    }

    /// <summary>The next action may begin in it.</summary>
    private void DoUIDisplaySkillEnd()
    {
        var end = m_uiDisplaySkillEnd;
        m_uiDisplaySkillEnd = null;
        end?.Invoke();
    }

    private void Play(string actionName)
    {
        if (GetAnimator() is { } animator && animator.HasState(actionName))
        {
            animator.Play(actionName);
        }
    }
}
