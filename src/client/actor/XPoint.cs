namespace Game;

/// <summary>A place in the world and where it faces.</summary>
public class XPoint
{
    public Vector3 position;
    public Quaternion rotation = Quaternion.Identity;

    public XPoint()
    {
    }

    public XPoint(Transform trans) => (position, rotation) = (trans.Position, trans.Rotation);

    /// <param name="offset">centimetres to the left, then forwards</param>
    public XPoint ApplyOffset(List<int>? offset)
    {
        if (offset is not { Count: > 0 })
        {
            return this;
        }
        var side = offset[0] * 0.01f;
        var ahead = offset.Count > 1 ? offset[1] * 0.01f : 0;
        return new XPoint { position = position + Vector3.Transform(new Vector3(-side, 0, ahead), rotation), rotation = rotation };
    }

    /// <param name="forwardFixAngle">degrees to the right</param>
    public XPoint ApplyForwardFix(int forwardFixAngle)
    {
        var angles = Rotations.ToEuler(rotation);
        return new XPoint
        {
            position = position,
            rotation = forwardFixAngle == 0 ? rotation : Rotations.FromEuler(angles with { Y = angles.Y + forwardFixAngle }),
        };
    }
}
