using GameData;

namespace Game;

/// <summary>
/// Puts weapons and clothes onto an actor's model. Loads may end late or in another order; only what was asked for last
/// is shown.
/// </summary>
public partial class EquipCustomization
{
    /// <summary>How a piece is worn.</summary>
    public const int PutOnWeapon = 1;
    public const int PutOnClothes = 2;

    /// <summary>In town weapons hang elsewhere than in battle.</summary>
    private const string city_suffix = "_city";

    private readonly List<SceneObject> m_goWeapons = [];
    private Actor? m_actorTarget;
    private int mWeaponId;
    private int mClothesId;

    /// <summary>Another actor takes off what the last one wore.</summary>
    public Actor? ActorTarget
    {
        get => m_actorTarget;
        set
        {
            if (m_actorTarget && m_actorTarget != value)
            {
                Release();
            }
            m_actorTarget = value;
        }
    }

    /// <summary>How many stones make the weapon glow.</summary>
    public int EquipGogokNum { get; set; }

    /// <param name="id">a row of the equipment</param>
    public void EquipOn(int id)
    {
        if (id < 1 || !m_actorTarget)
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

    public void Release()
    {
        ClearWeapons();
        mWeaponId = mClothesId = 0;
    }

    public void ClearWeapons()
    {
        foreach (var weapon in m_goWeapons)
        {
            EngineObject.Destroy(weapon);
        }
        m_goWeapons.Clear();
    }

    private void LoadWeapons(int id, EquipBody body) => AssetManager.LoadAssetWithPool(body.templatePath, _ =>
        AssetManager.LoadAssetWithPool(body.templatePath2, _ =>
        {
            if (id != mWeaponId || !m_actorTarget || GetInstantiate(body.templatePath) is not { } weapon)
            {
                return;
            }
            ClearWeapons();
            var slot = EntityWorld.Instance.IsEntitySelfInBattle ? body.slot : body.slot + city_suffix;
            Hang(weapon, slot);
            if (GetInstantiate(body.templatePath2) is { } second)
            {
                Hang(second, slot + "2");
            }
            EquipSuccess();
        }));

    /// <summary>Clothes exchange the mesh of a part of the body; its skeleton finds the same bones.</summary>
    private void LoadClothes(int id, EquipBody body) => AssetManager.LoadEquipCustomizationAsset(body.mesh, asset =>
    {
        if (id != mClothesId || !m_actorTarget)
        {
            return;
        }
        var part = XUtility.RecursiveFindTransform(m_actorTarget.Transform, body.slot)?.GetComponent<SkinnedMeshRenderer>();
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
        EquipSuccess();
    });

    private static SceneObject? GetInstantiate(string path)
    {
        if (AssetManager.LoadAssetNowWithPool(path) is not SceneObject template)
        {
            return null;
        }
        var part = EngineObject.Instantiate(template);
        ResourceManager.SetAssetRef(part, path);
        return part;
    }

    private void Hang(SceneObject weapon, string slot)
    {
        m_goWeapons.Add(weapon);
        var node = XUtility.RecursiveFindTransform(m_actorTarget!.Transform, slot);
        weapon.Transform.SetParent(node ?? m_actorTarget.Transform, false);
        weapon.Transform.LocalPosition = Vector3.Zero;
        weapon.Transform.LocalRotation = Quaternion.Identity;
    }

    private void EquipSuccess()
    {
        foreach (var weapon in m_goWeapons)
        {
            LayerSystem.SetGameObjectLayer(weapon, m_actorTarget!.SceneObject.Layer, LayerSystem.IgnoreLayerType.None);
        }
        (m_actorTarget as ActorModel)?.EquipSuccess();
    }
}
