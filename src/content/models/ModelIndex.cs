/*
 * Gathers, for each animation controller, the numbers of the effects its clips call, and writes
 * them as two strings into one small template. Build reads all markup files into one list first,
 * so a controller may name a clip from another file. CallsOf then follows each controller to its
 * clips and their call lines.
 */
using Engine;

namespace ContentBuilder;

/// <summary>
/// Tells the game which effects the animations of each controller call, so that it can load them ahead:
/// "saber-101,102".
/// </summary>
public sealed class ModelIndex(string[] clipFiles) : BundleSource("model/index", clipFiles)
{
    /// <summary>
    /// A controller whose clips make no such call still gets an entry, with nothing after its dash.
    /// </summary>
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

    /// <summary>
    /// A state's own effect= above zero replaces the number in the clip: with effect=205, a clip
    /// line calling 101 yields 205. It counts only for ClipReader.EffectCall and only where the
    /// clip has that call.
    /// </summary>
    private static IEnumerable<int> CallsOf(Element controller, ILookup<string, Element> clips, string call) => controller.Words.Skip(1)
        .Select(name => (Clip: name, Own: 0))
        .Concat(controller.Children.Select(state => (Clip: state.Get("clip", state.Name), Own: call == ClipReader.EffectCall ? state.Whole("effect", 0) : 0)))
        .SelectMany(state => clips[state.Clip].SelectMany(clip => clip.Children).Select(line => (Line: line, state.Own)))
        .Where(use => use.Line.Kind == "call" && use.Line.Words.ElementAtOrDefault(1) == call)
        .Select(use => use.Own > 0 ? use.Own : use.Line.Whole("whole", 0))
        .Where(id => id > 0)
        .Distinct()
        .Order();
}
