using GameData;
using Package;

namespace Game;

/// <summary>Things to toss a coin for: each call that is right makes the chosen one cheaper.</summary>
public class ActivityTossDiscountUI : UIBase<ActivityTossDiscountUI>
{
    private const int RulesTitle = 330014;
    private const int RulesText = 1006001;
    private const int DiscountText = 530149;
    private const int OldPriceText = 531004;
    private const int WonText = 530156;
    private const int LostText = 530158;
    private const int LowestText = 731401;
    private const int NoCoinText = 731402;
    private const int GiveUpText = 731403;
    private const int OwnedText = 1005027;
    private const float TurnsOfToss = 5;
    private const float TossSeconds = 0.9f;

    private ChoiceList<ActivityTossDiscountItem, DiscountItemsInfo> goods;
    private TimeCountDown? countDown;
    private bool isTossing;

    public static ActivityTossDiscountUI? Shown => Instance is { IsActiveAndEnabled: true } view ? view : null;

    /// <summary>What the last question was about.</summary>
    public int AskedToBuy { get; private set; }

    private static ActivityTossDiscountManager Manager => ActivityTossDiscountManager.Instance;

    /// <summary>The coin is for the thing that is looked at.</summary>
    private bool IsForThis => goods.Chosen is { } looked && looked.id == Manager.CurrentShangPinId;

    public void Refresh()
    {
        if (!isTossing)
        {
            Show(goods.Chosen?.id ?? 0);
        }
    }

    public void ShowToss(bool isRight)
    {
        isTossing = true;
        StartRoutine(Toss(isRight));
    }

    protected override void InitUI()
    {
        base.InitUI();
        goods = new(FindComponent<ListPool>("Goods"), static (cell, info) => cell.Show(info), _ => ShowChosen());
        OnSingle("ButtonHeadShow", () => Call(true));
        OnSingle("ButtonHeadBack", () => Call(false));
        OnSingle("ButtonSelectAlert", Choose);
        On("ButtonBuy", AskToBuy);
        On("ButtonGetPro", () => PopButtonTabsManager.Open(FindTransform("ButtonGetPro"), FindWaysToCoins()));
        On("ButtonRules", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, RulesTitle, RulesText));
    }

    protected override void AddListeners() => Listen(EventNames.OnUpdateGoods, ShowCoins); // some come at midnight

    protected override void UpdateDataUI()
    {
        isTossing = false;
        FindTransform("Coin").LocalScale = Vector3.One; // the window may have been closed while it turned
        Show(Manager.CurrentShangPinId);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        countDown?.Dispose();
        countDown = null;
    }

    private void Show(int id)
    {
        SetText("Result", "");
        goods.Show(Manager.Goods, Manager.Goods.FindIndex(each => each.id == id));
        countDown?.Dispose();
        countDown = new TimeCountDown(Manager.SecondsLeft, TimeFormat.HHMMSS, ShowTime, ShowTime, true);
        ShowTime();
    }

    private void ShowTime() => SetText("Time", Manager.HasChosen ? countDown?.GetTime() ?? "" : "");

    private void ShowChosen()
    {
        if (goods.Chosen is not { } info || GameTables.Instance.Row<ShangPin>(info.id) is not { } row)
        {
            return;
        }
        FindComponent<ItemCell>("ChosenCell").Show(row.goodsPool);
        SetText("ChosenCount", row.num > 1 ? $"{row.num}" : "");
        SetText("ChosenName", GameDataUtils.GetItemName(row.goodsPool));
        SetText("OldPrice", Price(row, info) < row.diamond ? $"{Words.Of(OldPriceText)}{row.diamond}" : "");
        SetText("Price", $"{Price(row, info)}");
        ShowCoins();
        ShowPart("Result", IsForThis);
        ShowPart("Calls", IsForThis);
        ShowPart("ButtonSelectAlert", !IsForThis);
        Enable("ButtonSelectAlert", info.num > 0);
        Enable("ButtonBuy", info.num > 0);
    }

    private void ShowCoins() => SetText("Coins", $"{BackpackManager.Instance.OnGetGoodCount(ActivityTossDiscountManager.gameNeedItemId)}");

    private List<ButtonInfoData> FindWaysToCoins() =>
    [
        PopButtonTabsManager.GetButtonDataTreasure1(Close),
        PopButtonTabsManager.GetButtonDataFightBoss(Close),
        PopButtonTabsManager.GetButtonDataRewardTask(Close),
        PopButtonTabsManager.GetButtonDataDarkTrial(Close),
        PopButtonTabsManager.GetButtonDataZeroCityTask(Close),
    ];

    private static int Price(ShangPin row, DiscountItemsInfo info) => StorePrices.Reduce(row.diamond, (int)info.discount);

    private void AskToBuy()
    {
        if (goods.Chosen is { } info && GameTables.Instance.Row<ShangPin>(info.id) is { } row && !TellIfOwned(row))
        {
            AskedToBuy = info.id;
            BuyUIViewModel.Open(_ => Manager.sendBuyDiscountItemReq(info.id)).RefreshInfo(row.goodsPool, row.num, Price(row, info), MoneyType.Diamond);
        }
    }

    /// <summary>A costume that is his, or waits in his bag to be so.</summary>
    private static bool TellIfOwned(ShangPin row)
    {
        var isOwned = GameTables.Instance.Row<Items>(row.goodsPool) is { fashionId: { Length: > 0 } costume }
            && (FashionManager.Instance.IsHasEternalFashion(costume) || BackpackManager.Instance.OnGetGoodCount(row.goodsPool) > 0);
        if (isOwned)
        {
            Toast.Show(OwnedText);
        }
        return isOwned;
    }

    private void Choose()
    {
        var wanted = goods.Chosen!.id;
        if (GameTables.Instance.Row<ShangPin>(wanted) is { } row && TellIfOwned(row))
        {
            return; // before another choice is given up for it
        }
        if (!Manager.HasChosen)
        {
            Manager.SendSelectItemReq(wanted);
            return;
        }
        Dialog.Ask(GiveUpText, () =>
        {
            Manager.SendReplaceItemReq();
            Manager.SendSelectItemReq(wanted);
        });
    }

    private void Call(bool isHead)
    {
        if (isTossing || goods.Chosen is not { } info || GameTables.Instance.Row<ShangPin>(info.id) is not { } row)
        {
            return;
        }
        if (info.discount <= row.discount[^1])
        {
            Toast.Show(LowestText);
        }
        else if (BackpackManager.Instance.OnGetGoodCount(ActivityTossDiscountManager.gameNeedItemId) < 1)
        {
            Toast.Show(NoCoinText);
        }
        else
        {
            Manager.SendFlipCoinReq(isHead);
        }
    }

    /// <summary>The coin turns, slower and slower, and lies on the side that fell.</summary>
    private System.Collections.IEnumerator Toss(bool isRight)
    {
        var coin = FindComponent<Image>("Coin");
        var isHead = Manager.IsSelectHead == isRight;
        SetText("Result", "");
        for (float passed = 0; passed < TossSeconds; passed += FrameClock.DeltaTime)
        {
            var turn = Ease.CubeOut(passed / TossSeconds) * TurnsOfToss * MathF.PI;
            coin.Transform.LocalScale = new Vector3(1, MathF.Max(0.05f, MathF.Abs(MathF.Cos(turn))), 1);
            ResourceManager.SetIconSprite(coin, MathF.Cos(turn) > 0 == isHead ? "toss_head" : "toss_tail");
            yield return null;
        }
        coin.Transform.LocalScale = Vector3.One;
        ResourceManager.SetIconSprite(coin, isHead ? "toss_head" : "toss_tail");
        isTossing = false;
        Show(Manager.CurrentShangPinId);
        SetText("Result", isRight ? $"{Words.Of(WonText)}{Manager.getDiscountInfoById(Manager.CurrentShangPinId)?.discount / 10}{Words.Of(DiscountText)}" : Words.Of(LostText));
    }
}
