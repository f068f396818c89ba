namespace Game;

/// <summary>What the tutorial forbids at the moment. The guide sets it, and the interface asks here.</summary>
public static class GuideLocks
{
    /// <summary>A step is too young to be clicked away.</summary>
    public static bool IsStepYoung { get; set; }

    public static bool IsFingerMoving { get; set; }

    public static bool ForbidsDragging { get; set; }

    /// <summary>Task details open only by a click.</summary>
    public static bool HoldsTaskDetails { get; set; }
}
