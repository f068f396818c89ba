namespace Game;

/// <summary>The base of everything visible that the game drives: a component on the root of its model.</summary>
public abstract class Actor : Behaviour
{
    /// <summary>The resource that the model was made from; of people, their row of models.</summary>
    public int resGUID { get; set; }

    /// <summary>Where the model came from and goes back to; none made it for this actor alone.</summary>
    public IReusePool pool { get; set; }

    protected override void OnDestroy()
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
