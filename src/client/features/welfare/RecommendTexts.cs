using GameData;

namespace Game;

/// <summary>What the settings say of cards that lead to an offer.</summary>
public static class RecommendTexts
{
    /// <summary>Two texts by their ids: the title and the name. Null where they aren't set.</summary>
    public static (string Title, string Name)? Read(string key) => Pair(key) is var (title, name)
        ? (Words.Of(title), Words.Of(name))
        : null;

    /// <summary>Two numbers, such as levels from and to.</summary>
    public static (int First, int Second)? Pair(string key) =>
        GameTables.Instance.Row<GlobalParams>(key)?.value.Split(';') is [var first, var second, ..]
        && int.TryParse(first, out var one) && int.TryParse(second, out var two)
            ? (one, two)
            : null;

    public static int Number(string key) =>
        GameDataUtils.ToNumber(GameTables.Instance.Row<GlobalParams>(key)?.value);
}
