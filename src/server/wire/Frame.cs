using System.Buffers.Binary;
using Records;

namespace Practice;

/// <summary>One frame: an 18-byte little-endian head and the record behind it.</summary>
public readonly record struct Frame(byte[] Bytes)
{
    public const int HeadSize = 18;

    /// <summary>The most that a client may send at once, in bytes.</summary>
    public const int LargestSent = 1 << 20;

    public int Size => BinaryPrimitives.ReadInt32LittleEndian(Bytes);
    public short OpCode => BinaryPrimitives.ReadInt16LittleEndian(Bytes.AsSpan(4));
    public short State => BinaryPrimitives.ReadInt16LittleEndian(Bytes.AsSpan(6));

    /// <summary>0: not numbered. Above 0: counted by the server. Below 0: counted by the client.</summary>
    public int Number => BinaryPrimitives.ReadInt32LittleEndian(Bytes.AsSpan(8));
    public short Flag => BinaryPrimitives.ReadInt16LittleEndian(Bytes.AsSpan(12));
    public int DataSize => BinaryPrimitives.ReadInt32LittleEndian(Bytes.AsSpan(14));

    public static Frame Of(object record, int state = 0, int number = 0) => Coded(Opcodes.Of(record.GetType()), record, state, number);

    public static Frame Coded(short opCode, object record, int state = 0, int number = 0)
    {
        var stream = new MemoryStream();
        stream.SetLength(HeadSize);
        stream.Position = HeadSize;
        RecordCodec.Encode(stream, record);
        return Headed(stream.ToArray(), opCode, state, number);
    }

    /// <summary>A frame without a record.</summary>
    public static Frame Bare(short opCode, int state = 0, int number = 0) =>
        Headed(new byte[HeadSize], opCode, state, number);

    /// <summary>Only a refusal may lack required parts.</summary>
    public object Decode(Type type)
    {
        var body = Bytes.AsMemory(HeadSize);
        return State == 0 ? RecordCodec.DecodeWhole(type, body) : RecordCodec.Decode(type, body);
    }

    private static Frame Headed(byte[] bytes, short opCode, int state, int number)
    {
        BinaryPrimitives.WriteInt32LittleEndian(bytes, bytes.Length);
        BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(4), opCode);
        BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(6), checked((short)state));
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(8), number);
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(14), bytes.Length - HeadSize);
        return new Frame(bytes);
    }
}
