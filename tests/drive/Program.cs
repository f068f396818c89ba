using System.Diagnostics;
using Drive;
using Engine;
using Game;
using Play;
using Practice;

// Plays the real client against a practice server, from the window's opening as far as the game goes;
// with the word story behind the folder, its first stage with every career, or with those named behind it;
// with the word quests, the road of the tracker, whose second half has a new client and a new server, or so many quests of it;
// with the word things, what victories are good for, and then once more with a new client and a new server;
// with the word days, the gifts of the first eight days, and then once more with a new client and a new server;
// with the word tower, ten floors of it and an ore point, and then once more with a new client and a new server;
// with the word games, the ball and the mushrooms, and then once more with a new client and a new server;
// with the word memory, windows of the town, a fight, and the town again, twenty times or as often as said, with what the client holds after each round ("memory 20 fights": without the windows, in short);
// with the word lines, what the lines of the standard input say; with a web address behind it, on the server of another drive,
// and with a folder behind it, in the world that stands there, such as out/month/world of scripts/month, whose player is ann.
var folder = args.Length > 0 ? args[0] : Path.Combine("out", "pictures");
var isAgain = args is [_, "things" or "quests" or "days" or "tower" or "games" or "lines", var place] && Directory.Exists(place);
var data = isAgain ? args[2] : Directory.CreateTempSubdirectory("drive").FullName;

using var screen = new ScreenWatch(folder);
var isStory = args is [_, "story", ..];
var isByLines = args is [_, "lines", ..];
var isGuest = args is [_, "lines", _] && !isAgain;
var isQuests = args is [_, "quests", ..];
int? last = isQuests && !isAgain && args.Length > 2 ? int.Parse(args[2]) : null;
var isThings = args is [_, "things", ..];
var isDays = args is [_, "days", ..];
var isTower = args is [_, "tower", ..];
var dateMemory = Path.Combine(data, "days.txt");
var isGames = args is [_, "games", ..];
var isMemory = args is [_, "memory", ..];
Log.WritesToConsole = !isMemory; // only its table; what fails is told at the end
var server = new RunningServer(new ServerOptions
{
    Date = isAgain && File.Exists(dateMemory) ? DaysRoad.ReadDate(dateMemory) : null,
    BeginsWithFight = isStory || isByLines || isQuests || isThings,
    Developers = ["*"],
    WorldFile = Path.Combine(data, "world.json"),
});
server.Start();

var options = new LaunchOptions { Server = isGuest ? args[2] : server.Address, Content = Path.GetFullPath("out/content"), Data = data };
using (var host = new EngineHost(options.Host))
{
    options.Apply();
    new StartUpCommand().Execute(null);
    using var hand = new DesktopHand(options.Host.Title);
    var player = new Person(host)
    {
        Pause = TimeSpan.FromMilliseconds(5),
        WaitsFor = isByLines ? TimeSpan.FromSeconds(20) : Patience.Span, // who gives the lines looks himself
        Hand = hand,
        FramesOfPicture = isMemory && args is not [.., "fights"] ? 1 : 6,
    };
    try
    {
        var road = new Road(player, hand, host, screen);
        if (isStory)
        {
            new StoryFights(player, hand, road, server).Play(args[2..]);
        }
        else if (isMemory)
        {
            new MemoryRounds(player, hand, road, server).Play(args.Length > 2 ? int.Parse(args[2]) : 20, args is [.., "fights"]);
        }
        else if (isByLines)
        {
            Console.WriteLine($"plays on {options.Server}");
            new Commands(player, hand, road, server).Play();
        }
        else if (isQuests)
        {
            var quests = new QuestsRoad(player, hand, road, server, Path.Combine(data, "quests.txt"));
            if (isAgain)
            {
                quests.ComeBack();
            }
            else
            {
                quests.Play(last);
            }
        }
        else if (isThings)
        {
            var things = new ThingsRoad(player, road, server, Path.Combine(data, "belongings.txt"));
            (isAgain ? (System.Action)things.ComeBack : things.Play)();
        }
        else if (isDays)
        {
            var days = new DaysRoad(player, road, server, dateMemory);
            (isAgain ? (System.Action)days.ComeBack : days.Play)();
        }
        else if (isTower)
        {
            var tower = new TowerRoad(player, road, server, Path.Combine(data, "tower.txt"));
            (isAgain ? (System.Action)tower.ComeBack : tower.Play)();
        }
        else if (isGames)
        {
            var games = new GamesRoad(player, road, server, Path.Combine(data, "games.txt"));
            (isAgain ? (System.Action)games.ComeBack : games.Play)();
        }
        else
        {
            road.Play();
        }
    }
    catch (Exception e)
    {
        screen.Take(host, "failure");
        screen.Fail(e.Message);
    }
}
if (isByLines && File.Exists(dateMemory))
{
    File.WriteAllText(dateMemory, $"{server.Ask(static server => server.Time.Now):O}");
}
server.Dispose();
var result = screen.Report();
if ((isThings || isDays || isTower || isGames || (isQuests && last == null)) && !isAgain && result == 0)
{
    using var again = Process.Start(Environment.ProcessPath!, [.. Environment.GetCommandLineArgs().Where(part => part.EndsWith(".dll")), Path.Combine(folder, "again"), args[1], data]);
    again.WaitForExit();
    result = again.ExitCode;
}
if (!isAgain)
{
    Directory.Delete(data, true);
}
return result;
