@shader Hidden/MobileGray
@on screen
@pass
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    pixel = vec4(vec3(brightness(seen.rgb) * 0.9), seen.a);
}
