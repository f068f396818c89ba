using Package;
using Play;
using static Package.BuddyRelation;

namespace Game.Tests;

public sealed class FriendManagerTests : IDisposable
{
    private readonly EntityStage stage = new();
    private readonly FriendManager manager = FriendManager.Instance;

    public FriendManagerTests()
    {
        manager.Init();
        manager.Release();
        var all = new BuddyInfos { buddies = { Make(1, BR.Buddy), Make(2, BR.Buddy) }, applicants = { Make(3), Make(4) }, blackLists = { Make(5, BR.StrangerBlack) } };
        News.Hear(all);
    }

    public void Dispose()
    {
        manager.Release();
        manager.Init();
        stage.Dispose();
    }

    [Fact]
    public void WhoBecomesAFriendNoLongerAsks()
    {
        News.Hear(new BuddyInfos { buddies = { Make(3, BR.Buddy) } });
        Assert.Equal([3], manager.GetFriends().Select(info => info.id));
        Assert.Equal([4], manager.Asks.Select(info => info.id)); // missing there, but still waiting

        Update(BuddyUpdateType.BUT.Add, Make(4, BR.Buddy));
        Assert.False(manager.IsAsksTipOn);
    }

    [Fact]
    public void OnlyAnswersChangeARelation()
    {
        News.Hear(new MoveToBlackListRes { id = 1, relation = BR.BuddyBlack });
        Update(BuddyUpdateType.BUT.Update, Make(1, BR.Buddy));
        Assert.True(manager.IsRelationOfBlack(1));

        News.Hear(new ExcludeFromBlackListRes { id = 5, relation = BR.Stranger });
        Assert.False(manager.IsRelationOfBlack(5) || manager.IsRelationOfBuddy(5));
    }

    [Fact]
    public void FriendsInTheGameStandFirstThenTheStronger()
    {
        List<BuddyInfo> friends = [Make(1, power: 500), Make(2, power: 2000, isOnline: false), Make(3, power: 900)];
        friends.Sort(FriendUIViewModel.FriendSortCompare);
        Assert.Equal([3, 1, 2], friends.Select(info => info.id));
    }

    private static void Update(BuddyUpdateType.BUT type, BuddyInfo info) =>
        News.Hear(new BuddyUpdateNotice { infos = { new BuddyUpdateInfo { type = type, buddies = { info } } } });

    private static BuddyInfo Make(long id, BR relation = BR.Stranger, long power = 0, bool isOnline = true) =>
        new() { id = id, name = $"{id}", relation = relation, fighting = power, online = isOnline };
}
