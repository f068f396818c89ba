using System.Buffers.Binary;

namespace Engine;

/// <summary>A sound as a WAV or Ogg Vorbis file in memory.</summary>
public sealed class AudioClip : EngineObject
{
    private const uint Kind = 0x31444E53; // SND1

    public AudioClip(byte[] file, string name = "")
    {
        (File, Name) = (file, name);
        IsOgg = file.AsSpan().StartsWith("OggS"u8);
        Length = IsOgg ? MeasureOgg(file) : MeasureWave(file);
        if (!(Length > 0))
        {
            throw new InvalidDataException($"'{name}' is no sound");
        }
    }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    internal byte[] File { get; }

    internal bool IsOgg { get; }

    public static AudioClip Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        return new AudioClip(reader.ReadArray<byte>(), name);
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        writer.WriteArray<byte>(File);
    }

    private protected override void Dispose()
    {
        base.Dispose();
        AudioSource.StopAll(this);
        AudioDevice.Forget(this);
    }

    /// <summary>The data's size over its rate; 0 when this is no such file.</summary>
    private static float MeasureWave(ReadOnlySpan<byte> file)
    {
        if (file.Length < 12 || !file.StartsWith("RIFF"u8) || !file[8..].StartsWith("WAVE"u8))
        {
            return 0;
        }
        var bytesPerSecond = 0u;
        for (var at = 12; at <= file.Length - 8;)
        {
            var size = BinaryPrimitives.ReadUInt32LittleEndian(file[(at + 4)..]);
            var content = file[(at + 8)..];
            if (file[at..].StartsWith("fmt "u8) && content.Length >= 12)
            {
                bytesPerSecond = BinaryPrimitives.ReadUInt32LittleEndian(content[8..]);
            }
            if (file[at..].StartsWith("data"u8))
            {
                return bytesPerSecond == 0 ? 0 : Math.Min(size, (uint)content.Length) / (float)bytesPerSecond;
            }
            if (size > content.Length)
            {
                return 0;
            }
            at += 8 + (int)size + (int)(size & 1);
        }
        return 0;
    }

    /// <summary>The last page's sample number over the rate in the first packet.</summary>
    private static float MeasureOgg(ReadOnlySpan<byte> file)
    {
        var start = file.IndexOf("\u0001vorbis"u8);
        var lastPage = file.LastIndexOf("OggS"u8);
        if (start < 0 || start + 16 > file.Length || lastPage + 14 > file.Length)
        {
            return 0;
        }
        var rate = BinaryPrimitives.ReadUInt32LittleEndian(file[(start + 12)..]);
        var samples = BinaryPrimitives.ReadInt64LittleEndian(file[(lastPage + 6)..]);
        return rate == 0 ? 0 : samples / (float)rate;
    }
}
