using System.Diagnostics;
using Game;
using Play;
using Practice;
using ViewGallery;

// Opens every view with sample data and saves a picture of each: gallery [FOLDER [VIEW…]]
// Without view names several processes share them: each starts this again with its share in front, as 0/4.
// A size as 1024x768 anywhere among the words is the window's. With "changes" it compares each view with itself opened anew after one.
const string Changes = "changes";
var processes = Math.Clamp(Environment.ProcessorCount, 1, 8);
var share = args.FirstOrDefault(static arg => arg.Contains('/') && arg.Split('/').All(static number => int.TryParse(number, out _)));
var size = args.FirstOrDefault(static arg => IsSize(arg)) ?? "1280x720";
var seesChanges = args.Contains(Changes);
args = [.. args.Where(arg => arg != share && arg != size && arg != Changes)];
var folder = args.Length > 0 ? args[0] : Path.Combine("out", "gallery");
if (share is null && !BuildContent())
{
    Console.Error.WriteLine("Pictures would show old content: mend the mistakes first.");
    return 1;
}
return share is null && args.Length < 2 ? ShareOut() : Visit();

static bool BuildContent()
{
    using var builder = Process.Start("dotnet", ["src/content/bin/Debug/net10.0/Content.dll"]);
    builder.WaitForExit();
    return builder.ExitCode == 0;
}

int ShareOut()
{
    var visitors = Enumerable.Range(0, processes)
        .Select(number => Process.Start(Path.ChangeExtension(Environment.GetCommandLineArgs()[0], null), [$"{number}/{processes}", size, folder, .. seesChanges ? [Changes] : Array.Empty<string>()]))
        .ToList();
    visitors.ForEach(static visitor => visitor.WaitForExit());
    var faults = visitors.Sum(static visitor => visitor.ExitCode);
    Console.WriteLine($"{faults} faults; pictures in {folder}");
    return faults == 0 ? 0 : 1;
}

int Visit()
{
    var data = Directory.CreateTempSubdirectory("gallery").FullName;
    var evening = new DateTime(2026, 12, 24, 19, 10, 0, DateTimeKind.Local); // of a day on which most things run
    using var server = new RunningServer(new ServerOptions { People = 60, Date = evening.ToUniversalTime() });
    server.Start();
    Samples.Server = server;
    var options = new LaunchOptions { Server = server.Address, Content = Path.GetFullPath("out/content"), Data = data };
    var faults = 0;
    var sides = size.Split('x').Select(int.Parse).ToArray();
    using (var host = new EngineHost(options.Host with { Width = sides[0], Height = sides[1] }))
    {
        options.Apply();
        new StartUpCommand().Execute(null);
        var gallery = new Gallery(host, new Person(host) { Pause = TimeSpan.FromMilliseconds(10) }, folder, new GalleryShare(share, args.Skip(1)), seesChanges);
        faults = gallery.Visit();
    }
    Directory.Delete(data, true);
    return Math.Min(faults, 100); // exit codes end at 255
}

static bool IsSize(string word) => word.Split('x') is [var width, var height] && int.TryParse(width, out _) && int.TryParse(height, out _);
