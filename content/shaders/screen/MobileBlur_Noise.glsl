@shader Hidden/MobileBlur_Noise
@on screen
uniform float _TimeX;
uniform float _Level;    // samples
uniform vec4 _Distance;  // pixels
uniform vec4 _ScreenResolution;
float noise(vec2 p)
{
    return fract(sin(dot(p, vec2(12.9898, 78.233))) * 43758.5453);
}
@pass
void main()
{
    int count = int(clamp(_Level, 1.0, 32.0));
    vec2 reach = _Distance.xy / _ScreenResolution.xy;
    vec4 sum = vec4(0.0);
    for (int i = 0; i < count; i++)
    {
        float n = noise(texturePoint + float(i) * 0.13 + fract(_TimeX));
        sum += texture(_MainTex, texturePoint + reach * (n - 0.5));
    }
    pixel = sum / float(count);
}
