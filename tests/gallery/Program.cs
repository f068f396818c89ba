using Engine;
using Game;
using Play;
using Practice;
using ViewGallery;

// Opens every view with sample data and saves a picture of each: gallery [FOLDER [VIEW…]]
var folder = args.Length > 0 ? args[0] : Path.Combine("out", "gallery");
var data = Directory.CreateTempSubdirectory("gallery").FullName;

using var server = new PracticeServer();
server.Start();
var options = new LaunchOptions { Server = server.Web.Address.ToString(), Content = Path.GetFullPath("out/content"), Data = data };
var faults = 0;
using (var host = new EngineHost(options.Host))
{
    options.Apply();
    new StartUpCommand().Execute(null);
    var gallery = new Gallery(host, new Person(host) { Pause = TimeSpan.FromMilliseconds(1) }, folder, args.Skip(1).ToHashSet());
    faults = gallery.Visit();
}
Directory.Delete(data, true);
return faults == 0 ? 0 : 1;
