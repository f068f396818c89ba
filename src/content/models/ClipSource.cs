using System.Numerics;
using Engine;
using GameData;

namespace ContentBuilder;

/// <summary>
/// A file of animations: stances, clips and the controllers that hold them. A controller names its clips, of any file;
/// "state attack1 clip=bite effect=3101" plays one under another name, starting an effect of its own.
/// </summary>
public sealed class ClipSource(string file, ModelKit kit, IEnumerable<string> shared)
    : BundleSource("clip/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    /// <summary>A monster of a kind gets another mind, which the call names.</summary>
    private const string ChangeOfMind = "ChangeAI";

    /// <summary>What the numbers of some calls mean.</summary>
    private static readonly Dictionary<string, string> CalledTables = new()
    {
        [ClipReader.EffectCall] = nameof(Effect),
        ["fx"] = nameof(Fx),
        ["audio"] = nameof(Audio),
        [ChangeOfMind] = nameof(Monster),
    };

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var element in MarkupReader.Read(folder, file))
        {
            output.Try(() =>
            {
                switch (element.Kind)
                {
                    case "stance":
                        return;
                    case "clip":
                        Read(element, element.Name, null); // what no controller holds has its mistakes found too
                        output.CheckValues(element);
                        output.CheckFlags(element);
                        break;
                    case "camera":
                        WriteCamera(element, output);
                        break;
                    case "controller":
                        WriteController(element, output);
                        element.Children.ForEach(output.CheckValues);
                        output.CheckValues(element);
                        break;
                    default:
                        throw element.Wrong("here stands 'stance', 'clip', 'camera' or 'controller NAME' with its clips");
                }
            });
        }
    }

    /// <summary>The game looks for an action's clip by the action's name, so each state has one of its own.</summary>
    private AnimationClip Read(Element clip, string name, int? effect)
    {
        var bones = clip.TryGet("skeleton", out var skeleton) ? kit.FindSkeleton(skeleton, clip) : null;
        return new ClipReader(kit.Clips.Stances, bones).Read(clip, name, effect);
    }

    /// <summary>Where a camera stands to look at a figure that calls for it.</summary>
    private static void WriteCamera(Element camera, BundleOutput output)
    {
        var place = new TemplateComponent("CameraData");
        place.Set("pos", Placement.Text(camera.Triple("at", Vector3.Zero)));
        place.Set("rot", Placement.Text(camera.Triple("turn", Vector3.Zero)));
        var node = new ObjectTemplate { Name = camera.Name, Components = { new TemplateComponent(nameof(Transform)), place } };
        output.Add(AssetPaths.CameraPlaces + camera.Name, AssetFormats.Template, node.Write);
        output.CheckValues(camera);
    }

    private void WriteController(Element controller, BundleOutput output)
    {
        var states = controller.Words.Skip(1).Select(name => ReadState(controller, name, name, output))
            .Concat(controller.Children.Select(state => ReadState(state, state.Name, state.Get("clip", state.Name), output)))
            .ToArray();
        if (states.Length == 0)
        {
            throw controller.Wrong("a controller names its clips");
        }
        foreach (var state in states)
        {
            CheckFades(state, states, controller);
        }
        foreach (var call in states.SelectMany(state => state.Clip.Events).Where(call => call.ObjectName.Length > 0))
        {
            output.Use(call.ObjectName, controller);
        }
        var path = (controller.Get("for", "figures") == "views" ? AssetPaths.Animations : AssetPaths.Controllers) + controller.Name;
        var asset = new AnimationController(states) { Name = controller.Name };
        output.Add(path, AssetFormats.Controller, asset.Write);
        output.Name(controller.Name + AssetPaths.ControllerEnding, path);
    }

    private AnimationState ReadState(Element at, string name, string clip, BundleOutput output)
    {
        var source = kit.Clips.Clips.GetValueOrDefault(clip) ?? throw at.Wrong($"there is no clip '{clip}'");
        var read = Read(source, name, at.Has("effect") ? at.Whole("effect", 0) : null);
        foreach (var call in read.Events)
        {
            if (CalledTables.TryGetValue(call.Function, out var table))
            {
                output.Refer($"{clip} calls {call.Function}", table, call.Whole, at);
            }
            if (call.Function == ChangeOfMind)
            {
                output.Use(AssetPaths.Minds + call.Text, at);
            }
        }
        return new AnimationState(name, read) { Speed = at.Number("speed", 1), Tag = at.Get("tag", "") };
    }

    /// <summary>What a clip calls while it is still being faded into is lost.</summary>
    private void CheckFades(AnimationState state, AnimationState[] states, Element controller)
    {
        var first = state.Clip.Events.Where(e => e.Function == ClipReader.EffectCall).Select(e => e.Time / state.Speed).DefaultIfEmpty(float.MaxValue).Min();
        foreach (var from in states)
        {
            var fade = kit.Clips.FindFade(from.Name, state.Name) * from.Clip.Length;
            if (first < fade)
            {
                throw controller.Wrong($"'{state.Name}' calls {ClipReader.EffectCall} after {first:0.##} s, but the fade from '{from.Name}' takes {fade:0.##} s");
            }
        }
    }
}
