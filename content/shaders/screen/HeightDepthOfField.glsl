@shader Hidden/HeightDepthOfField
@on screen
uniform sampler2D _CameraDepthTexture;
uniform sampler2D _TapLowBackground;
uniform sampler2D _TapLowForeground;
uniform sampler2D _TapMedium;
uniform mat4 _FrustumCornersWS; // rays to the far corners: upper left, upper right, lower right, lower left
uniform vec4 _CameraWS;
uniform vec4 _ObjectFocusParameter; // focus height below the eye, 1 / smoothness, -, least distance
uniform float _ForegroundBlurExtrude;
vec3 seenPlace()
{
    vec3 up = mix(_FrustumCornersWS[0].xyz, _FrustumCornersWS[1].xyz, texturePoint.x);
    vec3 down = mix(_FrustumCornersWS[3].xyz, _FrustumCornersWS[2].xyz, texturePoint.x);
    return _CameraWS.xyz + mix(down, up, texturePoint.y) * texture(_CameraDepthTexture, texturePoint).r;
}
vec4 blurred(sampler2D low, float amount)
{
    vec4 sharp = texture(_MainTex, texturePoint);
    vec3 soft = mix(texture(_TapMedium, texturePoint).rgb, texture(low, texturePoint).rgb, clamp(amount * 2.0 - 0.5, 0.0, 1.0));
    return vec4(mix(sharp.rgb, soft, clamp(amount * 1.6, 0.0, 1.0)), 1.0);
}
@pass 0
void main()
{
    pixel = blurred(_TapLowBackground, texture(_MainTex, texturePoint).a);
}
@pass 1 2
void main()
{
    pixel = vec4(vec3(texture(_MainTex, texturePoint).a), 1.0);
}
@pass 3
void main()
{
    // How far a place is from the one in focus, on the ground below the eye.
    vec3 place = seenPlace();
    float away = distance(place, vec3(_CameraWS.x, 0.0, _CameraWS.z)) / max(-_ObjectFocusParameter.x, 1.0);
    pixel = vec4(texture(_MainTex, texturePoint).rgb, clamp((away - 2.0) * 0.12 * _ObjectFocusParameter.y - _ObjectFocusParameter.w, 0.0, 1.0));
}
@pass 4
void main()
{
    pixel = blurred(_TapLowForeground, texture(_MainTex, texturePoint).a);
}
@pass 5
void main()
{
    float near = 1.0 - texture(_CameraDepthTexture, texturePoint).r;
    pixel = vec4(texture(_MainTex, texturePoint).rgb, clamp(_ForegroundBlurExtrude * 0.35 * (0.6 + 0.4 * near), 0.0, 1.0));
}
@pass 6
void main()
{
    pixel = around(texturePoint, 1.0);
}
