namespace Game;

/// <summary>On cameras that only help to build a scene.</summary>
public class TurnOffCamera : Behaviour
{
    protected override void Awake() => SceneObject.SetActive(false);
}
