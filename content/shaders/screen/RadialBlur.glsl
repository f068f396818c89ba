@shader Hidden/RadialBlur
@on screen
uniform float _CenterX;
uniform float _CenterY;
uniform float _Strength; // share of the way to the centre
@pass
void main()
{
    vec2 way = (vec2(_CenterX, _CenterY) - texturePoint) * _Strength / 8.0;
    vec4 sum = vec4(0.0);
    for (int i = 0; i < 8; i++)
    {
        sum += texture(_MainTex, texturePoint + way * float(i));
    }
    pixel = sum / 8.0;
}
