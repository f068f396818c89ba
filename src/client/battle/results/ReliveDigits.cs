namespace Game;

/// <summary>The seconds until a role gets up again, as one or two pictures. Both views that count them call their parts alike.</summary>
public class ReliveDigits
{
    private const string DigitSprite = "fight_combofont_";
    private const int MostSeconds = 99;

    private readonly Image tens;
    private readonly Image units;
    private readonly Vector3 alone;
    private readonly Vector3 first;
    private readonly Vector3 second;

    /// <param name="prefix">of the names of its parts</param>
    public ReliveDigits(BaseUIBehaviour view, string prefix)
    {
        tens = view.FindComponent<Image>(prefix + "Num0");
        units = view.FindComponent<Image>(prefix + "Num1");
        alone = view.FindTransform(prefix + "NumSlot0").LocalPosition;
        first = view.FindTransform(prefix + "NumSlot1").LocalPosition;
        second = view.FindTransform(prefix + "NumSlot2").LocalPosition;
    }

    public void Show(int seconds)
    {
        var shown = Math.Clamp(seconds, 0, MostSeconds);
        var hasTens = shown > 9;
        tens.SceneObject.SetActive(hasTens);
        tens.Transform.LocalPosition = first;
        units.Transform.LocalPosition = hasTens ? second : alone;
        ResourceManager.SetIconSprite(tens, DigitSprite + (shown / 10));
        ResourceManager.SetIconSprite(units, DigitSprite + (shown % 10));
    }
}
