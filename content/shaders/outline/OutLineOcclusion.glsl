@shader OutLine/Occlusion
@on screen
@pass
void main()
{
    pixel = vec4(step(texture(_MainTex, texturePoint).r, 0.999));
}
