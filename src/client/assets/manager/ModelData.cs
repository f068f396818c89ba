namespace Game;

/// <summary>Which effects the actions of each model play, gathered when the content is built.</summary>
public class ModelData : Component
{
    public List<string> fxs = new();
    public List<string> effects = new();
}
