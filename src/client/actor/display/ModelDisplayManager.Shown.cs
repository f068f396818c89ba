using GameData;

namespace Game;

// The models before the camera that all views share: a role, a pet, or one of the two balls.
public partial class ModelDisplayManager
{
    private const float GlobeFieldOfView = 30;
    private const string GlobePath = "Envi/Model/qiumian/BallPrefab";
    private const string BallName = "BallPrefab";
    private const string BallFieldOfView = "cameraFieldOfView";

    /// <summary>From the balls to the camera, and how high it looks.</summary>
    private static readonly Vector3 BallView = new(0.9f);
    private const float BallAim = 0.18f;

    private static readonly Vector3 GlobeAngles = new(300.1149f, 68.77782f, 0);

    /// <summary>0 when none is shown.</summary>
    public static int CurrentActorModelUID { get; private set; }

    public static int CurrentActorPetModelUID { get; private set; }

    public SceneObject? goTerrestrialGlobe { get; private set; }

    public SceneObject? elementBall { get; private set; }

    /// <summary>The next model takes the place of this one when it is there.</summary>
    /// <param name="callback">takes the id under which the model is shown</param>
    public void ShowModel(int modelId, bool model_active, Vector3 offsetlocalPos, Action<int>? callback) =>
        CreateUIModel(modelId, model_active, offsetlocalPos, uid =>
        {
            DeleteModel();
            CurrentActorModelUID = uid;
            SetRTManager(modelId, GetUIModel(uid));
            callback?.Invoke(uid);
        });

    public void ShowPetModel(int modelId, bool model_active, Vector3 offsetlocalPos, Action<int>? callback) =>
        CreateUIModel(modelId, model_active, offsetlocalPos, uid =>
        {
            DeletePetModel();
            CurrentActorPetModelUID = uid;
            SetRTManager(modelId, GetUIModel(uid));
            callback?.Invoke(uid);
        });

    public void HideModel(bool hide) => GetUIModel(CurrentActorModelUID)?.SceneObject.SetActive(!hide);

    public void HidePetModel(bool hide) => GetUIModel(CurrentActorPetModelUID)?.SceneObject.SetActive(!hide);

    public void DeleteModel()
    {
        if (CurrentActorModelUID > 0)
        {
            RTManager.Instance?.ResetRotation();
            DeleteUIModel(CurrentActorModelUID);
            CurrentActorModelUID = 0;
        }
    }

    public void DeletePetModel()
    {
        if (CurrentActorPetModelUID > 0)
        {
            RTManager.Instance?.ResetRotation();
            DeleteUIModel(CurrentActorPetModelUID);
            CurrentActorPetModelUID = 0;
        }
    }

    public void ShowTerrestrialGlobe(bool isShow) =>
        goTerrestrialGlobe = ShowBall(goTerrestrialGlobe, isShow, GlobePath, "Ball", GlobeAngles, GlobeFieldOfView, LayerSystem.Layers.CameraRange);

    public void ShowElementBall(bool isShow) => elementBall = ShowBall(
        elementBall,
        isShow,
        FileSystem.GetPathOfPrefab(BallName),
        "ball",
        Vector3.Zero,
        GameTables.Instance.Row<YWanFaSheZhi>(BallFieldOfView)?.num ?? 0,
        LayerSystem.Layers.BallItem);

    private static void SetRTManager(int modelId, ActorModel? model)
    {
        if (!model || RTManager.Instance is not { } view || GameTables.Instance.Row<AvatarModel>(modelId) is not { } row)
        {
            return;
        }
        view.TakePlaceFrom(row);
        view.AimTarget = model.Transform;
    }

    /// <summary>Balls are made once; hidden, they give the camera back its width.</summary>
    private static SceneObject? ShowBall(SceneObject? ball, bool isShow, string path, string child, Vector3 angles, float fieldOfView, string layer)
    {
        if (!isShow)
        {
            (ball ? ball : null)?.SetActive(false);
            CamerasMgr.SetRTCFieldOfView(0);
            return ball;
        }
        if ((ball is null || !ball) && AssetManager.AssetOfNoPool.LoadAssetNow(path, typeof(SceneObject)) is SceneObject template)
        {
            ball = EngineObject.Instantiate(template);
            ball.Transform.SetParent(ModelPool.Instance.Root, false);
            ViewTools.ResetTransform(ball.Transform);
            LayerSystem.SetGameObjectLayer(ball, layer, LayerSystem.IgnoreLayerType.None);
        }
        if (ball?.Transform.Find(child) is not { } sphere)
        {
            return ball;
        }
        sphere.EulerAngles = angles;
        ball.SetActive(true);
        if (RTManager.Instance is { } view)
        {
            (view.CamProjRotateRevise, view.AimTargetOffsetY, view.AimTarget) = (BallView, BallAim, sphere);
        }
        CamerasMgr.SetRTCFieldOfView(fieldOfView);
        return ball;
    }
}
