using System.Reflection;

namespace Game;

/// <summary>
/// Sorts a list in place by named properties, the most significant first. Only whole numbers and texts are compared;
/// elements that compare equal keep their order.
/// </summary>
public class IListSort<T>(IList<T> list, string[] propertyName, bool[] sortBy)
{
    public IListSort(IList<T> list, string[] propertyName) : this(list, propertyName, new bool[propertyName.Length])
    {
    }

    public IList<T> List { get; set; } = list;

    public string[] PropertyName { get; set; } = propertyName;

    /// <summary>For each property: true sorts it ascending, false descending.</summary>
    public bool[] SortBy { get; set; } = sortBy;

    /// <param name="type">Not used: the properties are those of <typeparamref name="T"/>.</param>
    public IList<T> Sort(Type type)
    {
        for (var i = 1; i < List.Count; i++)
        {
            var element = List[i];
            var j = i;
            for (; j > 0 && Compare(List[j - 1], element) < 0; j--)
            {
                List[j] = List[j - 1];
            }
            List[j] = element;
        }
        return List;
    }

    /// <summary>Negative when <paramref name="y"/> belongs before <paramref name="x"/>.</summary>
    public int Compare(T x, T y)
    {
        for (var i = 0; i < PropertyName.Length; i++)
        {
            if (string.IsNullOrEmpty(PropertyName[i]))
            {
                throw new ArgumentNullException("没有指字对象的排序字段属性名");
            }

            var property = typeof(T).GetProperty(PropertyName[i]) ?? throw new ArgumentNullException("在对象中没有找到指定属性");
            var order = Comparer(x, y, property, SortBy[i]);
            if (order != 0)
            {
                return order;
            }
        }
        return 0;
    }

    public int Comparer(T x, T y, PropertyInfo property, bool sortBy)
    {
        if (sortBy)
        {
            (x, y) = (y, x);
        }

        var (a, b) = (property.GetValue(x), property.GetValue(y));
        if (property.PropertyType == typeof(int))
        {
            return Math.Sign(((int)a!).CompareTo((int)b!));
        }
        if (property.PropertyType == typeof(string))
        {
            return string.Compare((string?)a ?? "", (string?)b ?? "", StringComparison.CurrentCulture);
        }
        return 0;
    }
}
