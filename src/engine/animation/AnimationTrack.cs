namespace Engine;

/// <summary>What a track of an animation changes.</summary>
public enum TrackKind : byte
{
    /// <summary>The local position in metres, or the anchored position of an interface element.</summary>
    Position,

    /// <summary>The local rotation, as a quaternion.</summary>
    Rotation,
    Scale,

    /// <summary>The size of an interface element beyond its anchors.</summary>
    Size,

    /// <summary>Above 0 the object is active.</summary>
    Active,

    /// <summary>A property of a component: a number, colour, vector or truth value.</summary>
    Property,
}

/// <summary>One thing of one node that an animation changes.</summary>
/// <param name="Path">Names from the animator's object down ("Body/Arm"), a bone's name alone, or empty for the object itself.</param>
public sealed record AnimationTrack(string Path, TrackKind Kind, Curve Curve)
{
    /// <summary>"Component.Property" for tracks of that kind.</summary>
    public string Property { get; init; } = "";

    internal void Write(BinaryWriter writer)
    {
        writer.Write(Path);
        writer.Write((byte)Kind);
        writer.Write(Property);
        Curve.Write(writer, Width(Kind));
    }

    internal static AnimationTrack Read(BinaryReader reader)
    {
        var path = reader.ReadString();
        var kind = reader.ReadEnum<TrackKind>();
        var property = reader.ReadString();
        return new AnimationTrack(path, kind, Curve.Read(reader, Width(kind), kind == TrackKind.Rotation)) { Property = property };
    }

    private static int Width(TrackKind kind) => kind switch
    {
        TrackKind.Position or TrackKind.Scale => 3,
        TrackKind.Size => 2,
        TrackKind.Active => 1,
        _ => 4,
    };
}
