namespace Engine;

/// <summary>The shaders that the engine brings. Light falls on vertices and pixels do little, for many players' machines draw in software.</summary>
internal static class BuiltInShaders
{
    private const string LitVertex = """
        uniform vec4 sunDirection;
        uniform mat4 worldToShadow;
        out vec2 texturePoint;
        out vec4 tint;
        out float light;
        out vec3 shadowPoint;
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            gl_Position = viewProjection * world;
            texturePoint = uv;
            tint = color;
            light = dot(normalize(facing), sunDirection.xyz);
            shadowPoint = (worldToShadow * world).xyz;
        }
        """;

    private const string LitFragment = """
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        uniform vec4 sunColor;
        uniform vec4 ambientColor;
        uniform vec4 fogColor;
        uniform vec4 fogRange;
        in vec2 texturePoint;
        in vec4 tint;
        in float light;
        in vec3 shadowPoint;
        out vec4 pixel;
        uniform sampler2DShadow shadowMap;
        void main()
        {
            vec4 surface = texture(_MainTex, texturePoint) * tint * _Color;
            float lit = clamp(light * 6.0 + 0.3, 0.0, 1.0) * 0.68 + clamp(light * 2.0 - 0.9, 0.0, 1.0) * 0.2;
            lit *= texture(shadowMap, shadowPoint);
            vec3 shaded = surface.rgb * (ambientColor.rgb + sunColor.rgb * lit);
            float fog = clamp((1.0 / gl_FragCoord.w - fogRange.x) * fogRange.y, 0.0, 1.0);
            pixel = vec4(mix(shaded, fogColor.rgb, fog), 1.0);
        }
        """;

    /// <summary>The mesh grown along its normals and seen from inside: what stands out around it is the line.</summary>
    private const string OutlineVertex = """
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            vec3 away = world.xyz - cameraPosition.xyz;
            float distance = length(away);
            world.xyz += normalize(facing) * min(0.0022 * distance, 0.02) + away / distance * 0.05; // behind, so that it draws no lines between layers of clothes
            gl_Position = viewProjection * world;
        }
        """;

    private const string OutlineFragment = """
        uniform vec4 _OutlineColor;
        out vec4 pixel;
        void main()
        {
            pixel = _OutlineColor;
        }
        """;

    private const string FlatVertex = """
        out vec2 texturePoint;
        out vec4 tint;
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            gl_Position = viewProjection * world;
            texturePoint = uv;
            tint = vec4(color.rgb * color.a, color.a);
        }
        """;

    private const string FlatFragment = """
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        uniform vec4 fogColor;
        uniform vec4 fogRange;
        in vec2 texturePoint;
        in vec4 tint;
        out vec4 pixel;
        void main()
        {
            vec4 surface = texture(_MainTex, texturePoint) * tint * vec4(_Color.rgb * _Color.a, _Color.a);
            float fog = clamp((1.0 / gl_FragCoord.w - fogRange.x) * fogRange.y, 0.0, 1.0);
            pixel = vec4(mix(surface.rgb, fogColor.rgb * surface.a, fog), surface.a);
        }
        """;

    private const string ShadowVertex = """
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            gl_Position = viewProjection * world;
        }
        """;

    private const string SkyVertex = """
        out vec3 direction;
        void main()
        {
            gl_Position = viewProjection * vec4(position, 1.0);
            direction = position - cameraPosition.xyz;
        }
        """;

    private const string SkyFragment = """
        uniform vec4 skyTop;
        uniform vec4 skyHorizon;
        in vec3 direction;
        out vec4 pixel;
        void main()
        {
            float height = clamp(direction.y * inversesqrt(dot(direction, direction)) * 1.6, 0.0, 1.0);
            pixel = mix(skyHorizon, skyTop, height * (2.0 - height));
        }
        """;

    private static readonly Dictionary<string, Shader> ByName = new Shader[]
    {
        Create("Lit", Shader.OpaqueQueue, new ShaderPass(LitVertex, LitFragment)),
        Create("Toon", Shader.OpaqueQueue, new ShaderPass(LitVertex, LitFragment), new ShaderPass(OutlineVertex, OutlineFragment)
        {
            Cull = CullMode.Front, FarthestDistance = 16,
        }),
        Create("Unlit", Shader.OpaqueQueue, new ShaderPass(FlatVertex, FlatFragment)),
        Create("Transparent", Shader.TransparentQueue, new ShaderPass(FlatVertex, FlatFragment)
        {
            Blend = BlendMode.Alpha, Cull = CullMode.None, WritesDepth = false,
        }),
        Create("Additive", Shader.TransparentQueue, new ShaderPass(FlatVertex, FlatFragment)
        {
            Blend = BlendMode.Additive, Cull = CullMode.None, WritesDepth = false,
        }),
        Create("Shadow", Shader.OpaqueQueue, new ShaderPass(ShadowVertex, "void main() {}") { Cull = CullMode.Front }),
        Create("Sky", Shader.OpaqueQueue, new ShaderPass(SkyVertex, SkyFragment) { Cull = CullMode.None, WritesDepth = false }),
    }.ToDictionary(s => s.Name);

    public static Shader? Find(string name) => ByName.GetValueOrDefault(name);

    private static Shader Create(string name, int queue, params ShaderPass[] passes) => new(name, passes)
    {
        Queue = queue,
        Defaults = { ["_Color"] = Vector4.One, ["_OutlineColor"] = new Vector4(0.12f, 0.09f, 0.14f, 1) },
    };
}
