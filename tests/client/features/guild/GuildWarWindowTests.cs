using Package;
using Play;

namespace Game.Tests;

public sealed class GuildWarWindowTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly NetworkRig rig;

    public GuildWarWindowTests() => rig = new NetworkRig(screen);

    private static int Clocks => EventDispatcher.eventTable.TryGetValue(TimeManagerEvent.UnscaleSecondPast, out var listeners) ? listeners.Length : 0;

    public void Dispose()
    {
        News.Hear(new GuildWarStepNty());
        GuildWarManager.Instance.Release();
        GuildManager.Instance.Release();
        rig.Dispose();
        screen.Dispose();
    }

    [Fact]
    public void ALateAnswerStartsNoClockInAClosedWindow()
    {
        GuildManager.Instance.Init();
        GuildWarManager.Instance.Init();
        News.Hear(new GuildInfoNty { baseInfo = new GuildBaseInfo { guildId = 7, name = "ours" }, memberInfo = new MemberInfo { name = "ann" } });
        News.Hear(new GuildWarStepNty { step = GuildWarTimeStep.GWTS.HALF_MATCH1_END });
        screen.Open<GuildWarVSInfoUI>("GuildWarVSInfoUI").Close();
        screen.Player.Step(30);
        var clocks = Clocks;
        News.Hear(new WeekVsInfosRes { second4Infos = { new GuildVsInfo { guildsInfo = { new GuildParticipantInfo { guildId = 7, name = "ours" } } } } });
        Assert.Equal(clocks, Clocks);
    }
}
