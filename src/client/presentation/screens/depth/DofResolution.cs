namespace Game;

/// <summary>How finely what isn't in focus is drawn.</summary>
public enum DofResolution
{
    High = 2,
    Medium = 3,
    Low = 4,
}
