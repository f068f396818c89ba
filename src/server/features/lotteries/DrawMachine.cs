/*
 * Gives out random amounts of gold from one pot shared by the whole world. MachineDay, which
 * belongs to the World and not to a role, holds what was given today, and Left is worked out from
 * it at each reading. Draw checks the pot and the hours, takes a coin and books the amount before
 * it builds the answer, so remainCount there is already the lowered one.
 */
namespace Practice;

/// <summary>
/// A machine full of gold, from Monday to Thursday. It draws how much one gets, until everybody together has emptied it. Each
/// daily task brings one of its coins.
/// </summary>
public sealed class DrawMachine(PracticeServer server) : IFeature
{
    private const int Coin = 39006;
    private const int Gold = 2;
    private const int Full = 200_000;
    private const int Least = 100;
    private const int Most = 999;

    private OpenTimes Times => field ??= server.Feature<Calendar>().Hours("00:00", "24:00", 1, 2, 3, 4);

    /// <summary>
    /// Reading this can change the state: on a new day, Of sets Given back to 0 and the pot is full
    /// again.
    /// </summary>
    private int Left => Math.Max(0, Full - server.World.Own<MachineDay>().Of(server.Time.Day).Given);

    public void Register(Answers on)
    {
        on.Entered += Tell;
        on.NewDay += (player, _) => Tell(player);
        on.Did += (player, deed) =>
        {
            // A daily task brings a coin only while the machine is open; one finished on another
            // day brings none.
            if (deed.Kind == DeedKind.BecameActive && server.Feature<Calendar>().IsOn(Times))
            {
                player.Give(Coin);
            }
        };
        on.Request<OpenDrawMachineReq, OpenDrawMachineRes>((_, _) => new OpenDrawMachineRes
        {
            cfgInfo = new DrawMachineCfgInfo { rewardItem = { new ItemBriefInfo { cfgId = Gold, count = Most } }, consumeItem = { new ItemBriefInfo { cfgId = Coin, count = 1 } }, remainCount = Left },
        });
        on.Request<DrawMachineReq, DrawMachineRes>(Draw);
    }

    private void Tell(Player player)
    {
        var (begin, end) = server.Feature<Calendar>().Stretch(Times);
        player.Tell(new DrawMachineAcNty { openFlag = end > 0, startTime = begin, endTime = end, remainCount = Left });
    }

    private DrawMachineRes Draw(Player player, DrawMachineReq ask)
    {
        if (Left == 0 || !server.Feature<Calendar>().IsOn(Times))
        {
            // An empty pot is the reason given even when the machine is closed as well.
            throw new Refusal(Left == 0 ? Status.NOT_ENOUGH_COUNT : Status.OUT_OF_RANGE_OF_TIME);
        }

        player.Pay(Coin, 1);
        // Next leaves out its upper bound, so Most + 1 lets 999 come up. The last draw may bring
        // less than Least: with 40 left, a roll of 500 gives 40 and empties the pot.
        int got = Math.Min(Left, server.Random.Next(Least, Most + 1));
        server.World.Own<MachineDay>().Of(server.Time.Day).Given += got;
        return new DrawMachineRes { remainCount = Left, itemInfo = { player.Give(Gold, got) } };
    }
}

/// <summary>What the machine has given today, to all together.</summary>
public sealed class MachineDay
{
    public int Day { get; set; }
    public int Given { get; set; }

    internal MachineDay Of(int today)
    {
        if (Day != today)
        {
            (Day, Given) = (today, 0);
        }
        return this;
    }
}
