using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The material with which a batch is drawn: the element's own or the interface's, inside a mask or not.</summary>
internal static class CanvasMaterials
{
    private static readonly Material Plain = new(InterfaceShaders.Plain);
    private static readonly ConditionalWeakTable<Material, Twin> Masked = [];

    private sealed class Twin(Material material)
    {
        public Material Material { get; } = material;

        public int Version { get; set; }
    }

    public static Material Get(Material? own, bool isMasked)
    {
        var material = own ?? Plain;
        if (!isMasked || InterfaceShaders.GetMasked(material.Shader) is not { } shader)
        {
            return material;
        }
        if (!Masked.TryGetValue(material, out var twin))
        {
            twin = new Twin(new Material(shader));
            Masked.Add(material, twin);
        }
        if (twin.Version != material.Properties.Version)
        {
            twin.Version = material.Properties.Version;
            twin.Material.Shader = shader;
            twin.Material.CopyPropertiesFrom(material);
        }
        return twin.Material;
    }
}
