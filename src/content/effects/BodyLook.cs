/*
 * Turns one part of an effect into the components that change a body's look: first the one that
 * holds the material, then an Animator unless the part loops. Material and controller go to the
 * output as assets named after the path, and the components refer to them by those names. Make is
 * an iterator, so it writes assets and throws mistakes only while its result is enumerated.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// The part of an effect that changes how the one looks whom it is played on: ice, ash (burns away), flames (over the body)
/// or rim (its edges glow). amount= tells how far it has burnt by the share of life that is over.
/// </summary>
internal static class BodyLook
{
    private static readonly Dictionary<string, (string Component, string Shader)> Kinds = new()
    {
        ["ice"] = ("ChangeMaterial2Freeze", "Freeze"),
        ["ash"] = ("ChangeMaterial2Dissolve", "Dissolve"),
        ["flames"] = ("AddMaterial2Dissolve", "DissolveOver"),
        ["rim"] = ("AddMaterial2RimLight", "RimLight"),
    };

    public static IEnumerable<TemplateComponent> Make(Element part, string path, Style style, BundleOutput output)
    {
        if (!Kinds.TryGetValue(part.Name, out var kind))
        {
            throw part.Wrong($"a body can become {string.Join(", ", Kinds.Keys)}, not '{part.Name}'");
        }
        var component = new TemplateComponent(kind.Component);
        component.Set("mat", WriteMaterial(part, path, kind.Shader, style, output));
        yield return component;
        // A looping part gets no animator, so its time= and amount= aren't read.
        if (!part.Is("loops"))
        {
            yield return MakeAnimator(part, path, kind.Component, output);
        }
    }

    private static string WriteMaterial(Element part, string path, string shader, Style style, BundleOutput output)
    {
        var program = output.Use(ShaderSource.PathOf(shader), part);
        var material = new Material(new Shader(program)) { Name = path + "_material" };
        if (part.Has("color"))
        {
            // Ash keeps its colour in another shader property than the rest. Without color=
            // neither is set.
            material.SetColor(part.Name == "ash" ? "_DissColor" : "_TintColor", part.Colour("color", style, Color.White));
        }
        output.Add(material.Name, AssetFormats.Material, material.Write);
        return material.Name;
    }

    /// <summary>The look lasts as long as its animation.</summary>
    private static TemplateComponent MakeAnimator(Element part, string path, string component, BundleOutput output)
    {
        var time = part.Number("time", 1);
        // Without amount= the clip has no tracks but still lasts for the whole time. With it, the
        // track drives the component's own Amount, for ash ChangeMaterial2Dissolve.Amount.
        var clip = new AnimationClip
        {
            Name = "play",
            Length = time,
            Tracks = part.TryGet("amount", out var amount) ? [new AnimationTrack("", TrackKind.Property, ReadCurve(part, amount, time)) { Property = component + ".Amount" }] : [],
        };
        var controller = new AnimationController(new AnimationState(clip.Name, clip)) { Name = path + "_animation" };
        output.Add(controller.Name, AssetFormats.Controller, controller.Write);
        var animator = new TemplateComponent(nameof(Animator));
        animator.Set("controller", controller.Name);
        return animator;
    }

    private static Curve ReadCurve(Element part, string text, float time)
    {
        var keys = text.Split(',', StringSplitOptions.TrimEntries).Select(key => key.Split(' ')).ToArray();
        // Checked before Read parses the same numbers. A trailing comma or a double space between
        // two numbers gives the wrong count of pieces and is refused.
        if (keys.Any(static key => key.Length != 2 || !key.All(static number => float.TryParse(number, CultureInfo.InvariantCulture, out _))))
        {
            throw part.Wrong($"amount= has shares of life and amounts, as \"0 0, 1 1\", not '{text}'");
        }
        float Read(string number) => float.Parse(number, CultureInfo.InvariantCulture);
        // Shares of life become seconds: "0 0, 1 1" with a time of 2 gives keys at 0 and 2 with
        // amounts 0 and 1.
        return new Curve([.. keys.Select(key => Read(key[0]) * time)], [.. keys.Select(key => new Vector4(Read(key[1]), 0, 0, 0))], Interpolation.Linear);
    }
}
