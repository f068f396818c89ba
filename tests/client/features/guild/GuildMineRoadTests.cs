using Practice;
using MineState = Game.GuildWarManager.MineState;

namespace Game.Tests;

/// <summary>Two players fight for the same mine, each for his guild.</summary>
[Trait("Takes", "long")]
public sealed class GuildMineRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 12, Purse = { [Currency.Diamond] = 20 } },
    Prepare,
    new ServerOptions { Date = new DateTime(2026, 12, 11, 12, 0, 0, DateTimeKind.Local).ToUniversalTime() })
{
    [Fact]
    public void WhoLosesAMineComesBackAndTheOtherGuildWins()
    {
        using var bea = new OtherPlayer(screen, server.Address, "bea");
        Player.ClickInMenu("ButtonGuild");
        Player.Click("BtnGuildWar", "GuildUI");
        Player.ClickText("进入战场", "GuildWarVSInfoUI");
        Player.WaitFor("the city", static () => MySceneManager.Instance.IsCurrentGuildWarCityScene);
        Player.Click("MineAndReportUIMineInfo0BG", "MineAndReportUI");
        Player.Click("GuildWarBubble", "TownUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("a mine of one's own", static () => GuildWarManager.Instance.GetMineState(1) == MineState.My);

        Do((server, role) =>
        {
            for (var wins = 1; wins <= 12; wins++)
            {
                server.Playing(role.Id).Tell(new Package.GuildWarLogNty { ChinesexId = 794021, Parameters = { "ann", $"{wins}" } });
            }
        });
        Player.WaitFor("the last report first", static () => GuildWarManager.Instance.ReportCache is [var newest, ..] && newest.Contains("12", StringComparison.Ordinal));
        Assert.Equal(10, GuildWarManager.Instance.ReportCache.Count);

        bea.Do("click btnSwitchBottom TownUI");
        bea.Do("click ButtonGuild TownUI");
        bea.Do("click BtnGuildWar GuildUI");
        bea.Do("tap 进入战场");
        bea.Do("click MineAndReportUIMineInfo0BG MineAndReportUI");
        bea.Do("click GuildWarBubble TownUI");
        Player.WaitFor("the end of the weaker one", () => Player.Sees("倒下了"));
        Player.Click("BtnConfirm", "DialogBoxUI");
        Player.Click("GuildWarReliveUIBuyBtn", "GuildWarReliveUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("standing again", () => GuildWarManager.Instance.RoleReliveTime < 0 && !screen.Shows("GuildWarReliveUI"));
        Player.WaitFor("a mine of the others", static () => GuildWarManager.Instance.GetMineState(1) == MineState.Enemy);

        server.Skip(TimeSpan.FromMinutes(15));
        Player.WaitFor("the result", () => screen.Shows("GuildWarResultUI"));
        Assert.True(GuildWarResultUI.Instance!.FindTransform("Right").Find("ImageResultFX/WinImg")!.SceneObject.ActiveSelf);
        Player.Click("QuitBtn", "GuildWarResultUI");
        Player.WaitFor("the town", () => MySceneManager.Instance.CurSceneID == Towns.First && screen.Shows("TownUI"));
        bea.WaitFor("TownUI");
    }

    /// <summary>Two guilds without rivals meet in the final, on Sunday evening.</summary>
    private static void Prepare(PracticeServer server, Practice.Role ann)
    {
        var bea = new Practice.Role { Id = 2, Account = "bea", Name = "bea", Career = 4, Map = Towns.First, Level = 39 };
        server.World.Roles.Add(bea);
        foreach (var wait in new[] { "Wait", "LongestWait" })
        {
            server.Content.Row<GameData.JunTuanZhanXinXi>(wait)!.value = "90"; // a busy machine takes long to load the city
        }
        ann.Own<Activity>().Week = 9;
        server.Feature<Guilds>().Found(ann, "ours");
        server.Feature<Guilds>().Found(bea, "theirs");
        server.Skip(new DateTime(2026, 12, 13, 21, 0, 2) - server.Feature<Calendar>().Now);
    }
}
