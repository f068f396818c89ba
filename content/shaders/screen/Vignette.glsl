@shader Hidden/Vignette
@also Hidden/VignetteOfRT
@on screen
uniform float _Radius;   // the larger, the nearer to the corners the dark begins
uniform float _Darkness; // of the corners
@pass
void main()
{
    vec4 seen = texture(_MainTex, texturePoint);
    vec2 edge = texturePoint * (1.0 - texturePoint);
    float open = clamp(pow(edge.x * edge.y * 16.0, 2.0 / max(_Radius, 0.1)) , 0.0, 1.0);
    pixel = vec4(seen.rgb * mix(1.0 - _Darkness, 1.0, open), seen.a);
}
