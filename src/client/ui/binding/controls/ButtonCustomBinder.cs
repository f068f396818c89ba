namespace Foundation.Core.Databinding;

/// <summary>A button that acts otherwise when it is held: half a second calls the one method, and letting go the other.</summary>
public class ButtonCustomBinder : ButtonBinder
{
    private const float DOWN_TIME = 0.5f;

    /// <summary>Calls on every frame while it is held on.</summary>
    public bool IsDownSuccession;

    /// <summary>Gets the button's object.</summary>
    public BindingInfo OnDownBinding = new();

    public BindingInfo OnUpBinding = new();

    private bool isDownState;
    private bool isDowned;
    private float downTime;

    public void OnButtonDown()
    {
        if (Button is { IsInteractable: true })
        {
            ResetDown(true);
        }
    }

    public void OnButtonUp()
    {
        if (!isDowned && Button is { IsInteractable: true })
        {
            DoClick();
        }
        ResetDown(false);
    }

    public void DoClick() => Call();

    public void DoDown() => SetValue(OnDownBinding.MemberName, SceneObject);

    public void DoUp() => SetValue(OnUpBinding.MemberName, GetArgument());

    /// <summary>Whoever heard that it is held hears of the end, whatever ends it.</summary>
    public void ResetDown(bool down)
    {
        var wasHeld = isDowned;
        isDownState = down;
        isDowned = false;
        downTime = 0;
        if (wasHeld)
        {
            DoUp();
        }
    }

    public bool IsCanDown() => !isDowned || IsDownSuccession;

    protected override void ListenToButton()
    {
        var listener = EventTriggerListener.Get(SceneObject);
        listener.onPointerDown += _ => OnButtonDown();
        listener.onPointerUp += OnPointerUp;
    }

    protected override void OnDisable()
    {
        ResetDown(false);
        base.OnDisable();
    }

    protected override void Update()
    {
        if (EventSystem.Current?.Selected == null)
        {
            ResetDown(false);
            return;
        }
        if (!isDownState || (Input.TouchCount == 0 && !Input.GetMouseButton(0)))
        {
            return;
        }
        downTime += FrameClock.DeltaTime;
        if (downTime >= DOWN_TIME && IsCanDown())
        {
            DoDown();
            isDowned = true;
        }
    }

    /// <summary>A press that became the drag of a list around the button is no click.</summary>
    private void OnPointerUp(PointerEvent e)
    {
        if (e.IsDragging && !isDowned)
        {
            ResetDown(false);
        }
        else
        {
            OnButtonUp();
        }
    }
}
