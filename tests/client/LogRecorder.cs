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

    /// <summary>Exceptions too.</summary>
    public List<string> Errors => Of(LogKind.Error, LogKind.Exception);

    public List<string> Warnings => Of(LogKind.Warning);

    public List<string> Infos => Of(LogKind.Info);

    /// <summary>The errors so far, which are forgotten.</summary>
    public List<string> TakeErrors()
    {
        lock (lines)
        {
            var errors = Errors;
            lines.RemoveAll(line => line.Kind is LogKind.Error or LogKind.Exception);
            return errors;
        }
    }

    public void Dispose() => Log.Received -= Add;

    private List<string> Of(params ReadOnlySpan<LogKind> kinds)
    {
        lock (lines)
        {
            var found = new List<string>();
            foreach (var (kind, text) in lines)
            {
                if (kinds.Contains(kind))
                {
                    found.Add(text);
                }
            }
            return found;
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
