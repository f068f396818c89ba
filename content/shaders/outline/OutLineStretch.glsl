@shader OutLine/Stretch
@on screen
uniform vec4 _ScreenSize;
vec4 widest(vec2 direction)
{
    vec2 s = direction * _ScreenSize.xy;
    vec4 found = texture(_MainTex, texturePoint);
    for (int i = 1; i <= 3; i++)
    {
        found = max(found, max(texture(_MainTex, texturePoint + s * float(i)), texture(_MainTex, texturePoint - s * float(i))));
    }
    return found;
}
@pass 0
void main()
{
    pixel = widest(vec2(1.0, 0.0));
}
@pass 1
void main()
{
    pixel = widest(vec2(0.0, 1.0));
}
