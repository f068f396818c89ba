@shader Kvx(Mobile)/Character/DissolveOver
@on figure
@set queue=2050 _TintColor=1,0.5,0.15,1 _RimBrightnessRatio=1 _Amount=0.5 _StartAmount=0.1 _Illuminate=0.5
uniform vec4 _TintColor;
uniform float _RimBrightnessRatio;
uniform float _Amount; // 1: nothing of the cover is left
uniform float _StartAmount;
uniform float _Illuminate;
@pass alpha behind
void main()
{
    float left = noise(seen * 8.0 + vec3(0.0, -_Time.y, 0.0)) - _Amount;
    float cover = smoothstep(0.0, max(_StartAmount, 0.001), left);
    vec3 light = _TintColor.rgb * (_Illuminate + rim() * _RimBrightnessRatio);
    pixel = vec4(light * cover, cover * 0.7) * _TintColor.a;
}
