/*
 * Answers the client's requests for a seeded tower climb: showing floors, looking behind doors,
 * going through them, switching helps on, starting over, sweeping and ranking. Register builds the
 * floors and the board that the handlers share, so it has to run first. A player's progress lives
 * in his SpireClimb, while doors and slots are drawn again from its seed and the floor number. A
 * door must be seen through Look before Enter accepts it; Pass then gives the prize, raises the
 * score and moves the climb on. News carries floor and health to the client.
 */
namespace Practice;

/// <summary>
/// The tower. Each floor has four doors, and whoever comes through one of them climbs on; a few he may look behind before he
/// chooses. One pool of health has to last for the whole climb, and who has none left begins anew, once a day.
/// </summary>
public sealed partial class SlaySpire(PracticeServer server) : IFeature
{
    private const string Kind = "spire";
    private const int PlacesInRanking = 30;
    /// <summary>
    /// Also the most that time can cost plus one: Score takes at most 9999, so even the slowest
    /// climb to a floor ranks above the fastest to the floor below.
    /// </summary>
    private const int PerFloor = 10000; // points, of which seconds are taken

    // Doors as clients see them.
    private const int Hidden = 0;
    private const int Open = 1;

    private SpireFloors floors = null!;
    private Board board = null!;

    public void Register(Answers on)
    {
        floors = new SpireFloors(server.Content);
        board = new Board(server, Kind) { Usual = (role, _) => Usual(role) };
        on.Entered += player => player.Send(News(player));
        on.NewDay += (player, _) => player.Tell(News(player));
        on.Request<KillingTowerFloorInfoReq, KillingTowerFloorInfoRes>((player, ask) => Show(player, ask.floor));
        on.Request<KillingTowerOpenDoorReq, KillingTowerOpenDoorRes>((player, ask) => Look(player, ask.index));
        on.Request<KillingTowerBuyOpenDoorNumReq, KillingTowerBuyOpenDoorNumRes>((player, ask) => BuyLooks(player, ask.num));
        // An operateType of 0 switches a slot on, any other number switches it off.
        on.Request<KillingTowerOperateBuffReq, KillingTowerOperateBuffRes>((player, ask) => Switch(player, ask.index, ask.operateType == 0));
        on.Request<KillingTowerPickBoxReq, KillingTowerPickBoxRes>(OpenBox);
        on.Request<KillingTowerStoneReq, KillingTowerStoneRes>(Play);
        on.Request<KillingTowerRankInfoReq, KillingTowerRankInfoRes>((_, _) => Rank());
        on.Request<KillingTowerResetReq, KillingTowerResetRes>((player, _) => Reset(player));
        on.Request<KillingTowerSweepReq, KillingTowerSweepRes>((player, _) => Sweep(player));
        RegisterFights(on);
        RegisterElites(on);
        RegisterOres(on);
    }

    /// <summary>A new climb begins there, for trying it.</summary>
    internal int ComeTo(Player player, int floor)
    {
        var climb = ClimbOf(player);
        // Beginning anew puts the climb on floor 1, so it has to come before Ascend.
        climb.BeginAnew(server.Random.Next(1, int.MaxValue));
        climb.Ascend(Math.Clamp(floor, 1, floors.Top));
        // The floors below count as passed: coming to floor 25 makes Best at least 24, which also
        // lets a later climb be swept to 20.
        climb.Best = Math.Max(climb.Best, climb.Floor - 1);
        player.Tell(News(player));
        return climb.Floor;
    }

    private static SpireClimb ClimbOf(Player player)
    {
        var climb = player.Role.Own<SpireClimb>();
        // A seed of 0 marks a climb that has none yet. The draw starts at 1, so a seed once given
        // stays, and with it the doors of every floor.
        if (climb.Seed == 0)
        {
            climb.Seed = player.Server.Random.Next(1, int.MaxValue);
        }
        return climb;
    }

    private Daily Today(Player player) => Daily.Of(player, Kind);

    private int ClimbsLeft(Player player) => Today(player).Left(floors.Setting("climbs"));

    /// <summary>
    /// Ascend clears both the paid looks and the seen doors, so the count starts over on each
    /// floor. With a setting of 2, one look bought and two doors seen, 1 is left.
    /// </summary>
    private int LooksLeft(SpireClimb climb) => Math.Max(0, floors.Setting("looks") + climb.FurtherLooks - climb.Seen.Count);

    private long HealthOf(Player player) => server.Growth.Of(player.Role).Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend);

    private KillingTowerInfoPush News(Player player)
    {
        var climb = ClimbOf(player);
        // Remembers the limit that goes out, so that Show can tell later whether the client's
        // number is out of date.
        long health = climb.ShownHealth = HealthOf(player);
        return new KillingTowerInfoPush
        {
            totalfloor = floors.Top,
            curFloor = climb.Floor,
            leavTimes = ClimbsLeft(player),
            curHp = (long)(health * climb.Health),
            maxHp = health,
            sweepNum = SweptTo(climb),
        };
    }

    private KillingTowerFloorInfoRes Show(Player player, int floor)
    {
        var climb = ClimbOf(player);
        // Floors already climbed may be looked at again, for the seed still yields their doors;
        // those ahead are refused, so that nobody learns of them early.
        if (floor < 1 || floor > climb.Floor)
        {
            throw new Refusal(Status.KILLING_TOWER_NOT_OPEN);
        }

        TellGifts(player, climb);
        SettleOre(player.Role);
        if (climb.ShownHealth != HealthOf(player))
        {
            player.Tell(News(player)); // the role has grown since
        }
        return new KillingTowerFloorInfoRes
        {
            totalfloor = floors.Top,
            curFloor = climb.Floor,
            leavTimes = ClimbsLeft(player),
            curFloorIsPass = IsPassed(climb, floor),
            resourceFloor = player.Role.Own<SpireOre>().Floor,
            floorInfo = Describe(player, climb, floor),
        };
    }

    /// <summary>
    /// The top floor needs IsDone: Pass leaves Floor standing there, so the comparison alone would
    /// keep it open.
    /// </summary>
    private static bool IsPassed(SpireClimb climb, int floor) => floor < climb.Floor || climb.IsDone;

    private KillingTowerFloorInfo Describe(Player player, SpireClimb climb, int floor)
    {
        var info = new KillingTowerFloorInfo
        {
            floor = floor,
            passReward = RewardOf(floor),
            openDoorTimes = IsPassed(climb, floor) ? 0 : LooksLeft(climb),
            costItemId = floors.Setting("lookItem"),
            costItemNum = floors.Setting("lookPrice"),
        };
        if (SpireFloors.IsOfBoss(floor))
        {
            (info.firstPass, info.fastPass) = RecordsOf(floor);
        }
        var doors = floors.DoorsOf(climb.Seed, floor);
        for (int index = 0; index < doors.Count; index++)
        {
            // Doors of passed floors show their ore instead, and only those of the floor that
            // comes next are hidden by what has been seen.
            info.doorInfo.Add(IsPassed(climb, floor) ? DescribeOre(player, floor, index) : Describe(climb, doors[index], index));
        }
        // A slot is on only if the floor is the current one, because climb.Slots holds row ids and
        // the same row may have been drawn on an earlier floor too.
        foreach (var slot in floors.SlotsOf(climb.Seed, floor))
        {
            (slot.IsForRole ? info.addBuffInfo : info.reduceBuffInfo).Add(Describe(player, climb, slot, floor == climb.Floor && climb.Slots.Contains(slot.Row.id)));
        }
        return info;
    }

    /// <summary>Nobody is told what is behind a door before he has looked.</summary>
    private PredictDoorInfo Describe(SpireClimb climb, KillingTowerPredictDoor door, int index) => !climb.Seen.Contains(index)
        ? new PredictDoorInfo { index = index, status = Hidden }
        : new PredictDoorInfo
        {
            index = index,
            status = Open,
            name = server.Content.Text(door.dungeonparam),
            doorId = door.doorId,
            doorType = door.doorType,
            dungeonId = door.dungeonId,
        };

    private KillingTowerOpenDoorRes Look(Player player, int index)
    {
        var climb = ClimbOf(player);
        var door = floors.DoorsOf(climb.Seed, climb.Floor).ElementAtOrDefault(index);
        // ElementAtOrDefault gives null for an index outside the floor's doors. A door seen before
        // is refused as well, so that no look is spent on it twice.
        if (door == null || climb.IsDone || climb.Seen.Contains(index))
        {
            throw new Refusal(Status.KILLING_TOWER_NOT_OPEN_DOOR_NUM);
        }
        CheckLevel(player, climb);

        // With no look left, one is bought on the spot. Counting it and then the door leaves 0
        // again: with a setting of 2 and two doors seen, 2 + 1 - 3 = 0. Payment comes first, so if
        // it throws the climb is unchanged.
        if (LooksLeft(climb) == 0)
        {
            player.Pay(floors.Setting("lookItem"), floors.Setting("lookPrice"));
            climb.FurtherLooks++;
        }
        climb.Seen.Add(index);
        return new KillingTowerOpenDoorRes { leaveOpenTimes = LooksLeft(climb), doorInfo = Describe(climb, door, index) };
    }

    private KillingTowerBuyOpenDoorNumRes BuyLooks(Player player, int count)
    {
        if (count is < 1 or > SpireFloors.Doors)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        var climb = ClimbOf(player);
        // The cast widens the product before it is formed, so a high price can't overflow an int.
        player.Pay(floors.Setting("lookItem"), (long)count * floors.Setting("lookPrice"));
        climb.FurtherLooks += count;
        return new KillingTowerBuyOpenDoorNumRes { totalNum = LooksLeft(climb) };
    }

    /// <summary>The door that a player wants to go through, if he may.</summary>
    private KillingTowerPredictDoor Enter(Player player, int index, params ReadOnlySpan<DoorKind> kinds)
    {
        var climb = ClimbOf(player);
        var door = floors.DoorsOf(climb.Seed, climb.Floor).ElementAtOrDefault(index);
        // The kinds are those that the calling handler can deal with; a treasure request for a
        // door of gestures is refused here. Nothing is changed by entering, so a refusal costs
        // nothing.
        if (door == null || climb.IsDone || !climb.Seen.Contains(index) || !kinds.Contains((DoorKind)door.doorType) || player.Role.IsAway)
        {
            throw new Refusal(Status.KILLING_TOWER_NOT_OPEN_DOOR_NUM);
        }
        CheckLevel(player, climb);
        // Health is a share that Play can bring down to exactly 0, and from then on no door lets
        // the player in.
        if (climb.Health <= 0)
        {
            throw new Refusal(Status.KILLING_TOWER_NO_HP);
        }
        return door;
    }

    /// <summary>Also before a look is paid for that would be lost with the next climb.</summary>
    private void CheckLevel(Player player, SpireClimb climb)
    {
        // OpenTo gives 0 when no row fits the level, which shuts even floor 1.
        if (climb.Floor > floors.OpenTo(player.Role.Level))
        {
            throw new Refusal(Status.ROLE_LEVEL_LIMIT);
        }
    }

    private KillingTowerPickBoxRes OpenBox(Player player, KillingTowerPickBoxReq ask)
    {
        var door = Enter(player, ask.index, DoorKind.Treasure);
        return new KillingTowerPickBoxRes { index = ask.index, prize = { Pass(player, door) } };
    }

    /// <summary>The door never shows the same hand as the player. Who loses bruises his head on it, and may try again.</summary>
    private KillingTowerStoneRes Play(Player player, KillingTowerStoneReq ask)
    {
        const int Gestures = 3;
        if (ask.info is < 1 or > Gestures)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        var door = Enter(player, ask.index, DoorKind.Gestures);
        // The result is drawn first, at even odds, and the door's hand is then chosen to fit it.
        bool isWon = server.Random.Next(2) == 0;
        // Hand n beats the one after it, and 3 beats 1. For a player's 3 the door shows (2 + 1) %
        // 3 + 1 = 1 if he wins and (2 + 2) % 3 + 1 = 2 if he loses. A shift of 1 or 2 among three
        // can't give his own hand.
        var answer = new KillingTowerStoneRes
        {
            index = ask.index,
            info1 = ask.info,
            info2 = ((ask.info - 1 + (isWon ? 1 : 2)) % Gestures) + 1, // rock beats scissors beats paper
            result = isWon ? 2 : 1,
        };
        if (isWon)
        {
            answer.prize.AddRange(Pass(player, door));
        }
        else
        {
            var climb = ClimbOf(player);
            // The setting is in hundredths of the full health: a bruise of 10 takes 0.1, however
            // much is left. Floor and seen doors stay as they are.
            climb.Health = Math.Max(0, climb.Health - (floors.Setting("bruise") / 100d));
            player.Tell(News(player));
        }
        return answer;
    }

    /// <summary>Through a door and up the stairs.</summary>
    /// <param name="fight">behind some doors there is one</param>
    private List<ItemBriefInfo> Pass(Player player, KillingTowerPredictDoor door, Fight? fight = null)
    {
        var climb = ClimbOf(player);
        // Kept aside, as Ascend changes climb.Floor further down.
        int floor = climb.Floor;
        var drops = server.Drops.Roll(player.Role, RewardOf(floor)).Concat(server.Drops.Roll(player.Role, (int)door.rewardId));
        var prize = fight == null ? player.Give(drops) : server.Feature<Teams>().Pay(player, fight, true, drops);
        // Has to come before Ascend, which empties climb.Slots. Slots that ask for a level are
        // left out, since a level isn't used up.
        climb.UsedUp.UnionWith(floors.SlotsOf(climb.Seed, floor).Where(slot => climb.Slots.Contains(slot.Row.id) && !slot.NeedsLevel).Select(static slot => slot.Thing));
        // After the things of this floor are marked as used, so that they can be given back along
        // with the earlier ones.
        GiveBack(climb, door);
        climb.Best = Math.Max(climb.Best, floor);
        // Seconds add up over the climb and aren't cleared by Ascend, so the score weighs the
        // whole way to this floor.
        board.Raise(player.Role, Score(floor, climb.Seconds));
        if (floor == floors.Top)
        {
            climb.IsDone = true;
        }
        else
        {
            climb.Ascend(floor + 1);
        }
        player.Did(DeedKind.SystemUsed, SystemID.SlaySpire);
        player.Tell(News(player));
        return prize;
    }

    /// <summary>Some doors heal, and some let things help once more.</summary>
    private void GiveBack(SpireClimb climb, KillingTowerPredictDoor door)
    {
        // Only a list of exactly two numbers heals; a door without them leaves the health alone.
        if (door.addRandomHp is [var least, var most])
        {
            // Next leaves out its upper bound, hence the 1 added to it. What is healed stops at
            // full health: at 0.95 a draw of 10 gives only 0.05, and that smaller share is what
            // the player is told.
            double healed = Math.Min(1 - climb.Health, server.Random.Next(least, most + 1) / 100d);
            climb.Health += healed;
            climb.Healed += healed;
        }
        // A chance in percent: the draw runs from 0 to 99, so 0 fails each time and 100 succeeds
        // each time. An empty list counts as 0.
        if (climb.UsedUp.Count > 0 && server.Random.Next(100) < door.resetRandom.FirstOrDefault())
        {
            // Joined with what hasn't been shown yet, as several floors may be passed before the
            // view is opened; a thing given back twice is listed once.
            climb.Refreshed = [.. climb.Refreshed.Union(climb.UsedUp)];
            climb.UsedUp = [];
        }
    }

    /// <summary>When the tower's view is there to show them.</summary>
    private void TellGifts(Player player, SpireClimb climb)
    {
        long health = (long)(HealthOf(player) * climb.Healed);
        if (health > 0 || climb.Refreshed.Count > 0)
        {
            player.Tell(new KillingTowerPassRewardEx { addHp = health, resetResourceitemId = { climb.Refreshed.Select(static thing => (long)thing) } });
        }
        // Cleared once told, or the next look at the tower would announce the same gifts again.
        climb.Healed = 0;
        climb.Refreshed = [];
    }

    private int RewardOf(int floor) => floors.Setting(SpireFloors.IsOfBoss(floor) ? "bossReward" : "reward");

    private KillingTowerBuffInfo Describe(Player player, SpireClimb climb, Slot slot, bool isOn) => slot.Describe(HasFor(player, climb, slot), isOn);

    /// <summary>
    /// What the role has towards a slot's need: its level, or its count of the thing. A thing used
    /// up in this climb counts as 0, which is how Switch comes to refuse it on later floors. Larger
    /// counts are cut to what an int holds.
    /// </summary>
    private int HasFor(Player player, SpireClimb climb, Slot slot) =>
        slot.NeedsLevel ? player.Role.Level
        : climb.UsedUp.Contains(slot.Thing) ? 0
        : (int)Math.Min(int.MaxValue, server.Things.Count(player.Role, slot.Thing));

    /// <summary>Things aren't spent, but each kind helps on one floor only.</summary>
    private KillingTowerOperateBuffRes Switch(Player player, int index, bool isOn)
    {
        var climb = ClimbOf(player);
        // The index runs over both kinds, those for the role first and then those against its
        // foes.
        var slot = floors.SlotsOf(climb.Seed, climb.Floor).ElementAtOrDefault(index) ?? throw new Refusal(Status.INVALID_PARAMS);
        // Only switching on asks for the need; a slot can be switched off whatever the role has.
        if (isOn && HasFor(player, climb, slot) < slot.Need)
        {
            throw new Refusal(slot.NeedsLevel ? Status.ROLE_LEVEL_LIMIT : Status.SOURCE_ITEM_NOT_ENOUGH);
        }

        if (isOn)
        {
            climb.Slots.Add(slot.Row.id);
        }
        else
        {
            climb.Slots.Remove(slot.Row.id);
        }
        var info = Describe(player, climb, slot, isOn);
        // Describe puts in the place among slots of one kind, whereas the request counts over
        // both, so the asked index replaces it.
        info.index = index;
        return new KillingTowerOperateBuffRes { buffInfo = info };
    }

    private KillingTowerResetRes Reset(Player player)
    {
        var climb = ClimbOf(player);
        // A climb on floor 1 with full health and no door seen is as good as new, so it is refused
        // before it could cost one of the day's climbs.
        if (player.Role.IsAway || (climb is { Floor: 1, Health: >= 1 } && climb.Seen.Count == 0))
        {
            throw new Refusal(Status.KILLING_TOWER_HAS_RESET);
        }
        if (ClimbsLeft(player) == 0)
        {
            throw new Refusal(Status.KILLING_TOWER_NO_RESET_TIMES);
        }

        Today(player).Used++;
        climb.BeginAnew(server.Random.Next(1, int.MaxValue));
        player.Tell(News(player));
        return new KillingTowerResetRes();
    }

    /// <summary>The last boss that the role has ever beaten: behind him a new climb may begin.</summary>
    private int SweptTo(SpireClimb climb) =>
        climb is { Floor: 1, Seen.Count: 0 } ? Math.Min(climb.Best, floors.Top - 1) / SpireFloors.BossFloors * SpireFloors.BossFloors : 0;

    private KillingTowerSweepRes Sweep(Player player)
    {
        var climb = ClimbOf(player);
        // Rounded down to a floor of a boss: a Best of 37 gives 30, and anything below 10 gives 0.
        // Holding it below the top keeps last + 1 a floor that exists.
        int last = SweptTo(climb);
        if (last == 0 || player.Role.IsAway)
        {
            throw new Refusal(Status.KILLING_TOWER_NOT_CAN_SWEEP);
        }

        var answer = new KillingTowerSweepRes();
        for (int floor = 1; floor <= last; floor++)
        {
            // Only the floor's own reward is given here; there is no door and so no reward of one.
            answer.rewardList.Add(new KillingTowerSweepReward { rewardList = { player.GiveDrop(RewardOf(floor)) } });
        }
        // Set rather than added, as if each swept floor had taken the same time: 30 floors at a
        // setting of 20 make 600 seconds, which count in the next score.
        climb.Seconds = last * floors.Setting("sweepSeconds");
        // Leaving floor 1 also bars a second sweep until the climb begins anew.
        climb.Ascend(last + 1);
        player.Did(DeedKind.SystemUsed, SystemID.SlaySpire, last); // the floors behind may be shut to the role's level
        player.Tell(News(player));
        return answer;
    }

    private KillingTowerRankInfoRes Rank()
    {
        var answer = new KillingTowerRankInfoRes();
        // Floor and time are taken back out of the score. Floor 12 in 250 seconds is 119750:
        // rounding up gives 12, and 10000 - 9750 gives 250. With 0 seconds the last remainder
        // turns 10000 into 0.
        answer.rankInfo.AddRange(board.First(PlacesInRanking).Select((role, index) => new KillingTowerRankInfo
        {
            rank = index + 1,
            roleId = role.Id,
            name = role.Name,
            lv = role.Level,
            fighting = Keenness.PowerOf(server, role),
            maxClearBatch = (int)((board.ScoreOf(role) + PerFloor - 1) / PerFloor),
            clearCostTime = (int)((PerFloor - (board.ScoreOf(role) % PerFloor)) % PerFloor),
        }));
        return answer;
    }

    /// <summary>Practice people climb as far as their level lets them, with half a minute a floor.</summary>
    private long Usual(Role role)
    {
        int floor = Math.Min(role.Level - 12, floors.OpenTo(role.Level));
        // The id spreads the pace from 24 to 36 seconds a floor and gives the same role the same
        // score each time. With 28 floors and a remainder of 6, that is 28 * 30 = 840 seconds and
        // 279160 points.
        return floor > 0 ? Score(floor, floor * (24 + (int)(role.Id % 13))) : 0;
    }

    /// <summary>The higher, the better, and of those who came equally far the faster one.</summary>
    private static long Score(int floor, int seconds) => ((long)floor * PerFloor) - Math.Clamp(seconds, 0, PerFloor - 1);
}

/// <summary>What lies behind a door, as clients number it.</summary>
internal enum DoorKind
{
    /// <summary>
    /// Enter casts a door's doorType to this enum, so the numbers have to match those in the
    /// content's rows.
    /// </summary>
    Boss = 1,
    Treasure = 2,
    Minions = 3,
    Cart = 4,
    Defence = 5,
    Gestures = 6,

    /// <summary>For a team.</summary>
    Elite = 7,
}
