using Package;

namespace Game;

/// <summary>A block of the ball.</summary>
public class BallElementItem : Behaviour
{
    private const float PressedSize = 0.9f;
    private const float PressTime = 0.1f;

    private bool animating;

    /// <summary>The player's figure stands here.</summary>
    public bool isActor { get; set; }

    /// <summary>As it was shown last; null while it is unknown.</summary>
    public BlockInfo? blockInfo { get; set; }

    /// <summary>What stands on it, and the name of that model.</summary>
    public SceneObject? gameObjectBlockInfo { get; set; }

    public string model { get; set; } = "";

    /// <summary>It gives way to a press.</summary>
    public void DoOnClickAnimation()
    {
        if (animating || GetComponent<BaseTweenScale>() is not { } tween)
        {
            return;
        }
        animating = true;
        tween.ChangeScaleTo(new Vector3(PressedSize), PressTime, () => tween.ChangeScaleTo(Vector3.One, PressTime, () => animating = false));
    }
}
