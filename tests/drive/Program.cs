using Drive;
using Engine;
using Game;
using Play;
using Practice;

// Plays the real client against a practice server, from the window's opening as far as the game goes;
// with the word story behind the folder, its first stage with every career, or with those named behind it;
// with the word quests, the road of the tracker, or so many quests of it;
// with the word lines, what the lines of the standard input say.
var folder = args.Length > 0 ? args[0] : Path.Combine("out", "pictures");
var data = Directory.CreateTempSubdirectory("drive").FullName;

using var screen = new ScreenWatch(folder);
var isStory = args is [_, "story", ..];
var isByLines = args is [_, "lines"];
var isQuests = args is [_, "quests", ..];
using var server = new PracticeServer(new ServerOptions { BeginsWithFight = isStory || isByLines || isQuests });
server.Start();

var options = new LaunchOptions { Server = server.Web.Address.ToString(), Content = Path.GetFullPath("out/content"), Data = data };
using (var host = new EngineHost(options.Host))
{
    options.Apply();
    new StartUpCommand().Execute(null);
    using var hand = new DesktopHand(options.Host.Title);
    var player = new Person(host) { Pause = TimeSpan.FromMilliseconds(5), Hand = hand };
    try
    {
        var road = new Road(player, hand, host, screen);
        if (isStory)
        {
            new StoryFights(player, hand, road).Play(args[2..]);
        }
        else if (isByLines)
        {
            new Commands(player, hand, road).Play();
        }
        else if (isQuests)
        {
            road.Launch();
            road.LogIn();
            road.MakeRole();
            new TrackerRoad(player, quest =>
            {
                Console.WriteLine(quest);
                road.Take("quest");
            }).Play(args.Length > 2 ? int.Parse(args[2]) : int.MaxValue);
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
Directory.Delete(data, true);
return screen.Report();
