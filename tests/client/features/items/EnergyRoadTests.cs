using Practice;

namespace Game.Tests;

/// <summary>Energy costs what its question says, and a trial of VIP allows more of it at once.</summary>
[Trait("Takes", "long")]
public sealed class EnergyRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 10, Map = Towns.First },
    static (_, role) => role.Purse[Currency.Diamond] = 100)
{
    private const int TrialCard = 20041;

    [Fact]
    public void EveryPurchaseSaysItsOwnPrice()
    {
        Buy("花费20钻石", "2/2次", 80);
        Buy("花费40钻石", "1/2次", 40);
        Do((server, _) => server.Players[0].Give(TrialCard));
        VipTasteCardManager.Instance.SendUseCard(TrialCard);
        screen.Player.WaitFor("the trial", VIPManager.Instance.IsVIPCardOn);
        EnergyManager.Instance.BuyEnergy(null);
        screen.Player.WaitFor("another one", () => screen.Player.Sees("1/3次"));
    }

    private void Buy(string price, string left, long rest)
    {
        var isBought = false;
        EnergyManager.Instance.BuyEnergy(() => isBought = true);
        screen.Player.WaitFor("the price", () => screen.Player.Sees(price) && screen.Player.Sees(left));
        screen.Player.Click("BtnRight", "DialogBoxUI");
        screen.Player.WaitFor("the bill", () => isBought && EntityWorld.Instance.EntSelf.Diamond == rest && !screen.Shows("DialogBoxUI"));
    }
}
