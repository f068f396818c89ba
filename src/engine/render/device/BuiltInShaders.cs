/*
 * Builds the engine's named shaders once, when the class is first used, and hands them out by
 * name. Each entry joins a vertex and a fragment text with the blending, culling and depth state
 * that Gpu sets when it uses the pass. The texts call place and read uv and viewProjection without
 * declaring them, so they compile only behind a preamble that does. Gpu blends Alpha and Additive
 * with a source factor of one, so whatever draws in these modes has to put out color already
 * multiplied by its alpha.
 */
namespace Engine;

/// <summary>The shaders that the engine brings, and the simple ones among them.</summary>
internal static class BuiltInShaders
{
    /// <summary>
    /// Multiplies color by alpha before it is interpolated: (1, 0.5, 0) at alpha 0.5 leaves as
    /// (0.5, 0.25, 0, 0.5). The world height goes along for the call of open in FlatFragment.
    /// </summary>
    private const string FlatVertex = """
        uniform vec4 _MainTex_Offset;
        out vec2 texturePoint;
        out vec4 tint;
        out float height;
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            gl_Position = viewProjection * world;
            height = world.y;
            texturePoint = uv + _MainTex_Offset.xy;
            tint = vec4(color.rgb * color.a, color.a);
        }
        """;

    /// <summary>
    /// The product stays premultiplied as long as the texture is. In a perspective view 1.0 /
    /// gl_FragCoord.w is the depth before the camera, and fogRange holds the start and the inverse
    /// length of the fog: with (20, 0.05) a pixel 30 away gets 10 * 0.05 = 0.5. Without the factor
    /// surface.a, the clear parts of a picture would show as fog.
    /// </summary>
    private const string FlatFragment = """
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        uniform vec4 fogColor;
        uniform vec4 fogRange;
        in vec2 texturePoint;
        in vec4 tint;
        in float height;
        out vec4 pixel;
        void main()
        {
        #ifdef OPENS
            open(height);
        #endif
            vec4 surface = texture(_MainTex, texturePoint) * tint * vec4(_Color.rgb * _Color.a, _Color.a);
            float fog = clamp((1.0 / gl_FragCoord.w - fogRange.x) * fogRange.y, 0.0, 1.0);
            pixel = vec4(mix(surface.rgb, fogColor.rgb * surface.a, fog), surface.a);
        }
        """;

    /// <summary>
    /// Serves both Shadow and Depth, which need only the position; facing is there because place
    /// fills it.
    /// </summary>
    private const string ShadowVertex = """
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            gl_Position = viewProjection * world;
        }
        """;

    /// <summary>
    /// Above zero, cameraClip.z picks the mix by gl_FragCoord.z, which is right only where depth
    /// runs linearly, as in an orthographic view. With cameraClip.x 1, cameraClip.y 101 and a depth
    /// of 0.25 it gives 26, which cameraClip.w then scales.
    /// </summary>
    private const string DepthFragment = """
        uniform vec4 cameraClip;
        out vec4 pixel;
        void main()
        {
            float away = cameraClip.z > 0.0 ? mix(cameraClip.x, cameraClip.y, gl_FragCoord.z) : 1.0 / gl_FragCoord.w;
            pixel = vec4(away * cameraClip.w);
        }
        """;

    /// <summary>
    /// Takes position as clip coordinates, so no camera matters and a mesh has to reach from -1 to
    /// 1 to fill the target.
    /// </summary>
    private const string CopyVertex = """
        out vec2 texturePoint;
        void main()
        {
            gl_Position = vec4(position, 1.0);
            texturePoint = uv;
        }
        """;

    private const string CopyFragment = """
        uniform sampler2D _MainTex;
        in vec2 texturePoint;
        out vec4 pixel;
        void main()
        {
            pixel = texture(_MainTex, texturePoint);
        }
        """;

    /// <summary>
    /// The direction is left unnormalized because only the plain difference interpolates correctly
    /// across a triangle; SkyFragment normalizes it for each pixel.
    /// </summary>
    private const string SkyVertex = """
        out vec3 direction;
        out vec2 texturePoint;
        void main()
        {
            gl_Position = viewProjection * vec4(position, 1.0);
            direction = position - cameraPosition.xyz;
            texturePoint = uv;
        }
        """;

    /// <summary>
    /// The color reaches skyTop at ray.y = 1 / 2.1, about 0.48, on a curve that flattens toward it:
    /// height 0.5 gives 0.5 * 1.5 = 0.75. The clamp of the v coordinate keeps filtering from mixing
    /// in the opposite edge of a repeating picture. The picture lies over the sky as premultiplied
    /// color, so its alpha tells how much sky it hides.
    /// </summary>
    private const string SkyFragment = """
        uniform sampler2D _MainTex;
        uniform vec4 skyTop;
        uniform vec4 skyHorizon;
        uniform vec4 sunDirection;
        uniform vec4 sunColor;
        in vec3 direction;
        in vec2 texturePoint;
        out vec4 pixel;
        void main()
        {
            vec3 ray = direction * inversesqrt(dot(direction, direction));
            float height = clamp(ray.y * 2.1, 0.0, 1.0);
            float glow = max(dot(ray, sunDirection.xyz), 0.0);
            glow *= glow;
            vec3 sky = mix(skyHorizon.rgb, skyTop.rgb, height * (2.0 - height)) + sunColor.rgb * (glow * glow * 0.35);
            vec4 far = texture(_MainTex, vec2(texturePoint.x, clamp(texturePoint.y, 0.002, 0.998)));
            pixel = vec4(far.rgb + sky * (1.0 - far.a), 1.0);
        }
        """;

    /// <summary>
    /// ToDictionary throws when a name appears twice, counting those from EffectShaders.All, and
    /// the class then fails to initialize. Shadow has an empty fragment main, so its pass is of use
    /// only for the depth it leaves.
    /// </summary>
    private static readonly Dictionary<string, Shader> ByName = new Shader[]
    {
        CreateOpening("Lit", SurfaceShaders.LitVertex, SurfaceShaders.LitFragment),
        CreateToon(),
        CreateOpening("Unlit", FlatVertex, FlatFragment),
        Create("Missing", Shader.OpaqueQueue, new ShaderPass(FlatVertex, FlatFragment)), // people can lack a material too, and they never open
        Create("Transparent", Shader.TransparentQueue, new ShaderPass(FlatVertex, FlatFragment)
        {
            Blend = BlendMode.Alpha, Cull = CullMode.None, WritesDepth = false,
        }),
        Create("Additive", Shader.TransparentQueue, new ShaderPass(FlatVertex, FlatFragment)
        {
            Blend = BlendMode.Additive, Cull = CullMode.None, WritesDepth = false,
        }),
        Create("Foliage", Shader.OpaqueQueue + 1, new ShaderPass(SceneryShaders.FoliageVertex, SceneryShaders.FoliageFragment) { Cull = CullMode.None }),
        Create("Water", Shader.OpaqueQueue, new ShaderPass(SceneryShaders.WaterVertex, SceneryShaders.WaterFragment)),
        Create("Drift", Shader.OpaqueQueue, new ShaderPass(SceneryShaders.DriftVertex, SceneryShaders.DriftFragment) { Cull = CullMode.None }),
        Create("Rain", Shader.TransparentQueue, new ShaderPass(SceneryShaders.RainVertex, SceneryShaders.RainFragment)
        {
            Blend = BlendMode.Alpha, Cull = CullMode.None, WritesDepth = false,
        }),
        Create("Shadow", Shader.OpaqueQueue, new ShaderPass(ShadowVertex, "void main() {}") { Cull = CullMode.Front }),
        Create("Depth", Shader.OpaqueQueue, new ShaderPass(ShadowVertex, DepthFragment) { Cull = CullMode.None }),
        Create("Copy", Shader.TransparentQueue, new ShaderPass(CopyVertex, CopyFragment)
        {
            Cull = CullMode.None, TestsDepth = false, WritesDepth = false,
        }),
        Create("Sky", Shader.OpaqueQueue, new ShaderPass(SkyVertex, SkyFragment) { Cull = CullMode.None, WritesDepth = false }),
    }.Concat(EffectShaders.All).ToDictionary(s => s.Name);

    public static Shader? Find(string name) => ByName.GetValueOrDefault(name);

    /// <summary>For what may stand before the role.</summary>
    private static Shader CreateOpening(string name, string vertex, string fragment) => Create(
        name,
        Shader.OpaqueQueue,
        new ShaderPass(vertex, fragment) { WhileOpen = false },
        new ShaderPass(vertex, SeeThrough.Declarations + fragment) { WhileOpen = true });

    /// <summary>The game flashes, fades and marks figures by the values that have a default here.</summary>
    private static Shader CreateToon()
    {
        var lit = new ShaderPass(SurfaceShaders.ToonVertex, SurfaceShaders.ToonFragment);
        var outline = new ShaderPass(SurfaceShaders.OutlineVertex, SurfaceShaders.OutlineFragment)
        {
            Cull = CullMode.Front,
            FarthestDistance = 16,
            LeastDetail = 250,
        };
        var shadow = new ShaderPass(SurfaceShaders.FlatShadowVertex, SurfaceShaders.FlatShadowFragment)
        {
            Blend = BlendMode.Alpha,
            Cull = CullMode.None,
            LeastDetail = 1000,
        };
        // The order fixes the index by which Gpu.Use picks a pass: 0 is lit, 1 outline, 2 shadow.
        var shader = Create("Toon", Shader.OpaqueQueue, lit, outline, shadow);
        shader.Defaults["_ShadowY"] = new Vector4(-10000, 0, 0, 0);
        shader.Defaults["_OutlineColor"] = new Vector4(0.12f, 0.09f, 0.14f, 0.4f);
        shader.Defaults["_HitStrength"] = Vector4.One;
        shader.Defaults["_Transparency"] = Vector4.One;
        shader.Defaults["_Outline"] = Vector4.Zero;
        shader.Defaults["_HueShift"] = Vector4.Zero;
        shader.Defaults["_Sat"] = shader.Defaults["_Val"] = Vector4.One;
        return shader;
    }

    /// <summary>
    /// The initializer adds to the Defaults that the shader already holds and doesn't replace them.
    /// A _Color of all ones is neutral where a shader multiplies by it, as FlatFragment does.
    /// </summary>
    private static Shader Create(string name, int queue, params ShaderPass[] passes) => new(name, passes)
    {
        Queue = queue,
        Defaults = { ["_Color"] = Vector4.One },
    };
}
