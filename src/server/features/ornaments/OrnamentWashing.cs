/*
 * Answers three requests about an ornament's washed attributes: what they are now, a wash, and
 * whether a result is kept. An ordinary wash draws new values into Waiting, where they change
 * nothing until a save request moves them into Washed; any other answer drops them. A better wash
 * works on a copy of Washed and writes it back directly, with no second request. Wash makes its
 * own refusals before it changes the ornament.
 */
namespace Practice;

/// <summary>
/// Further attributes of ornaments. An ordinary wash rolls them all anew, and the player keeps the result or doesn't; a better
/// one only ever raises them.
/// </summary>
public sealed class OrnamentWashing(PracticeServer server) : IFeature
{
    private const int Ordinary = 0;
    private const int Save = 0;

    /// <summary>Per cent of the most by which a better wash can raise an attribute.</summary>
    private const int Best = 12;

    public void Register(Answers on)
    {
        on.Request<MagicWashInfoReq, MagicWashInfoRes>((player, ask) =>
        {
            Check(player);
            return new MagicWashInfoRes { magicId = ask.magicId, washInfo = Describe(Ornaments.Own(player.Role, ask.magicId)) };
        });
        on.Request<MagicWashReq, MagicWashRes>(Wash);
        on.Request<MagicWashSaveOrGiveUpReq, MagicWashSaveOrGiveUpRes>((player, ask) =>
        {
            var magic = Ornaments.Own(player.Role, ask.magicId);
            // With nothing waiting, a save leaves Washed as it was instead of emptying it.
            if (ask.operateType == Save && magic.Waiting.Count > 0)
            {
                magic.Washed = magic.Waiting;
            }
            // A new dictionary rather than Clear: after a save, Washed holds the old one, and
            // clearing it would empty both.
            magic.Waiting = [];
            return new MagicWashSaveOrGiveUpRes { magicId = ask.magicId, washInfo = Describe(magic) };
        });
    }

    private void Check(Player player)
    {
        if (!server.IsOpen(player.Role, SystemID.MagicWashFun))
        {
            throw new Refusal(Status.MAGIC_NOT_OPEN);
        }
    }

    private MagicWash RowOf(int id) => server.Content.Row<MagicWash>(id) ?? throw new Refusal(Status.MAGIC_WASH_NOT_EXIST);

    private int PowerOf(Dictionary<int, int> attributes) =>
        (int)Rules.FightingPower.Of(server.Content, attributes.Select(static each => (each.Key, (long)each.Value)));

    private magicWashInfo Describe(OwnedOrnament magic)
    {
        var row = RowOf(magic.Id);
        return new magicWashInfo
        {
            curFight = PowerOf(magic.Washed),
            nextFight = PowerOf(magic.Waiting),
            curAllAttr = { Attributes(row, magic.Washed) },
            nextAllAttr = { magic.Waiting.Count > 0 ? Attributes(row, magic.Waiting) : [] },
            commonItem = { row.commonCost.Zip(row.commonNum, static (item, count) => new MagicWashItem { itemId = item, itemNum = count }) },
            seniorItem = { row.seniorCost.Zip(row.seniroNum, static (item, count) => new MagicWashItem { itemId = item, itemNum = count }) },
        };
    }

    /// <summary>
    /// Follows the row's order and lists each of its attributes, with 0 for those that washing
    /// hasn't touched.
    /// </summary>
    private static IEnumerable<MagicWashAttr> Attributes(MagicWash row, Dictionary<int, int> values) =>
        row.attrType.Zip(row.attrMaxLimit, (type, most) => new MagicWashAttr { attrType = type, attrValue = values.GetValueOrDefault(type), attrMaxValue = most });

    private MagicWashRes Wash(Player player, MagicWashReq ask)
    {
        Check(player);
        var magic = Ornaments.Own(player.Role, ask.magicId);
        var row = RowOf(magic.Id);
        bool isOrdinary = ask.operateType == Ordinary;
        // The number asked for is read for better washes only, and has to be 1 or 10.
        int times = isOrdinary ? 1 : ask.washNum is 1 or 10 ? ask.washNum : throw new Refusal(Status.MAGIC_WASH_NUM_ERROR);
        var most = row.attrType.Zip(row.attrMaxLimit).ToDictionary(static each => each.First, static each => each.Second);
        // Next leaves out its upper bound, so + 1 lets a limit of 50 give 0 to 50. The better wash
        // starts from a copy, so Washed stays whole if Raise or the payment refuses.
        var values = isOrdinary ? most.ToDictionary(static each => each.Key, each => server.Random.Next(each.Value + 1)) : new(magic.Washed);
        if (!isOrdinary)
        {
            // Fewer washes may be enough, and the price below is multiplied by this number.
            times = Raise(values, most, times);
        }

        var (items, counts) = isOrdinary ? (row.commonCost, row.commonNum) : (row.seniorCost, row.seniroNum);
        player.Pay(items.Zip(counts, (item, count) => (item, (long)count * times)));
        if (isOrdinary)
        {
            magic.Waiting = values;
        }
        else
        {
            magic.Washed = values;
        }
        player.Did(DeedKind.SystemUsed, SystemID.MagicWashFun);
        return new MagicWashRes
        {
            magicId = magic.Id,
            washType = ask.operateType,
            washNum = times,
            washFight = PowerOf(values),
            washAllAttr = { Attributes(row, values) },
        };
    }

    /// <returns>how many washes it took, at most as many as were asked for: those beyond the best aren't paid</returns>
    private int Raise(Dictionary<int, int> values, Dictionary<int, int> most, int times)
    {
        int done = 0;
        // With a single attribute at 95 of 100 and 10 washes asked for, a first rise of 12 is cut
        // to 100 and the loop ends: one wash is done, and one is paid.
        for (; done < times && most.Any(each => values.GetValueOrDefault(each.Key) < each.Value); done++)
        {
            foreach (var (type, limit) in most)
            {
                values[type] = Math.Min(limit, values.GetValueOrDefault(type) + Rise(limit));
            }
        }
        // Zero means that all were at their limits already; the throw comes before Wash takes any
        // payment.
        return done > 0 ? done : throw new Refusal(Status.MAGIC_WASH_ATTR_MAX);
    }

    /// <summary>
    /// Draws 0 to 12 per cent of the limit, not of the present value, and rounds up: for 250, a
    /// draw of 1 gives 2.5 and so 3, a draw of 12 gives 30. A draw of 0 adds nothing, yet the wash
    /// counts.
    /// </summary>
    private int Rise(int most) => (int)Math.Ceiling(most * server.Random.Next(Best + 1) / 100.0);
}
