@shader Hidden/MobileBlurBlurry
@on screen
uniform float _Amount; // the larger, the wider
uniform vec4 _ScreenResolution;
@pass
void main()
{
    // Places on a disc, in turns of the golden angle, so that edges leave no echoes.
    vec2 reach = _Amount * 2.4 / _ScreenResolution.xy;
    vec4 sum = texture(_MainTex, texturePoint);
    for (int i = 1; i < 14; i++)
    {
        float angle = float(i) * 2.39996;
        sum += texture(_MainTex, texturePoint + vec2(cos(angle), sin(angle)) * sqrt(float(i) / 13.0) * reach);
    }
    pixel = sum / 14.0;
}
