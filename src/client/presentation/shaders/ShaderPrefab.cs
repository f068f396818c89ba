namespace Game;

/// <summary>Holds one shader of the content.</summary>
public class ShaderPrefab : Behaviour
{
    public Shader? shader;
}
