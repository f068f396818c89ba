@shader Hidden/Motion/Debug
@on screen
@pass
void main()
{
    pixel = vec4(texture(_MainTex, texturePoint).rgb, 1.0);
}
