namespace Game;

/// <summary>The base of everything that lives in the world.</summary>
public partial class EntityParent
{
    public long ID { get; set; }

    public bool IsInBattle { get; set; }
}
