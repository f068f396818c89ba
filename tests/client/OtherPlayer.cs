using System.Diagnostics;

namespace Game.Tests;

/// <summary>A second real client, in a process of its own. It joins who invites it, and does what it is told.</summary>
public sealed class OtherPlayer : IDisposable
{
    private readonly GameScreen screen;
    private readonly Process process;
    private readonly List<string> told = [];

    /// <summary>Returns when it stands in town.</summary>
    public OtherPlayer(GameScreen screen, string server, string account)
    {
        this.screen = screen;
        process = Process.Start(new ProcessStartInfo("dotnet")
        {
            ArgumentList =
            {
                Path.Combine(AppContext.BaseDirectory, "Mate.dll"), account,
                "--server", server, "--content", Application.DataPath, "--data", Path.Combine(Application.PersistentDataPath, account),
            },
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        });
        process.OutputDataReceived += (_, line) =>
        {
            lock (told)
            {
                told.Add(line.Data);
            }
        };
        process.BeginOutputReadLine();
        WaitFor("TownUI");
    }

    /// <summary>It opens a view, or has done so since the last one.</summary>
    public void WaitFor(string view) => screen.Player.WaitFor($"{view} on the other screen", () =>
    {
        lock (told)
        {
            var place = told.IndexOf(view);
            told.RemoveRange(0, place + 1);
            return place >= 0;
        }
    });

    /// <param name="line">what its Companion understands</param>
    public void Do(string line)
    {
        process.StandardInput.WriteLine(line);
        WaitFor(line);
    }

    public void Dispose()
    {
        process.StandardInput.Close();
        process.WaitForExit();
        process.Dispose();
    }
}
