namespace ContentBuilder;

/// <summary>What is wrong in a source file, where, and what was expected there.</summary>
public sealed record Mistake(string File, int Line, string Text)
{
    public override string ToString() => $"{File}:{Line}: {Text}";
}

/// <summary>Stops reading a source file at a mistake that leaves nothing to go on with.</summary>
public sealed class MistakeException(string file, int line, string text) : Exception(text)
{
    public Mistake Mistake { get; } = new(file, line, text);
}
