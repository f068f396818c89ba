namespace Game;

/// <summary>What the chosen stage of the survival challenge brings.</summary>
public class SCItemPrizeUI : UIBase<SCItemPrizeUI>
{
    private ListPool Items;

    public void SCItemPrice()
    {
        var batch = SurvivalManager.Instance.GetCurrentInfo();
        Items.Create(batch?.currencyType.Count ?? 0, index =>
            Items.GetItemComponent<SCPrizeList>(index).UpdateItem(batch!.currencyType[index], batch.currencyNum.ElementAtOrDefault(index)));
    }

    protected override void InitUI()
    {
        base.InitUI();
        Items = FindComponent<ListPool>(nameof(Items));
        On("ButtonOK", Close);
    }

    protected override void AddListeners() => Listen(EventNames.SCItemPrice, SCItemPrice);

    protected override void UpdateDataUI() => SCItemPrice();
}
