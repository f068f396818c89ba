@shader Hidden/Vortex
@on screen
uniform vec4 _CenterRadius;
uniform float _Angle; // radians
@pass
void main()
{
    vec2 place = texturePoint - _CenterRadius.xy;
    float t = min(1.0, length(place / _CenterRadius.zw));
    float turn = _Angle * (1.0 - t) * (1.0 - t);
    vec2 turned = vec2(cos(turn) * place.x - sin(turn) * place.y, sin(turn) * place.x + cos(turn) * place.y);
    pixel = texture(_MainTex, turned + _CenterRadius.xy);
}
