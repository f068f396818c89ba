using GameData;

namespace Game.Tests;

public sealed class StateManagerTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose()
    {
        SystemConfig.IsOpenPay = true;
        screen.TakeErrors();
        screen.Dispose();
    }

    [Theory]
    [InlineData(Status.CFG_ERROR, 0, "Configuration error")]
    [InlineData(-1, 0, "unknown error")]
    [InlineData(Status.ALL_TASK_RECEIVED, 0, "Quest attempts depleted")]
    [InlineData(29999, 0, "未知错误, status: 29999")]
    [InlineData(Status.LESS_RESET_MATERIAL, 0, "钻石不足")]
    [InlineData(Status.ITEM_NOT_ENOUGH_COUNT, 3, "钻石不足")]
    [InlineData(Status.ITEM_NOT_ENOUGH_COUNT, 0, "Insufficient items")]
    [InlineData(Status.GOLD_NOT_ENOUGH, 0, "Insufficient Coins")]
    [InlineData(Status.REFRESH_ITEM_NOT_ENOUGH, 0, "out of refresh tokens")]
    public void TellsThePlayerWhatIsWrong(short state, int item, string words)
    {
        Tables.Fill<SystemOpen>(); // no system has what is missing
        StateManager.Instance.StateShow(state, item);
        screen.Player.WaitFor(words, () => screen.Player.Sees(words), 2);
    }

    [Fact]
    public void OffersNoRechargeWherePayingIsOff()
    {
        SystemConfig.IsOpenPay = false;
        StateManager.Instance.DiamondNotEnough();
        screen.Player.Step(3);
        Assert.True(screen.Shows("ToastUI") && !screen.Shows("DialogBoxUI"));
    }
}
