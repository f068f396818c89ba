namespace Game;

/// <summary>Draws another material over a model, which keeps its own.</summary>
public abstract class AddMaterialBase : MaterialControllerBase
{
    protected override bool TakesOver => false;

    protected override Material?[] Change(Material?[] own, Material look, List<Material> animated)
    {
        var over = new Material(look);
        animated.Add(over);
        return [.. own, over];
    }
}
