namespace Game;

/// <summary>The ways to become stronger, the weakest first, beside what others of this level have.</summary>
public class StrongerUI : UIBase<StrongerUI>
{
    private const int HeaderText = 530817;

    private ListView2 list;

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListView2>("ListItems");
        SetText("Header", Words.Of(HeaderText));
    }

    protected override void AddListeners() => ListenWhileShown(EventNames.OnGetRoleAttrChangedNty, RefreshUI);

    protected override void UpdateDataUI()
    {
        RefreshUI();
        FindComponent<ScrollView>("ListScrollRect").VerticalNormalizedPosition = 1;
        list.DoAnimation();
    }

    private void RefreshUI()
    {
        SetText("TextPowerNum", $"{EntityWorld.Instance.EntSelf?.Fighting}");
        if (StrongerManager.Standard is { } standard)
        {
            SetText("TextMaxPowerNum", $"{standard.idealStrength}");
        }
        var ways = StrongerManager.Instance.GetCanShowStrongerDataList();
        list.CreateRow(ways.Count);
        for (var i = 0; i < ways.Count; i++)
        {
            list.Items[i].GetComponent<StrongerUiItem>()!.UpdateItem(ways[i]);
        }
    }
}
