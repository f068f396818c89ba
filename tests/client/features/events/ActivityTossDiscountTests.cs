using Package;
using Play;

namespace Game.Tests;

public sealed class ActivityTossDiscountTests : IDisposable
{
    private readonly NetworkRig rig = new();

    private static ActivityTossDiscountManager Manager => ActivityTossDiscountManager.Instance;

    public void Dispose()
    {
        Manager.Release();
        rig.Dispose();
    }

    [Fact]
    public void TheNewestIsFirstAndWhatIsSoldOutLast()
    {
        Manager.Init();
        News.Hear(new DiscountItemsLoginPush
        {
            itemsInfo = { new() { id = 10, num = 3 }, new() { id = 20 }, new() { id = 30, num = 5 }, new() { id = 40 } },
        });
        Assert.Equal([30, 10, 40, 20], Manager.Goods.Select(static goods => goods.id));
    }
}
