namespace Game;

/// <summary>While the player's role is in this volume the camera looks at its point.</summary>
public class CameraArea : Behaviour
{
    public Vector3 pointB;

    /// <summary>Otherwise it looks there until another area says more.</summary>
    public bool isClearWhenExit;

    protected override void OnTriggerEnter(Collider other)
    {
        if (CameraGlobal.IsPlayerRole(other.Transform))
        {
            (CameraGlobal.isAreaPointBActive, CameraGlobal.areaPointB) = (true, pointB);
        }
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (isClearWhenExit && CameraGlobal.areaPointB == pointB && CameraGlobal.IsPlayerRole(other.Transform))
        {
            CameraGlobal.isAreaPointBActive = false;
        }
    }
}
