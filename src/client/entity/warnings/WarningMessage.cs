namespace EntitySubSystem;

/// <summary>Somebody is about to strike.</summary>
/// <param name="targetType">how those stand to the caster who are struck</param>
public sealed record WarningMessage(EntityParent caster, int targetType, IReadOnlyList<GraghMessage> areas);

public static class WarningManagerEvent
{
    public const string AddWarningMessage = "WarningManagerEvent.AddWarningMessage";
}
