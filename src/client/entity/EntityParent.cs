namespace Game;

/// <summary>The base of everything that lives in the world.</summary>
public partial class EntityParent
{
    public long ID { get; set; }

    public bool IsInBattle { get; set; }

    /// <summary>What is seen of it; none before it is shown.</summary>
    public ActorParent Actor { get; set; }
}
