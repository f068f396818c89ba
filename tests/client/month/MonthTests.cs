using System.Globalization;
using GameData;

namespace Practice.Tests;

/// <summary>
/// Forty days of a diligent player, beside what the sheet of growth wants: `scripts/month` plays them and shows the table. It is
/// run by hand, when numbers have changed. Behind the story stands where the day's experience came from, by features, in hundredths
/// of what a day should bring, and how many minutes it took.
/// </summary>
[Trait("Takes", "days")]
public sealed class MonthTests() : ServerTest(people: 60)
{
    private const int Days = 40;
    private const int LastLevel = 40;

    /// <summary>Its morning is kept, so that the day can be played by hand.</summary>
    private const int Kept = 30;

    private static readonly int[] Hours = [20, 12, 21, 18];

    /// <summary>The level on these days.</summary>
    private static readonly Dictionary<int, int> Wanted = new() { [1] = 11, [4] = 22, [10] = 30, [20] = 36, [30] = 41, [40] = 43 };

    [Fact]
    public void WhoComesBackEachDaySeesItAll()
    {
        string folder = Environment.GetEnvironmentVariable("MONTH") ?? Path.GetTempPath();
        string file = Path.Combine(folder, "month.txt");
        using var table = new StreamWriter(file) { AutoFlush = true };
        table.WriteLine("day | level wanted | power  usual |     gold diamonds | won lost | story");
        var player = new DiligentPlayer(Server, Come("ann", 1), "ann");
        for (int day = 1; day <= Days; day++)
        {
            player.PlayDay(Hours[day % Hours.Length]);
            var role = player.Role;
            long usual = Server.Content.Row<DangQianDengJiLiLunZhanLi>(Math.Min(role.Level, LastLevel))!.idealStrength;
            table.WriteLine(string.Create(
                CultureInfo.InvariantCulture,
                $"{day,3} | {role.Level,5} {(Wanted.TryGetValue(day, out int level) ? level : ""),6} | {player.Power,6} {usual,6} | {role.Has(Currency.Gold),8} {role.Has(Currency.Diamond),8} | {player.Won,3} {player.Lost,4} | {player.DescribeQuest()} | {string.Join(' ', player.Sources.Where(static source => source.Value.Experience + source.Value.Minutes >= 0.5).Select(static source => $"{source.Key}:{source.Value.Experience:0}/{source.Value.Minutes:0}"))}"));
            if (day % 10 == 0)
            {
                table.WriteLine($"    {string.Join(", ", player.DescribeWays())}");
                table.WriteLine($"    guild: {player.DescribeGuild()} | places in contests: {string.Join(' ', player.DescribeContests())}");
                table.WriteLine($"    waits: {string.Join(", ", player.DescribeWaiting())}");
                table.WriteLine($"    lies about: {string.Join(", ", player.DescribeRest())}");
                table.WriteLine($"    never played: {string.Join(' ', player.Unseen)}");
            }
            Server.Skip(Server.Time.UntilMidnight + TimeSpan.FromHours(8));
            if (day + 1 == Kept)
            {
                Keep(Directory.CreateDirectory(Path.Combine(folder, "world")).FullName);
            }
        }
        Assert.True(player.Role.Level >= LastLevel, File.ReadAllText(file));
    }

    private void Keep(string folder)
    {
        using var world = new WorldFile(Path.Combine(folder, "world.json"), Server.Log);
        world.Write(Server.World);
        File.WriteAllText(Path.Combine(folder, "days.txt"), $"{Server.Time.Now:O}");
    }
}
