@vertex
uniform vec4 _Color;
out vec2 texturePoint;
out vec4 tint;
void main()
{
    gl_Position = viewProjection * (objectToWorld * vec4(position, 1.0));
    texturePoint = uv - vec2(step(8.0, uv.x) * 16.0, 0.0); // the mark of grey elements
    vec4 shade = color * _Color;
    tint = vec4(shade.rgb * shade.a, shade.a);
}
@fragment
uniform sampler2D _MainTex;
in vec2 texturePoint;
in vec4 tint;
out vec4 pixel;
