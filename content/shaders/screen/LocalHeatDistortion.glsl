@shader Hidden/LocalHeatDistortion
@on screen
uniform sampler2D _ClipTex; // where it is hot
uniform sampler2D _OffsetTex;
uniform float _Speed;
uniform float _Range;
uniform float _OffsetPixel;
@pass
void main()
{
    float hot = texture(_ClipTex, texturePoint).a;
    vec2 drift = vec2(0.2, 1.0) * _Time.x * _Speed;
    vec2 bent = texture(_OffsetTex, mirrored(texturePoint * _Range * 0.08 - drift)).rg - 0.5;
    pixel = texture(_MainTex, clamp(texturePoint + bent * _OffsetPixel * hot, 0.0, 1.0));
}
