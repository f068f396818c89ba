@shader Hidden/MobileBlurBlurry
@on screen
uniform float _Amount; // pixels between the rings
uniform vec4 _ScreenResolution;
@pass
void main()
{
    vec2 step = _Amount / _ScreenResolution.xy;
    vec4 sum = texture(_MainTex, texturePoint) * 2.0;
    for (int i = 0; i < 6; i++)
    {
        float angle = float(i) * 1.0472;
        vec2 o = vec2(cos(angle), sin(angle)) * step;
        sum += texture(_MainTex, texturePoint + o) + texture(_MainTex, texturePoint + vec2(o.y, -o.x) * 2.2);
    }
    pixel = sum / 14.0;
}
