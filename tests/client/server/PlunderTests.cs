using Game;
using Package;

namespace Practice.Tests;

public sealed class PlunderTests : ServerTest
{
    private readonly WireClient ann;

    public PlunderTests() => ann = Come("ann", 30);

    private Role Ann => Find("ann").Role;

    [Theory]
    [InlineData(5000, 5000, 0.66, 0.67)]
    [InlineData(10000, 5000, 0.9, 1)]
    [InlineData(5000, 10000, 0, 0.25)]
    public void PowerDecidesAndSurprise(long own, long other, double least, double most) => Assert.InRange(Plunder.ChanceOf(own, other), least, most);

    /// <summary>What is taken from a real player he lacks when he comes back, and he reads by whom.</summary>
    [Fact]
    public void AFifthOfWhatASleeperHasLearnt()
    {
        var ben = Come("ben", 30);
        var sleeper = Find("ben").Role;
        Server.Dismiss(Server.Playing(sleeper.Id), AbnormalDisconnectNty.AbnormalType.BackendMaintain);
        ben.Dispose();
        Server.Skip(TimeSpan.FromHours(2));
        var target = Assert.Single(Look().canGrabInfo);
        long learnt = 2 * (30 + (20 * sleeper.Level));
        Assert.Equal((sleeper.Id, learnt, learnt / 5, false), (target.roleId, target.offlineExp, target.grabExp, target.grabFlag));

        Server.Answers.Grows += (role, sum) => sum[GameData.AttrType.Atk] += role == Ann ? 1_000_000 : 0; // luck has no say
        long before = Ann.Exp;
        ann.Send(new OffLineGrabReq { roleId = sleeper.Id });
        Assert.Equal(learnt / 5, ann.Expect<OffLineGrabRes>().grabExp);
        Assert.Equal(before + (learnt / 5), Ann.Exp);
        ann.Send(new OffLineGrabReq { roleId = sleeper.Id });
        ann.ExpectFrame<OffLineGrabRes>(Status.NOT_CAN_GRAB_THIS_PERSON);
        Assert.Equal((4, true), (Look().canGrabTimes, Look().canGrabInfo[0].grabFlag));

        before = sleeper.Exp;
        using var awake = WireClient.InGame(Server, "ben");
        Assert.Equal(before + learnt - (learnt / 5), sleeper.Exp);
        Assert.Contains(sleeper.Own<LetterBox>().Letters, static letter => letter.Text.Contains("ann"));
        Assert.Empty(Look().canGrabInfo);
    }

    private OffLineCanGrabInfoRes Look()
    {
        ann.Send(new OffLineCanGrabInfoReq());
        return ann.Expect<OffLineCanGrabInfoRes>();
    }
}
