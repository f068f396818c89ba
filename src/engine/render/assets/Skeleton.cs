namespace Engine;

/// <summary>A bone in the pose in which the mesh was made, relative to its parent; parents stand before their children.</summary>
public readonly record struct Bone(string Name, int Parent, Vector3 Position, Quaternion Rotation, Vector3 Scale);

/// <summary>The bones of a skinned model. In a scene each is a node of its name, to which other things can be attached.</summary>
public sealed class Skeleton : EngineObject
{
    public const int MostBones = 64;

    private const uint Kind = 0x314C4B53; // SKL1

    private readonly Matrix4x4[] toBone;

    public Skeleton(params Bone[] bones)
    {
        Check(bones);
        Bones = bones;
        toBone = new Matrix4x4[bones.Length];
        var toModel = new Matrix4x4[bones.Length];
        for (var i = 0; i < bones.Length; i++)
        {
            var bone = bones[i];
            toModel[i] = Matrix4x4.CreateScale(bone.Scale) * Matrix4x4.CreateFromQuaternion(bone.Rotation) * Matrix4x4.CreateTranslation(bone.Position);
            if (bone.Parent >= 0)
            {
                toModel[i] *= toModel[bone.Parent];
            }
            Matrix4x4.Invert(toModel[i], out toBone[i]);
        }
    }

    public Bone[] Bones { get; }

    /// <summary>From the model's space into the space of each bone, as the mesh was made.</summary>
    public ReadOnlySpan<Matrix4x4> ToBone => toBone;

    /// <summary>-1 when there is no such bone.</summary>
    public int IndexOf(string name) => Array.FindIndex(Bones, b => b.Name == name);

    /// <summary>The nodes of the bones below a model's root; those that are missing are made.</summary>
    public Transform[] FindOrCreateNodes(Transform root)
    {
        var nodes = new Transform[Bones.Length];
        for (var i = 0; i < Bones.Length; i++)
        {
            var parent = Bones[i].Parent < 0 ? root : nodes[Bones[i].Parent];
            nodes[i] = parent.Find(Bones[i].Name) ?? CreateNode(Bones[i], parent);
        }
        return nodes;
    }

    public static Skeleton Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        var bones = new Bone[reader.ReadCount(45)];
        for (var i = 0; i < bones.Length; i++)
        {
            bones[i] = new Bone(reader.ReadString(), reader.ReadInt32(), reader.ReadValue<Vector3>(), reader.ReadValue<Quaternion>(), reader.ReadValue<Vector3>());
        }
        return new Skeleton(bones) { Name = name };
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        writer.Write(Bones.Length);
        foreach (var bone in Bones)
        {
            writer.Write(bone.Name);
            writer.Write(bone.Parent);
            writer.WriteValue(bone.Position);
            writer.WriteValue(bone.Rotation);
            writer.WriteValue(bone.Scale);
        }
    }

    private static Transform CreateNode(Bone bone, Transform parent)
    {
        var node = new SceneObject(bone.Name, null, false) { Layer = parent.SceneObject.Layer }.Transform;
        node.SetParent(parent, false);
        (node.LocalPosition, node.LocalRotation, node.LocalScale) = (bone.Position, bone.Rotation, bone.Scale);
        return node;
    }

    private static void Check(Bone[] bones)
    {
        AssetData.Require(bones.Length is > 0 and <= MostBones, $"a skeleton has 1 to {MostBones} bones, not {bones.Length}");
        for (var i = 0; i < bones.Length; i++)
        {
            AssetData.Require(bones[i].Parent >= -1 && bones[i].Parent < i, $"the parent of bone '{bones[i].Name}' doesn't stand before it");
        }
    }
}
