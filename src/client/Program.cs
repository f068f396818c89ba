var options = LaunchOptions.Parse(args);
if (options == null)
{
    Console.Error.WriteLine(LaunchOptions.Usage);
    return 2;
}
using var host = new EngineHost(options.Host);
options.Apply();
new StartUpCommand().Execute(null);
host.Run();
return 0;
