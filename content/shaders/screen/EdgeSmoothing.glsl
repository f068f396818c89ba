@shader Hidden/FXAA III (Console)
@on screen
uniform float _EdgeThresholdMin;
uniform float _EdgeThreshold;
uniform float _EdgeSharpness;
@pass
void main()
{
    vec2 s = sourceSize.xy;
    vec4 seen = texture(_MainTex, texturePoint);
    float own = brightness(seen.rgb);
    float a = brightness(texture(_MainTex, texturePoint + vec2(-s.x, s.y) * 0.5).rgb);
    float b = brightness(texture(_MainTex, texturePoint + s * 0.5).rgb);
    float c = brightness(texture(_MainTex, texturePoint - s * 0.5).rgb);
    float d = brightness(texture(_MainTex, texturePoint + vec2(s.x, -s.y) * 0.5).rgb);
    float low = min(min(a, b), min(c, d));
    float high = max(max(a, b), max(c, d));
    if (max(high, own) - min(low, own) < max(_EdgeThresholdMin, high * _EdgeThreshold))
    {
        pixel = seen;
        return;
    }
    vec2 along = vec2(c + d - a - b, a + c - b - d);
    along /= max(length(along), 1e-4);
    vec2 far = clamp(along / (min(abs(along.x), abs(along.y)) * _EdgeSharpness + 1e-4), -2.0, 2.0) * s;
    vec4 near = (texture(_MainTex, texturePoint - along * s * 0.5) + texture(_MainTex, texturePoint + along * s * 0.5)) * 0.5;
    vec4 wide = near * 0.5 + (texture(_MainTex, texturePoint - far) + texture(_MainTex, texturePoint + far)) * 0.25;
    float light = brightness(wide.rgb);
    pixel = light < low || light > high ? near : wide;
}
