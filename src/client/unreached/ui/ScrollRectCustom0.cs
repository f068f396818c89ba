namespace Game;

/// <summary>Beside a scroll view that lies within another one.</summary>
public class ScrollRectHelper : Behaviour
{
    public ScrollView parentScroll;

    /// <summary>The inner view scrolls up and down.</summary>
    public bool isVertical;
}

/// <summary>A scroll view that leaves drags across its direction to the one around it.</summary>
public class ScrollRectCustom0 : ScrollView
{
    private ScrollRectHelper scrollHelper;

    /// <summary>The drag under way moves this view.</summary>
    private bool isSelf;

    public override void OnPrepareDrag(PointerEvent e)
    {
        base.OnPrepareDrag(e);
        scrollHelper.parentScroll.OnPrepareDrag(e);
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        var way = Vector2.Abs(e.Position - e.PressPosition);
        isSelf = scrollHelper.isVertical ? way.Y > way.X : way.X > way.Y;
        if (isSelf)
        {
            base.OnBeginDrag(e);
        }
        else
        {
            scrollHelper.parentScroll.OnBeginDrag(e);
        }
    }

    public override void OnDrag(PointerEvent e)
    {
        if (isSelf)
        {
            base.OnDrag(e);
        }
        else
        {
            scrollHelper.parentScroll.OnDrag(e);
        }
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (isSelf)
        {
            base.OnEndDrag(e);
        }
        else
        {
            scrollHelper.parentScroll.OnEndDrag(e);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        scrollHelper = GetComponent<ScrollRectHelper>()!;
    }
}
