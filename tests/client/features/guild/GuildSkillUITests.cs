using Package;
using Play;

namespace Game.Tests;

public sealed class GuildSkillUITests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly NetworkRig rig;

    public GuildSkillUITests() => rig = new NetworkRig(screen);

    public void Dispose()
    {
        GuildSkillManager.Instance.Release();
        rig.Dispose();
        screen.Dispose();
    }

    /// <summary>The next press would pay for another skill.</summary>
    [Fact]
    public void WhoTrainsKeepsHisChoiceWhenSomebodyJoins()
    {
        GuildSkillManager.Instance.Init();
        var skills = new GetGuildSkillRes { skillInfo = { Enumerable.Range(1, 6).Select(static id => new GuildSkillInfo { skillId = id }) } };
        News.Hear(skills);
        var view = screen.Open<GuildSkillUI>("GuildSkillUI");
        screen.Player.Click("GuildAttrsItem2");
        News.Hear(skills);
        Assert.Equal(3, view.CurrentSkillId);
    }
}
