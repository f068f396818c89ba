using Practice;

namespace Game.Tests;

/// <summary>Energy costs what its question says, and a trial of VIP allows more of it at once.</summary>
[Trait("Takes", "long")]
public sealed class EnergyRoadTests : IDisposable
{
    private const int TrialCard = 20041;

    private readonly PracticeServer server = new();
    private readonly GameScreen screen;

    public EnergyRoadTests()
    {
        var role = new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 10, Map = Towns.First };
        server.World.Roles.Add(role);
        server.Start();
        server.Do(() => role.Purse[Currency.Diamond] = 100);
        screen = new GameScreen(server);
        screen.EnterTown("ann");
    }

    public void Dispose()
    {
        screen.Dispose();
        server.Dispose();
    }

    [Fact]
    public void EveryPurchaseSaysItsOwnPrice()
    {
        Buy("花费20钻石", "2/2次", 80);
        Buy("花费40钻石", "1/2次", 40);
        server.Do(() => server.Players[0].Give(TrialCard));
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
