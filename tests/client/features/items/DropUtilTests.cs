using GameData;

namespace Game.Tests;

public sealed class DropUtilTests : IDisposable
{
    public DropUtilTests()
    {
        EntityWorld.Instance.EntSelf = new EntitySelf { Lv = 30, TypeID = 7 };
        Tables.Fill(
            new DiaoLuo { id = 1, ruleId = 5, dropType = 1, goodsId = 100, minNum = 5 },
            new DiaoLuo { id = 2, ruleId = 5, dropType = 2, goodsId = 8, minNum = 1 },
            new DiaoLuo { id = 3, ruleId = 5, dropType = 1, goodsId = 101, minNum = 1, minLv = 31 },
            new DiaoLuo { id = 4, ruleId = 6, dropType = 2, goodsId = 8, minNum = 1 });
        Tables.Fill(
            new Zu { groupId = 8, itemId = 200, Num = 1, profession = 4 },
            new Zu { groupId = 8, itemId = 201, Num = 2, profession = 7, maxLv = 50 },
            new Zu { groupId = 8, itemId = 202, Num = 3 });
    }

    public void Dispose()
    {
        EntityWorld.Instance.EntSelf = null;
        Tables.Restore();
    }

    [Fact]
    public void ShowsWhatCanComeForTheRole()
    {
        Assert.Equal([(100, 5), (201, 2), (202, 3)], DropUtil.GetDropGoodsByDropID(5));
        Assert.Equal([(100, 5), (200, 1), (202, 3)], DropUtil.GetDropGoodsByDropID(5, 4));
        Assert.Equal([1], DropUtil.GetDropsByRuleId(5).Select(row => row.id));
        Assert.Equal((0, 0), (DropUtil.GetDropNum(5, 30, out var none), none));
        Assert.Equal((1, 200), (DropUtil.GetDropNum(6, 30, out var first), first));
    }
}
