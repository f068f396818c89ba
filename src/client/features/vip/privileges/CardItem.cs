using GameData;
using Names = Game.OOCardItem.Names;

namespace Game;

/// <summary>A VIP card: what it grants, for how long, and for what price.</summary>
public partial class OOCardItem(VipXianShiQia row) : ObservableObject
{
    private const int SecondsOfDay = 86400;
    private const int TooEarlyText = 508069;
    private const int DaysText = 530574;
    private const int Title = 71012;
    private const int QuestionText = 530571;

    public SpriteRenderer? GoodsIcon { get; } = GameDataUtils.GetIcon(row.icon);

    public string CardName { get; } = Words.Of(row.name);

    public string Price { get; } = RechargeManager.Instance.GetCardGoods(row.ID) is { } goods
        ? RechargeManager.Instance.ooGetRechargeUnitPrice(goods)
        : RechargeManager.DescribePrice(row.Diamond / 100f);

    public string Days { get; } = Words.Of(DaysText, row.dayAmount, row.addDiamonds);

    public ObservableCollection<OOItem2SpecialItem> Effects { get; } = new(Describe(row.timeLimit));

    /// <summary>Grey while it can't be bought; a press says why.</summary>
    public SpriteRenderer? Button => ButtonColorMgr.GetButton(CanBuy ? ButtonColorMgr.BTN.ORANGE : ButtonColorMgr.BTN.GRAY);

    /// <summary>One that runs can be had again in its last days.</summary>
    private bool CanBuy => VIPManager.Instance.GetCardSecondsLeft(row.ID) <= row.buyingTime * SecondsOfDay;

    public static IEnumerable<OOItem2SpecialItem> Describe(List<int> effects) => effects
        .Select(static id => GameTables.Instance.Row<VipXiaoGuo>(id)?.name ?? 0)
        .Where(static name => name > 0)
        .Select(static name => MakeLine(Words.Of(name)));

    public static OOItem2SpecialItem MakeLine(string words) => new() { Content = words, Icon = ResourceManager.GetIconSprite("j_diamond001") };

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
        BindSprite("BtnLimitCardBuy", Names.Attr_Button);
        BindList("Effects", "CardLine", Names.Attr_Effects);
    }

    protected override void EventsBinding() => BindClick("BtnLimitCardBuy", Names.Event_OnButtonClick);
}
