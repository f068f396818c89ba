using Raylib_cs;

namespace Engine;

/// <summary>The loudspeaker, opened with the first sound, and the clips that it has unpacked.</summary>
internal static class AudioDevice
{
    private static readonly Dictionary<AudioClip, Sound> Unpacked = [];

    private static bool isTried;

    public static bool IsReady
    {
        get
        {
            if (!isTried && EngineHost.HasWindow)
            {
                isTried = true;
                Open();
            }
            return isTried && Raylib.IsAudioDeviceReady();
        }
    }

    /// <summary>A playing of its own of the clip's sound; empty when the clip is broken.</summary>
    public static Sound Open(AudioClip clip)
    {
        if (!Unpacked.TryGetValue(clip, out var sound))
        {
            sound = Unpack(clip);
            Unpacked[clip] = sound;
        }
        return sound.FrameCount == 0 ? default : Raylib.LoadSoundAlias(sound);
    }

    /// <summary>The clip is gone.</summary>
    public static void Forget(AudioClip clip)
    {
        if (Unpacked.Remove(clip, out var sound) && sound.FrameCount > 0)
        {
            Raylib.UnloadSound(sound);
        }
    }

    public static void Close()
    {
        if (!isTried)
        {
            return;
        }
        isTried = false;
        if (!Raylib.IsAudioDeviceReady())
        {
            return;
        }
        foreach (var clip in Unpacked.Keys.ToArray())
        {
            Forget(clip);
        }
        Raylib.CloseAudioDevice();
    }

    private static void Open()
    {
        if (!HasLoudspeaker())
        {
            Log.Info("this machine has no loudspeaker: the game is silent");
            return;
        }
        Raylib.SetAudioStreamBufferSizeDefault(8192); // a slow frame must not tear the music
        Raylib.InitAudioDevice();
    }

    /// <summary>Asked beforehand, since Linux's sound library fills the console where there is none.</summary>
    private static bool HasLoudspeaker()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("PULSE_SERVER") is not null)
        {
            return true;
        }
        var session = Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "";
        return File.Exists(Path.Combine(session, "pulse", "native"))
            || (Directory.Exists("/dev/snd") && Directory.EnumerateFiles("/dev/snd", "pcm*p").Any());
    }

    private static unsafe Sound Unpack(AudioClip clip)
    {
        fixed (byte* type = clip.IsOgg ? ".ogg\0"u8 : ".wav\0"u8)
        fixed (byte* data = clip.File)
        {
            var wave = Raylib.LoadWaveFromMemory((sbyte*)type, data, clip.File.Length);
            if (!Raylib.IsWaveValid(wave))
            {
                Log.Error($"the sound '{clip.Name}' can't be played");
                return default;
            }
            var sound = Raylib.LoadSoundFromWave(wave);
            Raylib.UnloadWave(wave);
            return sound;
        }
    }
}
