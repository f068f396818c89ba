namespace Game;

// The key that leads back, for players with a keyboard.
public partial class UIManagerControl
{
    /// <summary>Of a message that can't be pressed away.</summary>
    private const string OnlyWayOn = "BtnConfirm";

    private static readonly string[] WaysBack = ["BtnClose", "BtnBack"];

    /// <summary>Presses what closes the foremost window: its cross, its arrow or its only way on, or beside it. Only what the player could press himself.</summary>
    public void GoBack()
    {
        if (IsFakeHideAllUI)
        {
            return;
        }
        if (FindWayBack() is { } button)
        {
            button.OnPointerClick(new PointerEvent());
        }
        else if (EventSystem.FindHit(Vector2.One)?.GetComponentInParent<UIBase>() is { isMask: true, isClick: true } view)
        {
            view.OnClickMask(view.SceneObject);
        }
    }

    private ButtonCustom? FindWayBack()
    {
        foreach (var view in listBaseUI)
        {
            if (view == null || !view.isVisible || !view.SceneObject.ActiveInHierarchy || view.prefabName is "TownUI" or "BattleUI")
            {
                continue;
            }
            foreach (var button in view.SceneObject.GetComponentsInChildren<ButtonCustom>())
            {
                if (LeadsBack(button, view) && IsWithinReach(button))
                {
                    return button;
                }
            }
        }
        return null;
    }

    private static bool LeadsBack(ButtonCustom button, UIBase view) =>
        button.SceneObject.Name == view.ButtonCloseName || WaysBack.Contains(button.SceneObject.Name) || button.GetComponent<EscapeKey>() != null
        || (button.SceneObject.Name == OnlyWayOn && view is { isMask: true, isClick: false });

    private static bool IsWithinReach(ButtonCustom button)
    {
        var rect = (RectTransform)button.Transform;
        var point = ScreenPoints.FromWorld(button.GetComponentInParent<Canvas>()?.Root.WorldCamera, rect.TransformPoint(new Vector3(rect.Rect.Center, 0)));
        return EventSystem.FindHit(point)?.Transform.IsChildOf(rect) == true;
    }
}
