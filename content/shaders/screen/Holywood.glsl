@shader Hidden/Holywood
@also Hidden/HolywoodOfRT
@on screen
uniform mat4 _MtxColor;
uniform float _LumThreshold;
@pass
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    vec3 graded = (vec4(seen.rgb, 0.0) * _MtxColor).rgb;
    float light = smoothstep(_LumThreshold * 0.5, _LumThreshold * 2.5, brightness(seen.rgb));
    pixel = vec4(mix(graded * vec3(0.78, 0.88, 1.08), graded * vec3(1.06, 1.0, 0.95), light), seen.a);
}
