using Engine;

namespace ContentBuilder;

/// <summary>A file of views: the view itself and the templates of its rows, in one bundle.</summary>
public sealed class ViewSource(string file, ViewKit kit, IEnumerable<string> shared)
    : BundleSource("view/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var writer = new ViewWriter(kit.Pieces, kit.Style, kit.Classes, output);
        foreach (var view in MarkupReader.Read(folder, file))
        {
            output.Try(() =>
            {
                var template = writer.Write(view);
                var isReserved = view.Words.Contains("reserved");
                var path = (isReserved ? AssetPaths.Reserved : AssetPaths.Views) + view.Name;
                output.Add(path, AssetFormats.Template, template.Write);
                output.Name(view.Name + AssetPaths.TemplateEnding, path);
            });
        }
    }
}

/// <summary>What all views are written with, read once.</summary>
public sealed class ViewKit(SourceFolder folder, string? gameAssembly)
{
    private readonly Lazy<Pieces> pieces = new(() => new Pieces(folder));
    private readonly Lazy<Style> style = new(() => Style.Read(folder));
    private readonly Lazy<ClassCheck> classes = new(() => new ClassCheck(gameAssembly));

    public Pieces Pieces => pieces.Value;

    public Style Style => style.Value;

    public ClassCheck Classes => classes.Value;
}
