namespace Game;

/// <summary>All achievements: what can be claimed stands on top.</summary>
public class AchievementUI : UIBase<AchievementUI>
{
    private ListView2 list;
    private ScrollView scroll;

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListView2>("ListItems");
        scroll = FindComponent<ScrollView>("ScrollRect");
    }

    protected override void AddListeners() => Listen(AchievementManager.RefreshAchievementInfoEvent, FillRows);

    protected override void UpdateDataUI()
    {
        FillRows();
        scroll.VerticalNormalizedPosition = 1;
        list.DoAnimation();
    }

    private void FillRows()
    {
        var all = AchievementManager.Instance.AllIdList;
        list.CreateRow(all.Count);
        for (var i = 0; i < all.Count; i++)
        {
            list.Items[i].GetComponent<AchievementItem>()!.UpdateItem(all.GetAt(i).Key);
        }
    }
}
