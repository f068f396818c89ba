@shader Kvx(Mobile)/Character/RimLight
@on figure
@set queue=2050 _TintColor=1,0.8,0.3,1
uniform vec4 _TintColor;
@pass additive behind
void main()
{
    float edge = rim();
    pixel = vec4(_TintColor.rgb * edge * edge * _TintColor.a, 0.0);
}
