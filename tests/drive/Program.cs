using Drive;
using Engine;

var folder = args.Length > 0 ? args[0] : Path.Combine("out", "pictures");
using var screen = new ScreenWatch(folder);
using var host = new EngineHost(new HostOptions { Title = "drive" });
host.StepSeconds(1);
screen.Take(host, "01-start");
return screen.Report();
