using Package;

namespace Game.Tests;

/// <summary>A server that is gone, as the player sees it.</summary>
public sealed class ReconnectTests : IDisposable
{
    private const string Failed = "重连失败";

    private readonly GameScreen screen = new();
    private readonly NetworkRig rig;

    public ReconnectTests()
    {
        rig = new NetworkRig(screen);
        rig.LogIn("ann");
    }

    public void Dispose()
    {
        DataServerReconnector.Instance.ReconnectHandler = DataServerCityReconnectHandler.Instance;
        rig.Dispose();
        screen.TakeErrors();
        screen.Dispose();
    }

    [Fact]
    public void AsksThePlayerAfterThreeAttemptsAndGoesOnWhenTheServerIsBack()
    {
        rig.Server.Data.Close();
        foreach (var attempt in (string[])["1", "2", "3"])
        {
            rig.Until(() => screen.Player.WordsOf("LinName")?.Contains(attempt) == true, $"attempt {attempt}");
        }
        rig.Until(() => screen.Player.Sees(Failed), "the question");
        Assert.False(screen.Shows("WaitingConnect"));
        screen.Player.ClickText("重新连接");
        rig.Until(() => screen.Player.Sees("重新登录") && screen.Player.Sees(Failed), "the choice");

        rig.Server.Data.Open();
        screen.Player.ClickText("重新连接");
        rig.Expect<KorrinTimeRes>(() => NetworkManager.VitalSend(new AbroadKorrinTimeReq(), ServerType.Data));
        Assert.False(screen.Shows("NetworkDialogUI") || screen.Shows("WaitingConnect"));
        Complaints.None(rig.Server.Log.BrokenRules);
    }

    [Fact]
    public void NeverDisturbsABattleOfTheClient()
    {
        DataServerReconnector.Instance.ReconnectHandler = DataServerClientBattleReconnectHandler.Instance;
        rig.Server.Data.Close();
        rig.Until(() => DataServerReconnector.Instance.IsProcessing, "the reconnect");
        rig.Pass(30);
        Assert.False(screen.Shows("NetworkDialogUI") || screen.Shows("WaitingConnect"));
        rig.Server.Data.Open();
        rig.Expect<KorrinTimeRes>(() => NetworkManager.Send(new AbroadKorrinTimeReq(), ServerType.Data));
    }

    [Fact]
    public void HoldsABattleOfTheServerUntilItHasCaughtUp()
    {
        DataServerReconnector.Instance.ReconnectHandler = DataServerServerBattleReconnectHandler.Instance;
        rig.Server.Data.Cut();
        rig.Until(() => DataServerReconnector.Instance.IsProcessing, "the reconnect");
        Assert.False(InstanceManager.IsAIThinking || XInputManager.EnabledLogic);
        var self = EntityWorld.Instance.EntSelf;
        rig.Until(() => self.IsSynchronizingServerBattle, "the next link");
        Assert.True(screen.Shows("WaitUI"));
        self.IsSynchronizingServerBattle = false;
        Assert.True(InstanceManager.IsAIThinking && XInputManager.EnabledLogic && !screen.Shows("WaitUI"));
    }

    [Fact]
    public void LeadsToTheLoginWhenTheServerForgotThePlayer()
    {
        rig.Server.Data.Faults.Refuse<RoleReconnectRes>(91);
        rig.Server.Data.Cut();
        rig.Until(() => screen.Player.Sees("身份验证失败"), "the reason");
        Assert.True(NetworkManager.Instance.HasShowForceQuit);
        Assert.Null(NetworkRig.Link(ServerType.Data));
    }

    [Fact]
    public void StopsWithTheLinkThatTheGameClosesItself()
    {
        rig.Server.Data.Close();
        rig.Until(() => DataServerReconnector.Instance.IsProcessing, "the reconnect");
        NetworkManager.Instance.ShutDownServer(ServerType.Data);
        rig.Pass(30);
        Assert.False(DataServerReconnector.Instance.IsProcessing || screen.Shows("NetworkDialogUI"));
    }
}
