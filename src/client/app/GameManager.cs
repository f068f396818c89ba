namespace Game;

/// <summary>The start-up object: the first of the game's code to run, and there until the process ends.</summary>
public partial class GameManager : Behaviour
{
    public static GameManager Instance;

    protected override void Awake() => Instance = this;
}
