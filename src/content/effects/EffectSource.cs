/*
 * Builds 2D effects from one markup file, each with a texture, a skeletal effect, a template that
 * plays it and a short name for the template. Build hands the effects one by one to Write, which
 * draws and packs the pictures, lets Parts gather bones, slots and attachments, and then reads the
 * animations. Parts must be complete before that, because tracks point to bones and slots by
 * index.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// A file of 2D effects for views. The pictures stand below "art" as in any list; a part shows one of them and carries
/// the parts below it; "play" is an animation with a line for each thing that changes: turn, at, scale, color or fade,
/// a part, then time:value.
/// </summary>
public sealed class EffectSource(string file, DrawingSet drawings, IEnumerable<string> shared)
    : BundleSource("effect/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    /// <summary>
    /// Both color and fade drive the slot's colour; ReadKey tells them apart by the kind of line.
    /// </summary>
    private static readonly Dictionary<string, EffectTrackKind> Kinds = new()
    {
        ["turn"] = EffectTrackKind.BoneRotation,
        ["at"] = EffectTrackKind.BonePosition,
        ["scale"] = EffectTrackKind.BoneScale,
        ["color"] = EffectTrackKind.SlotColor,
        ["fade"] = EffectTrackKind.SlotColor,
    };

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var effect in MarkupReader.Read(folder, file))
        {
            output.Try(() => Write(effect, output));
        }
    }

    private void Write(Element effect, BundleOutput output)
    {
        var art = effect.Children.Find(c => c.Kind == "art") ?? throw effect.Wrong("an effect has its pictures below a line 'art'");
        // Unknown lines are refused before the work of drawing begins.
        if (effect.Children.Find(static line => line.Kind is not ("art" or "part" or "play")) is { } other)
        {
            throw other.Wrong($"an effect has art, parts and lines of play, not '{other.Kind}'");
        }
        var pictures = drawings.Draw(art.Children, output);
        // Mistakes noted earlier on the same output stop this effect, too, before anything is
        // packed.
        if (output.Mistakes.Count > 0)
        {
            return;
        }
        // A place belongs to the picture at the same index, which Parts.Add relies on.
        var (packed, places) = AtlasPacker.Pack(pictures, file);
        var path = AssetPaths.Skeletons + effect.Name;
        var texture = Textures.Make(path + "_texture", packed);
        var parts = new Parts(pictures, places, texture.Height);
        foreach (var part in effect.Children.Where(c => c.Kind == "part"))
        {
            // Parent -1 marks a bone without a parent.
            parts.Add(part, -1, output);
        }
        var made = new SkeletalEffect
        {
            Name = effect.Name,
            Texture = texture,
            Bones = [.. parts.Bones],
            Slots = [.. parts.Slots],
            Skins = [new EffectSkin("default", [.. parts.Attachments])],
            Animations = [.. effect.Children.Where(c => c.Kind == "play").Select(play => ReadAnimation(play, parts, output))],
        };
        output.Add(path + "_effect", AssetFormats.Effect, made.Write, false);
        output.Add(path, AssetFormats.Template, MakeTemplate(effect, path).Write);
        output.Name(effect.Name + AssetPaths.SkeletonEnding, path);
        packed.Dispose();
        pictures.ForEach(p => p.Dispose());
    }

    private static ObjectTemplate MakeTemplate(Element effect, string path)
    {
        var template = new ObjectTemplate { Name = effect.Name, Layer = ViewWriter.InterfaceLayer };
        var rect = new TemplateComponent(nameof(RectTransform));
        rect.Set("sizeDelta", "0,0");
        var player = new TemplateComponent(nameof(SkeletalEffectPlayer));
        // Has to match the name under which Write adds the effect.
        player.Set("effect", path + "_effect");
        player.Set("raycastTarget", "false");
        template.Components.AddRange([rect, player, new TemplateComponent("ActorFXSpine")]);
        return template;
    }

    private static EffectAnimation ReadAnimation(Element play, Parts parts, BundleOutput output)
    {
        var length = play.Number("length", 1);
        var tracks = new List<EffectTrack>();
        foreach (var line in play.Children)
        {
            if (!Kinds.TryGetValue(line.Kind, out var kind))
            {
                throw line.Wrong($"an animation has lines of {string.Join(", ", Kinds.Keys)}, not '{line.Kind}'");
            }
            // The index serves bone and slot tracks alike, since Parts.Add makes one slot for a
            // bone at the same position.
            var target = parts.Find(line.Name);
            // The first word is skipped because the keys stand behind the part. They are read
            // before the target is checked, so a malformed key is reported ahead of a missing
            // part.
            var keys = line.Words.Skip(1).Select(word => ReadKey(line, word)).ToList();
            if (target < 0 || keys.Count == 0)
            {
                throw line.Wrong(target < 0 ? $"there is no part '{line.Name}'" : "behind the part stand times and values, like 0:1 0.5:0");
            }
            tracks.Add(new EffectTrack(kind, target, new Curve([.. keys.Select(k => k.Time)], [.. keys.Select(k => k.Value)])));
        }
        output.CheckValues(play);
        return new EffectAnimation(play.Name, length, [.. tracks]);
    }

    private static (float Time, Vector4 Value) ReadKey(Element line, string word)
    {
        // Colon and comma split alike: "0.5:10,20" gives 0.5, 10 and 20. What can't be parsed
        // becomes NaN, which the first arm below refuses.
        var numbers = word.Split(':', ',').Select(part => float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var n) ? n : float.NaN).ToArray();
        // The order of the arms matters, as fade must come before the general pair. For fade,
        // 0.5:0 means white with alpha 0 at 0.5; for a scale, 0:2 fills all four components with
        // 2. Four numbers fit no arm and are refused.
        return numbers switch
        {
            _ when Array.Exists(numbers, float.IsNaN) => throw line.Wrong($"'{word}' is no time:value"),
            [var time, var value] when line.Kind == "fade" => (time, new Vector4(1, 1, 1, value)),
            [var time, var value] => (time, new Vector4(value)),
            [var time, var x, var y] => (time, new Vector4(x, y, 0, 0)),
            [var time, var r, var g, var b, var a] => (time, new Vector4(r, g, b, a)),
            _ => throw line.Wrong($"'{word}' has too few or too many numbers"),
        };
    }

    /// <summary>Each part is a bone with a slot for its picture.</summary>
    private sealed class Parts(List<Picture> pictures, SkiaSharp.SKRectI[] places, int textureHeight)
    {
        /// <summary>
        /// A bone's position in this list is its identity: children, slots and tracks refer to it,
        /// so the order must not change afterwards.
        /// </summary>
        public List<EffectBone> Bones { get; } = [];

        public List<EffectSlot> Slots { get; } = [];

        public List<EffectAttachment> Attachments { get; } = [];

        /// <summary>
        /// Gives the first bone of that name, or -1 if there is none.
        /// </summary>
        public int Find(string name) => Bones.FindIndex(b => b.Name == name);

        public void Add(Element part, int parent, BundleOutput output)
        {
            // Taken before the bone is added, so it is the bone's own position. Children come
            // after their parent, which lets them name it by index.
            var index = Bones.Count;
            Bones.Add(new EffectBone(part.Name, parent, part.Pair("at", Vector2.Zero), part.Number("turn", 0), part.Pair("scale", Vector2.One)));
            var picture = part.Get("picture", "");
            // A part without a picture gets a slot as well; otherwise slot and bone positions
            // would drift apart.
            Slots.Add(new EffectSlot(part.Name, index, picture));
            if (picture.Length > 0)
            {
                var found = pictures.FindIndex(p => p.Name == picture);
                if (found < 0)
                {
                    throw part.Wrong($"there is no picture '{picture}' below art; there are {string.Join(", ", pictures.Select(p => p.Name))}");
                }
                var place = places[found];
                // Turns the packer's rows, counted from the top, into a region counted from the
                // bottom: in a texture 256 high, a place from 10 to 50 starts at 206 and is 40
                // high.
                var region = new Rect(place.Left, textureHeight - place.Bottom, place.Width, place.Height);
                // Without size= the picture keeps the size that it has in the atlas.
                Attachments.Add(new EffectAttachment(index, picture, region, part.Pair("size", region.Size)));
            }
            output.CheckValues(part);
            foreach (var child in part.Children)
            {
                Add(child, index, output);
            }
        }
    }
}
