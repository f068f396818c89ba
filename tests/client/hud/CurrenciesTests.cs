namespace Game.Tests;

public sealed class CurrenciesTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose()
    {
        EntityWorld.Instance.EntSelf = null;
        screen.Dispose();
    }

    [Fact]
    public void TheBarFollowsThePurseAndLeadsBack()
    {
        EntityWorld.Instance.EntSelf = new EntitySelf { Gold = 1500, Diamond = 20, Energy = 37, EnergyLmt = 120 };
        CurrenciesUIViewModel.Show(true);
        var bar = CurrenciesUIViewModel.Instance;
        screen.Player.Step();
        Assert.Equal(("1.5 K", "20", "37/120"), (screen.Player.WordsOf("GoldLab"), screen.Player.WordsOf("DiamondLab"), screen.Player.WordsOf("StrengthLab")));
        EntityWorld.Instance.EntSelf.Gold = 999;
        EventDispatcher.Broadcast(ParticularCityAttrChangedEvent.GoldChanged);
        Assert.Equal("999", screen.Player.WordsOf("GoldLab"));

        var ways = 0;
        bar.SetSubUI(true, action: () => ways++);
        bar.ShowCurrenciesClass = false;
        screen.Player.Step();
        screen.Player.Click("BtnBack");
        Assert.Equal((1, null), (ways, screen.Player.Find("GoldLab")));

        CurrenciesUIViewModel.Show(false);
        CurrenciesUIViewModel.Show(true);
        bar.SetSubUI(false);
        screen.Player.Step();
        Assert.NotNull(screen.Player.Find("GoldLab"));
        Assert.Null(screen.Player.Find("BtnBack"));

        var view = screen.Open<UIBase>("FindTipsUI");
        CurrenciesUIViewModel.ShowFor(view, 110004);
        screen.Player.Step(20);
        Assert.NotNull(screen.Player.Find("BtnBack"));
        view.Close();
        screen.Player.Step(20);
        Assert.Null(screen.Player.Find("CurrenciesUI"));
    }
}
