/*
 * Checks how LoginManager turns server.json into its list of servers. Some tests write the file to
 * the phone and call AnalysisServerList at once; the others put it on the practice web server with
 * Serve and let Fetch download it. The switches changed on the way are static, so Dispose sets
 * them back for the next test.
 */
using System.Text;

namespace Game.Tests;

public sealed class ServerListTests : IDisposable
{
    /// <summary>
    /// One server for everybody, one with is_test 1, one with is_test 2 that has taken in 30 and
    /// 31, and a second entry with the sid 1. The first entry of a sid must win: the tests expect
    /// host "h" for 1, and 1 only once.
    /// </summary>
    private const string Servers = """
        {"sid":1,"ip":"h","ip2":"","port":1,"name":"S1-a","state":0,"is_test":0,"desc":"","is_sn":"0","is_ping":"?"},
        {"sid":2,"ip":"h","ip2":"","port":1,"name":"S2 b","state":0,"is_test":1,"desc":""},
        {"sid":3,"ip":"h","ip2":"","port":1,"name":"S3","state":0,"is_test":2,"desc":"","sids":[30,31]},
        {"sid":1,"ip":"other","ip2":"","port":1,"name":"again","state":0,"is_test":0,"desc":""}
        """;

    private readonly TestPhone phone = new();
    private readonly RunningServer server = new();
    private readonly LoginManager login = new();
    private readonly LogRecorder log = new();

    public ServerListTests()
    {
        phone.Answers["getSDKType"] = 0;
        server.Start();
        // The address is asked for after the server has started.
        AppConst.UseServer(server.Address);
        new SceneObject("App").AddComponent<QuietApp>();
        // The retries are logged as information, and a test counts those lines.
        Log.ShowsInfo = true;
    }

    public void Dispose()
    {
        UpdateManager.bShowTestServer = false;
        SystemConfig.IsAudit = false;
        DownloadAnnouncementFile.Instance.DownFinish(false); // the next test fetches its own
        TimerHeap.Clear();
        server.Dispose();
        phone.Dispose();
        log.Dispose();
    }

    /// <summary>
    /// Version and audit version are written into the list; the client's own version stays the same
    /// in all cases. The order of the expected ids counts too, as sequences are compared.
    /// </summary>
    [Theory]
    [InlineData("2.0.2", null, false, new[] { 1 })]
    [InlineData("2.0.3", null, true, new[] { 2, 1 })]
    [InlineData("2.0.1", null, false, new[] { 2 })]
    [InlineData("2.0.2", "2.0.2", false, new[] { 3 })]
    [InlineData("1.8.1", "2.0.2", false, new[] { 3, 1 })]
    public void AClientSeesTheServersForItsVersion(string version, string audit, bool showsTests, int[] expected)
    {
        UpdateManager.bShowTestServer = showsTests;
        phone.Write("server.json", List(version, audit));
        Assert.True(login.AnalysisServerList());
        Assert.Equal(expected, login.ServerInfoList.Select(info => info.serverId));
    }

    [Fact]
    public void ServersAreFoundByThoseMergedIntoThem()
    {
        phone.Write("server.json", List("1.8.1", "2.0.2"));
        login.AnalysisServerList();
        Assert.Equal(3, login.GetServerInfoByID(31).serverId);
        // The lookup of 31 ends at server 3. Its name "S3" has no second part, so false gives an
        // empty text, while true gives "S1" out of "S1-a".
        Assert.Equal("", login.GetServerInfoNameByID(31, false));
        Assert.Equal("S1", login.GetServerInfoNameByID(1, true));
        // The text "0" is read as 0, and "?", which is no number, as 1.
        Assert.Equal((0, 1, "h"), (login.GetServerInfoByID(1).is_sn, login.GetServerInfoByID(1).is_ping, login.GetServerInfoByID(1).host));
    }

    [Theory]
    [InlineData("no list")]
    [InlineData("""{"serverlist":[]}""")]
    [InlineData("""{"version":"2.0.2"}""")]
    [InlineData("""{"version":"2.0.2","serverlist":[{"sid":1}]}""")]
    public void AListThatCannotBeReadIsFetchedThriceBeforeTheLastGoodOneServes(string damaged)
    {
        Serve(List("2.0.2", null));
        Fetch();
        Serve(damaged);
        // Emptied so that the server found afterwards must come from the list kept earlier, not
        // from what was still in memory.
        login.ServerInfoList.Clear();
        Fetch();
        Assert.Equal(1, login.ServerInfoList.Single().serverId);
        Assert.Equal(3, log.Infos.Count(line => line.Contains("服务器列表格式有误, 尝试")));
    }

    [Fact]
    public void AServerThatMovedIsFoundAgain()
    {
        Serve(List("2.0.2", null));
        Fetch();
        Serve(List("2.0.2", null).Replace("\"ip\":\"h\"", "\"ip\":\"new\"").Replace("\"state\":0", "\"state\":2"));
        Fetch();
        // The current server must be the very object in the new list; an old one would keep the
        // former host and status.
        Assert.Same(login.ServerInfoList.Single(), login.CurrentServerInfo);
        Assert.Equal(("new", LoginManager.ServerInfo.ServerStatusType.MAINTAIN), (login.CurrentServerInfo.host, login.CurrentServerInfo.status));
    }

    [Fact]
    public void WithoutANetworkTheLastListServes()
    {
        Serve(List("2.0.2", null));
        Fetch();
        server.Web.Down = true;
        login.ServerInfoList.Clear();
        Fetch();
        Assert.Single(login.ServerInfoList);
    }

    /// <summary>
    /// Without an audit version the key is left out altogether, not written as null.
    /// </summary>
    private static string List(string version, string audit) =>
        $$"""{"version":"{{version}}",{{(audit == null ? "" : $"\"audit_version\":\"{audit}\",")}}"serverlist":[{{Servers}}]}""";

    private void Serve(string list) => server.Web.Pages["/server_list2/practice/server.json"] = Encoding.UTF8.GetBytes(list);

    private void Fetch()
    {
        login.GetServerListFile(LoginManager.AddressType.DOMAIN);
        phone.WaitFor(() => login.IsAnalysisSuccess);
    }

    /// <summary>An application that starts nothing by itself.</summary>
    private sealed class QuietApp : ClientApp
    {
        protected override void Start()
        {
        }

        protected override void Update()
        {
        }
    }
}
