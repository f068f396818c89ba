namespace Game;

/// <summary>The player's role as it looks now, in an image of a view. Drags over the image turn it.</summary>
public class SelfModel : Behaviour
{
    /// <summary>Metres that the model stands lower in its image: there is room above it for wings.</summary>
    public float lower;

    private int shownModel;

    public ActorModel? Model { get; private set; }

    protected override void Awake() => EventTriggerListener.Get(SceneObject).onDrag += drag => Model?.Turn(drag);

    protected override void OnEnable()
    {
        EventDispatcher.AddListener(EquipCustomization.ACTSELF_CHANGE_WEAPON, Dress);
        EventDispatcher.AddListener<int, int, bool>(ExteriorArithmeticUnitEvent.WingChanged, OnChanged);
        Refresh();
    }

    protected override void OnDisable()
    {
        EventDispatcher.RemoveListener(EquipCustomization.ACTSELF_CHANGE_WEAPON, Dress);
        EventDispatcher.RemoveListener<int, int, bool>(ExteriorArithmeticUnitEvent.WingChanged, OnChanged);
    }

    private void OnChanged(int wing, int level, bool isHidden) => Refresh();

    /// <summary>Who rides stands here on foot.</summary>
    private void Refresh()
    {
        if (EntityWorld.Instance.EntSelf is not { ExteriorUnit: var look })
        {
            return;
        }
        var id = look.FinalPersonModelID;
        if (id != shownModel || Model is null || !Model)
        {
            shownModel = id;
            Model = ModelDisplayManager.Instance.SetRawImage(GetComponent<RawImage>(), id, ModelDisplayManager.OFFSET_TO_ROLESHOWUI with { Y = ModelDisplayManager.OFFSET_TO_ROLESHOWUI.Y - lower });
        }
        Dress();
    }

    private void Dress()
    {
        if (Model is { } model && model && EntityWorld.Instance.EntSelf is { ExteriorUnit: var look })
        {
            model.Dress(look);
        }
    }
}
