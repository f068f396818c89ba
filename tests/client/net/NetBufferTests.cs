using Package;

namespace Game.Tests;

public sealed class NetBufferTests
{
    public NetBufferTests()
    {
        if (GamePackets.SendPackets.Count == 0)
        {
            GamePackets.Register();
        }
        NetworkUtility.Init(GamePackets.SendPackets, GamePackets.RecvPackets, GamePackets.SendPackets2, GamePackets.RecvPackets2);
    }

    [Fact]
    public void FramesARecordAndReadsItBack()
    {
        var buffer = NetBuffer.Create();
        buffer.WriteDataPacket(typeof(KickNty), new KickNty { typeId = 2 }, -3);
        Assert.Equal("14000000" + "A711" + "0000" + "FDFFFFFF" + "0000" + "02000000" + "0802", Hex(buffer));
        var (state, record) = buffer.TryReadAsDataPacket(out var opCode).Value;
        Assert.Equal((KickNty.OP, 0, 2), (opCode, state, ((KickNty)record).typeId));

        buffer.WriteDataPacket(typeof(HeartBeatReq), null, 0);
        Assert.Equal("12000000" + "E301" + "0000" + "00000000" + "0000" + "00000000", Hex(buffer));
        buffer.WriteAckPacket(Convert.FromHexString("20000000E60100002C01000000000E0000000000"));
        Assert.Equal("12000000" + "E601" + "0000" + "2C010000" + "0000" + "00000000", Hex(buffer));
        buffer.Release();
    }

    [Theory]
    [InlineData(0, NetBuffer.SendPacketMaxSize)]
    [InlineData(1, 0)]
    public void SendsUpToOneMegabyte(int more, int size)
    {
        const int Overhead = NetBuffer.HeadSize + 4; // the tag and the length of the bytes
        var buffer = NetBuffer.Create();
        buffer.WriteDataPacket(typeof(InstantlyAckReq), new InstantlyAckReq { argBuf = new byte[NetBuffer.SendPacketMaxSize - Overhead + more] }, 0);
        Assert.Equal(size, buffer.MemorySize);
        buffer.Release();
    }

    [Theory]
    [InlineData("11000000A711000000000000000000000000", "包长不对，包长为17，opCode:4519")]
    [InlineData("FF000000A711000000000000000000000000", "包长不对，包长为255，opCode:4519")]
    [InlineData("120000000700000000000000000000000000", "通过opCode没找到对应的protobuf类型:7")]
    [InlineData("05000000A7", "包长不对，包长为5，opCode:0")]
    public void TellsWhyAFrameYieldsNoRecord(string bytes, string reason)
    {
        using var log = new LogRecorder();
        var buffer = Received(bytes);
        Assert.Null(buffer.TryReadAsDataPacket(out _));
        Assert.StartsWith(reason, log.Errors.Single());
        buffer.Release();
    }

    [Theory]
    [InlineData("0805")] // a length the body doesn't have
    [InlineData("0AFFFFFFFF07")]
    [InlineData("0801FF")]
    public void RaisesABodyThatDoesNotDecode(string body)
    {
        using var log = new LogRecorder();
        var buffer = Received($"{18 + (body.Length / 2):X2}0000000F05" + "0000000000000000" + "00000000" + body);
        Assert.Throws<InvalidDataException>(() => buffer.TryReadAsDataPacket(out _));
        Assert.StartsWith("protobuf反序列化失败，opCode为1295", log.Errors.Single());
        buffer.Release();
    }

    [Fact]
    public void ReadsInTheMiddleOfWriting()
    {
        var buffer = NetBuffer.Create();
        var writer = buffer.GetWriter(NetBuffer.WriterMode.Begin);
        writer.Write(7);
        writer.Write(8);
        Assert.Equal((8, 8), (buffer.ReadIntAt(4), buffer.CurrentPos));
        buffer.GetWriter(NetBuffer.WriterMode.Continue).Write((short)9);
        buffer.EndWrite();
        Assert.Equal((10, 10), (buffer.MemorySize, buffer.CurrentPos));
        buffer.GetWriter(NetBuffer.WriterMode.Continue).Write(1);
        Assert.Equal(4, buffer.CurrentPos);
        buffer.Release();
    }

    [Fact]
    public void ComesBackToThePoolWithTheLastHolder()
    {
        NetBufferPool.Instance.Init();
        var buffer = NetBuffer.Create();
        buffer.Hold();
        buffer.PacketType = PacketType.Ping;
        buffer.Release();
        Assert.Equal(PacketType.Ping, buffer.PacketType);
        buffer.Release();
        Assert.Equal(PacketType.Data, buffer.PacketType);
        Assert.Throws<InvalidOperationException>(buffer.Release);
    }

    private static NetBuffer Received(string hex)
    {
        var buffer = NetBuffer.Create();
        buffer.GetWriter(NetBuffer.WriterMode.Begin).Write(Convert.FromHexString(hex));
        buffer.EndWrite();
        return buffer;
    }

    private static string Hex(NetBuffer buffer) => Convert.ToHexString(buffer.Buffer, 0, buffer.MemorySize);
}
