using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Shaders for interface elements. "_WhiteBlack" at 1 shows a material in grey, "_BrightnessRatio" strengthens its light;
/// "_AlphaTex" takes the transparency from another texture where the shader says so.
/// </summary>
public static class InterfaceShaders
{
    /// <summary>Added to a texture coordinate, it shows a single element in grey.</summary>
    internal const float GreyMark = 16;

    internal static readonly int MaskTextureId = Shader.PropertyToId("maskTexture");
    internal static readonly int MaskAreaId = Shader.PropertyToId("maskArea");
    internal static readonly int MaskBorderId = Shader.PropertyToId("maskBorder");
    internal static readonly int MaskCutId = Shader.PropertyToId("maskCut");
    internal static readonly int CanvasToMaskId = Shader.PropertyToId("canvasToMask");

    private const string Vertex = """
        uniform vec4 _WhiteBlack;
        uniform vec4 _Color;
        uniform float _BrightnessRatio;
        uniform vec4 _MainTex_Offset;
        out vec2 texturePoint;
        out vec4 tint;
        out float grey;
        #ifdef MASKED
        uniform mat4 canvasToMask;
        out vec2 maskPoint;
        #endif
        void main()
        {
            gl_Position = viewProjection * (objectToWorld * vec4(position, 1.0));
            float marked = step(8.0, uv.x);
            texturePoint = uv - vec2(marked * 16.0, 0.0) + _MainTex_Offset.xy;
            grey = max(marked, _WhiteBlack.x);
            vec4 shade = color * _Color;
            tint = vec4(shade.rgb * shade.a * _BrightnessRatio, shade.a);
        #ifdef MASKED
            maskPoint = (canvasToMask * vec4(position, 1.0)).xy;
        #endif
        }
        """;

    private const string Fragment = """
        uniform sampler2D _MainTex;
        in vec2 texturePoint;
        in vec4 tint;
        in float grey;
        out vec4 pixel;
        #ifdef ALPHA_TEXTURE
        uniform sampler2D _AlphaTex;
        #endif
        #ifdef MASKED
        uniform sampler2D maskTexture;
        uniform vec4 maskArea;   // of the texture: corner, size
        uniform vec4 maskBorder; // of the element: where the middle begins and ends
        uniform vec4 maskCut;    // the same in the texture
        in vec2 maskPoint;
        vec2 slice(vec2 p)
        {
            vec2 low = p / max(maskBorder.xy, 1e-5) * maskCut.xy;
            vec2 middle = mix(maskCut.xy, maskCut.zw, (p - maskBorder.xy) / max(maskBorder.zw - maskBorder.xy, 1e-5));
            vec2 high = mix(maskCut.zw, vec2(1.0), (p - maskBorder.zw) / max(1.0 - maskBorder.zw, 1e-5));
            return mix(mix(low, middle, step(maskBorder.xy, p)), high, step(maskBorder.zw, p));
        }
        float cover()
        {
            vec2 inside = step(vec2(0.0), maskPoint) * step(maskPoint, vec2(1.0));
            float alpha = texture(maskTexture, maskArea.xy + slice(maskPoint) * maskArea.zw).a;
            return clamp(alpha * 2.0, 0.0, 1.0) * inside.x * inside.y; // a half transparent picture masks like a full one
        }
        #endif
        void main()
        {
            vec4 surface = texture(_MainTex, texturePoint);
        #ifdef ALPHA_TEXTURE
            surface *= texture(_AlphaTex, texturePoint).r;
        #endif
        #ifdef IGNORES_ALPHA
            surface.a = 1.0;
        #endif
            surface.rgb = mix(surface.rgb, vec3(dot(surface.rgb, vec3(0.3, 0.59, 0.11))), grey);
            pixel = surface * tint;
        #ifdef MASKED
            pixel *= cover();
        #endif
        }
        """;

    private static readonly ConditionalWeakTable<Shader, Shader> Masked = [];

    internal static Shader Plain { get; } = Create("UI");

    /// <param name="hasAlphaTexture">True takes the transparency from "_AlphaTex".</param>
    /// <param name="ignoresAlpha">True shows the texture as if it were solid.</param>
    public static Shader Create(string name, BlendMode blend = BlendMode.Alpha, bool hasAlphaTexture = false, bool ignoresAlpha = false)
    {
        var options = (hasAlphaTexture ? "#define ALPHA_TEXTURE\n" : "") + (ignoresAlpha ? "#define IGNORES_ALPHA\n" : "");
        var shader = Build(name, blend, options);
        Masked.Add(shader, Build(name, blend, options + "#define MASKED\n"));
        return shader;
    }

    /// <summary>The same shader inside a mask that is no rectangle; none for shaders that know of no masks.</summary>
    internal static Shader? GetMasked(Shader? shader) => shader is not null && Masked.TryGetValue(shader, out var masked) ? masked : null;

    private static Shader Build(string name, BlendMode blend, string options) =>
        new(name, new ShaderPass(options + Vertex, options + Fragment)
        {
            Blend = blend,
            Cull = CullMode.None,
            WritesDepth = false,
            TestsDepth = false,
        })
        {
            Queue = Shader.TransparentQueue,
            Defaults = { ["_Color"] = Vector4.One, ["_BrightnessRatio"] = Vector4.One },
        };
}
