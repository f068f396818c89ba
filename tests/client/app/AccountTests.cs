/*
 * Checks which account name LoginManager takes from the publisher's answer, and when it counts a
 * login as the first of its day.
 */
using Package;

namespace Game.Tests;

public sealed class AccountTests : IDisposable
{
    private readonly TestPhone phone = new();
    private readonly LoginManager login = new();

    public void Dispose() => phone.Dispose();

    [Theory]
    [InlineData("""{"sessionID":"session","accountID":"account"}""", "session")]
    [InlineData("""{"accountID":"account"}""", "account")]
    [InlineData("{}", "test")]
    [InlineData("no answer", "test")]
    public void ThePublishersAnswerNamesTheAccount(string answer, string expected)
    {
        login.OnGetLoginResp(SDKStatusCode.FAIL, "refused");
        Assert.Equal("", login.CurrentAccountName);
        login.OnGetLoginResp(SDKStatusCode.SUCCESS, answer);
        // A typed name comes last and still loses: after a success the name is the session, else
        // the account, else "test".
        login.SetAccount("typed");
        Assert.Equal(MD5Util.Encrypt(expected), login.CurrentAccountName);
    }

    [Fact]
    public void TheFirstLoginOfADayIsThatOfALaterDate()
    {
        // Select is lazy, so the times reach the login one by one inside Assert.Equal. The last
        // one steps back from May 2 to May 1, and an earlier date doesn't count as a new day.
        var firsts = new[] { "2030-05-01 12:00:00", "2030-05-01 23:59:00", "2030-05-02 00:01:00", "2030-05-01 08:00:00" }.Select(time =>
        {
            login.OnKorrinTimeRes(0, new KorrinTimeRes { str_time = time });
            return login.IsFirstLoginToday;
        });
        Assert.Equal([true, false, true, false], firsts);
    }
}
