namespace Game;

/// <summary>A new level of the arena's ladder.</summary>
public class PVPUpUIView : UIBase<PVPUpUIView>
{
    private const int ReachedText = 503010;

    // Effects and their depths.
    private const int Behind = 3101;
    private const int InFront = 3102;
    private const int Flash = 3103;
    private const int Burst = 3104;
    private const int DepthBehind = 15999;
    private const int DepthInFront = 16001;
    private const int DepthOfBurst = 16005;

    /// <summary>Milliseconds.</summary>
    private const uint LongestFlash = 500;

    private int fx_1;
    private int fx_2;
    private int fx_loop_1;
    private int fx_loop_2;

    protected override void UpdateDataUI()
    {
        var score = PVPManager.Instance.PVPData?.score ?? 0;
        ResourceManager.SetIconSprite(FindComponent<Image>("IntegralIcon"), PVPManager.Instance.GetIntegralByScore(score, true));
        SetText("Desc", Words.Of(ReachedText, PVPManager.Instance.GetIntegralLevelName(score)));
        fx_1 = PlayThen(Flash, FindTransform("SpineRoot"), DepthOfBurst, LongestFlash, FXSpine2);
    }

    protected override void OnDisable()
    {
        foreach (var effect in (ReadOnlySpan<int>)[fx_1, fx_2, fx_loop_1, fx_loop_2])
        {
            FXSpineManager.Instance.DeleteSpine(effect, true);
        }
        UIQueueManager.Instance.GoOn();
        base.OnDisable();
    }

    private void FXSpine2()
    {
        var root = FindTransform("FXSpine2Root");
        var effects = FXSpineManager.Instance;
        fx_2 = effects.PlaySpine(Burst, root, prefabName, DepthOfBurst);
        fx_loop_1 = effects.ReplaySpine(fx_loop_1, Behind, root, prefabName, DepthBehind);
        fx_loop_2 = effects.ReplaySpine(fx_loop_2, InFront, root, prefabName, DepthInFront);
    }
}
