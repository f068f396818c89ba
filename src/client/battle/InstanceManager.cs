namespace Game;

/// <summary>The running instance.</summary>
public static partial class InstanceManager
{
    private static bool isAIThinking = true;

    public static bool IsAIThinking
    {
        get => isAIThinking;
        set
        {
            Log.Info($"IsAIThinking: {value}");
            isAIThinking = value;
            EventDispatcher.Broadcast(value ? AIManagerEvent.ResumeAI : AIManagerEvent.PauseAI);
        }
    }

    /// <summary>Whether the client itself weakens who is staggered.</summary>
    public static bool IsClientWeakOn { get; set; } = true;

    /// <summary>Whether actors in battle move.</summary>
    public static bool IsActorAnimatorOn { get; set; } = true;

    public static void PauseAllClientAI() => IsAIThinking = false;

    public static void ResumeAllClientAI() => IsAIThinking = true;
}
