@shader OutLine/Depth
@on figure
uniform vec4 cameraClip;
@pass solid
void main()
{
    pixel = vec4(cameraClip.w / gl_FragCoord.w);
}
