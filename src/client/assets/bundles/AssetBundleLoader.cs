using System.Collections;
using System.Text.Json;

namespace Game;

/// <summary>
/// Turns resource names into loaded bundles and counts who uses each. Every load of a resource adds one reference
/// to its bundle and to all that this needs; every release takes one from each.
/// </summary>
public class AssetBundleLoader
{
    public const string AssetHeader = "Assets/";
    public const string ResourceHeader = "Assets/Resources/";

    private const string SceneFolder = "Scenes/";
    private const string BundleExtension = ".vbnd";
    private const string ManifestName = "AssetBundleManifest";

    /// <summary>How many bundles are read at the same time.</summary>
    public int maxConcurrencyNum = 10;

    /// <summary>Parts of the names of bundles that stay once they are loaded.</summary>
    private static readonly string[] KeptBundles = { "shader/shader", "camera.vbnd", "qmvo.vbnd", "buttonscale.vbnd" };

    private BundleManifest? m_manifest;
    private SingleLoader? m_coroutineQueue;
    private Dictionary<string, AssetBundleInfo>? m_assetName2abInfoMap;
    private readonly Dictionary<string, AssetBundle> m_alreadyLoaded = new();
    private bool m_startToRecord;
    private readonly List<string> m_resources = new();
    private Action<string>? LoadFailed;
    private int unloadABNum;
    private readonly Dictionary<string, List<string>> m_dependencies = new();
    private readonly Dictionary<string, int> m_loadedReferenceCount = new();
    private readonly XDict<string, List<string>> m_tracks = new();
    private LogFileWriter? FileRecord;
    private HashSet<string> ResNameSet;

    public static AssetBundleLoader Instance { get; internal set; } = new();

    /// <summary>Counts how often the content in use has changed.</summary>
    public static int Edition { get; private set; } = 1;

    /// <summary>Without its map nothing can be loaded.</summary>
    public bool HasMap => m_assetName2abInfoMap != null;

    public SingleLoader CoroutineQueue => m_coroutineQueue ??= new SingleLoader(routine => GameManager.Instance.StartRoutine(routine));

    /// <summary>While on, the names of requested resources are collected; switching it off writes them to "res.txt".</summary>
    public bool startToRecord
    {
        get => m_startToRecord;
        set
        {
            m_startToRecord = value;
            if (value)
            {
                m_resources.Clear();
                return;
            }
            m_resources.Sort(string.CompareOrdinal);
            File.WriteAllLines(PathSystem.DataPath + "/res.txt", m_resources);
        }
    }

    private static string RuntimeFolderName => Application.Platform switch
    {
        Platform.Desktop => "windows",
        Platform.Android => "android",
        Platform.IPhone => "ios",
        _ => NoFolder(),
    };

    public void Initialize(Action<string>? loadFailed)
    {
        Edition++;
        AssetLoader.useDynamicLoader = true;
        LoadFailed = loadFailed;
        if (Application.IsEditor)
        {
            UseEditorBundles();
        }
        m_assetName2abInfoMap ??= ToTable(ReadMap());
        if (m_manifest == null)
        {
            LoadManifest();
        }
        Scenes.Source = static name => AssetBundle.Find<SceneAsset>(SceneFolder + name);
    }

    /// <summary>Reads map and manifest again after new resources have arrived.</summary>
    public void Restart()
    {
        Edition++;
        m_assetName2abInfoMap = null;
        AssetLoader.SyncUnloadAsset(ManifestName);
        m_manifest = null;
        m_dependencies.Clear();
        m_assetName2abInfoMap = ToTable(ReadMap());
        LoadManifest();
    }

    public void Release()
    {
        FileRecord?.Release();
        FileRecord = null;
    }

    /// <summary>The bundle of a resource, or "" when the map doesn't know it.</summary>
    public string ResToABName(string resName)
    {
        if (resName == ManifestName)
        {
            return RuntimeFolderName + BundleExtension;
        }
        var isFullPath = resName.StartsWith(AssetHeader, StringComparison.Ordinal);
        var key = PathUtil.NormalizingPath(resName);
        if (!isFullPath)
        {
            key = ResourceHeader + key;
        }
        if (m_assetName2abInfoMap != null && m_assetName2abInfoMap.TryGetValue(key, out var info))
        {
            return info.filename;
        }
        Log.Error("找不到 " + key);
        return "";
    }

    /// <summary>All bundles that must be in memory for this one, itself last.</summary>
    public List<string> GetDependencies(string abName)
    {
        if (m_manifest == null)
        {
            return new List<string> { abName };
        }
        if (!m_dependencies.TryGetValue(abName, out var chain))
        {
            chain = new List<string>(m_manifest.GetAllDependencies(abName)) { abName };
            m_dependencies[abName] = chain;
        }
        return chain;
    }

    public bool Knows(string resName) =>
        m_assetName2abInfoMap?.ContainsKey(ResourceHeader + PathUtil.NormalizingPath(resName)) == true;

    /// <summary>Whether the file of a resource's bundle is the one that the map was made with.</summary>
    public bool IsAsMapped(string resName) =>
        m_assetName2abInfoMap?.GetValueOrDefault(ResourceHeader + PathUtil.NormalizingPath(resName)) is { } info
        && BundleFilePath(info.filename) is var path && File.Exists(path) && MD5Util.EncryptFile(path) == info.hash;

    public void AsyncLoadAB(string resName, Action<bool>? totalCallback, Action<float>? progressCallback)
    {
        Record(resName);
        var abName = ResToABName(resName);
        if (abName.Length == 0)
        {
            totalCallback?.Invoke(false);
            return;
        }
        CoroutineQueue.Enqueue(AsyncOnLoadAB(abName, totalCallback, progressCallback));
    }

    public bool SyncLoadAB(string resName)
    {
        Record(resName);
        var abName = ResToABName(resName);
        if (abName.Length == 0)
        {
            return false;
        }
        foreach (var name in GetDependencies(abName))
        {
            if (!m_alreadyLoaded.ContainsKey(name))
            {
                OnPreAssetBundleLoad(name);
                if (!Keep(name, Open(name)))
                {
                    return false;
                }
            }
            AddCount(name);
        }
        return true;
    }

    public AssetBundle? GetAssetBundle(string resName)
    {
        var abName = ResToABName(resName);
        if (abName.Length > 0 && m_alreadyLoaded.TryGetValue(abName, out var bundle))
        {
            return bundle;
        }
        Log.Error("缺失 " + resName);
        return null;
    }

    public bool IsLoaded(string resName) => m_alreadyLoaded.ContainsKey(ResToABName(resName));

    public int GetLoadedReferenceCount(string resName) => m_loadedReferenceCount.GetValueOrDefault(ResToABName(resName));

    public void UnloadAB(string resName, Action<bool>? totalCallback, Action<float>? loadingPercent)
    {
        var abName = ResToABName(resName);
        if (abName.Length == 0)
        {
            totalCallback?.Invoke(false);
            return;
        }
        CoroutineQueue.Enqueue(AsyncOnUnloadAB(abName, totalCallback, loadingPercent));
    }

    public void SyncUnloadAB(string resName)
    {
        var abName = ResToABName(resName);
        if (abName.Length == 0 || IsInWhiltelist(abName))
        {
            return;
        }
        if (!m_loadedReferenceCount.TryGetValue(abName, out var count))
        {
            Log.Warning("Error尚无引用计数存在 " + abName);
            return;
        }
        if (count <= 0)
        {
            Log.Warning("Error引用计数错误 " + abName);
            return;
        }
        foreach (var name in GetDependencies(abName))
        {
            if (m_loadedReferenceCount.TryGetValue(name, out var uses))
            {
                m_loadedReferenceCount[name] = uses - 1;
            }
        }
        CheckABCountZero();
    }

    public void UnloadAllAB(Action<bool>? sucCallBack, Action<float>? percentCallBack)
    {
        unloadABNum = 0;
        var names = m_alreadyLoaded.Keys.ToList();
        if (names.Count == 0)
        {
            sucCallBack?.Invoke(true);
            return;
        }
        foreach (var name in names)
        {
            CoroutineQueue.Enqueue(AsyncOnUnloadAB(name, CountDone, null));
        }

        void CountDone(bool done)
        {
            unloadABNum++;
            if (unloadABNum == names.Count)
            {
                sucCallBack?.Invoke(true);
            }
            percentCallBack?.Invoke((float)unloadABNum / names.Count);
        }
    }

    /// <summary>Calls back once everything that was queued before is done.</summary>
    public void UnloadUnusedAssets(Action callback)
    {
        var sweep = Assets.UnloadUnused();
        CoroutineQueue.Enqueue(WaitForSweep());

        IEnumerator WaitForSweep()
        {
            yield return sweep;
            callback?.Invoke();
        }
    }

    public void PrintAllAssetBundleCount() => Log.Error("==>load assetbundle count = " + m_alreadyLoaded.Count);

    public void PrintAllAssetBundle()
    {
        Log.Error("==>[print all assetbundle]");
        foreach (var name in m_alreadyLoaded.Keys.Order(StringComparer.Ordinal))
        {
            Log.Error(name);
        }
    }

    public void PrintReferenceCount()
    {
        Log.Error("==>[ab count] = " + m_loadedReferenceCount.Count);
        foreach (var (name, count) in m_loadedReferenceCount)
        {
            Log.Error("==>abname = " + name + ", count = " + count);
        }
    }

    public void OutputStackTrace(string ab_name)
    {
        if (string.IsNullOrEmpty(ab_name))
        {
            return;
        }
        var index = m_tracks.Keys.FindIndex(key => key.Contains(ab_name));
        if (index < 0)
        {
            Log.Error("assetbundle cache no contains ab, assetbundle name = " + ab_name);
            return;
        }
        m_tracks.Values[index].ForEach(Log.Error);
    }

    /// <summary>The map as "abmap" holds it now; null for an empty or damaged text.</summary>
    internal static XDict<string, AssetBundleInfo>? ReadMap()
    {
        var text = XUtility.GetConfigTxt("abmap");
        if (string.IsNullOrEmpty(text))
        {
            return null;
        }
        try
        {
            return JsonSerializer.Deserialize(text, BundleMapFormat.Default.XDictStringAssetBundleInfo);
        }
        catch (JsonException e)
        {
            Log.Error("abmap: " + e.Message);
            return null;
        }
    }

    private static string NoFolder()
    {
        Log.Error("Target not implemented.");
        return "";
    }

    /// <summary>The map has tens of thousands of keys and is asked for each load.</summary>
    private static Dictionary<string, AssetBundleInfo>? ToTable(XDict<string, AssetBundleInfo>? map)
    {
        if (map == null)
        {
            return null;
        }
        var table = new Dictionary<string, AssetBundleInfo>(map.Count);
        for (var i = 0; i < map.Count; i++)
        {
            table.TryAdd(map.Keys[i], map.Values[i]);
        }
        return table;
    }

    /// <summary>A downloaded bundle wins over the packaged one.</summary>
    private static string BundleFilePath(string abName)
    {
        var name = RuntimeFolderName.ToLowerInvariant() + "/" + abName.ToLowerInvariant();
        var updated = PathUtil.Combine(AppConst.ResourcePath, name);
        return File.Exists(updated) ? updated : PathUtil.Combine(PathSystem.DataPath + "/assets", name);
    }

    /// <summary>Channels with a key get their bundles through memory, where the bytes can be transformed.</summary>
    private static byte[]? ReadForChannel(string path)
    {
        var key = SDKManager.Instance.GetSDKKey();
        if (key <= 0 || !File.Exists(path))
        {
            return null;
        }
        var bytes = File.ReadAllBytes(path);
        Encypt(bytes, key);
        return bytes;
    }

    /// <summary>No channel of this build transforms its bundles.</summary>
    private static void Encypt(byte[] bytes, int key)
    {
    }

    private static AssetBundle? Open(string abName)
    {
        var path = BundleFilePath(abName);
        return ReadForChannel(path) is { } bytes ? AssetBundle.LoadMemory(bytes, abName) : AssetBundle.LoadFile(path);
    }

    private static BundleRequest OpenAsync(string abName)
    {
        var path = BundleFilePath(abName);
        return ReadForChannel(path) is { } bytes ? AssetBundle.LoadMemoryAsync(bytes, abName) : AssetBundle.LoadFileAsync(path);
    }

    private static bool IsInWhiltelist(string abName) => Array.Exists(KeptBundles, abName.Contains);

    private void LoadManifest()
    {
        m_manifest = AssetLoader.LoadAssetNow(ManifestName, typeof(BundleManifest)) as BundleManifest;
        if (m_manifest == null)
        {
            Log.Error("manifest加载失败");
        }
    }

    private void Record(string resName)
    {
        if (m_startToRecord)
        {
            m_resources.Add(resName);
        }
    }

    private IEnumerator AsyncOnLoadAB(string abName, Action<bool>? totalCallback, Action<float>? progressCallback)
    {
        var chain = GetDependencies(abName);
        var load = new ChainLoad { Total = chain.Count, Progress = progressCallback };
        foreach (var name in chain)
        {
            if (m_alreadyLoaded.ContainsKey(name))
            {
                AddCount(name);
                load.CountOne();
                continue;
            }
            while (load.Running >= maxConcurrencyNum)
            {
                yield return null;
            }
            load.Running++;
            GameManager.Instance.StartRoutine(LoadOne(name, load));
        }
        while (load.Done < load.Total)
        {
            yield return null;
        }
        totalCallback?.Invoke(load.IsComplete);
    }

    private IEnumerator LoadOne(string name, ChainLoad load)
    {
        OnPreAssetBundleLoad(name);
        var request = OpenAsync(name);
        if (!request.IsOver)
        {
            yield return request;
        }
        // Another road may have loaded it in the meantime; opening it twice would shadow the first one's assets.
        if (!m_alreadyLoaded.ContainsKey(name) && !Keep(name, request.Bundle))
        {
            load.IsComplete = false;
        }
        load.Running--;
        AddCount(name);
        load.CountOne();
    }

    private bool Keep(string name, AssetBundle? bundle)
    {
        if (bundle != null)
        {
            m_alreadyLoaded[name] = bundle;
            return true;
        }
        Log.Error("无法加载 " + name);
        LoadFailed?.Invoke(name);
        return false;
    }

    private void AddCount(string name) => m_loadedReferenceCount[name] = m_loadedReferenceCount.GetValueOrDefault(name) + 1;

    private IEnumerator AsyncOnUnloadAB(string abName, Action<bool>? totalCallback, Action<float>? loadingPercent)
    {
        var chain = GetDependencies(abName);
        var unloaded = 0;
        for (var i = 0; i < chain.Count; i++)
        {
            if (!TakeOne(chain[i]) || ++unloaded < maxConcurrencyNum)
            {
                continue;
            }
            unloaded = 0;
            yield return null;
            loadingPercent?.Invoke((float)i / chain.Count);
        }
        totalCallback?.Invoke(true);
    }

    /// <summary>Takes one reference; true when that was the last and the bundle is gone.</summary>
    private bool TakeOne(string name)
    {
        if (IsInWhiltelist(name) || !m_alreadyLoaded.ContainsKey(name))
        {
            return false;
        }
        if (!m_loadedReferenceCount.TryGetValue(name, out var count))
        {
            Log.Error("已经加载到内存但是无引用计数存在 " + name);
            return false;
        }
        m_loadedReferenceCount[name] = --count;
        if (count < 0)
        {
            Log.Error("引用计数扣除到小于0 " + name);
        }
        if (count != 0)
        {
            return false;
        }
        Drop(name);
        return true;
    }

    private void CheckABCountZero()
    {
        foreach (var name in m_loadedReferenceCount.Where(entry => entry.Value < 1).Select(entry => entry.Key).ToList())
        {
            if (m_alreadyLoaded.ContainsKey(name))
            {
                Drop(name);
            }
        }
    }

    private void Drop(string name)
    {
        m_loadedReferenceCount.Remove(name);
        m_alreadyLoaded[name].Unload(false);
        m_alreadyLoaded.Remove(name);
    }

    private void UseEditorBundles()
    {
        var folder = PathSystem.GetEditorDataDir();
        if (Directory.Exists(folder))
        {
            AppConst.ResourcePath = folder;
        }
        InitPackageFileList();
    }

    private void InitPackageFileList()
    {
        if (!EditorConfig.S.Data.IsLoadRecordEnable)
        {
            return;
        }
        var path = PathSystem.GetSubPackageInfoPath(PathSystem.SubPackageInfoFile.CoreList);
        ResNameSet = File.Exists(path) ? File.ReadAllLines(path).ToHashSet() : new HashSet<string>();
        FileRecord = new LogFileWriter();
        FileRecord.Init(path, FileMode.Append);
    }

    private void OnPreAssetBundleLoad(string abName)
    {
        if (FileRecord != null && !ResNameSet.Contains(abName.ToLowerInvariant()))
        {
            FileRecord.WriteLog(abName.ToLowerInvariant());
        }
    }

    /// <summary>The state of one queued load over its bundle files.</summary>
    private sealed class ChainLoad
    {
        public int Total;
        public int Done;
        public int Running;
        public bool IsComplete = true;
        public Action<float>? Progress;

        public void CountOne()
        {
            Done++;
            Progress?.Invoke((float)Done / Total);
        }
    }
}
