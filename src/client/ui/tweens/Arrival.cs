using System.Collections;

namespace Game;

/// <summary>Lets a part of a view come in whenever it is shown: it fades in from a side, or grows. Parts in a row follow each other.</summary>
public class Arrival : Behaviour
{
    /// <summary>Where it comes from, seen from its place. Not for what a row, column or grid places.</summary>
    public Vector2 from;

    /// <summary>How large it is at first.</summary>
    public float size = 1;

    public float delay;
    public float time = 0.26f;

    /// <summary>Seconds that each one waits for the one before it in its row.</summary>
    public float step;

    /// <summary>Those far down a list, whom nobody sees yet, don't wait longer.</summary>
    private const int LastInRow = 12;

    private CanvasGroup group;
    private Vector2? place;

    protected override void OnEnable()
    {
        group = XUtility.AddMissingComponent<CanvasGroup>(SceneObject);
        place ??= ((RectTransform)Transform).AnchoredPosition;
        StartRoutine(Arrive());
    }

    /// <summary>Who is hidden on the way is whole at the next showing.</summary>
    protected override void OnDisable() => Show(1);

    /// <summary>A row that is being made takes its place in the list after this begins.</summary>
    private IEnumerator Arrive()
    {
        Show(0);
        yield return null;
        var wait = delay + step * Math.Min(Transform.SiblingIndex, LastInRow);
        for (var passed = -wait; passed < time; passed += FrameClock.DeltaTime)
        {
            Show(Ease.CubeOut(Math.Clamp(passed / time, 0, 1)));
            yield return null;
        }
        Show(1);
    }

    private void Show(float share)
    {
        group.Alpha = share;
        Transform.LocalScale = new Vector3(float.Lerp(size, 1, share));
        if (from != Vector2.Zero)
        {
            ((RectTransform)Transform).AnchoredPosition = place!.Value + from * (1 - share);
        }
    }
}
