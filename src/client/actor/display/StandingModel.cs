namespace Game;

/// <summary>Somebody who belongs to a view and stands in an image of it: the keeper of a shop, the host of a feast.</summary>
public class StandingModel : Behaviour
{
    /// <summary>A row of the table of models.</summary>
    public int model;

    /// <summary>The heights, in metres, at which the image ends below and above.</summary>
    public Vector2 seen = new(-0.1f, 2);

    protected override void Start() => XUtility.AddMissingComponent<ModelPicture>(SceneObject).ShowBetween(model, seen.X, seen.Y);
}
