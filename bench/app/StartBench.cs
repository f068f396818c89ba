/*
 * Starts a practice server and the client in one process, steps the frames itself and measures two
 * waits through marks with a time. The log's handler adds a mark for each line it receives, Until
 * steps the host until a condition holds, and Report turns the gaps between neighbouring marks
 * into shares. The order in Run matters: the second wait begins from the login that the first has
 * reached.
 */
using System.Diagnostics;
using Engine;
using Game;
using Practice;

/// <summary>
/// How long a player waits: from the process's start to the login view, and from "enter" to the town. The largest shares
/// are named by the line of the log that they follow. Needs a display and the built content.
/// </summary>
internal static class StartBench
{
    private const int Shares = 5;
    private const float FilmSeconds = 60;

    /// <summary>
    /// In order of time. A gap is charged to the mark before it, so a text names what was last
    /// logged before the wait.
    /// </summary>
    private static readonly List<(DateTime Time, string Text)> marks = [];
    /// <summary>
    /// Kept between calls of Until, so the first frame of a later wait also covers the work done
    /// since the last one.
    /// </summary>
    private static long frameStart;

    public static void Run()
    {
        var output = Console.Out;
        // What goes to the console from here on is dropped; the reports use the writer kept above.
        Console.SetOut(TextWriter.Null);
        var data = Directory.CreateTempSubdirectory("bench").FullName;
        using (var server = new PracticeServer())
        {
            server.World.Roles.Add(new Role { Id = 1, Account = "bench", Name = "bench", Career = 4, Map = Towns.First });
            server.Start();
            Log.Received += (_, text, _) => Mark(text);
            // Added directly, because Mark would stamp it with the present time and the runtime's
            // own start would be lost.
            marks.Add((Process.GetCurrentProcess().StartTime, "the process's start"));
            Mark("the program's start");
            var options = new LaunchOptions { Server = server.Web.Address.ToString(), Content = Path.GetFullPath("out/content"), Data = data };
            using var host = new EngineHost(options.Host);
            options.Apply();
            new StartUpCommand().Execute(null);
            host.Step(0);
            host.Step(FilmSeconds); // the opening film doesn't count
            // Set after the film, or the first measured frame would be handed a wrong length.
            frameStart = Stopwatch.GetTimestamp();
            Until(host, () => UIManagerControl.Instance.IsOpen("AnnouncementUI") && !PreloadingUIView.IsShowing);
            Report(output, "start to login");

            LoginManager.Instance.SetAccount("bench");
            LoginManager.Instance.LoginProcess(LoginManager.Instance.GetCurrentServerName());
            Until(host, () => UIManagerControl.Instance.IsOpen("RoleListUI"));
            // Drops the marks of logging in and of the role list, so that the second report begins
            // at "enter".
            marks.Clear();
            Mark("enter");
            LoginManager.Instance.LoginRole(1);
            Until(host, () => MySceneManager.Instance.IsSceneExist && !UIManagerControl.Instance.IsOpen("LoadingUI"));
            Report(output, "enter to town");
        }
        // Comes after the block, when the host and the server have been disposed.
        Directory.Delete(data, true);
    }

    /// <summary>Frames as long as they take.</summary>
    private static void Until(EngineHost host, Func<bool> isThere)
    {
        while (!isThere())
        {
            var now = Stopwatch.GetTimestamp();
            host.Step((float)Stopwatch.GetElapsedTime(frameStart, now).TotalSeconds);
            frameStart = now;
        }
    }

    private static void Mark(string text)
    {
        lock (marks)
        {
            marks.Add((DateTime.Now, text));
        }
    }

    private static void Report(TextWriter output, string what)
    {
        // The closing mark gives the last real one an end. Marks at 0, 300 and 1000 ms give shares
        // of 300 and 700 and a sum of 1000; the closing text is never printed.
        Mark("");
        var shares = marks.Zip(marks.Skip(1), (from, to) => (Time: (to.Time - from.Time).TotalMilliseconds, from.Text)).ToList();
        output.WriteLine($"{what}: {shares.Sum(share => share.Time):0} ms");
        foreach (var (time, text) in shares.OrderByDescending(share => share.Time).Take(Shares))
        {
            output.WriteLine($"  {time,5:0} ms after {text}");
        }
    }
}
