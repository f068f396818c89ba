@shader Hidden/MobileBlurBlurry_Culling
@on screen
uniform sampler2D _CullingTex; // what stays sharp, on black
uniform float _Amount;
uniform vec4 _ScreenResolution;
float cover(vec2 p)
{
    return clamp(brightness(texture(_CullingTex, p).rgb) * 40.0, 0.0, 1.0);
}
@pass
void main()
{
    vec2 step = _Amount / _ScreenResolution.xy;
    vec4 sharp = texture(_MainTex, texturePoint);
    vec4 sum = sharp;
    float weight = 1.0;
    for (int i = 0; i < 8; i++)
    {
        float angle = float(i) * 0.7854;
        vec2 p = texturePoint + vec2(cos(angle), sin(angle)) * step * (1.0 + float(i % 2));
        float open = 1.0 - cover(p);
        sum += texture(_MainTex, p) * open;
        weight += open;
    }
    pixel = mix(sum / weight, sharp, cover(texturePoint));
}
