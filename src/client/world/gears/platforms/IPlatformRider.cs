namespace Game.Gears;

/// <summary>Who can be carried by a floor that moves.</summary>
public interface IPlatformRider
{
    /// <returns>false for who stays where it is</returns>
    bool BoardPlatform(Platform platform);

    bool LeavePlatform(Platform platform);

    /// <param name="isEqual">the vector is the place itself, not the way there</param>
    void UpdatePlatform(Vector3 platformDelta, bool isEqual);
}
