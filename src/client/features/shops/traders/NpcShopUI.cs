using GameData;
using Package;

namespace Game;

/// <summary>A trader's goods, and what he wants for the chosen one.</summary>
public class NpcShopUI : UIBase<NpcShopUI>
{
    private const int Slots = 3;

    /// <summary>Metres of the keeper that his picture shows.</summary>
    private const float FromKnee = -0.3f;
    private const float ToCrown = 2;

    private ChoiceList<NpcShopItem, NpcGoodsInfo> goods;
    private NpcShopInfo? shop;
    private TimeCountDown? countDown;

    private static TransactionNPCManager Manager => TransactionNPCManager.Instance;

    public void RefreshUI(NpcShopInfo info)
    {
        WaitUI.CloseUI(0);
        shop = info;
        var asksForReputation = info.goodsInfo.Exists(static goods => goods.reputation > 0);
        ShowPart("TextSwName", asksForReputation);
        ShowPart("TextSwValue", asksForReputation);
        Fill(goods.Chosen?.libIndex ?? 0);
    }

    public void UpdateShoppingInfo(int id, int stock)
    {
        if (shop?.goodsInfo.Find(each => each.libIndex == id) is { } traded)
        {
            traded.stock = stock;
            Fill(goods.Chosen?.libIndex ?? id);
        }
    }

    /// <summary>Until he has other goods.</summary>
    public void InitTime()
    {
        countDown?.Dispose();
        countDown = null;
        var next = Manager.TransactionNpcData.Find(state => state.shopId == Manager.CurrentShopId)?.nextUpdateTime ?? -1;
        ShowPart("TextTimeStr", next >= 0);
        ShowPart("TextUpdateTime", next >= 0);
        if (next >= 0)
        {
            countDown = new TimeCountDown(next - TimeManager.Instance.PreciseServerSecond, TimeFormat.HHMMSS, ShowTime, ShowTime, true);
            ShowTime();
        }

        void ShowTime() => SetText("TextUpdateTime", countDown?.GetTime() ?? "");
    }

    protected override void InitUI()
    {
        base.InitUI();
        goods = new(FindComponent<ListPool>("LeftGrid"), static (cell, info) => cell.UpdateItem(info), ShowPrice);
        OnSingle("BtnEnsure", () =>
        {
            if (goods.Chosen is { } chosen)
            {
                TransactionNPCManager.SendShoppingReq(Manager.CurrentShopId, chosen.libIndex);
            }
        });
        for (var i = 1; i <= Slots; i++)
        {
            var cell = FindComponent<ItemCell>($"ExchangeCell{i}");
            On($"ExchangeItem{i}", () => ItemTipUIViewModel.ShowItem(cell.Item?.id ?? 0));
        }
    }

    protected override void AddListeners() => ListenWhileShown(ParticularCityAttrChangedEvent.ReputationChanged, ShowReputation);

    protected override void UpdateDataUI()
    {
        ShowReputation();
        ShowKeeper();
        InitTime();
        TransactionNPCManager.SendNpcShopReq(Manager.CurrentShopId);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        countDown?.Dispose();
        countDown = null;
    }

    private void ShowReputation() => SetText("TextSwValue", $"{EntityWorld.Instance.EntSelf!.Reputation}");

    private void ShowKeeper()
    {
        if (GameTables.Instance.Row<NPCShangChengBiao>(Manager.CurrentShopId) is { shopNPC: [var person, ..] } row && GameTables.Instance.Row<NPC>(person) is { } keeper)
        {
            SetText("TextName", Words.Of(keeper.name));
            var picture = (RectTransform)FindTransform("Keeper");
            picture.AnchoredPosition = picture.AnchoredPosition with { X = row.deviation };
            XUtility.AddMissingComponent<ModelPicture>(picture.SceneObject).ShowBetween(keeper.model, FromKnee, ToCrown);
        }
    }

    /// <param name="chosen">one of the goods</param>
    private void Fill(int chosen)
    {
        var shown = shop!.goodsInfo.FindAll(static info => IsFor(info.itemId));
        goods.Show(shown, shown.FindIndex(info => info.libIndex == chosen));
    }

    private static bool IsFor(int itemId) =>
        GameTables.Instance.Row<Items>(itemId) is { } item && (item.career is 0 or 999 || item.career == EntityWorld.Instance.EntSelf!.TypeID);

    private void ShowPrice(NpcGoodsInfo info)
    {
        for (var i = 0; i < Slots; i++)
        {
            var price = info.exchangeInfo.ElementAtOrDefault(i);
            ShowPart($"ExchangeItem{i + 1}", price != null);
            if (price != null)
            {
                var cell = FindComponent<ItemCell>($"ExchangeCell{i + 1}");
                cell.Show(NpcPrices.ItemOf(price));
                if (price.equipParams is { betterQuality: > 0 and var marks })
                {
                    cell.ShowMarks(marks);
                }
                SetText($"ExchangeCount{i + 1}", ItemCost.Text(price.cfgId, NpcPrices.CountOwned(price), price.count));
            }
        }
        Enable("BtnEnsure", NpcPrices.CanTake(info));
    }
}
