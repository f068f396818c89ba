@shader Hidden/FastBloom
@on screen
uniform sampler2D _Bloom;
uniform vec4 _Parameter; // how far the light spreads, -, from which brightness on, how strong
vec4 spread(vec2 direction)
{
    vec2 s = direction * sourceSize.xy * (1.0 + _Parameter.x);
    return texture(_MainTex, texturePoint) * 0.324
        + (texture(_MainTex, texturePoint + s) + texture(_MainTex, texturePoint - s)) * 0.232
        + (texture(_MainTex, texturePoint + s * 2.0) + texture(_MainTex, texturePoint - s * 2.0)) * 0.0855
        + (texture(_MainTex, texturePoint + s * 3.0) + texture(_MainTex, texturePoint - s * 3.0)) * 0.0205;
}
vec4 spreadFast(vec2 direction)
{
    vec2 s = direction * sourceSize.xy * (1.5 + _Parameter.x);
    return texture(_MainTex, texturePoint) * 0.4 + (texture(_MainTex, texturePoint + s) + texture(_MainTex, texturePoint - s)) * 0.3;
}
@pass 0
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    pixel = vec4(seen.rgb + texture(_Bloom, texturePoint).rgb * (1.0 - seen.rgb), seen.a);
}
@pass 1
void main()
{
    pixel = vec4(max(around(texturePoint, 1.0).rgb - _Parameter.z, 0.0) * _Parameter.w, 1.0);
}
@pass 2
void main()
{
    pixel = spread(vec2(0.0, 1.0));
}
@pass 3
void main()
{
    pixel = spread(vec2(1.0, 0.0));
}
@pass 4
void main()
{
    pixel = spreadFast(vec2(0.0, 1.0));
}
@pass 5
void main()
{
    pixel = spreadFast(vec2(1.0, 0.0));
}
