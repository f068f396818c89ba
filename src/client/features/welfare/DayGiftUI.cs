namespace Game;

/// <summary>What today's login brings. It is claimed in the window of the operating activities.</summary>
public class DayGiftUI : UIBase<DayGiftUI>
{
    private const int FirstItemFX = 605;

    private ListPool items;
    private int glow;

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
        items.Create(gifts.Count, index =>
        {
            ItemShow.SetItem(items.Items[index]!, gifts[index].cfgId, gifts[index].count);
            if (index == 0)
            {
                glow = FXSpineManager.Instance.ReplaySpine(glow, FirstItemFX, items.Items[index]!.Transform, prefabName, uiDepth + 1);
            }
        });
        ShowPart("Imagego1", Manager.State > 0);
        ShowPart("Imagego2", Manager.State == 0);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        FXSpineManager.Instance.DeleteSpine(glow, false);
    }

    private void OnClickGet()
    {
        Close();
        EventDispatcher.Broadcast(EventNames.OpenActivityUI, -1);
    }
}
