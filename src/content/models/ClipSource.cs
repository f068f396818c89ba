using Engine;

namespace ContentBuilder;

/// <summary>
/// A file of animations: stances, clips and the controllers that hold them. A controller names its clips;
/// "state idle clip=stand speed=0.5" plays one under another name.
/// </summary>
public sealed class ClipSource(string file, ModelKit kit, IEnumerable<string> shared)
    : BundleSource("clip/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var elements = MarkupReader.Read(folder, file);
        var stances = elements.Where(e => e.Kind == "stance").ToDictionary(e => e.Name);
        var clips = new Dictionary<string, AnimationClip>();
        foreach (var element in elements.Where(e => e.Kind != "stance"))
        {
            output.Try(() =>
            {
                if (element.Kind == "clip")
                {
                    var bones = element.TryGet("skeleton", out var skeleton) ? kit.FindSkeleton(skeleton, element) : null;
                    clips[element.Name] = new ClipReader(stances, bones).Read(element);
                }
                else
                {
                    WriteController(element, clips, output);
                }
                output.CheckValues(element);
            });
        }
    }

    private static void WriteController(Element element, Dictionary<string, AnimationClip> clips, BundleOutput output)
    {
        AnimationClip Find(string name, Element at) => clips.GetValueOrDefault(name) ?? throw at.Wrong($"there is no clip '{name}' above this line");
        var states = element.Words.Skip(1).Select(name => new AnimationState(name, Find(name, element)))
            .Concat(element.Children.Select(s => new AnimationState(s.Name, Find(s.Get("clip", s.Name), s)) { Speed = s.Number("speed", 1), Tag = s.Get("tag", "") }))
            .ToArray();
        if (element.Kind != "controller" || states.Length == 0)
        {
            throw element.Wrong("here stands 'stance', 'clip' or 'controller NAME' with its clips");
        }
        var path = (element.Get("for", "figures") == "views" ? AssetPaths.Animations : AssetPaths.Controllers) + element.Name;
        var controller = new AnimationController(states) { Name = element.Name };
        output.Add(path, AssetFormats.Controller, controller.Write);
        output.Name(element.Name + AssetPaths.ControllerEnding, path);
    }
}
