/*
 * Shows one level's heading and fills a pooled list with its talents, asking RoleTalentManager for
 * the data of each.
 */
namespace Game;

/// <summary>The talents that a level opens, one below the other.</summary>
public class TalentLevelZone : BaseUIBehaviour
{
    private const int LevelText = 719813;

    private ListPool list = null!;

    /// <summary>
    /// The pool may hold entries that are switched off; the filter leaves those out.
    /// </summary>
    public IEnumerable<RoleTalentItem> Items => Enumerable.Range(0, list.Items.Count).Select(list.GetItemComponent<RoleTalentItem>).Where(static item => item.SceneObject.ActiveSelf);

    public void RefreshTalents(IGrouping<int, int> zone)
    {
        // Made a list because the callback below fetches IDs by index, which a grouping doesn't
        // offer.
        var ids = zone.ToList();
        SetText("ZoneLevel", Words.Of(LevelText, zone.Key));
        list.Create(ids.Count, index => list.GetItemComponent<RoleTalentItem>(index).SetInfo(RoleTalentManager.Instance.GetDataCurrent(ids[index])!));
    }

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListPool>("ItemList");
    }
}
