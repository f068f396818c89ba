namespace Game;

/// <summary>Where the fire of the guild's field burns. It goes with the scene.</summary>
public class GuildBonfire : Behaviour
{
    private const int Fire = 792001;

    protected override void Start() => FXManager.Instance.PlayFX(Fire, null, Transform.Position, Transform.Rotation);
}
