namespace Game;

/// <summary>The materials of a model's body and clothes, each renderer's own, without its effects and its shadow.</summary>
public static class ModelMaterials
{
    /// <param name="found">is emptied first</param>
    public static void Collect(SceneObject model, int property, List<Material> found)
    {
        found.Clear();
        foreach (var renderer in model.GetComponentsInChildren<Renderer>(true))
        {
            var node = renderer.SceneObject;
            if (renderer.SharedMaterial?.HasProperty(property) == true && !LayerSystem.IsSpecialEffectLayers(node.Layer) && !ShadowSlicePlaneMgr.IsShadow(node))
            {
                found.AddRange(renderer.Materials.OfType<Material>().Where(material => material.HasProperty(property)));
            }
        }
    }
}
