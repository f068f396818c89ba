using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class RefiningRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 35, Map = Towns.First })
{
    private const int Soup = 49012;

    /// <summary>A point needs seventy of worth; the last one of the stage opens the next.</summary>
    [Fact]
    public void PointsLightUpUntilAStageIsDone()
    {
        var person = screen.Player;
        Do((server, role) => server.Playing(role.Id)!.Give([(Soup, 8), (2, 100_000)]));
        person.WaitFor("the soup", static () => BackpackManager.Instance.OnGetGoodCount(Soup) == 8);
        long power = EntityWorld.Instance.EntSelf.Fighting;
        UIManagerControl.Instance.OpenUI("RoleUI");
        person.Click("ItemBodyButton");
        for (int point = 1; point <= 5; point++)
        {
            int lit = point;
            person.Click("addButton");
            person.Click("Touch", "RiseGood0");
            if (CharacterManager.Instance.CurExp < 20)
            {
                person.Click("Touch", "RiseGood0");
            }
            person.Click("UpEnterButton");
            person.WaitFor($"point {point}", () => lit < 5 ? CharacterManager.Instance.BrightPoint.Count == lit : CharacterManager.Instance.Stage == 2);
        }
        Assert.Equal((0, 1), (CharacterManager.Instance.CurExp, BackpackManager.Instance.OnGetGoodCount(Soup)));
        person.WaitFor("more power", () => EntityWorld.Instance.EntSelf.Fighting > power);
        person.WaitFor("the next stage's page", static () => RiseUI.Instance!.FindComponent<ListPool>("Grid").Items.Count(static page => page?.ActiveSelf == true) == 2);
    }

    /// <summary>What is lit may lie on another page than the one that the player looks at.</summary>
    [Fact]
    public void WhoTurnsThePageMeanwhileCanLeave()
    {
        var person = screen.Player;
        Do((server, role) =>
        {
            var player = server.Playing(role.Id)!;
            player.Give([(Soup, 2), (2, 100_000)]);
            (player.Role.Own<RefineBook>().Stage, player.Role.Own<RefineBook>().Keys) = (2, [1]);
            server.Feature<Refining>().Tell(player);
        });
        person.WaitFor("the soup", static () => BackpackManager.Instance.OnGetGoodCount(Soup) == 2 && CharacterManager.Instance.Stage == 2);
        LinkNavigationManager.Open(0, "RiseUI", null, true, UIType.FullScreen);
        person.Click("addButton");
        person.Click("Touch", "RiseGood0");
        person.Click("Touch", "RiseGood0");
        person.Click("UpEnterButton");
        person.Click("left");
        person.WaitFor("the point", static () => CharacterManager.Instance.BrightPoint.Count == 1);
        person.Click("BtnBack");
        person.WaitFor("the town", static () => !UIManagerControl.Instance.IsOpen("RiseUI"));
    }

    /// <summary>The gold is gone when the last point of a stage has been shown: nothing is lit, and the player can go on.</summary>
    [Fact]
    public void ARefusalLightsNothingAndLocksNobodyIn()
    {
        var person = screen.Player;
        Do((server, role) =>
        {
            var player = server.Playing(role.Id)!;
            player.Give([(Soup, 2), (2, 100_000)]);
            player.Role.Own<RefineBook>().Points = [1, 2, 3, 4];
            server.Feature<Refining>().Tell(player);
        });
        person.WaitFor("the soup", static () => BackpackManager.Instance.OnGetGoodCount(Soup) == 2 && CharacterManager.Instance.BrightPoint.Count == 4);
        LinkNavigationManager.Open(0, "RiseUI", null, true, UIType.FullScreen);
        person.Click("addButton");
        person.Click("Touch", "RiseGood0");
        person.Click("Touch", "RiseGood0");
        person.Click("UpEnterButton");
        person.WaitFor("the plan", static () => CharacterManager.Instance.NewBrightPoint > 0);
        Do(role => role.Purse[Currency.Gold] = 0);
        person.WaitFor("the refusal", static () => CharacterManager.Instance.NewBrightPoint == 0);
        person.Click("BtnLeft", "DialogBoxUI");
        screen.TakeErrors();
        Assert.Equal((1, 4), (CharacterManager.Instance.Stage, CharacterManager.Instance.BrightPoint.Count));
        person.Click("BtnBack");
        person.WaitFor("the town", static () => !UIManagerControl.Instance.IsOpen("RiseUI"));
    }
}
