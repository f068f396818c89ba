namespace Engine;

/// <summary>The ear of the scene. The last one enabled hears.</summary>
public sealed class AudioListener : Behaviour
{
    private static readonly List<AudioListener> Hearing = [];

    public static AudioListener? Current => Hearing.Count == 0 ? null : Hearing[^1];

    protected override void OnEnable() => Hearing.Add(this);

    protected override void OnDisable() => Hearing.Remove(this);
}
