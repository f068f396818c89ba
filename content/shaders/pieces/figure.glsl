@vertex
uniform vec4 sunDirection;
out vec2 texturePoint;
out vec4 tint;
out vec3 facing;
out vec3 toEye;
out vec3 seen;
void main()
{
    vec4 world;
    place(world, facing);
    facing = normalize(facing);
    toEye = cameraPosition.xyz - world.xyz;
    seen = world.xyz;
    gl_Position = viewProjection * world;
    texturePoint = uv;
    tint = color;
}
@fragment
uniform sampler2D _MainTex;
uniform vec4 _Color;
uniform vec4 sunDirection;
uniform vec4 sunColor;
uniform vec4 ambientColor;
in vec2 texturePoint;
in vec4 tint;
in vec3 facing;
in vec3 toEye;
in vec3 seen;
out vec4 pixel;
vec3 lit(vec3 surface)
{
    float sun = clamp(dot(normalize(facing), sunDirection.xyz) * 5.0 + 0.6, 0.0, 1.0);
    return surface * mix(surface * 0.45 + 0.6, vec3(1.0), sun) * (ambientColor.rgb + sunColor.rgb * sun);
}
vec3 body()
{
    return lit(texture(_MainTex, texturePoint).rgb * tint.rgb * _Color.rgb);
}
// 1 where the body turns away from the eye.
float rim()
{
    return 1.0 - clamp(dot(normalize(facing), normalize(toEye)), 0.0, 1.0);
}
float noise(vec3 p)
{
    vec3 cell = floor(p);
    vec3 f = fract(p);
    f = f * f * (3.0 - 2.0 * f);
    vec4 n = vec4(dot(cell, vec3(1.0, 57.0, 113.0))) + vec4(0.0, 1.0, 57.0, 58.0);
    vec4 low = fract(sin(n) * 43758.5453);
    vec4 high = fract(sin(n + 113.0) * 43758.5453);
    vec4 layer = mix(low, high, f.z);
    vec2 row = mix(layer.xz, layer.yw, f.x);
    return mix(row.x, row.y, f.y);
}
