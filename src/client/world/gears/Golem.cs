namespace Game;

/// <summary>A thing of the scene that comes alive as a monster, and is a thing again when that is dead.</summary>
public class Golem : GearParent, IReusePool
{
    private static readonly List<Golem> Golems = [];

    private bool disappears;

    public static Golem? Find(int id) => Golems.Find(golem => golem.ID == id);

    /// <param name="isGoneAfterDeath">otherwise its body stays where it fell</param>
    public ActorMonster Haunt(int modelID, bool isGoneAfterDeath)
    {
        disappears = isGoneAfterDeath;
        SceneObject.SetActive(false);
        var actor = SceneObject.AddComponent<ActorMonster>();
        (actor.resGUID, actor.pool) = (modelID, this);
        SceneObject.SetActive(true);
        return actor;
    }

    public void DestroyByObj(int guid, Actor actor)
    {
        if (disappears && SceneObject)
        {
            SceneObject.SetActive(false);
        }
    }

    public void Clear()
    {
    }

    protected override void Awake()
    {
        base.Awake();
        Golems.Add(this);
    }

    protected override void OnDestroy()
    {
        Golems.Remove(this);
        base.OnDestroy();
    }
}
