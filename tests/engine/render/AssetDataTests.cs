/*
 * Writes a sample of each asset kind to bytes and reads it back, whole or damaged. Samples pairs
 * each kind's name with a writer and with a reader that returns the loaded asset's own Write
 * method, so both tests handle all kinds alike. Kinds hands the names to xUnit, and each name
 * becomes a case of both theories. The helpers at the end build the larger samples. A new kind
 * needs just an entry in Samples to be covered by both tests.
 */
namespace Engine.Tests;

/// <summary>Every kind of asset survives its binary form, and damaged data is refused, never believed.</summary>
public class AssetDataTests
{
    /// <summary>
    /// This must stay above Samples: static initializers run in the order of the text, and Samples
    /// calls Controller, which puts this curve into its clip.
    /// </summary>
    private static readonly Curve Rise = new([0, 0.5f, 1], [Vector4.Zero, new(1, 2, 3, 0), new(4, 0, 0, 0)], Interpolation.Linear);

    /// <summary>
    /// Only names are passed on, so cases are easy to tell apart in the results; the delegates are
    /// looked up inside the test.
    /// </summary>
    public static TheoryData<string> Kinds => [.. Samples.Keys];

    private static Dictionary<string, (Action<BinaryWriter> Write, Func<BinaryReader, Action<BinaryWriter>> Read)> Samples { get; } = new()
    {
        ["texture"] = (Picture().Write, r => Texture.Read(r).Write),
        ["sprite"] = (new Sprite(Texture.White, new Rect(0, 0, 1, 1), new Vector4(1, 0, 1, 0)).Write, r => Sprite.Read(r).Write),
        ["shader"] = (
            new Shader("Test", new ShaderPass("v", "f") { Blend = BlendMode.Alpha }) { Defaults = { ["_Color"] = Vector4.One } }.Write,
            r => Shader.Read(r).Write),
        ["material"] = (new Material(Shader.FindBuiltIn("Lit")) { Color = Color.Red, Queue = 2500 }.Write, r => Material.Read(r).Write),
        ["mesh"] = (Triangle(Triangle()).Write, r => Mesh.Read(r).Write),
        ["skeleton"] = (
            new Skeleton(
                new Bone("Hips", -1, Vector3.UnitY, Quaternion.Identity, Vector3.One),
                new Bone("Leg", 0, -Vector3.UnitY, Quaternion.Identity, Vector3.One)).Write,
            r => Skeleton.Read(r).Write),
        ["controller"] = (Controller().Write, r => AnimationController.Read(r).Write),
        ["effect"] = (Effect().Write, r => SkeletalEffect.Read(r).Write),
        ["sound"] = (new AudioClip(Sounds.CreateWave(0.01f), "beep").Write, r => AudioClip.Read(r).Write),
        ["movie"] = (
            new Movie { FrameRate = 12, Frames = [Picture().Encode()], Sound = new AudioClip(Sounds.CreateWave(0.01f)) }.Write,
            r => Movie.Read(r).Write),
    };

    [Theory]
    [MemberData(nameof(Kinds))]
    public void AssetsSurviveTheirBinaryForm(string kind)
    {
        var (write, read) = Samples[kind];
        var bytes = ToBytes(write);
        // Comparing what is written before and after reading needs no equality on the assets
        // themselves.
        Assert.Equal(bytes, ToBytes(read(Open(bytes))));
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void DamagedDataIsRefused(string kind)
    {
        // Reading bad data may log a lot, so the console is kept quiet during the many attempts.
        Log.WritesToConsole = false;
        var (write, read) = Samples[kind];
        var bytes = ToBytes(write);
        // The step keeps the cuts below about a hundred: 1000 bytes give steps of 11 and 91 cuts,
        // while under 97 bytes each length is tried. The full length is never reached, so each cut
        // has to be refused.
        for (var length = 0; length < bytes.Length; length += 1 + bytes.Length / 97)
        {
            Assert.True(IsRefused(read, bytes[..length]), $"{length} of {bytes.Length} bytes were believed");
        }
        var random = new Random(5);
        for (var i = 0; i < 300; i++)
        {
            var damaged = (byte[])bytes.Clone();
            damaged[random.Next(5, bytes.Length)] = (byte)random.Next(256);
            // The result is not checked, as a changed byte may still give a valid asset, or even
            // be the same value as before. What counts is that no other kind of exception comes
            // out.
            IsRefused(read, damaged);
        }
        Log.WritesToConsole = true;
    }

    /// <summary>Anything but a refusal fails the test.</summary>
    private static bool IsRefused(Func<BinaryReader, Action<BinaryWriter>> read, byte[] bytes)
    {
        // Reading past the end throws EndOfStreamException, which is an IOException;
        // InvalidDataException is not one and has to be named. Others, such as an index out of
        // range, pass through and fail the test.
        try
        {
            read(Open(bytes));
            return false;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException)
        {
            return true;
        }
    }

    private static byte[] ToBytes(Action<BinaryWriter> write)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        write(writer);
        // The bytes can be taken while the writer is still open, because BinaryWriter passes them
        // on to the stream without holding any back.
        return stream.ToArray();
    }

    private static BinaryReader Open(byte[] bytes) => new(new MemoryStream(bytes));

    /// <summary>
    /// Four by two pixels of four bytes each need exactly 32 bytes.
    /// </summary>
    private static Texture Picture() => new(4, 2, [.. Enumerable.Repeat((byte)255, 32)]) { Filter = TextureFilter.Trilinear };

    /// <summary>
    /// The sample gives one triangle to another as its far mesh, so a mesh within a mesh is covered
    /// too. Colours and weights have one entry for each of the three vertices.
    /// </summary>
    private static Mesh Triangle(Mesh? far = null) => new(
        [Vector3.Zero, Vector3.UnitY, Vector3.UnitX], [Vector3.UnitZ, Vector3.UnitZ, Vector3.UnitZ], new Vector2[3], [0, 1, 2])
    {
        Far = far,
        Colors = [1, 2, 3],
        Weights = [BoneWeight.To(0), BoneWeight.To(1), BoneWeight.To(1)],
    };

    private static AnimationController Controller()
    {
        var clip = new AnimationClip
        {
            Name = "run",
            Length = 1,
            Loop = true,
            RootPosition = Rise,
            Tracks = [new AnimationTrack("Leg", TrackKind.Position, Rise), new AnimationTrack("", TrackKind.Property, Rise) { Property = "Image.Color" }],
            Events = [new ClipEvent(0.5f, "Step", "left", 1.5f, 2, "a/b")],
        };
        // Both states use the same clip but differ in speed and tag, so values of the state are
        // tested apart from those of the clip.
        return new AnimationController(new AnimationState("run", clip), new AnimationState("flee", clip) { Speed = 2, Tag = "fast" });
    }

    /// <summary>
    /// Holds at least one of each part an effect is made of. The name "a" has to agree between
    /// slot, attachment and track, and the two tracks cover both a list of attachments and a curve
    /// with several keys.
    /// </summary>
    private static SkeletalEffect Effect() => new()
    {
        Name = "glow",
        Texture = Picture(),
        Bones = [new EffectBone("root", -1, Vector2.Zero, 0, Vector2.One)],
        Slots = [new EffectSlot("light", 0, "a")],
        Skins = [new EffectSkin("default", [new EffectAttachment(0, "a", new Rect(0, 0, 2, 2), new Vector2(20))])],
        Animations =
        [
            new EffectAnimation("in", 1,
            [
                new EffectTrack(EffectTrackKind.SlotAttachment, 0, new Curve([0], [Vector4.Zero])) { Attachments = ["a"] },
                new EffectTrack(EffectTrackKind.BonePosition, 0, new Curve([0, 1], [Vector4.Zero, new Vector4(5, 6, 0, 0)])),
            ]),
        ],
    };
}
