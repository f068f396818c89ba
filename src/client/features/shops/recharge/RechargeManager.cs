using Package;

namespace Game;

/// <summary>What money can buy: diamonds, chests and cards. The server has the list and grants what was paid for.</summary>
public partial class RechargeManager : BaseSubSystemManager
{
    private const int BoxesADay = 3;
    private const uint LongestWait = 3000;
    private const int PriceText = 508028;
    private const int SuccessTitle = 530048;
    private const int SuccessText = 530049;
    private const int SuccessButton = 621599;

    private readonly Dictionary<int, RechargeInfo> RechargeDic = [];

    private readonly List<MonthCardInfo> MonthCardInfos = [];

    public static RechargeManager Instance { get; } = new();

    /// <summary>For the client's channel, in the order of the page; null until the server has told.</summary>
    public List<RechargeGoodsInfo>? listRechargeGoodsInfo { get; private set; }

    /// <summary>A box can still be bought today.</summary>
    public bool IsShowTipsOfBox { get; private set; }

    public void SetTipOfBox(bool value)
    {
        if (IsShowTipsOfBox != value)
        {
            IsShowTipsOfBox = value;
            EventDispatcher.Broadcast(EventNames.OnPayTipChange);
        }
    }

    public void CheckBoxTips()
    {
        if (listRechargeGoodsInfo is { } list)
        {
            SetTipOfBox(list.Exists(goods => goods.dropID.Count > 0 && GetBoxesLeft(goods.ID) > 0));
        }
    }

    /// <summary>Once, and again when the server has said that the list is another one.</summary>
    public void SendRechargeGoodsReq()
    {
        if (IsNeedRequestFromServer())
        {
            VitalSend(new RechargeGoodsReq());
        }
    }

    public bool IsNeedRequestFromServer() => listRechargeGoodsInfo == null;

    public RechargeGoodsInfo? GetRechargeGoodsInfo(int id) => listRechargeGoodsInfo?.Find(goods => goods.ID == id);

    /// <summary>The goods that stand for a VIP card.</summary>
    public RechargeGoodsInfo? GetCardGoods(int card) => listRechargeGoodsInfo?.Find(goods => goods.vip == card);

    public RechargeGoodsInfo? GetRechargeMonthGoodsInfo() => FindFund(Fund);

    public RechargeGoodsInfo? GetRechargeZhuanZhiJiJinGoodsInfo() => FindFund(CareerFund);

    public float GetPriceByID(int id) => GetRechargeGoodsInfo(id)?.rmb ?? 0;

    /// <summary>Null for one that the server doesn't have.</summary>
    public MonthCardInfo? GetMonthCardInfo(int id) => MonthCardInfos.Find(card => card.id == id);

    public void SendBuyMonthCard(int id) => VitalSend(new BuyMonthCardReq { id = id });

    public int GetTodayRechargeCount(int id) => RechargeDic.GetValueOrDefault(id)?.dayNum ?? 0;

    public bool IsFirstRecharge(int id) => RechargeDic.GetValueOrDefault(id) is not { num: > 0 };

    /// <summary>The same for scripts, which know both names.</summary>
    public bool isFirstRechargeById(int id) => IsFirstRecharge(id);

    public int GetBoxesLeft(int id) => Math.Max(0, BoxesADay - GetTodayRechargeCount(id));

    public override void Release()
    {
        IsShowTipsOfBox = false;
        listRechargeGoodsInfo = null;
        RechargeDic.Clear();
        MonthCardInfos.Clear();
        RechargeLimitinfos.Clear();
        ForgetActivities();
    }

    protected override void AddListener()
    {
        Answer<MonthCardInfoLoginPush>(down => TakeCards(down.monthCardInfos));
        Answer<MonthCardChangeNty>(down => TakeCards(down.monthCardInfos));
        Answer<BuyMonthCardRes>(static _ => EventDispatcher.Broadcast(EventNames.RechargeGoodsInfoUpdate));
        Answer<RechargeGoodsRes>(OnRechargeGoodsRes);
        Answer<RechargeGoodsNty>(down =>
        {
            listRechargeGoodsInfo = down.update ? null : listRechargeGoodsInfo;
            if (UIManagerControl.Instance.IsOpen("PrivilegeUI"))
            {
                SendRechargeGoodsReq();
            }
        });
        Answer<RechargeInfosLoginPush>(down =>
        {
            m_RechargeChannel = StoreRoute;
            RechargeDic.Clear();
            Take(down.rechargeInfos);
            CheckBoxTips();
            EventDispatcher.Broadcast(EventNames.RechargeGoodsInfoUpdate); // it comes every day
        });
        Answer<RechargeInfoChangeNty>(down =>
        {
            Take(down.rechargeInfos);
            EventDispatcher.Broadcast(EventNames.RechargeGoodsInfoUpdate);
        });
        Answer<PushRechargeInfo>(OnPushRechargeInfo);
        Answer<RechargeDiamondRes>(static _ => { }, static _ => WaitUI.CloseUI(0));
        Answer<RechargeSuccessNty>(TellSuccess);
        Answer<GenSignRes>(OnSignRes);
        AddActivityListeners();
    }

    private void OnRechargeGoodsRes(RechargeGoodsRes down)
    {
        var channel = SDKManager.Instance.GetSDKType();
        listRechargeGoodsInfo = [.. down.Info.Where(goods => goods.channel == channel).OrderBy(static goods => goods.order)];
        EventDispatcher.Broadcast(EventNames.RechargeGoodsInfoUpdate);
        CheckBoxTips();
    }

    private void Take(List<RechargeInfo> changed) => changed.ForEach(info => RechargeDic[info.id] = info);

    private void TakeCards(List<MonthCardInfo> changed)
    {
        MonthCardInfos.RemoveAll(card => changed.Exists(news => news.id == card.id));
        MonthCardInfos.AddRange(changed);
        EventDispatcher.Broadcast(EventNames.RechargeGoodsInfoUpdate);
    }

    private static void TellSuccess(RechargeSuccessNty down)
    {
        WaitUI.CloseUI(0);
        if (down.item.Count == 0)
        {
            Toast.Show(down.info == "" ? Words.Of(SuccessText) : down.info);
            EventDispatcher.Broadcast(EventNames.SuccessSeen);
            return;
        }
        var items = string.Join(", ", down.item.Select(static item => $"{GameDataUtils.GetItemName(item.itemId)}x{item.count}"));
        var seen = static () => EventDispatcher.Broadcast(EventNames.SuccessSeen);
        DialogBoxUIViewModel.Instance.ShowAsConfirm(
            Words.Of(SuccessTitle),
            down.info == "" ? items : down.info.Replace("{0}", items),
            seen,
            seen,
            nameC: Words.Of(SuccessButton));
    }

    public static class EventNames
    {
        /// <summary>There are other goods, or some were bought.</summary>
        public const string RechargeGoodsInfoUpdate = "RechargeManager.RechargeGoodsInfoUpdate";

        /// <summary>The player knows what a purchase has brought.</summary>
        public const string SuccessSeen = "RechargeManager.SuccessSeen";

        public const string OnPayTipChange = "OnRechargeTipChange";

        /// <summary>The same, by the funds.</summary>
        public const string OnPayTipChange2 = "OnRechargeTipChange2";
    }
}
