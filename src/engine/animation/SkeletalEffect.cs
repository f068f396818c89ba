/*
 * Describes a 2D effect as data, with bones, slots on bones, skins of attachments for slots, and
 * animations whose tracks move bones or change slots, and reads and writes it in binary. These
 * parts refer to each other by index into the effect's arrays, and Check proves the indices before
 * writing and before a read effect is handed out. Each Write method has a Read counterpart that
 * must take the same fields in the same order. Read runs all of ReadSteps at once, while a routine
 * can spread the steps over frames.
 */
using System.Collections;

namespace Engine;

/// <summary>A bone of a 2D effect at rest, relative to its parent; parents stand before their children. Pixels and degrees.</summary>
public sealed record EffectBone(string Name, int Parent, Vector2 Position, float Rotation, Vector2 Scale);

/// <summary>A place on a bone that shows one attachment at a time. Slots are drawn in their order.</summary>
/// <param name="Attachment">What it shows at rest, or empty.</param>
public sealed record EffectSlot(string Name, int Bone, string Attachment)
{
    public Color Color { get; init; } = Color.White;
}

/// <summary>A picture that a slot can show.</summary>
/// <param name="Slot">Index of the slot.</param>
/// <param name="Region">Pixels of the effect's texture, from its lower left corner.</param>
/// <param name="Size">Pixels on the bone.</param>
public sealed record EffectAttachment(int Slot, string Name, Rect Region, Vector2 Size)
{
    public Vector2 Position { get; init; }

    public float Rotation { get; init; }
}

/// <summary>A set of attachments. The skin "default" fills in for what others lack.</summary>
public sealed record EffectSkin(string Name, EffectAttachment[] Attachments);

/// <summary>
/// The order counts: the kinds are stored as bytes, and Check takes all up to BoneScale for tracks
/// of bones and the rest for tracks of slots.
/// </summary>
public enum EffectTrackKind : byte
{
    /// <summary>Pixels added to the bone's place at rest.</summary>
    BonePosition,

    /// <summary>Degrees added to the bone's rotation at rest.</summary>
    BoneRotation,

    /// <summary>Factors of the bone's scale at rest.</summary>
    BoneScale,

    /// <summary>The slot's colour; alpha fades it.</summary>
    SlotColor,

    /// <summary>The slot's attachment: the number of a name of the track, -1 for none.</summary>
    SlotAttachment,
}

/// <param name="Target">Index of the bone or slot.</param>
public sealed record EffectTrack(EffectTrackKind Kind, int Target, Curve Curve)
{
    /// <summary>
    /// The names that the curve of a SlotAttachment track picks by number: with "a" and "b", 0
    /// shows "a" and 1 shows "b".
    /// </summary>
    public string[] Attachments { get; init; } = [];
}

/// <param name="Length">Seconds.</param>
public sealed record EffectAnimation(string Name, float Length, EffectTrack[] Tracks);

/// <summary>A 2D effect of pictures on bones, with its animations.</summary>
public sealed class SkeletalEffect : EngineObject
{
    private const uint Kind = 0x31584645; // EFX1

    public required Texture Texture { get; init; }

    public required EffectBone[] Bones { get; init; }

    public required EffectSlot[] Slots { get; init; }

    public required EffectSkin[] Skins { get; init; }

    public required EffectAnimation[] Animations { get; init; }

    public EffectAnimation? FindAnimation(string name) => Array.Find(Animations, a => a.Name == name);

    public static SkeletalEffect Read(BinaryReader reader)
    {
        SkeletalEffect? read = null;
        // The loop needs no body, as MoveNext does the reading. The last step calls the callback,
        // so read is set when the loop ends; a failure leaves as an exception.
        for (var steps = ReadSteps(reader, e => read = e); steps.MoveNext();)
        {
        }
        return read!;
    }

    /// <summary>Reads as a routine, a section a frame.</summary>
    public static IEnumerator ReadSteps(BinaryReader reader, Action<SkeletalEffect> finished)
    {
        // Nothing is read until the first MoveNext, and the reader has to stay open until the last
        // one.
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        yield return null;
        var texture = AssetFormats.Register(Texture.Read(reader));
        yield return null;
        // The number is the least count of bytes one item takes, here 25: 1 for an empty name, 4
        // for the parent, 8 for the position, 4 for the rotation and 8 for the scale. A change to
        // the fields of an item has to change its number too.
        var bones = ReadItems(reader, 25, ReadBone);
        yield return null;
        var slots = ReadItems(reader, 22, ReadSlot);
        yield return null;
        // A skin takes at least 5 bytes: 1 for an empty name and 4 for the count of its
        // attachments.
        var skins = new EffectSkin[reader.ReadCount(5)];
        for (var i = 0; i < skins.Length; i++)
        {
            skins[i] = new EffectSkin(reader.ReadString(), ReadItems(reader, 41, ReadAttachment));
        }
        yield return null;
        var animations = ReadItems(reader, 9, ReadAnimation);
        yield return null;
        var effect = new SkeletalEffect { Name = name, Texture = texture, Bones = bones, Slots = slots, Skins = skins, Animations = animations };
        // Comes before the callback, so nobody receives an effect whose indices lead nowhere.
        effect.Check();
        yield return null;
        finished(effect);
    }

    public void Write(BinaryWriter writer)
    {
        // Comes before the first byte, so a broken effect throws without leaving half of it in the
        // stream.
        Check();
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        Texture.Write(writer);
        WriteItems(writer, Bones, WriteBone);
        WriteItems(writer, Slots, WriteSlot);
        writer.Write(Skins.Length);
        foreach (var skin in Skins)
        {
            writer.Write(skin.Name);
            WriteItems(writer, skin.Attachments, WriteAttachment);
        }
        WriteItems(writer, Animations, WriteAnimation);
    }

    /// <summary>
    /// How many components of each curve value are stored. Writing and reading both ask here, so
    /// another width for a kind makes files written before unreadable.
    /// </summary>
    private static int Width(EffectTrackKind kind) => kind switch
    {
        EffectTrackKind.BonePosition or EffectTrackKind.BoneScale => 2,
        EffectTrackKind.SlotColor => 4,
        _ => 1,
    };

    private static void WriteBone(BinaryWriter writer, EffectBone bone)
    {
        writer.Write(bone.Name);
        writer.Write(bone.Parent);
        writer.WriteValue(bone.Position);
        writer.Write(bone.Rotation);
        writer.WriteValue(bone.Scale);
    }

    private static EffectBone ReadBone(BinaryReader reader) =>
        new(reader.ReadString(), reader.ReadInt32(), reader.ReadValue<Vector2>(), reader.ReadSingle(), reader.ReadValue<Vector2>());

    private static void WriteSlot(BinaryWriter writer, EffectSlot slot)
    {
        writer.Write(slot.Name);
        writer.Write(slot.Bone);
        writer.Write(slot.Attachment);
        writer.WriteValue(slot.Color);
    }

    /// <summary>
    /// C# evaluates the arguments from left to right and the initializer after them, which gives
    /// the order of WriteSlot: name, bone, attachment, colour.
    /// </summary>
    private static EffectSlot ReadSlot(BinaryReader reader) =>
        new(reader.ReadString(), reader.ReadInt32(), reader.ReadString()) { Color = reader.ReadValue<Color>() };

    private static void WriteAttachment(BinaryWriter writer, EffectAttachment attachment)
    {
        writer.Write(attachment.Slot);
        writer.Write(attachment.Name);
        writer.WriteValue(attachment.Region);
        writer.WriteValue(attachment.Size);
        writer.WriteValue(attachment.Position);
        writer.Write(attachment.Rotation);
    }

    /// <summary>
    /// As with the slots, the order of evaluation is the order in the file; moving an argument or a
    /// line of the initializer changes what is read.
    /// </summary>
    private static EffectAttachment ReadAttachment(BinaryReader reader) =>
        new(reader.ReadInt32(), reader.ReadString(), reader.ReadValue<Rect>(), reader.ReadValue<Vector2>())
        {
            Position = reader.ReadValue<Vector2>(),
            Rotation = reader.ReadSingle(),
        };

    private static void WriteAnimation(BinaryWriter writer, EffectAnimation animation)
    {
        writer.Write(animation.Name);
        writer.Write(animation.Length);
        WriteItems(writer, animation.Tracks, static (w, track) =>
        {
            // The kind goes ahead of the curve because the reader needs it to know the curve's
            // width.
            w.Write((byte)track.Kind);
            w.Write(track.Target);
            track.Curve.Write(w, Width(track.Kind));
            WriteItems(w, track.Attachments, static (w, name) => w.Write(name));
        });
    }

    private static EffectAnimation ReadAnimation(BinaryReader reader) => new(reader.ReadString(), reader.ReadSingle(), ReadItems(reader, 18, static r =>
    {
        var kind = r.ReadEnum<EffectTrackKind>();
        // Attachments are read for every kind of track, since an empty list is written as a count
        // of 0.
        return new EffectTrack(kind, r.ReadInt32(), Curve.Read(r, Width(kind))) { Attachments = ReadItems(r, 1, static r => r.ReadString()) };
    }));

    private static void WriteItems<T>(BinaryWriter writer, T[] items, Action<BinaryWriter, T> write)
    {
        writer.Write(items.Length);
        foreach (var item in items)
        {
            write(writer, item);
        }
    }

    /// <summary>
    /// Counterpart of WriteItems: a count, then the items one after another. The least size goes to
    /// ReadCount along with the count.
    /// </summary>
    private static T[] ReadItems<T>(BinaryReader reader, int leastSize, Func<BinaryReader, T> read)
    {
        var items = new T[reader.ReadCount(leastSize)];
        for (var i = 0; i < items.Length; i++)
        {
            items[i] = read(reader);
        }
        return items;
    }

    /// <summary>
    /// Throws at the first broken rule, with the effect's name in the message. Code that uses a
    /// checked effect can follow its indices without testing them again.
    /// </summary>
    private void Check()
    {
        for (var i = 0; i < Bones.Length; i++)
        {
            // A parent of -1 means none, and the first bone can have no other. As parents come
            // first, one pass in order can place all bones.
            AssetData.Require(Bones[i].Parent >= -1 && Bones[i].Parent < i, $"{Name}: the parent of bone '{Bones[i].Name}' doesn't stand before it");
        }
        foreach (var slot in Slots)
        {
            AssetData.Require(slot.Bone >= 0 && slot.Bone < Bones.Length, $"{Name}: the slot '{slot.Name}' has no bone");
        }
        foreach (var attachment in Skins.SelectMany(s => s.Attachments))
        {
            AssetData.Require(attachment.Slot >= 0 && attachment.Slot < Slots.Length, $"{Name}: the attachment '{attachment.Name}' has no slot");
        }
        foreach (var animation in Animations)
        {
            AssetData.Require(animation.Length > 0, $"{Name}: the animation '{animation.Name}' has no length");
            foreach (var track in animation.Tracks)
            {
                // The limit depends on what the track's index points into, bones or slots.
                var targets = track.Kind <= EffectTrackKind.BoneScale ? Bones.Length : Slots.Length;
                AssetData.Require(track.Target >= 0 && track.Target < targets, $"{Name}: a track of '{animation.Name}' has no target");
                // Only attachment tracks have names to check. With two names, values from -1 to
                // below 2 pass, where -1 shows nothing.
                AssetData.Require(track.Kind != EffectTrackKind.SlotAttachment || Array.TrueForAll(track.Curve.Values, v => v.X >= -1 && v.X < track.Attachments.Length),
                    $"{Name}: a track of '{animation.Name}' shows an attachment without a name");
            }
        }
    }
}
