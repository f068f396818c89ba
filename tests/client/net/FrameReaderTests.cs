/*
 * Feeds a `FrameReader` with bytes in pieces of different sizes and checks which frames it cuts
 * out. The callback notes each frame's size in `sizes`, which the tests compare with what `Frame`
 * built.
 */
using System.Buffers.Binary;

namespace Game.Tests;

public sealed class FrameReaderTests
{
    private readonly List<int> sizes = [];
    private readonly FrameReader reader;

    /// <summary>
    /// The length in the frame's first four bytes must equal its size in memory. The callback owns
    /// the frame and gives it back.
    /// </summary>
    public FrameReaderTests() => reader = new FrameReader(frame =>
    {
        Assert.Equal(frame.MemorySize, frame.ReadIntAt(0));
        sizes.Add(frame.MemorySize);
        frame.Release();
    });

    [Theory]
    [InlineData(1)]
    [InlineData(19)]
    [InlineData(FrameReader.ReadSize)]
    public void CutsFramesHoweverTheyArrive(int readSize)
    {
        // Read by single bytes, even the length arrives in four parts; in large reads several
        // small frames come at once.
        int[] expected = [18, 18, 20000, 19, 100000, 18];
        var bytes = expected.SelectMany(Frame).ToArray();
        foreach (var part in bytes.Chunk(readSize))
        {
            Assert.True(Read(part));
        }
        Assert.Equal(expected, sizes);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(17)]
    [InlineData(-1)]
    [InlineData(NetBuffer.ReceivePacketMaxSize + 1)]
    public void RefusesSizesNoFrameHas(int size)
    {
        // The good frame before must still be handed on, and the four bytes of the bad length are
        // enough for the refusal.
        Assert.False(Read([.. Frame(18), .. BitConverter.GetBytes(size)]));
        Assert.Equal([18], sizes);
    }

    [Fact]
    public void TakesTheLargestFrame()
    {
        foreach (var part in Frame(NetBuffer.ReceivePacketMaxSize).Chunk(FrameReader.ReadSize))
        {
            Assert.True(Read(part));
        }
        Assert.Equal([NetBuffer.ReceivePacketMaxSize], sizes);
    }

    private bool Read(byte[] bytes)
    {
        // Space is asked for anew before each read, and the bytes must fit in it.
        bytes.CopyTo(reader.Space());
        return reader.ProcessReceiveCache(bytes.Length);
    }

    private static byte[] Frame(int size)
    {
        var bytes = new byte[size];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, size);
        return bytes;
    }
}
