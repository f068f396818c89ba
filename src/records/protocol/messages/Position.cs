namespace Package;

/// <summary>A point of the ground in centimetres: the scene's x and z, times 100.</summary>
[ProtoContract]
public class Pos : Record
{
    [ProtoMember(1, IsRequired = true)] public float x { get; set; }
    [ProtoMember(2, IsRequired = true)] public float y { get; set; }

    /// <summary>The height doesn't travel: the receiver takes it from the terrain.</summary>
    public static Pos FromScenePos(System.Numerics.Vector3 point) => new() { x = point.X * 100, y = point.Z * 100 };

    public override string ToString() => $"({x:G7}, {y:G7}) ";
}

/// <summary>A direction on the ground: x and z of the scene.</summary>
[ProtoContract]
public class Vector2 : Record
{
    public const short OP = 281;

    [ProtoMember(1, IsRequired = true)] public float x { get; set; }
    [ProtoMember(2, IsRequired = true)] public float y { get; set; }

    public override string ToString() => $"({x}, {y}) ";
}
