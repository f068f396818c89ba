@shader Hidden/SSAA
@on screen
@pass
void main()
{
    vec2 s = sourceSize.xy;
    float up = brightness(texture(_MainTex, texturePoint + vec2(0.0, s.y)).rgb);
    float down = brightness(texture(_MainTex, texturePoint - vec2(0.0, s.y)).rgb);
    float right = brightness(texture(_MainTex, texturePoint + vec2(s.x, 0.0)).rgb);
    float left = brightness(texture(_MainTex, texturePoint - vec2(s.x, 0.0)).rgb);
    vec2 across = vec2(up - down, left - right);
    float edge = length(across);
    vec4 seen = texture(_MainTex, texturePoint);
    if (edge < 0.0625)
    {
        pixel = seen;
        return;
    }
    vec2 along = across / edge * s;
    pixel = (seen + texture(_MainTex, texturePoint + along * 0.5) * 0.9 + texture(_MainTex, texturePoint - along * 0.5) * 0.9
        + texture(_MainTex, texturePoint + along) * 0.75 + texture(_MainTex, texturePoint - along) * 0.75) / 4.3;
}
