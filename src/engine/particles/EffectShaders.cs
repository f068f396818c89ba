namespace Engine;

/// <summary>
/// "Effect" takes only the shape of its picture: the colour is the part's own, and turns white where the shape is thick.
/// "Area" marks a piece of ground.
/// </summary>
internal static class EffectShaders
{
    private const string Vertex = """
        uniform vec4 _MainTex_Offset;
        out vec2 texturePoint;
        out vec4 tint;
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            gl_Position = viewProjection * world;
            texturePoint = uv + _MainTex_Offset.xy;
            tint = color;
        }
        """;

    // _Cover: how much of what lies behind is hidden; the rest is light that is added.
    private const string Fragment = """
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        uniform float _Core;
        uniform float _Cover;
        uniform float _Amount; // what is thinner than this is gone
        in vec2 texturePoint;
        in vec4 tint;
        out vec4 pixel;
        void main()
        {
            float shape = max(texture(_MainTex, texturePoint).a - _Amount, 0.0) / (1.001 - _Amount);
            float strength = shape * tint.a * _Color.a;
            vec3 light = mix(tint.rgb * _Color.rgb, vec3(1.0), smoothstep(1.0 - _Core, 1.05, shape));
            pixel = vec4(light * strength, strength * _Cover);
        }
        """;

    // _Area: half width and length in metres, and half the angle of a sector; below 0 it is a lane.
    private const string AreaFragment = """
        uniform vec4 _Color;
        uniform vec4 _Area;
        uniform float _Fill;
        in vec2 texturePoint;
        out vec4 pixel;
        const float Rim = 0.12;
        const float Soft = 0.03;
        void main()
        {
            vec2 place = texturePoint * _Area.xy;
            float toRim;
            float filled;
            if (_Area.z < 0.0)
            {
                vec2 beside = _Area.xy - abs(place);
                toRim = min(beside.x, beside.y);
                filled = _Area.y * 2.0 * _Fill - (place.y + _Area.y);
            }
            else
            {
                float far = length(place);
                float angle = atan(abs(place.x), place.y);
                float toSide = _Area.z > 3.14 ? Rim * 2.0 : far * sin(clamp(_Area.z - angle, -1.57, 1.57));
                toRim = min(_Area.x - far, toSide);
                filled = _Area.x * _Fill - far;
            }
            float inside = smoothstep(0.0, Soft, toRim);
            float rim = inside * (1.0 - smoothstep(Rim - Soft, Rim, toRim));
            float strength = inside * (0.26 + 0.3 * smoothstep(-Soft, Soft, filled));
            vec3 light = mix(_Color.rgb, vec3(1.0, 0.86, 0.8), rim * 0.7);
            strength = max(strength, rim * 0.85) * _Color.a;
            pixel = vec4(light * strength, strength);
        }
        """;

    public static Shader[] All =>
    [
        new("Area", new ShaderPass(Vertex, AreaFragment) { Blend = BlendMode.Alpha, Cull = CullMode.None, WritesDepth = false })
        {
            Queue = Shader.TransparentQueue + 50,
            Defaults = { ["_Color"] = Vector4.One },
        },
        new("Effect", new ShaderPass(Vertex, Fragment) { Blend = BlendMode.Alpha, Cull = CullMode.None, WritesDepth = false })
        {
            Queue = Shader.TransparentQueue + 100,
            Defaults = { ["_Color"] = Vector4.One, ["_Core"] = new Vector4(0.3f, 0, 0, 0), ["_Cover"] = new Vector4(0.9f, 0, 0, 0) },
        },
    ];
}
