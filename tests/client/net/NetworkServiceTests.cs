using Package;

namespace Game.Tests;

public sealed class NetworkServiceTests : IDisposable
{
    private readonly NetworkRig rig = new();
    private readonly List<string> calls = [];

    public void Dispose() => rig.Dispose();

    [Fact]
    public void BringsRecordsToTheHandlersOfTheirLink()
    {
        void data(short state, WorldLvInfoNty down) => calls.Add($"data {state} {down.worldLv}");
        void kuafu(short state, WorldLvInfoNty down) => calls.Add($"kuafu {state} {down.worldLv}");
        void other(short state, KickNty down) => calls.Add("other");
        NetworkManager.AddListenEvent<WorldLvInfoNty>(data, ServerType.Data);
        NetworkManager.AddListenEvent<WorldLvInfoNty>(kuafu, ServerType.KuaFu);
        NetworkManager.AddListenEvent<KickMsgNty>((_, _) => other(0, null), ServerType.Data);

        Receive(ServerType.Data, 1);
        Receive(ServerType.KuaFu, 2);
        NetworkService.Instance.HandlePacketData(KickMsgNty.OP, (0, new KickMsgNty()), ServerType.KuaFu);
        NetworkService.Instance.HandlePacketData(WorldLvInfoNty.OP, null, ServerType.Data);
        Assert.Equal(["data 5 1", "kuafu 5 2", "other"], calls);

        NetworkManager.RemoveListenEvent<WorldLvInfoNty>(data, ServerType.Data);
        NetworkManager.RemoveListenEvent<WorldLvInfoNty>(kuafu, ServerType.KuaFu);
        Receive(ServerType.KuaFu, 3);
        Assert.Equal(3, calls.Count);
    }

    [Fact]
    public void LetsAHandlerLeaveWithoutCostToTheNext()
    {
        void once(short state, WorldLvInfoNty down)
        {
            calls.Add("once");
            NetworkManager.RemoveListenEvent<WorldLvInfoNty>(once, ServerType.Data);
        }
        void always(short state, WorldLvInfoNty down) => calls.Add("always");
        NetworkManager.AddListenEvent<WorldLvInfoNty>(once, ServerType.Data);
        NetworkManager.AddListenEvent<WorldLvInfoNty>(always, ServerType.Data);
        Receive(ServerType.Data, 0);
        Receive(ServerType.Data, 0);
        NetworkManager.RemoveListenEvent<WorldLvInfoNty>(always, ServerType.Data);
        Assert.Equal(["once", "always", "always"], calls);
    }

    [Fact]
    public void GoesOnAfterAHandlerThatFails()
    {
        rig.LogIn("ann");
        void fail(short state, WorldLvInfoNty down)
        {
            calls.Add(down.worldLv.ToString());
            throw new InvalidOperationException("a broken feature");
        }
        NetworkManager.AddListenEvent<WorldLvInfoNty>(fail, ServerType.Data);
        rig.Server.Do(static server =>
        {
            server.Players[0].Send(new WorldLvInfoNty { worldLv = 1 });
            server.Players[0].Send(new WorldLvInfoNty { worldLv = 2 });
        });
        for (var failures = 0; failures < 2; failures++)
        {
            Assert.Throws<InvalidOperationException>(() => rig.Until(() => false, "a failure"));
        }
        NetworkManager.RemoveListenEvent<WorldLvInfoNty>(fail, ServerType.Data);
        Assert.Equal(["1", "2"], calls);
    }

    [Fact]
    public void SendsToTheCrossServerWhileThatLinkIsUp()
    {
        rig.LogIn("ann");
        rig.Connect(rig.Server.Cross, ServerType.KuaFu);
        rig.Expect<LoginAuthRes>(() => NetworkManager.Send(new LoginAuthReq { account = "ann" }, ServerType.Depend), ServerType.KuaFu);
        Assert.Equal(32, TokenManager.Instance.Token_KuaFu.Length);
        Assert.NotEqual(TokenManager.Instance.Token, TokenManager.Instance.Token_KuaFu);

        NetworkManager.Instance.ShutDownServer(ServerType.KuaFu);
        rig.Expect<KorrinTimeRes>(() => NetworkManager.Send(new AbroadKorrinTimeReq(), ServerType.Depend));
        Complaints.None(rig.Server.Log.BrokenRules);
    }

    [Fact]
    public void TellsOfAnAddressThatIsNone()
    {
        using var log = new LogRecorder();
        NetworkManager.Instance.ConnectDataServer("no.such.name.invalid", 1, null, () => calls.Add("failed"));
        Assert.Equal(["failed"], calls);
        Assert.Equal("无法解析当前域名：no.such.name.invalid", log.Errors[0]);
        Assert.StartsWith("IP is wrong:", log.Errors[1]);
    }

    private static void Receive(ServerType link, int level) =>
        NetworkService.Instance.HandlePacketData(WorldLvInfoNty.OP, (5, new WorldLvInfoNty { worldLv = level }), link);
}
