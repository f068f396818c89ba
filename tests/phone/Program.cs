using System.Diagnostics;
using Engine;
using Game;
using Phone;

// The client on a phone without a screen, as a process that a test can kill. The player agrees to every question.
// It ends at the login view, with 3 when it wants to be started again, or with 4 when nothing comes of it.
// The last line is the text of its first view.
const int StartAgain = 3;
const int TooLate = 4;
const int Patience = 180;
const int FirstText = 530024;

var options = LaunchOptions.Parse(args);
if (options == null)
{
    Console.Error.WriteLine(LaunchOptions.Usage);
    return 2;
}
var phone = new NativeLayer();
using var host = new EngineHost(options.Host with { HasWindow = false });
Application.Platform = Platform.Android;
NativeCallTools.Activity = phone;
options.Apply();
new StartUpCommand().Execute(null);

var clock = Stopwatch.StartNew();
var last = 0.0;
while (!phone.IsRestarting && !UIManagerControl.Instance.IsOpen("LoginUI"))
{
    var now = clock.Elapsed.TotalSeconds;
    host.Step((float)(now - last));
    last = now;
    if (UIManagerControl.Instance.IsOpen("DialogBoxUI"))
    {
        DialogBoxUIViewModel.Instance.OnBtnConfirmUp();
    }
    if (now > Patience)
    {
        return TooLate;
    }
    Thread.Sleep(1);
}
Console.WriteLine(Words.Of(FirstText));
return phone.IsRestarting ? StartAgain : 0;
