namespace Game;

/// <summary>Where a camera stands to look at somebody; animations name such an asset.</summary>
public class CameraData : Behaviour
{
    /// <summary>Along the right, the up and the forward axis of whom it looks at.</summary>
    public Vector3 pos;

    /// <summary>Relative to them, in degrees.</summary>
    public Vector3 rot;
}
