using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class TitleRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 9, Map = Towns.First })
{
    [Fact]
    public void AnEarnedTitleIsShownAndAnotherOnePutOn()
    {
        var person = screen.Player;
        Do((server, role) =>
        {
            var player = server.Playing(role.Id)!;
            server.Feature<Titles>().Give(player, 1);
            server.Feature<Titles>().Give(player, 9);
        });
        person.WaitFor("the first picture", () => screen.Shows("GotTitleUI"));
        person.WaitFor("the end of both", () => !screen.Shows("GotTitleUI"));
        LinkNavigationManager.OpenActorUI(null);
        person.Click("TitleBtn");
        person.Click("GotoBtn", "TitleUI");
        person.WaitFor("the title", () => TitleManager.Instance.OwnCurrId == 9);
        Do((server, role) => server.Feature<Titles>().Give(server.Playing(role.Id)!, 2));
        person.WaitFor("one that comes meanwhile, without a dot", static () => TitleManager.Instance is { TitleListOwn.Count: 3 } titles && !titles.HasNewTitle());

        person.Click("BtnWornTitle");
        person.Click("Titles_Item 0");
        person.Click("BtnComfirm");
        person.WaitFor("the other title", () => Ask(static role => role.Own<OwnedTitles>().Worn == 1));
    }
}
