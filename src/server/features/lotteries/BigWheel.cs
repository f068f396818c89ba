/*
 * Runs a prize wheel whose state for each role is kept in BigWheelDay. A BecameActive deed brings
 * a coin while the wheel is open; Turn takes one, draws among the prizes not yet won and records
 * the result. Code that needs the state gets it through Of, which clears the wins of an earlier
 * day first. Prizes are numbered from 1: 1 to 7 are fixed, and of 8 to 12 only the chosen one
 * takes part.
 */
namespace Practice;

/// <summary>
/// The big wheel, on Saturdays and Sundays. Seven prizes and one that the player chooses, each won once a day. Each daily
/// task brings what a turn takes.
/// </summary>
public sealed class BigWheel(PracticeServer server) : IFeature
{
    private const int Cost = 1501001;
    private const int Fixed = 7;

    /// <summary>The weight of the chosen one.</summary>
    private const int Great = 3;

    private const int Usual = 20;

    /// <summary>Seven around the wheel, then those to choose from.</summary>
    private static readonly (int Item, int Count)[] Prizes =
    [
        (2, 5000), (51022, 5), (8, 10), (20002, 5), (9, 10), (51012, 3), (20004, 3),
        (49201, 3), (52003, 1), (47002, 5), (46101, 20), (49202, 3),
    ];

    /// <summary>
    /// Worked out on first use and then kept, so the Calendar feature is not needed while this
    /// object is being built.
    /// </summary>
    private OpenTimes Times => field ??= server.Feature<Calendar>().Hours("00:00", "24:00", 6, 7);

    public void Register(Answers on)
    {
        on.Entered += player => player.Tell(Describe(player.Role));
        on.NewDay += (player, _) => player.Tell(Describe(player.Role));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.BecameActive && server.Feature<Calendar>().IsOn(Times))
            {
                player.Give(Cost);
            }
        };
        on.Request<BigWheelInfoReq, BigWheelInfoRes>((player, _) => Describe(player.Role));
        on.Request<BigWheelLuckDrawReq, BigWheelLuckDrawRes>(Turn);
        on.Request<BigWheelChangeSuperRewardReq, BigWheelChangeSuperRewardRes>((player, ask) =>
        {
            var day = player.Role.Own<BigWheelDay>().Of(server.Time.Day);
            // Only 8 to 12 can be chosen, and only until one of them is won that day. Otherwise a
            // player who had won 8 could switch to 9 and win a second great prize.
            if (ask.id <= Fixed || ask.id > Prizes.Length || day.Won.Exists(static won => won > Fixed))
            {
                throw new Refusal(Status.INVALID_PARAMS);
            }
            return new BigWheelChangeSuperRewardRes { id = day.Chosen = ask.id };
        });
    }

    private BigWheelInfoRes Describe(Role role)
    {
        // An end of 0 is taken to mean that the wheel is closed.
        var (begin, end) = server.Feature<Calendar>().Stretch(Times);
        var day = role.Own<BigWheelDay>().Of(server.Time.Day);
        var info = new BigWheelInfoRes
        {
            super_reward_id = day.Chosen,
            costitemid = Cost,
            costitemnum = 1,
            isOpen = end > 0,
            starttime = (uint)begin,
            endtime = (uint)end,
        };
        info.items.AddRange(Prizes.Select((prize, place) => new BigWheelInfoRes.ItemInfo { id = place + 1, reward = prize.Item, num = prize.Count, hasGet = day.Won.Contains(place + 1) }));
        return info;
    }

    private BigWheelLuckDrawRes Turn(Player player, BigWheelLuckDrawReq ask)
    {
        var day = player.Role.Own<BigWheelDay>().Of(server.Time.Day);
        // With 2 and 8 won and 8 chosen, 1, 3, 4, 5, 6 and 7 are left. After eight wins the list
        // is empty.
        List<int> left = [.. Enumerable.Range(1, Fixed).Append(day.Chosen).Except(day.Won)];
        if (left.Count == 0 || !server.Feature<Calendar>().IsOn(Times))
        {
            // When nothing is left and the wheel is closed as well, the missing prizes are the
            // reason given.
            throw new Refusal(left.Count == 0 ? Status.NOT_ENOUGH_COUNT : Status.OUT_OF_RANGE_OF_TIME);
        }

        player.Pay(Cost, 1);
        // With all eight left the weights add up to 7 * 20 + 3 = 143, of which the chosen prize
        // has 3. Its share grows with each fixed prize won, and once those are gone it is the only
        // one left.
        int won = server.Random.Draw(left, static prize => prize > Fixed ? Great : Usual);
        day.Won.Add(won);
        // Prize numbers are one above their index: prize 8 is Prizes[7], three of item 49201.
        player.Give(Prizes[won - 1].Item, Prizes[won - 1].Count);
        player.Did(DeedKind.SystemUsed, SystemID.BigWheel);
        return new BigWheelLuckDrawRes { id = won };
    }
}

/// <summary>What a role has won at the big wheel today.</summary>
public sealed class BigWheelDay
{
    public int Day { get; set; }

    /// <summary>Prizes count from 1.</summary>
    public int Chosen { get; set; } = 8;

    public List<int> Won { get; set; } = [];

    internal BigWheelDay Of(int today)
    {
        // Only the wins are cleared. Chosen stays, so yesterday's choice holds until the player
        // changes it.
        if (Day != today)
        {
            (Day, Won) = (today, []);
        }
        return this;
    }
}
