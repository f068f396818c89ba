using GameData;

namespace Game;

/// <summary>
/// Puts what a role wears onto an actor's model. Loads may end late or in another order; only what was asked for last is
/// shown. It knows what is worn also while there is no actor to wear it.
/// </summary>
public partial class EquipCustomization
{
    /// <summary>The player's role has something new in its place.</summary>
    public const string ACTSELF_CHANGE_WEAPON = "EquipCustomization.ACTSELF_CHANGE_WEAPON";

    /// <summary>How a piece is worn.</summary>
    public const int PutOnWeapon = 1;
    public const int PutOnClothes = 2;

    private Actor? m_actorTarget;
    private int mClothesId;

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

    /// <summary>Rows of the equipment; 0 for none.</summary>
    public int GetIdOfWeapon() => mWeaponId;

    public int GetIdOfClothes() => mClothesId;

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
            case { putOnMethod: PutOnWeapon } body:
                mWeaponId = id;
                LoadWeapons(id, body);
                break;
            case { putOnMethod: PutOnClothes } body:
                mClothesId = id;
                LoadClothes(id, body);
                break;
            case { } body:
                Log.Error($"GameData.EquipBody id = {body.id}, putOnMethod is illegal = {body.putOnMethod}");
                break;
        }
    }

    /// <summary>Takes the parts off the actor. Clothes stay: there is nothing below them.</summary>
    public void Release()
    {
        ClearWeapons();
        RemoveWeaponFX();
        Array.ForEach(parts, part => part.Clear());
    }

    /// <summary>For the next role.</summary>
    public void Forget()
    {
        ActorTarget = null;
        mWeaponId = mClothesId = 0;
        Array.ForEach(parts, part => part.Id = 0);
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
        ShadowController.SetShadowModelRender2Child(actor.Transform, part.Transform, false);
    }

    /// <summary>Whoever hides the model hides the new part too.</summary>
    private void TellTarget()
    {
        if (ActorTarget is ActorSelf)
        {
            EventDispatcher.Broadcast(ACTSELF_CHANGE_WEAPON);
        }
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
