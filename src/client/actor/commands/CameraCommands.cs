namespace XEngineCommand;

// Moments at which an animation asks for a view of its own.

public class TweenCameraCmd : BaseCommand
{
    public CameraData? data;

    /// <summary>Seconds.</summary>
    public float time;
}

public class CameraPositionCmd : BaseCommand
{
    public float distance;
    public float height;
}

/// <summary>Which of the camera's rules of what it looks at comes first, counted from 1.</summary>
public class PointBPriorityCmd : BaseCommand
{
    public int number;
}

public class JumpFollowCmd : BaseCommand
{
    /// <summary>0 lets the camera follow a jump.</summary>
    public int jumpFollow;
}

public class SlowMotionIntroductionCmd : BaseCommand
{
    public int time;
}

public class ShowRolesCmd : BaseCommand;
