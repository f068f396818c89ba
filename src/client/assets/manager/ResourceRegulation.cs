using GameData;

namespace Game;

/// <summary>What stays in memory for the whole run whatever the counts say, as the table names it.</summary>
public static partial class ResourceRegulation
{
    private static bool IsInit;
    private static readonly HashSet<string> whitelist2uiatlas = new();
    private static readonly HashSet<string> whitelist2spine = new();
    private static readonly HashSet<string> whitelist2common = new();
    private static List<string> temp_uilist = new();

    public static void Init()
    {
        if (IsInit)
        {
            return;
        }
        IsInit = true;
        foreach (var row in DataReader<ReleaseResWhiteLists>.DataList)
        {
            if (!string.IsNullOrEmpty(row.name))
            {
                Add((uint)row.id, row.name);
            }
        }
    }

    public static void Uninit()
    {
        temp_uilist = [];
    }

    public static bool is_inwhite_uiatlas(string name) => whitelist2uiatlas.Contains(name);

    public static bool is_inwhite_spine(string path) => whitelist2spine.Contains(path);

    public static bool is_inwhite_common(string path) => whitelist2common.Contains(path);

    /// <summary>The id says of what kind the row is.</summary>
    private static void Add(uint id, string name)
    {
        switch (id)
        {
            case <= 1000:
                whitelist2uiatlas.Add(name.ToLowerInvariant());
                break;
            case <= 2000:
                if (DataReader<FXSpine>.Get(IdOf(name)) is { } spine)
                {
                    whitelist2spine.Add("UGUI/PrefabSpine2d/" + spine.name);
                }
                break;
            case <= 3000:
                if (DataReader<Fx>.Get(IdOf(name)) is { path.Length: > 0 } fx)
                {
                    whitelist2common.Add(fx.path);
                }
                break;
            case <= 4000:
                whitelist2common.Add(FileSystem.GetPath(name, ""));
                break;
            case <= 4999:
                if (DataReader<UINameTable>.Get(IdOf(name)) is { } view)
                {
                    whitelist2common.Add(FileSystem.GetPath(view.name, ""));
                    temp_uilist.Add(FileSystem.GetPath(view.name, ""));
                }
                break;
        }
    }

    private static int IdOf(string text) => int.TryParse(GameDataUtils.SplitString4Dot0(text), out var id) ? id : 0;
}
