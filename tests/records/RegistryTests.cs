/*
 * Checks that types and opcodes lead to each other in the packet tables. Register fills static
 * tables and throws on a second call, so nothing may call it earlier in the same process.
 */
using Package;

namespace Records.Tests;

public class RegistryTests
{
    [Fact]
    public void EveryMessageIsFoundByItsOpcodeInItsDirections()
    {
        GamePackets.Register();

        foreach (var (type, code) in GamePackets.SendPackets2.Concat(GamePackets.RecvPackets2))
        {
            Assert.Equal($"{type.Name}.OP = {code}", $"{type.Name}.OP = {type.GetField("OP")?.GetRawConstantValue()}");
            Assert.Equal(type, (GamePackets.SendPackets.GetValueOrDefault(code) ?? GamePackets.RecvPackets[code]));
        }

        Assert.Equal(BigWheelInfoReq.OP, GamePackets.SendPackets2[typeof(BigWheelInfoReq)]);
        Assert.DoesNotContain(typeof(BigWheelInfoReq), GamePackets.RecvPackets2.Keys);
        // EveryDayInfo's opcode leads to LoginAuthRes, so EveryDayInfo can't be registered itself
        // without failing the loop above.
        Assert.Equal(typeof(LoginAuthRes), GamePackets.RecvPackets[EveryDayInfo.OP]);
        Assert.Throws<ArgumentException>(GamePackets.Register);
    }
}
