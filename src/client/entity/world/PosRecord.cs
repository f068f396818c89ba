namespace Game;

/// <summary>Where the player's role was, for finding out how it got where it shouldn't be.</summary>
/// <param name="way">how it got there: one of the numbers below</param>
public readonly record struct PosRecord(long id, int sceneID, Vector3 pos, int way)
{
    public const int BeforeSwitch = -1;

    /// <summary>After a scene came: on the ground below it, or where people arrive.</summary>
    public const int Kept = 0;
    public const int Moved = 1;

    public override string ToString() => $"[id: {id} sceneID: {sceneID} pos:{PosDirUtility.ToDetailString(pos)} way: {way}] ";
}
