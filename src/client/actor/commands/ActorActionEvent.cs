namespace Game;

public static class ActorActionEvent
{
    /// <summary>An entity (long) began an action with a skill (int).</summary>
    public const string SetActionSkillID = "ActorActionEvent.SetActionSkillID";

    /// <summary>An action (string) of an entity (long) ended whose skills are cast by themselves.</summary>
    public const string CheckSkillTrustee = "ActorActionEvent.CheckTrustee";
}
