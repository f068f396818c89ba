namespace EntitySubSystem;

/// <summary>One concern of an entity, from the moment it enters a field until it leaves.</summary>
public interface ISubSystem
{
    /// <summary>All its siblings exist by now; only those before it have been created.</summary>
    void OnCreate(EntityParent owner);

    void OnDestroy();
}
