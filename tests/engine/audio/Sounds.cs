using System.Text;

namespace Engine.Tests;

internal static class Sounds
{
    /// <summary>Silence as a WAV file: 8,000 samples a second, 16 bits.</summary>
    public static byte[] CreateWave(float seconds)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        var size = (int)(seconds * 8000) * 2;
        void Mark(string text) => writer.Write(Encoding.ASCII.GetBytes(text));
        Mark("RIFF");
        writer.Write(36 + size);
        Mark("WAVEfmt ");
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(8000);
        writer.Write(16000);
        writer.Write((short)2);
        writer.Write((short)16);
        Mark("data");
        writer.Write(size);
        writer.Write(new byte[size]);
        return stream.ToArray();
    }
}
