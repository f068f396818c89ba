/*
 * Splits a list of rewards over two pools and fills each by index; an empty part still goes to its
 * pool, with a count of 0.
 */
namespace Game;

/// <summary>Things in one row, or in two when there are many.</summary>
public class RewardRows(ListPool above, ListPool below)
{
    public const int MostInOneRow = 4;

    public void Show(List<(int Id, long Count)> things)
    {
        // 4 things stay above; 5 become 2 above and 3 below, as the halving rounds down.
        var first = things.Count <= MostInOneRow ? things.Count : things.Count / 2;
        Fill(above, things[..first]);
        Fill(below, things[first..]);
    }

    public void SetActive(bool isShown)
    {
        above.SceneObject.SetActive(isShown);
        below.SceneObject.SetActive(isShown);
    }

    private static void Fill(ListPool row, List<(int Id, long Count)> things) =>
        row.Create(things.Count, index => row.GetItemComponent<RewardItem>(index).SetRewardItem(things[index].Id, things[index].Count));
}
