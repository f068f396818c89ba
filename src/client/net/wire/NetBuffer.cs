/*
 * Builds outgoing frames and reads received ones in one memory stream that the pool hands out
 * again and again. Writing begins with GetWriter, puts the record behind the room left for the
 * header and fills the header in last, when the size is known; EndWriteData then fixes MemorySize
 * and turns the buffer to reading. TryReadAsDataPacket goes the other way: it checks the header,
 * finds the type by opcode and decodes the record. Bytes of earlier uses stay in the array, so
 * sizes are checked before the contents are used.
 */
using System.Diagnostics;
using System.Text;
using Records;

namespace XNetwork;

/// <summary>
/// One frame: an 18-byte little-endian header and the encoded record. Whoever keeps a buffer beyond the call
/// that handed it over holds it, and lets it go once; the last to let go returns it to the pool.
/// </summary>
public sealed class NetBuffer
{
    public const int HeadSize = 18;
    public const int PacketSizeSeekPos = 0;
    public const int OpCodeSeekPos = 4;
    public const int StateSeekPos = 6;
    public const int AckNumberSeekPos = 8;
    public const int FlagSeekPos = 12;
    public const int DataSizeSeekPos = 14;
    public const int DataSeekPos = 18;

    /// <summary>Opcode to flag: what an acknowledgement repeats of the frame it answers.</summary>
    public const int HeadInfoSeekPos = 4;
    /// <summary>
    /// Opcode 2, state 2, acknowledgement number 4 and flag 2 bytes: positions 4 to 13.
    /// </summary>
    public const int HeadInfoSize = 10;

    /// <summary>
    /// Counts the header too. A frame of exactly 1,048,576 bytes still passes.
    /// </summary>
    public const int SendPacketMaxSize = 0x100000;
    public const int ReceivePacketMaxSize = 0x1000000;

    /// <summary>A buffer that had to grow beyond this gives its memory back before it is pooled.</summary>
    private const int KeptCapacity = 0x10000;

    /// <summary>
    /// Complaints 1 to 20 of the process carry a stack, later ones only their text.
    /// </summary>
    private const int TracedComplaints = 20;

    private static int lastIndex;
    private static int complaints;

    private readonly MemoryStream stream = new();
    private readonly BinaryWriter writer;
    private readonly BinaryReader reader;
    private readonly int thisIndex = ++lastIndex;
    private bool isWriting = true;
    private int memorySize;
    private bool hasTrueDisposed;
    private int holders;

    internal NetBuffer()
    {
        writer = new BinaryWriter(stream);
        reader = new BinaryReader(stream);
    }

    public enum WriterMode
    {
        Begin = 0,
        Continue = 1,
    }

    public PacketType PacketType { get; set; }

    public bool IsWriting => isWriting;

    /// <summary>For log lines.</summary>
    public int Index => thisIndex;

    /// <summary>Valid up to <see cref="MemorySize"/>.</summary>
    public byte[] Buffer => stream.GetBuffer();

    public int MemorySize
    {
        get => memorySize;
        set
        {
            memorySize = value;
            stream.Position = 0;
        }
    }

    /// <summary>
    /// While writing, the size so far; afterwards the finished size, because the stream's position
    /// then belongs to the reader.
    /// </summary>
    public int CurrentPos => isWriting ? (int)stream.Position : memorySize;

    public int SeekPos
    {
        set => stream.Position = value;
    }

    public static NetBuffer Create() => NetBufferPool.Instance.GetNetBuffer();

    public NetBuffer Hold()
    {
        Interlocked.Increment(ref holders);
        return this;
    }

    public void Release()
    {
        // The decrement's own result is used, since a second read of the field could let two
        // threads both see 0. Example: Create gives 1, Hold makes 2, two releases give 1 and then
        // 0, and only the last returns the buffer.
        var left = Interlocked.Decrement(ref holders);
        if (left < 0)
        {
            // Going on would put the buffer into the pool a second time, and two users would then
            // share it.
            throw new InvalidOperationException("the buffer was let go more often than it was held");
        }
        if (left == 0)
        {
            NetBufferPool.Instance.TakeBack(this);
        }
    }

    public BinaryWriter GetWriter(WriterMode mode)
    {
        // Continue appends only while writing is still open. After EndWrite or GetReader it starts
        // over like Begin, so a finished frame can't be extended this way.
        if (mode == WriterMode.Begin || !isWriting)
        {
            stream.SetLength(0);
            MemorySize = 0;
        }
        isWriting = true;
        return writer;
    }

    public void EndWrite() => EndWriteData((int)stream.Position);

    public void EndWriteData(int size)
    {
        // Only the first end counts. A buffer already turned to reading keeps its size, so new
        // contents need GetWriter first.
        if (!isWriting)
        {
            return;
        }
        isWriting = false;
        MemorySize = size;
    }

    public BinaryReader GetReader(int beginSeekPos)
    {
        isWriting = false;
        stream.Position = beginSeekPos;
        return reader;
    }

    /// <summary>
    /// Reads the array directly and leaves the stream's position alone. It doesn't look at
    /// MemorySize, so the caller must check that the bytes belong to this frame.
    /// </summary>
    public short ReadShortAt(int beginSeekPos) => BitConverter.ToInt16(stream.GetBuffer(), beginSeekPos);

    public int ReadIntAt(int beginSeekPos) => BitConverter.ToInt32(stream.GetBuffer(), beginSeekPos);

    public void WriteDataPacket(Type dataType, object? data, int ackNumber)
    {
        GetWriter(WriterMode.Begin);
        WriteDataAndEndWriteData(dataType, data, ackNumber);
    }

    /// <summary>A record too large to send leaves the buffer empty.</summary>
    public void WriteDataAndEndWriteData(Type dataType, object? data, int ackNumber)
    {
        var opCode = NetworkUtility.GetSendPacketsType(dataType);
        // Leaves 18 bytes free for the header. A record of 40 bytes ends at position 58, so the
        // header gets packet size 58 and data size 40. With null data the position stays at 18,
        // and a bare header results.
        stream.Position = DataSeekPos;
        if (data == null)
        {
            Log.Error($"数据包为空，opCode为{opCode}");
        }
        else
        {
            Encode(data, opCode);
        }
        var size = (int)stream.Position;
        if (size > SendPacketMaxSize)
        {
            Log.Error(CreateStackTrace($"数据包过大，请迅速通知程序: {dataType.Name}-{size}"));
            // Callers can tell the refusal by a MemorySize of 0.
            GetWriter(WriterMode.Begin);
            return;
        }
        WriteDataHeadAndEndWriteData(opCode, size, ackNumber);
    }

    public void WriteDataHeadAndEndWriteData(short opCode, int packetSize, int ackNumber)
    {
        stream.Position = 0;
        writer.Write(packetSize);
        writer.Write(opCode);
        writer.Write((short)0);
        writer.Write(ackNumber);
        writer.Write((short)0);
        writer.Write(packetSize - HeadSize);
        // The size is passed on because the position is now 18, just behind the header; EndWrite
        // would cut the record off.
        EndWriteData(packetSize);
    }

    /// <summary>Numbers a frame that is already written.</summary>
    public void WriteAckNumber(int ackNumber) => BitConverter.TryWriteBytes(stream.GetBuffer().AsSpan(AckNumberSeekPos), ackNumber);

    public void WritePingPacket(short code)
    {
        GetWriter(WriterMode.Begin);
        WriteDataHeadAndEndWriteData(code, HeadSize, 0);
    }

    public void WriteAckPacket(byte[] data)
    {
        GetWriter(WriterMode.Begin);
        writer.Write(HeadSize);
        // The source needs at least 14 bytes. With 4 bytes of size before and 4 of data size
        // after, the frame comes to 18.
        writer.Write(data, HeadInfoSeekPos, HeadInfoSize);
        writer.Write(0);
        EndWrite();
    }

    public void WriteErrorPacket(string msg)
    {
        GetWriter(WriterMode.Begin);
        // Has no header, only a length-prefixed string, so it must be read with GetReader from 0
        // and not as a data packet.
        writer.Write(msg);
        EndWrite();
    }

    /// <summary>The header's state and the record, or nothing where the frame yields none.</summary>
    public (short State, object Record)? TryReadAsDataPacket(out short opCode)
    {
        opCode = 0;
        if (memorySize < HeadSize)
        {
            Complain($"包长不对，包长为{memorySize}，opCode:{opCode}");
            return null;
        }
        opCode = ReadShortAt(OpCodeSeekPos);
        var state = ReadShortAt(StateSeekPos);
        var type = NetworkUtility.GetRecvType(opCode);
        if (type == null)
        {
            Complain($"通过opCode没找到对应的protobuf类型:{opCode}");
            return null;
        }
        var size = ReadIntAt(PacketSizeSeekPos);
        // A smaller size would give the body a negative length, a larger one would take in bytes
        // of an earlier use. With 50 bytes received, a claimed 58 is refused; a claimed 40 gives a
        // body of 22, and the rest is ignored.
        if (size < HeadSize || size > memorySize)
        {
            Complain($"包长不对，包长为{size}，opCode:{opCode}");
            return null;
        }
        // A record that fails to decode throws, unlike the refusals above, which return null.
        return (state, Decode(type, size, opCode, state != 0));
    }

    public void ClearData()
    {
        MemorySize = 0;
        PacketType = PacketType.Data;
    }

    public static string CreateStackTrace(string str)
    {
        var text = new StringBuilder(str).AppendLine();
        // Skips one frame, this method's own, so the list starts with its caller.
        foreach (var frame in new StackTrace(1, true).GetFrames())
        {
            text.Append(frame.GetFileName()).Append("__").Append(frame.GetFileLineNumber()).Append("__").Append(frame.GetMethod()?.Name).AppendLine();
        }
        return text.Append("=========================================").ToString();
    }

    public void Dispose()
    {
        if (hasTrueDisposed)
        {
            return;
        }
        hasTrueDisposed = true;
        writer.Dispose();
        reader.Dispose();
        stream.Dispose();
    }

    /// <summary>Gives a buffer from the pool its first holder.</summary>
    internal NetBuffer Take()
    {
        holders = 1;
        isWriting = true;
        return this;
    }

    internal void Rest()
    {
        ClearData();
        if (stream.Capacity > KeptCapacity)
        {
            // The length must go first, because a stream's capacity can't be set below its length.
            stream.SetLength(0);
            stream.Capacity = 0;
        }
    }

    private void Encode(object data, short opCode)
    {
        try
        {
            RecordCodec.Encode(stream, data);
        }
        catch (Exception)
        {
            Log.Error(CreateStackTrace($"protobuf序列化失败，opCode为{opCode}"));
            // The buffer is left half written and still open; GetWriter with Begin makes it usable
            // again.
            throw;
        }
    }

    /// <param name="isRefusal">these may lack anything</param>
    private object Decode(Type type, int size, short opCode, bool isRefusal)
    {
        try
        {
            // A view of the buffer's own array, not a copy, so the buffer must stay held while the
            // record is decoded.
            var body = new ReadOnlyMemory<byte>(stream.GetBuffer(), DataSeekPos, size - DataSeekPos);
            return isRefusal ? RecordCodec.Decode(type, body) : RecordCodec.DecodeWhole(type, body);
        }
        catch (Exception)
        {
            Complain($"protobuf反序列化失败，opCode为{opCode}");
            throw;
        }
    }

    /// <summary>Of a frame that can't be used. A stack costs half a millisecond, and a broken server may send thousands.</summary>
    private static void Complain(string text) => Log.Error(complaints++ < TracedComplaints ? CreateStackTrace(text) : text);
}
