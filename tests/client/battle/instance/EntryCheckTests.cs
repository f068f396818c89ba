namespace Game.Tests;

public sealed class EntryCheckTests : IDisposable
{
    private readonly List<string> calls = [];
    private Action pass;
    private Action cancel;
    private bool isQueued = true;

    public void Dispose() => InstanceManager.Release();

    [Fact]
    public void AnEntryWaitsUntilNothingStandsAgainstIt()
    {
        InstanceManager.RegisterSecurityCheck(AskAboutTeam);
        InstanceManager.RegisterSecurityCheck(AskAboutQueue);
        InstanceManager.RegisterSecurityCheck(AskAboutQueue);

        Enter();
        Assert.Equal(["queue"], calls);
        Assert.True(InstanceManager.IsInSecurityCheck);
        cancel();
        Assert.Equal(["queue", "cancelled"], calls);
        Assert.False(InstanceManager.IsInSecurityCheck);

        calls.Clear();
        Enter();
        isQueued = false;
        InstanceManager.ContinueSecurityCheck();
        Assert.Equal(["queue", "queue", "team for Arena", "entered"], calls);

        // A check that lets the player in itself leaves nothing to go on with.
        calls.Clear();
        isQueued = true;
        Enter();
        pass();
        Assert.Equal(["queue", "entered"], calls);
        Assert.False(InstanceManager.IsInSecurityCheck);
    }

    private void Enter() => InstanceManager.SecurityCheck(InstanceType.Arena, () => calls.Add("entered"), () => calls.Add("cancelled"));

    private bool AskAboutQueue(Action passAction, Action blockAndCancelAction)
    {
        calls.Add("queue");
        (pass, cancel) = (passAction, blockAndCancelAction);
        return !isQueued;
    }

    private bool AskAboutTeam(InstanceType type, Action passAction, Action blockAndCancelAction)
    {
        calls.Add("team for " + type);
        return true;
    }
}
