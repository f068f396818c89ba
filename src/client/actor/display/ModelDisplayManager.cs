using GameData;

namespace Game;

/// <summary>
/// Puts models before the cameras whose pictures the views show. The models stand far from every scene, each picture's at
/// a place of its own.
/// </summary>
public partial class ModelDisplayManager
{
    public static readonly Vector3 ModelPoolPosition = new(-1000, -1000, 0);

    /// <summary>Where a model stands, relative to that place.</summary>
    public static readonly Vector2 OFFSET_TO_ROLESHOWUI = new(0, -0.1f);
    public static readonly Vector2 OFFSET_TO_ROLESELECTUI = new(0, 0.2f);
    public static readonly Vector2 OFFSET_TO_PETUI = new(0, 0.35f);
    public static readonly Vector2 OFFSET_TO_BOSSUI = Vector2.Zero;
    public static readonly Vector3 OFFSET_TO_PETUI_FX = new(0, -1.2f, 5.5f);
    public static readonly Vector3 OFFSET_TO_ROLESELECTUI_V3 = new(0, -0.28f, -1.52f);

    private static ModelDisplayManager? m_instance;
    private static int modelFXMask = -1;

    /// <summary>By the ids that they are shown under; null while they load.</summary>
    private readonly Dictionary<int, ActorModel?> m_models = new();
    private int m_counter;

    /// <summary>Skills go on with the next of their chain.</summary>
    public static bool IsAlwaysCombo { get; set; }

    public static ModelDisplayManager Instance => m_instance ??= new ModelDisplayManager();

    /// <summary>What the cameras of models draw.</summary>
    public static int ModelFXMask => modelFXMask != -1
        ? modelFXMask
        : modelFXMask = LayerSystem.GetMask(LayerSystem.Layers.CameraRange, LayerSystem.Layers.FX, LayerSystem.Layers.FX_Distortion);

    public static Vector3 GetModelPosition(float modelOffset) => ModelPoolPosition + Vector3.UnitX * modelOffset;

    /// <summary>Places a camera before a model.</summary>
    /// <param name="camProjRotateRevise">from the place of the model to the camera</param>
    /// <param name="aimTargetOffsetY">how high above that place it looks</param>
    public static void CameraSettingOfActorModel(Camera camera, Vector3 camProjRotateRevise, float aimTargetOffsetY, float modelOffset)
    {
        var place = GetModelPosition(modelOffset);
        camera.Transform.Position = place + camProjRotateRevise with { X = 0 };
        camera.Transform.LookAt(place + Vector3.UnitY * aimTargetOffsetY);
    }

    /// <param name="modelOffset">how far the model stands from the place of the shared camera's</param>
    public void CameraSettingOfActorModel(Camera camera, AvatarModel dataAM, float modelOffset)
    {
        if (dataAM.camProjRotRevise is [var height, var depth, ..])
        {
            CameraSettingOfActorModel(camera, new Vector3(0, height, depth), dataAM.camProjPosRevise, modelOffset);
        }
    }

    /// <summary>Shows a model in an image of its own, beside others.</summary>
    public ActorModel? SetRawImage(RawImage? image, int modelId, Vector2 offsetlocalPos) =>
        image == null ? null : XUtility.AddMissingComponent<ModelPicture>(image.SceneObject).Show(modelId, offsetlocalPos);

    /// <summary>Loads a model for later; it answers in any case.</summary>
    public void LoadModel(int modelId, Action<bool> action)
    {
        if (GameTables.Instance.Row<AvatarModel>(modelId) is { } row)
        {
            AssetManager.LoadAssetWithPool(row.path, action);
        }
        else
        {
            action?.Invoke(false);
        }
    }

    /// <summary>Loads a model and makes it. Nothing comes of it when it is deleted before.</summary>
    /// <param name="created">runs when the model is there, or can't be had</param>
    /// <returns>the id under which it is shown</returns>
    public int CreateUIModel(int modelId, bool model_active, Vector3 offsetlocalPos, Action<int>? created)
    {
        var uid = ++m_counter;
        if (GameTables.Instance.Row<AvatarModel>(modelId) is not { } row)
        {
            return uid;
        }
        m_models[uid] = null;
        AssetManager.LoadAssetWithPool(row.path, _ =>
        {
            if (m_models.ContainsKey(uid))
            {
                m_models[uid] = JustCreateUIModel(row, model_active, offsetlocalPos);
                created?.Invoke(uid);
            }
        });
        return uid;
    }

    public ActorModel? GetUIModel(int uid) => m_models.GetValueOrDefault(uid) is { } model && model ? model : null;

    public void DeleteUIModel(int uid)
    {
        if (m_models.Remove(uid, out var model) && model)
        {
            EngineObject.Destroy(model);
        }
    }

    /// <summary>Shows what a skill looks like.</summary>
    /// <param name="skillEnd">runs in any case</param>
    public void ShowSkill(int model_uid, int skillId, Action? skillEnd) => ShowSkill(GetUIModel(model_uid), skillId, skillEnd);

    public void ShowSkill(ActorModel? model, int skillId, Action? skillEnd)
    {
        if (model != null && model && GameTables.Instance.Row<Skill>(skillId) is { } skill)
        {
            model.PlaySkillImmediate(skill, skillEnd);
        }
        else
        {
            skillEnd?.Invoke();
        }
    }

    public void ShowAction(ActorModel? model, string actionName, Action? actionEnd)
    {
        if (model != null && model && actionName.Length > 0)
        {
            model.PlayActionImmediate(actionName, actionEnd);
        }
        else
        {
            actionEnd?.Invoke();
        }
    }

    /// <summary>How the player's own role stands before the camera.</summary>
    public AvatarModel? GetPlayerAM() => GameTables.Instance.Row<AvatarModel>(EntityWorld.Instance.EntSelf?.FixModelID ?? 0);

    internal ActorModel? JustCreateUIModel(AvatarModel row, bool isActive, Vector3 offset)
    {
        var model = ModelPool.Instance.Get(row.id);
        if (!model)
        {
            return null;
        }
        model.ModelType = ActorModelType.UI;
        model.ModelLayer = LayerSystem.Layers.CameraRange;
        model.InitLocalPosition = offset with { Y = offset.Y + row.modelProjYRevise };
        model.Transform.LocalEulerAngles = new Vector3(0, row.modelProjRotateRevise, 0);
        model.Transform.LocalScale = new Vector3(row.scale);
        if (model.GetAnimator() is { } animator)
        {
            animator.Culling = AnimatorCulling.Always;
        }
        model.ChangeToIdle();
        model.SceneObject.SetActive(isActive);
        return model;
    }
}
