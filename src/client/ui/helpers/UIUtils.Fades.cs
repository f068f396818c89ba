/*
 * Plays panel motions by putting a named controller on the node's Animator, and builds fades on
 * top of that. A fade registers its end step, adds a CanvasGroup and then plays; when the end
 * callback runs, EndFade stops the animator and fixes the alpha at 1 or 0. The end methods can
 * also be called directly to jump to the final state.
 */
namespace Game;

public static partial class UIUtils
{
    private const string FadeState = "animOfUI";

    /// <summary>Plays a panel's motion from its start.</summary>
    /// <param name="controller">has the one state "animOfUI"</param>
    public static void animPlay(SceneObject node, string controller)
    {
        var animator = SetController(node, controller);
        // A controller that can't be loaded leaves the earlier one in place, so this is null only
        // when the animator never had one.
        if (animator.Controller != null)
        {
            animator.Speed = 1;
            animator.Play(FadeState, 0);
        }
    }

    /// <summary>Starts a motion over, at the speed that it has.</summary>
    public static void animReset(SceneObject node, string controller)
    {
        var animator = SetController(node, controller);
        if (animator.Controller != null)
        {
            animator.Play(FadeState, 0);
        }
    }

    public static void animToFadeIn(SceneObject node) => Fade(node, "UI2Open_a", animToFadeInEnd);

    public static void animToFadeOut(SceneObject node) => Fade(node, "UI2Close_a", animToFadeOutEnd);

    public static void animToFadeInEnd(SceneObject node) => EndFade(node, 1);

    public static void animToFadeOutEnd(SceneObject node) => EndFade(node, 0);

    private static Animator SetController(SceneObject node, string controller)
    {
        var animator = XUtility.AddMissingComponent<Animator>(node);
        // Needed because EndFade disables the animator; without it a second motion on the same
        // node wouldn't run.
        animator.Enabled = true;
        if (ResourceManager.Instance.GetAsset2UIAnim(controller) is AnimationController found)
        {
            animator.Controller = found;
        }
        return animator;
    }

    private static void Fade(SceneObject node, string controller, Action<SceneObject> end)
    {
        // Assigned, not added: a fade-out begun during a fade-in replaces its end step.
        XUtility.AddMissingComponent<UIAnimatorEventReceiver>(node).CallBackOfEnd = () => end(node);
        XUtility.AddMissingComponent<CanvasGroup>(node);
        animPlay(node, controller);
    }

    private static void EndFade(SceneObject node, float alpha)
    {
        // The callback comes later, when the node may already be gone.
        if (node == null)
        {
            return;
        }
        if (node.GetComponent<Animator>() is { } animator)
        {
            // Stopped before the alpha is set, so that the motion can't write over it.
            animator.Enabled = false;
        }
        XUtility.AddMissingComponent<CanvasGroup>(node).Alpha = alpha;
    }
}
