namespace Game;

/// <summary>Music, sounds of the interface and of the world.</summary>
public partial class SoundManager
{
    public static SoundManager Instance { get; private set; }

    public static void CreateInstance() => Instance ??= new SoundManager();

    public void PlayBGMByID(int templateId)
    {
    }

    public static void PlayUI(int templateId, bool loop)
    {
    }

    public static void PlayUI(SceneObject goWidget)
    {
    }

    public static void TurnOnOff2Player(bool isOn)
    {
    }
}
