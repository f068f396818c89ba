using GameData;

namespace Game;

/// <summary>A row of the sound table with its clip; without one it is silent.</summary>
public class AudioAssetData
{
    public int assetID;
    public AudioClip? audio;
    public float volumeScale;

    /// <summary>Plays on top of what its source plays already.</summary>
    public bool isAdditional;
}

public class AudioRequest
{
    public AudioPlayer iPlayer;
    public AudioAssetData iCache;
}

/// <summary>The clips of the current scene by their id in the sound table, and the sounds of actors that wait for their frame.</summary>
public static class AudioAssetPool
{
    private const int AdditionalMode = 1;

    private static readonly Dictionary<int, AudioAssetData> mAudioClipCache = new();

    /// <summary>One entry for each load, since each owes a release.</summary>
    private static readonly List<string> mAudioClipPaths = new();

    private static readonly Queue<AudioRequest> mSEQueue = new();

    /// <summary>Reports whether there is something to play; a clip that could not be loaded counts, and is silent.</summary>
    public static void LoadAudioAsset(int templateId, Action<bool> finish_callback)
    {
        if (mAudioClipCache.ContainsKey(templateId))
        {
            finish_callback?.Invoke(true);
            return;
        }
        var row = DataReader<Audio>.Get(templateId);
        var path = GetPath(row, templateId);
        if (row is null || string.IsNullOrEmpty(path))
        {
            finish_callback?.Invoke(false);
            return;
        }
        AssetManager.AssetOfNoPool.LoadAsset(path, typeof(AudioClip), asset =>
        {
            Keep(row, path, asset);
            finish_callback?.Invoke(true);
        });
    }

    public static AudioAssetData? GetAudioAssetNow(int templateId)
    {
        if (mAudioClipCache.TryGetValue(templateId, out var known))
        {
            return known;
        }
        var row = DataReader<Audio>.Get(templateId);
        var path = GetPath(row, templateId);
        return row is null || string.IsNullOrEmpty(path) ? null : Keep(row, path, AssetManager.AssetOfNoPool.LoadAssetNow(path, typeof(AudioClip)));
    }

    public static string? GetPath(Audio? dataAudio, int templateId)
    {
        if (dataAudio == null)
        {
            Log.Error("Audio表找不到, Id = " + templateId);
        }
        return dataAudio?.path.Trim();
    }

    public static AudioAssetData PushToPool(int iAssetID, AudioClip? iClip, bool iAdd, float iVolumeScale) =>
        mAudioClipCache[iAssetID] = new AudioAssetData { assetID = iAssetID, audio = iClip, isAdditional = iAdd, volumeScale = iVolumeScale };

    public static void EnqueueAudioRequest(AudioPlayer apTarget, AudioAssetData aad)
    {
        lock (mSEQueue)
        {
            mSEQueue.Enqueue(new AudioRequest { iPlayer = apTarget, iCache = aad });
        }
    }

    public static AudioRequest? DequeueAudioRequest()
    {
        lock (mSEQueue)
        {
            return mSEQueue.TryDequeue(out var request) ? request : null;
        }
    }

    /// <summary>At the end of a scene; music that plays on keeps its clip.</summary>
    public static void ClearAll()
    {
        mAudioClipPaths.ForEach(static path => AssetLoader.UnloadAsset(path, null));
        mAudioClipPaths.Clear();
        mAudioClipCache.Clear();
        lock (mSEQueue)
        {
            mSEQueue.Clear();
        }
    }

    private static AudioAssetData Keep(Audio row, string path, EngineObject? asset)
    {
        mAudioClipPaths.Add(path);
        return PushToPool(row.id, asset as AudioClip, row.mode == AdditionalMode, row.volumeSize);
    }
}
