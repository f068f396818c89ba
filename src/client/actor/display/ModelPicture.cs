using GameData;

namespace Game;

/// <summary>A picture of a model in a view that shows several: each has a camera and a place of its own, and ends with its image.</summary>
public class ModelPicture : Behaviour
{
    private const string TextureName = "temp_render_texture";
    private const string CameraName = "ui_temp_camera";
    private const float FieldOfView = 50;

    /// <summary>Metres from place to place; the first belongs to the camera that all views share.</summary>
    private const float Distance = 1000;

    private static readonly List<ModelPicture> Places = [];

    private Camera? camera;
    private RenderTexture? texture;

    public ActorModel? Model { get; private set; }

    public SceneObject? CameraObject => camera is { } made && made ? made.SceneObject : null;

    /// <summary>The image takes the shape of the screen.</summary>
    /// <returns>null for a model that can't be had</returns>
    public ActorModel? Show(int modelId, Vector2 offset)
    {
        DropModel();
        if (GameTables.Instance.Row<AvatarModel>(modelId) is not { } row)
        {
            return null;
        }
        var x = TakePlace() * Distance;
        var manager = ModelDisplayManager.Instance;
        Model = manager.JustCreateUIModel(row, true, new Vector3(offset.X + x, offset.Y, 0));
        camera ??= MakeCamera();
        manager.CameraSettingOfActorModel(camera, row, x);
        return Model;
    }

    protected override void OnEnable()
    {
        if (camera is { } made && made)
        {
            made.Enabled = true;
        }
    }

    /// <summary>Nobody sees it.</summary>
    protected override void OnDisable()
    {
        if (camera is { } made && made)
        {
            made.Enabled = false;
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
        if (Places.IndexOf(this) is >= 0 and var place)
        {
            Places[place] = null!;
        }
    }

    private int TakePlace()
    {
        var place = Places.IndexOf(this);
        if (place < 0)
        {
            place = Places.FindIndex(taken => taken is null);
            if (place < 0)
            {
                place = Places.Count;
                Places.Add(this);
            }
            Places[place] = this;
        }
        return place + 1;
    }

    private Camera MakeCamera()
    {
        UIConst.GetRealScreenSize(out var width, out var height);
        texture = new RenderTexture((int)width, (int)height) { Name = TextureName };
        var image = GetComponent<RawImage>()!;
        image.RectTransform.SetSize(0, width);
        image.RectTransform.SetSize(1, height);
        image.Texture = texture;
        var made = new SceneObject(CameraName).AddComponent<Camera>();
        made.ClearMode = ClearMode.Color;
        made.BackgroundColor = Color.Clear;
        made.TargetTexture = texture;
        made.CullingMask = ModelDisplayManager.ModelFXMask;
        made.FieldOfView = FieldOfView;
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
