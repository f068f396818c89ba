using GameData;

namespace Game;

/// <summary>Plays the skeletal effects of the interface.</summary>
public partial class FXSpineManager
{
    private const char NextAnimation = ';';

    /// <summary>Those that play, by the number that the caller got. Null while one is loading.</summary>
    private readonly Dictionary<int, SkeletalEffectPlayer> m_fxSpines = new();

    private readonly Dictionary<int, Action> finishCallbacks = new();
    private int m_fxOfcounter;

    public static FXSpineManager Instance { get; } = new();

    public static void PreloadAsset(string path, Action action) =>
        AssetManager.AssetOfSpineManager.LoadAssetWithPool(path, _ => action?.Invoke());

    /// <summary>Starts an effect over, or plays it anew below the host.</summary>
    /// <returns>its number, 0 when nothing plays</returns>
    public int ReplaySpine(
        int uid,
        int templateId,
        Transform host,
        string uibase,
        int depthValue,
        Action finishCallback,
        string layer = "UI",
        float xOffset = 0,
        float yOffset = 0,
        float xScale = 1,
        float yScale = 1)
    {
        DeleteSpine(uid, false);
        if (host == null || !DataReader<FXSpine>.Contains(templateId))
        {
            return 0;
        }
        var row = DataReader<FXSpine>.Get(templateId);
        var path = FileSystem.GetPathOfSpine(row.name);
        uid = ++m_fxOfcounter;
        m_fxSpines[uid] = null;
        PreloadAsset(path, () =>
        {
            if (host != null && m_fxSpines.ContainsKey(uid) && AssetManager.AssetOfSpineManager.GetAssetWithPool(path) is SceneObject template)
            {
                var made = ViewTools.AddChild(host, template, true, templateId.ToString());
                made.Transform.LocalPosition = new Vector3(xOffset, yOffset, 0);
                made.Transform.LocalScale = new Vector3(xScale, yScale, 1);
                m_fxSpines[uid] = made.GetComponent<SkeletalEffectPlayer>();
                Play(uid, row, finishCallback);
            }
        });
        return uid;
    }

    /// <param name="isCallback">whether its caller is told that it has ended</param>
    public void DeleteSpine(int uid, bool isCallback)
    {
        finishCallbacks.Remove(uid, out var finishCallback);
        if (m_fxSpines.Remove(uid, out var player) && player != null)
        {
            EngineObject.Destroy(player.SceneObject);
            if (isCallback)
            {
                finishCallback?.Invoke();
            }
        }
    }

    /// <summary>One animation after the other; those called idle go on.</summary>
    private void Play(int uid, FXSpine row, Action finishCallback)
    {
        finishCallbacks[uid] = finishCallback;
        var player = m_fxSpines[uid];
        var names = row.anim.Split(NextAnimation);
        player.Clear();
        foreach (var name in names)
        {
            player.Enqueue(name, name.Contains("idle"));
        }
        player.Completed += name =>
        {
            if (name == names[^1] && row.stayLastFrame == 0)
            {
                DeleteSpine(uid, true);
            }
        };
        if (row.audioId > 0)
        {
            SoundManager.PlayUI(row.audioId, row.audioLoop == 1);
        }
    }
}
