using GameData;

namespace Game;

/// <summary>
/// Puts models before the camera whose picture the views show. The models stand far from every scene; one is shown at a
/// time, and the next takes its place when it is there.
/// </summary>
public partial class ModelDisplayManager
{
    public static readonly Vector3 ModelPoolPosition = new(-1000, -1000, 0);

    /// <summary>Where a model stands, relative to that place.</summary>
    public static readonly Vector2 OFFSET_TO_ROLESHOWUI = new(0, -0.1f);
    public static readonly Vector3 OFFSET_TO_ROLESELECTUI_V3 = new(0, -0.28f, -1.52f);

    private static ModelDisplayManager? m_instance;
    private static int modelFXMask = -1;

    /// <summary>By the ids that they are shown under; null while they load.</summary>
    private readonly Dictionary<int, ActorModel?> m_models = new();
    private int m_counter;

    public static ModelDisplayManager Instance => m_instance ??= new ModelDisplayManager();

    /// <summary>0 when none is shown.</summary>
    public static int CurrentActorModelUID { get; private set; }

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

    /// <summary>Loads a model for later; it answers in any case.</summary>
    public void LoadModel(int modelId, Action<bool> action)
    {
        if (DataReader<AvatarModel>.Get(modelId) is { } row)
        {
            AssetManager.LoadAssetWithPool(row.path, action);
        }
        else
        {
            action?.Invoke(false);
        }
    }

    /// <param name="callback">takes the id under which the model is shown</param>
    public void ShowModel(int modelId, bool model_active, Vector3 offsetlocalPos, Action<int> callback)
    {
        if (DataReader<AvatarModel>.Get(modelId) is not { } row)
        {
            return;
        }
        var uid = ++m_counter;
        m_models[uid] = null;
        AssetManager.LoadAssetWithPool(row.path, _ =>
        {
            if (!m_models.ContainsKey(uid))
            {
                return;
            }
            var model = JustCreateUIModel(uid, modelId, row, model_active, offsetlocalPos);
            DeleteModel();
            CurrentActorModelUID = uid;
            SetRTManager(row, model);
            callback?.Invoke(uid);
        });
    }

    public ActorModel? GetUIModel(int uid) => m_models.GetValueOrDefault(uid) is { } model && model ? model : null;

    public void DeleteModel()
    {
        if (CurrentActorModelUID < 1)
        {
            return;
        }
        RTManager.Instance?.ResetRotation();
        DeleteUIModel(CurrentActorModelUID);
        CurrentActorModelUID = 0;
    }

    public void DeleteUIModel(int uid)
    {
        if (m_models.Remove(uid, out var model) && model)
        {
            EngineObject.Destroy(model);
        }
    }

    private ActorModel? JustCreateUIModel(int uid, int modelId, AvatarModel row, bool isActive, Vector3 offset)
    {
        var model = ModelPool.Instance.Get(modelId);
        m_models[uid] = model;
        if (!model)
        {
            return null;
        }
        model.ModelLayer = LayerSystem.Layers.CameraRange;
        model.InitLocalPosition = offset with { Y = offset.Y + row.modelProjYRevise };
        model.Transform.LocalEulerAngles = new Vector3(0, row.modelProjRotateRevise, 0);
        model.Transform.LocalScale = new Vector3(row.scale);
        model.ChangeToIdle();
        model.SceneObject.SetActive(isActive);
        return model;
    }

    private static void SetRTManager(AvatarModel row, ActorModel? model)
    {
        if (!model || RTManager.Instance is not { } view)
        {
            return;
        }
        if (row.camProjRotRevise is [var height, var depth, ..])
        {
            view.CamProjRotateRevise = new Vector3(0, height, depth);
        }
        view.AimTargetOffsetY = row.camProjPosRevise;
        view.AimTarget = model.Transform;
    }
}
