using System.Diagnostics;
using System.Globalization;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Practice;

var options = new ServerOptions { People = 60, BeginsWithFight = true };
int owner = 0; // the process with whose end the server ends too
for (int i = 0; i < args.Length; i += 2)
{
    string value = i + 1 < args.Length ? args[i + 1] : "";
    bool isPort = ushort.TryParse(value, out ushort port);
    switch (args[i])
    {
        case "--world" when value != "": options.WorldFile = value; break;
        case "--files" when value != "": options.WebFolder = value; break;
        case "--date" when DateTime.TryParse(value, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal | DateTimeStyles.AdjustToUniversal, out var date):
            options.Date = date;
            break;
        case "--owner" when int.TryParse(value, out owner): break;
        case "--developers" when value != "": options.Developers = value.Split(','); break;
        case "--people" when isPort: options.People = port; break;
        case "--web" when isPort: options.WebPort = port; break;
        case "--login" when isPort: options.LoginPort = port; break;
        case "--data" when isPort: options.DataPort = port; break;
        case "--chat" when isPort: options.ChatPort = port; break;
        case "--cross" when isPort: options.CrossPort = port; break;
        default:
            Console.Error.WriteLine("usage: [--world FILE] [--owner PROCESS] [--date \"2026-12-27 19:58\"] [--files FOLDER] [--people 60] [--developers ACCOUNT,ACCOUNT or *] [--web PORT] [--login PORT] [--data PORT] [--chat PORT] [--cross PORT]");
            return 2;
    }
}

using var stop = new ManualResetEventSlim();
void Stop(PosixSignalContext signal)
{
    signal.Cancel = true; // the world is saved first
    stop.Set();
}
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Stop);

try
{
    using var server = new PracticeServer(options);
    server.Start();
    Console.WriteLine($"web={server.Web.Address} login={server.Login.Address} data={server.Data.Address} chat={server.Chat.Address} cross={server.Cross.Address}");
    server.Log.Written += Write;
    _ = Task.Run(() => Prepare(server)); // while the client starts: the first login would wait for it
    if (owner != 0)
    {
        _ = StopWith(owner);
    }
    stop.Wait();
    return 0;
}
catch (Exception e) when (e is IOException or SocketException or InvalidDataException)
{
    Write(e.Message);
    return 1;
}

static void Write(string text)
{
    try
    {
        Console.Error.WriteLine(text);
    }
    catch (IOException)
    {
        // The disk is full. The game goes on, and the next round tries again to save the world.
    }
}

static void Prepare(PracticeServer server)
{
    server.Do(server.Content.ReadLargest);
    Package.GamePackets.Register();
    Package.GamePackets.PrepareLogin();
}

async Task StopWith(int process)
{
    try
    {
        await Process.GetProcessById(process).WaitForExitAsync();
    }
    catch (ArgumentException)
    {
        // It has ended already.
    }
    stop.Set();
}
