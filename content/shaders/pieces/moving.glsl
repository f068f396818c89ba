@vertex
uniform mat4 _PreviousToClip; // from where the object is now to where it was seen in the last picture
out vec4 now;
out vec4 before;
void main()
{
    vec4 world;
    vec3 facing;
    place(world, facing);
    now = viewProjection * world;
    before = _PreviousToClip * world;
    gl_Position = now;
}
@fragment
in vec4 now;
in vec4 before;
out vec4 pixel;
