using Package;

namespace Game;

/// <summary>All titles: the player's, one of which can be worn, and behind them those that can still be earned.</summary>
public class TitleUI : UIBase<TitleUI>
{
    private ListPool TitlesList;

    protected override void InitUI()
    {
        base.InitUI();
        TitlesList = FindComponent<ListPool>("TitlesList");
    }

    protected override void AddListeners()
    {
        Listen(EventNames.RefreshTitleInfo, RefreshUI);
        Listen<int>(EventNames.UpdateWearInfo, _ => RefreshUI());
        Listen(TimeManagerEvent.UnscaleSecondPast, () => EachRow(static row => row.RefreshTime()));
    }

    /// <summary>It is a page of the role's window. Alone it needs a way out.</summary>
    protected override void UpdateDataUI()
    {
        SetMask(DEFAULT_MASK_A, Transform.Parent == UINodesManager.NormalUIRoot, true);
        RefreshUI();
    }

    private void RefreshUI()
    {
        if (!isVisible)
        {
            return;
        }
        List<(bool IsOwn, TitleInfo Title)> rows = [.. TitleManager.Instance.TitleListOwn.Select(static title => (true, title)), .. TitleManager.Instance.TitleList.Select(static title => (false, title))];
        TitlesList.Create(rows.Count, index => TitlesList.GetItemComponent<TitleUiItem>(index).UpdateItem(rows[index].IsOwn, rows[index].Title));
        TitleManager.Instance.SendLookTitle();
    }

    private void EachRow(Action<TitleUiItem> action)
    {
        if (isVisible)
        {
            TitlesList.Items.ForEach(row => action(row!.GetComponent<TitleUiItem>()!));
        }
    }
}
