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
}
