namespace Engine.Tests;

public class LogTests
{
    [Fact]
    public void NothingFailsForALineThatFindsTheDiskFull()
    {
        var (console, writes) = (Console.Out, Log.WritesToConsole);
        Console.SetOut(new StreamWriter(new FileStream("/dev/full", FileMode.Open, FileAccess.Write, FileShare.ReadWrite, 0)) { AutoFlush = true });
        Log.WritesToConsole = true;
        try
        {
            Log.Info("all is well");
        }
        finally
        {
            Console.SetOut(console);
            Log.WritesToConsole = writes;
        }
    }
}
