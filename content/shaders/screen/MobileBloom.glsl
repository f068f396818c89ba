@shader Hidden/MobileBloom
@on screen
uniform sampler2D _Bloom;
uniform vec4 _ColorMix;
uniform vec4 _Parameter; // share of the tint, -, -, from which brightness on
// What is bright already stays short of white, so that the fight is seen through the flash.
vec3 brightened(vec3 c, vec3 light)
{
    return c + clamp(light, 0.0, 1.0) * (1.0 - c);
}
@pass 0
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    pixel = vec4(brightened(seen.rgb, texture(_Bloom, texturePoint).rgb), seen.a);
}
@pass 1
void main()
{
    pixel = vec4(max(around(texturePoint, 1.0).rgb - _Parameter.w, 0.0), 1.0);
}
@pass 2
void main()
{
    pixel = around(texturePoint, 1.5);
}
@pass 3
void main()
{
    pixel = around(texturePoint, 2.5);
}
@pass 4
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    vec3 light = texture(_Bloom, texturePoint).rgb;
    pixel = vec4(brightened(seen.rgb, mix(light, brightness(light) * _ColorMix.rgb, _Parameter.x)), seen.a);
}
@pass 5
void main()
{
    vec3 seen = around(texturePoint, 1.0).rgb;
    pixel = vec4(max(seen - _Parameter.w, 0.0) * 0.6 + 0.05, 1.0);
}
