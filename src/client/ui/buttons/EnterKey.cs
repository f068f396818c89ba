namespace Game;

/// <summary>Lets the Enter key press the button that it belongs to, as long as nothing lies over it.</summary>
public class EnterKey : Behaviour
{
    protected override void Update()
    {
        if ((Input.GetKeyDown(Key.Enter) || Input.GetKeyDown(Key.KeypadEnter)) && IsWithinReach())
        {
            GetComponent<ButtonCustom>()!.OnPointerClick(new PointerEvent());
        }
    }

    private bool IsWithinReach()
    {
        var place = (RectTransform)Transform;
        var middle = place.TransformPoint(new Vector3(place.Rect.Center, 0));
        var point = ScreenPoints.FromWorld(GetComponentInParent<Canvas>()?.Root.WorldCamera, middle);
        return EventSystem.FindHandler<IPointerClick>(EventSystem.FindHit(point)) == SceneObject;
    }
}
