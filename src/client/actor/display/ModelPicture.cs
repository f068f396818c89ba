using GameData;

namespace Game;

/// <summary>A picture of a model in a view that shows several: each has a camera and a place of its own, and ends with its image.</summary>
public class ModelPicture : Behaviour
{
    private const string TextureName = "temp_render_texture";
    private const string CameraName = "ui_temp_camera";
    private const float FieldOfView = 50;

    // A face, in metres of somebody who isn't scaled.

    private const float FaceFieldOfView = 26;
    private const float FaceHeight = 1.55f;
    private const float FaceDistance = 1.7f;

    /// <summary>From this radius on it is an animal: its head hangs before its feet, and is seen with the neck.</summary>
    private const float AnimalRadius = 0.6f;
    private const float AnimalNeck = 0.4f;
    private const float AnimalCrown = 1.45f;

    /// <summary>Metres from place to place; the first belongs to the camera that all views share.</summary>
    private const float Distance = 1000;

    private static readonly List<ModelPicture> Places = [];

    private Camera? camera;
    private RenderTexture? texture;

    /// <summary>Metres from the place of the shared camera.</summary>
    private float place;
    private int shownFace;

    public ActorModel? Model { get; private set; }

    public SceneObject? CameraObject => camera is { } made && made ? made.SceneObject : null;

    /// <summary>The image takes the shape of the screen.</summary>
    /// <returns>null for a model that can't be had</returns>
    public ActorModel? Show(int modelId, Vector2 offset)
    {
        if (Place(modelId, offset) is { } row)
        {
            camera = camera is { } made && made ? made : MakeCameraOfScreen();
            ModelDisplayManager.Instance.CameraSettingOfActorModel(camera, row, place);
        }
        return Model;
    }

    /// <summary>Head and shoulders. The image keeps its size, and a face that is there already stays.</summary>
    /// <returns>null for a model that can't be had</returns>
    public ActorModel? ShowFace(int modelId)
    {
        if (modelId == shownFace && Model is { } shown && shown)
        {
            return shown;
        }
        shownFace = modelId;
        if (GameTables.Instance.Row<AvatarModel>(modelId) is { modelRadius: >= AnimalRadius } animal)
        {
            var size = animal.modelHeight / animal.scale;
            return ShowBetween(modelId, size * AnimalNeck, size * AnimalCrown);
        }
        if (Place(modelId, Vector2.Zero) is { } row)
        {
            var size = GetComponent<RawImage>()!.RectTransform.Rect.Size;
            camera = camera is { } made && made ? made : MakeCamera((int)size.X, (int)size.Y, FaceFieldOfView);
            var height = FaceHeight * row.scale;
            ModelDisplayManager.CameraSettingOfActorModel(camera, new Vector3(0, height, FaceDistance * row.scale), height, place);
        }
        return Model;
    }

    /// <summary>Somebody between two heights, in metres of who isn't scaled. The image keeps its size.</summary>
    /// <returns>null for a model that can't be had</returns>
    public ActorModel? ShowBetween(int modelId, float low, float high)
    {
        if (Place(modelId, Vector2.Zero) is { } row)
        {
            var size = GetComponent<RawImage>()!.RectTransform.Rect.Size;
            camera = camera is { } made && made ? made : MakeCamera((int)size.X, (int)size.Y, FaceFieldOfView);
            var middle = (low + high) / 2 * row.scale;
            var distance = (high - low) / 2 * row.scale / MathF.Tan(float.DegreesToRadians(FaceFieldOfView) / 2);
            ModelDisplayManager.CameraSettingOfActorModel(camera, new Vector3(0, middle, distance), middle, place);
        }
        return Model;
    }

    /// <summary>For a model that wants to be seen otherwise. Three numbers move or turn the camera; none, or zeros, leave it.</summary>
    /// <param name="position">metres from the model's place</param>
    public void SetCamera(List<float> position, List<float> degrees)
    {
        if (CameraObject?.Transform is not { } eye)
        {
            return;
        }
        if (Read(position) is { } offset)
        {
            eye.Position = ModelDisplayManager.GetModelPosition(place) + offset;
        }
        if (Read(degrees) is { } angles)
        {
            eye.LocalRotation = Rotations.FromEuler(angles);
        }

        static Vector3? Read(List<float> numbers) => numbers is [var x, var y, var z] && new Vector3(x, y, z) is var read && read != Vector3.Zero ? read : null;
    }

    /// <summary>The same in metres of the world, and giants are seen from further away.</summary>
    /// <returns>null for a model that can't be had</returns>
    public ActorModel? ShowWhole(int modelId, float low, float high)
    {
        var row = GameTables.Instance.Row<AvatarModel>(modelId);
        var size = row == null ? 0 : Math.Max(row.modelHeight, row.modelRadius * 3);
        var scale = Math.Max(1, size / high) / (row?.scale ?? 1);
        return ShowBetween(modelId, low * scale, high * scale);
    }

    /// <summary>The image stays as it is, also when the scene goes in which the model stands.</summary>
    public void Freeze()
    {
        if (camera is { } made && made)
        {
            made.Enabled = false;
        }
    }

    protected override void OnEnable()
    {
        if (camera is { } made && made)
        {
            made.Enabled = true;
            Model?.SceneObject.SetActive(true);
        }
    }

    /// <summary>Nobody sees it.</summary>
    protected override void OnDisable()
    {
        if (camera is { } made && made)
        {
            made.Enabled = false;
            Model?.SceneObject.SetActive(false);
        }
    }

    protected override void OnDestroy()
    {
        DropModel();
        if (CameraObject is { } made)
        {
            Destroy(made);
        }
        if (texture is { } picture && picture)
        {
            Destroy(picture);
        }
        if (Places.IndexOf(this) is >= 0 and var taken)
        {
            Places[taken] = null!;
        }
    }

    private AvatarModel? Place(int modelId, Vector2 offset)
    {
        DropModel();
        if (GameTables.Instance.Row<AvatarModel>(modelId) is not { } row)
        {
            return null;
        }
        place = TakePlace() * Distance;
        Model = ModelDisplayManager.Instance.JustCreateUIModel(row, true, new Vector3(offset.X + place, offset.Y, 0));
        return row;
    }

    private int TakePlace()
    {
        var index = Places.IndexOf(this);
        if (index < 0)
        {
            index = Places.FindIndex(taken => taken is null);
            if (index < 0)
            {
                index = Places.Count;
                Places.Add(this);
            }
            Places[index] = this;
        }
        return index + 1;
    }

    private Camera MakeCameraOfScreen()
    {
        UIConst.GetRealScreenSize(out var width, out var height);
        var rect = GetComponent<RawImage>()!.RectTransform;
        rect.SetSize(0, width);
        rect.SetSize(1, height);
        return MakeCamera((int)width, (int)height, KeepSize(height));
    }

    /// <summary>A higher screen shows more around the model, not a larger one: what stands beside it keeps its size, too.</summary>
    private static float KeepSize(float height) =>
        float.RadiansToDegrees(2 * MathF.Atan(MathF.Tan(float.DegreesToRadians(FieldOfView) / 2) * height / UIConst.UI_SIZE_HEIGHT));

    /// <summary>Again after a change of the scene, which takes the old one with it.</summary>
    private Camera MakeCamera(int width, int height, float fieldOfView)
    {
        if (texture is { } old && old)
        {
            Destroy(old);
        }
        texture = new RenderTexture(width, height) { Name = TextureName };
        GetComponent<RawImage>()!.Texture = texture;
        var made = new SceneObject(CameraName).AddComponent<Camera>();
        made.ClearMode = ClearMode.Color;
        made.BackgroundColor = Color.Clear;
        made.BringsLight = true;
        made.TargetTexture = texture;
        made.CullingMask = ModelDisplayManager.ModelFXMask;
        made.FieldOfView = fieldOfView;
        return made;
    }

    private void DropModel()
    {
        if (Model is { } old && old)
        {
            Destroy(old);
        }
        Model = null;
    }
}
