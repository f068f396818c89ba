using Package;

namespace Practice.Tests;

/// <summary>A server that moves only in steps, and the accounts that a test logs in. It has to end without a complaint.</summary>
public abstract class ServerTest : IDisposable
{
    private const int Blow = 4101;

    private readonly List<WireClient> clients = [];
    private int blows;
    private long effects;

    /// <param name="hour">of a Wednesday; 84 is Saturday noon</param>
    /// <param name="people">who live in the towns</param>
    protected ServerTest(double hour = 12, int people = 0)
    {
        Server = new PracticeServer(new ServerOptions
        {
            SteppedFrom = new DateTime(2030, 5, 1, 0, 0, 0, DateTimeKind.Utc).AddHours(hour),
            People = people,
            QuietAtMost = TimeSpan.FromDays(99), // these clients have no heartbeat
            Developers = ["*"],
        });
        Server.Start();
        Server.Step();
    }

    protected PracticeServer Server { get; }

    public void Dispose()
    {
        clients.ForEach(static client => client.Dispose());
        Server.Dispose();
        Complaints.None(Server.Log.BrokenRules.Concat(Server.Log.Failures));
        GC.SuppressFinalize(this);
    }

    /// <summary>Somebody new in the first town, with nothing to read yet.</summary>
    private protected WireClient Come(string account, int level = 1, Action<Player> then = null)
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

    protected Role RoleOf(string account) => Find(account).Role;

    protected Fight FightOf(string account) => Server.Feature<Fights>().Of(Find(account));

    /// <summary>A blow in a fight that the server decides, from a step away. It can miss.</summary>
    private protected void Strike(WireClient client, string account, Fighter foe)
    {
        var (place, ahead) = (new Pos { x = foe.X, y = foe.Y - 100 }, new Package.Vector2 { y = 1 });
        client.Send(new UseSkillReq { skillId = Blow, targetId = foe.Id, pos = place, vector = ahead });
        client.Expect<UseSkillRes>();
        client.Send(new AddEffectReq
        {
            casterId = Find(account).Role.Id,
            skillId = Blow,
            effectId = Blow,
            uniqueId = ++effects,
            pos = place,
            vector = ahead,
            targets = { new EffectTargetInfo { targetId = foe.Id } },
        });
        client.Expect<AddEffectRes>();
    }

    /// <summary>The client that moves everybody reports a blow that is enough.</summary>
    private protected void Slay(WireClient client, string account, Fighter foe)
    {
        Server.Do(() => foe.Attributes[GameData.AttrType.Hp] = 1);
        client.Send(new ClientDrvBattleEffectDmgReportReq { fromId = Find(account).Role.Id, toId = foe.Id, skillId = Blow, effectId = Blow }, --blows);
        client.Wait(() => foe.IsDead, "the end of " + foe);
    }
}
