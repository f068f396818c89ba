using GameData;

namespace Game;

/// <summary>Puts the things of one tab in order, by the columns of their rows that a table names for it. Larger numbers come first.</summary>
public class GoodsSort(int goodtp)
{
    private const string SecondType = nameof(Items.secondType);

    private readonly Sort? rule = GameTables.Instance.Row<Sort>(goodtp);
    private List<Comparison<Items?>>? columns;

    public int GoodTP { get; } = goodtp;

    /// <summary>Nothing has come in since it was sorted.</summary>
    public bool IsSorted { get; set; }

    /// <summary>In place. Things that are alike in all columns keep their order.</summary>
    public List<Goods> Sort(List<Goods> list)
    {
        IsSorted |= list.Count > 0;
        for (var i = 1; i < list.Count; i++)
        {
            var moving = list[i];
            var place = i;
            for (; place > 0 && Compare(list[place - 1], moving) < 0; place--)
            {
                list[place] = list[place - 1];
            }
            list[place] = moving;
        }
        return list;
    }

    /// <summary>Negative when the first belongs behind the second.</summary>
    public int Compare(Goods x, Goods y)
    {
        columns ??= rule?.order.ConvertAll(FindColumn) ?? [];
        foreach (var column in columns)
        {
            if (column(x.LocalItem, y.LocalItem) is not 0 and var order)
            {
                return order;
            }
        }
        return 0;
    }

    private Comparison<Items?> FindColumn(string name)
    {
        if (string.IsNullOrWhiteSpace(name))
        {
            throw new ArgumentException("没有指字对象的排序字段属性名");
        }
        var getter = typeof(Items).GetProperty(name)?.GetMethod ?? throw new ArgumentException("在对象中没有找到指定属性");
        if (name == SecondType)
        {
            return (x, y) => Math.Sign(PlaceOf(y) - PlaceOf(x));
        }
        if (getter.ReturnType == typeof(int))
        {
            var number = getter.CreateDelegate<Func<Items, int>>();
            return (x, y) => (x == null ? 0 : number(x)).CompareTo(y == null ? 0 : number(y));
        }
        if (getter.ReturnType == typeof(string))
        {
            var text = getter.CreateDelegate<Func<Items, string?>>();
            return (x, y) => string.Compare(x == null ? "" : text(x) ?? "", y == null ? "" : text(y) ?? "", StringComparison.CurrentCulture);
        }
        return static (_, _) => 0;
    }

    /// <summary>In the table's own order of these types. One that it doesn't name comes before all others.</summary>
    private int PlaceOf(Items? item) => rule!.type.IndexOf(item?.secondType ?? 0);
}
