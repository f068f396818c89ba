@shader Kvx(Mobile)/FX/SequenceFramesAlphaBlended
@on sheet
@set queue=3100 _Color=1,1,1,1 _SizeX=1 _SizeY=1 _Core=0.3 _Cover=0.9
@pass alpha behind
void main()
{
    vec4 seen = light();
    pixel = vec4(seen.rgb, seen.a * _Cover);
}
