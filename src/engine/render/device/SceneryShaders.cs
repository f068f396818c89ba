/*
 * Holds the GLSL for foliage, water, drifting particles and rain, which BuiltInShaders joins into
 * passes. The vertex texts work out motion from _Time.y, so the meshes on the device stay
 * unchanged while the scene moves. Mesh attributes carry other meanings here: foliage takes its
 * size from 1 - color.a, rain its speed from uv.x, and drift and rain read the corner of a
 * particle from normal. The corners of one particle must therefore share what places it and differ
 * only in what marks the corner. Each vertex text's outputs have to match its fragment text's
 * inputs in name and type.
 */
namespace Engine;

/// <summary>What grows, flows and falls in a scene.</summary>
internal static class SceneryShaders
{
    /// <summary>
    /// Leaves and grass: pictures that turn to the camera, lit as the crown or the ground they stand on. The lower half of
    /// a painting grows upright from its seed and shrinks into the ground before it is out of sight.
    /// </summary>
    public const string FoliageVertex = """
        uniform vec4 sunDirection;
        uniform vec4 fogRange;
        out vec2 texturePoint;
        out vec3 tint;
        out float light;
        out float fog;
        out float height;
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            vec3 right = normalize(vec3(viewProjection[0][0], viewProjection[1][0], viewProjection[2][0]));
            vec3 up = normalize(vec3(viewProjection[0][1], viewProjection[1][1], viewProjection[2][1]));
            vec2 corner = step(0.5, fract(uv * 4.0)) * 2.0 - 1.0;
            float own = fract(dot(position, vec3(12.3, 7.7, 9.1)));
            float size = (1.0 - color.a);
            vec2 wind = sin(_Time.y * vec2(1.7, 1.3) + world.xz * 0.45 + world.zx * 0.2);
            if (uv.y < 0.5)
            {
                size *= clamp(7.0 - 0.2 * distance(world.xyz, cameraPosition.xyz), 0.0, 1.0);
                up = vec3(wind.x * 0.18, 1.0, wind.y * 0.18);
                corner.y = corner.y * 0.5 + 0.5;
                corner.x *= own < 0.5 ? -0.8 : 0.8;
            }
            else
            {
                float turn = own * 6.28 + wind.x * 0.07;
                corner = vec2(corner.x * cos(turn) - corner.y * sin(turn), corner.x * sin(turn) + corner.y * cos(turn));
                world.xz += wind * 0.035;
            }
            world.xyz += (right * corner.x + up * corner.y) * size;
            gl_Position = viewProjection * world;
            height = world.y;
            texturePoint = uv;
            tint = color.rgb * (0.92 + 0.16 * own);
            light = dot(normalize(facing), sunDirection.xyz);
            fog = clamp((gl_Position.w - fogRange.x) * fogRange.y, 0.0, 1.0);
        }
        """;

    /// <summary>
    /// Texels below 0.4 alpha are dropped and the others written opaque, so leaves need no blending
    /// or sorting. The discard also keeps the division by leaf.a, which undoes premultiplied color,
    /// away from zero: 0.3 at alpha 0.5 becomes 0.6. A light of 0 still gives lit 0.35; full light
    /// starts near 0.46 and full shade at -0.25. In shade the color is multiplied by itself * 0.45
    /// + 0.6, so dark channels lose more than bright ones and the hue deepens. Fog comes last, so
    /// that the farthest leaves match the fog color exactly.
    /// </summary>
    public const string FoliageFragment = SeeThrough.Declarations + """
        uniform sampler2D _MainTex;
        uniform vec4 sunColor;
        uniform vec4 ambientColor;
        uniform vec4 fogColor;
        in vec2 texturePoint;
        in vec3 tint;
        in float light;
        in float fog;
        in float height;
        out vec4 pixel;
        void main()
        {
            open(height);
            vec4 leaf = texture(_MainTex, texturePoint);
            if (leaf.a < 0.4)
            {
                discard;
            }
            vec3 surface = leaf.rgb / leaf.a * tint;
            float lit = clamp(light * 1.4 + 0.35, 0.0, 1.0);
            surface *= mix(surface * 0.45 + 0.6, vec3(1.0), lit) * (ambientColor.rgb + sunColor.rgb * lit);
            pixel = vec4(mix(surface * (1.06 - 0.13 * surface), fogColor.rgb, fog), 1.0);
        }
        """;

    /// <summary>
    /// Hands on the world position because WaterFragment draws its waves from it: neighboring
    /// meshes continue one pattern without a seam, however their own coordinates run. The same
    /// position gives the angle of view, where the mirror term is 0 from straight above and 1 at
    /// eye level. Fog is worked out per vertex from gl_Position.w and interpolated, so very large
    /// triangles show it coarsely. With a fogRange of (20, 0.05), a w of 30 gives 0.5, and anything
    /// nearer than 20 gives 0.
    /// </summary>
    public const string WaterVertex = """
        uniform vec4 fogRange;
        out vec3 seen;
        out vec4 tint;
        out float fog;
        void main()
        {
            vec4 world;
            vec3 facing;
            place(world, facing);
            gl_Position = viewProjection * world;
            seen = world.xyz;
            tint = color;
            fog = clamp((gl_Position.w - fogRange.x) * fogRange.y, 0.0, 1.0);
        }
        """;

    /// <summary>Mirrors the sky at a low angle; bright lines wander over it.</summary>
    public const string WaterFragment = """
        uniform vec4 skyTop;
        uniform vec4 fogColor;
        uniform vec4 sunColor;
        uniform vec4 ambientColor;
        in vec3 seen;
        in vec4 tint;
        in float fog;
        out vec4 pixel;
        void main()
        {
            vec3 ray = normalize(cameraPosition.xyz - seen);
            vec2 p = seen.xz * 1.5;
            float wave = sin(p.x + 1.3 * sin(p.y * 0.7 + _Time.y * 0.5) + _Time.y * 0.4) + sin(p.y * 1.3 + 1.2 * sin(p.x * 0.8 - _Time.y * 0.6));
            float line = smoothstep(0.12, 0.0, abs(wave - 0.55)) * 0.22;
            float mirror = 1.0 - max(ray.y, 0.0);
            mirror *= mirror;
            vec3 water = tint.rgb * (ambientColor.rgb + sunColor.rgb * 0.9) * (0.94 + 0.06 * wave);
            water = mix(water, mix(skyTop.rgb, fogColor.rgb, 0.7), clamp(mirror * 0.85 + 0.05 * wave, 0.0, 0.85)) + line;
            pixel = vec4(mix(water, fogColor.rgb, fog), 1.0);
        }
        """;

    /// <summary>Moves what falls through a room that the camera carries with it; none comes into the player's face.</summary>
    public const string DriftVertex = """
        out vec3 tint;
        void main()
        {
            const vec3 room = vec3(26.0, 11.0, 26.0);
            vec3 at = position + vec3(0.55, -uv.y, 0.3) * _Time.y;
            at.xz += sin(_Time.y * 0.9 + uv.x * 6.3 + vec2(0.0, 1.6)) * 0.7;
            at = cameraPosition.xyz + mod(at - cameraPosition.xyz + room * 0.5, room) - room * 0.5;
            float turn = _Time.y * (1.0 + uv.x) * 1.4 + uv.x * 40.0;
            float size = 0.06 * clamp(distance(at, cameraPosition.xyz) * 0.3 - 0.6, 0.0, 1.0);
            vec3 corner = vec3(normal.x * cos(turn), normal.y * sin(turn * 0.7), normal.x * sin(turn) + normal.y * cos(turn * 0.7)) * size;
            gl_Position = viewProjection * vec4(at + corner, 1.0);
            tint = color.rgb;
        }
        """;

    /// <summary>
    /// Needs no fading of its own, because DriftVertex does it by size: a particle closer than 2
    /// units shrinks to nothing and has its full size from about 5.3. The room wraps around the
    /// camera in the same text: a particle 14 units to one side becomes mod(14 + 13, 26) - 13 = -12
    /// and comes back on the other side.
    /// </summary>
    public const string DriftFragment = """
        in vec3 tint;
        out vec4 pixel;
        void main()
        {
            pixel = vec4(tint, 1.0);
        }
        """;

    /// <summary>Streaks that fall aslant, as thin far away as near by. None comes into the player's face.</summary>
    public const string RainVertex = """
        out float strength;
        void main()
        {
            const float height = 12.0;
            const vec3 way = vec3(0.08, -1.0, 0.03);
            vec4 base = objectToWorld * vec4(position.x, 0.0, position.z, 1.0);
            float fallen = mod(_Time.y * uv.x + position.y, height);
            vec3 at = base.xyz + vec3(0.0, height, 0.0) + way * fallen;
            vec3 toEye = cameraPosition.xyz - at;
            float distance = length(toEye);
            vec3 side = normalize(cross(way, toEye)) * 0.0011 * max(distance, 3.0);
            gl_Position = viewProjection * vec4(at + side * normal.x - way * normal.y * uv.y, 1.0);
            strength = clamp(distance * 0.4 - 0.6, 0.0, 1.0) * clamp(1.8 - distance * 0.045, 0.0, 1.0);
        }
        """;

    /// <summary>
    /// The factor scales color and alpha together, which keeps the result premultiplied as the
    /// pass's Alpha blending expects; scaling alpha alone would leave faint streaks too bright. At
    /// full strength a streak covers 0.4 of what lies behind it. RainVertex sets strength by
    /// distance: 0 up to 1.5 units, full from 4 to about 17.8, and 0 again from 40. Half the
    /// horizon color plus 0.5 keeps the rain visible under a dark sky.
    /// </summary>
    public const string RainFragment = """
        uniform vec4 skyHorizon;
        in float strength;
        out vec4 pixel;
        void main()
        {
            pixel = vec4(skyHorizon.rgb * 0.5 + 0.5, 1.0) * (strength * 0.4);
        }
        """;
}
