namespace Game;

public static class ExperienceInstanceManagerEvent
{
    /// <summary>The player's first lesson is over; the story begins.</summary>
    public const string ExperienceInstanceEnd = "ExperienceInstanceManagerEvent.ExperienceInstanceEnd";
}
