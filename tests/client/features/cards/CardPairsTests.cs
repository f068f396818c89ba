using Package;
using Play;
using Practice;
using Practice.Tests;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class CardPairsTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First })
{
    private static MemCollabManager Manager => MemCollabManager.Instance;

    [Fact]
    public void PairsLeaveOthersTurnBackAndTheLastOnePays()
    {
        var person = screen.Player;
        LinkNavigationManager.OpenMemCollabUI();
        var begin = Person.PointOf(person.Find("ButtonBegin"));
        server.Data.Faults.Delay = TimeSpan.FromSeconds(1);
        person.Click("ButtonBegin");
        person.Step(15);
        person.ClickAt(begin); // as one does when nothing happens
        person.WaitFor("the cards", () => Manager.CardIndexs.Count == 18);
        server.Data.Faults.Delay = TimeSpan.Zero;
        var cards = Manager.CardIndexs;
        var other = cards.FindIndex(card => card != cards[0]);
        Turn(0, other);
        person.WaitFor("both face down", () => IsFaceDown(0) && IsFaceDown(other));
        var gold = Ask(static role => role.Has(Currency.Gold));
        foreach (var pair in Enumerable.Range(0, cards.Count).GroupBy(place => cards[place]))
        {
            Turn(pair.First(), pair.Last());
            person.WaitFor("them gone", () => Manager.SuccessIndexs.Contains(pair.Last()) || !Manager.IsMemCollabGoing);
        }
        person.WaitFor("the reward", () => screen.Shows("MemCollabRewardUI") && person.Find("Hint", "MemCollabRewardUI") is not null);
        Assert.All(MemCollabRewardUIView.Instance!.GetComponentsInChildren<RewardItem>(), static cell => Assert.NotEqual(0, cell.fx_id)); // it glows
        Assert.Equal((20, 1), (Manager.FlopTimes, Manager.TodayRestTimes));
        Assert.InRange(Ask(static role => role.Has(Currency.Gold)) - gold, 780, 790); // as other modes at this level
        person.WaitFor("the own name among the fastest", () => Manager.RankInfo.Exists(info => info.id == Id));

        void Turn(params int[] places)
        {
            foreach (var place in places)
            {
                person.Click($"MemCollabItem{place}");
            }
        }

        bool IsFaceDown(int place) => person.Find($"MemCollabItem{place}").Find("Background").SceneObject.ActiveSelf;
    }

    [Fact]
    public void NobodyIsPaidForPairsThatHeHasNotFound()
    {
        Do(static (server, _) => server.World.Roles.Add(new Practice.Role { Id = 1_700_000_001, Account = "bob", Name = "Bob", Career = 4, Level = 30, Map = Towns.First }));
        using var bob = WireClient.InGame(server, "bob");
        bob.Send(new EndMemoryFlopReq());
        bob.ExpectFrame<EndMemoryFlopRes>(Status.ILLEGAL_ACTION);
        bob.Send(new BeginMemoryFlopReq());
        var cards = bob.Expect<BeginMemoryFlopRes>().cardIndex;
        var right = Enumerable.Range(0, cards.Count).OrderBy(place => cards[place]).ToList();
        Send([], Status.ILLEGAL_ACTION);
        Send([.. Enumerable.Repeat(0, cards.Count)], Status.ILLEGAL_ACTION);
        Send([-1, .. right.Skip(1)], Status.ILLEGAL_ACTION);
        Send([.. right.Skip(1), right[0]], Status.ILLEGAL_ACTION);
        Send(right, Status.SUCCESS);
        Send(right, Status.ILLEGAL_ACTION);

        void Send(List<int> places, int state)
        {
            var end = new EndMemoryFlopReq();
            end.cardArrange.AddRange(places);
            bob.Send(end);
            bob.ExpectFrame<EndMemoryFlopRes>(state);
        }
    }
}
