using System.Text.RegularExpressions;
using Game;
using Play;
using Practice;

namespace ViewGallery;

/// <summary>
/// Compares the view that is open with itself opened anew, after what it may show has changed and after midnight: an open one that
/// says something else has missed the news. What differs between any two openings doesn't count, nor do clocks.
/// </summary>
internal sealed partial class ChangeCheck(Person player, Action settle, Action<string> found)
{
    private const int Experience = 1;

    /// <summary>Before midnight the day's counts are used up, and the clock is set: what counts down then does so by itself.</summary>
    private static readonly (string Name, Action Prepare, Action Make)[] Changes =
    [
        ("a change", static () => { }, static () => Samples.Server.Do(static server => ChangeAll(server, server.Players[0]))),
        ("midnight", GoToEvening, PassMidnight),
    ];

    public void Look(string view)
    {
        foreach (var (name, prepare, make) in Changes)
        {
            prepare();
            OpenAnew(view);
            var before = Describe(view);
            var restless = Differences(before, OpenAnew(view)).Select(static line => line.Place).ToHashSet();
            make();
            settle();
            settle();
            var seen = Describe(view);
            if (seen.Count == 0)
            {
                return; // it has closed
            }
            foreach (var row in Differences(seen, OpenAnew(view)).Where(line => !restless.Contains(line.Place)).GroupBy(static line => Number().Replace(line.Place, "")))
            {
                var (place, then, now) = row.First();
                found($"after {name} '{place}' still shows '{then}', not '{now}'{(row.Count() > 1 ? $", and {row.Count() - 1} more" : "")}");
            }
        }
    }

    private static TimeSpan UntilMidnight => Samples.Server.Ask(static server => server.Time.UntilMidnight);

    private static void GoToEvening()
    {
        Samples.Server.Do(static server =>
        {
            foreach (var count in server.Players[0].Role.Own<DailyCounts>().Kinds.Values)
            {
                count.Used++;
            }
        });
        Samples.Server.Skip(UntilMidnight - TimeSpan.FromSeconds(6));
    }

    private static void PassMidnight() => Thread.Sleep(UntilMidnight is var left && left < TimeSpan.FromMinutes(1) ? left + TimeSpan.FromSeconds(0.3) : TimeSpan.Zero);

    /// <summary>Money, things, power, privileges, and what the guild has.</summary>
    private static void ChangeAll(PracticeServer server, Practice.Player player)
    {
        foreach (var currency in Enum.GetValues<Currency>().Where(currency => currency != Currency.Energy && server.Things.ItemOf(currency) > 0))
        {
            player.Gain(currency, 1234);
        }
        player.Give(Experience, 400_000);
        server.Feature<Practice.Vip>().Reward(player, 3000, 0); // of which more can be had each day
        if (server.Feature<Guilds>().Of(player.Role) is { } guild)
        {
            player.Give(Guilds.FundItem, 777);
            player.Give(Guilds.EssenceItem, 33);
            player.Give(Guilds.ContributionItem, 55);
            if (server.World.Roles.Find(role => !role.IsPlayed && server.Feature<Guilds>().Of(role) == null) is { } newcomer)
            {
                server.Feature<Guilds>().Enrol(guild, newcomer);
            }
        }
    }

    private Dictionary<string, string> OpenAnew(string view)
    {
        if (UIManagerControl.Instance.GetUIIfExist(view.Split('.')[0]) is { } known)
        {
            known.Show(false);
            settle();
            known.Show(true);
            settle();
        }
        return Describe(view);
    }

    private Dictionary<string, string> Describe(string view)
    {
        var shown = new Dictionary<string, string>();
        if (player.Find(view.Split('.')[0]) is { } root)
        {
            foreach (var graphic in root.SceneObject.GetComponentsInChildren<Graphic>().Where(static graphic => graphic.IsActiveAndEnabled))
            {
                var what = graphic switch
                {
                    Text text => Clock().Replace(text.Content, "0:00"),
                    Image image => image.Sprite?.Name ?? "",
                    _ => null,
                };
                if (what != null)
                {
                    shown[PlaceOf(graphic.Transform, root)] = what;
                }
            }
        }
        return shown;
    }

    private static string PlaceOf(Transform part, Transform root) =>
        part == root || part.Parent == null ? "" : $"{PlaceOf(part.Parent, root)}/{part.Name}{(part.Parent.Find(part.Name) == part ? "" : part.SiblingIndex)}";

    private static IEnumerable<(string Place, string Then, string Now)> Differences(Dictionary<string, string> then, Dictionary<string, string> now) =>
        then.Keys.Union(now.Keys).Select(place => (place, then.GetValueOrDefault(place, "nothing"), now.GetValueOrDefault(place, "nothing"))).Where(static line => line.Item2 != line.Item3);

    [GeneratedRegex(@"\d+(:\d\d)+")]
    private static partial Regex Clock();

    /// <summary>Of a row in a list.</summary>
    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();
}
