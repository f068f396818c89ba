namespace Game;

/// <summary>
/// The base of everything visible that the game drives: a component on the root of its model. Each kind answers the
/// commands that it knows; the others do nothing.
/// </summary>
public abstract partial class Actor : AbstractActorMediator, ICommandReceiver
{
    /// <summary>The resource that the model was made from; of people, their row of models.</summary>
    public int resGUID { get; set; }

    /// <summary>Where the model came from and goes back to; none made it for this actor alone.</summary>
    public IReusePool? pool { get; set; }

    /// <summary>The number of the action that it is in; 0 for those who have none.</summary>
    public virtual int GetCurrentActionHash() => 0;

    protected override void Awake() => OnCreate();

    protected override void OnDestroy() => Reuse();

    /// <summary>The colleagues are made here.</summary>
    protected virtual void OnCreate()
    {
    }

    /// <summary>Gives the model back, or destroys it when it belongs to no pool.</summary>
    protected void Reuse()
    {
        if (pool != null)
        {
            pool.DestroyByObj(resGUID, this);
        }
        else
        {
            Destroy(SceneObject);
        }
    }
}
