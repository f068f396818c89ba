@shader Kvx(Mobile)/Character/Hologram
@on figure
@set _Color=1,1,1,1 queue=3000
uniform float _RimPower;
uniform float _DiffuseAmount;
uniform float _ClipPower; // lines a metre
@pass alpha solid closed
void main()
{
    float line = 0.55 + 0.45 * step(0.4, fract(seen.y * _ClipPower * 0.4 + _Time.y));
    float edge = pow(rim(), 1.0 + _RimPower);
    vec3 light = vec3(0.25, 0.7, 1.0) * (0.35 + edge * 1.4) + body() * _DiffuseAmount;
    float strength = clamp((0.45 + edge * 0.5) * line, 0.0, 1.0);
    pixel = vec4(light * strength, strength);
}
