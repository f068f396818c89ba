/*
 * Turns the effects of a markup file into object templates, with the meshes and materials that
 * they need. Build reads the file, PartsOf settles which parts an effect has, and Write makes a
 * node of each part and hangs it below the whole template and, unless it is fine, below the low
 * one too. MakePart chooses the component by the kind of the part; the path that it is given is
 * the stem of the names of mesh and material, so it has to differ from part to part. An Element
 * remembers which values were asked for, hence the values of a part are read before CheckValues
 * sees it.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// A file of effects that stand in the world: an effect has a line for each of its parts. Where a part is "fine", weak
/// devices get a form of the effect without it.
/// </summary>
public sealed class WorldEffectSource(string file, Style style, IEnumerable<string> shared)
    : BundleSource("worldeffect/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    public const string Folder = "effects/world/";

    /// <summary>Values of an effect that has the parts of another one. They are no part of its row.</summary>
    public static readonly List<string> OfVariants = ["like", "size", "slow"];

    /// <summary>
    /// Put behind the name of an effect for its form without the fine parts: "slash" has
    /// "slash_low".
    /// </summary>
    private const string LowEnding = "_low";
    /// <summary>
    /// Only the text of a mistake; the kinds themselves are decided in MakePart, so a new one has
    /// to be added in both places.
    /// </summary>
    private const string Kinds = "arc, ring, glow, sparks, mark, bullet, body";

    private static readonly ClassCheck Classes = new(null);

    /// <summary>
    /// Values of a part that a variant multiplies by its own size. The "size" in this list is that
    /// of the part, not that of the effect.
    /// </summary>
    private static readonly string[] Lengths = ["at", "radius", "width", "rise", "size", "speed"];
    /// <summary>
    /// Values of a part that a variant multiplies by slow: 2 makes them last twice as long. A speed
    /// counts as a length above, so slow leaves it alone.
    /// </summary>
    private static readonly string[] Times = ["time", "delay", "life"];

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        // PartsOf looks through the whole list, so an effect may be like one that stands further
        // down.
        var effects = MarkupReader.Read(folder, file).ToList();
        foreach (var effect in effects)
        {
            output.Try(() =>
            {
                if (effect.Kind != "effect")
                {
                    throw effect.Wrong($"here stands 'effect NAME id=…', not '{effect.Kind}'");
                }
                Write(effect, PartsOf(effect, effects), output);
            });
        }
    }

    /// <summary>Its own ones, or those of the effect that it is like, in another size and at another speed.</summary>
    private static List<Element> PartsOf(Element effect, List<Element> effects)
    {
        if (!effect.TryGet("like", out var name))
        {
            // This is the list of the element itself, not a copy.
            return effect.Children;
        }
        // What is taken are the lines written below the first effect of that name; a "like" of
        // that one is not followed.
        var other = effects.Find(other => other.Name == name) ?? throw effect.Wrong($"this file has no effect {name}");
        var (size, slow) = (effect.Number("size", 1), effect.Number("slow", 1));
        // New elements keep the values of the other effect unchanged. They carry its file and
        // line, so a mistake points to where the part is written. With size=2 and slow=3,
        // radius=1.5 becomes 3 and time=0.5 becomes 1.5, while a colour passes through as it is.
        return other.Children.ConvertAll(part => new Element(part.File, part.Line, part.Kind)
        {
            Words = part.Words,
            Values = part.Values.ToDictionary(
                static pair => pair.Key,
                pair => Lengths.Contains(pair.Key) ? Multiply(pair.Value, size) : Times.Contains(pair.Key) ? Multiply(pair.Value, slow) : pair.Value),
        });
    }

    /// <summary>
    /// Takes single numbers, pairs and triples alike, since it multiplies whatever stands between
    /// the commas: "0.5,2" by 3 gives "1.5,6".
    /// </summary>
    private static string Multiply(string numbers, float by) =>
        string.Join(',', numbers.Split(',').Select(number => (float.Parse(number, CultureInfo.InvariantCulture) * by).ToString(CultureInfo.InvariantCulture)));

    /// <summary>
    /// Both forms are filled in one pass, so that they share the nodes, and with them the meshes
    /// and materials, instead of writing these twice.
    /// </summary>
    private void Write(Element effect, List<Element> parts, BundleOutput output)
    {
        var (whole, low) = (NewNode(effect.Name), NewNode(effect.Name + LowEnding));
        foreach (var part in parts)
        {
            output.Try(() =>
            {
                // The count of finished parts numbers the path: the third part of "slash" gets a
                // path that ends in "slash_2". The node must be added after this call, or the
                // numbers shift.
                var node = MakePart(part, $"{AssetPaths.Effects}{effect.Name}_{whole.Children.Count}", output);
                whole.Children.Add(node);
                if (!part.Is("fine"))
                {
                    low.Children.Add(node);
                }
                // The collider sits on the node of the part, but the flight goes on the root of
                // both forms, beside the transform that holds all parts.
                if (part.Kind == "bullet")
                {
                    var flight = MakeFlight(part);
                    whole.Components.Add(flight);
                    low.Components.Add(flight);
                }
                // Comes last because MakePart, the flag "fine" and MakeFlight ask for different
                // values of the same line.
                output.CheckValues(part);
            });
        }
        AddTemplate(whole, output);
        // The low form is shorter only if some part was fine. With three parts, one of them fine,
        // it has two and is written; with none it would equal the whole and is left out.
        if (low.Children.Count < whole.Children.Count)
        {
            AddTemplate(low, output);
        }
    }

    /// <summary>
    /// The name given to the output lacks the folder and leads to the full path. The low form gets
    /// a name of its own in the same way.
    /// </summary>
    private static void AddTemplate(ObjectTemplate template, BundleOutput output)
    {
        output.Add(AssetPaths.Effects + template.Name, AssetFormats.Template, template.Write);
        output.Name(template.Name + AssetPaths.TemplateEnding, AssetPaths.Effects + template.Name);
    }

    private ObjectTemplate MakePart(Element part, string path, BundleOutput output)
    {
        var node = NewNode(part.Kind);
        // NewNode puts the transform first, and this line depends on that.
        var transform = node.Components[0];
        transform.Set("position", Placement.Text(part.Triple("at", Vector3.Zero)));
        transform.Set("rotation", Placement.Text(part.Triple("turn", Vector3.Zero)));
        // BodyLook delivers all components of a body, so it leaves here, before the look, the
        // material, the frames and "dissolves" are dealt with.
        if (part.Kind == "body")
        {
            node.Components.AddRange(BodyLook.Make(part, path, style, output));
            return node;
        }
        // Without angles an arc spans 160 degrees, evenly to both sides of straight ahead. A ring
        // takes no angles from the line: it always closes the full circle.
        var component = part.Kind switch
        {
            "arc" => MakeShape(part, path, part.Number("from", -80), part.Number("to", 80), new Vector2(-1, 1), output),
            "ring" => MakeShape(part, path, 0, 360, Vector2.Zero, output),
            "glow" => MakeGlow(part),
            "sparks" => MakeSparks(part),
            "mark" => MakeMark(part),
            "bullet" => MakeBullet(part),
            _ => throw part.Wrong($"an effect has no '{part.Kind}'; its parts are {Kinds}"),
        };
        // A bullet is only a collider, which has neither colour nor material.
        if (part.Kind != "bullet")
        {
            SetLook(component, part);
            component.Set("materials", WriteMaterial(part, path, output));
        }
        // Stands behind SetLook and the material, so that the fields they set are on the component
        // by now.
        Classes.Check(component, part, output);
        node.Components.Add(component);
        if (part.Has("frames"))
        {
            node.Components.Add(MakeFrames(part));
        }
        if (part.Is("dissolves"))
        {
            node.Components.Add(new TemplateComponent("DissolveMat"));
        }
        return node;
    }

    /// <summary>
    /// Sets what the drawn kinds have in common. The names are fields of the component, so each
    /// class that MakePart sends here has to know them.
    /// </summary>
    private void SetLook(TemplateComponent component, Element part)
    {
        var colour = part.Colour("color", style, Color.White);
        component.Set("color", Style.Hex(colour));
        // Without "end" the colour stays the same from beginning to end, as the first one is the
        // fallback.
        component.Set("endColor", Style.Hex(part.Colour("end", style, colour)));
        component.Set("duration", Placement.Text(part.Number("time", 0.3f)));
        component.Set("delay", Placement.Text(part.Number("delay", 0)));
        component.Set("loops", part.Is("loops") ? "true" : "false");
        component.Set("sortingOrder", part.Whole("order", 0).ToString());
        // What runs along a band needs no other end.
        component.Set("fade", part.Get("fade", part.Kind == "arc" ? "0 1, 1 1" : "0 1, 0.4 0.9, 1 0"));
        Copy(part, "grow", component, "growth");
    }

    /// <summary>A band that lies flat around its place: an arc from one angle to another, 0 ahead and 90 to the right.</summary>
    private static TemplateComponent MakeShape(Element part, string path, float from, float to, Vector2 slide, BundleOutput output)
    {
        // The component refers to the mesh by this name, so the same name must go to the output.
        var mesh = Band.Make(path + "_mesh", part.Number("radius", 1), part.Number("width", 0.4f), from, to, part.Number("rise", 0));
        output.Add(mesh.Name, AssetFormats.Mesh, mesh.Write);
        var component = new TemplateComponent(nameof(EffectMesh));
        component.Set("mesh", mesh.Name);
        component.Set("slide", Placement.Text(part.Pair("slide", slide)));
        component.Set("spin", Placement.Text(part.Triple("spin", Vector3.Zero)));
        return component;
    }

    /// <summary>One picture that stays where it is.</summary>
    private static TemplateComponent MakeGlow(Element part)
    {
        var component = new TemplateComponent(nameof(ParticleSystem));
        // The single particle lives exactly as long as the effect: SetLook reads the same value
        // for the duration, with the same fallback of 0.3. Change both together.
        var time = part.Number("time", 0.3f);
        component.Set("burst", "1");
        component.Set("maxParticles", "1");
        component.Set("life", Placement.Text(new Vector2(time)));
        component.Set("startSpeed", "0,0");
        component.Set("startSize", Placement.Text(part.Pair("size", Vector2.One)));
        component.Set("startTurn", Placement.Text(part.Pair("tilt", Vector2.Zero)));
        component.Set("spin", Placement.Text(part.Pair("spin", Vector2.Zero)));
        component.Set("isCarried", "true");
        return component;
    }

    private static TemplateComponent MakeSparks(Element part)
    {
        var component = new TemplateComponent(nameof(ParticleSystem));
        var (burst, rate, life) = (part.Whole("burst", 0), part.Number("rate", 0), part.Pair("life", new Vector2(0.3f, 0.5f)));
        // Both fall back to 0, and then no spark would ever start.
        if (burst <= 0 && rate <= 0)
        {
            throw part.Wrong("sparks need burst=, how many start at once, or rate=, how many in a second");
        }
        component.Set("burst", burst.ToString());
        component.Set("rate", Placement.Text(rate));
        // Room for the burst and for all that the rate adds while the longest-lived spark is still
        // there. With burst=5, rate=20 and life=0.3,0.5 that is 5 + 10 + 1 = 16; the 1 makes up
        // for the fraction that the cast cuts off.
        component.Set("maxParticles", ((int)(burst + rate * life.Y + 1)).ToString());
        component.Set("life", Placement.Text(life));
        component.Set("startSpeed", Placement.Text(part.Pair("speed", new Vector2(1, 2))));
        component.Set("startSize", Placement.Text(part.Pair("size", new Vector2(0.05f, 0.1f))));
        component.Set("startTurn", Placement.Text(part.Pair("tilt", Vector2.Zero)));
        component.Set("spin", Placement.Text(part.Pair("spin", Vector2.Zero)));
        component.Set("shape", part.Choice("shape", ParticleShape.Cone).ToString());
        component.Set("isCarried", part.Is("carried") ? "true" : "false");
        // These have no fallback here: what the line leaves out is not set on the component at
        // all.
        foreach (var name in new[] { "radius", "angle", "gravity", "drag", "stretch" })
        {
            Copy(part, name, component, name);
        }
        return component;
    }

    /// <summary>Its picture is a sheet of as many rows as columns, which it runs through in its time.</summary>
    private static TemplateComponent MakeFrames(Element part)
    {
        var component = new TemplateComponent("FXSequenceFrames");
        // One number serves both sides: frames=4 means four columns and four rows, so 16 pictures.
        component.Set("sizeX", part.Get("frames", ""));
        component.Set("sizeY", part.Get("frames", ""));
        component.Set("loopTime", Placement.Text(part.Number("time", 0.3f)));
        component.Set("isLoop", part.Is("loops") ? "true" : "false");
        return component;
    }

    /// <summary>Warns of a blow; the game gives it the size and the time of each one.</summary>
    private static TemplateComponent MakeMark(Element part)
    {
        var component = new TemplateComponent(nameof(AreaMark));
        foreach (var name in new[] { "range", "angle", "lane" })
        {
            Copy(part, name, component, name);
        }
        return component;
    }

    /// <summary>Whoever touches it is hit.</summary>
    private static TemplateComponent MakeBullet(Element part)
    {
        var component = new TemplateComponent(nameof(SphereCollider));
        component.Set("radius", Placement.Text(part.Number("radius", 0.3f)));
        component.Set("isTrigger", "true");
        return component;
    }

    /// <summary>
    /// Reads from the line of the bullet, but its component belongs on the root of the effect; see
    /// Write.
    /// </summary>
    private static TemplateComponent MakeFlight(Element part)
    {
        var component = new TemplateComponent("FXFlight");
        component.Set("speed", Placement.Text(part.Number("speed", 0)));
        component.Set("height", Placement.Text(part.Number("height", 1.1f)));
        return component;
    }

    private static string WriteMaterial(Element part, string path, BundleOutput output)
    {
        // A part with frames needs a shader that picks one picture from the sheet. A cover above 0
        // chooses the blended one and 0 the adding one; without the value it is 0.9, thus blended.
        // The fallback is repeated below and has to stay equal.
        var shader = part.Has("frames")
            ? new Shader(output.Use(ShaderSource.PathOf(part.Number("cover", 0.9f) > 0 ? "SequenceFramesAlphaBlended" : "SequenceFramesAdd"), part))
            : Shader.FindBuiltIn(part.Kind == "mark" ? "Area" : "Effect");
        var material = new Material(shader) { Name = path + "_material" };
        if (part.Kind != "mark")
        {
            // Bands fall back to the picture "fx_streak", all others to "fx_dot". A mark has no
            // picture, so it skips this block.
            var picture = AssetPaths.Textures + "fx_" + part.Get("picture", part.Kind is "arc" or "ring" ? "streak" : "dot");
            // The texture is just a holder of one pixel for the name that Use returns; the picture
            // itself is not loaded here.
            material.MainTexture = new Texture(1, 1) { Name = output.Use(picture, part) };
            material.SetFloat("_Core", part.Number("core", 0.3f));
            material.SetFloat("_Cover", part.Number("cover", 0.9f));
        }
        output.Add(material.Name, AssetFormats.Material, material.Write);
        return material.Name;
    }

    /// <summary>
    /// Hands the text on unread, so its form must be the one that the field expects. A missing
    /// value leaves the field unset, but the name counts as asked for either way.
    /// </summary>
    private static void Copy(Element part, string name, TemplateComponent component, string field)
    {
        if (part.TryGet(name, out var value))
        {
            component.Set(field, value);
        }
    }

    /// <summary>
    /// The transform has to stay the first component, since MakePart fetches it by its index.
    /// </summary>
    private static ObjectTemplate NewNode(string name) => new() { Name = name, Components = { new TemplateComponent(nameof(Transform)) } };
}
