using System.Buffers.Binary;

namespace XNetwork;

/// <summary>Collects what one socket receives and cuts it into frames, which go to the taker one by one.</summary>
internal sealed class FrameReader(Action<NetBuffer> take)
{
    public const int ReadSize = 8192;

    /// <summary>Memory beyond this goes back once the large frame that needed it is cut.</summary>
    private const int KeptCapacity = 0x10000;

    private byte[] bytes = new byte[2 * ReadSize];
    private int readBeginOffset;
    private int end;

    /// <summary>Where the next read puts its bytes.</summary>
    public Memory<byte> Space()
    {
        var rest = end - readBeginOffset;
        var target = bytes;
        if (rest == 0 && bytes.Length > KeptCapacity)
        {
            target = new byte[2 * ReadSize];
        }
        else if (rest + ReadSize > bytes.Length)
        {
            target = new byte[2 * (rest + ReadSize)];
        }
        Buffer.BlockCopy(bytes, readBeginOffset, target, 0, rest);
        (bytes, readBeginOffset, end) = (target, 0, rest);
        return bytes.AsMemory(end, ReadSize);
    }

    /// <summary>False when the bytes can't be frames; the stream is useless from there on.</summary>
    public bool ProcessReceiveCache(int byteCount)
    {
        end += byteCount;
        while (end - readBeginOffset >= sizeof(int))
        {
            var readExpectedSize = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(readBeginOffset));
            if (readExpectedSize is < NetBuffer.HeadSize or > NetBuffer.ReceivePacketMaxSize)
            {
                return false;
            }
            if (end - readBeginOffset < readExpectedSize)
            {
                return true;
            }
            var frame = NetBuffer.Create();
            frame.GetWriter(NetBuffer.WriterMode.Begin).Write(bytes, readBeginOffset, readExpectedSize);
            frame.EndWrite();
            readBeginOffset += readExpectedSize;
            take(frame);
        }
        return true;
    }
}
