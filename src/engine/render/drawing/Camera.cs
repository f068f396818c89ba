namespace Engine;

public enum ClearMode
{
    Sky,
    Color,
    Depth,
    Nothing,
}

/// <summary>
/// Looks along its own z axis and draws what it sees. Screen points are pixels from the lower left corner of the
/// target, with the distance along the view direction as z.
/// </summary>
public sealed class Camera : Behaviour
{
    private static readonly List<Camera> Running = [];

    /// <summary>Cameras draw in this order, lowest first.</summary>
    public float Depth;
    public int CullingMask = Layers.All;
    public ClearMode ClearMode = ClearMode.Sky;
    public Color BackgroundColor = new(0.19f, 0.3f, 0.47f);
    public bool IsOrthographic;

    /// <summary>Half the height of what an orthographic camera sees, in metres.</summary>
    public float OrthographicSize = 5;

    /// <summary>Degrees from the lower to the upper edge.</summary>
    public float FieldOfView = 60;
    public float NearClip = 0.3f;
    public float FarClip = 1000;

    /// <summary>Metres for each layer beyond which its things aren't drawn; 0 stands for the far clip distance.</summary>
    public readonly float[] LayerCullDistances = new float[32];

    /// <summary>The part of the target that it draws to, from 0 to 1.</summary>
    public Rect ViewportRect = new(0, 0, 1, 1);

    /// <summary>Metres by which all that it sees is shifted along its own axes, while it stays where it is.</summary>
    public Vector3 ViewOffset;

    /// <summary>None draws to the window.</summary>
    public RenderTexture? TargetTexture;

    /// <summary>
    /// Its effects find how far everything solid is in "_CameraDepthTexture": 0 at the eye, 1 at the far clip distance.
    /// That draws the scene a second time.
    /// </summary>
    public bool HasDepthTexture;

    /// <summary>What it sees is lit from over its shoulder and stands in no fog, whatever the weather of the scene: for portraits.</summary>
    public bool BringsLight;

    private RenderTexture? depthTexture;

    /// <summary>All enabled cameras in drawing order.</summary>
    public static IReadOnlyList<Camera> All => Running;

    /// <summary>The one whose picture is being made.</summary>
    internal static Camera? Drawing { get; set; }

    /// <summary>The part of the target that it draws to, in pixels.</summary>
    public Rect PixelRect
    {
        get
        {
            var (width, height) = TargetSize;
            return new Rect(ViewportRect.X * width, ViewportRect.Y * height, ViewportRect.Width * width, ViewportRect.Height * height);
        }
    }

    public int PixelWidth => (int)MathF.Round(PixelRect.Width);

    public int PixelHeight => (int)MathF.Round(PixelRect.Height);

    public float Aspect => PixelRect.Height > 0 ? PixelRect.Width / PixelRect.Height : 1;

    public Matrix4x4 ViewMatrix => Matrix4x4.CreateTranslation(-Transform.Position)
        * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Transform.Rotation)) * Matrix4x4.CreateTranslation(ViewOffset);

    public Matrix4x4 ProjectionMatrix => IsOrthographic ? Orthographic() : Perspective();

    private (int Width, int Height) TargetSize =>
        TargetTexture ? (TargetTexture.Width, TargetTexture.Height) : (Screen.Width, Screen.Height);

    public Vector3 WorldToViewportPoint(Vector3 world)
    {
        var clip = Vector4.Transform(new Vector4(world, 1), ViewMatrix * ProjectionMatrix);
        var w = MathF.Abs(clip.W) < 1e-6f ? 1e-6f : clip.W;
        var distance = Vector3.Dot(world - Transform.Position, Transform.Forward);
        return new Vector3(clip.X / w * 0.5f + 0.5f, clip.Y / w * 0.5f + 0.5f, distance);
    }

    public Vector3 ViewportToWorldPoint(Vector3 point)
    {
        var size = IsOrthographic ? OrthographicSize : MathF.Tan(FieldOfView * MathF.PI / 360) * point.Z;
        var local = new Vector3((point.X * 2 - 1) * size * Aspect, (point.Y * 2 - 1) * size, point.Z);
        return Transform.Position + Vector3.Transform(local, Transform.Rotation);
    }

    public Vector3 WorldToScreenPoint(Vector3 world) => ViewportToScreenPoint(WorldToViewportPoint(world));

    public Vector3 ScreenToWorldPoint(Vector3 point) => ViewportToWorldPoint(ScreenToViewportPoint(point));

    public Vector3 ViewportToScreenPoint(Vector3 point)
    {
        var area = PixelRect;
        return new Vector3(area.X + point.X * area.Width, area.Y + point.Y * area.Height, point.Z);
    }

    public Vector3 ScreenToViewportPoint(Vector3 point)
    {
        var area = PixelRect;
        return new Vector3((point.X - area.X) / area.Width, (point.Y - area.Y) / area.Height, point.Z);
    }

    /// <summary>From the near plane through a point of the screen into the scene.</summary>
    public Ray ScreenPointToRay(Vector2 point)
    {
        var start = ScreenToWorldPoint(new Vector3(point, NearClip));
        return new Ray(start, IsOrthographic ? Transform.Forward : Vector3.Normalize(start - Transform.Position));
    }

    /// <summary>Draws at once, enabled or not; a picture that nobody waits for needs no frame.</summary>
    public void Draw()
    {
        if (EngineHost.HasWindow)
        {
            Picture.DrawOnly(this);
        }
    }

    /// <summary>Draws what is solid with one material in place of all others, into the target texture.</summary>
    public void Draw(Material replacement)
    {
        if (EngineHost.HasWindow)
        {
            Picture.DrawOnly(this, replacement);
        }
    }

    /// <summary>
    /// Draws some renderers again, with one material, into a texture that is emptied before. To be called while the picture
    /// is made, by what stands beside the camera.
    /// </summary>
    /// <param name="prepare">sets what the material has to know of a renderer; false leaves it out</param>
    public void DrawAgain(IReadOnlyList<Renderer> chosen, RenderTexture into, Material material, Func<Renderer, bool> prepare)
    {
        ScreenQuad.Clear(into, Color.Clear);
        Gpu.SetView(ViewMatrix * ProjectionMatrix, Transform.Position);
        for (var i = 0; i < chosen.Count; i++)
        {
            if (!prepare(chosen[i]))
            {
                continue;
            }
            for (var part = 0; part < chosen[i].PartCount; part++)
            {
                chosen[i].Draw(part, material, 0);
            }
        }
        Gpu.SetTarget(TargetTexture ? TargetTexture : null, PixelRect);
    }

    protected override void OnEnable() => Running.Add(this);

    protected override void OnDisable()
    {
        Running.Remove(this);
        TemporaryTextures.Return(depthTexture);
        depthTexture = null;
    }

    /// <summary>Brings the cameras into drawing order; equal depths keep theirs.</summary>
    internal static void Sort()
    {
        for (var i = 1; i < Running.Count; i++)
        {
            var camera = Running[i];
            var to = i;
            for (; to > 0 && Running[to - 1].Depth > camera.Depth; to--)
            {
                Running[to] = Running[to - 1];
            }
            Running[to] = camera;
        }
    }

    /// <summary>For the effects that come next; without the wish for it nothing is drawn.</summary>
    internal void DrawDepthTexture()
    {
        TemporaryTextures.Return(depthTexture);
        depthTexture = null;
        if (!HasDepthTexture)
        {
            return;
        }
        depthTexture = TemporaryTextures.Take(PixelWidth, PixelHeight, RenderTextureFormat.Distance, hasDepth: true);
        SceneDrawing.DrawDepths(this, depthTexture);
    }

    // Row vectors, left-handed; the device wants depths from -1 to 1.
    private Matrix4x4 Perspective()
    {
        var scale = 1 / MathF.Tan(FieldOfView * MathF.PI / 360);
        var range = FarClip - NearClip;
        return new Matrix4x4(
            scale / Aspect, 0, 0, 0,
            0, scale, 0, 0,
            0, 0, (FarClip + NearClip) / range, 1,
            0, 0, -2 * FarClip * NearClip / range, 0);
    }

    private Matrix4x4 Orthographic()
    {
        var range = FarClip - NearClip;
        return new Matrix4x4(
            1 / (OrthographicSize * Aspect), 0, 0, 0,
            0, 1 / OrthographicSize, 0, 0,
            0, 0, 2 / range, 0,
            0, 0, -(FarClip + NearClip) / range, 1);
    }
}
