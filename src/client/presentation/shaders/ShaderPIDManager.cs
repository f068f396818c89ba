namespace Game;

/// <summary>The numbers of shader properties that change while the game runs.</summary>
public static partial class ShaderPIDManager
{
    public static readonly int _HueShift = Shader.PropertyToId("_HueShift");
    public static readonly int _Sat = Shader.PropertyToId("_Sat");
    public static readonly int _Val = Shader.PropertyToId("_Val");
}
