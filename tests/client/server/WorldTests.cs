using System.Net;
using System.Net.Http.Headers;
using System.Text.Json;
using Package;

namespace Practice.Tests;

public sealed class WorldTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("practice").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void FindsYesterdaysRoleAgain()
    {
        var options = new ServerOptions { WorldFile = Path.Combine(folder, "world.json") };
        using (var server = new PracticeServer(options))
        {
            server.Start();
            Assert.Throws<IOException>(() => new PracticeServer(options));
            server.Do(() =>
            {
                var role = new Role { Id = 5, Name = "安娜", Purse = { [Currency.Gold] = 70 } };
                role.Own<Collected>().Things.Add("shell");
                role.Own<Unwritable>();
                server.World.Roles.Add(role);
            });
        }
        using var tomorrow = new PracticeServer(options);
        var found = tomorrow.World.Find("安娜");
        Assert.Equal((5, 70), (found.Id, found.Has(Currency.Gold)));
        Assert.Equal(["shell"], found.Own<Collected>().Things);
    }

    [Fact]
    public void NamesTheLineOfABrokenWorldAndKeepsIt()
    {
        string file = Path.Combine(folder, "world.json");
        File.WriteAllText(file, "{\n  \"Roles\": [ oops ]\n}");
        var error = Assert.Throws<InvalidDataException>(() => new PracticeServer(new ServerOptions { WorldFile = file }));
        Assert.Contains("world.json(2)", error.Message);
        Assert.Contains("oops", File.ReadAllText(file));
    }

    [Fact]
    public void PlayersHearThatTheirWorldCantBeSavedUntilItCan()
    {
        string file = Path.Combine(folder, "world.json");
        var obstacle = Directory.CreateDirectory(file + ".new");
        using var server = new PracticeServer(new ServerOptions { SteppedFrom = DateTime.UnixEpoch.AddDays(20000), WorldFile = file });
        server.Start();
        using var ann = WireClient.InGame(server, "ann");
        server.Step(30);
        Assert.NotEmpty(Assert.Single(ann.Expect<StringTipNty>().strings));
        obstacle.Delete();
        server.Step(30);
        Assert.Contains("ann", File.ReadAllText(file));
        Assert.DoesNotContain(ann.ReadAll(), static frame => frame.OpCode == StringTipNty.OP);
    }

    [Fact]
    public async Task ServesTheServerListAndTheUpdateFiles()
    {
        string site = Directory.CreateDirectory(Path.Combine(folder, "site")).FullName;
        File.WriteAllText(Path.Combine(folder, "secret.txt"), "secret");
        File.WriteAllText(Path.Combine(site, "patch.zip"), "0123456789");
        using var server = new RunningServer(new ServerOptions { WebFolder = site });
        server.Web.Notice = new Notice("Welcome", "...");
        server.Start();
        using var http = new HttpClient { BaseAddress = server.Web.Address };

        var list = JsonDocument.Parse(await http.GetStringAsync("server_list2/any/server.json")).RootElement;
        Assert.Equal(server.Data.Address.Port, list.GetProperty("serverlist")[0].GetProperty("port").GetInt32());
        Assert.Contains("Welcome", await http.GetStringAsync("server_list2/any/notice.json"));

        http.DefaultRequestHeaders.Range = new RangeHeaderValue(7, null);
        Assert.Equal("789", await http.GetStringAsync("patch.zip"));
        Assert.Equal(HttpStatusCode.NotFound, (await http.GetAsync("%2e%2e/secret.txt")).StatusCode);
        server.Web.Down = true;
        Assert.Equal(HttpStatusCode.ServiceUnavailable, (await http.GetAsync("patch.zip")).StatusCode);
    }

    [Fact]
    public async Task PublishesUpdates()
    {
        using var server = new RunningServer();
        server.Start();
        server.Web.Publish("3005011200", ("Core", [1, 2, 3]), ("CorePatch", [4]));
        using var http = new HttpClient { BaseAddress = server.Web.Address };
        var page = JsonDocument.Parse(await http.GetStringAsync("resPatch/config/3005011200.json")).RootElement;
        Assert.Equal("Core,CorePatch", page.GetProperty("InstallOrder").GetString());
        Assert.Equal(3, page.GetProperty("CoreFileInfo").GetProperty("FileSize").GetInt32());
        Assert.Equal("ec7f7e7bb43742ce868145f71d37b53c", page.GetProperty("CorePatchMap").GetProperty("3005011200").GetProperty("Md5").GetString());
        Assert.Equal([4], await http.GetByteArrayAsync("resPatch/corePatch/3005011200/3005011200.zip"));
    }

    private sealed class Collected
    {
        public List<string> Things { get; } = [];
    }

    private sealed class Unwritable
    {
        public Unwritable Self => this;
    }
}
