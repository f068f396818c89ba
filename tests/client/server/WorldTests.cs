using System.Net;
using System.Net.Http.Headers;
using System.Text.Json;
using Xunit;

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
            server.Do(() =>
            {
                var role = new Role { Id = 5, Name = "安娜", Purse = { [Currency.Gold] = 70 } };
                role.Own<Collected>().Things.Add("shell");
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
    public async Task ServesTheServerListAndTheUpdateFiles()
    {
        string site = Directory.CreateDirectory(Path.Combine(folder, "site")).FullName;
        File.WriteAllText(Path.Combine(folder, "secret.txt"), "secret");
        File.WriteAllText(Path.Combine(site, "patch.zip"), "0123456789");
        using var server = new PracticeServer(new ServerOptions { WebFolder = site });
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

    private sealed class Collected
    {
        public List<string> Things { get; } = [];
    }
}
