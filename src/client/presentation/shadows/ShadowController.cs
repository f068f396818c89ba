namespace Game;

/// <summary>Which of the two kinds of shadows the figures throw.</summary>
public static partial class ShadowController
{
    public static bool IsRealTimeShadowOn { get; set; }

    public static void RefreshShadows() => IsRealTimeShadowOn = GameLevelManager.IsRealTimeShadowOn();

    /// <summary>Under the feet of an actor, in the size of its model.</summary>
    public static void ShowShadow(long uuid, ActorParent actorParent, bool bHideShadow, int modelId) =>
        ShowShadow(uuid, actorParent.FixTransform, bHideShadow, modelId);

    public static void ShowShadow(long uuid, Transform actorTarget, bool bHideShadow, int modelId)
    {
        var (scaleX, scaleZ) = DataReader<GameData.AvatarModel>.Get(modelId) is { } row ? (row.projectorScaleX, row.projectorScaleZ) : (1, 1);
        var isOff = BillboardManager.Instance.IsBillboardInfoOff(uuid, BillboardManager.BillboardInfoOffOption.Shadow);
        ShadowSlicePlaneMgr.ShowShadowSlicePlane(actorTarget, bHideShadow || isOff, scaleX, scaleZ);
    }
}
