using GameData;
using Package;

namespace Game;

/// <summary>What the player owns, as the server last told it: stacks by tab, and how many there are of anything.</summary>
public partial class BackpackManager : BaseSubSystemManager
{
    private const int Money = 4; // first type; the item's effect is the attribute that counts it
    private const int GivesPet = 40; // second type

    private readonly List<Goods> bag = [];
    private int lastCapacity;

    public static BackpackManager Instance { get; } = new();

    /// <summary>In the order in which the stacks came, after the login tab by tab.</summary>
    public IReadOnlyList<Goods> Bag => bag;

    public List<ItemInfo> RoleBag { get; } = [];

    public List<ItemInfo> FashionBag { get; } = [];

    /// <summary>The stacks of each tab; every tab has its list.</summary>
    public Dictionary<int, List<Goods>> AllGoods { get; } = Enumerable.Range(GoodsTab.Prop, GoodsTab.MAX).ToDictionary(tab => tab, _ => new List<Goods>());

    public Dictionary<int, GoodsSort> AllGoodsSort => field ??= AllGoods.Keys.ToDictionary(tab => tab, tab => new GoodsSort(tab));

    /// <summary>What body refining takes.</summary>
    public IEnumerable<Goods> RiseGoods => bag.Where(goods => goods.LocalItem?.point > 0);

    /// <summary>Stacks that fit in. More may come: nothing that was earned gets lost.</summary>
    public int BagSize => (int)GlobalNumbers.Get("package_limit_i");

    public override void Release()
    {
        bag.Clear();
        RoleBag.Clear();
        FashionBag.Clear();
        foreach (var goods in AllGoods.Values)
        {
            goods.Clear();
        }
        ItemCanUseRecommendTipList.Clear();
        ItemWillCanUseRecommendList.Clear();
    }

    /// <summary>Null for an unknown item.</summary>
    public Items? GetItem(int templateId) => GameTables.Instance.Row<Items>(templateId);

    public List<Items> GetItems(int type) => DataReader<Items>.DataList.FindAll(item => item.tab == type);

    /// <summary>The stack with this id.</summary>
    public Goods? OnGetGood(long id) => id < 1 ? null : bag.Find(goods => goods.GetLongId() == id);

    public int OnGetGoodCount(long id) => OnGetGood(id)?.GetCount() ?? 0;

    public int OnGetGoodItemId(long uuid) => OnGetGood(uuid)?.GetItemId() ?? 0;

    /// <summary>All stacks of an item; null for an id that none can have.</summary>
    public List<Goods>? OnGetGood(int templateId) => templateId < 1 ? null : bag.FindAll(goods => goods.GetItemId() == templateId);

    /// <summary>The first stack of an item; 0 when it is empty or there is none.</summary>
    public long OnGetGoodLongId(int templateId) =>
        bag.Find(goods => goods.GetItemId() == templateId) is { } first && first.GetCount() > 0 ? first.GetLongId() : 0;

    /// <summary>Over all stacks; of money what the role or its guild has.</summary>
    public long OnGetGoodCount(int templateId) => GetItem(templateId) switch
    {
        null => 0,
        { id: SpecialItem.Exp } => Self.Exp,
        { id: SpecialItem.Gold } => Self.Gold,
        { id: SpecialItem.Diamond } => Self.Diamond,
        { id: SpecialItem.Honor } => Self.Honor,
        { secondType: GivesPet } => 1,
        { id: SpecialItem.GuildFund } => GuildManager.Instance.MyGuildnfo?.guildFund ?? 0,
        { firstType: Money, effectId: > 0 } money => Self.CityBaseAttrs.GetValue((AttrType)money.effectId),
        _ => CountStacks(templateId),
    };

    /// <summary>Of equipment only the pieces with just so many of the best attributes count.</summary>
    public long OnGetEquipCountByCfgIDGoGoK(int _itemId, int _igogoknum) => GetItem(_itemId)?.tab == GoodsTab.Equiment
        ? bag.Count(goods => goods.GetItemId() == _itemId && EquipGlobal.GetExcellentAttrsCountByColor(goods.GetLongId(), 1) == _igogoknum)
        : OnGetGoodCount(_itemId);

    public List<Goods> GetGoodByType(int _firstType, int isecondType) =>
        bag.FindAll(goods => goods.LocalItem is { } item && item.firstType == _firstType && item.secondType == isecondType);

    /// <param name="min_qualitylv">the colour of the grade</param>
    /// <param name="includeHighQuality">better ones too</param>
    public void GetEquimentGoods(ref List<Goods>? list, int min_qualitylv, bool includeHighQuality)
    {
        list ??= [];
        list.Clear();
        list.AddRange(AllGoods[GoodsTab.Equiment].Where(goods =>
        {
            var level = EquipGlobal.GetQualityLevelByEquipId(goods.GetItemId());
            return level == min_qualitylv || includeHighQuality && level > min_qualitylv;
        }));
    }

    public List<int> GetBackpackTabIndexs() => [.. AllGoods.Keys.Order()];

    /// <summary>Only when something has come in since the last time.</summary>
    public void TrySortGoods(int tab)
    {
        if (AllGoodsSort.TryGetValue(tab, out var sorter) && !sorter.IsSorted)
        {
            sorter.Sort(AllGoods[tab]);
        }
    }

    public void SortGoods()
    {
        foreach (var (tab, sorter) in AllGoodsSort)
        {
            sorter.Sort(AllGoods[tab]);
        }
    }

    /// <summary>Nothing waits for room: a full bag takes more.</summary>
    public bool ShowBackpackFull() => false;

    /// <summary>It was full before, and more has come in since the last question.</summary>
    public bool IsBackpackFull()
    {
        var isFuller = bag.Count >= BagSize && lastCapacity >= BagSize && lastCapacity < bag.Count;
        lastCapacity = bag.Count;
        return isFuller;
    }

    private static EntitySelf Self => EntityWorld.Instance.EntSelf!;

    private long CountStacks(int templateId)
    {
        long sum = 0;
        foreach (var goods in bag)
        {
            sum += goods.GetItemId() == templateId ? goods.GetCount() : 0;
        }
        return sum;
    }
}
