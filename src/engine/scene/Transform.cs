using System.Collections;

namespace Engine;

/// <summary>Place, rotation and scale of a scene object relative to its parent. Left-handed, y up, metres.</summary>
public class Transform : Component, IEnumerable<Transform>
{
    private readonly List<Transform> children = [];
    private Transform? parent;
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 toWorld = Matrix4x4.Identity;
    private bool isDirty = true;

    internal Transform()
    {
    }

    /// <summary>The first collider that moves with it.</summary>
    internal Collider? Body;

    /// <summary>Changes whenever the place in the world may have changed.</summary>
    public int Version { get; private set; }

    public Transform? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    public Transform Root => parent is null ? this : parent.Root;

    public int ChildCount => children.Count;

    public virtual Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition != value)
            {
                localPosition = value;
                MarkDirty();
            }
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation != value)
            {
                localRotation = value;
                MarkDirty();
            }
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale != value)
            {
                localScale = value;
                MarkDirty();
            }
        }
    }

    /// <summary>Degrees; turned around z first, then x, then y.</summary>
    public Vector3 LocalEulerAngles
    {
        get => Rotations.ToEuler(LocalRotation);
        set => LocalRotation = Rotations.FromEuler(value);
    }

    public Vector3 EulerAngles
    {
        get => Rotations.ToEuler(Rotation);
        set => Rotation = Rotations.FromEuler(value);
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = parent is null ? value : parent.InverseTransformPoint(value);
    }

    public Quaternion Rotation
    {
        get => parent is null ? localRotation : Quaternion.Normalize(parent.Rotation * localRotation);
        set => LocalRotation = parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    /// <summary>The scale along the own axes in the world; skewed parents make it an approximation.</summary>
    public Vector3 WorldScale
    {
        get
        {
            var m = ToWorld;
            return new Vector3(
                new Vector3(m.M11, m.M12, m.M13).Length(),
                new Vector3(m.M21, m.M22, m.M23).Length(),
                new Vector3(m.M31, m.M32, m.M33).Length());
        }
    }

    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Rotations.Look(value, Vector3.UnitY);
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Row vectors: a local point times this matrix is its place in the world.</summary>
    public Matrix4x4 ToWorld
    {
        get
        {
            if (isDirty)
            {
                toWorld = LocalMatrix();
                if (parent is not null)
                {
                    toWorld *= parent.ToWorld;
                }
                isDirty = false;
            }
            return toWorld;
        }
    }

    public Matrix4x4 ToLocal => Matrix4x4.Invert(ToWorld, out var inverse) ? inverse : Matrix4x4.Identity;

    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
            {
                return;
            }
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            parent?.OnChildrenChanged();
        }
    }

    private List<Transform>? Siblings => parent?.children ?? SceneObject.Scene?.RootList;

    public Transform GetChild(int index) => children[index];

    /// <summary>The child at a path of names ("Panel/List/Item"), active or not.</summary>
    public Transform? Find(string path)
    {
        var current = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var next = current.FindChild(path.AsSpan(part));
            if (next is null)
            {
                return null;
            }
            current = next;
        }
        return current;
    }

    /// <summary>A destroyed parent counts as none.</summary>
    public void SetParent(Transform? newParent, bool keepWorld = true)
    {
        newParent = newParent == null ? null : newParent;
        if (ReferenceEquals(parent, newParent) || IsDestroyed)
        {
            return;
        }
        if (newParent is not null && newParent.IsChildOf(this))
        {
            Log.Error($"'{newParent.Name}' lies below '{Name}' and can't become its parent");
            return;
        }
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        var scene = SceneObject.Scene;
        Leave();
        parent = newParent;
        if (newParent is not null)
        {
            newParent.children.Add(this);
            if (newParent.SceneObject.Scene != scene)
            {
                SceneObject.EnterScene(newParent.SceneObject.Scene);
            }
            newParent.OnChildrenChanged();
        }
        else
        {
            scene?.RootList.Add(this);
        }
        MarkDirty();
        OnParentChanged();
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            var outer = newParent?.WorldScale ?? Vector3.One;
            LocalScale = new Vector3(Ratio(scale.X, outer.X), Ratio(scale.Y, outer.Y), Ratio(scale.Z, outer.Z));
        }
        AncestorsChanged();
        SceneObject.RefreshActivity();
    }

    public bool IsChildOf(Transform other)
    {
        for (var t = this; t is not null; t = t.parent)
        {
            if (ReferenceEquals(t, other))
            {
                return true;
            }
        }
        return false;
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public Vector3 TransformPoint(Vector3 local) => Vector3.Transform(local, ToWorld);

    public Vector3 InverseTransformPoint(Vector3 world) => Vector3.Transform(world, ToLocal);

    /// <summary>Turns a direction; scale doesn't count.</summary>
    public Vector3 TransformDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    /// <summary>Degrees around the own axes, or around the world's.</summary>
    public void Rotate(Vector3 degrees, bool inWorld = false)
    {
        var turn = Rotations.FromEuler(degrees);
        if (inWorld)
        {
            Rotation = Quaternion.Normalize(turn * Rotation);
        }
        else
        {
            LocalRotation = Quaternion.Normalize(localRotation * turn);
        }
    }

    public void RotateAround(Vector3 point, Vector3 axis, float degrees)
    {
        var turn = Rotations.AxisAngle(axis, degrees);
        Position = point + Vector3.Transform(Position - point, turn);
        Rotation = Quaternion.Normalize(turn * Rotation);
    }

    public void LookAt(Vector3 target, Vector3? up = null)
    {
        var direction = target - Position;
        if (direction.LengthSquared() > 1e-12f)
        {
            Rotation = Rotations.Look(direction, up ?? Vector3.UnitY);
        }
    }

    public void LookAt(Transform target) => LookAt(target.Position);

    public List<Transform>.Enumerator GetEnumerator() => children.GetEnumerator();

    IEnumerator<Transform> IEnumerable<Transform>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    protected virtual Matrix4x4 LocalMatrix() =>
        Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation) * Matrix4x4.CreateTranslation(LocalPosition);

    private protected void MarkDirty()
    {
        Version++;
        if (isDirty)
        {
            return;
        }
        isDirty = true;
        for (var body = Body; body is not null; body = body.Beside)
        {
            Colliders.Moved(body);
        }
        foreach (var child in children)
        {
            child.MarkDirty();
        }
    }

    private protected virtual void OnParentChanged()
    {
    }

    internal override void OnChildrenChanged() => SceneObject.Notify(static c => c.OnChildrenChanged());

    internal void Leave()
    {
        if (parent is { } old)
        {
            old.children.Remove(this);
            parent = null;
            old.OnChildrenChanged();
        }
        else
        {
            SceneObject.Scene?.RootList.Remove(this);
        }
    }

    /// <summary>Takes over children and place of the transform that this one replaces.</summary>
    internal void Replace(Transform old)
    {
        localPosition = old.localPosition;
        localRotation = old.localRotation;
        localScale = old.localScale;
        parent = old.parent;
        Body = old.Body;
        if (Siblings is { } siblings)
        {
            var index = siblings.IndexOf(old);
            if (index >= 0)
            {
                siblings[index] = this;
            }
        }
        foreach (var child in old.children)
        {
            child.parent = this;
            children.Add(child);
        }
        old.children.Clear();
        MarkDirty();
    }

    internal void CopyPlace(Transform from)
    {
        localPosition = from.localPosition;
        localRotation = from.localRotation;
        localScale = from.localScale;
        CopyRect(from);
        MarkDirty();
    }

    /// <summary>Adds a child without callbacks, while a branch is being built.</summary>
    internal void Append(Transform child)
    {
        child.parent = this;
        children.Add(child);
    }

    private protected virtual void CopyRect(Transform from)
    {
    }

    private static float Ratio(float value, float by) => MathF.Abs(by) < 1e-9f ? 0 : value / by;

    private void AncestorsChanged()
    {
        SceneObject.Notify(static c => c.OnAncestorsChanged());
        foreach (var child in children)
        {
            child.AncestorsChanged();
        }
    }

    private Transform? FindChild(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
        {
            if (name.SequenceEqual(child.SceneObject.Name))
            {
                return child;
            }
        }
        return null;
    }
}
