namespace Foundation.Core.Databinding;

/// <summary>On an object below a toggle that shows only while the toggle is on, or only while it is off.</summary>
public class ToggleBinderHideFlag : Behaviour
{
    public bool HideWhenOn;
}

/// <summary>
/// Keeps a switch of the model and its toggle in step. Toggles below a parent with a <see cref="ToggleGroup"/> exclude each other.
/// </summary>
public class ToggleBinder : BindingBase, IPointerClick
{
    [NotSaved] public Toggle Target;

    /// <summary>Hiding the toggle switches it off, in the model too.</summary>
    public bool OffWhenDisable = true;

    [NotSaved] public float ScaleOff = 1;
    public float ScaleOn = 1;
    public BindingInfo EnabledBinding = new();
    public BindingInfo ValueBinding = new();

    /// <summary>Asked every frame whether the toggle may be used; it answers in <see cref="m_isToggleLimit"/>.</summary>
    public Action<ToggleBinder> m_actionToggleLimit;

    [NotSaved] public bool m_isToggleLimit;

    private List<ToggleBinderHideFlag> myHideFlags;
    private bool isShowing;

    public override void InitBinding()
    {
        myHideFlags = GetComponentsInChildren<ToggleBinderHideFlag>(true);
        ScaleOff = Transform.LocalScale.X;
        ValueBinding.Action = UpdateValue;
        EnabledBinding.Action = UpdateState;
        Target = GetComponent<Toggle>()!;
        if (Target != null)
        {
            Target.ValueChanged += Call;
            JoinGroup();
        }
    }

    /// <summary>The toggle was switched: by its user, or by another one of its group.</summary>
    public void Call(bool value)
    {
        if (isShowing)
        {
            return;
        }
        if (UIStateSystem.IsEventSystemLock(false))
        {
            ReadAgain(ValueBinding);
            return;
        }
        SetValue(ValueBinding.MemberName, value);
        UpdateValue(value);
    }

    public void UpdateValue(object? value)
    {
        if (Target == null || value == null)
        {
            return;
        }
        var isOn = (bool)value;
        isShowing = true;
        try
        {
            Target.IsOn = isOn;
        }
        finally
        {
            isShowing = false;
        }
        if (Target.TargetGraphic is { } offPicture)
        {
            offPicture.Enabled = !isOn;
        }
        SetFlags(isOn);
        var scale = isOn ? ScaleOn : ScaleOff;
        Transform.LocalScale = new Vector3(scale, scale, 1);
    }

    public void UpdateState(object? value)
    {
        if (Target != null && value != null)
        {
            Target.Interactable = (bool)value;
        }
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (Target is { IsOn: true } && !UIStateSystem.IsEventSystemLock(false))
        {
            Sound();
        }
    }

    /// <summary>The game's own kind of toggle sounds by itself.</summary>
    public void Sound()
    {
        if (Target.GetType() == typeof(Toggle))
        {
            SoundManager.PlayUI(SceneObject);
        }
    }

    /// <summary>A copy of a list stands in its place only now.</summary>
    protected override void Start()
    {
        if (Target != null)
        {
            JoinGroup();
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (Target != null)
        {
            SetFlags(Target.IsOn);
        }
    }

    /// <summary>Stays bound, so that the model hears of the switch.</summary>
    protected override void OnDisable()
    {
        if (OffWhenDisable && Target != null)
        {
            Target.IsOn = false;
        }
    }

    protected override void Update()
    {
        if (m_actionToggleLimit == null || Target == null)
        {
            return;
        }
        m_actionToggleLimit(this);
        Target.Interactable = !m_isToggleLimit;
        if (Transform.ChildCount > 0 && Transform.GetChild(0).GetComponent<Button>() is { } cover)
        {
            cover.Enabled = m_isToggleLimit;
        }
    }

    /// <summary>Rows of a scroll view have its group.</summary>
    private void JoinGroup() => Target.Group = Transform.Parent?.GetComponent<ToggleGroup>() ?? Transform.Parent?.GetComponentInParent<ScrollView>()?.GetComponent<ToggleGroup>();

    private void SetFlags(bool isOn)
    {
        foreach (var flag in myHideFlags)
        {
            var isShown = isOn != flag.HideWhenOn;
            flag.SceneObject.SetActive(isShown);
            if (isShown)
            {
                flag.GetComponentsInChildren<Image>(true).ForEach(static image => image.Enabled = true);
            }
        }
    }
}
