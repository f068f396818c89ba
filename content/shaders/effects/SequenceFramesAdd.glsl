@shader Kvx(Mobile)/FX/SequenceFramesAdd
@on sheet
@set queue=3100 _Color=1,1,1,1 _SizeX=1 _SizeY=1 _Core=0.3
@pass additive behind
void main()
{
    pixel = vec4(light().rgb, 0.0);
}
