namespace Game;

/// <summary>Holds the one thread that unzips and what it works on.</summary>
public sealed class UnzipThread
{
    public bool isUnzip;
    public string? file;
    public string? outputPath;
    public string? result;
    public int allFileCount;

    /// <summary>Ends when <see cref="isUnzip"/> is cleared.</summary>
    public Thread? thread;

    public static UnzipThread Instance { get; } = new();

    public void Init()
    {
        isUnzip = false;
        file = null;
        outputPath = null;
        result = null;
        thread = null;
    }
}
