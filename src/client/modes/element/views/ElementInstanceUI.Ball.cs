namespace Game;

/// <summary>
/// How the ball turns. The place where it was taken hold of follows the pointer; let go it turns on for a while, the longer
/// the faster the pointer was.
/// </summary>
public partial class ElementInstanceUI
{
    /// <summary>Where the block of the figure comes to, from the middle of the picture.</summary>
    private static readonly Vector2 PlaceOfFigure = new(275, 0);

    private const float TapReach = 10; // pixels
    private const float speedDelta = 0.8f;
    private const float scrollSpeed = 0.05f; // of the way, a frame

    private RawImage RawImageElementBall;

    private DragState dragState = DragState.End;
    private Vector2 onPointerDownPlace;
    private Vector2 lastDragPos;

    /// <summary>Where the ball was held, seen from its middle, and how it stood then.</summary>
    private Vector3 heldAt;
    private Quaternion OriginalQuaternion;

    // The ball before and after the last step of a drag.
    private Quaternion lastQuaterion;
    private Quaternion currentQuaterion;

    // It turns on by itself: by the last step again and again, less and less of it.
    private bool continueRotate;
    private Quaternion quaternionDir = Quaternion.Identity;
    private float percent = 1;
    private float slowSpeed;

    // It turns to the figure.
    private bool isScrollTo;
    private Quaternion scrollOriginDir;
    private Quaternion scrollTargetDir;
    private float scrollPercent;

    private enum DragState
    {
        Begin = 0,
        Dragging = 1,
        End = 2,

        /// <summary>The pointer has left the ball and may come back.</summary>
        ContinueDrag = 3,
    }

    /// <param name="isQuick">at once</param>
    public void ShowActorPostion(bool isQuick)
    {
        continueRotate = false;
        if (BallElement.Instance is not { } ball
            || !Hits(PlaceOfFigure, out var place)
            || ball.Find(Manager.m_elementCopyLoginPush!.lastBlock) is not { } block)
        {
            return;
        }
        var middle = ball.Transform.Position;
        (scrollOriginDir, scrollPercent) = (ball.Rotation, 0);
        scrollTargetDir = Rotations.Between(block.Transform.Position - middle, place - middle) * ball.Rotation;
        isScrollTo = !isQuick;
        if (isQuick)
        {
            ball.Rotation = scrollTargetDir;
        }
    }

    protected override void Update()
    {
        if (BallElement.Instance is not { } ball)
        {
            return;
        }
        if (isScrollTo)
        {
            scrollPercent += scrollSpeed;
            ball.Rotation = Quaternion.Lerp(scrollOriginDir, scrollTargetDir, Math.Min(1, scrollPercent));
            isScrollTo = scrollPercent <= 1;
        }
        else if (continueRotate && percent > 0)
        {
            percent -= slowSpeed;
            ball.Rotation = Quaternion.Lerp(ball.Rotation, ball.Rotation * quaternionDir, Math.Max(0, percent));
        }
    }

    private void InitBall()
    {
        RawImageElementBall = FindComponent<RawImage>("RawImageElementBall");
        RTManager.Instance.SetModelRawImage1(RawImageElementBall, false);
        var touch = EventTriggerListener.Get(FindTransform("TouchPlace").SceneObject);
        touch.onPointerDown = Unless(e => onPointerDownPlace = e.Position);
        touch.onBeginDrag = Unless(e => BeginDrag(e.PressPosition)); // it becomes a drag some pixels later
        touch.onDrag = Unless(OnDragImageTouchPlace);
        touch.onEndDrag = Unless(OnEndDragTouchPlace);
        touch.onPointerUp = Unless(OnPointerUp);

        // While the figure walks nothing counts.
        static EventTriggerListener.VoidDelegateData Unless(Action<PointerEvent> act) => e =>
        {
            if (!Manager.m_isActorMoving)
            {
                act(e);
            }
        };
    }

    private static void ShowBall()
    {
        ModelDisplayManager.Instance.ShowElementBall(true); // before the camera looks for its place beside it
        EventDispatcher.Broadcast(RTManager.EventNames.ENABLE_PROJECTION_TYPE, true, RTManager.RtType.ElementBall);
    }

    private void HideBall()
    {
        (dragState, continueRotate, isScrollTo) = (DragState.End, false, false);
        EventDispatcher.Broadcast(RTManager.EventNames.ENABLE_PROJECTION_TYPE, false, RTManager.RtType.ElementBall);
    }

    private void BeginDrag(Vector2 pointer)
    {
        lastDragPos = pointer;
        (continueRotate, isScrollTo, percent) = (false, false, 1);
        if (BallElement.Instance is { } ball && IsOnBall(pointer, out var place))
        {
            lastQuaterion = currentQuaterion = OriginalQuaternion = ball.Rotation;
            heldAt = place - ball.Transform.Position;
            dragState = DragState.Begin;
        }
    }

    private void OnDragImageTouchPlace(PointerEvent e)
    {
        if (dragState == DragState.End || BallElement.Instance is not { } ball)
        {
            return;
        }
        if (dragState == DragState.ContinueDrag)
        {
            BeginDrag(e.Position);
            return;
        }
        lastDragPos = e.Position;
        if (!IsOnBall(e.Position, out var place))
        {
            dragState = DragState.ContinueDrag;
            return;
        }
        dragState = DragState.Dragging;
        lastQuaterion = ball.Rotation;
        ball.Rotation = Rotations.Between(heldAt, place - ball.Transform.Position) * OriginalQuaternion;
        currentQuaterion = ball.Rotation;
    }

    private void OnEndDragTouchPlace(PointerEvent e)
    {
        if (dragState == DragState.End)
        {
            return;
        }
        dragState = DragState.End;
        slowSpeed = Math.Min(speedDelta, speedDelta / Vector2.Distance(lastDragPos, e.Position));
        quaternionDir = Quaternion.Inverse(lastQuaterion) * currentQuaterion;
        continueRotate = true;
    }

    private void OnPointerUp(PointerEvent e)
    {
        if (Vector2.Distance(e.Position, onPointerDownPlace) <= TapReach && BallElement.Instance is { } ball && IsOnBall(e.Position, out var place))
        {
            var item = ball.FindAt(place);
            item.DoOnClickAnimation();
            Enter(item);
        }
    }

    private bool IsOnBall(Vector2 pointer, out Vector3 place)
    {
        place = default;
        return RawImageElementBall.RectTransform.TryGetLocalPoint(pointer, CamerasMgr.CameraUI, out var local) && Hits(local, out place);
    }

    /// <param name="point">from the middle of the picture, which has the texture's pixels for units</param>
    private static bool Hits(Vector2 point, out Vector3 place)
    {
        var camera = CamerasMgr.Camera2RTCommon;
        var ray = camera.ScreenPointToRay(new Vector2(camera.PixelWidth, camera.PixelHeight) / 2 + point);
        var isHit = Physics.Raycast(ray.Origin, ray.Direction, float.PositiveInfinity, out var hit, LayerSystem.GetMask(LayerSystem.Layers.BallItem));
        place = hit.Point;
        return isHit;
    }
}
