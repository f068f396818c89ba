using Engine;
using Game;
using Mate;
using Play;

// Another player's client without a screen: the first word is the account, the others are the game's own options.
// It joins who invites it, is ready when its leader is, fights by itself and goes back to town. It ends with its input.
var options = LaunchOptions.Parse(args[1..]);
if (options == null)
{
    Console.Error.WriteLine(LaunchOptions.Usage);
    return 2;
}
using var host = new EngineHost(options.Host with { HasWindow = false });
options.Apply();
new StartUpCommand().Execute(null);
TownRoad.RefuseOffers();
new Companion(new Person(host) { Pause = TimeSpan.FromMilliseconds(10) }).Play(args[0]);
return 0;
