namespace Game;

// The finger, which glides to the button that it points at and stays with it.
public partial class GuideUIView
{
    private const int Ring = 3201;
    private const int Hand = 3202;
    private const float FingerSpeed = 1020; // units a second

    /// <summary>Between the middle of the button and the bubble beside it; wide buttons need more.</summary>
    private static readonly Vector2 Distance = new(240, 96);

    /// <summary>Between the bubble's middle and the end of its tip.</summary>
    private const float ReachOfBubble = 175;

    /// <summary>From the middle of a bubble to the edge of the screen at least.</summary>
    private const float RoomOfBubble = 160;

    private RectTransform FingerUI, FingerUIPos;
    private Transform? m_targetToFinger;
    private int finger_fx1, finger_fx2;

    /// <summary>The words that come and go with the button.</summary>
    private SceneObject? speechOfFinger;

    /// <summary>The side of a bubble that follows the button; 0 for one with a place of its own.</summary>
    private int besideTarget;

    private bool isPointing;

    /// <param name="isLocked">nothing can be pressed until the finger is there</param>
    public void SetFingerUI(Transform widget, bool isLocked)
    {
        FingerUI.AnchoredPosition = Vector2.Zero;
        (m_targetToFinger, isPointing) = (widget, true);
        Guide.finger_move_lock = isLocked;
        finger_fx2 = FXSpineManager.Instance.ReplaySpine(finger_fx2, Hand, FingerUI, "", EffectDepth + 1);
    }

    /// <summary>The next words lie beside it, without a finger.</summary>
    public void SpeakOf(Transform widget) => m_targetToFinger = widget;

    private void InitFinger()
    {
        FingerUI = FindComponent<RectTransform>("FingerUI");
        FingerUIPos = FindComponent<RectTransform>("FingerUIPos");
    }

    private void HideFinger()
    {
        (m_targetToFinger, isPointing, speechOfFinger, besideTarget) = (null, false, null, 0);
        FXSpineManager.Instance.DeleteSpine(finger_fx1, true);
        FXSpineManager.Instance.DeleteSpine(finger_fx2, true);
        finger_fx1 = finger_fx2 = 0;
        Guide.finger_move_lock = false;
    }

    private void UpdateFinger()
    {
        if (m_targetToFinger is not { } target)
        {
            return;
        }
        var isThere = target && target.SceneObject.ActiveInHierarchy;
        FingerUI.SceneObject.SetActive(isThere);
        speechOfFinger?.SetActive(isThere);
        if (!isThere)
        {
            Guide.finger_move_lock = false;
            return;
        }
        FingerUIPos.Position = target is RectTransform rect ? rect.TransformPoint(new Vector3((new Vector2(0.5f) - rect.Pivot) * rect.Size, 0)) : target.Position;
        FingerUIPos.LocalPosition = FingerUIPos.LocalPosition with { Z = 0 };
        if (besideTarget > 0)
        {
            var width = (target as RectTransform)?.Size.X ?? 0;
            var place = FingerUIPos.AnchoredPosition + Distance with { X = Math.Max(Distance.X, width / 2 + ReachOfBubble) } * SideOf(besideTarget);
            var most = Math.Max(0, ((RectTransform)Pause).Size.X / 2 - RoomOfBubble);
            bubble.AnchoredPosition = place with { X = Math.Clamp(place.X, -most, most) };
        }
        if (!isPointing)
        {
            return;
        }
        var way = FingerUIPos.AnchoredPosition - FingerUI.AnchoredPosition;
        if (way.Length() > 1)
        {
            FingerUI.AnchoredPosition += way * Math.Min(1, FingerSpeed * FrameClock.UnscaledDeltaTime / way.Length());
        }
        else if (finger_fx1 == 0)
        {
            Guide.finger_move_lock = false;
            finger_fx1 = FXSpineManager.Instance.ReplaySpine(finger_fx1, Ring, FingerUI, "", EffectDepth);
        }
    }

    /// <summary>A bubble with its tip above lies below the button, and so on.</summary>
    private static Vector2 SideOf(int direction) => direction switch
    {
        1 => -Vector2.UnitY,
        2 => Vector2.UnitY,
        3 => Vector2.UnitX,
        _ => -Vector2.UnitX,
    };
}
