namespace Game.Gears;

/// <summary>A thing that floors carry along.</summary>
public class PlatformRider : Behaviour
{
    public virtual bool BoardPlatform(Platform platform) => true;

    public virtual bool LeavePlatform(Platform platform) => true;

    public virtual void UpdatePlatform(Vector3 platformDelta) => Transform.Position += platformDelta;
}
