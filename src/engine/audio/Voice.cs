using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>One playing of a clip. Its own clock tells where it is; the device, where there is one, sounds along.</summary>
internal sealed class Voice(AudioClip clip, float scale, bool loops) : IDisposable
{
    /// <summary>Longer clips, and those that repeat, are unpacked while they play.</summary>
    private const float LongestSound = 8;

    /// <summary>Seconds that the device may be behind the clock: to stop it earlier would cut the end off.</summary>
    private const float LatestEnd = 0.5f;

    private Sound sound;
    private Music stream;
    private GCHandle file;
    private float pitch = 1;

    public AudioClip Clip => clip;

    public float Time { get; private set; }

    public float Volume { get; private set; }

    public bool IsPaused { get; private set; }

    private bool HasSound => sound.FrameCount > 0;

    private bool HasStream => file.IsAllocated;

    public void Start()
    {
        if (!AudioDevice.IsReady)
        {
            return;
        }
        if (loops || clip.Length > LongestSound)
        {
            StartStream();
            return;
        }
        sound = AudioDevice.Open(clip);
        if (HasSound)
        {
            Raylib.PlaySound(sound);
        }
    }

    /// <param name="side">From -1, left, to 1, right.</param>
    public void Tune(float volume, float newPitch, float side)
    {
        (Volume, pitch) = (volume * scale, newPitch);
        var heard = MathF.Max(MathF.Abs(newPitch), 0.01f);
        var pan = 0.5f - side * 0.4f;
        if (HasSound)
        {
            Raylib.SetSoundVolume(sound, Volume);
            Raylib.SetSoundPitch(sound, heard);
            Raylib.SetSoundPan(sound, pan);
        }
        if (HasStream)
        {
            Raylib.SetMusicVolume(stream, Volume);
            Raylib.SetMusicPitch(stream, heard);
            Raylib.SetMusicPan(stream, pan);
        }
    }

    /// <summary>False once the clip is over.</summary>
    public bool Step(float seconds, bool repeats)
    {
        if (IsPaused)
        {
            return true;
        }
        if (HasStream)
        {
            stream.Looping = repeats;
            Raylib.UpdateMusicStream(stream);
        }
        Time += seconds * MathF.Abs(pitch);
        if (Time < clip.Length)
        {
            return true;
        }
        if (!repeats)
        {
            return HasSound && Time < clip.Length + LatestEnd && Raylib.IsSoundPlaying(sound);
        }
        Time %= clip.Length;
        if (HasSound)
        {
            Raylib.PlaySound(sound);
        }
        return true;
    }

    public void Pause()
    {
        IsPaused = true;
        if (HasSound)
        {
            Raylib.PauseSound(sound);
        }
        if (HasStream)
        {
            Raylib.PauseMusicStream(stream);
        }
    }

    public void Resume()
    {
        IsPaused = false;
        if (HasSound)
        {
            Raylib.ResumeSound(sound);
        }
        if (HasStream)
        {
            Raylib.ResumeMusicStream(stream);
        }
    }

    public void Dispose()
    {
        if (!AudioDevice.IsReady)
        {
            return;
        }
        if (HasSound)
        {
            Raylib.StopSound(sound);
            Raylib.UnloadSoundAlias(sound);
            sound = default;
        }
        if (HasStream)
        {
            Raylib.UnloadMusicStream(stream);
            file.Free();
        }
    }

    private unsafe void StartStream()
    {
        file = GCHandle.Alloc(clip.File, GCHandleType.Pinned);
        fixed (byte* type = clip.IsOgg ? ".ogg\0"u8 : ".wav\0"u8)
        {
            stream = Raylib.LoadMusicStreamFromMemory((sbyte*)type, (byte*)file.AddrOfPinnedObject(), clip.File.Length);
        }
        if (!Raylib.IsMusicValid(stream))
        {
            file.Free();
            Log.Error($"the sound '{clip.Name}' can't be played");
            return;
        }
        Raylib.PlayMusicStream(stream);
    }
}
