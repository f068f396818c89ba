/*
 * Two bundle sources for models. ModelSource turns the models and materials of one markup file
 * into assets through a ModelWriter, while ModelParts writes the skeletons and common materials
 * that those assets refer to by path. The paths are put together separately on both sides, so a
 * change to one must be made to the other.
 */
using Engine;

namespace ContentBuilder;

/// <summary>A file of models, each a template with its meshes. The folder below models/ is the folder of the asset.</summary>
public sealed class ModelSource(string file, string assetFolder, ModelKit kit, IEnumerable<string> shared)
    : BundleSource("model/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    public override bool UsesRecords => false;

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var writer = new ModelWriter(kit, output, assetFolder);
        foreach (var model in MarkupReader.Read(folder, file))
        {
            // The return below leaves only this lambda, so the loop goes on with the next element.
            output.Try(() =>
            {
                if (model.Kind == "material")
                {
                    writer.WriteMaterial(model);
                    return;
                }
                if (model.Kind != "model")
                {
                    throw model.Wrong($"here stands 'model NAME' or 'material NAME', not '{model.Kind}'");
                }
                // Write runs before Add is called, so the meshes of a model reach the output ahead
                // of its template.
                output.Add(assetFolder + model.Name, AssetFormats.Template, writer.Write(model).Write);
                output.Name(model.Name + AssetPaths.TemplateEnding, assetFolder + model.Name);
            });
        }
    }
}

/// <summary>What models share: the skeletons and the materials.</summary>
public sealed class ModelParts(ModelKit kit, IEnumerable<string> files) : BundleSource("model/parts", files)
{
    /// <summary>
    /// Each key is both the name of a common material asset and what material= may say; a new entry
    /// serves Build and FindShader alike.
    /// </summary>
    private static readonly Dictionary<string, string> Shaders = new()
    {
        ["model"] = "Lit",
        ["figure"] = "Toon",
        ["glow"] = "Additive",
        ["glass"] = "Transparent",
        ["plain"] = "Unlit",
        ["drift"] = "Drift",
        ["rain"] = "Rain",
        ["model_water"] = "Water",
    };

    /// <summary>The shader of one of the common materials.</summary>
    public static Shader FindShader(string material, Element at) => Shaders.TryGetValue(material, out var shader)
        ? Shader.FindBuiltIn(shader)!
        : throw at.Wrong($"there is no material '{material}'; there are {string.Join(", ", Shaders.Keys)}");

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var (name, bones) in kit.Skeletons)
        {
            output.Add(AssetPaths.ModelParts + name, AssetFormats.Skeleton, bones.Skeleton.Write);
        }
        foreach (var (name, shader) in Shaders)
        {
            var material = new Material(Shader.FindBuiltIn(shader)) { Name = AssetPaths.Materials + name };
            output.Add(material.Name, AssetFormats.Material, material.Write);
        }
        Surfaces.Write(output);
        FoliagePainter.Write(output);
    }
}
