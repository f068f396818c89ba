/*
 * Turns each shader file into a program asset and a holder template that points to it, then adds
 * one list template for all of them. Build gathers shader names and holder names in two lists that
 * grow in step, so entry n of one belongs to entry n of the other. The pieces are handed to the
 * base class with the files, but only the files are built.
 */
using Engine;

namespace ContentBuilder;

/// <summary>All shaders of the game, and the list by which it finds them.</summary>
public sealed class ShaderSource(string[] files, string[] pieces) : BundleSource("shader/shader", [.. files, .. pieces])
{
    private const string List = "Shader";

    /// <summary>Of the program itself, for materials. Within a bundle the game knows assets by their last names.</summary>
    public static string PathOf(string shader) => AssetPaths.Shaders + shader + "Program";

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var (names, holders) = (new List<string>(), new List<string>());
        foreach (var file in files)
        {
            // One Try for each file, so a mistake in one is reported by itself.
            output.Try(() =>
            {
                var shader = ShaderFile.Read(folder, file);
                var holder = Path.GetFileNameWithoutExtension(file);
                Write(holder, shader.Make(), output);
                // Only after Write, so a shader that could not be made does not get into the list.
                // A file x with the names A and B adds "A;B" to the one and "x;x" to the other.
                names.AddRange(shader.Names);
                holders.AddRange(shader.Names.Select(_ => holder));
            });
        }
        var list = new TemplateComponent("ShaderManager");
        list.Set("listShaderName", string.Join(';', names));
        list.Set("listPrefabName", string.Join(';', holders));
        AddHolder(List, list, output);
        output.Name(List, AssetPaths.ShaderHolders + List); // asked for with and without its ending
    }

    private static void Write(string holder, Shader shader, BundleOutput output)
    {
        var path = PathOf(holder);
        output.Add(path, AssetFormats.Shader, shader.Write);
        var component = new TemplateComponent("ShaderPrefab");
        component.Set("shader", path);
        AddHolder(holder, component, output);
    }

    /// <summary>
    /// Puts the component behind a Transform in a new template, which can then be found by its path
    /// and by its name with the shader ending.
    /// </summary>
    private static void AddHolder(string name, TemplateComponent component, BundleOutput output)
    {
        var template = new ObjectTemplate { Name = name };
        template.Components.AddRange([new TemplateComponent(nameof(Transform)), component]);
        output.Add(AssetPaths.ShaderHolders + name, AssetFormats.Template, template.Write);
        output.Name(name + AssetPaths.ShaderEnding, AssetPaths.ShaderHolders + name);
    }
}
