using GameData;

namespace Game;

/// <summary>The VIP cards, without which a level grants nothing: one is chosen, and a panel tells what it brings.</summary>
public partial class PrivilegeUIViewModel
{
    private const int SecondsOfDay = 86400;
    private const int DaysText = 530574;
    private const int TooEarlyText = 508069;
    private const int QuestionTitle = 71012;
    private const int QuestionText = 530571;

    public ObservableCollection<OOCardItem> LimitCardItems { get; } = [];

    /// <summary>The chosen card.</summary>
    public int limitCardType { get; set => Set(ref field, value); }

    public string TextTitleStr { get; set => Set(ref field, value); } = "";

    /// <summary>How long it runs, and the diamonds that come with it.</summary>
    public string TextTitleValue { get; set => Set(ref field, value); } = "";

    public ObservableCollection<OOItem2SpecialItem> CardEffectContent { get; } = [];

    public string CardPrice { get; set => Set(ref field, value); } = "";

    /// <summary>Grey while the card can't be bought; a press says why.</summary>
    public SpriteRenderer? BuyButton { get; set => Set(ref field, value); }

    private OOCardItem? ChosenCard => LimitCardItems.FirstOrDefault(card => card.Row.ID == limitCardType);

    public void OnBtnLimitCardBuy()
    {
        if (ChosenCard is not { } card)
        {
            return;
        }
        if (!CanBuy(card.Row))
        {
            Toast.Show(TooEarlyText);
        }
        else if (RechargeManager.Instance.GetCardGoods(card.Row.ID) is { } goods)
        {
            Dialog.Ask(Words.Of(QuestionText, card.CardName, card.Price), () => RechargeManager.Instance.ExecutionToRechargeDiamond(goods.ID), title: QuestionTitle);
        }
    }

    /// <summary>One that runs can be had again in its last days.</summary>
    private static bool CanBuy(VipXianShiQia card) => VIPManager.Instance.GetCardSecondsLeft(card.ID) <= card.buyingTime * SecondsOfDay;

    /// <summary>The dearest first.</summary>
    private void RefreshLimitPages(int cardId)
    {
        LimitCardItems.Clear();
        LimitCardItems.Add(DataReader<VipXianShiQia>.DataList.AsEnumerable().Reverse().Select(row => new OOCardItem(row, () => RefreshCardPanelInfo(row.ID))));
        RefreshCardPanelInfo(cardId);
    }

    private void RefreshCardPanelInfo(int cardId)
    {
        limitCardType = cardId;
        foreach (var other in LimitCardItems)
        {
            other.ImageSelectVisibility = other.Row.ID == cardId;
        }
        if (ChosenCard is not { } card)
        {
            return;
        }
        (TextTitleStr, CardPrice) = (card.CardName, card.Price);
        TextTitleValue = Words.Of(DaysText, card.Row.dayAmount, card.Row.addDiamonds);
        CardEffectContent.Clear();
        CardEffectContent.Add(OOPrivilegePageDetail.Describe(card.Row.titleId, card.Row.timeLimit));
        BuyButton = ButtonColorMgr.GetButton(CanBuy(card.Row) ? ButtonColorMgr.BTN.ORANGE : ButtonColorMgr.BTN.GRAY);
    }
}
