namespace Game;

/// <summary>A role in an image of a view, in clothes that it needn't own. Drags over the image turn it.</summary>
public class DressedModel : Behaviour
{
    /// <summary>The heights, in metres, at which the image ends below and above.</summary>
    public Vector2 seen = new(-0.1f, 2.3f);

    /// <summary>Degrees by which it looks past the player.</summary>
    public float turn;

    private ModelPicture Picture => field ??= XUtility.AddMissingComponent<ModelPicture>(SceneObject);

    public void Show(ExteriorArithmeticUnit look)
    {
        if (Picture.ShowBetween(look.FinalModelID, seen.X, seen.Y) is { } model)
        {
            model.Transform.LocalRotation *= Rotations.FromEuler(0, turn, 0);
            model.Dress(look);
        }
    }

    protected override void Awake() => EventTriggerListener.Get(SceneObject).onDrag += drag => Picture.Model?.Turn(drag);
}
