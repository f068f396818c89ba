@shader Kvx(Mobile)/Character/Disintegrate
@on figure
@set _Color=1,1,1,1 _TileFactor=4
uniform sampler2D _NoiseTex;
uniform vec4 _DissolveColor;
uniform float _TileFactor;
uniform float _DisintegrateAmount; // 1: nothing is left
@pass solid
void main()
{
    float left = texture(_NoiseTex, fract(seen.xy * _TileFactor * 0.15 + seen.z * 0.11)).r * 0.98 + 0.01 - _DisintegrateAmount;
    if (left < 0.0)
    {
        discard;
    }
    float edge = (1.0 - smoothstep(0.0, 0.12, left)) * step(0.001, _DisintegrateAmount);
    vec3 glow = mix(vec3(0.45, 0.85, 1.0), _DissolveColor.rgb, _DissolveColor.a * 0.6);
    pixel = vec4(mix(body(), glow, edge), 1.0);
}
