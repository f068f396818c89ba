/*
 * Gives the AI pause, resume, activation and reset signals string names that share the class name
 * as prefix, so senders and listeners match.
 */
namespace Game;

public static class AIManagerEvent
{
    public const string PauseAI = "AIManagerEvent.PauseAI";
    public const string ResumeAI = "AIManagerEvent.ResumeAI";

    // The role's own.
    public const string SelfAIActive = "AIManagerEvent.SelfAIActive";
    public const string SelfAIDeactive = "AIManagerEvent.SelfAIDeactive";
    public const string ResetSelfAI = "AIManagerEvent.ResetSelfAI";
}
