namespace Game;

/// <summary>Another player in the town. It touches nothing of the engine before it is shown.</summary>
public partial class EntityCityPlayer : EntityParent
{
}
