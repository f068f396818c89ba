namespace Game;

/// <summary>Sits on the button that a step points at, and tells the guide when it is pressed. The button does its own work as well.</summary>
public class GuideFocusWidget : Behaviour
{
    /// <summary>The one that the step points at. Others stay on their buttons, but sleep, also when their window comes back.</summary>
    private static GuideFocusWidget? current;

    private bool isLifted;

    /// <param name="isLifted">over the mask of the guide</param>
    public static void Focus(SceneObject widget, bool isLifted)
    {
        Release();
        var focus = XUtility.AddMissingComponent<GuideFocusWidget>(widget);
        focus.Enabled = false;
        (focus.isLifted, current) = (isLifted, focus);
        focus.Enabled = true;
    }

    /// <summary>In a fight that stands still for a step only its own key does something, once the finger is there.</summary>
    public static bool LetsPress(int index) => !GuideManager.Instance.instance_time_lock
        || (!GuideManager.Instance.finger_move_lock && current && current.GetComponent<SkillButton>()?.KeyIndex == index);

    /// <summary>The step is over, whether its button was pressed or not.</summary>
    public static void Release()
    {
        var last = current;
        current = null;
        if (last)
        {
            last.Enabled = false;
            last.GetComponent<DepthOfGuide>()?.GuideOff();
        }
    }

    protected override void OnEnable()
    {
        if (current != this)
        {
            return;
        }
        if (isLifted)
        {
            XUtility.AddMissingComponent<DepthOfGuide>(SceneObject).GuideOn();
        }
        Hook(true);
        EventDispatcher.AddListener<bool>(GuideManager.EventNames.PauseGuideSystem, PauseGuideSystem);
    }

    protected override void OnDisable()
    {
        Hook(false);
        EventDispatcher.RemoveListener<bool>(GuideManager.EventNames.PauseGuideSystem, PauseGuideSystem);
    }

    /// <summary>Beside the handler that the widget has already: one that does nothing can't be pressed.</summary>
    private void Hook(bool isOn)
    {
        if (GetComponent<SkillButton>() is { } skill)
        {
            Hook(skill, isOn);
        }
        else if (GetComponent<EventTriggerListener>() is { } listener)
        {
            Hook(listener, isOn);
        }
        else if (GetComponent<ButtonCustom>() is { onClickCustom: not null } custom)
        {
            custom.onClickCustom = (isOn ? custom.onClickCustom + OnPressed : custom.onClickCustom - OnPressed)!;
        }
        else if (GetComponent<ButtonCustom_Scale>() is { onClickCustom: not null } scaled)
        {
            scaled.onClickCustom = (isOn ? scaled.onClickCustom + OnPressed : scaled.onClickCustom - OnPressed)!;
        }
        else if (GetComponent<Button>() is { } button)
        {
            button.Clicked = isOn ? button.Clicked + TriggerFocusWidget : button.Clicked - TriggerFocusWidget;
        }
        else if (GetComponent<Toggle>() is { } toggle)
        {
            toggle.ValueChanged = isOn ? toggle.ValueChanged + OnToggleValueChange : toggle.ValueChanged - OnToggleValueChange;
        }
    }

    private void Hook(EventTriggerListener listener, bool isOn)
    {
        if (!isOn)
        {
            listener.onClick = (listener.onClick - OnPressed)!;
            listener.onUp = (listener.onUp - OnPressed)!;
            listener.onDown = (listener.onDown - OnPressed)!;
        }
        else if (listener.onClick != null)
        {
            listener.onClick += OnPressed;
        }
        else if (listener.onUp != null)
        {
            listener.onUp += OnPressed;
        }
        else if (listener.onDown != null)
        {
            listener.onDown += OnPressed;
        }
    }

    /// <summary>A skill is used when the finger goes down, and rests when it is let go: that is no click any more.</summary>
    private void Hook(SkillButton skill, bool isOn)
    {
        if (isOn)
        {
            skill.onClickEventData += OnReleased;
            EventDispatcher.AddListener<int, bool>(XInputManagerEvent.PressSkillKey, OnSkillUsed);
        }
        else
        {
            skill.onClickEventData = (skill.onClickEventData - OnReleased)!;
            EventDispatcher.RemoveListener<int, bool>(XInputManagerEvent.PressSkillKey, OnSkillUsed);
        }
    }

    private void OnPressed(SceneObject go) => TriggerFocusWidget();

    private void OnReleased(PointerEvent e) => TriggerFocusWidget();

    /// <summary>By its key; a finger on the button is answered when it is lifted.</summary>
    private void OnSkillUsed(int index, bool isAgain)
    {
        if (GetComponent<SkillButton>() is { } skill && skill.KeyIndex == index && !skill.IsPressed)
        {
            TriggerFocusWidget();
        }
    }

    private void OnToggleValueChange(bool value) => TriggerFocusWidget();

    private void TriggerFocusWidget()
    {
        if (!GuideManager.Instance.finger_move_lock)
        {
            Release();
            if (!InstanceManager.IsActorAnimatorOn)
            {
                InstanceManager.IsActorAnimatorOn = true; // a skill that was asked for is seen, also when the next step holds the fight again
            }
            EventDispatcher.Broadcast(GuideManager.EventNames.ResetGuideUI);
            EventDispatcher.Broadcast(GuideManager.EventNames.TriggerFocusWidget);
        }
    }

    private void PauseGuideSystem(bool isPause) => GetComponent<DepthOfGuide>()?.PauseGuideSystem(isPause);
}
