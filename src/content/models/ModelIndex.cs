using Engine;

namespace ContentBuilder;

/// <summary>
/// Tells the game which effects the animations of each controller call, so that it can load them ahead:
/// "saber-101,102".
/// </summary>
public sealed class ModelIndex(string[] clipFiles) : BundleSource("model/index", clipFiles)
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var elements = Files.SelectMany(file => MarkupReader.Read(folder, file)).ToList();
        var clips = elements.Where(e => e.Kind == "clip").ToLookup(e => e.Name);
        var controllers = elements.Where(e => e.Kind == "controller" && e.Get("for", "") != "views").ToList();
        string List(string call) => string.Join(';', controllers.Select(controller => $"{controller.Name}-{string.Join(',', CallsOf(controller, clips, call))}"));

        var template = new ObjectTemplate { Name = "model" };
        var data = new TemplateComponent("ModelData");
        data.Set("fxs", List("fx"));
        data.Set("effects", List("Effect"));
        template.Components.AddRange([new TemplateComponent(nameof(Transform)), data]);
        output.Add(AssetPaths.ModelIndex, AssetFormats.Template, template.Write);
    }

    private static IEnumerable<int> CallsOf(Element controller, ILookup<string, Element> clips, string call) => controller.Words.Skip(1)
        .Concat(controller.Children.Select(state => state.Get("clip", state.Name)))
        .SelectMany(clip => clips[clip].SelectMany(c => c.Children))
        .Where(line => line.Kind == "call" && line.Words.ElementAtOrDefault(1) == call)
        .Select(line => line.Whole("whole", 0))
        .Where(id => id > 0)
        .Distinct()
        .Order();
}
