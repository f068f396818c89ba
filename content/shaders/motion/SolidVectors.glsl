@shader Hidden/Motion/SolidVectorsMobile
@on moving
@pass solid closed
void main()
{
    vec2 way = now.xy / now.w - before.xy / max(before.w, 1e-4);
    pixel = vec4(clamp(way * 4.0 + 0.5, 0.0, 1.0), 0.5, 1.0);
}
