@shader Kvx(Mobile)/Character/Freeze
@on figure
@set _Color=1,1,1,1 _TintColor=0.62,0.82,0.95,1 _RimColor=0.9,0.98,1,1 _RimPower=2 _RimBrightnessRatio=1
uniform vec4 _TintColor;
uniform vec4 _RimColor;
uniform float _RimPower;
uniform float _RimBrightnessRatio;
@pass solid
void main()
{
    float grain = noise(seen * 14.0) * 0.5 + noise(seen * 37.0) * 0.5;
    vec3 ice = lit(_TintColor.rgb * (0.75 + 0.4 * grain));
    float edge = pow(rim(), _RimPower) * _RimBrightnessRatio;
    pixel = vec4(ice + _RimColor.rgb * (edge + step(0.78, grain) * 0.25), 1.0);
}
