namespace Game;

/// <summary>Sits on the button that a step points at, and tells the guide when it is pressed. The button does its own work as well.</summary>
public class GuideFocusWidget : Behaviour
{
    private bool isLifted;

    /// <param name="isLifted">over the mask of the guide</param>
    public static void Focus(SceneObject widget, bool isLifted)
    {
        var focus = XUtility.AddMissingComponent<GuideFocusWidget>(widget);
        focus.Enabled = false;
        focus.isLifted = isLifted;
        focus.Enabled = true;
    }

    protected override void OnEnable()
    {
        if (isLifted)
        {
            XUtility.AddMissingComponent<DepthOfGuide>(SceneObject).GuideOn();
        }
        Hook(true);
        EventDispatcher.AddListener(GuideManager.EventNames.BroadOfEndGuide, StopGuide);
        EventDispatcher.AddListener<bool>(GuideManager.EventNames.PauseGuideSystem, PauseGuideSystem);
    }

    protected override void OnDisable()
    {
        Hook(false);
        EventDispatcher.RemoveListener(GuideManager.EventNames.BroadOfEndGuide, StopGuide);
        EventDispatcher.RemoveListener<bool>(GuideManager.EventNames.PauseGuideSystem, PauseGuideSystem);
    }

    /// <summary>Beside the handler that the widget has already: one that does nothing can't be pressed.</summary>
    private void Hook(bool isOn)
    {
        if (GetComponent<EventTriggerListener>() is { } listener)
        {
            if (isOn && listener.onClick != null)
            {
                listener.onClick += OnPressed;
            }
            else if (isOn && listener.onUp != null)
            {
                listener.onUp += OnPressed;
            }
            else if (isOn && listener.onDown != null)
            {
                listener.onDown += OnPressed;
            }
            else if (!isOn)
            {
                listener.onClick = (listener.onClick - OnPressed)!;
                listener.onUp = (listener.onUp - OnPressed)!;
                listener.onDown = (listener.onDown - OnPressed)!;
            }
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

    private void OnPressed(SceneObject go) => TriggerFocusWidget();

    private void OnToggleValueChange(bool value) => TriggerFocusWidget();

    private void TriggerFocusWidget()
    {
        if (!GuideManager.Instance.finger_move_lock)
        {
            Enabled = false;
            RemoveFocus();
            EventDispatcher.Broadcast(GuideManager.EventNames.TriggerFocusWidget);
        }
    }

    private void StopGuide()
    {
        if (Enabled)
        {
            Enabled = false;
            RemoveFocus();
        }
    }

    private void RemoveFocus()
    {
        EventDispatcher.Broadcast(GuideManager.EventNames.ResetGuideUI);
        GetComponent<DepthOfGuide>()?.GuideOff();
    }

    private void PauseGuideSystem(bool isPause) => GetComponent<DepthOfGuide>()?.PauseGuideSystem(isPause);
}
