@shader Hidden/Desaturate
@on screen
uniform float _Amount;
@pass
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    pixel = vec4(mix(seen.rgb, vec3(brightness(seen.rgb)), _Amount), seen.a);
}
