namespace Game.Tests;

/// <summary>Keeps what is logged until it is disposed.</summary>
public sealed class LogRecorder : IDisposable
{
    private readonly List<(LogKind Kind, string Text)> lines = new();

    public LogRecorder()
    {
        Log.ShowsInfo = true;
        Log.Received += Add;
    }

    public List<string> Errors => Of(LogKind.Error);

    public List<string> Warnings => Of(LogKind.Warning);

    public List<string> Infos => Of(LogKind.Info);

    /// <summary>The errors so far, which are forgotten.</summary>
    public List<string> TakeErrors()
    {
        lock (lines)
        {
            var errors = Errors;
            lines.RemoveAll(line => line.Kind == LogKind.Error);
            return errors;
        }
    }

    public void Dispose() => Log.Received -= Add;

    private List<string> Of(LogKind kind)
    {
        lock (lines)
        {
            return lines.FindAll(line => line.Kind == kind).ConvertAll(line => line.Text);
        }
    }

    private void Add(LogKind kind, string text, string stack)
    {
        lock (lines)
        {
            lines.Add((kind, text));
        }
    }
}
