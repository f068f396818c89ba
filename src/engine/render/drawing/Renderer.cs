namespace Engine;

/// <summary>Something that cameras see. Each part of it has a material.</summary>
public abstract class Renderer : Behaviour
{
    /// <summary>Among transparent things the higher one is drawn later, whatever the distance.</summary>
    public int SortingOrder;

    internal static readonly List<Renderer> Shown = [];

    [Saved] private Material?[] materials = [];
    private bool ownsMaterials;

    /// <summary>The material of the first part as all who use it share it.</summary>
    public Material? SharedMaterial
    {
        get => materials.Length == 0 ? null : materials[0];
        set => SharedMaterials = materials.Length == 0 ? [value] : [value, .. materials[1..]];
    }

    public Material?[] SharedMaterials
    {
        get => [.. materials];
        set => (materials, ownsMaterials) = ([.. value], false);
    }

    /// <summary>This renderer's own copy of its first material, made at the first call.</summary>
    public Material? Material
    {
        get => Own().Length == 0 ? null : materials[0];
        set => SharedMaterial = value;
    }

    /// <summary>This renderer's own copies of its materials, made at the first call. What is set is its own from then on.</summary>
    public Material?[] Materials
    {
        get => [.. Own()];
        set => (materials, ownsMaterials) = ([.. value], true);
    }

    /// <summary>True when a camera drew it in the last frame, and always where nothing is drawn.</summary>
    public bool IsVisible => !EngineHost.HasWindow || FrameClock.FrameCount - LastSeen <= 1;

    /// <summary>The box around it in the world.</summary>
    public abstract Bounds Bounds { get; }

    internal int LastSeen { get; set; }

    /// <summary>Metres from the camera that draws it now.</summary>
    internal float Distance { get; set; }

    internal virtual int PartCount => 1;

    /// <summary>With more materials than parts the last part is drawn again, over itself.</summary>
    internal int DrawingCount => PartCount == 0 ? 0 : Math.Max(PartCount, materials.Length);

    /// <summary>A renderer without a material shows in this one.</summary>
    internal Material GetPartMaterial(int part) =>
        (materials.Length == 0 ? null : materials[Math.Min(part, materials.Length - 1)]) is { Shader: not null } material ? material : StandIn;

    /// <summary>Draws a part with a pass of its material.</summary>
    internal abstract void Draw(int part, Material material, int pass);

    protected override void OnEnable()
    {
        LastSeen = FrameClock.FrameCount;
        Shown.Add(this);
    }

    protected override void OnDisable() => Shown.Remove(this);

    protected override void OnDestroy()
    {
        if (ownsMaterials)
        {
            Array.ForEach(materials, DestroyNow);
        }
    }

    private static Material StandIn { get; } = new(Shader.FindBuiltIn("Missing")) { Color = new Color(1, 0, 1) };

    private Material?[] Own()
    {
        if (!ownsMaterials)
        {
            materials = Array.ConvertAll(materials, static m => m is null ? null : new Material(m));
            ownsMaterials = true;
        }
        return materials;
    }
}
