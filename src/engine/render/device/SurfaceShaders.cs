namespace Engine;

/// <summary>
/// What the sun, the sky and the air do to surfaces. Many players' machines draw in software: light falls on vertices,
/// pixels do little, and DETAIL, the shader level in force, leaves out what can be missed.
/// </summary>
internal static class SurfaceShaders
{
    /// <summary>A vertex in the light, the shadow map and the mist, which lies low: peaks stand out of it.</summary>
    private const string LightDeclarations = """
        uniform vec4 sunDirection;
        uniform vec4 fogRange;
        uniform mat4 worldToShadow;
        uniform vec4 _MainTex_Offset;
        out vec2 texturePoint;
        out vec4 tint;
        out vec2 light;
        out float fog;
        out vec3 shadowPoint;
        void show(vec4 world, vec3 facing)
        {
            gl_Position = viewProjection * world;
            texturePoint = uv + _MainTex_Offset.xy;
            tint = color;
            light = vec2(dot(facing, sunDirection.xyz), 0.9 + 0.14 * facing.y - 0.05 * dot(facing.xz, sunDirection.xz));
            shadowPoint = (worldToShadow * world).xyz;
            fog = clamp((gl_Position.w - fogRange.x) * fogRange.y, 0.0, 1.0) * (1.0 - 0.5 * clamp(world.y * 0.022, 0.0, 1.0));
        }

        """;

    /// <summary>Shade keeps its colour: it grows deeper, not greyer, and white stays below white.</summary>
    private const string ShadeDeclarations = """
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        uniform vec4 sunColor;
        uniform vec4 ambientColor;
        uniform vec4 fogColor;
        uniform sampler2DShadow shadowMap;
        in vec2 texturePoint;
        in vec4 tint;
        in vec2 light;
        in float fog;
        in vec3 shadowPoint;
        out vec4 pixel;
        float sunlight()
        {
        #if DETAIL >= 250
            return texture(shadowMap, shadowPoint);
        #else
            return 1.0;
        #endif
        }
        vec3 shade(vec3 surface, float lit)
        {
            surface *= mix(surface * 0.45 + 0.6, vec3(1.0), lit);
            surface *= ambientColor.rgb * light.y + sunColor.rgb * lit;
            return surface * (1.06 - 0.13 * surface);
        }

        """;

    /// <summary>
    /// What a vertex colour lacks in opacity is how far the wind moves it, in units of 30 cm. The shadow map knows it at rest only:
    /// looked up where it has moved to, cloth would lie in its own shadow.
    /// </summary>
    public const string LitVertex = LightDeclarations + """
        uniform vec4 lightArea;
        out vec3 bakedPoint;
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            vec4 still = world;
            world.xz += (1.0 - color.a) * 0.3 * sin(_Time.y * vec2(1.7, 1.3) + world.xz * 0.45 + world.zx * 0.2);
            show(world, normalize(facing));
            shadowPoint = (worldToShadow * still).xyz;
            bakedPoint = vec3(world.xz * lightArea.xy + lightArea.zw, world.y);
        }
        """;

    public const string LitFragment = ShadeDeclarations + """
        uniform sampler2D lightMap;
        in vec3 bakedPoint;
        void main()
        {
        #ifdef OPENS
            open(bakedPoint.z);
        #endif
            vec3 surface = texture(_MainTex, texturePoint).rgb * tint.rgb * _Color.rgb;
        #if DETAIL >= 250
            surface *= mix(vec3(1.0), texture(lightMap, bakedPoint.xy).rgb * 2.0, clamp(1.0 - bakedPoint.z * 0.4, 0.0, 1.0));
        #endif
            float lit = clamp(light.x * 3.0 + 0.2, 0.0, 1.0) * 0.72 + clamp(light.x * 1.6 - 0.6, 0.0, 1.0) * 0.28;
            pixel = vec4(mix(shade(surface, lit * sunlight()), fogColor.rgb, fog), 1.0);
        }
        """;

    /// <summary>The same mesh in other colours: degrees around the circle of colours, how strong and how bright they are.</summary>
    public const string ToonVertex = LightDeclarations + """
        uniform float _HueShift;
        uniform float _Sat;
        uniform float _Val;
        out vec3 normalOut;
        out vec3 toEye;
        vec3 recolour(vec3 c)
        {
            const vec3 grey = vec3(0.57735);
            float angle = radians(_HueShift);
            c = c * cos(angle) + cross(grey, c) * sin(angle) + grey * dot(grey, c) * (1.0 - cos(angle));
            return clamp(mix(vec3(dot(c, vec3(0.299, 0.587, 0.114))), c, _Sat) * _Val, 0.0, 1.0);
        }
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            normalOut = normalize(facing);
            toEye = cameraPosition.xyz - world.xyz;
            show(world, normalOut);
            if (_HueShift != 0.0 || _Sat != 1.0 || _Val != 1.0)
            {
                tint.rgb = recolour(tint.rgb);
            }
        }
        """;

    /// <summary>The less there is of a figure, the fewer of its pixels are drawn; all its passes leave out the same ones.</summary>
    private const string FadeDeclarations = """
        uniform float _Transparency;
        void fade()
        {
            if (_Transparency < 1.0 && fract(52.9829 * fract(dot(floor(gl_FragCoord.xy), vec2(0.0671106, 0.0058372)))) >= _Transparency)
            {
                discard;
            }
        }

        """;

    /// <summary>
    /// People, with a sharp edge of shade, a light rim from above and a gloss. Opacity says what a surface is: from 1
    /// down to a half the light falls more and more evenly, as on faces; below a half it shines, as hair and metal do.
    /// </summary>
    public const string ToonFragment = ShadeDeclarations + FadeDeclarations + """
        uniform vec4 sunDirection;
        uniform float _HitStrength;
        in vec3 normalOut;
        in vec3 toEye;
        void main()
        {
            fade();
            float even = clamp(2.0 - 2.0 * tint.a, 0.0, 1.0) * step(0.5, tint.a);
            vec3 surface = texture(_MainTex, texturePoint).rgb * tint.rgb * _Color.rgb;
        #if DETAIL >= 250
            vec3 normal = normalize(normalOut);
            vec3 eye = normalize(toEye);
            float facingSun = dot(normal, sunDirection.xyz);
            float lit = clamp(facingSun * 9.0 + 1.0, 0.0, 1.0) * 0.8 + clamp(facingSun * 5.0 - 2.6, 0.0, 1.0) * 0.2;
            lit = mix(lit, 0.95, even) * sunlight();
            vec3 shaded = shade(surface, lit);
            float gloss = clamp(1.0 - 2.0 * tint.a, 0.0, 1.0) * clamp(dot(normal, normalize(eye + vec3(0.0, 1.1, 0.0))) * 22.0 - 20.2, 0.0, 1.0);
            float rim = clamp(2.4 - 6.0 * dot(normal, eye), 0.0, 1.0) * clamp(normal.y * 0.8 + 0.5, 0.0, 1.0);
            shaded += (gloss * 0.45 + rim * 0.28) * (surface * 0.6 + 0.4) * (sunColor.rgb + 0.25) * (0.4 + 0.6 * lit);
        #else
            vec3 shaded = shade(surface, mix(clamp(light.x * 6.0 + 0.6, 0.0, 1.0), 0.95, even));
        #endif
            shaded = shaded * (0.7 + _HitStrength * 0.3) + (_HitStrength - 1.0) * 0.05;
            pixel = vec4(mix(shaded, fogColor.rgb, fog), 1.0);
        }
        """;

    /// <summary>The mesh grown along its normals and seen from inside: what stands out around it is the line.</summary>
    public const string OutlineVertex = """
        uniform float _Outline; // metres that it is wider
        out vec3 inside;
        void main()
        {
            inside = color.rgb;
            vec4 world;
            vec3 facing;
            place(world, facing);
            vec3 away = world.xyz - cameraPosition.xyz;
            float distance = length(away);
            world.xyz += normalize(facing) * (min(0.0022 * distance, 0.02) + _Outline) + away / distance * 0.05; // behind, so that it draws no lines between layers of clothes
            gl_Position = viewProjection * world;
        }
        """;

    /// <summary>The outline's own colour counts as much as it is opaque; the rest is the darkened colour of what it surrounds.</summary>
    public const string OutlineFragment = FadeDeclarations + """
        uniform vec4 _OutlineColor;
        in vec3 inside;
        out vec4 pixel;
        void main()
        {
            fade();
            pixel = vec4(mix(inside * inside * 0.5, _OutlineColor.rgb, _OutlineColor.a), 1.0);
        }
        """;

    /// <summary>
    /// The figure pressed flat onto the ground at _ShadowY, away from the light: _LitDirX to Z say how far a metre of height
    /// leans to a side. It lies a little nearer to the eye than the ground.
    /// </summary>
    public const string FlatShadowVertex = """
        uniform float _ShadowY;
        uniform float _LitDirX;
        uniform float _LitDirZ;
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            float height = max(world.y - _ShadowY, 0.0);
            gl_Position = viewProjection * vec4(world.x - _LitDirX * height, _ShadowY, world.z - _LitDirZ * height, 1.0);
            gl_Position.xyz += vec3(0.0, 0.0, -0.0006 * gl_Position.w);
        }
        """;

    /// <summary>Every triangle lies a hair behind the last one, so that none darkens the ground twice.</summary>
    public const string FlatShadowFragment = """
        out vec4 pixel;
        void main()
        {
            gl_FragDepth = gl_FragCoord.z + float(gl_PrimitiveID) * 1.2e-7;
            pixel = vec4(0.03, 0.02, 0.06, 0.45);
        }
        """;
}
