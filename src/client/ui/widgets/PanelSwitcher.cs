namespace Game;

/// <summary>Opens and closes panels within a view with one of eight motions.</summary>
public class PanelSwitcher : Behaviour
{
    /// <summary>By their number, from 1.</summary>
    private static readonly string[] Motions =
    [
        "UI2VerticalOpen", "UI2VerticalClose", "UI2HorizonalVerticalOpen", "UI2HorizonalVerticalClose",
        "UI2VerticalOpen_a", "UI2VerticalClose_a", "UI2HorizonalVerticalOpen_a", "UI2HorizonalVerticalClose_a",
    ];

    public Action AnimCallBack;

    /// <param name="callback">runs at the end of the motion</param>
    public static void DoAnim(Transform root, int animId, Action callback)
    {
        if (animId < 1 || animId > Motions.Length)
        {
            return;
        }
        XUtility.AddMissingComponent<PanelSwitcher>(root.SceneObject).AnimCallBack = callback;
        var motion = Motions[animId - 1];
        if (motion.EndsWith("_a", StringComparison.Ordinal))
        {
            XUtility.AddMissingComponent<CanvasGroup>(root.SceneObject);
        }
        UIUtils.animPlay(root.SceneObject, motion);
    }

    /// <summary>Called by the motions.</summary>
    public void EventEnd() => AnimCallBack?.Invoke();
}
