@shader Hidden/FastBloom
@on screen
uniform sampler2D _Bloom;
uniform vec4 _Parameter; // how far the light spreads, -, from which brightness on, how strong
// Between two pixels the device mixes them: five looks are worth nine.
vec4 spread(vec2 direction)
{
    vec2 s = direction * sourceSize.xy * (1.0 + _Parameter.x);
    return texture(_MainTex, texturePoint) * 0.227
        + (texture(_MainTex, texturePoint + s * 1.385) + texture(_MainTex, texturePoint - s * 1.385)) * 0.3165
        + (texture(_MainTex, texturePoint + s * 3.231) + texture(_MainTex, texturePoint - s * 3.231)) * 0.07;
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
