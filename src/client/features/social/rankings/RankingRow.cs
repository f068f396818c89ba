namespace Game;

/// <summary>The ground of a row in a ranking, with its place: gold, silver and bronze for the first three.</summary>
public class RankingRow : Behaviour
{
    private const int Shining = 3;

    public Image shine;
    public RankingPlace place;

    /// <param name="number">from 1</param>
    public void Show(int number)
    {
        place.Show(number);
        var isFirst = number is >= 1 and <= Shining;
        shine.SceneObject.SetActive(isFirst);
        if (isFirst)
        {
            ResourceManager.SetIconSprite(shine, "row_place_" + number);
        }
    }
}
