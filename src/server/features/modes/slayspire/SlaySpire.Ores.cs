namespace Practice;

/// <summary>
/// The doors of passed floors are ore points, one for each holder. They earn by the half hour, for four hours at most. What they
/// have brought comes with a letter when that ends, or when somebody else takes them.
/// </summary>
public sealed partial class SlaySpire
{
    private const int DuelInstance = 13101;

    /// <summary>So many times their own health, as in the arena.</summary>
    private const int Hardness = 12;
    private const int OpponentCamp = 2;

    // Letters.
    private const uint Exhausted = 5;
    private const uint Taken = 6;
    private const uint TakenAtOnce = 7;

    private const int HalfHour = 1800;
    private const int LongestHold = 8 * HalfHour;

    private void RegisterOres(Answers on)
    {
        on.Entered += player =>
        {
            var (own, now) = (player.Role.Own<SpireOre>(), server.Time.Second);
            (own.Since, own.Robbed) = (Math.Min(own.Since, now), Math.Min(own.Robbed, now)); // the clock may have been ahead
            Emptied.Where(point => point.Value > now).ToList().ForEach(point => Emptied[point.Key] = now);
            WatchOre(player);
        };
        on.Request<KillingTowerSeeResourceInfoReq, KillingTowerSeeResourceInfoRes>((player, _) => ShowOwn(player));
        on.Request<KillingTowerSeeResourceDoorInfoReq, KillingTowerSeeResourceDoorInfoRes>((player, ask) => OfferPeep(player, ask.floor, ask.index));
        on.Request<KillingTowerPeepResourceReq, KillingTowerPeepResourceRes>((player, ask) => Peep(player, ask.floor, ask.index));
        on.Request<KillingTowerClickCaptureButtonReq, KillingTowerClickCaptureButtonRes>((player, ask) => OfferDuel(player, ask.floor, ask.index));
        on.Request<KillingTowerCaptureResourceReq, KillingTowerCaptureResourceRes>((player, ask) => Capture(player, ask.floor, ask.index));
        on.Request<KillingTowerPeepDungeonLeaveReq, KillingTowerPeepDungeonLeaveRes>((player, _) => GiveUp(player));
        on.Request<KillingTowerPeepDungeonDestoryReq>((player, _) => server.Feature<Fights>().Leave(player, new KillingTowerPeepDungeonLeaveRes()));
    }

    /// <summary>An ore point as it is now. The one whose floor it is on may be somebody of the world, a player, or nobody.</summary>
    private Ore Find(Player player, int floor, int index)
    {
        if (floor < 1 || !IsPassed(ClimbOf(player), floor) || index is < 0 or >= SpireFloors.Doors)
        {
            throw new Refusal(Status.KILLING_TOWER_NO_RESOUCE);
        }
        return Find(floor, index);
    }

    /// <summary>Somebody's, or there is nothing to see and nobody to fight.</summary>
    private Ore FindHeld(Player player, int floor, int index) =>
        Find(player, floor, index) is { Holder: not null } ore ? ore : throw new Refusal(Status.KILLING_TOWER_NO_CAPUTURE);

    private Ore Find(int floor, int index)
    {
        if (server.World.Roles.Find(role => role.IsPlayed && role.Own<SpireOre>() is var ore && ore.Floor == floor && ore.Index == index && HeldFor(ore) < LongestHold) is { } holder)
        {
            return new Ore(floor, index, holder, HeldFor(holder.Own<SpireOre>()));
        }

        // People of the world take turns, those who can have come so far.
        var people = server.World.Roles.FindAll(role => !role.IsPlayed && floors.OpenTo(role.Level) >= floor);
        int place = PlaceOf(floor, index);
        int clock = server.Time.Second + (place * 4871 % LongestHold);
        int turn = (place * 31) + (clock / LongestHold * 17);
        return turn % 5 < 2 || people.Count == 0
            ? new Ore(floor, index, null, 0)
            : new Ore(floor, index, people[turn % people.Count], Math.Min(clock % LongestHold, server.Time.Second - Emptied.GetValueOrDefault(place)));
    }

    /// <summary>Who digs after a player finds nothing but what has come since.</summary>
    private Dictionary<int, int> Emptied => server.World.Own<SpireOrePoints>().Emptied;

    private static int PlaceOf(int floor, int index) => (floor * SpireFloors.Doors) + index;

    private int HeldFor(SpireOre ore) => server.Time.Second - ore.Since;

    private PredictDoorInfo DescribeOre(Player player, int floor, int index)
    {
        const int OfMonsters = 3;
        const int OfOther = 4;
        const int OfPlayer = 5;
        var ore = Find(floor, index);
        var door = new PredictDoorInfo { index = index, status = ore.Holder == null ? OfMonsters : ore.Holder == player.Role ? OfPlayer : OfOther };
        if (ore.Holder is { } holder)
        {
            long health = Keenness.HealthOf(server, holder); // as the player's own card, without the hardness of duels
            door.grabRoleInfo = new KillingTowerGrabRoleInfo
            {
                index = index,
                roleId = holder.Id,
                roleName = holder.Name,
                roleMaxHp = health,
                roleCurHp = health,
                roleLv = holder.Level,
                roleFight = (int)Keenness.PowerOf(server, holder),
                roleType = holder.Career,
            };
        }
        return door;
    }

    private KillTowerResourceInfo Describe(Ore ore)
    {
        var info = new KillTowerResourceInfo
        {
            quality = QualityOf(ore),
            captureName = ore.Holder?.Name ?? "",
            captureTime = ore.Seconds,
            unitItemInfo = { Yield(ore, 1) },
            curItemInfo = { Yield(ore, ore.Seconds / HalfHour) },
        };
        if (ore.Holder is { } holder)
        {
            info.petList.AddRange(server.Feature<Pets>().Members(holder, 0).Select(static pet => new KillTowerPetInfo { petId = pet.petId, petStar = pet.star }));
        }
        return info;
    }

    private int QualityOf(Ore ore) => server.Content.Row<KillingTowerResourceReward>(ore.Floor)?.quality ?? 0;

    private IEnumerable<KillTowerItemInfo> Yield(Ore ore, int halfHours) =>
        server.Content.Row<KillingTowerResourceReward>(ore.Floor) is { } row && halfHours > 0
            ? row.itemId.Zip(row.itemNum, (item, count) => new KillTowerItemInfo { itemId = (int)item, itemNum = count * halfHours })
            : [];

    private KillingTowerSeeResourceInfoRes ShowOwn(Player player)
    {
        SettleOre(player.Role);
        var own = player.Role.Own<SpireOre>();
        if (own.Floor == 0)
        {
            throw new Refusal(Status.KILLING_TOWER_NO_CAPUTURE);
        }

        var info = Describe(Find(own.Floor, own.Index));
        return new KillingTowerSeeResourceInfoRes
        {
            quality = info.quality,
            captureName = info.captureName,
            captureTime = info.captureTime,
            unitItemInfo = { info.unitItemInfo },
            curItemInfo = { info.curItemInfo },
        };
    }

    private KillingTowerSeeResourceDoorInfoRes OfferPeep(Player player, int floor, int index)
    {
        const int HasPrice = 1;
        var ore = FindHeld(player, floor, index);
        return ore.Holder == player.Role
            ? new KillingTowerSeeResourceDoorInfoRes { resourceInfo = Describe(ore) }
            : new KillingTowerSeeResourceDoorInfoRes
            {
                type = HasPrice,
                peepProbability = floors.Setting("peepChance"),
                peepItemId = floors.Setting("peepItem"),
                peepItemNum = floors.Setting("peepPrice"),
            };
    }

    private KillingTowerPeepResourceRes Peep(Player player, int floor, int index)
    {
        var ore = FindHeld(player, floor, index);
        player.Pay(floors.Setting("peepItem"), floors.Setting("peepPrice"));
        bool isSeen = server.Random.Next(100) < floors.Setting("peepChance");
        return new KillingTowerPeepResourceRes { isSuccess = isSeen, peepProbability = floors.Setting("peepChance"), resourceInfo = isSeen ? Describe(ore) : null };
    }

    private KillingTowerClickCaptureButtonRes OfferDuel(Player player, int floor, int index)
    {
        var ore = FindHeld(player, floor, index);
        if (ore.Holder == player.Role)
        {
            throw new Refusal(Status.KILLING_TOWER_NO_CAPUTURE);
        }

        int wait = RestFor(player, ore);
        return new KillingTowerClickCaptureButtonRes
        {
            status = wait > 0 ? 1 : 0,
            captureCoolTime = wait,
            quality = QualityOf(ore),
            captureName = ore.Holder!.Name,
            captureTime = ore.Seconds,
            unitItemInfo = { Yield(ore, 1) },
        };
    }

    /// <summary>Seconds until the player may fight for it: who has just come is left in peace, and who has just robbed somebody rests.</summary>
    private int RestFor(Player player, Ore ore) =>
        Math.Max(0, floors.Setting("oreRest") - Math.Min(ore.Seconds, server.Time.Second - player.Role.Own<SpireOre>().Robbed));

    /// <summary>Monsters leave it to whoever comes; people fight for it.</summary>
    private KillingTowerCaptureResourceRes Capture(Player player, int floor, int index)
    {
        var ore = Find(player, floor, index);
        if (ore.Holder == player.Role)
        {
            throw new Refusal(Status.KILLING_TOWER_RESOUCE_HAS_USE);
        }
        if (player.Role.IsAway)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }
        if (ore.Holder == null)
        {
            Take(player, ore);
            return new KillingTowerCaptureResourceRes();
        }
        if (RestFor(player, ore) > 0)
        {
            throw new Refusal(Status.KILLING_TOWER_COOL);
        }

        var plan = new FightPlan(DuelInstance)
        {
            Kind = BattleFieldLogicType.BFLT.PVP,
            Camp = role => role == player.Role ? Fight.PlayerCamp : OpponentCamp,
            Comes = (_, fighter) => Keenness.Oppose(fighter, Hardness),
            Ended = (_, isWon) => SettleDuel(player, ore, isWon),
        };
        server.Feature<Fights>().BeginSoon(plan, player, [ore.Holder]);
        return new KillingTowerCaptureResourceRes { isChallenge = true };
    }

    /// <summary>The winner finds half of what lies there.</summary>
    private void SettleDuel(Player player, Ore ore, bool isWon)
    {
        var news = new KillingTowerPeepDungeonOverPush();
        var holder = Find(ore.Floor, ore.Index).Holder;
        if (isWon && holder is { IsPlayed: true } && holder != ore.Holder)
        {
            player.Refuse<KillingTowerCaptureResourceRes>(Status.KILLING_TOWER_BE_GRAB);
        }
        else if (isWon)
        {
            bool hasGone = ore.Holder!.IsPlayed && holder != ore.Holder; // with all that lay there
            if (!hasGone)
            {
                var found = Yield(ore, ore.Seconds / HalfHour).Select(static part => (part.itemId, (long)part.itemNum / 2)).ToList();
                news.rewardList.AddRange(player.Give(found));
                player.Role.Own<SpireOre>().Robbed = server.Time.Second;
            }
            if (ore.Holder.IsPlayed && !hasGone)
            {
                PayOre(ore.Holder, player.Role);
            }
            Take(player, ore);
        }
        news.isWin = isWon;
        player.Tell(news);
        player.Tell(News(player));
    }

    private KillingTowerPeepDungeonLeaveRes GiveUp(Player player)
    {
        if (server.Feature<Fights>().Of(player) is { IsOver: false, Plan.Instance: DuelInstance } fight)
        {
            fight.End(false);
        }
        return new KillingTowerPeepDungeonLeaveRes();
    }

    /// <summary>Nobody holds two: what the other one has brought is paid.</summary>
    private void Take(Player player, Ore ore)
    {
        PayOre(player.Role);
        var own = player.Role.Own<SpireOre>();
        (own.Floor, own.Index, own.Since) = (ore.Floor, ore.Index, server.Time.Second);
        WatchOre(player);
    }

    /// <summary>The letter comes when the time is up, not when somebody looks.</summary>
    private void WatchOre(Player player)
    {
        SettleOre(player.Role);
        if (player.Role.Own<SpireOre>() is { Floor: > 0 } own)
        {
            player.At(own.Since + LongestHold, () => SettleOre(player.Role));
        }
    }

    private void SettleOre(Role role)
    {
        if (role.Own<SpireOre>() is { Floor: > 0 } own && HeldFor(own) >= LongestHold)
        {
            PayOre(role);
        }
    }

    /// <param name="robber">has found half of it, if anybody</param>
    private void PayOre(Role role, Role? robber = null)
    {
        var own = role.Own<SpireOre>();
        if (own.Floor == 0)
        {
            return;
        }

        var ore = new Ore(own.Floor, own.Index, role, Math.Min(LongestHold, HeldFor(own)));
        var brought = Yield(ore, ore.Seconds / HalfHour).Select(part => new Enclosure(part.itemId, part.itemNum - (robber == null ? 0 : part.itemNum / 2))).ToList();
        if (brought.Count > 0 || robber != null)
        {
            uint letter = robber == null ? Exhausted : brought.Count > 0 ? Taken : TakenAtOnce;
            server.Feature<Mails>().Send(role, letter, robber?.Name ?? "", $"{own.Floor}", brought);
        }
        int place = PlaceOf(own.Floor, own.Index);
        Emptied[place] = Math.Max(Emptied.GetValueOrDefault(place), own.Since + ore.Seconds); // others may have had it before this is settled
        own.Floor = 0;
    }

    /// <param name="Seconds">since the holder has taken it</param>
    private sealed record Ore(int Floor, int Index, Role? Holder, int Seconds);
}

/// <summary>The ore point that a role holds.</summary>
public sealed class SpireOre
{
    /// <summary>0 for none.</summary>
    public int Floor { get; set; }
    public int Index { get; set; }

    /// <summary>Seconds since 1970.</summary>
    public int Since { get; set; }

    /// <summary>When the role last took one from somebody.</summary>
    public int Robbed { get; set; }
}

/// <summary>When players last left each of the ore points, in seconds since 1970.</summary>
public sealed class SpireOrePoints
{
    /// <summary>By floor and door in one number.</summary>
    public Dictionary<int, int> Emptied { get; set; } = [];
}
