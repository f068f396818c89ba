namespace Game;

/// <summary>How good a career is at something, in stars.</summary>
public class ChangeCareerFeature : BaseUIBehaviour
{
    private const int MostStars = 5;

    public void Show(string name, int stars)
    {
        SetText("FeatureName", name);
        for (var star = 1; star <= MostStars; star++)
        {
            ResourceManager.SetSprite(FindComponent<Image>("FeatureStar" + star), ResourceManager.GetIconSprite(star <= stars ? "fb_star_1" : "fb_star_2"));
        }
    }
}
