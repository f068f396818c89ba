namespace Game;

/// <summary>Other materials on a model for a while. Its own come back as they were; its effects and its shadow keep theirs all the time.</summary>
public class BorrowedLook
{
    private readonly Dictionary<Renderer, Material?[]> before = [];

    /// <param name="change">gives a renderer its materials for this time; it takes its own</param>
    public void Take(SceneObject model, Func<Material?[], Material?[]> change)
    {
        foreach (var renderer in model.GetComponentsInChildren<Renderer>())
        {
            if (IsOfModel(renderer))
            {
                before.TryAdd(renderer, renderer.Materials);
                renderer.Materials = change(before[renderer]);
            }
        }
    }

    /// <summary>Everything in copies of one material, each with the picture of what it covers.</summary>
    /// <param name="copies">takes them</param>
    public void Take(SceneObject model, Material template, List<Material> copies)
    {
        copies.Clear();
        Take(model, own => Array.ConvertAll(own, material =>
        {
            var copy = new Material(template) { MainTexture = material?.MainTexture };
            copies.Add(copy);
            return copy;
        }));
    }

    public void GiveBack()
    {
        foreach (var (renderer, own) in before)
        {
            if (renderer)
            {
                ActorHitEffect.SetHitValue(own, 1);
                renderer.Materials = own;
            }
        }
        before.Clear();
    }

    private static bool IsOfModel(Renderer renderer) =>
        renderer is not EffectPart && !LayerSystem.IsSpecialEffectLayers(renderer.SceneObject.Layer) && !ShadowSlicePlaneMgr.IsShadow(renderer.SceneObject);
}
