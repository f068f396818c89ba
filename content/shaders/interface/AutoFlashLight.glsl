@shader Kvx(Mobile)/UI/AutoFlashLight
@on interface
@set queue=3000 _Color=1,1,1,1
uniform float _BeginTime;
uniform float _Interval; // seconds between two flashes
uniform float _TimeOnce; // seconds that one takes
@pass alpha
void main()
{
    vec4 surface = texture(_MainTex, texturePoint) * tint;
    float passed = mod(_Time.y - _BeginTime, max(_Interval, _TimeOnce)) / max(_TimeOnce, 0.01);
    // Counted on the screen, for many images share a texture: everything within 400 pixels is passed once.
    float along = fract((gl_FragCoord.x + gl_FragCoord.y * 0.4) / 400.0);
    float light = smoothstep(0.08, 0.0, abs(along - passed)) * step(passed, 1.0);
    pixel = surface + vec4(vec3(0.7 * surface.a * light), 0.0);
}
