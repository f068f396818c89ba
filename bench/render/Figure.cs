/*
 * Builds a person in code: a skeleton of eleven bones, a mesh of stacked rings, a looping run and
 * a ground to stand on. The parts fit together by number and by name: CreateMesh binds vertices to
 * positions in BoneNames, and the clip's tracks name the same bones. CreateMesh collects its body
 * parts in one Shape, whose Add turns heights and radii into rings of vertices and joins
 * neighbouring rings with triangles.
 */
using System.Numerics;
using Engine;

/// <summary>A simple person of some 1,800 triangles with a run, for measuring and for looking at.</summary>
internal static class Figure
{
    private const int Sides = 12;

    /// <summary>
    /// The position in this list is the bone's number, which Joints and CreateMesh rely on. A new
    /// bone in the middle would shift both.
    /// </summary>
    private static readonly string[] BoneNames =
        ["Hips", "Chest", "Head", "ArmL", "HandL", "ArmR", "HandR", "LegL", "FootL", "LegR", "FootR"];

    /// <summary>
    /// Positions are relative to the parent, and parents come before their children. HandL, for
    /// example, stands at 0.95 + 0.2 + 0.28 - 0.28 = 1.15 above the ground.
    /// </summary>
    private static readonly (int Parent, Vector3 Position)[] Joints =
    [
        (-1, new(0, 0.95f, 0)), (0, new(0, 0.2f, 0)), (1, new(0, 0.38f, 0)),
        (1, new(-0.2f, 0.28f, 0)), (3, new(0, -0.28f, 0)), (1, new(0.2f, 0.28f, 0)), (5, new(0, -0.28f, 0)),
        (0, new(-0.1f, -0.05f, 0)), (7, new(0, -0.42f, 0)), (0, new(0.1f, -0.05f, 0)), (9, new(0, -0.42f, 0)),
    ];

    public static Skeleton CreateSkeleton()
    {
        var bones = new Bone[BoneNames.Length];
        for (var i = 0; i < bones.Length; i++)
        {
            // No bone is turned at rest, so their axes match the model's and a track's angle
            // swings a limb forwards or backwards.
            bones[i] = new Bone(BoneNames[i], Joints[i].Parent, Joints[i].Position, Quaternion.Identity, Vector3.One);
        }
        return new Skeleton(bones) { Name = "person" };
    }

    public static Mesh CreateMesh()
    {
        var shape = new Shape();
        // Red is in the lowest byte and alpha in the highest: 0xFFB4CDF5 is red 245, green 205,
        // blue 180.
        var (skin, cloth, dark, hair) = (0xFFB4CDF5u, 0xFFC86432u, 0xFF503C32u, 0xFF1E2846u);
        // Heights count from the ground, not from the bone. Neighbouring parts overlap, here up to
        // 1.15 with a chest that begins at 1.12, so that no gap opens when a joint bends.
        shape.Add(0, cloth, (0.86f, 0.15f), (0.95f, 0.17f), (1.05f, 0.14f), (1.15f, 0.14f));
        shape.Add(1, cloth, (1.12f, 0.14f), (1.3f, 0.19f), (1.42f, 0.17f), (1.47f, 0.07f), (1.52f, 0.06f));
        shape.Add(2, skin, (1.5f, 0.05f), (1.55f, 0.12f), (1.65f, 0.165f), (1.76f, 0.15f), (1.82f, 0.01f));
        shape.Add(2, hair, (1.68f, 0.18f), (1.74f, 0.175f), (1.82f, 0.13f), (1.87f, 0.01f));
        // Each number is the upper bone's, and the next one is its lower bone: 3 is ArmL and 4 is
        // HandL. The legs below work alike.
        foreach (var (arm, x) in new[] { (3, -0.22f), (5, 0.22f) })
        {
            shape.Add(arm, cloth, new Vector3(x, 0, 0), (1.15f, 0.05f), (1.3f, 0.06f), (1.42f, 0.07f), (1.47f, 0.01f));
            shape.Add(arm + 1, skin, new Vector3(x, 0, 0), (0.86f, 0.01f), (0.9f, 0.05f), (1, 0.045f), (1.17f, 0.05f));
        }
        foreach (var (leg, x) in new[] { (7, -0.1f), (9, 0.1f) })
        {
            shape.Add(leg, dark, new Vector3(x, 0, 0), (0.46f, 0.065f), (0.7f, 0.085f), (0.92f, 0.1f));
            shape.Add(leg + 1, dark, new Vector3(x, 0, 0), (0, 0.07f), (0.08f, 0.08f), (0.2f, 0.06f), (0.5f, 0.068f));
        }
        return shape.ToMesh();
    }

    /// <summary>100 metres square.</summary>
    public static Mesh CreateGround() => new(
        [new(-50, 0, -50), new(-50, 0, 50), new(50, 0, 50), new(50, 0, -50)],
        [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
        new Vector2[4], [0, 1, 2, 0, 2, 3]);

    public static AnimationController CreateController()
    {
        // Goes there and back in 0.6 seconds. The first and last keys are equal, so the loop
        // closes without a jump.
        Curve Swing(float from, float to) => new(
            [0, 0.3f, 0.6f], [Turn(from), Turn(to), Turn(from)], isRotation: true);
        AnimationTrack Track(string bone, float from, float to) => new(bone, TrackKind.Rotation, Swing(from, to));
        // The left leg swings from -40 to 40 while the right one does the reverse, and each arm
        // moves against the leg on its side. The chest keeps a steady lean of 8 degrees. The hips
        // rise from 0.92 to 0.98 twice in a loop, once for each step.
        var run = new AnimationClip
        {
            Name = "run",
            Length = 0.6f,
            Loop = true,
            Tracks =
            [
                Track("LegL", -40, 40), Track("LegR", 40, -40), Track("FootL", 60, 10), Track("FootR", 10, 60),
                Track("ArmL", 40, -40), Track("ArmR", -40, 40), Track("HandL", -70, -50), Track("HandR", -50, -70),
                Track("Chest", 8, 8),
                new("Hips", TrackKind.Position, new Curve(
                    [0, 0.15f, 0.3f, 0.45f, 0.6f],
                    [new(0, 0.92f, 0, 0), new(0, 0.98f, 0, 0), new(0, 0.92f, 0, 0), new(0, 0.98f, 0, 0), new(0, 0.92f, 0, 0)])),
            ],
        };
        // DirectFigures plays the state by this name, "run".
        return new AnimationController(new AnimationState("run", run)) { Name = "person" };
    }

    /// <summary>
    /// Curve keys are four numbers for positions and rotations alike, so the quaternion is packed
    /// into a vector.
    /// </summary>
    private static Vector4 Turn(float degrees)
    {
        var q = Rotations.FromEuler(degrees, 0, 0);
        return new Vector4(q.X, q.Y, q.Z, q.W);
    }

    /// <summary>Collects round shapes that stand upright.</summary>
    private sealed class Shape
    {
        /// <summary>
        /// The first four lists run in parallel, one entry a vertex; the indices point into them.
        /// </summary>
        private readonly List<Vector3> positions = [];
        private readonly List<Vector3> normals = [];
        private readonly List<uint> colors = [];
        private readonly List<BoneWeight> weights = [];
        private readonly List<ushort> indices = [];

        public void Add(int bone, uint color, params (float Height, float Radius)[] rings) => Add(bone, color, Vector3.Zero, rings);

        /// <summary>
        /// Needs at least two rings, with heights that rise from one to the next, because the slope
        /// divides by their difference.
        /// </summary>
        public void Add(int bone, uint color, Vector3 center, params (float Height, float Radius)[] rings)
        {
            // The parts share the lists, so this part's indices start from the vertices already
            // there.
            var start = positions.Count;
            for (var ring = 0; ring < rings.Length; ring++)
            {
                // The first and last rings have no neighbour on one side and use themselves
                // instead.
                var below = rings[Math.Max(ring - 1, 0)];
                var above = rings[Math.Min(ring + 1, rings.Length - 1)];
                // Tilts the normal up where the shape narrows and down where it widens: from
                // radius 0.15 at 0.86 to 0.17 at 0.95 the slope is -0.02 / 0.09, about -0.22.
                var slope = (below.Radius - above.Radius) / (above.Height - below.Height);
                for (var side = 0; side < Sides; side++)
                {
                    var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
                    // The depth is 85% of the width, which makes the body flatter than a cylinder.
                    positions.Add(center + new Vector3(cos * rings[ring].Radius, rings[ring].Height, sin * rings[ring].Radius * 0.85f));
                    normals.Add(Vector3.Normalize(new Vector3(cos, slope, sin)));
                    colors.Add(color);
                    weights.Add(BoneWeight.To(bone));
                }
            }
            // Four rings make three walls. The ends get no lid; where one should look closed, the
            // last radius is nearly 0.
            for (var ring = 0; ring < rings.Length - 1; ring++)
            {
                for (var side = 0; side < Sides; side++)
                {
                    // The remainder joins the last side to the first: in the first ring of the
                    // first part, side 11 has a = 11 and b = 0, giving the triangles 11, 23, 0 and
                    // 0, 23, 12. Both run the same way round, which culling depends on.
                    var (a, b) = (start + ring * Sides + side, start + ring * Sides + (side + 1) % Sides);
                    foreach (var index in new[] { a, a + Sides, b, b, a + Sides, b + Sides })
                    {
                        // Sixteen bits reach 65,535; the person's 48 rings of 12 make 576
                        // vertices.
                        indices.Add((ushort)index);
                    }
                }
            }
        }

        /// <summary>
        /// The texture coordinates are all zero, since the colours come from the vertices.
        /// </summary>
        public Mesh ToMesh() => new([.. positions], [.. normals], new Vector2[positions.Count], [.. indices])
        {
            Name = "person",
            Colors = [.. colors],
            Weights = [.. weights],
        };
    }
}
