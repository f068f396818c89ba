using Engine;
using SkiaSharp;

namespace Drive;

/// <summary>Saves pictures of the game on its way and collects what must not happen: error lines and empty screens.</summary>
internal sealed class ScreenWatch : IDisposable
{
    private readonly string folder;
    private readonly List<string> faults = [];

    public ScreenWatch(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        Log.Received += Listen;
    }

    public void Take(EngineHost host, string name)
    {
        var path = Path.Combine(folder, name + ".png");
        host.SavePicture(path);
        if (IsOneColour(path))
        {
            faults.Add($"the picture {name} shows one colour only");
        }
    }

    public void Fail(string fault) => faults.Add(fault);

    /// <summary>Prints the faults; the program's exit code.</summary>
    public int Report()
    {
        foreach (var fault in faults)
        {
            Console.Error.WriteLine("FAULT " + fault);
        }
        Console.WriteLine(faults.Count == 0 ? $"The drive went well; pictures in {folder}" : $"{faults.Count} faults on the drive");
        return faults.Count == 0 ? 0 : 1;
    }

    public void Dispose() => Log.Received -= Listen;

    private static bool IsOneColour(string path)
    {
        using var picture = SKBitmap.Decode(path);
        var first = picture.GetPixel(0, 0);
        return Array.TrueForAll(picture.Pixels, pixel => pixel == first);
    }

    private void Listen(LogKind kind, string message, string stack)
    {
        if (kind is LogKind.Error or LogKind.Exception or LogKind.Assert)
        {
            faults.Add(message);
        }
    }
}
