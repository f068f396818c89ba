namespace Game;

/// <summary>The banner of something finished. It goes when it has been shown.</summary>
public class FinishTipsUI : UIBase
{
    private const int FinishEffect = 206;
    private const int Depth = 3001;

    protected override void Start() => FXSpineManager.Instance.ReplaySpine(
        0, FinishEffect, Transform, prefabName, Depth, () => UIManagerControl.Instance.UnLoadUIPrefab(prefabName));
}
