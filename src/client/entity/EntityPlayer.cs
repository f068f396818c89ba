namespace Game;

/// <summary>Another player in a fight, and the base of the player's own role.</summary>
public class EntityPlayer : EntityRole
{
    public override bool IsEntityPlayerType => true;

    public override int LayerEntityNumber => 4;

    /// <summary>The pet that it has changed into, or 0.</summary>
    public int FusePetID { get; set; }

    protected override ActorParent? GetActor() => null;
}
