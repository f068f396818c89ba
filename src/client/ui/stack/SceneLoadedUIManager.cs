namespace Game;

/// <summary>Brings the right view back after a scene load.</summary>
public partial class SceneLoadedUIManager
{
    public static readonly SceneLoadedUIManager Instance = new();

    public void Init()
    {
    }
}
