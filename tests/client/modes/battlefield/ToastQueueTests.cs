namespace Game.Tests;

public sealed class ToastQueueTests : IDisposable
{
    private readonly NetworkRig rig = new();
    private readonly List<string> shown = [];
    private readonly ToastQueue queue;

    public ToastQueueTests()
    {
        EntityWorld.Instance.EntSelf = new EntitySelf { IsInBattle = true };
        queue = new ToastQueue(shown.Add);
    }

    public void Dispose()
    {
        queue.Clear();
        rig.Dispose();
    }

    [Fact]
    public void NewsOfAFightComeOneAfterAnother()
    {
        foreach (var news in (string[])["a", "b", "c"])
        {
            queue.Add(news);
        }
        rig.Pass(0.2);
        Assert.Equal(["a"], shown);
        rig.Pass(3);
        Assert.Equal(["a", "b"], shown);
        rig.Pass(3);
        queue.Add("d");
        rig.Pass(0.2);
        Assert.Equal(["a", "b", "c", "d"], shown);
    }

    [Fact]
    public void OutsideOfFightsNobodyHearsThem()
    {
        queue.Add("a");
        queue.Add("b");
        rig.Pass(0.2);
        EntityWorld.Instance.EntSelf.IsInBattle = false;
        queue.Add("c");
        rig.Pass(10);
        Assert.Equal(["a"], shown);
    }
}
