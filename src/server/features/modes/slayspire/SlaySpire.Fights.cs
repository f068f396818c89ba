namespace Practice;

/// <summary>Behind most doors somebody waits. Whoever goes home in between takes his wounds along, and finds the door as it was.</summary>
public sealed partial class SlaySpire
{
    /// <summary>Per cent of the role's level that the monsters of the first floor have, and what each further one adds.</summary>
    private const int FirstLevel = 75;
    private const int LevelPerFloor = 1;

    private void RegisterFights(Answers on)
    {
        on.Request<KillingTowerChallengeDoorReq, KillingTowerChallengeDoorRes>(Challenge);
        on.Request<KillingTowerKillBossLeaveReq>((player, _) => Leave(player, new KillingTowerKillBossLeaveRes()));
        on.Request<KillingTowerDefendLeaveReq>((player, _) => Leave(player, new KillingTowerDefendLeaveRes()));
        on.Request<KillingTowerPushCarLeaveReq>((player, _) => Leave(player, new KillingTowerPushCarLeaveRes()));
    }

    private KillingTowerChallengeDoorRes? Challenge(Player player, KillingTowerChallengeDoorReq ask)
    {
        if (floors.DoorsOf(ClimbOf(player).Seed, ClimbOf(player).Floor).ElementAtOrDefault(ask.index) is { doorType: (int)DoorKind.Elite })
        {
            ChallengeElite(player, ask.index);
            return null;
        }
        var door = Enter(player, ask.index, DoorKind.Boss, DoorKind.Minions, DoorKind.Cart, DoorKind.Defence);
        server.Feature<Fights>().BeginSoon(PlanOf(player, new Run(door)), player);
        return new KillingTowerChallengeDoorRes { index = ask.index };
    }

    private FightPlan PlanOf(Player player, Run run)
    {
        var climb = ClimbOf(player);
        int level = Math.Max(1, player.Role.Level * (FirstLevel + (LevelPerFloor * climb.Floor)) / 100);
        var help = floors.SlotsOf(climb.Seed, climb.Floor).FindAll(slot => climb.Slots.Contains(slot.Row.id));
        Action<Fight, bool> ended = (fight, isWon) => Settle(player, run, fight, isWon);
        var plan = (DoorKind)run.Door.doorType switch
        {
            DoorKind.Cart => new GateCart(server, player, run.Door.dungeonId).Plan(ended),
            DoorKind.Defence => new GateLamp(server, player, run.Door.dungeonId).Plan(ended),
            _ => new FightPlan(run.Door.dungeonId) { Ended = ended },
        };
        return plan with
        {
            Level = _ => level,
            Comes = ((_, fighter) =>
            {
                Prepare(climb, help, fighter);
                run.Self = fighter.Role == player.Role ? fighter : run.Self;
            }) + plan.Comes,
            Left = (_, leaver) =>
            {
                if (leaver == player)
                {
                    KeepWounds(player, run);
                }
            },
        };
    }

    /// <summary>With the wounds of the climb, and with what the floor's slots give and take.</summary>
    private void Prepare(SpireClimb climb, List<Slot> help, Fighter fighter)
    {
        bool isFoe = fighter.Camp != Fight.PlayerCamp;
        foreach (var slot in help)
        {
            if (isFoe != slot.IsForRole && (isFoe || fighter.Role != null))
            {
                fighter.Attributes.Add(server.Content.Row<Attrs>(slot.Help));
            }
        }
        if (fighter.Role != null)
        {
            fighter.Hp = Math.Max(1, (long)(fighter.HpLimit * climb.Health));
        }
    }

    /// <summary>Who has gone finds his door as it was.</summary>
    private void Settle(Player player, Run run, Fight fight, bool isWon)
    {
        if (fight.Players.Contains(player))
        {
            Climb(player, run, fight, isWon);
        }
        PayPartners(player, fight, run.Door, isWon);
    }

    private void Climb(Player player, Run run, Fight fight, bool isWon)
    {
        var climb = ClimbOf(player);
        int floor = climb.Floor;
        KeepWounds(player, run, isWon);
        climb.Seconds += fight.Seconds;
        if (isWon && SpireFloors.IsOfBoss(floor))
        {
            Record(player.Role, floor, fight.Seconds);
        }
        var prize = isWon ? Pass(player, run.Door, fight) : [];
        player.Tell(ResultOf((DoorKind)run.Door.doorType, isWon, prize));
        player.Tell(News(player));
    }

    /// <summary>Clients take a win without a prize for a defeat.</summary>
    private static object ResultOf(DoorKind kind, bool isWon, List<ItemBriefInfo> prize)
    {
        switch (kind)
        {
            case DoorKind.Cart:
                return new KillingTowerPushCarOverPush
                {
                    isWin = isWon,
                    item = { prize.Select(static item => new DropItem { typeId = item.cfgId, count = item.count }) },
                };
            case DoorKind.Defence:
                return new KillingTowerDefendOverPush { copyRewards = { prize } };
            case DoorKind.Elite:
                return new KillBigBossOverPush { normalPrize = { prize } };
            default:
                return new KillingTowerKillBossOverPush { copyRewards = { prize } };
        }
    }

    private void Leave(Player player, object answer)
    {
        server.Feature<Fights>().Leave(player, answer);
        player.Tell(News(player));
    }

    /// <summary>Once, when the fight ends for the player, however that comes. Who lies while the others win gets up as he came.</summary>
    private void KeepWounds(Player player, Run run, bool isWon = false)
    {
        if (run.Self is { } fighter && !(isWon && fighter.IsDead))
        {
            ClimbOf(player).Health = Math.Clamp(fighter.Hp / (double)fighter.HpLimit, 0, 1);
        }
        run.Self = null;
    }

    private void Record(Role role, int floor, int seconds)
    {
        var records = server.World.Own<SpireRecords>();
        records.First.TryAdd(floor, role.Id);
        if (!records.Fastest.TryGetValue(floor, out var best) || seconds < best.Seconds)
        {
            records.Fastest[floor] = new SpireRecord(role.Id, seconds);
        }
    }

    private (FirstPassInfo? First, FastPassInfo? Fastest) RecordsOf(int floor)
    {
        var records = server.World.Own<SpireRecords>();
        var first = records.First.TryGetValue(floor, out long id) ? server.World.Find(id) : null;
        var fastest = records.Fastest.TryGetValue(floor, out var best) ? server.World.Find(best.Role) : null;
        return (
            first == null ? null : new FirstPassInfo { roleId = first.Id, roleName = first.Name },
            fastest == null ? null : new FastPassInfo { roleId = fastest.Id, roleName = fastest.Name, passTime = best.Seconds });
    }

    private sealed class Run(KillingTowerPredictDoor door)
    {
        public KillingTowerPredictDoor Door => door;

        /// <summary>The player's role, from its coming until its wounds are kept.</summary>
        public Fighter? Self { get; set; }
    }
}

/// <summary>A lamp has to stand until those who come for it are beaten.</summary>
internal sealed class GateLamp(PracticeServer server, Player player, int instance) : Defence(server, player, instance)
{
    private const int Lamp = 39021;

    public override IReadOnlyList<int> Rewards => [];

    protected override int WardKind => Lamp;
}

/// <summary>A cart goes up one ramp. It stands while it sees a foe.</summary>
internal sealed class GateCart(PracticeServer server, Player player, int instance) : Defence(server, player, instance)
{
    private const int Cart = 39022;

    /// <summary>The end of the ramp.</summary>
    private const int Gate = 27;

    public override IReadOnlyList<int> Rewards => [];

    protected override int WardKind => Cart;

    protected override bool IsLed => true;

    protected override void Start(Fight fight, Fighter ward) => ward.Way.Enqueue(Server.Content.Point(fight.Scene, Gate));

    protected override bool Beat(Fight fight, int wave) => false;

    protected override void Arrive(Fight fight, Fighter who) => fight.End(true);
}
