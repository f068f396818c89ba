namespace Game;

/// <summary>Which of the two kinds of shadows the figures throw: a flat disc, or at the highest quality their own shape.</summary>
public static class ShadowController
{
    /// <summary>The kind that all figures have now.</summary>
    public static bool IsPreviousRealTimeShadowEnable { get; set; }

    /// <summary>All figures change to the kind that the quality asks for.</summary>
    public static void RefreshShadows()
    {
        var isRealTime = GameLevelManager.IsRealTimeShadowOn();
        if (isRealTime == IsPreviousRealTimeShadowEnable)
        {
            return;
        }
        foreach (var entity in EntityWorld.Instance.AllEntities.Values)
        {
            if (entity.Actor is not { } actor || !actor)
            {
                continue;
            }
            if (isRealTime)
            {
                ShadowSlicePlaneMgr.ShowShadowSlicePlane(entity.ID, actor.ShadowRoot, null, true, 1, 1);
            }
            else
            {
                SetShadowModelRender(actor.ShadowRoot, true);
            }
            ShowShadow(entity.ID, actor, false, entity.FixModelID);
        }
        IsPreviousRealTimeShadowEnable = isRealTime;
    }

    /// <summary>Under the feet of an actor, in the size of its model. Bosses may have their feet beside their place.</summary>
    public static void ShowShadow(long uuid, ActorParent actorParent, bool bHideShadow, int modelId) => ShowShadow(
        uuid, actorParent.ShadowRoot, actorParent is ActorMonster && actorParent.GetEntity() is { IsLogicBoss: true } ? actorParent : null, bHideShadow, modelId);

    public static void ShowShadow(long uuid, Transform actorTarget, bool bHideShadow, int modelId) =>
        ShowShadow(uuid, actorTarget, null, bHideShadow, modelId);

    /// <summary>What a figure puts on throws a shadow, too.</summary>
    public static void SetShadowModelRender2Child(Transform actorTarget, Transform node, bool bHideShadow)
    {
        if (GameLevelManager.IsRealTimeShadowOn())
        {
            SetShadow(node.GetComponent<Renderer>(), actorTarget, bHideShadow);
        }
    }

    private static void ShowShadow(long uuid, Transform actorTarget, ActorParent? actorParent, bool bHideShadow, int modelId)
    {
        if (GameLevelManager.IsRealTimeShadowOn())
        {
            SetShadowModelRender(actorTarget, bHideShadow);
            return;
        }
        var (scaleX, scaleZ) = DataReader<GameData.AvatarModel>.Get(modelId) is { } row ? (row.projectorScaleX, row.projectorScaleZ) : (1, 1);
        ShadowSlicePlaneMgr.ShowShadowSlicePlane(uuid, actorTarget, actorParent, bHideShadow, scaleX, scaleZ);
    }

    private static void SetShadowModelRender(Transform actorTarget, bool bHideShadow)
    {
        foreach (var renderer in actorTarget.GetComponentsInChildren<Renderer>(true))
        {
            SetShadow(renderer, actorTarget, bHideShadow);
        }
    }

    private static void SetShadow(Renderer? renderer, Transform root, bool isHidden)
    {
        if (renderer is not null && !ShadowSlicePlaneMgr.IsShadow(renderer.SceneObject))
        {
            XUtility.AddMissingComponent<SynY2Shadow>(renderer.SceneObject).Init(root, isHidden);
        }
    }
}
