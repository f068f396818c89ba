namespace Game;

/// <summary>The base of everything that lives in the world.</summary>
public partial class EntityParent
{
    public long ID { get; set; }

    /// <summary>What it is of its kind: a role's career, a monster's row.</summary>
    public int TypeID { get; set; }

    public int Lv { get; set; } = 1;

    public bool IsInBattle { get; set; }

    /// <summary>What is seen of it; none before it is shown.</summary>
    public ActorParent Actor { get; set; }
}
