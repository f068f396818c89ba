using System.Collections.Concurrent;
using Package;

namespace Game.Tests;

/// <summary>What changes something happens once, however often the player presses and whatever the link does.</summary>
public sealed class RequestsUnderWayTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly NetworkRig rig;
    private readonly ConcurrentQueue<object> asked = [];

    public RequestsUnderWayTests()
    {
        rig = new NetworkRig(screen);
        rig.LogIn("ann");
        rig.Server.Do(server => server.Answers.Asked += (_, request) => asked.Enqueue(request));
    }

    public void Dispose()
    {
        rig.Dispose();
        screen.TakeErrors();
        screen.Dispose();
    }

    [Fact]
    public void SendsAnEqualOneOnlyAfterTheAnswer()
    {
        rig.Server.Data.Faults.Delay = TimeSpan.FromSeconds(0.5);
        rig.Expect<QueryBattleInfoRes>(() =>
        {
            Measure(0);
            Measure(0);
            Measure(1);
        });
        Assert.False(NetworkManager.IsUnderWay<QueryBattleInfoReq>(static ask => ask.needRoleName == 0));
        rig.Until(() => !NetworkManager.IsUnderWay<QueryBattleInfoReq>(), "the other answer");
        Assert.Equal([0, 1], Measured);

        rig.Server.Data.Faults.Refuse<QueryBattleInfoRes>(Status.ILLEGAL_ACTION);
        Measure(0);
        rig.Until(() => !NetworkManager.IsUnderWay<QueryBattleInfoReq>(), "the refusal");
        rig.Expect<QueryBattleInfoRes>(() => Measure(0));
        Assert.Equal([0, 1, 0, 0], Measured);
    }

    [Fact]
    public void SendsItAgainWhenAnotherHasComeBetween()
    {
        rig.Server.Data.Faults.Delay = TimeSpan.FromSeconds(0.5);
        Measure(0);
        Measure(1);
        Measure(0);
        rig.Until(static () => !NetworkManager.IsUnderWay<QueryBattleInfoReq>(), "the answers");
        Assert.Equal([0, 1, 0], Measured);
    }

    [Fact]
    public void EndsWhatHasNoAnswerWithItsConfirmation()
    {
        NetworkManager.VitalSend(new CleanUpReq(), ServerType.Data);
        Assert.True(NetworkManager.IsUnderWay<CleanUpReq>());
        rig.Until(() => !NetworkManager.IsUnderWay<CleanUpReq>(), "the confirmation");
    }

    [Fact]
    public void ShowsThatSomethingIsAwaited()
    {
        rig.Server.Data.Faults.Silent = true;
        Measure(0);
        rig.Pass(0.9);
        Assert.False(screen.Shows("WaitUI"));
        rig.Pass(0.3);
        Assert.True(screen.Shows("WaitUI"));
        rig.Server.Data.Cut();
        rig.Server.Data.Faults.Silent = false;
        rig.Until(() => !screen.Shows("WaitUI"), "the answer on the next link");
        Assert.Equal([0], Measured);
    }

    [Fact]
    public void WaitsForAServerThatHasNotGotIt()
    {
        rig.Server.Data.Faults.Deaf = true;
        Measure(0);
        rig.Server.Data.Cut();
        rig.Pass(12); // the next link is there, and isn't recognised
        Measure(0);
        rig.Server.Data.Faults.Deaf = false;
        rig.Until(() => !NetworkManager.IsUnderWay<QueryBattleInfoReq>(), "the answer on the next link");
        Assert.Equal([0], Measured);
    }

    [Fact]
    public void TakesASecondPressOnAnEntryForImpatienceOnlyAtFirst()
    {
        Challenge();
        rig.Pass(1);
        Challenge();
        Assert.False(screen.Shows("WaitUI")); // others may have to be asked first
        rig.Pass(1.5);
        Challenge();
        rig.Expect<KorrinTimeRes>(static () => NetworkManager.VitalSend(new AbroadKorrinTimeReq(), ServerType.Data));
        Assert.Equal(2, asked.OfType<ChallengeWildBossReq>().Count());

        static void Challenge() => NetworkManager.SendEntry(new ChallengeWildBossReq(), ServerType.Data);
    }

    [Fact]
    public void LosesAnEntryWithTheLink()
    {
        rig.Server.Data.Faults.Deaf = true;
        Enter();
        Assert.True(screen.Shows("WaitUI"));
        rig.Server.Data.Close();
        rig.Until(() => !screen.Shows("WaitUI"), "the end of the mask");
        Enter(); // while the link is down
        Assert.False(NetworkManager.IsUnderWay<QueryBattleInfoReq>());
        rig.Server.Data.Faults.Deaf = false;
        rig.Server.Data.Open();
        rig.Expect<KorrinTimeRes>(static () => NetworkManager.VitalSend(new AbroadKorrinTimeReq(), ServerType.Data));
        Assert.Empty(Measured);
        rig.Expect<QueryBattleInfoRes>(Enter);
        Assert.False(screen.Shows("WaitUI"));
    }

    [Fact]
    public void ForgetsEverythingWithTheLogin()
    {
        rig.Server.Data.Faults.Silent = true;
        Measure(0);
        rig.Pass(1.5);
        NetworkManager.Instance.ShutDownAllServer();
        Assert.False(NetworkManager.IsUnderWay<QueryBattleInfoReq>() || screen.Shows("WaitUI"));
        rig.Server.Data.Faults.Silent = false;
    }

    private IEnumerable<int> Measured => asked.OfType<QueryBattleInfoReq>().Select(static ask => ask.needRoleName);

    private static void Measure(int variant) => NetworkManager.VitalSend(new QueryBattleInfoReq { needRoleName = variant, hurtInfoType = BattleHurtInfoType.RoleMakeBossHurt }, ServerType.Data);

    private static void Enter() => NetworkManager.SendEntry(new QueryBattleInfoReq { hurtInfoType = BattleHurtInfoType.RoleMakeBossHurt }, ServerType.Data);
}
