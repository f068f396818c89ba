using System.Diagnostics;

namespace Game.Tests;

/// <summary>The real client, as a process that dies while it updates its resources.</summary>
[Trait("Takes", "long")]
public sealed class KilledClientTests(PhoneContent content) : IClassFixture<PhoneContent>, IDisposable
{
    private const int StartAgain = 3;

    private readonly string data = Directory.CreateTempSubdirectory("killed").FullName;

    private string Staged => Path.Combine(data, "installing");

    public void Dispose() => Directory.Delete(data, true);

    [Theory]
    [InlineData("installing/many")]
    [InlineData("installing.complete")]
    public void HasTheOldResourcesOrAllOfTheNewOnes(string dyingWhenThereIs)
    {
        using (var client = StartClient())
        {
            var mark = Path.Combine(data, dyingWhenThereIs);
            Assert.True(Patience.Until(() => Path.Exists(mark) || client.HasExited));
            client.Kill();
            client.WaitForExit();
        }
        // Wherever the blow has really struck.
        var isNew = File.Exists(Staged + ".complete") || !Directory.Exists(Staged);
        new StagedInstall(data).Recover();
        AssertWhole(isNew);

        Assert.Equal(PhoneContent.NewText, PlayToTheLogin());
        AssertWhole(true);
    }

    private void AssertWhole(bool isNew)
    {
        var folder = Path.Combine(data, "many");
        Assert.Equal(isNew ? PhoneContent.Files : 0, Directory.Exists(folder) ? Directory.GetFiles(folder).Length : 0);
        Assert.Equal(isNew, File.Exists(Path.Combine(data, "client_core_version.txt")));
    }

    /// <summary>Starts the client as often as it asks for it; gives the text of its first view.</summary>
    private string PlayToTheLogin()
    {
        while (true)
        {
            using var client = StartClient();
            var output = client.StandardOutput.ReadToEnd();
            client.WaitForExit();
            if (client.ExitCode != StartAgain)
            {
                Assert.Equal(0, client.ExitCode);
                return output.TrimEnd().Split('\n')[^1];
            }
        }
    }

    private Process StartClient() => Process.Start(new ProcessStartInfo("dotnet")
    {
        ArgumentList =
        {
            Path.Combine(AppContext.BaseDirectory, "Phone.dll"),
            "--server", content.Server.Web.Address.ToString(), "--content", content.Folder, "--data", data,
        },
        RedirectStandardOutput = true,
    });
}
