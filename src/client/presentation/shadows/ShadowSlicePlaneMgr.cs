namespace Game;

/// <summary>The cheap shadow: a soft dark disc below the feet.</summary>
public static class ShadowSlicePlaneMgr
{
    private const string SHADOW_NAME = "SP";

    /// <summary>Metres above the ground, for paving lies on it, and from the middle to the edge.</summary>
    private const float yOffset = 0.08f;
    private const float Radius = 0.5f;
    private const float Darkness = 0.55f;
    private const int Edges = 20;

    private static Mesh? disc;
    private static Material? material;

    /// <summary>Once made, a disc keeps its size.</summary>
    /// <param name="actorParent">a boss, whose feet may be beside its place</param>
    public static void ShowShadowSlicePlane(long uuid, Transform actorTarget, ActorParent? actorParent, bool bHideShadow, float scaleX, float scaleZ)
    {
        var plane = actorTarget.Find(SHADOW_NAME);
        if (plane == null)
        {
            if (bHideShadow)
            {
                return;
            }
            plane = Make(actorTarget, new Vector3(scaleX, 1, scaleZ));
            plane.GetComponent<ShadowSlicePlane>()!.uuid = uuid;
            if (actorParent != null)
            {
                plane.Position = actorParent.GetAnimationFootPos();
                plane.LocalPosition = plane.LocalPosition with { Y = yOffset };
            }
        }
        plane.SceneObject.Layer = actorTarget.SceneObject.Layer;
        plane.SceneObject.SetActive(!bHideShadow);
    }

    /// <summary>Effects on a model leave its shadow alone.</summary>
    public static bool IsShadow(SceneObject? thing) => thing is null || thing.Name == SHADOW_NAME;

    private static Transform Make(Transform parent, Vector3 scale)
    {
        var node = new SceneObject(SHADOW_NAME);
        node.Transform.SetParent(parent, false);
        (node.Transform.LocalPosition, node.Transform.LocalScale) = (Vector3.UnitY * yOffset, scale);
        var renderer = node.AddComponent<MeshRenderer>();
        renderer.Mesh = disc ??= MakeDisc();
        renderer.SharedMaterial = material ??= new Material(ShaderManager.Find("Transparent"));
        node.AddComponent<ShadowSlicePlane>();
        return node.Transform;
    }

    /// <summary>Dark in the middle, gone at the edge.</summary>
    private static Mesh MakeDisc()
    {
        var positions = new Vector3[Edges + 1];
        var colors = new uint[Edges + 1];
        var indices = new ushort[Edges * 3];
        colors[0] = new Color(0.1f, 0.08f, 0.16f, Darkness).ToRgba32();
        for (var i = 0; i < Edges; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Edges);
            positions[i + 1] = new Vector3(sin, 0, cos) * Radius;
            colors[i + 1] = new Color(0.1f, 0.08f, 0.16f, 0).ToRgba32();
            (indices[i * 3], indices[i * 3 + 1], indices[i * 3 + 2]) = (0, (ushort)(i + 1), (ushort)((i + 1) % Edges + 1));
        }
        var normals = new Vector3[Edges + 1];
        Array.Fill(normals, Vector3.UnitY);
        return new Mesh(positions, normals, new System.Numerics.Vector2[Edges + 1], indices) { Name = "Shadow", Colors = colors };
    }
}
