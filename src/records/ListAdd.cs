namespace Package;

/// <summary>Lets an initialiser fill a record's list at once: `new Push { ids = { found } }`.</summary>
public static class ListAdd
{
    public static void Add<T>(this List<T> list, IEnumerable<T> items) => list.AddRange(items);
}
