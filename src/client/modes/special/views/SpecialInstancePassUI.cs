using Package;

namespace Game;

/// <summary>What a defence has brought, and what came on top. As the other result of special fights, features may open it.</summary>
public class SpecialInstancePassUI : UIBase<SpecialInstancePassUI>
{
    private const int GoldKind = 15;
    private const int ExpKind = 16;

    public void Init(DefendFightBtlResultNty? result)
    {
        if (result == null)
        {
            return;
        }
        var known = result.normalDropItems.FindAll(static drop => BackpackManager.Instance.GetItem(drop.cfgId) != null);
        ShowMoney("Gold", GoldKind);
        ShowMoney("Exp", ExpKind);
        Fill("Items", known.FindAll(static drop => KindOf(drop) is not (GoldKind or ExpKind)));
        ShowPart("extral", result.extendDropItems.Count > 0);
        Fill("Item2s", result.extendDropItems);

        void ShowMoney(string part, int kind)
        {
            var money = known.FindLast(drop => KindOf(drop) == kind);
            ShowPart(part, money != null);
            SetText(part + "Num", (money?.count ?? 0).ToString());
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnExit", () =>
        {
            Close();
            DefendFightManager.Instance.ExitDefendFightReq(false);
        });
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Utils.WinSetting(true);
        EventDispatcher.Broadcast(GuideManager.EventNames.InstanceWin);
    }

    protected override void OnDisable()
    {
        Utils.WinSetting(false);
        base.OnDisable();
    }

    private static int KindOf(ItemBriefInfo drop) => BackpackManager.Instance.GetItem(drop.cfgId)!.secondType;

    private void Fill(string list, List<ItemBriefInfo> drops)
    {
        var cells = FindComponent<ListPool>(list);
        cells.Create(drops.Count, index => cells.GetItemComponent<SpecialInstancePassItem>(index).SetData(drops[index].cfgId, drops[index].count));
    }
}
