using GameData;

namespace Game;

/// <summary>Buys a purse of gold; what was in it floats up.</summary>
public class GoldBuyUI : UIBase<GoldBuyUI>
{
    private const int NoPayText = 530287;
    private const int MoreByVipText = 505105;
    private const int FreeText = 621061;
    private const int BuyText = 505126;

    private readonly List<GetGoldPopup> popups = [];
    private int gold;

    private static GoldBuyManager Manager => GoldBuyManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BtnBuy", OnClickBuyGold);
    }

    protected override void AddListeners()
    {
        ListenWhileShown(EventNames.OnGetBuyGoldRes, () =>
        {
            ShowPopup(gold, Manager.extPrize);
            UpdateDataUI();
        });
        Listen(EventNames.GoldBuyChangedNty, UpdateDataUI);
        Listen(EventNames.VipTimeLimitNty, UpdateDataUI);
        Listen(EventNames.GoldBuyFail, Close);
    }

    protected override void UpdateDataUI()
    {
        var (free, paid) = (Manager.remainingFreeTimes, Manager.remainingBuyTimes);
        var most = VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.BuyGold);
        var bought = VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.FreeGold) + most - free - paid;
        gold = GameTables.Instance.Row<Golds>(EntityWorld.Instance.EntSelf!.Lv)?.gainGold ?? 0;
        SetText("txFreeTimeNum", Describe(free));
        SetText("txBuyTimeNum", $"{Describe(paid)}/{most}");
        SetText("txGold", $"{gold}");
        SetText("txDiamond", free > 0 ? "0" : $"{GameTables.Instance.Row<GouMaiCiShu>(Math.Max(1, bought))?.cost ?? 0}");
        SetText("Text", Words.Of(free > 0 ? FreeText : BuyText));
    }

    private static string Describe(int left) => left > 0 ? $"{left}" : TextColorMgr.GetTextWithColor("0", TextColorMgr.RGB.COC_Red);

    private void OnClickBuyGold()
    {
        if (Manager.remainingFreeTimes + Manager.remainingBuyTimes > 0)
        {
            Manager.SendBuyGoldReq();
        }
        else if (!SystemConfig.IsOpenPay)
        {
            Toast.Show(NoPayText);
        }
        else
        {
            Dialog.Ask(MoreByVipText, () =>
            {
                LinkNavigationManager.OpenVIPUI2Privilege();
                Close();
            });
        }
    }

    private void ShowPopup(int amount, int times)
    {
        var popup = popups.Find(static popup => popup.Unused);
        if (popup == null)
        {
            var made = ResourceManager.GetInstantiate2Prefab("GetGoldPopup")!;
            ViewTools.SetParent(FindTransform("TipsPool"), made, true);
            popups.Add(popup = made.GetComponent<GetGoldPopup>()!);
        }
        popup.Show(amount, times);
    }
}
