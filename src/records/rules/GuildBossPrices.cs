using System.Globalization;

namespace Rules;

/// <summary>What a guild's boss costs and brings, as the settings list it: entries between semicolons, their numbers between commas.</summary>
public static class GuildBossPrices
{
    /// <summary>Of the call with this number in a week. Those behind the last entry cost as much.</summary>
    /// <param name="setting">"number,item,count;…"</param>
    /// <returns>zeros where nothing is asked</returns>
    public static (int Item, int Count) OfCall(string setting, int ordinal)
    {
        var entries = Read(setting).FindAll(static entry => entry.Length > 2);
        var price = entries.Find(entry => entry[0] == ordinal) ?? (entries is [.., var last] && last[0] < ordinal ? last : null);
        return price == null ? default : (price[1], price[2]);
    }

    /// <summary>Of the rest before a member's next fight.</summary>
    /// <param name="setting">"number,price;…"</param>
    /// <param name="next">the fight that it is about, from 1; the first one needs no rest</param>
    public static int OfRest(string setting, int next) =>
        Read(setting).FindAll(static entry => entry.Length > 1) is { Count: > 0 } entries ? entries[Math.Clamp(next - 2, 0, entries.Count - 1)][1] : 0;

    /// <param name="setting">"item,count;…"</param>
    public static List<(int Item, long Count)> Rewards(string setting) =>
        [.. Read(setting).Where(static entry => entry.Length > 1).Select(static entry => (entry[0], (long)entry[1]))];

    private static List<int[]> Read(string setting) =>
        [.. (setting ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static entry => Array.ConvertAll(
            entry.Split(','), static number => double.TryParse(number, CultureInfo.InvariantCulture, out var value) ? (int)value : 0))];
}
