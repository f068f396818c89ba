@shader Hidden/BlurPassesForDOF
@on screen
uniform vec4 offsets; // shares of the picture
uniform sampler2D _TapLow;
uniform sampler2D _TapMedium;
@pass 0
void main()
{
    // What is sharp doesn't run into what is blurred.
    vec4 own = texture(_MainTex, texturePoint);
    vec4 sum = own * 2.0;
    float weight = 2.0;
    for (int i = 1; i <= 3; i++)
    {
        vec4 a = texture(_MainTex, texturePoint + offsets.xy * float(i));
        vec4 b = texture(_MainTex, texturePoint - offsets.xy * float(i));
        float share = 1.0 - float(i) * 0.22;
        sum += (a * a.a + b * b.a) * share;
        weight += (a.a + b.a) * share;
    }
    pixel = vec4(sum.rgb / weight, own.a);
}
@pass 1
void main()
{
    vec4 sum = texture(_MainTex, texturePoint) * 2.0;
    for (int i = 1; i <= 3; i++)
    {
        sum += (texture(_MainTex, texturePoint + offsets.xy * float(i)) + texture(_MainTex, texturePoint - offsets.xy * float(i))) * (1.0 - float(i) * 0.22);
    }
    pixel = sum / 5.36;
}
@pass 2
void main()
{
    vec4 medium = texture(_TapMedium, texturePoint);
    vec4 low = texture(_TapLow, texturePoint);
    pixel = mix(medium, low, max(medium.a, low.a));
}
