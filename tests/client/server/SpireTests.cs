/*
 * Checks the tower: ore points that are held and robbed, doors, slots, skipped floors, wounds and
 * fights in a team. Ann and Ben both arrive at level 30, with floors behind them and no diamonds,
 * and most tests ask the server through Ask and compare its answer with the role's SpireOre or
 * SpireClimb. Duels aren't fought out: a Step lets the fight come into being, then FightOf finds
 * it and End decides it. Skip moves the clock for whatever grows or runs out with time.
 */
using Game;
using Package;

namespace Practice.Tests;

public sealed class SpireTests : ServerTest
{
    private const int Gold = 2;
    private const int Stone = 21301;

    private readonly WireClient ann;
    private readonly WireClient ben;

    public SpireTests() => (ann, ben) = (Arrive("ann"), Arrive("ben"));

    /// <summary>Half of what lies there goes to the winner, the rest to who had it, with a letter. Four hours are all that a point has.</summary>
    [Fact]
    public void AnOrePointPaysWhoHoldsIt()
    {
        const int Floor = 2;
        Ask<KillingTowerCaptureResourceRes>(ann, new KillingTowerCaptureResourceReq { floor = Floor, index = 1 });
        ben.Send(new KillingTowerCaptureResourceReq { floor = Floor, index = 1 });
        // A point just taken is protected for a while, so Ben must wait before he can ask for a
        // duel.
        ben.ExpectFrame<KillingTowerCaptureResourceRes>(Status.KILLING_TOWER_COOL);

        // Ore comes by the half hour. 125 minutes hold four full ones, so 4 yields lie there; the
        // winner and the loser get 2 each, and the odd five minutes pay nothing.
        Server.Skip(TimeSpan.FromMinutes(125));
        var door = Ask<KillingTowerFloorInfoRes>(ben, new KillingTowerFloorInfoReq { floor = Floor }).floorInfo.doorInfo[1];
        Assert.Equal((4, "ann"), (door.status, door.grabRoleInfo.roleName));
        var yield = Server.Content.Row<GameData.KillingTowerResourceReward>(Floor).itemNum;
        Assert.Equal([(Gold, 2 * yield[0]), (Stone, 2 * yield[1])], Rob(Floor, 1));
        Assert.Equal([(Gold, 2 * yield[0]), (Stone, 2 * yield[1])], Enclosed("ann"));

        Server.Skip(TimeSpan.FromHours(5));
        // Five hours have gone by but only four count: eight half hours make 8 yields. Nobody
        // robbed Ben, so nothing is halved.
        Assert.Equal([(Gold, 8 * yield[0]), (Stone, 8 * yield[1])], Enclosed("ben"));
        ben.Send(new KillingTowerSeeResourceInfoReq());
        // The point was taken from him when its time was over, not merely stopped from paying.
        ben.ExpectFrame<KillingTowerSeeResourceInfoRes>(Status.KILLING_TOWER_NO_CAPUTURE);
    }

    /// <summary>Whoever takes another point during the duel has left with all that he had dug out.</summary>
    [Fact]
    public void NobodyLosesAPointThatHeIsNotAskedFor()
    {
        Ask<KillingTowerCaptureResourceRes>(ann, new KillingTowerCaptureResourceReq { floor = 2, index = 1 });
        // Long enough for the protection to end and for two yields to gather, so that an empty
        // reward below isn't just for want of ore.
        Server.Skip(TimeSpan.FromMinutes(65));
        Ask<KillingTowerCaptureResourceRes>(ben, new KillingTowerCaptureResourceReq { floor = 2, index = 1 });
        Server.Step();
        Server.Do(() =>
        {
            // Moves ann to another point while Ben's duel for the old one is still going on.
            var own = Find("ann").Role.Own<SpireOre>();
            (own.Floor, own.Index, own.Since) = (3, 0, Server.Time.Second);
            FightOf("ben").End(true);
        });
        Assert.Empty(ben.Expect<KillingTowerPeepDungeonOverPush>().rewardList);
        // Ben gets the point he fought for, now empty, and his win leaves ann's new one alone.
        Assert.Equal((2, 3), (Find("ben").Role.Own<SpireOre>().Floor, Find("ann").Role.Own<SpireOre>().Floor));
    }

    /// <summary>Two points by turns would pay without end.</summary>
    [Fact]
    public void WhoRobsSomebodyAgainFindsWhatHasComeSince()
    {
        // Brings other roles into play, whose points Ben can rob.
        Server.Do(() => Server.Feature<People>().Wake(20));
        // Looks for a point on floor 2 that has been held for over an hour, so that there is
        // something to find. Where there is no offer the comparison with null is false, and the
        // search goes on.
        var index = Enumerable.Range(0, 4).First(index => Offer(index)?.captureTime > 3600);
        Assert.NotEmpty(Rob(2, index));
        // Ben has to let go of the robbed point before he can rob it again; taking a free one
        // elsewhere does that.
        Ask<KillingTowerCaptureResourceRes>(ben, new KillingTowerCaptureResourceReq { floor = 3, index = Free() });
        // The wait is half an hour, 1800 seconds, less the little that has passed since the
        // robbery.
        Assert.InRange(Offer(index).captureCoolTime, 1700, 1800);

        Server.Skip(TimeSpan.FromMinutes(31));
        // One half hour has been dug since the first robbery, and the winner gets half of its
        // gold. Half of the stone comes to no entry at all. Without the reckoning from the last
        // robbery, the hours before it would be paid twice.
        Assert.Equal([(Gold, Server.Content.Row<GameData.KillingTowerResourceReward>(2).itemNum[0] / 2)], Rob(2, index));

        KillingTowerClickCaptureButtonRes Offer(int index)
        {
            ben.Send(new KillingTowerClickCaptureButtonReq { floor = 2, index = index });
            return ben.ExpectAny<KillingTowerClickCaptureButtonRes>();
        }

        int Free() => Ask<KillingTowerFloorInfoRes>(ben, new KillingTowerFloorInfoReq { floor = 3 }).floorInfo.doorInfo.Find(static door => door.status == 3).index;
    }

    [Fact]
    public void TheHealthOfTheClimbGrowsWithTheRole()
    {
        ann.ReadAll();
        // The level is set without any deed or message, so the push below must work out the health
        // when the floor is asked for.
        Server.Do(() => Find("ann").Role.Level = 35);
        ann.Send(new KillingTowerFloorInfoReq { floor = 4 });
        Assert.Equal(Server.Growth.Of(Find("ann").Role)[GameData.AttrType.HpLmt], ann.Expect<KillingTowerInfoPush>().maxHp);
    }

    /// <summary>Two looks are free. Who hasn't looked can't go in, and is told nothing.</summary>
    [Fact]
    public void DoorsKeepTheirSecrets()
    {
        var floor = Ask<KillingTowerFloorInfoRes>(ann, new KillingTowerFloorInfoReq { floor = 4 }).floorInfo;
        // A door not looked at is sent with nothing but defaults, so the client can't learn what
        // is behind it.
        Assert.All(floor.doorInfo, static door => Assert.Equal((0, 0, 0, ""), (door.status, door.doorType, door.dungeonId, door.name)));
        ann.Send(new KillingTowerChallengeDoorReq { index = 0 });
        ann.ExpectFrame<KillingTowerChallengeDoorRes>(Status.KILLING_TOWER_NOT_OPEN_DOOR_NUM);

        // The requests go out one by one while Assert.Equal runs through the sequence: the first
        // look leaves 1 free, the second 0.
        Assert.Equal([1, 0], new[] { 0, 1 }.Select(index => Ask<KillingTowerOpenDoorRes>(ann, new KillingTowerOpenDoorReq { index = index }).leaveOpenTimes));
        ann.Send(new KillingTowerOpenDoorReq { index = 2 });
        ann.ExpectFrame<KillingTowerOpenDoorRes>(Status.DIAMOND_NOT_ENOUGH);
        // Gives exactly the price, so the empty purse at the end shows that the third look took
        // that much and no more.
        Server.Do(() => Find("ann").Gain(Currency.Diamond, floor.costItemNum));
        Assert.True(Ask<KillingTowerOpenDoorRes>(ann, new KillingTowerOpenDoorReq { index = 2 }).doorInfo.doorType > 0);
        Assert.Equal(0, Find("ann").Role.Has(Currency.Diamond));
    }

    /// <summary>Things aren't spent, but each kind helps on one floor only.</summary>
    [Fact]
    public void SlotsTakeWhatTheyNeed()
    {
        var climb = Find("ann").Role.Own<SpireClimb>();
        var floor = Ask<KillingTowerFloorInfoRes>(ann, new KillingTowerFloorInfoReq { floor = 4 }).floorInfo;
        // The server numbers the slots in one row, the adding ones first and the reducing ones
        // after them. The index sent has to be a place in this joined list.
        var slots = floor.addBuffInfo.Concat(floor.reduceBuffInfo).ToList();
        var place = slots.FindIndex(static slot => slot.resCondition == 2);
        ann.Send(new KillingTowerOperateBuffReq { index = place });
        ann.ExpectFrame<KillingTowerOperateBuffRes>(Status.SOURCE_ITEM_NOT_ENOUGH);
        Server.Do(() => Find("ann").Give(slots[place].resId, slots[place].resMaxValue));
        Assert.True(Ask<KillingTowerOperateBuffRes>(ann, new KillingTowerOperateBuffReq { index = place }).buffInfo is { isAdd: true } on && on.index == place);
        // The things must only be there; filling the slot leaves their number as it was.
        Assert.Equal(slots[place].resMaxValue, Server.Things.Count(Find("ann").Role, slots[place].resId));
        // The climb remembers the slot's buffIndex, not its place in the list.
        Assert.Equal([slots[place].buffIndex], climb.Slots);
        Assert.False(Ask<KillingTowerOperateBuffRes>(ann, new KillingTowerOperateBuffReq { index = place, operateType = 1 }).buffInfo.isAdd);
    }

    /// <summary>The floors behind may be shut to his level, so that no further door is left for the day's task.</summary>
    [Fact]
    public void SkippedFloorsAreDoorsOfTheDay()
    {
        const int ThreeDoors = 12010;
        Server.Do(() =>
        {
            var climb = Find("ann").Role.Own<SpireClimb>();
            climb.BeginAnew(1);
            climb.Best = 10;
        });
        ann.ReadAll();
        ann.Send(new KillingTowerSweepReq());
        // The pattern always matches and only gives the pushed task a name, so that both of its
        // values can be compared at once.
        Assert.Equal((ThreeDoors, 3), ann.Expect<DailyTaskNty>().dailyTask is var task ? (task.taskId, task.count) : default);
    }

    /// <summary>Whoever pulls the plug doesn't come back unhurt.</summary>
    [Fact]
    public void WoundsOutlastTheLink()
    {
        var player = Find("ann");
        var role = player.Role;
        role.Own<SpireClimb>().Ascend(10); // nothing but bosses
        Ask<KillingTowerOpenDoorRes>(ann, new KillingTowerOpenDoorReq { index = 0 });
        Ask<KillingTowerChallengeDoorRes>(ann, new KillingTowerChallengeDoorReq { index = 0 });
        // The fight is there only after a step; FightOf below needs it.
        Server.Step();
        Server.Do(() =>
        {
            var self = FightOf("ann").Find(role.Id);
            self.Attributes[GameData.AttrType.Hp] = self.HpLimit / 4;
        });
        ann.ReadAll();
        ann.Dispose();
        // The role leaves some time after its link. Stepping by one until then makes sure that the
        // wounds have been carried over from the fight.
        while (Server.Players.Contains(player))
        {
            Server.Step(1);
            ben.ReadAll();
        }
        // Health is kept as a share of the limit. Two decimals are compared, since a quarter of
        // the limit may not come out even.
        Assert.Equal(0.25, role.Own<SpireClimb>().Health, 2);
    }

    /// <summary>Or the friend would be paid for a door that stays as it was.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnElitesFightEndsWhenItsClimberGoes(bool hasBegun)
    {
        var climb = RoleOf("ann").Own<SpireClimb>();
        PredictDoorInfo door = null;
        // Draws new towers until the first door is of type 7. The purse is empty, so this rests on
        // each new beginning giving the free looks back.
        while (door?.doorType != 7)
        {
            climb.BeginAnew(climb.Seed + 1);
            door = Ask<KillingTowerOpenDoorRes>(ann, new KillingTowerOpenDoorReq()).doorInfo;
        }
        var team = Ask<KillTowerOrganizeTeamRes>(ann, new KillTowerOrganizeTeamReq()).teamId;
        // Lets Ben join without an answer from ann.
        Ask<AutoAgreedSettingRes>(ann, new AutoAgreedSettingReq { autoAgreed = true });
        Ask<AppointJoinTeamInfoRes>(ben, new AppointJoinTeamInfoReq { teamId = team });
        // Sent without waiting: the answer comes only after Ben has agreed to the fight, and is
        // read two lines below.
        ann.Send(new KillingTowerChallengeDoorReq());
        Ask<TeamStartFightAnswerRes>(ben, new TeamStartFightAnswerReq { agree = true });
        ann.Expect<KillingTowerChallengeDoorRes>();
        if (hasBegun)
        {
            ann.Send(new MapLoadDoneReport());
        }
        else
        {
            // Ann goes while Ben is still loading, so he reports to a fight that its climber has
            // already left.
            Ask<KillBigBossLeaveRes>(ann, new KillBigBossLeaveReq());
        }
        ben.Send(new MapLoadDoneReport());
        if (hasBegun)
        {
            // Both have the load info, so the fight is under way before ann leaves it.
            ann.Expect<BattleLoadInfo>();
            ben.Expect<BattleLoadInfo>();
            Ask<KillBigBossLeaveRes>(ann, new KillBigBossLeaveReq());
        }
        Assert.Empty(ben.Expect<KillBigBossOverPush>().normalPrize);
    }

    /// <summary>
    /// For requests that must succeed. Refusals are sent by hand and read with the status they
    /// should bring.
    /// </summary>
    private static T Ask<T>(WireClient client, object request)
    {
        client.Send(request);
        return client.Expect<T>();
    }

    /// <summary>Ben wins the duel. What he finds.</summary>
    private List<(int, int)> Rob(int floor, int index)
    {
        // The point must be held by somebody: a free one would be taken without a duel, and there
        // would be no fight to end.
        Assert.True(Ask<KillingTowerCaptureResourceRes>(ben, new KillingTowerCaptureResourceReq { floor = floor, index = index }).isChallenge);
        Server.Step();
        Server.Do(() => FightOf("ben").End(true));
        var found = ben.Expect<KillingTowerPeepDungeonOverPush>().rewardList;
        // Ben leaves the duel's map, so that his next request doesn't come from inside it.
        ben.Send(new KillingTowerPeepDungeonDestoryReq());
        ben.Expect<KillingTowerPeepDungeonLeaveRes>();
        return found.ConvertAll(static item => (item.cfgId, (int)item.count));
    }

    /// <summary>
    /// Reads the newest letter only, so it has to be called before another one arrives.
    /// </summary>
    private IEnumerable<(int, int)> Enclosed(string name) =>
        Find(name).Role.Own<LetterBox>().Letters[^1].Things.Select(static thing => (thing.Item, (int)thing.Count));

    /// <summary>Three floors are behind each of them.</summary>
    private WireClient Arrive(string name) => Come(name, 30, static player =>
    {
        player.Role.Map = Towns.First;
        // With nothing to spend, a look beyond the free ones is refused until a test gives
        // diamonds.
        player.Role.Purse[Currency.Diamond] = 0;
        player.Role.Own<SpireClimb>().Ascend(4);
    });

}
