namespace Engine;

/// <summary>The shaders that the engine brings. Light falls on vertices, so that a pixel costs little.</summary>
internal static class BuiltInShaders
{
    private const string LitVertex = """
        uniform vec4 sunDirection;
        uniform vec4 fogRange;
        out vec2 texturePoint;
        out vec4 tint;
        out vec2 light; // towards the sun, fog
        void main()
        {
            vec4 world = objectToWorld * vec4(position, 1.0);
            gl_Position = viewProjection * world;
            texturePoint = uv;
            tint = color;
            vec3 facing = normalize(mat3(objectToWorld) * normal);
            light.x = dot(facing, sunDirection.xyz);
            light.y = clamp((distance(world.xyz, cameraPosition.xyz) - fogRange.x) * fogRange.y, 0.0, 1.0);
        }
        """;

    private const string LitFragment = """
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        uniform vec4 sunColor;
        uniform vec4 ambientColor;
        uniform vec4 fogColor;
        in vec2 texturePoint;
        in vec4 tint;
        in vec2 light;
        out vec4 pixel;
        void main()
        {
            vec4 surface = texture(_MainTex, texturePoint) * tint * _Color;
            float lit = smoothstep(-0.05, 0.15, light.x) * 0.75 + smoothstep(0.45, 0.95, light.x) * 0.25;
            vec3 shaded = surface.rgb * (ambientColor.rgb + sunColor.rgb * lit);
            pixel = vec4(mix(shaded, fogColor.rgb, light.y), 1.0);
        }
        """;

    private const string FlatVertex = """
        uniform vec4 fogRange;
        out vec2 texturePoint;
        out vec4 tint;
        out float fog;
        void main()
        {
            vec4 world = objectToWorld * vec4(position, 1.0);
            gl_Position = viewProjection * world;
            texturePoint = uv;
            tint = vec4(color.rgb * color.a, color.a);
            fog = clamp((distance(world.xyz, cameraPosition.xyz) - fogRange.x) * fogRange.y, 0.0, 1.0);
        }
        """;

    private const string FlatFragment = """
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        uniform vec4 fogColor;
        in vec2 texturePoint;
        in vec4 tint;
        in float fog;
        out vec4 pixel;
        void main()
        {
            vec4 surface = texture(_MainTex, texturePoint) * tint * vec4(_Color.rgb * _Color.a, _Color.a);
            pixel = vec4(mix(surface.rgb, fogColor.rgb * surface.a, fog), surface.a);
        }
        """;

    private const string InterfaceVertex = """
        out vec2 texturePoint;
        out vec4 tint;
        void main()
        {
            gl_Position = viewProjection * (objectToWorld * vec4(position, 1.0));
            texturePoint = uv;
            tint = vec4(color.rgb * color.a, color.a);
        }
        """;

    private const string InterfaceFragment = """
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        in vec2 texturePoint;
        in vec4 tint;
        out vec4 pixel;
        void main()
        {
            pixel = texture(_MainTex, texturePoint) * tint * vec4(_Color.rgb * _Color.a, _Color.a);
        }
        """;

    private static readonly Dictionary<string, Shader> ByName = new Shader[]
    {
        Create("Lit", Shader.OpaqueQueue, new ShaderPass(LitVertex, LitFragment)),
        Create("Unlit", Shader.OpaqueQueue, new ShaderPass(FlatVertex, FlatFragment)),
        Create("Transparent", Shader.TransparentQueue, new ShaderPass(FlatVertex, FlatFragment)
        {
            Blend = BlendMode.Alpha, Cull = CullMode.None, WritesDepth = false,
        }),
        Create("Additive", Shader.TransparentQueue, new ShaderPass(FlatVertex, FlatFragment)
        {
            Blend = BlendMode.Additive, Cull = CullMode.None, WritesDepth = false,
        }),
        Create("UI", Shader.TransparentQueue, new ShaderPass(InterfaceVertex, InterfaceFragment)
        {
            Blend = BlendMode.Alpha, Cull = CullMode.None, WritesDepth = false, TestsDepth = false,
        }),
    }.ToDictionary(s => s.Name);

    public static Shader? Find(string name) => ByName.GetValueOrDefault(name);

    private static Shader Create(string name, int queue, ShaderPass pass) =>
        new(name, pass) { Queue = queue, Defaults = { ["_Color"] = Vector4.One } };
}
