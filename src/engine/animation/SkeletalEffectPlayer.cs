namespace Engine;

/// <summary>
/// Plays the animations of a 2D effect among the elements of a canvas, a unit a pixel. In the 3D scene it hangs below
/// a canvas that stands there.
/// </summary>
public sealed class SkeletalEffectPlayer : Graphic
{
    public float Speed = 1;

    [Saved] private SkeletalEffect? effect;
    [Saved] private string skinName = "default";
    [Saved] private string animationName = "";

    private readonly Queue<(string Name, bool Loop)> queue = [];
    private readonly Dictionary<(int Slot, string Name), EffectAttachment> attachments = [];
    private bool isShown = true;
    private SkeletalEffect? posed;
    private EffectAnimation? current;
    private int[] hints = [];
    private float time;
    private Vector2[] moves = [];
    private float[] turns = [];
    private Vector2[] scales = [];
    private Matrix3x2[] bones = [];
    private Color[] colors = [];
    private string[] shown = [];

    /// <summary>Off, it plays on unseen.</summary>
    public bool IsShown
    {
        get => isShown;
        set
        {
            if (isShown != value)
            {
                isShown = value;
                MarkGeometry();
            }
        }
    }

    public SkeletalEffect? Effect
    {
        get => effect == null ? null : effect;
        set
        {
            effect = value;
            Restart();
        }
    }

    /// <summary>Whose attachments are shown; the skin "default" has the rest.</summary>
    public string SkinName
    {
        get => skinName;
        set
        {
            skinName = value;
            posed = null;
            MarkGeometry();
        }
    }

    /// <summary>Setting a name starts that animation, also the one that plays.</summary>
    public string AnimationName
    {
        get => animationName;
        set
        {
            animationName = value;
            Restart();
        }
    }

    /// <summary>Whether the animation begins anew at its end.</summary>
    [field: Saved] public bool Loop { get; set; }

    /// <summary>Raised with the name of an animation that has ended. One that loops never does.</summary>
    public event Action<string>? Completed;

    /// <summary>True until an animation that doesn't loop is over; then it stays on its last picture.</summary>
    public bool IsPlaying => current is not null && (Loop || time < current.Length);

    public void Play(string name, bool loops)
    {
        queue.Clear();
        Loop = loops;
        AnimationName = name;
    }

    /// <summary>Plays the animation when those before it have ended.</summary>
    public void Enqueue(string name, bool loops)
    {
        if (IsPlaying)
        {
            queue.Enqueue((name, loops));
        }
        else
        {
            Play(name, loops);
        }
    }

    /// <summary>Back to rest, with nothing to play.</summary>
    public void Clear()
    {
        Completed = null;
        Play("", false);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Restart();
    }

    protected override void Update()
    {
        if (!IsPlaying)
        {
            return;
        }
        time += FrameClock.DeltaTime * Speed;
        MarkGeometry();
        if (time < current!.Length)
        {
            return;
        }
        if (Loop)
        {
            time %= current.Length;
            return;
        }
        time = current.Length;
        var ended = animationName;
        if (queue.TryDequeue(out var next))
        {
            Loop = next.Loop;
            AnimationName = next.Name;
        }
        Completed?.Invoke(ended);
    }

    protected override void Build(Geometry geometry)
    {
        if (!isShown || Effect is not { } shownEffect)
        {
            return;
        }
        if (!ReferenceEquals(posed, shownEffect))
        {
            Prepare(shownEffect);
        }
        Pose(shownEffect);
        geometry.UseTexture(shownEffect.Texture);
        for (var slot = 0; slot < shownEffect.Slots.Length; slot++)
        {
            if (colors[slot].A > 0 && attachments.TryGetValue((slot, shown[slot]), out var attachment))
            {
                AddAttachment(geometry, shownEffect, attachment, colors[slot] * Color);
            }
        }
    }

    private void Restart()
    {
        time = 0;
        current = null;
        MarkGeometry();
        if (!effect || animationName.Length == 0)
        {
            return;
        }
        current = effect.FindAnimation(animationName);
        if (current is null)
        {
            Log.Warning($"the effect '{effect.Name}' has no animation '{animationName}'");
            return;
        }
        hints = new int[current.Tracks.Length];
    }

    private void Prepare(SkeletalEffect next)
    {
        posed = next;
        (moves, turns, scales) = (new Vector2[next.Bones.Length], new float[next.Bones.Length], new Vector2[next.Bones.Length]);
        bones = new Matrix3x2[next.Bones.Length];
        (colors, shown) = (new Color[next.Slots.Length], new string[next.Slots.Length]);
        attachments.Clear();
        foreach (var skin in next.Skins.OrderBy(s => s.Name == skinName))
        {
            if (skin.Name != skinName && skin.Name != "default")
            {
                continue;
            }
            foreach (var attachment in skin.Attachments)
            {
                attachments[(attachment.Slot, attachment.Name)] = attachment;
            }
        }
    }

    private void Pose(SkeletalEffect shownEffect)
    {
        for (var i = 0; i < bones.Length; i++)
        {
            (moves[i], turns[i], scales[i]) = (Vector2.Zero, 0, Vector2.One);
        }
        for (var i = 0; i < colors.Length; i++)
        {
            (colors[i], shown[i]) = (shownEffect.Slots[i].Color, shownEffect.Slots[i].Attachment);
        }
        for (var i = 0; i < (current?.Tracks.Length ?? 0); i++)
        {
            Apply(current!.Tracks[i], current.Tracks[i].Curve.Evaluate(time, ref hints[i]));
        }
        for (var i = 0; i < bones.Length; i++)
        {
            var bone = shownEffect.Bones[i];
            bones[i] = Matrix3x2.CreateScale(bone.Scale * scales[i])
                * Matrix3x2.CreateRotation((bone.Rotation + turns[i]) * MathF.PI / 180)
                * Matrix3x2.CreateTranslation(bone.Position + moves[i]);
            if (bone.Parent >= 0)
            {
                bones[i] *= bones[bone.Parent];
            }
        }
    }

    private void Apply(EffectTrack track, Vector4 value)
    {
        var target = track.Target;
        switch (track.Kind)
        {
            case EffectTrackKind.BonePosition:
                moves[target] = new Vector2(value.X, value.Y);
                break;
            case EffectTrackKind.BoneRotation:
                turns[target] = value.X;
                break;
            case EffectTrackKind.BoneScale:
                scales[target] = new Vector2(value.X, value.Y);
                break;
            case EffectTrackKind.SlotColor:
                colors[target] = new Color(value.X, value.Y, value.Z, value.W);
                break;
            case EffectTrackKind.SlotAttachment:
                shown[target] = value.X < 0 ? "" : track.Attachments[(int)value.X];
                break;
        }
    }

    private void AddAttachment(Geometry geometry, SkeletalEffect shownEffect, EffectAttachment attachment, Color color)
    {
        var place = Matrix3x2.CreateRotation(attachment.Rotation * MathF.PI / 180)
            * Matrix3x2.CreateTranslation(attachment.Position)
            * bones[shownEffect.Slots[attachment.Slot].Bone];
        var half = attachment.Size / 2;
        var texture = shownEffect.Texture;
        var (left, right) = (attachment.Region.X / texture.Width, attachment.Region.XMax / texture.Width);
        var (bottom, top) = (attachment.Region.Y / texture.Height, attachment.Region.YMax / texture.Height);
        var rgba = color.ToRgba32();
        FlatVertex Corner(float x, float y, float u, float v) =>
            new(new Vector3(Vector2.Transform(new Vector2(x, y), place), 0), new Vector2(u, v), rgba);
        geometry.AddQuad(
            Corner(-half.X, -half.Y, left, bottom), Corner(-half.X, half.Y, left, top),
            Corner(half.X, half.Y, right, top), Corner(half.X, -half.Y, right, bottom));
    }
}
