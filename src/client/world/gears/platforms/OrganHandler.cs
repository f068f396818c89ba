namespace Game;

/// <summary>Moves the lifts of the scene, after everything else has moved.</summary>
public sealed class OrganHandler
{
    private readonly List<BaseOrgan> organs = [];

    private OrganHandler()
    {
    }

    public static OrganHandler Instance { get; } = new();

    public void Add(BaseOrgan organ)
    {
        if (!organs.Contains(organ))
        {
            organs.Add(organ);
        }
    }

    public void Remove(BaseOrgan organ) => organs.Remove(organ);

    public void Update()
    {
        for (var i = 0; i < organs.Count; i++)
        {
            var organ = organs[i];
            if (organ.isTrigger && organ.UpdatePos())
            {
                organ.isTrigger = false;
            }
        }
    }
}
