using GameData;

namespace Game;

/// <summary>Music, sounds of the interface and of the world.</summary>
public partial class SoundManager : Behaviour
{
    /// <summary>Parts of the full volume in a second.</summary>
    private const float FadeSpeed = 1.2f;
    private const int ClickSound = 10033;

    private AudioSource music;
    private AudioSource sounds;
    private AudioClip nextMusic;
    private float musicVolume;

    public static SoundManager Instance { get; private set; }

    public static void Init() => CreateInstance();

    public static void CreateInstance()
    {
        if (Instance == null)
        {
            var node = new SceneObject("SoundManager");
            KeepOnLoad(node);
            Instance = node.AddComponent<SoundManager>();
        }
    }

    /// <summary>Fades over to a row of the sounds; the same music goes on.</summary>
    public void PlayBGMByID(int templateId)
    {
        if (Load(templateId, out var row) is { } clip)
        {
            (nextMusic, musicVolume) = (clip, row.volumeSize);
        }
    }

    public void StopBGM() => nextMusic = null;

    public static void PlayUI(int templateId, bool loop)
    {
        if (Instance != null && SystemConfig.IsMusicOn && Load(templateId, out var row) is { } clip)
        {
            Instance.sounds.PlayOneShot(clip, row.volumeSize);
        }
    }

    /// <summary>A button that has no sound of its own clicks.</summary>
    public static void PlayUI(SceneObject goWidget) => PlayUI(ClickSound, false);

    public static void TurnOnOff2Player(bool isOn)
    {
    }

    protected override void Awake()
    {
        music = SceneObject.AddComponent<AudioSource>();
        sounds = SceneObject.AddComponent<AudioSource>();
        (music.Loop, music.Volume) = (true, 0);
    }

    protected override void Update()
    {
        music.Mute = !SystemConfig.IsMusicOn;
        var isCurrent = ReferenceEquals(music.Clip, nextMusic);
        var target = isCurrent ? musicVolume : 0;
        if (music.Volume != target)
        {
            var step = FadeSpeed * FrameClock.UnscaledDeltaTime;
            music.Volume += Math.Clamp(target - music.Volume, -step, step);
        }
        if (!isCurrent && music.Volume <= 0)
        {
            music.Stop();
            music.Clip = nextMusic;
            if (nextMusic != null)
            {
                music.Play();
            }
        }
    }

    private static AudioClip Load(int templateId, out Audio row)
    {
        row = DataReader<Audio>.Get(templateId);
        return row == null ? null : AssetManager.LoadAssetNowWithPool(row.path) as AudioClip;
    }
}
