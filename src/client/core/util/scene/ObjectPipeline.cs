namespace Game;

/// <summary>The base of what makes models and effects from their ids.</summary>
public abstract class ObjectPipeline
{
    /// <summary>The path of the asset behind an id.</summary>
    public abstract string? GetPath(int guid);
}
