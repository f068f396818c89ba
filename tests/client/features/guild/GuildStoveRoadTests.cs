using Practice;

namespace Game.Tests;

/// <summary>A member melts what he can spare, and has a sword made of it.</summary>
[Trait("Takes", "long")]
public sealed class GuildStoveRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 },
    static (server, role) =>
    {
        var guild = server.Feature<Guilds>().Found(role, "ours");
        (guild.Essence, role.Own<GuildLife>().Contribution) = (20, 10);
        foreach (int piece in (int[])[PurpleRing, PurpleRing, OrangeRing, BlueRing])
        {
            server.Things.Give(role, piece);
        }
    })
{
    private const int BlueRing = 407006;
    private const int PurpleRing = 407007;
    private const int OrangeRing = 407008;

    [Fact]
    public void SparePiecesBecomeASword()
    {
        server.Data.Faults.Delay = TimeSpan.FromSeconds(0.6); // also on a slow server
        Player.ClickInMenu("ButtonGuild");
        Player.Click("BtnGuildStove", "GuildUI");
        Player.WaitFor("the pieces from purple on", static () => GuildStoveUIViewModel.Instance.SmeltEquips.Count == 3);
        Player.Click("BtnSmeltOneKey", "GuildStoveUI");
        Player.ClickText("紫色品质", "MultiCheckUI");
        Player.Click("BtnConfirm", "MultiCheckUI");
        Player.Click("BtnSmelt", "GuildStoveUI");
        Player.WaitFor("what it brings", () => Player.Sees("x20"));
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("what came of it", () => screen.Shows("RewardUI"));
        Player.Click("BtnGet", "RewardUI");
        Assert.Equal("40", Player.WordsOf("Coin02Num", "GuildStoveUI"));
        Assert.Equal("20/100", Player.WordsOf("EquipSmeltUITips02", "GuildStoveUI"));
        Assert.Equal(OrangeRing, Assert.Single(GuildStoveUIViewModel.Instance.SmeltEquips).ItemId);

        Player.ClickText("打 造", "ButtonSubs");
        Player.Click("BtnBuild", "GuildStoveUI");
        Player.WaitFor("the hammer", static () => GuildManager.Instance.GetEquipBuildDayTimes() == 1);
        Player.Click("BtnClose", "GuildStoveUI"); // doesn't wait for it
        Player.WaitFor("the sword beside the old one", () => screen.Shows("EquipDetailedPopUI"));
        Player.Click("BtnReplace", "EquipDetailedPopUI");
        Player.WaitFor("it in the hand", () => Ask(static role => role.Own<Wardrobe>().Worn.Any(static piece => piece.cfgId is 401007 or 401008)));
    }
}
