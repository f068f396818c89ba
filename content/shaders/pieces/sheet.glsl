@vertex
uniform float _SizeX; // columns and rows of the sheet, and which picture shows
uniform float _SizeY;
uniform float _IndexX;
uniform float _IndexY;
out vec2 texturePoint;
out vec4 tint;
void main()
{
    vec4 world;
    vec3 facing;
    place(world, facing);
    gl_Position = viewProjection * world;
    texturePoint = (uv + vec2(_IndexX, _IndexY)) / vec2(_SizeX, _SizeY);
    tint = color;
}
@fragment
uniform sampler2D _MainTex;
uniform vec4 _Color;
uniform float _Core;
uniform float _Cover;
in vec2 texturePoint;
in vec4 tint;
out vec4 pixel;
// As other parts of effects: the picture gives the shape, the part its colour, and what is thick turns white.
vec4 light()
{
    float shape = texture(_MainTex, texturePoint).a;
    float strength = shape * tint.a * _Color.a;
    return vec4(mix(tint.rgb * _Color.rgb, vec3(1.0), smoothstep(1.0 - _Core, 1.05, shape)) * strength, strength);
}
