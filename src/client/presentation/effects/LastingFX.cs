using System.Collections;

namespace Game;

/// <summary>Plays an effect that goes on for as long as its part of a view is shown.</summary>
public class LastingFX : Behaviour
{
    /// <summary>A row of the table.</summary>
    public int effect;

    public float scale = 1;

    private int uid;

    /// <summary>Another one from now on.</summary>
    public void Change(int other)
    {
        if (effect == other)
        {
            return;
        }
        effect = other;
        if (IsActiveAndEnabled)
        {
            StartRoutine(Play());
        }
    }

    protected override void OnEnable() => StartRoutine(Play());

    protected override void OnDisable()
    {
        FXSpineManager.Instance.DeleteSpine(uid, false);
        uid = 0;
    }

    /// <summary>A row that is being made takes its place in its view after this begins.</summary>
    private IEnumerator Play()
    {
        yield return null;
        OnDisable(); // who has changed it in its first frame has begun twice
        if (FindView() is { } view)
        {
            var isInList = GetComponentInParent<ClipArea>() != null;
            uid = FXSpineManager.Instance.PlaySpine(effect, Transform, view.prefabName, view.uiDepth + 1, xScale: scale, yScale: scale, stencilMask: isInList);
        }
    }

    /// <summary>Pages show their effects with the window around them.</summary>
    private UIBase? FindView()
    {
        UIBase? view = null;
        for (var part = Transform; part != null; part = part.Parent)
        {
            view = part.GetComponent<UIBase>() ?? view;
        }
        return view;
    }
}
