@shader Hidden/HeatDistortion
@on screen
uniform sampler2D _OffsetTex;
uniform float _Speed;
uniform float _Range; // the larger, the less
@pass
void main()
{
    vec2 drift = vec2(0.3, 1.0) * _Time.x * _Speed * 0.1;
    vec2 bent = texture(_OffsetTex, mirrored(texturePoint * vec2(1.6, 0.9) - drift)).rg - 0.5;
    pixel = texture(_MainTex, clamp(texturePoint + bent / max(_Range, 1.0), 0.0, 1.0));
}
