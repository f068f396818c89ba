/*
 * PlaySpine checks whether an effect may play, gives it the next number and enters that without an
 * effect until the asset is loaded. JustPlaySpine then takes an effect from FXSpinePool, places it
 * under its host, gives it a shared material and starts it. The entry in m_fxSpines is what keeps
 * a load wanted: if the number is deleted meanwhile, nothing appears. DeleteSpine ends the waiting
 * kept for a number first, then the effect, which goes back to its pool. DeleteAllSpine clears a
 * whole scene but keeps the covers of scene changes.
 */
using GameData;

namespace Game;

/// <summary>Plays the skeletal effects of the interface, each under a number that its owner keeps.</summary>
public partial class FXSpineManager
{
    /// <summary>An entry without an effect is still loading.</summary>
    private readonly Dictionary<int, ActorFXSpine?> m_fxSpines = [];

    /// <summary>Effects that look alike share one, and are drawn together.</summary>
    private readonly Dictionary<(string Shader, float Brightness), Material> materials = [];

    /// <summary>
    /// Raised before use, so the first number is 1 and 0 stays free for "nothing plays".
    /// PlaySpineThen draws from it too, which keeps its waits apart from the effects.
    /// </summary>
    private int m_fxOfcounter;

    public static FXSpineManager Instance { get; } = new();

    /// <summary>Nothing starts while everything ends.</summary>
    public bool IsLockWhenDeleteAllSpine { get; private set; }

    public static void PreloadAsset(int templateId, Action action)
    {
        // Without a row there is nothing to load, but the action still runs, at once, so that a
        // caller who waits for it goes on.
        if (DataReader<FXSpine>.Get(templateId) is { } row)
        {
            PreloadAsset(FileSystem.GetPathOfSpine(row.name), action);
            return;
        }
        action?.Invoke();
    }

    public static void PreloadAsset(string path, Action action) =>
        AssetManager.AssetOfSpineManager.LoadAssetWithPool(path, _ => action?.Invoke());

    /// <summary>Covers of scene changes, whose owners end them.</summary>
    public static bool IsInNoAutoDeleteWhitelist(int templateId) => templateId is >= 1401 and <= 1499;

    /// <summary>The effect's number, or 0 when there is nothing to play.</summary>
    public int PlaySpine(
        int templateId,
        Transform host,
        string uibase,
        int depthValue,
        Action? finishCallback = null,
        string layer = LayerSystem.Layers.UI,
        float xOffset = 0,
        float yOffset = 0,
        float xScale = 1,
        float yScale = 1,
        bool stencilMask = false,
        FXMaskLayer.MaskState maskState = FXMaskLayer.MaskState.None)
    {
        // The finish callback isn't called in these cases; who must go on in any case uses
        // PlaySpineThen.
        if (!CanPlay(templateId, host) || IsBlocked(templateId) || DataReader<FXSpine>.Get(templateId) is not { name.Length: > 0 })
        {
            return 0;
        }
        var uid = ++m_fxOfcounter;
        // Has to be entered before the load begins, since the callback looks for it and can't play
        // without it.
        m_fxSpines[uid] = null;
        PreloadAsset(templateId, () =>
        {
            // DeleteSpine or DeleteAllSpine may have taken the number away during the load.
            if (m_fxSpines.ContainsKey(uid))
            {
                JustPlaySpine(
                    uid, templateId, host, uibase, depthValue, finishCallback, layer, xOffset, yOffset, xScale, yScale, stencilMask, maskState);
            }
        });
        return uid;
    }

    /// <summary>Starts a playing effect again; one that is gone or still loading is played anew, under a new number.</summary>
    public int ReplaySpine(
        int uid,
        int templateId,
        Transform host,
        string uibase,
        int depthValue,
        Action? finishCallback = null,
        string layer = LayerSystem.Layers.UI,
        float xOffset = 0,
        float yOffset = 0,
        float xScale = 1,
        float yScale = 1,
        bool stencilMask = false,
        FXMaskLayer.MaskState maskState = FXMaskLayer.MaskState.None)
    {
        if (!CanPlay(templateId, host))
        {
            return 0;
        }
        if (FindSpine(uid) is { } playing)
        {
            // Host, offsets, depth and callback stay those of the first start; the arguments given
            // here count for a new one.
            playing.PlaySpine();
            return uid;
        }
        // Takes a load that is still under way out of the list, or the effect would appear twice:
        // under the old number and the new.
        m_fxSpines.Remove(uid);
        return PlaySpine(templateId, host, uibase, depthValue, finishCallback, layer, xOffset, yOffset, xScale, yScale, stencilMask, maskState);
    }

    /// <summary>None while it is loading, too.</summary>
    public ActorFXSpine? FindSpine(int uid) => m_fxSpines.GetValueOrDefault(uid) is { } effect && effect ? effect : null;

    /// <summary>
    /// A number that is 0 or already gone does nothing, so owners may call this without asking
    /// first.
    /// </summary>
    public void DeleteSpine(int uid, bool isCallback)
    {
        EndWaiting(uid, isCallback); // before the effect: its own end would let the waiting one go on
        // Removed before it is finished, so that a call for the same number from within its end
        // finds nothing more to do.
        if (m_fxSpines.Remove(uid, out var effect) && effect)
        {
            effect.FXFinished(isCallback);
            effect.PoolRecycle();
        }
    }

    /// <summary>At the end of a scene. What is still loading never comes.</summary>
    public void DeleteAllSpine()
    {
        // Callbacks run during the deletion and may want to play something new; until the lock is
        // lifted they get 0.
        IsLockWhenDeleteAllSpine = true;
        // The lookup is a finished copy, which lets DeleteSpine change the dictionary during the
        // loop below. Entries that are still loading hold null and are left out.
        var playing = m_fxSpines.Where(static entry => entry.Value).ToLookup(static entry => IsInNoAutoDeleteWhitelist(entry.Value!._dataSpine!.id));
        foreach (var (uid, _) in playing[false])
        {
            DeleteSpine(uid, true);
        }
        // Drops the entries that are still loading, too. The kept covers return under their old
        // numbers, so that their owners can still end them.
        m_fxSpines.Clear();
        foreach (var (uid, kept) in playing[true])
        {
            m_fxSpines.Add(uid, kept);
        }
        IsLockWhenDeleteAllSpine = false;
    }

    /// <summary>
    /// The ids are compared as whole texts between commas: "12,130" blocks 12 and 130, but not 13.
    /// A space after a comma would belong to the id and prevent the match.
    /// </summary>
    private static bool IsBlocked(int templateId) =>
        ClientGMManager.Instance.spineout_ids is { Length: > 0 } blocked && blocked.Split(',').Contains($"{templateId}");

    private bool CanPlay(int templateId, Transform host) => !IsLockWhenDeleteAllSpine && SystemConfig.IsUIFXOn && templateId > 0 && host;

    private void JustPlaySpine(
        int uid,
        int templateId,
        Transform host,
        string uibase,
        int depthValue,
        Action? finishCallback,
        string layer,
        float xOffset,
        float yOffset,
        float xScale,
        float yScale,
        bool stencilMask,
        FXMaskLayer.MaskState maskState)
    {
        // Asked again because the host can be destroyed while the asset loads.
        if (!host || DataReader<FXSpine>.Get(templateId) is not { } row || FXSpinePool.Instance.Get(templateId) is not { } effect)
        {
            return;
        }
        m_fxSpines[uid] = effect;
        var node = effect.SceneObject;
        node.Name = $"{templateId}";
        if (maskState != FXMaskLayer.MaskState.None)
        {
            XUtility.AddMissingComponent<FXMaskLayer>(node).state = maskState;
        }
        // Parent, position, rotation and scale are all written at each start, since an effect from
        // the pool can still have those of its last use.
        node.Transform.SetParent(host, false);
        node.Transform.LocalPosition = new Vector3(xOffset, yOffset, 0);
        node.Transform.LocalRotation = Quaternion.Identity;
        node.Transform.LocalScale = new Vector3(xScale, yScale, 1);
        LayerSystem.SetGameObjectLayer(node, layer, LayerSystem.IgnoreLayerType.None);
        XUtility.AddMissingComponent<DepthOfFX>(node).SortingOrder = depthValue;
        node.GetComponent<Canvas>()!.StaysInMasks = stencilMask;
        (effect._uid, effect._dataSpine, effect._uibase, effect._depth, effect._stencilMask) = (uid, row, ViewOf(host, uibase), depthValue, stencilMask);
        effect._finishCallback = finishCallback;
        effect.AwakeSelf();
        // The pool leaves this to the player of the effect; here the node already has its host,
        // place, layer and depth.
        node.SetActive(true);
        DoSetShader(effect, stencilMask, row);
        PlaySound(row);
        effect.PlaySpine();
    }

    /// <summary>The owner can be a part that several views have, or another view with the same part: the one that it plays in can cover or hide it.</summary>
    private static string ViewOf(Transform host, string owner)
    {
        // If the owner is view A but the host lies in view B, the result is B. A host outside all
        // views gives A while A exists, otherwise an empty name; an empty owner stays empty.
        var view = owner.Length == 0 ? null : UIManagerControl.Instance.GetUIIfExist(owner);
        return owner.Length == 0 || (view != null && host.IsChildOf(view.Transform)) ? owner
            : host.GetComponentInParent<UIBase>()?.prefabName ?? (view == null ? "" : owner);
    }

    /// <summary>
    /// The material belongs to all effects with the same shader and brightness, so a value changed
    /// on it later would show in each of them. A further property that differs by row has to become
    /// part of the key.
    /// </summary>
    private void DoSetShader(ActorFXSpine actorSpine, bool stencilMask, FXSpine dataSpine)
    {
        var look = (Shader: ShaderOf(stencilMask, dataSpine), Brightness: dataSpine.BrightnessRatio);
        if (!materials.TryGetValue(look, out var material))
        {
            material = new Material(ShaderManager.Find(look.Shader));
            material.SetFloat(ShaderPIDManager._BrightnessRatio, look.Brightness);
            materials.Add(look, material);
        }
        actorSpine._skeletonAnimation.Material = material;
    }

    /// <summary>
    /// In a mask, blendWay 0 blends and any other value adds. Outside, 1 and 2 have shaders of
    /// their own, and rgbEffect decides for the rest: blendWay 2 gives UIStencilAdd inside a mask
    /// and ParticlesAdditive outside.
    /// </summary>
    private static string ShaderOf(bool stencilMask, FXSpine row) => (stencilMask, row.blendWay) switch
    {
        (true, 0) => ShaderManager.UIStencilAlphaBlended,
        (true, _) => ShaderManager.UIStencilAdd,
        (false, 1) => ShaderManager.UISpineAdd,
        (false, 2) => ShaderManager.ParticlesAdditive,
        _ => row.rgbEffect != 0 ? ShaderManager.ParticleAlphaBlended : ShaderManager.UISpineAlphaBlended,
    };

    private static void PlaySound(FXSpine dataSpine)
    {
        // An id of 0 or less means silence, and a sound repeats just when audioLoop is 1.
        if (dataSpine.audioId > 0)
        {
            SoundManager.PlayUI(dataSpine.audioId, dataSpine.audioLoop == 1);
        }
    }
}
