using Practice;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Game.Tests;

/// <summary>A guild goes through the week of the war, as one of its members sees it.</summary>
[Trait("Takes", "long")]
public sealed class GuildWarRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 30 },
    (server, role) =>
    {
        var other = new Practice.Role { Id = 2, Account = "bea", Name = "bea", Career = 7, Map = Towns.First, Level = 12 };
        server.World.Roles.Add(other);
        server.Feature<Guilds>().Found(role, "ours");
        server.Feature<Guilds>().Found(other, "theirs");
    })
{
    [Fact]
    public void FromTheListToTheChampionsGift()
    {
        Player.ClickInMenu("ButtonGuild");
        Player.Click("BtnGuildWar", "GuildUI");
        Player.WaitFor("both guilds in the list", () => Player.FindText("theirs", "GuildWarQualificationPanel") != null);
        Do((server, role) =>
        {
            role.Own<Activity>().Week = 300;
            server.Players[0].Did(DeedKind.BecameActive, amount: 300);
        });
        Player.WaitFor("what the guild has done", () => Player.WordsOf("MyGuildActivePoint", "GuildWarVSInfoUI") == "300");
        Player.Click("GuildWarWeekVSBtn", "GuildWarVSInfoUI"); // there was none
        Assert.False(GuildWarManager.Instance.CheckCanJoinInGuildWar());

        SkipTo(GWTS.HALF_MATCH1_BEF); // the page turns by itself
        Player.WaitFor("the bracket", () => Player.FindText("theirs", "FirstRound") != null);
        Assert.Null(Player.FindText("theirs", "SecondRound"));
        SkipTo(GWTS.HALF_MATCH1_BEG);
        Player.WaitFor("both without an opponent a round further", () => Player.FindText("theirs", "SecondRound") != null && Player.FindText("ours", "SecondRound") != null);
        SkipTo(GWTS.HALF_MATCH1_END);
        Player.WaitFor("the time until the second match", () => Player.WordsOf("GuildWarStepText", "GuildWarVSInfoUI").Contains("00:1", StringComparison.Ordinal));
        SkipTo(GWTS.FINAL_MATCH_BEG);
        Player.WaitFor("the way to the final", () => Player.Find("BtnAddActivePoint", "GuildWarVSInfoUI") != null && GuildWarManager.Instance.CheckCanJoinInGuildWar());
        Assert.True(ActivityCenterManager.Instance.IsRunning((int)ActivityType.GuildWar));

        SkipTo(GWTS.FINAL_MATCH_END);
        Player.WaitFor("the champions", () => Player.WordsOf("GuildWarWinnerNameText", "GuildWarVSInfoUI") == "ours");
        Player.Click("BtnRewardUI", "GuildWarVSInfoUI");
        Player.WaitFor("their captain", () => Player.WordsOf("WinnerNameText", "GuildWarRewardUI").Contains("ann", StringComparison.Ordinal));
        Assert.True(GuildWarManager.Instance.IsCanGetChampionPrize);
        Player.Click("BtnGetReward", "GuildWarRewardUI");
        Player.WaitFor("the gift of the day", () => screen.Shows("RewardUI") && !GuildWarManager.Instance.IsCanGetChampionPrize);
    }

    private void SkipTo(GWTS step) => server.SkipUntil(server => server.World.Own<GuildWarBook>().Step == step, TimeSpan.FromMinutes(5));
}
