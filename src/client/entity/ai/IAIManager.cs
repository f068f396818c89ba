namespace EntitySubSystem;

public interface IAIManager : ISubSystem
{
    /// <summary>The behaviour tree that it thinks with.</summary>
    string AIType { get; set; }

    /// <summary>Milliseconds.</summary>
    int ThinkInterval { get; set; }

    void Active();

    void Deactive();

    /// <summary>Thinks at once, if it thinks at all.</summary>
    void TryThink();

    /// <summary>The next activation is a first one again.</summary>
    void ResetAIManager();

    bool IsAIActive();
}
