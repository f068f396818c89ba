@vertex
out vec2 texturePoint;
void main()
{
    gl_Position = vec4(position, 1.0);
    texturePoint = uv;
}
@fragment
uniform sampler2D _MainTex;
uniform vec4 sourceSize; // a pixel's width and height, pixels across and up
in vec2 texturePoint;
out vec4 pixel;
float brightness(vec3 c)
{
    return dot(c, vec3(0.299, 0.587, 0.114));
}
// The mean of four places around one, this many pixels away.
vec4 around(vec2 p, float pixels)
{
    vec2 o = sourceSize.xy * pixels;
    return (texture(_MainTex, p - o) + texture(_MainTex, p + o) + texture(_MainTex, p + vec2(o.x, -o.y)) + texture(_MainTex, p + vec2(-o.x, o.y))) * 0.25;
}
// Inside the picture however far one goes, without a seam.
vec2 mirrored(vec2 p)
{
    return abs(fract(p * 0.5) * 2.0 - 1.0);
}
