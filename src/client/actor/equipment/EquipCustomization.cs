using GameData;

namespace Game;

/// <summary>
/// Puts what a role wears onto an actor's model. Loads may end late or in another order; only what was asked for last is
/// shown. Without an actor, and after a release, it remembers what was worn.
/// </summary>
public partial class EquipCustomization
{
    /// <summary>Told when something new is in its place.</summary>
    public const string ACTSELF_CHANGE_WEAPON = "EquipCustomization.ACTSELF_CHANGE_WEAPON";

    /// <summary>How a piece is worn.</summary>
    public const int PutOnWeapon = 1;
    public const int PutOnClothes = 2;

    private Actor? m_actorTarget;
    private int mClothesId;
    private int mCacheClothesId;

    /// <summary>Another actor takes off what the last one wore.</summary>
    public Actor? ActorTarget
    {
        get => m_actorTarget ? m_actorTarget : null;
        set
        {
            if (m_actorTarget && m_actorTarget != value)
            {
                Release();
            }
            m_actorTarget = value;
        }
    }

    /// <summary>Rows of the equipment, shown or remembered; 0 for none.</summary>
    public int GetIdOfWeapon() => mCacheWeaponId > 0 ? mCacheWeaponId : mWeaponId;

    public int GetIdOfClothes() => mCacheClothesId > 0 ? mCacheClothesId : mClothesId;

    /// <param name="id">a row of the equipment</param>
    public void EquipOn(int id)
    {
        if (id < 1)
        {
            return;
        }
        if (DataReader<zZhuangBeiPeiZhiBiao>.Get(id) is not { } row)
        {
            Log.Error("zZhuangBeiPeiZhiBiao no find, equipId = " + id);
            return;
        }
        switch (GameTables.Instance.Row<EquipBody>(row.model)) // most parts are not seen
        {
            case { putOnMethod: PutOnWeapon } body when TakeId(id, ref mWeaponId, ref mCacheWeaponId):
                LoadWeapons(id, body);
                break;
            case { putOnMethod: PutOnClothes } body when TakeId(id, ref mClothesId, ref mCacheClothesId):
                LoadClothes(id, body);
                break;
            case { putOnMethod: not (PutOnWeapon or PutOnClothes) } body:
                Log.Error($"GameData.EquipBody id = {body.id}, putOnMethod is illegal = {body.putOnMethod}");
                break;
        }
    }

    /// <summary>Takes everything off and remembers it. Clothes stay on the model, which has nothing below them.</summary>
    public void Release()
    {
        ClearWeapons();
        RemoveWeaponFX();
        Remember(ref mWeaponId, ref mCacheWeaponId);
        Remember(ref mClothesId, ref mCacheClothesId);
        foreach (var part in parts)
        {
            part.Clear();
            Remember(ref part.Id, ref part.CacheId);
        }
    }

    /// <summary>False without an actor: then the id is only remembered.</summary>
    private bool TakeId(int id, ref int current, ref int cache)
    {
        (current, cache) = ActorTarget != null ? (id, 0) : (0, id);
        return current != 0;
    }

    private static void Remember(ref int current, ref int cache)
    {
        cache = current > 0 ? current : cache;
        current = 0;
    }

    /// <summary>Clothes exchange the mesh of a part of the body; its skeleton finds the same bones.</summary>
    private void LoadClothes(int id, EquipBody body) => AssetManager.LoadEquipCustomizationAsset(body.mesh, asset =>
    {
        if (id != mClothesId || ActorTarget is not { } actor)
        {
            return;
        }
        var part = XUtility.RecursiveFindTransform(actor.Transform, body.slot)?.GetComponent<SkinnedMeshRenderer>();
        if (part == null)
        {
            Log.Error("slot is no find, GameData.EquipBody id = " + body.id);
            return;
        }
        var clothes = asset is SceneObject model ? XUtility.RecursiveFindTransform(model.Transform, body.slot)?.GetComponent<SkinnedMeshRenderer>() : null;
        if (clothes != null)
        {
            part.Mesh = clothes.Mesh;
            part.Skeleton = clothes.Skeleton;
            part.SharedMaterials = clothes.SharedMaterials;
        }
        TellTarget();
    });

    private static SceneObject? GetInstantiate(string path)
    {
        if (path.Length == 0 || AssetManager.LoadAssetNowWithPool(path) is not SceneObject template)
        {
            return null;
        }
        var part = EngineObject.Instantiate(template);
        ResourceManager.SetAssetRef(part, path);
        return part;
    }

    /// <summary>Into the middle of a node of the model, with the size that it has.</summary>
    private void Hang(SceneObject part, string slot)
    {
        var actor = ActorTarget!;
        part.Transform.SetParent(XUtility.RecursiveFindTransform(actor.Transform, slot) ?? actor.Transform, false);
        (part.Transform.LocalPosition, part.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        LayerSystem.SetGameObjectLayer(part, actor.SceneObject.Layer, LayerSystem.IgnoreLayerType.None);
    }

    /// <summary>Whoever hides the model hides the new part too.</summary>
    private void TellTarget()
    {
        EventDispatcher.Broadcast(ACTSELF_CHANGE_WEAPON);
        (ActorTarget as ActorModel)?.EquipSuccess();
        if (Wearer is { } wearer)
        {
            ActorVisibleManager.Instance.RefreshRenderers(wearer.ID);
        }
    }

    /// <summary>Null for a model in a view.</summary>
    private EntityParent? Wearer => ActorTarget switch
    {
        ActorParent actor => actor.GetEntity(),
        ActorPuppet rider => rider.Entity,
        _ => null,
    };
}
