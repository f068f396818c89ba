using Package;
using Practice;

namespace Game.Tests;

/// <summary>A player searches, fights and climbs; two real clients meet.</summary>
[Trait("Takes", "long")]
public sealed class ArenaRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 25, Map = Towns.First },
    static (server, _) => server.World.Roles.Add(new Practice.Role { Id = 2, Account = "bea", Name = "Bea", Career = 7, Level = 25, Map = Towns.First }),
    new ServerOptions { People = 12 })
{
    [Fact]
    public void OneAloneMeetsPracticePeopleAndClimbs()
    {
        Player.Click("PVPButton", "TownUI");
        Player.Click("PVPButton", "PVPUI");
        Player.Click("Canle", "MatchUI");
        Player.WaitFor("the end of the search", () => !screen.Shows("MatchUI"));
        Player.Step(60 * 9);
        Assert.False(screen.Shows("PVPVSUI"));

        Player.Click("PVPButton", "PVPUI");
        Player.WaitFor("the opponent", () => screen.Shows("PVPVSUI"));
        Player.WaitFor("the countdown", () => screen.Shows("TimeCountBackUI"));
        var opponent = Assert.Single(EntityWorld.Instance.GetEntities<EntityPlayer>().Values);
        Player.WaitFor("him on his place", () => opponent.Actor != null);
        var place = opponent.Actor.FixTransform.Position;
        Player.Step(60);
        Assert.Equal((true, place), (screen.Shows("TimeCountBackUI"), opponent.Actor.FixTransform.Position)); // he waits, too
        Player.WaitFor("the fight", () => screen.Shows("BattleUI"));
        Assert.False(screen.Shows("PVPVSUI"));
        var before = PVPManager.Instance.PVPData;
        Assert.Equal(PVPManager.Instance.MatchData.name, opponent.Name);
        Do((server, _) => server.Feature<Fights>().Of(server.Players[0]).End(true));
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the arena again", () => screen.Shows("PVPUI") && !screen.Shows("LoadingUI"));
        Assert.True(PVPManager.Instance.PVPData.score > before.score);
        Assert.True(Player.Sees(PVPManager.Instance.PVPData.score.ToString()));

        Player.Click("PVPRanking", "PVPUI");
        Player.WaitFor("the ranking with the player in it", () => screen.Shows("PVPRankingUI") && Player.Sees("Ann"));
        PVPRankingUI.Instance!.Show(false);

        Do((server, _) => server.Players[0].Give(server.Things.ItemOf(Currency.CompetitiveCurrency), 100_000));
        Player.WaitFor("the prize money", () => PurseOnPage() >= 100_000);
        var money = PurseOnPage();
        Player.Click("PVPShop", "PVPUI");
        Player.Click("ItemList_Item 0", "ShoppingUI");
        Player.Click("BtnOK", "BuyUI");
        Player.Click("CloseBtn", "ShoppingUI");
        Player.WaitFor("what is left of it", () => PurseOnPage() < money);

        Assert.Null(Player.Find("HavePet", "Pet3"));
        Do(static (server, _) =>
        {
            var (player, pets) = (server.Players[0], server.Feature<Pets>());
            var pet = pets.Add(player.Role, 5004, 1);
            player.Tell(Pets.Formations(player.Role));
            player.Tell(new ObtainPetNty { petInfo = pets.Info(player.Role, pet), getStar = 1 });
        });
        Player.WaitFor("the new pet, which goes along", () => Player.Find("HavePet", "Pet3") is not null);

        int PurseOnPage() => int.Parse(Player.WordsOf("pvpCoinValue", "PVPUI"));
    }

    [Fact]
    public void TwoRealClientsMeetAlthoughALinkBreaks()
    {
        using var other = new OtherPlayer(screen, server.Address, "bea");
        other.Do("click PVPButton TownUI");
        Player.Click("PVPButton", "TownUI");
        other.Do("click PVPButton PVPUI");
        Player.Click("PVPButton", "PVPUI");
        Player.WaitFor("the fight", () => screen.Shows("BattleUI"));
        other.WaitFor("BattleUI");
        Assert.Equal("Bea", PVPManager.Instance.MatchData.name);
        screen.BreakLink(1);

        Player.Click("BtnQuit", "BattleUI");
        Player.Click("BtnRight", "GlobalBattleDialogUI");
        other.WaitFor("CommonBattlePassUI");
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the arena again", () => screen.Shows("PVPUI") && !screen.Shows("LoadingUI"));
        Assert.Equal((0, 1), (PVPManager.Instance.PVPData.combatWinCount, server.Ask(static server => server.World.Find(2).Own<ArenaBooks>().All["arena"].Streak)));
    }
}
