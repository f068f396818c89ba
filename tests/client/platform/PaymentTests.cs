using System.Text.Json;
using Package;
using Practice;

namespace Game.Tests;

/// <summary>From the wish to buy to the order that the publisher gets. Each wants it in another way.</summary>
[Trait("Takes", "long")]
public sealed class PaymentTests : TownGame
{
    private const int Pack = 1;

    public PaymentTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First },
        static (server, _) => server.Answers.Request<GenSignReq, GenSignRes>(static (_, ask) => new GenSignRes { sign = "signed", param = ask.param }))
    {
    }

    private static RechargeManager Manager => RechargeManager.Instance;

    public override void Dispose()
    {
        NativeCallTools.Activity = null;
        SDKConstants.productIDInChannel.Clear();
        screen.TakeErrors();
        base.Dispose();
    }

    [Fact]
    public void AnOrderHasThePriceOfTheGoodsAndTheSignThatItsStoreAsksFor()
    {
        screen.Player.WaitFor("the goods", static () => Manager.listRechargeGoodsInfo != null);
        Manager.GetRechargeGoodsInfo(Pack)!.rmb = 5.7f;

        Assert.Equal((5.7, ""), ReadOrder(Buy(59)));
        Assert.Equal((5.7, "signed"), ReadOrder(Buy(85)));
        Assert.Null(Buy(808).Order); // its store doesn't have them
        SDKConstants.productIDInChannel[808] = new() { [$"{Pack}"] = "first" };
        Assert.Equal((5.7, "signed"), ReadOrder(Buy(808)));

        var coins = Buy(23);
        Assert.Null(coins.Order);
        NativeMessages.Receive("SDKManager", "OnSDKCallback", """{"callbackType":"buy","code":2,"data":"{\"payWayId\":56}"}""");
        screen.Player.Click("BtnRight", "DialogBoxUI");
        Assert.Equal((0.1, ""), ReadOrder(coins));
    }

    [Fact]
    public void AStoreThatAnswersNonsenseLeavesOurPrices()
    {
        screen.Player.WaitFor("the goods", static () => Manager.listRechargeGoodsInfo != null);
        var goods = Manager.GetRechargeGoodsInfo(Pack)!;
        var price = Manager.ooGetRechargeUnitPrice(goods);
        Manager.HWRefreshGoodsList("busy");
        Assert.Equal(price, Manager.ooGetRechargeUnitPrice(goods));
        Manager.HWRefreshGoodsList("""{"1":"{\"DisplayPrice\":\"€ 0,99\"}"}""");
        Assert.Equal("€ 0,99", Manager.ooGetRechargeUnitPrice(goods));
    }

    private Phone Buy(int channel)
    {
        var phone = new Phone(channel);
        NativeCallTools.Activity = phone;
        Manager.ExecutionToRechargeDiamond(Pack);
        screen.Player.Step(30);
        return phone;
    }

    private static (double Price, string Sign) ReadOrder(Phone phone)
    {
        using var order = JsonDocument.Parse(phone.Order);
        return (order.RootElement.GetProperty("price").GetDouble(), order.RootElement.GetProperty("sign").GetString());
    }

    private sealed class Phone(int channel) : INativeObject
    {
        public string Order { get; private set; }

        public object Call(string method, params object[] args)
        {
            Order = method == SDKConstants.Pay ? (string)args[0] : Order;
            return method == "getSDKType" ? channel : null;
        }

        public object CallStatic(string method, params object[] args) => Call(method, args);

        public object Get(string field) => null;
    }
}
