namespace Game;

/// <summary>A role in an image of a view, in clothes that it needn't own. Drags over the image turn it.</summary>
public class DressedModel : Behaviour
{
    /// <summary>The heights, in metres, at which the image ends below and above.</summary>
    public Vector2 seen = new(-0.1f, 2.3f);

    /// <summary>Degrees by which it looks past the player.</summary>
    public float turn;

    private ModelPicture Picture => field ??= XUtility.AddMissingComponent<ModelPicture>(SceneObject);

    /// <returns>null for a body that can't be had</returns>
    public ActorModel? Show(ExteriorArithmeticUnit look)
    {
        var model = Turned(Picture.ShowBetween(look.FinalPersonModelID, seen.X, seen.Y));
        model?.Dress(look);
        return model;
    }

    /// <summary>Something that wears nothing.</summary>
    /// <returns>null for a model that can't be had</returns>
    public ActorModel? Show(int modelId) => Turned(Picture.ShowWhole(modelId, seen.X, seen.Y));

    protected override void Awake() => EventTriggerListener.Get(SceneObject).onDrag += drag => Picture.Model?.Turn(drag);

    private ActorModel? Turned(ActorModel? model)
    {
        if (model != null)
        {
            model.Transform.LocalRotation *= Rotations.FromEuler(0, turn, 0);
        }
        return model;
    }
}
