namespace Game;

public static class AIManagerEvent
{
    public const string PauseAI = "AIManagerEvent.PauseAI";
    public const string ResumeAI = "AIManagerEvent.ResumeAI";
}
