using Package;

namespace Practice.Tests;

/// <summary>A server that moves only in steps, and the accounts that a test logs in. It has to end without a complaint.</summary>
public abstract class ServerTest : IDisposable
{
    private const int Blow = 4101;

    private readonly List<WireClient> clients = [];
    private int blows;

    /// <param name="hour">of a Wednesday</param>
    /// <param name="people">who live in the towns</param>
    protected ServerTest(int hour = 12, int people = 0)
    {
        Server = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, hour, 0, 0, DateTimeKind.Utc), People = people });
        Server.Start();
        Server.Step();
    }

    protected PracticeServer Server { get; }

    public void Dispose()
    {
        clients.ForEach(static client => client.Dispose());
        Server.Dispose();
        Game.Tests.Complaints.None(Server.Log.BrokenRules.Concat(Server.Log.Failures));
        GC.SuppressFinalize(this);
    }

    /// <summary>Somebody new in the first town, with nothing to read yet.</summary>
    private protected WireClient Come(string account, int level, Action<Player> then = null)
    {
        var client = WireClient.InGame(Server, account);
        clients.Add(client);
        Server.Do(() =>
        {
            Find(account).Role.Level = level;
            then?.Invoke(Find(account));
        });
        client.ReadAll();
        return client;
    }

    protected Player Find(string account) => Server.Players.First(player => player.Account == account);

    protected Fight FightOf(string account) => Server.Feature<Fights>().Of(Find(account));

    /// <summary>The client that moves everybody reports a blow that is enough.</summary>
    private protected void Slay(WireClient client, string account, Fighter foe)
    {
        Server.Do(() => foe.Attributes[GameData.AttrType.Hp] = 1);
        client.Send(new ClientDrvBattleEffectDmgReportReq { fromId = Find(account).Role.Id, toId = foe.Id, skillId = Blow, effectId = Blow }, --blows);
        client.Wait(() => foe.IsDead, "the end of " + foe);
    }
}
