using System.Buffers.Binary;
using SharpCompress.Compressors;
using SharpCompress.Compressors.BZip2;

namespace Game;

/// <summary>
/// Applies a bsdiff patch. The file is: "BSDIFF40", three lengths, then three bzip2 streams: the control
/// triples, the bytes to add to old ones, and the bytes that are new.
/// </summary>
public static class BinaryPatch
{
    /// <summary>The new file carries this at the end of its name until it is complete.</summary>
    public const string UnfinishedSuffix = ".merging";

    private const int HeaderSize = 32;
    private const int BufferSize = 64 * 1024;

    /// <summary>The new file appears when it is complete and has its MD5; a damaged patch leaves whatever was there.</summary>
    public static void Apply(string oldPath, string patchPath, string newPath, string newMd5)
    {
        var unfinished = newPath + UnfinishedSuffix;
        try
        {
            using (FileStream old = File.OpenRead(oldPath))
            using (FileStream result = File.Create(unfinished))
            {
                Apply(old, () => File.OpenRead(patchPath), result);
            }

            if (MD5Util.EncryptFile(unfinished) != newMd5)
            {
                throw new InvalidDataException($"{patchPath} does not lead to the right file");
            }

            File.Move(unfinished, newPath, true);
        }
        finally
        {
            File.Delete(unfinished);
        }
    }

    /// <summary>The three parts of the patch are read side by side, each through a stream of its own.</summary>
    private static void Apply(Stream old, Func<Stream> openPatch, Stream result)
    {
        Span<byte> header = stackalloc byte[HeaderSize];
        using (Stream patch = openPatch())
        {
            patch.ReadExactly(header);
        }

        if (!header[..8].SequenceEqual("BSDIFF40"u8))
        {
            throw new InvalidDataException("not a binary patch");
        }

        var controlLength = ReadLong(header[8..]);
        var diffLength = ReadLong(header[16..]);
        var newSize = ReadLong(header[24..]);
        if (controlLength < 0 || diffLength < 0 || newSize < 0)
        {
            throw new InvalidDataException("the patch is damaged: negative length");
        }

        using var control = OpenPart(openPatch, HeaderSize);
        using var diff = OpenPart(openPatch, HeaderSize + controlLength);
        using var extra = OpenPart(openPatch, HeaderSize + controlLength + diffLength);
        Span<byte> triple = stackalloc byte[24];
        var buffer = new byte[BufferSize];
        var oldBytes = new byte[BufferSize];
        long oldPosition = 0;
        long written = 0;
        while (written < newSize)
        {
            control.ReadExactly(triple);
            var addLength = ReadLong(triple);
            var copyLength = ReadLong(triple[8..]);
            var seek = ReadLong(triple[16..]);
            if (addLength < 0 || copyLength < 0 || addLength > newSize - written || copyLength > newSize - written - addLength)
            {
                throw new InvalidDataException("the patch is damaged: it writes past the end");
            }

            Add(old, oldPosition, oldBytes, diff, buffer, addLength, result);
            Copy(extra, buffer, copyLength, result);
            written += addLength + copyLength;
            oldPosition += addLength + seek;
        }
    }

    private static void Add(Stream old, long oldPosition, byte[] oldBytes, Stream diff, byte[] buffer, long length, Stream result)
    {
        while (length > 0)
        {
            var count = (int)Math.Min(length, BufferSize);
            diff.ReadExactly(buffer, 0, count);
            ReadOld(old, oldPosition, oldBytes.AsSpan(0, count));
            for (int i = 0; i < count; i++)
            {
                buffer[i] += oldBytes[i];
            }

            result.Write(buffer, 0, count);
            oldPosition += count;
            length -= count;
        }
    }

    /// <summary>The format lets a patch reach beyond both ends of the old file, where it finds zeros.</summary>
    private static void ReadOld(Stream old, long position, Span<byte> bytes)
    {
        bytes.Clear();
        var start = Math.Max(position, 0);
        var end = Math.Min(position + bytes.Length, old.Length);
        if (start >= end)
        {
            return;
        }

        old.Position = start;
        old.ReadExactly(bytes[(int)(start - position)..(int)(end - position)]);
    }

    private static void Copy(Stream extra, byte[] buffer, long length, Stream result)
    {
        while (length > 0)
        {
            var count = (int)Math.Min(length, BufferSize);
            extra.ReadExactly(buffer, 0, count);
            result.Write(buffer, 0, count);
            length -= count;
        }
    }

    private static Stream OpenPart(Func<Stream> openPatch, long offset)
    {
        var patch = openPatch();
        patch.Position = offset;
        return BZip2Stream.Create(patch, CompressionMode.Decompress, false);
    }

    /// <summary>Little-endian with the sign in the top bit, not in two's complement.</summary>
    private static long ReadLong(ReadOnlySpan<byte> bytes)
    {
        var value = BinaryPrimitives.ReadInt64LittleEndian(bytes);
        return value < 0 ? -(value & long.MaxValue) : value;
    }
}
