namespace Game;

public enum NPCStatus
{
    STATIC = 0,
    FOLLOW = 1,
    NAV_TO_POINT = 2,
}

/// <summary>Where one of the people of the towns should be, and what he should do there.</summary>
/// <param name="position">centimetres</param>
public readonly record struct NPCInformation(int id, Vector3 position, NPCStatus status);
