@shader Hidden/FrostImageBlend
@on lens
@set _BrokenText=0,0,0,0
uniform sampler2D _BrokenText;
@pass
void main()
{
    vec4 cracks = texture(_BrokenText, texturePoint);
    vec4 ice = lens(blend());
    pixel = vec4(ice.rgb * (1.0 - cracks.a) + cracks.rgb, ice.a);
}
