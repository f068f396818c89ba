namespace Game;

/// <summary>What today's login brings. It is claimed in the window of the operating activities.</summary>
public class DayGiftUI : UIBase<DayGiftUI>
{
    private ListPool items;

    private static DayGiftManager Manager => DayGiftManager.Instance;

    protected override void Preprocessing() => ButtonCloseName = "ClosedButton";

    protected override void InitUI()
    {
        base.InitUI();
        items = FindComponent<ListPool>("Items");
        On("ButtonGet", OnClickGet);
    }

    protected override void UpdateDataUI()
    {
        var gifts = Manager.DataInfo?.items ?? [];
        items.Create(gifts.Count, index => ItemShow.SetItem(items.Items[index]!, gifts[index].cfgId, gifts[index].count));
        ShowPart("Imagego1", Manager.State > 0);
        ShowPart("Imagego2", Manager.State == 0);
    }

    private void OnClickGet()
    {
        Close();
        EventDispatcher.Broadcast(EventNames.OpenActivityUI, -1);
    }
}
