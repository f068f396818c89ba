@shader OutLine/Mix
@on screen
uniform sampler2D _OcclusionTex;
uniform sampler2D _StretchTex;
uniform vec4 _OutLineColor;
@pass
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    float line = clamp(texture(_StretchTex, texturePoint).r - texture(_OcclusionTex, texturePoint).r, 0.0, 1.0);
    pixel = vec4(mix(seen.rgb, _OutLineColor.rgb, line * _OutLineColor.a), seen.a);
}
