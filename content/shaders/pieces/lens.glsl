@vertex
out vec2 texturePoint;
void main()
{
    gl_Position = vec4(position, 1.0);
    texturePoint = uv;
}
@fragment
uniform sampler2D _MainTex;
uniform sampler2D _BlendTex;
uniform sampler2D _BumpMap;
uniform float _BlendAmount;
uniform float _EdgeSharpness;
uniform float _SeeThroughness;
uniform float _Distortion;
in vec2 texturePoint;
out vec4 pixel;
// What lies on the lens covers it from the edges inwards, and bends what is behind it.
vec4 lens(vec4 cover)
{
    cover.a = clamp(cover.a * _BlendAmount * _EdgeSharpness, 0.0, 1.0);
    vec2 bent = (texture(_BumpMap, texturePoint).rg - 0.5) * _Distortion * cover.a;
    vec4 behind = texture(_MainTex, texturePoint + bent);
    vec3 over = mix(cover.rgb, behind.rgb * (cover.rgb * 0.6 + 0.5), _SeeThroughness);
    return vec4(mix(behind.rgb, over, cover.a), behind.a);
}
vec4 blend()
{
    vec4 cover = texture(_BlendTex, texturePoint);
    cover.rgb /= max(cover.a, 0.004);
    return cover;
}
