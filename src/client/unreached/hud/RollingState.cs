namespace Game;

/// <summary>How a number that rolls up is shown.</summary>
public static class RollingState
{
    public const float Rolling = 1;
    public const float JustShow = 0;
    public const float NoShow = -1;
}
