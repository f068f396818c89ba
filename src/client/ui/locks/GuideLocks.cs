namespace Game;

/// <summary>What the tutorial forbids at the moment. The guide and the interface tell each other here.</summary>
public static class GuideLocks
{
    /// <summary>A step is too young to be clicked away.</summary>
    public static bool IsStepYoung { get; set; }

    /// <summary>A press beside what the tutorial points at counts. Questions and waiting screens switch that off.</summary>
    public static bool TakesPresses { get; set; } = true;

    public static bool IsFingerMoving { get; set; }

    public static bool ForbidsDragging { get; set; }

    /// <summary>Task details open only by a click.</summary>
    public static bool HoldsTaskDetails { get; set; }
}
