using Practice;

namespace Game.Tests;

/// <summary>A great deed is told to everybody, and everybody gets something.</summary>
[Trait("Takes", "long")]
public sealed class RedPacketRoadTests() : TownGame(new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 })
{
    [Fact]
    public void AGreatDeedBringsNewsAndARedPacket()
    {
        Do((server, _) => server.Players[0].Did(DeedKind.VipReached, amount: 5));
        screen.Player.WaitFor("the news", () => screen.Player.FindText("VIP5", "BroadcastUI") is not null);
        screen.Player.Click("RedBagBtn", "TownUI");
        screen.Player.WaitFor("what it is for", () => screen.Player.FindText("VIP5", "RedBagUI") is not null);
        screen.Player.Click("BtnEnsure", "RedBagUI");
        screen.Player.WaitFor("what was in it", () => screen.Shows("RewardUI"));
        Complaints.None(server.Log.BrokenRules);
    }
}
