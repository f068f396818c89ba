@shader Kvx(Mobile)/Character/Dissolve
@on figure
@set _Color=1,1,1,1 _StartAmount=0.1 _DissColor=1,1,1,1 _ColorAnimate=1,1,1,1 _HideY=100000
uniform float _Amount;      // 1: nothing is left
uniform float _StartAmount; // width of the burning edge
uniform vec4 _DissColor;
uniform float _HideY;       // above this height nothing shows
uniform vec4 _ColorAnimate;
@pass solid
void main()
{
    float left = noise(seen * 9.0) * 0.7 + noise(seen * 23.0) * 0.3 - _Amount;
    if (left < 0.0 || seen.y > _HideY)
    {
        discard;
    }
    float edge = (1.0 - clamp(left / max(_StartAmount, 0.001), 0.0, 1.0)) * step(0.001, _Amount);
    pixel = vec4(mix(body(), _DissColor.rgb * _ColorAnimate.rgb * (0.6 + edge), edge), 1.0);
}
