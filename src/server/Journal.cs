namespace Practice;

/// <summary>What happened, in lines; the newest are kept for tests, and `Written` passes them on.</summary>
public sealed class Journal
{
    private const int Kept = 1000;
    private readonly Queue<string> lines = new();
    private readonly Queue<string> broken = new();
    private readonly Queue<string> failures = new();

    public event Action<string>? Written;

    public string[] Lines => Copy(lines);

    /// <summary>Every rule of the wire that a client broke.</summary>
    public string[] BrokenRules => Copy(broken);

    /// <summary>Answers that threw, and requests that have none: what this server owes its clients.</summary>
    public string[] Failures => Copy(failures);

    public void Note(string text)
    {
        Add(lines, text);
        Written?.Invoke(text);
    }

    public void BrokenRule(object who, string rule)
    {
        Add(broken, $"{who}: {rule}");
        Note($"{who} broke a rule: {rule}");
    }

    public void Failure(string text)
    {
        Add(failures, text);
        Note(text);
    }

    private void Add(Queue<string> to, string text)
    {
        lock (lines)
        {
            if (to.Count == Kept)
            {
                to.Dequeue();
            }

            to.Enqueue(text);
        }
    }

    private string[] Copy(Queue<string> from)
    {
        lock (lines)
        {
            return [.. from];
        }
    }
}
