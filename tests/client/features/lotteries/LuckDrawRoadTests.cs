using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class LuckDrawRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 39, Map = Towns.First })
{
    private const int Ticket = 49202;

    /// <summary>The free one first, once more at its price, then ten for diamonds; treasures ask how they shall be paid.</summary>
    [Fact]
    public void PetsAndTreasuresAreDrawnAndPaid()
    {
        var person = screen.Player;
        Do((server, role) =>
        {
            server.Playing(role.Id)!.Gain(Currency.Diamond, 1000);
            server.Playing(role.Id)!.Give(Ticket, 1);
        });
        person.WaitFor("the ticket", static () => BackpackManager.Instance.OnGetGoodCount(Ticket) == 1);
        person.WaitFor("the diamonds", static () => EntityWorld.Instance.EntSelf.Diamond >= 1000);
        long before = EntityWorld.Instance.EntSelf.Diamond;
        LinkNavigationManager.OpenLuckDrawUI(0);
        person.Click("LuckyButton1");
        Await();
        Assert.Equal(before, EntityWorld.Instance.EntSelf.Diamond);
        Assert.False(LuckDrawManager.Instance.HasNews());
        Assert.Equal("x60", LuckDrawResult.Instance.FindTransform("Consume").Find("Num").GetComponent<Text>().Content);
        person.Click("ButtonAgain");
        person.WaitFor("the next one, paid", () => person.Find("ButtonConfirm") is null && EntityWorld.Instance.EntSelf.Diamond == before - 60);
        Confirm();
        person.Click("LuckyButton10");
        Confirm();
        Assert.Equal(before - 600, EntityWorld.Instance.EntSelf.Diamond);

        person.Click("Pool_2");
        person.Click("LuckyButton1");
        person.Click("BtnLeft", "ChooseConsumeUI");
        Confirm();
        Assert.Equal(0, BackpackManager.Instance.OnGetGoodCount(Ticket));

        LinkNavigationManager.OpenMailUI();
        person.WaitFor("the other view", () => screen.Shows("MailUI") && !screen.Shows("LuckDrawUI"));
        UIStackManager.Instance.PopUIPrevious(UIType.FullScreen);
        person.WaitFor("the draw", () => screen.Shows("LuckDrawUI"));
        Assert.True(LuckDrawUI.Instance.IsTrump);

        void Confirm()
        {
            Await();
            person.Click("ButtonConfirm");
        }

        // Pets introduce themselves first.
        void Await()
        {
            while (person.Find("ButtonConfirm") is null)
            {
                person.WaitFor("the result", () => person.Find("ButtonConfirm") is not null || screen.Shows("PetObtainUI"));
                if (screen.Shows("PetObtainUI"))
                {
                    person.Click("BtnConfirm", "PetObtainUI");
                }
            }
        }
    }

    /// <summary>Ten thousand draws fall as the table says.</summary>
    [Fact]
    public void PetsComeAsOftenAsTheTableSays()
    {
        int pets = 0;
        Do((server, role) =>
        {
            for (int i = 0; i < 10_000; i++)
            {
                pets += server.Drops.Roll(role, 787501).Count(static prize => prize.Item is > 52000 and < 52100);
            }
        });
        Assert.InRange(pets, 150, 250);
    }
}
