namespace Engine;

/// <summary>A call that an animation makes at a time to the components of the animator's object.</summary>
/// <param name="Time">Seconds from the clip's start.</param>
/// <param name="Function">The name of the method.</param>
/// <param name="ObjectName">An asset for the object parameter, or empty.</param>
public sealed record ClipEvent(float Time, string Function, string Text = "", float Number = 0, int Whole = 0, string ObjectName = "");

/// <summary>An animation of nodes, interface elements and properties, with calls at marked times.</summary>
public sealed class AnimationClip : EngineObject
{
    private const uint Kind = 0x314D4E41; // ANM1

    /// <summary>Seconds.</summary>
    public float Length { get; init; }

    public bool Loop { get; init; }

    public AnimationTrack[] Tracks { get; init; } = [];

    /// <summary>How the model's root travels; nothing moves while the animator ignores it.</summary>
    public Curve? RootPosition { get; init; }

    public Curve? RootRotation { get; init; }

    /// <summary>In order of time.</summary>
    public ClipEvent[] Events { get; init; } = [];

    public static AnimationClip Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        var length = reader.ReadSingle();
        var loop = reader.ReadBoolean();
        var tracks = new AnimationTrack[reader.ReadCount(12)];
        for (var i = 0; i < tracks.Length; i++)
        {
            tracks[i] = AnimationTrack.Read(reader);
        }
        var rootPosition = reader.ReadBoolean() ? Curve.Read(reader, 3) : null;
        var rootRotation = reader.ReadBoolean() ? Curve.Read(reader, 4, true) : null;
        var events = new ClipEvent[reader.ReadCount(15)];
        for (var i = 0; i < events.Length; i++)
        {
            events[i] = new ClipEvent(
                reader.ReadSingle(), reader.ReadString(), reader.ReadString(), reader.ReadSingle(), reader.ReadInt32(), reader.ReadString());
            AssetData.Require(i == 0 || events[i].Time >= events[i - 1].Time, $"the events of the animation '{name}' aren't in order");
        }
        AssetData.Require(length > 0 && float.IsFinite(length), $"the animation '{name}' has no length");
        return new AnimationClip
        {
            Name = name,
            Length = length,
            Loop = loop,
            Tracks = tracks,
            RootPosition = rootPosition,
            RootRotation = rootRotation,
            Events = events,
        };
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        writer.Write(Length);
        writer.Write(Loop);
        writer.Write(Tracks.Length);
        foreach (var track in Tracks)
        {
            track.Write(writer);
        }
        writer.Write(RootPosition is not null);
        RootPosition?.Write(writer, 3);
        writer.Write(RootRotation is not null);
        RootRotation?.Write(writer, 4);
        writer.Write(Events.Length);
        foreach (var call in Events)
        {
            writer.Write(call.Time);
            writer.Write(call.Function);
            writer.Write(call.Text);
            writer.Write(call.Number);
            writer.Write(call.Whole);
            writer.Write(call.ObjectName);
        }
    }
}
