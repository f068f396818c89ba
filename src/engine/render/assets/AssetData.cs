using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The binary building blocks of assets. Reading refuses what can't be right instead of allocating for it.</summary>
public static class AssetData
{
    public static void WriteHeader(this BinaryWriter writer, uint kind, byte version)
    {
        writer.Write(kind);
        writer.Write(version);
    }

    public static void ReadHeader(this BinaryReader reader, uint kind, byte version)
    {
        if (reader.ReadUInt32() != kind)
        {
            throw new InvalidDataException("the data is of another kind");
        }
        var found = reader.ReadByte();
        if (found != version)
        {
            throw new InvalidDataException($"version {found} of the data isn't known");
        }
    }

    public static void WriteArray<T>(this BinaryWriter writer, ReadOnlySpan<T> values) where T : unmanaged
    {
        writer.Write(values.Length);
        writer.Write(MemoryMarshal.AsBytes(values));
    }

    public static unsafe T[] ReadArray<T>(this BinaryReader reader) where T : unmanaged
    {
        var values = new T[reader.ReadCount(sizeof(T))];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }

    public static void WriteValue<T>(this BinaryWriter writer, T value) where T : unmanaged =>
        writer.Write(MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in value)));

    public static T ReadValue<T>(this BinaryReader reader) where T : unmanaged
    {
        var value = default(T);
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(new Span<T>(ref value)));
        return value;
    }

    public static T ReadEnum<T>(this BinaryReader reader) where T : struct, Enum
    {
        var value = (T)Enum.ToObject(typeof(T), reader.ReadByte());
        return Enum.IsDefined(value) ? value : throw new InvalidDataException($"{value} is no {typeof(T).Name}");
    }

    /// <summary>A number of items of at least this size that the rest of the data can hold.</summary>
    public static int ReadCount(this BinaryReader reader, int itemSize = 1)
    {
        var count = reader.ReadInt32();
        if (count < 0 || (long)count * itemSize > reader.BaseStream.Length - reader.BaseStream.Position)
        {
            throw new InvalidDataException($"{count} items don't fit into the data");
        }
        return count;
    }

    internal static void Require(bool holds, string problem)
    {
        if (!holds)
        {
            throw new InvalidDataException(problem);
        }
    }
}
