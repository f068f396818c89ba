using GameData;
using Names = Game.OOCardItem.Names;

namespace Game;

/// <summary>A VIP card: what it grants, for how long, and for what price.</summary>
public partial class OOCardItem(VipXianShiQia row) : ObservableObject
{
    private const int SecondsOfDay = 86400;
    private const int PriceText = 508028;
    private const int TooEarlyText = 508069;
    private const int DaysText = 530574;
    private const int Title = 71012;
    private const int QuestionText = 530571;

    public SpriteRenderer? GoodsIcon { get; } = GameDataUtils.GetIcon(row.icon);

    public string CardName { get; } = Words.Of(row.name);

    public string Price { get; } = Words.Of(PriceText, row.Diamond / 100f);

    public string Days { get; } = Words.Of(DaysText, row.dayAmount, row.addDiamonds);

    public ObservableCollection<OOItem2SpecialItem> Effects { get; } = new(Describe(row.timeLimit));

    public bool CanBuy => SecondsLeft <= row.buyingTime * SecondsOfDay;

    /// <summary>Of the card of this kind that the player has.</summary>
    private int SecondsLeft => (VIPManager.Instance.LimitCardData is var cards ? row.ID switch
    {
        1 => cards.silver,
        2 => cards.gold,
        3 => cards.diamond,
        _ => cards.forever,
    }
    : 0) - TimeManager.Instance.PreciseServerSecond;

    public static IEnumerable<OOItem2SpecialItem> Describe(List<int> effects) => effects
        .Select(static id => GameTables.Instance.Row<VipXiaoGuo>(id)?.name ?? 0)
        .Where(static name => name > 0)
        .Select(static name => new OOItem2SpecialItem { Content = Words.Of(name), Icon = ResourceManager.GetIconSprite("j_diamond001") });

    public void OnButtonClick()
    {
        if (!CanBuy)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(TooEarlyText));
        }
        else if (RechargeManager.Instance.GetCardGoods(row.ID) is { } goods)
        {
            DialogBoxUIViewModel.Instance.ShowAsOKCancel(
                Words.Of(Title), Words.Of(QuestionText, CardName, Price), null, () => RechargeManager.Instance.ExecutionToRechargeDiamond(goods.ID));
        }
    }
}

public class CardItem : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("GoodsIcon", Names.Attr_GoodsIcon);
        BindText("ItemName", Names.Attr_CardName);
        BindText("Days", Names.Attr_Days);
        BindText("Price", Names.Attr_Price);
        BindList("Effects", "CardLine", Names.Attr_Effects);
    }

    protected override void EventsBinding() => BindClick("BtnLimitCardBuy", Names.Event_OnButtonClick);
}
