namespace Practice;

/// <summary>What happened, in lines; the newest are kept for tests, and `Written` passes them on.</summary>
public sealed class Journal
{
    private const int Kept = 1000;
    private readonly Queue<string> lines = new();
    private readonly Queue<string> broken = new();

    public event Action<string>? Written;

    public string[] Lines => Copy(lines);

    /// <summary>Every rule of the wire that a client broke.</summary>
    public string[] BrokenRules => Copy(broken);

    public void Note(string text) => Add(lines, text);

    public void BrokenRule(object who, string rule)
    {
        Add(broken, $"{who}: {rule}");
        Add(lines, $"{who} broke a rule: {rule}");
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
        if (to == lines)
        {
            Written?.Invoke(text);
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
