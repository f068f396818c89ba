using GameData;

namespace Game;

/// <summary>
/// Asks before something is bought: what it is, how many, and what it costs. Who opens the view says by
/// <see cref="BuyNumberAdjustOn"/> whether the player chooses how many, and fills it.
/// </summary>
public partial class BuyUIViewModel : ViewModelBase
{
    private const int BuyText = 508013;
    private const int TitleText = 530859;
    private const int TooManyText = 530494;
    private const int NeedsPrivilegeText = 530495;
    private const int NeedsVipText = 530496;
    private const int NeedsLevelText = 530708;
    private const int TooDear = 1000007; // a colour

    /// <summary>Of so many; null where each costs the same.</summary>
    private Func<int, int>? priceOf;

    private int m_group_price;
    private int m_money_type;
    private bool is_vip_privilege_on = true;
    private bool is_vip_level_on = true;

    public static BuyUIViewModel Instance { get; private set; }

    public bool BuyNumberAdjustOn { get; set => Set(ref field, value); }

    /// <summary>Gets the count.</summary>
    public Action<int>? BuyCallback { get; set; }

    public int BuyMaxCount
    {
        get;
        set => field = Math.Max(1, value);
    } = 1;

    public string Input
    {
        get;
        set
        {
            var count = GetInputCount(value);
            if (count > BuyMaxCount)
            {
                Toast.Show(TooManyText);
            }
            count = Math.Clamp(count, 1, BuyMaxCount);
            BtnAddEnable = count < BuyMaxCount;
            BtnMinuseEnable = count > 1;
            // An emptied field waits for what is typed next.
            Set(ref field, value == "" ? "" : $"{count}");
            SetMoney(count);
        }
    } = "1";

    public bool BtnAddEnable { get; set => Set(ref field, value); } = true;

    public bool BtnMinuseEnable { get; set => Set(ref field, value); } = true;

    public string BtnOKName { get; set => Set(ref field, value); } = "";

    public string TitleName { get; set => Set(ref field, value); } = "";

    public string CostNum { get; set => Set(ref field, value); } = "";

    public SpriteRenderer? CostIcon { get; set => Set(ref field, value); }

    /// <summary>Asks, with what is bought to be filled in.</summary>
    /// <param name="buy">gets the count</param>
    public static BuyUIViewModel Open(Action<int> buy)
    {
        UIManagerControl.Instance.OpenUI("BuyUI", UINodesManager.MiddleUIRoot);
        Instance.BuyCallback = buy;
        return Instance;
    }

    /// <summary>A lot of a market.</summary>
    public void RefreshInfo(ShangPinBiao row, int group_price, int money_type)
    {
        Begin();
        SetItem(row.resId, row.resNum, group_price, money_type);
    }

    /// <summary>Goods of the store, as many as one likes.</summary>
    public void RefreshInfo(SShangPinKu row, int group_price, int money_type, int buyMaxCount)
    {
        if (XMarketManager.Instance.GetCommodityInfo(row.Id) is not { } goods)
        {
            return;
        }
        Begin();
        priceOf = count => XMarketManager.Instance.GetCommodityPrice(row.Id, count);
        BuyMaxCount = buyMaxCount;
        BtnOKName = AskForVip(goods.extraInfo?.vipLvLmt ?? 0);
        SetItem(row.itemId, 1, group_price, money_type);
    }

    /// <summary>Goods for a VIP level, once.</summary>
    public void RefreshVIPInfo(int itemId, int num, int price, int money_type, int vipLv, int roleLv)
    {
        Begin();
        BuyMaxCount = 1;
        BtnOKName = AskForVip(vipLv);
        if (is_vip_privilege_on && is_vip_level_on && roleLv > EntityWorld.Instance.EntSelf!.Lv)
        {
            BtnOKName = Words.Of(NeedsLevelText, roleLv);
        }
        SetItem(itemId, num, price, money_type);
    }

    /// <summary>An offer.</summary>
    public void RefreshInfo(int itemId, int num, int price, int money_type)
    {
        Begin();
        SetItem(itemId, num, price, money_type);
    }

    /// <summary>An exchange.</summary>
    /// <param name="money">the item that is taken for it</param>
    public void RefreshInfo(int itemID, int maxNum, int price, int money, string btnName, string titleName)
    {
        Begin();
        (BtnOKName, TitleName) = (btnName, titleName);
        BuyMaxCount = maxNum;
        SetItem(itemID, 1, price, money);
        CostIcon = GameDataUtils.GetItemIcon(money);
    }

    public void OnBtnAddClick() => Input = $"{GetInputCount(Input) + 1}";

    public void OnBtnMinuseClick() => Input = $"{GetInputCount(Input) - 1}";

    public void OnBtnOKClick()
    {
        var count = GetInputCount(Input);
        BuyUIView.Instance!.Show(false);
        if (!is_vip_privilege_on)
        {
            LinkNavigationManager.OpenVIPUI2VipLimit();
        }
        else if (!is_vip_level_on)
        {
            LinkNavigationManager.OpenVIPUI2Recharge(true);
        }
        else
        {
            BuyCallback?.Invoke(count);
        }
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        BuyNumberAdjustOn = false;
    }

    private static int GetInputCount(string text) => int.TryParse(text, out var count) && count > 0 ? count : 1;

    private void Begin()
    {
        priceOf = null;
        is_vip_privilege_on = is_vip_level_on = true;
        (BtnOKName, TitleName) = (Words.Of(BuyText), Words.Of(TitleText));
    }

    /// <summary>What the button says: that one buys, or what is missing for it.</summary>
    private string AskForVip(int level)
    {
        if (level <= 0)
        {
            return Words.Of(BuyText);
        }
        is_vip_privilege_on = VIPManager.Instance.IsVIPPrivilegeOn();
        is_vip_level_on = EntityWorld.Instance.EntSelf!.VipLv >= level;
        return !is_vip_privilege_on ? Words.Of(NeedsPrivilegeText, level)
            : !is_vip_level_on ? Words.Of(NeedsVipText, level)
            : Words.Of(BuyText);
    }

    private void SetMoney(int count)
    {
        var cost = priceOf?.Invoke(count) ?? count * m_group_price;
        CostNum = !MarketTools.IsEnoughMoney(cost, m_money_type) ? TextColorMgr.GetColorByID($"{cost}", TooDear) : cost < 1 ? "" : $"{cost}";
    }
}
