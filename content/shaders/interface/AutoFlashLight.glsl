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
    float line = passed * 1.6 - 0.3 - (texturePoint.x + texturePoint.y * 0.3);
    pixel = surface + vec4(vec3(0.7 * surface.a * smoothstep(0.12, 0.0, abs(line)) * step(passed, 1.0)), 0.0);
}
