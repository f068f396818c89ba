using Package;

namespace Practice.Tests;

public sealed class NoticesTests : ServerTest
{
    /// <summary>The board leads there.</summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 1)]
    [InlineData(6, 2)]
    public void TheBoardTellsOnlyOfWhatIsOpen(int level, int notices)
    {
        Come("ann", level).Dispose();
        Server.Skip(TimeSpan.FromDays(1));
        using var again = new WireClient(Server, Server.Data);
        again.Send(new LoginAuthReq { account = "ann" });
        again.Send(new LoginReq { roleId = again.Expect<LoginAuthRes>().roles[0].roleId });
        var boards = again.ReadAll().Where(static frame => frame.OpCode == LoginTipsRes.OP).Select(static frame => (LoginTipsRes)frame.Decode(typeof(LoginTipsRes)));
        Assert.Equal(notices, boards.Sum(static board => board.labels.Sum(static label => label.subLabels.Count)));
    }
}
