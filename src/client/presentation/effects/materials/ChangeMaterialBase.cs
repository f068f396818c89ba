namespace Game;

/// <summary>Shows a model in another material, whatever it showed before.</summary>
public abstract class ChangeMaterialBase : MaterialControllerBase
{
    protected override bool TakesOver => true;

    protected override Material?[] Change(Material?[] own, Material look, List<Material> animated)
    {
        var changed = Array.ConvertAll(own, material => Copy(look, material));
        animated.AddRange(changed);
        return changed;
    }

    protected virtual Material Copy(Material look, Material? own) => new(look);
}
