using GameData;

namespace Game;

/// <summary>Plays the skeletal effects of the interface, each under a number that its owner keeps.</summary>
public partial class FXSpineManager
{
    /// <summary>An entry without an effect is still loading.</summary>
    private readonly Dictionary<int, ActorFXSpine> m_fxSpines = [];

    private int m_fxOfcounter;

    public static FXSpineManager Instance { get; } = new();

    public static void PreloadAsset(string path, Action action) =>
        AssetManager.AssetOfSpineManager.LoadAssetWithPool(path, _ => action?.Invoke());

    /// <summary>The effect's number, or 0 when there is nothing to play.</summary>
    public int PlaySpine(
        int templateId,
        Transform host,
        string uibase,
        int depthValue,
        Action finishCallback = null,
        string layer = "UI",
        float xOffset = 0,
        float yOffset = 0,
        float xScale = 1,
        float yScale = 1)
    {
        if (!SystemConfig.IsUIFXOn || templateId <= 0 || host == null || DataReader<FXSpine>.Get(templateId) is not { name.Length: > 0 } row)
        {
            return 0;
        }
        var uid = ++m_fxOfcounter;
        m_fxSpines[uid] = null;
        var path = FileSystem.GetPathOfSpine(row.name);
        PreloadAsset(path, () =>
        {
            if (!m_fxSpines.ContainsKey(uid) || host == null || AssetManager.AssetOfSpineManager.GetAssetWithPool(path) is not SceneObject template)
            {
                return;
            }
            var effect = ViewTools.AddChild(host, template, true, templateId.ToString());
            effect.Transform.LocalPosition = new Vector3(xOffset, yOffset, 0);
            effect.Transform.LocalScale = new Vector3(xScale, yScale, 1);
            LayerSystem.SetGameObjectLayer(effect, layer, LayerSystem.IgnoreLayerType.None);
            DepthManager.SetDepth(effect, depthValue);
            var actor = XUtility.AddMissingComponent<ActorFXSpine>(effect);
            (actor._uid, actor._dataSpine, actor._uibase, actor._depth, actor._finishCallback) = (uid, row, uibase, depthValue, finishCallback);
            m_fxSpines[uid] = actor;
            actor.PlaySpine();
            if (row.audioId > 0)
            {
                SoundManager.PlayUI(row.audioId, row.audioLoop == 1);
            }
        });
        return uid;
    }

    /// <summary>Starts a playing effect again; one that is gone is played anew, under a new number.</summary>
    public int ReplaySpine(
        int uid,
        int templateId,
        Transform host,
        string uibase,
        int depthValue,
        Action finishCallback = null,
        string layer = "UI",
        float xOffset = 0,
        float yOffset = 0,
        float xScale = 1,
        float yScale = 1)
    {
        if (m_fxSpines.GetValueOrDefault(uid) is { } playing && playing != null)
        {
            playing.PlaySpine();
            return uid;
        }
        m_fxSpines.Remove(uid);
        return PlaySpine(templateId, host, uibase, depthValue, finishCallback, layer, xOffset, yOffset, xScale, yScale);
    }

    public void DeleteSpine(int uid, bool isCallback)
    {
        if (m_fxSpines.Remove(uid, out var effect) && effect != null)
        {
            effect.FXFinished(isCallback);
            EngineObject.Destroy(effect.SceneObject);
        }
    }
}
