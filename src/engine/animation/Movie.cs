/*
 * Holds a film in memory with its pictures still encoded, and reads and writes it as one binary
 * stream. Read and Write have to keep the same order: header, name, rate, pictures, then a flag
 * that tells whether sound follows.
 */
namespace Engine;

/// <summary>A film: pictures as JPEG or WebP files at a steady rate, and their sound.</summary>
public sealed class Movie : EngineObject
{
    private const uint Kind = 0x31564F4D; // MOV1

    /// <summary>Pictures a second.</summary>
    public required float FrameRate { get; init; }

    public required byte[][] Frames { get; init; }

    public AudioClip? Sound { get; init; }

    /// <summary>Seconds.</summary>
    public float Length => Frames.Length / FrameRate;

    public static Movie Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        var frameRate = reader.ReadSingle();
        // Length divides by the rate, so 0 must not get through; NaN fails the pattern too.
        AssetData.Require(frameRate is > 0 and <= 120, $"the film '{name}' can't run at {frameRate} pictures a second");
        var frames = new byte[reader.ReadCount(4)][];
        for (var i = 0; i < frames.Length; i++)
        {
            frames[i] = reader.ReadArray<byte>();
        }
        return new Movie { Name = name, FrameRate = frameRate, Frames = frames, Sound = reader.ReadBoolean() ? AudioClip.Read(reader) : null };
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        writer.Write(FrameRate);
        writer.Write(Frames.Length);
        foreach (var frame in Frames)
        {
            writer.WriteArray<byte>(frame);
        }
        // Read takes this flag to decide whether to go on with an AudioClip.
        writer.Write(Sound is not null);
        Sound?.Write(writer);
    }
}
