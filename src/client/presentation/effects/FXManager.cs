using GameData;

namespace Game;

/// <summary>How much of an effect is worth its cost.</summary>
public enum FXClassification
{
    Normal,
    LowLod,
    NoPlay,
}

/// <summary>
/// Plays the effects of the world. Each gets a number at once, by which its owner can change or end it, also while it
/// loads; 0 is no effect, and ending it does nothing.
/// </summary>
public partial class FXManager
{
    /// <summary>An entry without an effect is still loading.</summary>
    private readonly Dictionary<int, ActorFX?> m_fxs = [];

    // Asked for while it was loading.
    private readonly Dictionary<int, float> m_fxOfspeed = [];
    private readonly Dictionary<int, float> m_fxOfResize = [];

    private int m_fxOfcounter;

    public static FXManager Instance { get; } = new();

    /// <param name="host">goes with it, or with a node of it that the table names; null: it stays in the world</param>
    /// <param name="position">relative to the host, where there is one</param>
    /// <param name="time">milliseconds; 0: as the table says, or until it is over</param>
    /// <param name="syncNode">follows the host's place, but not its turns</param>
    /// <param name="bulletLife">how many hits it survives</param>
    /// <param name="bulletCallback">takes the bullet, the place of a hit and who was hit</param>
    /// <param name="rate">slows it down with its owner</param>
    public int PlayFX(
        int templateId,
        Transform? host,
        Vector3 position,
        Quaternion rotation,
        float speed = 1,
        float scale = 1,
        int time = 0,
        bool syncNode = false,
        int bulletLife = 0,
        Action<Actor, XPoint, ActorParent>? bulletCallback = null,
        Action<ActorFX>? loadCallback = null,
        float rate = 1,
        FXClassification fxClassification = FXClassification.Normal) =>
        Play(templateId, fxClassification, host, uid =>
        {
            if (Take(uid, templateId, fxClassification) is not { } effect)
            {
                return;
            }
            Place(effect, host, position, rotation, syncNode);
            effect.SetPlay(speed, scale, rate);
            effect.SetBullet(bulletLife, bulletCallback);
            Start(effect, time, null);
            PlaySound(effect);
            loadCallback?.Invoke(effect);
        });

    /// <summary>For views and films: its sound comes from nowhere.</summary>
    public int PlayFXOfDisplay(
        int templateId,
        Transform? host,
        Vector3 position,
        Quaternion rotation,
        float speed = 1,
        float scale = 1,
        int time = 0,
        bool syncNode = false,
        Action? finishCallback = null,
        Action<ActorFX>? loadCallback = null) =>
        Play(templateId, FXClassification.Normal, host, uid =>
        {
            if (Take(uid, templateId, FXClassification.Normal) is not { } effect)
            {
                return;
            }
            Place(effect, host, position, rotation, syncNode);
            effect.SetPlay(speed, scale, 1);
            Start(effect, time, finishCallback);
            SoundManager.PlayUI(effect.Row.audio, false);
            loadCallback?.Invoke(effect);
        });

    /// <summary>Flies to somebody and is over there.</summary>
    /// <param name="lessDistance">metres before the target where it ends</param>
    /// <param name="offset">metres above both ends</param>
    public int PlayFXOfFollow(
        int templateId,
        Vector3 position,
        Transform targetFollow,
        float speed,
        float lessDistance,
        float offset,
        Action? finishCallback = null,
        FXClassification fxClassification = FXClassification.Normal) =>
        Play(templateId, fxClassification, null, uid =>
        {
            if (Take(uid, templateId, fxClassification) is not { } effect)
            {
                return;
            }
            Place(effect, null, position + Vector3.UnitY * offset, Quaternion.Identity, false);
            effect.SetPlay(1, 1, 1);
            XUtility.AddMissingComponent<FXFollow>(effect.SceneObject).Begin(targetFollow, speed, lessDistance, offset);
            Start(effect, 0, finishCallback);
            PlaySound(effect);
        });

    /// <summary>Within a view.</summary>
    public int PlayFXOfUI(int templateId, Transform host, int time, int depthValue, Action? finishCallback = null) =>
        !host ? 0 : Play(templateId, FXClassification.Normal, host, uid =>
        {
            if (Take(uid, templateId, FXClassification.Normal) is not { } effect)
            {
                return;
            }
            Place(effect, host, Vector3.Zero, Quaternion.Identity, false);
            effect.SetPlay(1, 1, 1);
            LayerSystem.SetGameObjectLayer(effect.SceneObject, LayerSystem.Layers.UI, LayerSystem.IgnoreLayerType.None);
            XUtility.AddMissingComponent<DepthOfFX>(effect.SceneObject).SortingOrder = depthValue;
            Start(effect, time, finishCallback);
            SoundManager.PlayUI(effect.Row.audio, false);
        });

    public void Preload(int templateId, Action callbackSuccess)
    {
        if (FindRow(templateId) is { } row)
        {
            AssetManager.LoadAssetWithPool(FXPool.GetPathWithLOD(row.path, false), _ => callbackSuccess());
        }
        else
        {
            callbackSuccess();
        }
    }

    public void DeleteFX(int uid)
    {
        if (m_fxs.Remove(uid, out var effect) && effect)
        {
            effect.FXFinished();
        }
    }

    /// <summary>At the end of a scene.</summary>
    public void DeleteFXs()
    {
        foreach (var uid in m_fxs.Keys.ToArray())
        {
            DeleteFX(uid);
        }
    }

    public void Resize(int uid, float scale)
    {
        if (GetActorByID(uid) is { } effect)
        {
            effect.Scale = scale;
        }
        else if (IsExist(uid))
        {
            m_fxOfResize[uid] = scale;
        }
    }

    public void SetSpeed(int uid, float rate)
    {
        if (GetActorByID(uid) is { } effect)
        {
            effect.SetFrameRate(rate);
        }
        else if (IsExist(uid))
        {
            m_fxOfspeed[uid] = rate;
        }
    }

    /// <summary>Null without an effect to show.</summary>
    public static Fx? FindRow(int templateId) => templateId > 0 && DataReader<Fx>.Get(templateId) is { path.Length: > 0 } row ? row : null;

    /// <summary>Null while it loads, too.</summary>
    public ActorFX? GetActorByID(int uid) => m_fxs.GetValueOrDefault(uid) is { } effect && effect ? effect : null;

    public bool IsExist(int uid) => m_fxs.ContainsKey(uid);

    /// <param name="show">runs when the template is there, unless the effect has been deleted or its host destroyed before</param>
    private int Play(int templateId, FXClassification classification, Transform? host, Action<int> show)
    {
        if (!SystemConfig.IsFXOn || classification == FXClassification.NoPlay || templateId == ClientGMManager.Instance.fxout_id || FindRow(templateId) is not { } row)
        {
            return 0;
        }
        var uid = ++m_fxOfcounter;
        m_fxs[uid] = null;
        AssetManager.LoadAssetWithPool(FXPool.GetPathWithLOD(row.path, classification == FXClassification.LowLod), isLoaded =>
        {
            if (!IsExist(uid))
            {
                return;
            }
            if (isLoaded && (host is null || host))
            {
                show(uid);
            }
            else
            {
                m_fxs.Remove(uid);
            }
        });
        return uid;
    }

    /// <summary>Null, and the number is free, when the template is no effect.</summary>
    private ActorFX? Take(int uid, int templateId, FXClassification classification)
    {
        var isLow = classification == FXClassification.LowLod;
        if (FXPool.Instance.Get(templateId, isLow) is not { } effect)
        {
            m_fxs.Remove(uid);
            return null;
        }
        m_fxs[uid] = effect;
        effect.AwakeSelf(uid, FindRow(templateId)!, isLow);
        return effect;
    }

    private static void Place(ActorFX effect, Transform? host, Vector3 position, Quaternion rotation, bool syncNode)
    {
        effect.SetHost(host, host ? FindMount(host, effect.Row.hook) : null, syncNode);
        if (effect.Host is not { } mount || syncNode)
        {
            (effect.Transform.Position, effect.Transform.Rotation) = (effect.Host?.Position ?? position, rotation);
            return;
        }
        if (effect.Row.type1 == ActorFX.StaysAtMount)
        {
            (effect.Transform.Position, effect.Transform.Rotation) = (mount.Position, rotation);
            return;
        }
        effect.Transform.SetParent(mount, false);
        (effect.Transform.LocalPosition, effect.Transform.LocalRotation) = (position, rotation);
    }

    /// <summary>In town weapons hang elsewhere than in battle.</summary>
    private static Transform FindMount(Transform host, string hook)
    {
        if (hook.Length == 0)
        {
            return host;
        }
        var isOnBack = !EntityWorld.Instance.IsEntitySelfInBattle;
        var name = hook switch
        {
            "weapon_slot" when isOnBack => "weapon_slot_city",
            "weapon_slot2" when isOnBack => "weapon_slot_city2",
            _ => hook,
        };
        if (XUtility.RecursiveFindTransform(host, name) is { } mount)
        {
            return mount;
        }
        Log.Error("mountPoint is null, mountPoint name = " + name);
        return host;
    }

    private void Start(ActorFX effect, int time, Action? finishCallback)
    {
        effect.Begin(time > 0 ? time : effect.Row.time, finishCallback);
        if (m_fxOfResize.Remove(effect.uid, out var scale))
        {
            effect.Scale = scale;
        }
        if (m_fxOfspeed.Remove(effect.uid, out var rate))
        {
            effect.SetFrameRate(rate);
        }
    }

    private static void PlaySound(ActorFX effect)
    {
        if (effect.Row.audio > 0 && SoundManager.Instance is { } sounds)
        {
            sounds.PlayPlayer(effect.GetAudioPlayer(), effect.Row.audio);
        }
    }
}
