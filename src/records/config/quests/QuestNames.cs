#nullable enable

using GameData;

namespace Records;

/// <summary>Finds what quest scripts speak of: people, things, animals and stages have the names that players see.</summary>
public sealed class QuestNames
{
    private readonly Dictionary<int, string> texts = [];
    private readonly IReadOnlyDictionary<string, List<TableLine>> tables;
    private readonly ILookup<string, int> people;
    private readonly ILookup<string, int> items;
    private readonly ILookup<string, int> monsters;
    private readonly ILookup<string, int> things;
    private readonly ILookup<string, int> stages;
    private readonly ILookup<string, int> weapons;
    private readonly HashSet<int> instances;

    /// <param name="tables">the lines of every table</param>
    /// <param name="texts">the lines of the files of texts</param>
    public QuestNames(IReadOnlyDictionary<string, List<TableLine>> tables, IEnumerable<string> texts)
    {
        this.tables = tables;
        foreach (var line in texts)
        {
            Learn(line);
        }
        people = Name<NPC>(row => row.name, row => row.id);
        items = Name<Items>(row => row.name, row => row.id);
        monsters = Name<Monster>(row => row.name, row => (int)row.id);
        things = Name<CaiJiPeiZhi>(row => row.name, row => row.id);
        stages = Name<ZhuXianPeiZhi>(row => row.name, row => row.id);
        weapons = Name<Artifact>(row => row.name, row => row.id);
        instances = [.. Rows<FuBenJiChuPeiZhi>().Select(row => row.id)];
    }

    /// <summary>False when rows couldn't be read: then names are missing through no fault of the scripts.</summary>
    public bool IsWhole { get; private set; } = true;

    public bool IsPerson(string name) => people.Contains(name);

    public int Person(string name) => Find(people, name, "nobody");

    public int Item(string name) => Find(items, name, "no item");

    /// <summary>Modes have copies of their own with higher numbers: the story means the first.</summary>
    public int Monster(string name) => monsters.Contains(name) ? monsters[name].Min() : Find(monsters, name, "no monster");

    public int Stage(string name) => Find(stages, name, "no stage");

    public int Weapon(string name) => Find(weapons, name, "no god weapon");

    /// <summary>Fights that belong to no chapter have only a number.</summary>
    public int Instance(string number) => int.TryParse(number, out var id) && instances.Contains(id) ? id : throw new FormatException($"there is no instance {number}");

    /// <summary>The first places where such a thing stands.</summary>
    public List<int> Things(string name, int count) => things[name].Take(count).ToList() is var found && found.Count == count
        ? found
        : throw new FormatException($"there are {found.Count} places with {name} in {nameof(CaiJiPeiZhi)}, not {count}");

    /// <summary>"630001.. 赵 钱 孙" are several texts.</summary>
    private void Learn(string line)
    {
        if (line.Split(' ', 2) is not [var id, var text])
        {
            return;
        }
        var isRange = id.EndsWith("..", StringComparison.Ordinal);
        if (int.TryParse(isRange ? id[..^2] : id, out var number))
        {
            foreach (var word in isRange ? text.Split(' ') : [text])
            {
                texts.TryAdd(number++, word);
            }
        }
    }

    private static int Find(ILookup<string, int> names, string name, string missing) =>
        names.Contains(name) ? names[name].First() : throw new FormatException($"there is {missing} called {name}");

    private List<T> Rows<T>() => [.. TableText.Read(new TableShape(typeof(T).Name), tables.GetValueOrDefault(typeof(T).Name, []), (_, _) => IsWhole = false).Cast<T>()];

    /// <summary>People are called without their trade, which stands before a dot.</summary>
    private ILookup<string, int> Name<T>(Func<T, int> text, Func<T, int> id) =>
        Rows<T>().ToLookup(row => texts.GetValueOrDefault(text(row), "").Split('·')[^1].Trim(), id);
}
