namespace Practice;

/// <summary>Bonds between pets: each level asks more of its members, and gives their owner more.</summary>
public sealed class PetBonds(PracticeServer server) : IFeature
{
    private const int Feature = 139;

    /// <summary>What a member has to have, as the table numbers it.</summary>
    private enum Condition
    {
        Owned = 1,
        Level = 2,
        Quality = 3,
        Star = 4,
    }

    public void Register(Answers on)
    {
        on.Grows += (role, sum) =>
        {
            foreach (var (type, value) in Bonds(role).SelectMany(static bond => bond.Row is { } row ? row.attrType.Zip(row.attrValue) : []))
            {
                sum.Add((AttrType)type, value);
            }
        };
        on.Request<YokeInfoReq>((player, _) =>
        {
            var push = new PushYokeInfo();
            foreach (var (now, next, levels) in Bonds(player.Role))
            {
                push.curYokeList.Add(Describe(player.Role, now ?? levels[0], now?.lv ?? 0));
                push.nextYokeList.Add(Describe(player.Role, next ?? levels[^1], (next ?? levels[^1]).lv));
            }
            player.Tell(push);
        });
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                Look(player);
            }
        };
    }

    /// <summary>The player hears of new levels once.</summary>
    public void Look(Player player)
    {
        var known = player.Role.Own<KnownBonds>().Levels;
        var news = new PushYokeUpLv();
        foreach (var (now, next, levels) in Bonds(player.Role).Where(bond => bond.Row != null && bond.Row.lv > known.GetValueOrDefault(bond.Row.index)))
        {
            known[now!.index] = now.lv;
            news.curYokeList.Add(Describe(player.Role, now, now.lv));
            news.nextYokeList.Add(Describe(player.Role, next ?? levels[^1], (next ?? levels[^1]).lv));
        }
        if (news.curYokeList.Count > 0)
        {
            player.TellAll(); // the picture of a new level comes first
            player.Tell(news);
        }
    }

    /// <summary>Each bond with the rows of its level, if it has one, and of the next, if there is one.</summary>
    private IEnumerable<(AYoke? Row, AYoke? Next, List<AYoke> Levels)> Bonds(Role role)
    {
        if (!server.IsOpen(role, Feature))
        {
            return [];
        }

        return server.Content.All<AYoke>().GroupBy(static row => row.index).Select(bond =>
        {
            var levels = bond.OrderBy(static row => row.lv).ToList();
            int reached = levels.TakeWhile(row => Enumerable.Range(0, row.id.Count).All(member => Has(role, row, member) >= Wanted(row, member))).Count();
            return (levels.ElementAtOrDefault(reached - 1), levels.ElementAtOrDefault(reached), levels);
        });
    }

    private static int Wanted(AYoke row, int member) => (Condition)row.SecondType[member] == Condition.Owned ? 1 : row.value[member];

    private int Has(Role role, AYoke row, int member) => PetOf(role, row.id[member]) is not { } pet ? 0 : (Condition)row.SecondType[member] switch
    {
        Condition.Level => pet.Level,
        Condition.Star => pet.Star,
        _ => 1,
    };

    private OwnedPet? PetOf(Role role, int item) =>
        role.Own<OwnedPets>().Of(server.Content.Row<ConsumeEffect>(server.Content.Row<Items>(item)?.effectId ?? 0)?.value ?? 0);

    /// <param name="level">0 while nothing of it is reached; then the row tells what the first level takes</param>
    private YokeInfo Describe(Role role, AYoke row, int level) => new()
    {
        index = row.index,
        lv = level,
        nameId = row.name,
        itemId = { row.id },
        firstType = { row.fristType },
        secondType = { row.SecondType },
        value = { row.id.Select((_, member) => new YokeValue { curValue = Has(role, row, member), dstValue = Wanted(row, member) }) },
        curAttr = { row.attrType.Zip(row.attrValue, static (type, value) => new YokeAttr { attrType = type, attrValue = value }) },
        haveNum = { row.id.Select(item => PetOf(role, item) == null ? 0 : 1) },
    };
}

/// <summary>Levels of bonds that the player has heard of.</summary>
public sealed class KnownBonds
{
    public Dictionary<int, int> Levels { get; set; } = [];
}
