namespace XEngineCommand;

// How far an animation lets its character steer.

public class AllowChangeDirectionCmd : BaseCommand;

public class AllowChangeSpeedCmd : BaseCommand;

public class LockFaceForwardCmd : BaseCommand;

/// <summary>The animation moves the character.</summary>
public class RootMotionCmd : BaseCommand
{
    public bool rootMotion;
}

public class IgnoreCollisionCmd : BaseCommand
{
    public bool closeCollision;
}

/// <summary>Switches on the trigger units of a class in the model.</summary>
public class TraverseCmd : BaseCommand
{
    public string className = "";
}
