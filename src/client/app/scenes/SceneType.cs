namespace Game;

/// <summary>What the player does in a scene.</summary>
public enum SceneType
{
    None = 0,
    City = 1,
    Battle = 2,
}
