using Practice;

namespace Game.Tests;

/// <summary>More guilds than the list shows at first.</summary>
[Trait("Takes", "long")]
public sealed class GuildJoiningTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 },
    static (server, _) =>
    {
        for (var i = 10; i < 22; i++)
        {
            var founder = new Practice.Role { Id = i, Account = $"f{i}", Name = $"f{i}", Career = 4, Map = Towns.First, Level = 20 };
            server.World.Roles.Add(founder);
            server.Feature<Guilds>().Found(founder, $"ab{i}").Verifies = true;
        }
    })
{
    [Fact]
    public void FurtherGuildsLeaveTheListAsItIs()
    {
        Player.ClickInMenu("ButtonGuild");
        Player.TypeInto("InputField", "ab");
        Player.Click("BtnQuery", "GuildUI");
        Player.WaitFor("the first page", static () => GuildManager.Instance.SearchApplicationGuilds.Count == 10);
        Player.Click("BtnJoin", "GuildUI");
        Player.WaitFor("the pause", IsWaiting);

        Player.TypeInto("InputField", "zz"); // not looked for yet
        Player.WaitFor("the others", () =>
        {
            Player.Drag(Player.Find("ListViewGuildInfo", "GuildUI")!, new Vector2(0, 300));
            return GuildManager.Instance.SearchApplicationGuilds.Count == 12;
        });
        Player.Step(5);
        Assert.True(IsWaiting());
    }

    /// <summary>A button counts the seconds until the player may ask again.</summary>
    private static bool IsWaiting() => GuildUI.Instance!.GetComponentsInChildren<GuildInfoItem>().Any(
        static row => int.TryParse(row.FindComponent<Text>("BtnQueryName").Content, out _));
}
