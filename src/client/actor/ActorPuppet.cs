namespace Game;

/// <summary>The body of a role that rides, whose actor is the mount. It does what goes with the action of the mount.</summary>
public class ActorPuppet : Actor
{
    private readonly Dictionary<string, string> actionSyncTable = [];
    private string defaultResetAction = "";
    private Animator? fixAnimator;
    private EntityParent? entity;

    /// <summary>Who rides.</summary>
    public EntityParent? Entity
    {
        get => entity;
        set
        {
            entity = value;
            if (fixAnimator && entity != null)
            {
                AssetManager.AssetOfControllerManager.SetController(fixAnimator, resGUID, entity.IsInBattle);
            }
        }
    }

    public Transform FixTransform => Transform;

    /// <param name="defaultAction">when nothing else goes with the mount's</param>
    /// <param name="syncAction">the rider's actions by how those of the mount begin</param>
    public void InitActionSyncTable(string defaultAction, IEnumerable<KeyValuePair<string, string>> syncAction)
    {
        defaultResetAction = defaultAction;
        actionSyncTable.Clear();
        foreach (var (mount, rider) in syncAction)
        {
            actionSyncTable[mount] = rider;
        }
    }

    public void SyncAction()
    {
        var action = defaultResetAction;
        if (Entity?.Actor is { } mount)
        {
            foreach (var (mountsAction, ridersAction) in actionSyncTable)
            {
                action = mountsAction.StartsWith(mount.CurActionStatus, StringComparison.Ordinal) ? ridersAction : action;
            }
        }
        PlayAction(action);
    }

    /// <summary>The body is kept for the next ride. Its mount may have been hidden, or about to fade, and that stays on it.</summary>
    public void DestroyScript()
    {
        GetComponentsInChildren<Renderer>(true).ForEach(static part => part.Enabled = true);
        GetComponentsInChildren<Animator>(true).ForEach(static part => part.Enabled = true);
        var materials = new List<Material>();
        ModelMaterials.Collect(SceneObject, ShaderPIDManager._Transparency, materials);
        materials.ForEach(static material => material.SetFloat(ShaderPIDManager._Transparency, 1));
        Destroy(this);
    }

    protected override void Awake()
    {
        base.Awake();
        if (GetComponent<CharacterController>() is { } body)
        {
            body.Enabled = false;
        }
        fixAnimator = GetComponentInChildren<Animator>(true);
        LayerSystem.SetGameObjectLayer(SceneObject, LayerSystem.Layers.LayerZero, LayerSystem.IgnoreLayerType.None);
    }

    private void PlayAction(string action)
    {
        if (!fixAnimator)
        {
            return;
        }
        var inCity = action + "_city";
        if (Entity is { IsInBattle: false } && action is "idle" or "run" or "hit" && fixAnimator.HasState(inCity))
        {
            action = inCity;
        }
        if (fixAnimator.HasState(action))
        {
            fixAnimator.Play(action, 0);
        }
        else
        {
            Log.Warning($"{fixAnimator.Name} does not have origin actionName '{action}'");
        }
    }
}
