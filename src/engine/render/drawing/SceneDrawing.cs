namespace Engine;

/// <summary>Draws the renderers that a camera sees: solid ones from near to far, then transparent ones from far to near.</summary>
internal static class SceneDrawing
{
    private static readonly int SunDirectionId = Shader.PropertyToId("sunDirection");
    private static readonly int SunColorId = Shader.PropertyToId("sunColor");
    private static readonly int AmbientColorId = Shader.PropertyToId("ambientColor");
    private static readonly int FogColorId = Shader.PropertyToId("fogColor");
    private static readonly int FogRangeId = Shader.PropertyToId("fogRange");
    private static readonly int SkyTopId = Shader.PropertyToId("skyTop");
    private static readonly int SkyHorizonId = Shader.PropertyToId("skyHorizon");

    private static readonly int DepthTextureId = Shader.PropertyToId("_CameraDepthTexture");
    private static readonly int ClipId = Shader.PropertyToId("cameraClip");
    private static readonly Material Depths = new(Shader.FindBuiltIn("Depth"));
    private static readonly Material Plain = new(Shader.FindBuiltIn("Unlit"));

    private static readonly Plane[] Sides = new Plane[6];
    private static ulong[] order = new ulong[256];
    private static Part[] parts = new Part[256];
    private static int count;

    private readonly record struct Part(Renderer Renderer, int Index, Material Material, float Distance);

    public static void Draw(Camera camera, in Matrix4x4 viewProjection)
    {
        SetSurroundings(Scenes.Active.Settings);
        if (camera.BringsLight)
        {
            SetPortraitLight(camera.Transform);
        }
        SeeThrough.Prepare(camera);
        Sort(camera, viewProjection);
        var next = 0;
        while (next < count && parts[next].Material.Queue < Shader.TransparentQueue)
        {
            Draw(parts[next++]);
        }
        if (camera.ClearMode == ClearMode.Sky)
        {
            Sky.Draw(camera, Scenes.Active.Settings);
        }
        while (next < count)
        {
            Draw(parts[next++]);
        }
        Array.Clear(parts, 0, count);
    }

    /// <summary>Only what is solid, with every pass of one material in place of its own.</summary>
    public static void Draw(Camera camera, in Matrix4x4 viewProjection, Material replacement)
    {
        Gpu.Globals.Set(ClipId, new Vector4(camera.NearClip, camera.FarClip, camera.IsOrthographic ? 1 : 0, 1 / camera.FarClip));
        Sort(camera, viewProjection);
        for (var i = 0; i < count && parts[i].Material.Queue < Shader.TransparentQueue; i++)
        {
            parts[i].Renderer.Distance = parts[i].Distance;
            for (var pass = 0; pass < replacement.Shader!.Passes.Length; pass++)
            {
                parts[i].Renderer.Draw(parts[i].Index, replacement, pass);
            }
        }
        Array.Clear(parts, 0, count);
    }

    /// <summary>How far the camera sees, as a share of its far clip distance.</summary>
    public static void DrawDepths(Camera camera, RenderTexture into)
    {
        ScreenQuad.Clear(into, Color.White);
        var viewProjection = camera.ViewMatrix * camera.ProjectionMatrix;
        Gpu.SetView(viewProjection, camera.Transform.Position);
        Draw(camera, viewProjection, Depths);
        Gpu.Globals.Set(DepthTextureId, into);
    }

    private static void Sort(Camera camera, in Matrix4x4 viewProjection)
    {
        FindSides(viewProjection);
        Collect(camera);
        Array.Sort(order, parts, 0, count);
    }

    private static void Draw(in Part part)
    {
        part.Renderer.Distance = part.Distance;
        try
        {
            var shader = part.Material.Shader!;
            for (var pass = 0; pass < shader.Passes.Length; pass++)
            {
                if (shader.Passes[pass].IsDrawn(part.Distance))
                {
                    part.Renderer.Draw(part.Index, part.Material, pass);
                }
            }
            if (!shader.IsSupported && MissesBody(part, shader))
            {
                Plain.CopyPropertiesFrom(part.Material);
                part.Renderer.Draw(part.Index, Plain, 0);
            }
        }
        catch (Exception e)
        {
            Log.Exception(e, part.Renderer);
        }
    }

    /// <summary>
    /// True when the device refuses what fills a solid shape: that shows in plain colours then. An outline or a glow may be missing.
    /// </summary>
    private static bool MissesBody(in Part part, Shader shader)
    {
        for (var pass = 0; pass < shader.Passes.Length; pass++)
        {
            if (shader.Passes[pass].IsDrawn(part.Distance))
            {
                return shader.Passes[pass].Blend == BlendMode.Opaque && shader.GetProgram(pass, part.Renderer is SkinnedMeshRenderer) is null;
            }
        }
        return false;
    }

    private static void SetSurroundings(SceneSettings settings)
    {
        var sun = Light.Sun;
        var direction = sun ? -sun.Transform.Forward : Vector3.Normalize(new Vector3(-0.4f, 1, -0.5f));
        var color = sun ? sun.Color * sun.Intensity : new Color(0.6f, 0.58f, 0.53f);
        Gpu.Globals.Set(SunDirectionId, new Vector4(direction, 0));
        Gpu.Globals.Set(SunColorId, ToVector(color));
        Gpu.Globals.Set(AmbientColorId, ToVector(settings.Ambient));
        Gpu.Globals.Set(FogColorId, ToVector(settings.FogColor));
        Gpu.Globals.Set(SkyTopId, ToVector(settings.SkyTop));
        Gpu.Globals.Set(SkyHorizonId, ToVector(settings.Fog ? settings.FogColor : settings.SkyHorizon));
        var range = MathF.Max(settings.FogEnd - settings.FogStart, 0.001f);
        Gpu.Globals.Set(FogRangeId, settings.Fog ? new Vector4(settings.FogStart, 1 / range, 0, 0) : default);
    }

    private static void SetPortraitLight(Transform camera)
    {
        Gpu.Globals.Set(SunDirectionId, new Vector4(Vector3.Normalize(camera.Right * 0.45f + camera.Up * 0.55f - camera.Forward * 0.7f), 0));
        Gpu.Globals.Set(SunColorId, new Vector4(0.62f, 0.55f, 0.43f, 1));
        Gpu.Globals.Set(AmbientColorId, new Vector4(0.57f, 0.55f, 0.67f, 1));
        Gpu.Globals.Set(FogRangeId, default(Vector4));
    }

    private static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, 1);

    private static void Collect(Camera camera)
    {
        count = 0;
        var eye = camera.Transform.Position;
        var ahead = camera.Transform.Forward;
        foreach (var renderer in Renderer.Shown)
        {
            if ((camera.CullingMask & 1 << renderer.SceneObject.Layer) == 0)
            {
                continue;
            }
            var bounds = renderer.Bounds;
            var farthest = camera.LayerCullDistances[renderer.SceneObject.Layer];
            if (!IsSeen(bounds) || (farthest > 0 && Vector3.DistanceSquared(bounds.Center, eye) > farthest * farthest))
            {
                continue;
            }
            renderer.LastSeen = FrameClock.FrameCount;
            var distance = MathF.Max(Vector3.Dot(bounds.Center - eye, ahead), 0);
            var (last, drawings) = (renderer.PartCount - 1, renderer.DrawingCount);
            for (var i = 0; i < drawings; i++)
            {
                Add(renderer, Math.Min(i, last), renderer.GetPartMaterial(i), distance);
            }
        }
    }

    private static void Add(Renderer renderer, int index, Material material, float distance)
    {
        if (count == parts.Length)
        {
            Array.Resize(ref parts, count * 2);
            Array.Resize(ref order, count * 2);
        }
        order[count] = GetOrder(material.Queue, renderer.SortingOrder, distance);
        parts[count++] = new Part(renderer, index, material, distance);
    }

    /// <summary>Queue, then sorting order, then distance: the bits of a positive float rise with it.</summary>
    private static ulong GetOrder(int queue, int sortingOrder, float distance)
    {
        var depth = BitConverter.SingleToUInt32Bits(distance);
        var place = (ulong)Math.Clamp(queue, 0, 0x7FFF) << 48;
        if (queue < Shader.TransparentQueue)
        {
            return place | depth;
        }
        return place | (ulong)(Math.Clamp(sortingOrder, -0x8000, 0x7FFF) + 0x8000) << 32 | ~depth;
    }

    /// <summary>The planes around what the camera sees, facing inwards.</summary>
    private static void FindSides(in Matrix4x4 m)
    {
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var z = new Vector4(m.M13, m.M23, m.M33, m.M43);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        (Sides[0], Sides[1]) = (new Plane(w + x), new Plane(w - x));
        (Sides[2], Sides[3]) = (new Plane(w + y), new Plane(w - y));
        (Sides[4], Sides[5]) = (new Plane(w + z), new Plane(w - z));
    }

    private static bool IsSeen(Bounds bounds)
    {
        foreach (var side in Sides)
        {
            var nearest = new Vector3(
                side.Normal.X > 0 ? bounds.Max.X : bounds.Min.X,
                side.Normal.Y > 0 ? bounds.Max.Y : bounds.Min.Y,
                side.Normal.Z > 0 ? bounds.Max.Z : bounds.Min.Z);
            if (Vector3.Dot(side.Normal, nearest) + side.D < 0)
            {
                return false;
            }
        }
        return true;
    }
}
