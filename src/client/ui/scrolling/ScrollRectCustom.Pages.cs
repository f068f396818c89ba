namespace Game;

public partial class ScrollRectCustom
{
    /// <summary>How near the end hides the arrow that leads there.</summary>
    private const float EndRange = 10;

    [Saved] private Transform _Arrow2First;
    [Saved] private Transform _Arrow2Last;

    /// <summary>The content's first place: page 0.</summary>
    private Vector2 srcPoint;

    private int _CurrentPageIndex;

    /// <summary>Arrows and the listener have to be told of the page.</summary>
    private bool isPageDue;

    /// <summary>Shows while there is something before what is in view. Moving on a click is the view's part.</summary>
    public Transform Arrow2First
    {
        get => _Arrow2First;
        set => SetArrow(ref _Arrow2First, value);
    }

    public Transform Arrow2Last
    {
        get => _Arrow2Last;
        set => SetArrow(ref _Arrow2Last, value);
    }

    public int CurrentPageIndex
    {
        get => _CurrentPageIndex;
        set
        {
            _CurrentPageIndex = Math.Clamp(value, 0, Math.Max(GetPageNum() - 1, 0));
            isPageDue = true;
        }
    }

    public bool IsOnPositionFirst() => IsScrolling && Scrolled <= ErrorRange;

    public bool IsOnPositionLast() => IsScrolling && Scrolled >= MaxScrolled - EndRange;

    public void Move2Next() => MoveBy(1);

    public void Move2Previous() => MoveBy(-1);

    /// <param name="bRightNow">at once, without gliding there</param>
    public void Move2First(bool bRightNow) => MoveTo(0, bRightNow);

    public void Move2Last(bool bRightNow) => MoveTo(float.MaxValue, bRightNow);

    public void Move2Index(int index, bool bRightNow) => MoveTo(GetMinSpacing() * index, bRightNow);

    /// <summary>In the page mode only; a page beyond the last is the last.</summary>
    public void Move2Page(int pageIndex, bool bRightNow)
    {
        if (m_MovePage)
        {
            MoveTo(GetMinSpacing() * Math.Clamp(pageIndex, 0, Math.Max(GetPageNum() - 1, 0)), bRightNow);
        }
    }

    private void SetArrow(ref Transform arrow, Transform value)
    {
        arrow = value;
        if (value != null)
        {
            EventTriggerListener.Get(value.SceneObject).onClick += OnClickArrow;
        }
    }

    private void OnClickArrow(SceneObject go) => isPageDue = true;

    private void MoveBy(int steps)
    {
        var step = GetMinSpacing();
        if (step > 0)
        {
            MoveTo(step * (MathF.Round(Scrolled / step) + steps), false);
        }
    }

    private void MoveTo(float place, bool bRightNow)
    {
        if (!IsScrolling)
        {
            return;
        }
        if (bRightNow)
        {
            Velocity = Vector2.Zero;
            StopShifting();
            Scrolled = Aim(place);
        }
        else
        {
            GlideTo(place);
        }
    }

    private void GlideTo(float place)
    {
        Velocity = Vector2.Zero;
        glideTarget = Aim(place);
        glideSpeed = (glideTarget - Scrolled) / GlideSeconds;
        IsShifting = true;
    }

    /// <summary>The place within the content, whose page becomes the current one.</summary>
    private float Aim(float place)
    {
        place = Math.Clamp(place, 0, MaxScrolled);
        if (m_MovePage)
        {
            CurrentPageIndex = (int)MathF.Round(place / GetMinSpacing());
        }
        return place;
    }

    private void ReportPage()
    {
        if (!isPageDue)
        {
            return;
        }
        if (_Arrow2First != null)
        {
            _Arrow2First.SceneObject.SetActive(!IsOnPositionFirst());
        }
        if (_Arrow2Last != null)
        {
            _Arrow2Last.SceneObject.SetActive(!IsOnPositionLast());
        }
        if (OnPageChanged != null)
        {
            isPageDue = false;
            OnPageChanged(_CurrentPageIndex);
        }
    }
}
