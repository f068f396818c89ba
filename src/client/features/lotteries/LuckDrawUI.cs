using GameData;

namespace Game;

/// <summary>Pets or treasures by luck. Now and then one of the pets is free.</summary>
public class LuckDrawUI : UIBase<LuckDrawUI>
{
    private const int Title = 110024;
    private const int FreeText = 621061;
    private const int LaterText = 621073;
    private const int FeaturedText = 294300103;
    private const uint ModelTime = 10_000;
    private const int LastOfPets = 100;

    /// <summary>One and ten of each pool; treasures by tickets, then by diamonds.</summary>
    private const int PET_ONE = 5;
    private const int PET_TEN = 6;
    private const int TRUMP_ONE_TICKET = 101;
    private const int TRUMP_TEN_TICKET = 102;
    private const int TRUMP_ONE_DIAMOND = 103;
    private const int TRUMP_TEN_DIAMOND = 104;

    private TabRow tabs = null!;
    private uint timerID;
    private int featured;

    /// <summary>What the last press asked for, to ask it again: by tickets, by diamonds; the same twice where the server chooses.</summary>
    private int m_TicketId = PET_ONE;
    private int m_DiamondId = PET_ONE;

    /// <summary>The pool of treasures.</summary>
    public bool IsTrump => tabs.Chosen == 1;

    private static LuckDrawManager Manager => LuckDrawManager.Instance;

    /// <summary>What a draw costs: tickets, where there are enough for the one, else the diamonds of the other.</summary>
    public static void ShowPrice(Image icon, Text number, int byTicket, int byDiamond)
    {
        var isTicket = Manager.HasTickets(byTicket);
        if (GameTables.Instance.Row<ChouJiangXiaoHao>(isTicket ? byTicket : byDiamond) is { } row)
        {
            ResourceManager.SetSprite(icon, GameDataUtils.GetItemIcon(isTicket ? row.lotteryId : row.itemId));
            number.Content = isTicket ? $"{BackpackManager.Instance.OnGetGoodCount(row.lotteryId)}/{row.lotteryAmount}" : ItemCost.RedWhenShort("x" + row.amount, BackpackManager.Instance.OnGetGoodCount(row.itemId), row.amount);
        }
    }

    public void DrawAgain()
    {
        UIStateSystem.LockOfClickInterval(500);
        if (m_TicketId == m_DiamondId)
        {
            Manager.LuckDrawReq(m_TicketId);
        }
        else
        {
            ChooseConsumeUI.Open(m_TicketId, m_DiamondId, Manager.LuckDrawReq);
        }
    }

    /// <summary>What the last draw would cost again. Treasures can be paid in two ways.</summary>
    public void OnResultShow(Transform tipsTop, Transform tipsBottom)
    {
        ShowPrice(IconOf(tipsBottom), NumberOf(tipsBottom), m_DiamondId, m_DiamondId);
        tipsTop.SceneObject.SetActive(m_TicketId != m_DiamondId);
        if (GameTables.Instance.Row<ChouJiangXiaoHao>(m_TicketId) is { } row)
        {
            ResourceManager.SetSprite(IconOf(tipsTop), GameDataUtils.GetItemIcon(row.lotteryId));
            NumberOf(tipsTop).Content = ItemCost.Text(row.lotteryId, row.lotteryAmount);
        }

        static Image IconOf(Transform tips) => tips.Find("Icon")!.GetComponent<Image>()!;
        static Text NumberOf(Transform tips) => tips.Find("Num")!.GetComponent<Text>()!;
    }

    protected override void InitUI()
    {
        base.InitUI();
        tabs = FindTabs("Pool_", _ => ShowPool());
        On("LuckyButton1", () => Draw(PET_ONE, TRUMP_ONE_TICKET, TRUMP_ONE_DIAMOND));
        On("LuckyButton10", () => Draw(PET_TEN, TRUMP_TEN_TICKET, TRUMP_TEN_DIAMOND));
    }

    protected override void AddListeners()
    {
        Listen(TimeManagerEvent.UnscaleSecondPast, ShowPrices);
        Listen(EventNames.OnLuckDrawInfoChangeNty, ShowPrices);
        Listen(EventNames.OnUpdateGoods, ShowPrices);
    }

    /// <summary>Who opens it says which pool; who comes back from another view finds the one that he left.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        var pool = UIBaseHelp.GetCustomData(prefabName) as int? ?? tabs.Chosen;
        var hasTrump = SystemOpenManager.IsSystemOn(SystemID.LuckDrawTrump);
        ShowPart("Pool_2", hasTrump);
        tabs.Choose(hasTrump ? pool : 0);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TimerHeap.DelTimer(timerID);
    }

    private void ShowPool()
    {
        ResourceManager.SetSprite(FindComponent<Image>("Egg"), ResourceManager.GetIconSprite(IsTrump ? "niudan2" : "niudan"));
        ShowPrices();
        featured = 0;
        TimerHeap.DelTimer(timerID);
        timerID = TimerHeap.AddTimer(0, (int)ModelTime, ShowModel);
    }

    /// <summary>What the pool has to offer, one after another.</summary>
    private void ShowModel()
    {
        var rows = DataReader<ChouJiangZhanShi>.DataList.FindAll(row => row.id > LastOfPets == IsTrump);
        if (rows.Count == 0)
        {
            return;
        }
        var row = rows[featured++ % rows.Count];
        var item = DataReader<Items>.DataList.Find(item => item.ModelId == row.modelId);
        SetText("DisplayLabel", item is null ? "" : Words.Of(FeaturedText, Words.Of(item.name)));
        SetText("TextPetAttor", Words.Of(row.explain));
        ShowPart("Stage1", !IsTrump);
        ShowPart("Stage2", IsTrump);
        FindComponent<PetTaskResultModel>(IsTrump ? "Stage2" : "Stage1").SetModel(row.modelId);
    }

    private void ShowPrices()
    {
        if (!isVisible)
        {
            return;
        }
        var isFree = !IsTrump && Manager.CheckTipOfTimeOne();
        ShowPrice(FindComponent<Image>("OnePriceIcon"), FindComponent<Text>("OnePriceText"), IsTrump ? TRUMP_ONE_TICKET : PET_ONE, IsTrump ? TRUMP_ONE_DIAMOND : PET_ONE);
        ShowPrice(FindComponent<Image>("TenPriceIcon"), FindComponent<Text>("TenPriceText"), IsTrump ? TRUMP_TEN_TICKET : PET_TEN, IsTrump ? TRUMP_TEN_DIAMOND : PET_TEN);
        ShowPart("OnePrice", !isFree);
        SetText("OneFree", isFree ? Words.Of(FreeText) : "");
        SetText("NextFree", isFree || IsTrump ? "" : TimeConverter.GetTime((int)Manager.GetRestTime().TotalSeconds, TimeFormat.HHMMSS) + Words.Of(LaterText));
        ShowPart("OneDrawRedPoint", isFree);
        var ticket = GameTables.Instance.Row<ChouJiangXiaoHao>(IsTrump ? TRUMP_ONE_TICKET : PET_ONE)?.lotteryId ?? 0;
        ResourceManager.SetSprite(FindComponent<Image>("TicketsIcon"), GameDataUtils.GetItemIcon(ticket));
        SetText("TicketsNum", "x" + BackpackManager.Instance.OnGetGoodCount(ticket));
    }

    /// <summary>For pets the server takes tickets before diamonds; for treasures the player chooses.</summary>
    private void Draw(int pet, int byTicket, int byDiamond)
    {
        (m_TicketId, m_DiamondId) = IsTrump ? (byTicket, byDiamond) : (pet, pet);
        DrawAgain();
    }
}
