using System.Text;

namespace Game;

/// <summary>A log line on its way to the developers' console: one datagram, nothing around it.</summary>
public class LogPacket
{
    public string logString = "";
    public string stackTrace = "";
    public int type;

    /// <summary>What a damaged packet still holds; the rest stays empty.</summary>
    public static LogPacket FromByteArray(byte[] bytes)
    {
        var packet = new LogPacket();
        using var reader = new BinaryReader(new MemoryStream(bytes));
        try
        {
            packet.logString = reader.ReadString();
            packet.stackTrace = reader.ReadString();
            packet.type = reader.ReadInt32();
        }
        catch (Exception e) when (e is IOException or FormatException)
        {
            Log.Error(e.Message);
        }
        return packet;
    }

    public byte[] ToByteArray()
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes, Encoding.UTF8);
        writer.Write(logString);
        writer.Write(stackTrace);
        writer.Write(type);
        return bytes.ToArray();
    }
}
