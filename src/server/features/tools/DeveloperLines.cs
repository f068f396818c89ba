/*
 * Turns a typed line such as "#give 37001 5" into a call on the server's features and answers with
 * a short text. Register fills a table of names and handlers; Obey checks the account and splits
 * the words, and Try looks up the handler and runs it with the words after the name. A handler
 * returns the text to show and reports bad words by throwing, which Try turns into a state and a
 * message. The answer is sent last, after the handler's own effects have been told.
 */
using System.Globalization;

namespace Practice;

/// <summary>
/// What developers type to try a feature: "#give 37001 5". Only accounts that the server's options name are obeyed. A line does
/// the same as play would, so the client hears of it as usual.
/// </summary>
public sealed class DeveloperLines(PracticeServer server) : IFeature
{
    /// <summary>
    /// Skip refuses a span of more days than this; exactly 400 still passes.
    /// </summary>
    private const int MostDays = 400;

    /// <summary>How long the end of a tried fight can be looked at.</summary>
    private static readonly TimeSpan Aftermath = TimeSpan.FromSeconds(5);

    /// <summary>
    /// Keys have to be in lower case, because Try lowers the typed name before it looks here and
    /// the dictionary itself minds case.
    /// </summary>
    private readonly Dictionary<string, Line> lines = [];

    public void Register(Answers on)
    {
        on.Request<GMCommandReq>(Obey);
        // The table is read when help is run, not here, so the lines added further down are listed
        // too.
        Add("help", "", (_, _) => string.Join("\n", lines.Select(line => $"#{line.Key} {line.Value.Usage}")));
        Add("give", "ITEM [COUNT]", Give);
        Add("level", "LEVEL", SetLevel);
        Add("vip", "LEVEL", SetVip);
        Add("open", "(all features: the level and the story that they ask for)", Open);
        Add("maintask", "QUEST (the story has come to it)", ComeTo);
        Add("passall", "(all stages won with three stars)", PassAll);
        Add("enter", "INSTANCE [open] (any fight; an open one the server runs, also for one player)", Enter);
        Add("end", "[0] (wins the fight that the server runs, or loses it; the client's line end does it in all fights)", End);
        Add("go", "MAP", Go);
        Add("skip", "1d 2h 30m, or to the next 20:00", Skip);
        Add("career", "(all is done that other careers ask for)", (player, _) => $"{server.Feature<Careers>().Prepare(player)} careers can be tried");
        Add("rank", "(the next rank is reached)", (player, _) => $"rank {server.Feature<Ranks>().Reach(player)}");
        Add("tower", "FLOOR (the climb has come to it)", (player, words) => $"floor {server.Feature<SlaySpire>().ComeTo(player, int.Parse(words[0]))}");
        Add("war", "(the guilds' next match begins, with one's own in it)", JoinWar);
        Add("tip", "KINDS WORDS (0 toast, 1 marquee, 2 chat, 3 to 5 dialogs)", Tip);
    }

    /// <summary>
    /// A name that is already there makes Add throw, so a clash shows at registration instead of
    /// replacing a line silently.
    /// </summary>
    private void Add(string name, string usage, Func<Player, string[], string> act) => lines.Add(name, new Line(usage, act));

    private void Obey(Player player, GMCommandReq ask)
    {
        // Comes before the words are looked at, so other accounts get the same refusal whether the
        // line exists or not.
        if (!server.IsDeveloper(player))
        {
            player.Refuse<GMCommandRes>(Status.ILLEGAL_ACTION);
            return;
        }

        // "#give 37001 5" becomes "give", "37001", "5". Repeated spaces leave no empty words, and
        // a lone "#" gives an empty array, which Try answers with NOT_FOUND.
        var (state, said) = Try(player, ask.content.TrimStart('#').Split(' ', StringSplitOptions.RemoveEmptyEntries));
        player.TellAll();
        player.Send(new GMCommandRes { sequent = ask.sequent, content = said }, state);
    }

    private (int State, string Said) Try(Player player, string[] words)
    {
        // The pattern fails on an empty array. Just the name is lowered; the other words reach the
        // handler as typed.
        if (words is not [var name, .. var rest] || !lines.TryGetValue(name.ToLowerInvariant(), out var line))
        {
            return (Status.NOT_FOUND, "#help names all lines");
        }

        // Kept so that the finally block can restore it however the handler ends; Obey's answer is
        // sent after that.
        var asking = player.Asking;
        player.Asking = null; // what comes of it doesn't belong to the chat
        try
        {
            return (0, line.Act(player, rest));
        }
        catch (Refusal refusal)
        {
            return (refusal.State, Status.GetStatusDesc(refusal.State));
        }
        catch (Exception e) when (e is FormatException or OverflowException or IndexOutOfRangeException or InvalidDataException)
        {
            // These exceptions mean unusable words: a missing one (index), no number (format), one
            // too big for an int (overflow) or a row that doesn't exist (invalid data). Others
            // pass on to the caller, though Asking is restored first.
            return (Status.INVALID_PARAMS, $"#{name} {line.Usage}: {e.Message}");
        }
        finally
        {
            player.Asking = asking;
        }
    }

    /// <summary>
    /// With the words "37001" alone, index 1 and a default of 1 give 1. Without a default the
    /// missing word throws, and Try answers with the usage. A word that is present is parsed even
    /// if there is a default, so "five" fails.
    /// </summary>
    private static int Number(string[] words, int index, int? otherwise = null) =>
        index >= words.Length && otherwise is { } value ? value : int.Parse(words[index], CultureInfo.InvariantCulture);

    /// <summary>
    /// Several handlers ignore the row and call this just for the exception, before they change
    /// anything.
    /// </summary>
    private T Find<T>(int row) where T : class =>
        server.Content.Row<T>(row) ?? throw new InvalidDataException($"{typeof(T).Name} has no {row}");

    private string Give(Player player, string[] words)
    {
        var (item, count) = (Number(words, 0), Number(words, 1, 1));
        player.Give(item, count);
        return $"{count} of {item}";
    }

    private string SetLevel(Player player, string[] words)
    {
        int level = Number(words, 0);
        // A level without a row is refused here, while the role is still unchanged.
        Find<GenericAttribute>(level);
        int before = player.Role.Level;
        (player.Role.Level, player.Role.Exp) = (level, 0);
        // Going down, or staying, sets the level without a deed, so features that listen for
        // LevelReached hear nothing.
        if (level > before)
        {
            player.Did(DeedKind.LevelReached, before, level);
        }
        return $"level {level}";
    }

    private string SetVip(Player player, string[] words)
    {
        // Changes the level alone: the card's end and the recharged sum stay as they are. A later
        // purchase doesn't lower it, since Vip.Reward keeps the higher level.
        player.Role.VipLevel = Number(words, 0);
        player.Did(DeedKind.VipReached, amount: player.Role.VipLevel);
        return $"VIP {player.Role.VipLevel}";
    }

    private string Open(Player player, string[] words)
    {
        var systems = server.Content.All<SystemOpen>();
        int level = systems.Max(system => system.level);
        // Raises only; a role above the highest level asked for keeps its own.
        if (player.Role.Level < level)
        {
            // Goes through the handler of the typed line, so the row is checked and the deed is
            // raised in the same way.
            SetLevel(player, [$"{level}"]);
        }

        int last = systems.Max(system => system.taskId);
        if (last > 0 && !Quests.HasPassed(player.Role, last))
        {
            // The systems ask that the last quest is passed, so the story is moved to the one
            // after it.
            ComeTo(player, [$"{Find<RenWuPeiZhi>(last).nextTask}"]);
        }
        return $"level {player.Role.Level}, quest {player.Role.Own<QuestLog>().Main}";
    }

    private string ComeTo(Player player, string[] words)
    {
        int quest = Number(words, 0);
        Find<RenWuPeiZhi>(quest);
        server.Feature<Quests>().Advance(player, quest);
        return $"quest {quest}";
    }

    private string PassAll(Player player, string[] words)
    {
        var stages = server.Content.All<ZhuXianPeiZhi>();
        foreach (var stage in stages)
        {
            // Overwrites what was there, so the line can be repeated.
            player.Role.Own<DungeonProgress>().Stars[stage.id] = 3;
            server.Feature<Dungeons>().TellStage(player, stage);
        }
        return $"{stages.Count} stages";
    }

    /// <summary>Stages of the story as the story has them; of other fights the place, the waves and the mode's view, and nothing is paid.</summary>
    private string Enter(Player player, string[] words)
    {
        int instance = Number(words, 0);
        // Thrown as InvalidDataException so that Try shows this text after the usage.
        if (player.Role.IsAway)
        {
            throw new InvalidDataException("leave the other fight first");
        }
        // Stages get the first chance; what TryLetIn doesn't take is begun below as a fight of its
        // own.
        if (server.Feature<Dungeons>().TryLetIn(player, instance))
        {
            return $"stage {instance}";
        }

        Find<FuBenJiChuPeiZhi>(instance);
        player.Tell(new TestNty { opType = TestType.TT.ENTER_COPY, intParam = instance });
        // Any second word makes the fight open, not just "open". Level is a function, so it reads
        // the role's level whenever it is asked.
        server.Feature<Fights>().Begin(new FightPlan(instance) { IsOpen = words.Length > 1, Level = _ => player.Role.Level, Ended = GoBack }, [player]);
        return $"instance {instance}";
    }

    /// <summary>
    /// The players are read when the five seconds are over, so those who have left the fight by
    /// then are not in the loop.
    /// </summary>
    private void GoBack(Fight fight, bool isWon) => server.LinkTime.After(Aftermath, () =>
    {
        // Looping over a copy lets Leave take players out of the fight without breaking the
        // enumeration.
        foreach (var player in fight.Players.ToList())
        {
            server.Feature<Fights>().Leave(player, new StringTipNty { types = { 0 }, strings = { isWon ? "won" : "lost" } });
        }
    });

    private string End(Player player, string[] words)
    {
        var fight = server.Feature<Fights>().Of(player) ?? throw new InvalidDataException("no fight of the server; the client ends its own with the line end");
        // No word means 1, a win; 0 loses, and any other number wins.
        bool isWon = Number(words, 0, 1) != 0;
        fight.Do(() => fight.End(isWon));
        return isWon ? "won" : "lost";
    }

    private string Go(Player player, string[] words)
    {
        int map = Number(words, 0);
        // An unknown map ends here, before the player is moved.
        Find<Scene>(map);
        server.Feature<Towns>().Move(player, map);
        return $"map {map}";
    }

    private string Skip(Player player, string[] words)
    {
        // A single word like "20:00" names an hour; otherwise the words are added up, so "1d 2h
        // 30m" is 26.5 hours. No words at all add up to zero, which the next check refuses.
        var span = words is [var hour] && TimeSpan.TryParseExact(hour, @"h\:mm", CultureInfo.InvariantCulture, out var time)
            ? Until(time)
            : words.Aggregate(TimeSpan.Zero, static (sum, word) => sum + Span(word));
        if (span <= TimeSpan.Zero || span.TotalDays > MostDays)
        {
            throw new FormatException("no span of time");
        }

        server.Skip(span);
        return $"{server.Time.Clock:yyyy-MM-dd HH:mm}";
    }

    private string JoinWar(Player player, string[] words)
    {
        var (guild, war) = (server.Feature<Guilds>().Demand(player.Role), server.Feature<GuildWar>());
        // Stops one second before the match so that the guild can be let in while it is still to
        // come; the second skip then lets it begin. Demand has run before, so the clock doesn't
        // move if it refuses.
        server.Skip(war.UntilMatch - TimeSpan.FromSeconds(1));
        war.LetIn(guild);
        server.Skip(TimeSpan.FromSeconds(1));
        return $"{guild} fights";
    }

    private TimeSpan Until(TimeSpan hour)
    {
        // At 18:30, "20:00" is today's; at 21:00, or at 20:00 sharp, it is tomorrow's.
        var next = server.Time.Clock.Date + hour;
        return server.Time.Until(next > server.Time.Clock ? next : next.AddDays(1));
    }

    private static TimeSpan Span(string word)
    {
        // "30m" is split into 30 and 'm'. A unit without a number, such as "d", leaves an empty
        // text that int.Parse refuses with a FormatException.
        int count = int.Parse(word[..^1], CultureInfo.InvariantCulture);
        return word[^1] switch
        {
            'd' => TimeSpan.FromDays(count),
            'h' => TimeSpan.FromHours(count),
            'm' => TimeSpan.FromMinutes(count),
            's' => TimeSpan.FromSeconds(count),
            _ => throw new FormatException($"{word} has no unit"),
        };
    }

    private string Tip(Player player, string[] words)
    {
        // "0,2 Hello all" shows the one text "Hello all" in kinds 0 and 2.
        player.Tell(new StringTipNty { strings = { string.Join(' ', words[1..]) }, types = { words[0].Split(',').Select(int.Parse) } });
        return "";
    }

    private sealed record Line(string Usage, Func<Player, string[], string> Act);
}
