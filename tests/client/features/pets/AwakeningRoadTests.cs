using Play;
using Practice;

namespace Game.Tests;

/// <summary>A grown fox with a bond that nobody has been told of yet, and stones for more than one awakening star.</summary>
[Trait("Takes", "long")]
public sealed class AwakeningRoadTests() : TownGame(
    new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 24, Map = Towns.First },
    static (server, role) =>
    {
        role.Own<OwnedPets>().All.Add(new OwnedPet { Id = 77, Pet = Fox, Star = 6, Level = 20 });
        server.Things.Give(role, Stone, 100);
    })
{
    private const int Fox = 5001;
    private const int Dragon = 5004;
    private const int Stone = 51011;

    /// <summary>An impatient second press doesn't cost the player the first one's.</summary>
    [Fact]
    public void AStarHasItsFeast()
    {
        var person = screen.Player;
        LinkNavigationManager.OpenPetUI(null);
        person.Click($"Item_{Fox}");
        person.Click("FnBtnWaken");
        person.Click("BtnWaken");
        person.WaitFor("the star", static () => PetManager.Instance.PetWakenInfo is { Stars: 1 });
        person.Step(40);
        person.ClickAt(Person.PointOf(person.Find("BtnWaken")!));
        person.WaitFor("the feast", () => screen.Shows("PetWakenUI"));
        Assert.Equal(1, PetManager.Instance.PetWakenInfo!.Stars);
        person.Click("Skip", "PetWakenUI");
        person.Click("BtnConfirm", "PetWakenUI");

        person.Click("BtnBack", "CurrenciesUI");
        person.Click($"Item_{Dragon}");
        person.Click("FnBtnWaken");
        person.Step(20);
        Assert.Equal("80/2", person.WordsOf("FragmentNum"));
        Assert.Null(person.Find("ProperGrids"));

        person.Click("BtnBack", "CurrenciesUI");
        Assert.False(screen.Shows("YokeLevelupUI"));
        person.Click("BtnBack", "CurrenciesUI");
        person.WaitFor("the bond's feast", () => screen.Shows("YokeLevelupUI"));
        DungeonManager.Instance.SendChallengeDungeonReq(DataReader<GameData.ZhuXianPeiZhi>.DataList[0].id); // as a quest does
        person.WaitFor("the fight", () => screen.Shows("BattleUI"), 60);
        Assert.False(screen.Shows("YokeLevelupUI"));
    }
}
