@shader Hidden/Dof/DepthOfFieldHdr
@on screen
uniform sampler2D _CameraDepthTexture;
uniform sampler2D _FgOverlap;
uniform sampler2D _LowRez;
uniform vec4 _CurveParams; // -, size and strength of the focus, its distance
uniform vec4 _Offsets;
float blurOf(float distance)
{
    float away = abs(distance - _CurveParams.w) / max(distance, 1e-4);
    return clamp((away - _CurveParams.y * 0.1) * _CurveParams.z, 0.0, 1.0);
}
// Places on a disc, in turns of the golden angle; only what is blurred itself gives light away.
vec4 disc(int count)
{
    vec4 own = texture(_MainTex, texturePoint);
    vec3 sum = own.rgb;
    float weight = 1.0;
    float reach = _Offsets.y * own.a;
    for (int i = 1; i <= count; i++)
    {
        float angle = float(i) * 2.39996;
        vec4 seen = texture(_MainTex, texturePoint + vec2(cos(angle), sin(angle)) * sqrt(float(i) / float(count)) * reach * sourceSize.xy);
        sum += seen.rgb * seen.a;
        weight += seen.a;
    }
    return vec4(sum / weight, own.a);
}
vec4 compose()
{
    vec4 sharp = texture(_MainTex, texturePoint);
    return vec4(mix(sharp.rgb, texture(_LowRez, texturePoint).rgb, smoothstep(0.02, 0.35, sharp.a)), 1.0);
}
@pass 0
void main()
{
    pixel = vec4(texture(_MainTex, texturePoint).rgb, blurOf(texture(_CameraDepthTexture, texturePoint).r));
}
@pass 2
void main()
{
    vec2 s = _Offsets.xy * sourceSize.xy;
    pixel = (texture(_MainTex, texturePoint) * 2.0 + texture(_MainTex, texturePoint + s) + texture(_MainTex, texturePoint - s)) * 0.25;
}
@pass 4
void main()
{
    float distance = texture(_CameraDepthTexture, texturePoint).r;
    pixel = vec4(distance < _CurveParams.w ? blurOf(distance) : 0.0);
}
@pass 6
void main()
{
    pixel = around(texturePoint, 1.0);
}
@pass 11
void main()
{
    pixel = disc(12);
}
@pass 12 18
void main()
{
    pixel = compose();
}
@pass 13
void main()
{
    float near = texture(_FgOverlap, texturePoint).a;
    pixel = vec4(texture(_MainTex, texturePoint).rgb, max(near, blurOf(texture(_CameraDepthTexture, texturePoint).r)));
}
@pass 16
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    pixel = vec4(mix(vec3(brightness(seen.rgb)), vec3(1.0, 0.3, 0.2), seen.a), 1.0);
}
@pass 17
void main()
{
    pixel = disc(28);
}
