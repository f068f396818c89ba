namespace Game;

/// <summary>A place in a ranking: a medal for the first three, a number for the others.</summary>
public class RankingPlace : Behaviour
{
    private const int Medals = 3;

    public Image medal;
    public Text number;

    /// <param name="place">from 1; below that nobody has one</param>
    public void Show(int place)
    {
        var hasMedal = place is >= 1 and <= Medals;
        medal.SceneObject.SetActive(hasMedal);
        number.Content = hasMedal ? "" : place < 1 ? "-" : place.ToString();
        if (hasMedal)
        {
            ResourceManager.SetIconSprite(medal, "icon_paiming_" + place);
        }
    }
}
