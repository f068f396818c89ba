using GameData;

namespace Game;

/// <summary>
/// The game's sound: music, the interface, actors and NPCs, each on a source of its own. It hangs below the main camera
/// and is also the ear of the scene.
/// </summary>
public partial class SoundManager : Behaviour
{
    private const string NodeName = "AddListener";

    /// <summary>The package whose music plays on the phone's own media player; a build for that store sets it.</summary>
    private const string MediaPlayerPackage = "";

    private static SoundManager mInstance;

    private AudioListener mAudioListener;
    private AudioSource mBGMSource;
    private AudioSource mUISource;
    private AudioSource mNPCSource;
    private float minDistance;
    private float maxDistance;
    private bool mVoiceTalkOn = true;

    /// <summary>None while there is no main camera.</summary>
    public static SoundManager Instance => CreateInstance()!;

    public float MinDistance => minDistance;

    public float MaxDistance => maxDistance;

    /// <summary>Seconds over which actors change from one sound to the next.</summary>
    public float FadeOut { get; private set; }

    public float FadeIn { get; private set; }

    private static bool UsesMediaPlayer =>
        Application.Platform == Platform.Android && MediaPlayerPackage != "" && NativeCallManager.GetAndroidPackageName() == MediaPlayerPackage;

    public static void Init() => CreateInstance();

    public static SoundManager? CreateInstance()
    {
        if (!mInstance && CamerasMgr.CameraMain)
        {
            var node = new SceneObject(NodeName, typeof(AudioListener));
            node.Transform.SetParent(CamerasMgr.CameraMain.Transform, false);
            node.AddComponent<SoundManager>();
        }
        return mInstance ? mInstance : null;
    }

    public string? GetPath(Audio? dataAudio, int templateId) => AudioAssetPool.GetPath(dataAudio, templateId);

    /// <summary>The scene is heard from this place of the world.</summary>
    public void SetAddListenerPos(Vector3 pos)
    {
        if (CamerasMgr.CameraMain && CamerasMgr.CameraMain.Transform.Find(NodeName) is { } ear)
        {
            ear.Position = pos;
        }
    }

    /// <summary>The player's switch for music and voices.</summary>
    public void TurnOnOff2Music(bool isOn)
    {
        SystemConfig.IsMusicOn = isOn;
        SetBGMMute(!isOn, false);
        SetNPCMute(!isOn);
    }

    /// <summary>The player's switch for the interface and the actors.</summary>
    public void TurnOnOff2Sound(bool on)
    {
        SystemConfig.IsSoundOn = on;
        SetUIMute(!on);
        mIsPlayerSoundOn = on;
    }

    /// <summary>Off while a voice message is spoken or heard: everything else keeps silent.</summary>
    public void TurnOnOff2VoiceTalk(bool isOn)
    {
        mVoiceTalkOn = isOn;
        var isMute = !isOn || !SystemConfig.IsMusicOn;
        SetBGMMute(isMute, true);
        SetUIMute(isMute);
        SetNPCMute(isMute);
        SetPlayerMuteByVoice(!isOn);
    }

    protected override void Awake()
    {
        if (mInstance)
        {
            Destroy(SceneObject);
            return;
        }
        mInstance = this;
        KeepOnLoad(SceneObject);
        mBGMSource = SceneObject.AddComponent<AudioSource>();
        mBGMSource.Loop = true;
        mUISource = SceneObject.AddComponent<AudioSource>();
        mNPCSource = SceneObject.AddComponent<AudioSource>();
        mAudioListener = SceneObject.GetComponent<AudioListener>()!;
        bgmVolumeScale = currentBGVolum = GlobalNumbers.Get("audio_bgm_f");
        minDistance = GlobalNumbers.Get("soundFadeMinDistance");
        maxDistance = GlobalNumbers.Get("soundFadeMaxDistance");
        FadeIn = 0.1f;
        TurnOnOff2Music(SystemConfig.IsMusicOn);
        TurnOnOff2Sound(SystemConfig.IsMusicOn);
    }

    protected override void Update()
    {
        PlayPlayerDequeue();
        StepBGMFade();
        if (NPCIsGuideAudio && !mNPCSource.IsPlaying)
        {
            SetBGMFade(true);
            NPCIsGuideAudio = false;
        }
    }

    protected override void OnDestroy()
    {
        if (mAudioListener)
        {
            Destroy(mAudioListener.SceneObject);
        }
    }
}
