using System.Globalization;
using RS = Package.SettleHookNty.Reason.RS;

namespace Practice;

/// <summary>
/// The hunting grounds: rooms with waves without end for whoever is there, practice people among them. A role may hunt so many
/// seconds a day, and more for money. What the monsters leave is everybody's who is there when they fall.
/// </summary>
public sealed class Hunting(PracticeServer server) : IFeature
{
    /// <summary>Numbers of rooms begin with that of their area.</summary>
    private const int RoomsOfArea = 1000;

    /// <summary>Practice people meet in the first rooms of an area.</summary>
    private const int Popular = 2;

    private const int Peaceful = 1;
    private const int ForPatrons = 3;
    private const int Experience = 1;
    private const int Gold = 2;
    private const string Kind = "hunting";

    private readonly Dictionary<int, HuntRoom> rooms = [];
    private readonly Dictionary<Player, Stay> stays = [];

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(News(player));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LoggedIn)
            {
                HandOver(player); // the hunt ended with his last client; earlier he would be shown the bag without it
            }
        };
        on.NewDay += (player, _) =>
        {
            Charge(player); // yesterday's hunting takes nothing of today's time
            player.Role.Own<HuntBook>().BeginDay(Setting("dayTime"));
            player.Tell(News(player));
        };
        on.LostClient += player =>
        {
            if (stays.ContainsKey(player))
            {
                server.Feature<Fights>().Remove(player); // his next client may choose a room again
            }
        };
        on.Request<EnterMapUiReq, EnterMapUiRes>(ListRooms);
        on.Request<EnterRoomReq>(Enter);
        on.Request<BuyHookTimeReq, BuyHookTimeRes>(Buy);
        on.Request<ChangeModeReq, ChangeModeRes>(ChangeMode);
        on.Request<ActiveSettleNty>((player, _) => Settle(player, RS.ActiveExit));
        on.Request<ExitRoomReq>((player, _) => server.Feature<Fights>().Leave(player, new ExitRoomRes()));
    }

    private string Text(string key) => server.Content.Row<GuaJiJiChuSheZhi>(key)?.value ?? "";

    private int Setting(string key) => int.TryParse(Text(key), CultureInfo.InvariantCulture, out int number) ? number : 0;

    private List<int> Numbers(string key) => [.. Text(key).Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    /// <summary>What has passed in a hunt is taken off with each reward and at its end.</summary>
    private static HookMiscPush News(Player player) => new()
    {
        remainTimeSec = player.Role.Own<HuntBook>().Left,
        dayBuyTimes = Daily.Of(player, Kind).Bought,
    };

    private EnterMapUiRes ListRooms(Player player, EnterMapUiReq ask)
    {
        if (server.Content.Row<GuaJiQuYuPeiZhi>(ask.areaId) is not { } area || area.setMap != ask.mapId)
        {
            throw new Refusal(Status.HOOK_ROOM_NOT_EXIST);
        }

        var answer = new EnterMapUiRes();
        answer.roomUiInfo.AddRange(Enumerable.Range(1, area.rooms).Select(place => area.id * RoomsOfArea + place).Select(number =>
        {
            var there = Hunters(area, number);
            bool hasMate = server.Feature<Teams>().Of(player.Role) is { } team && there.Exists(team.Members.Contains);
            return new RoomUiInfo { roomId = number, playerNums = there.Count, teamFlag = hasMate ? 1 : 0 };
        }));
        return answer;
    }

    /// <summary>Those of its fight; before there is one, the practice people who have chosen this room.</summary>
    private List<Role> Hunters(GuaJiQuYuPeiZhi area, int number)
    {
        if (rooms.TryGetValue(number, out var room) && !room.Fight.IsOver)
        {
            return [.. room.Fight.Fighters.Select(fighter => fighter.Role).OfType<Role>()];
        }

        var map = server.Content.Row<GuaJiDiTuPeiZhi>(area.setMap)!;
        return
        [
            .. server.World.Roles
                .Where(role => !role.IsPlayed && Fits(role, map) && role.Id % map.area.Count == map.area.IndexOf(area.id))
                .Where(role => 1 + role.Id / map.area.Count % Popular == number % RoomsOfArea)
                .Take(Setting("roomsLimit") - 1),
        ];
    }

    private static bool Fits(Role role, GuaJiDiTuPeiZhi map) => role.Level >= map.minLv && role.Level <= map.maxLv;

    private void Enter(Player player, EnterRoomReq ask)
    {
        var (role, area) = (player.Role, server.Content.Row<GuaJiQuYuPeiZhi>(ask.area));
        int refused =
            area == null || ask.roomId / RoomsOfArea != area.id || ask.roomId % RoomsOfArea is var place && (place < 1 || place > area.rooms) ? Status.HOOK_ROOM_NOT_EXIST
            : role.IsAway ? Status.ALREADY_IN_HOOK_ROOM
            : !Fits(role, server.Content.Row<GuaJiDiTuPeiZhi>(area.setMap)!) ? Status.ROLE_LEVEL_LIMIT
            : area.areaType == ForPatrons && (!server.Feature<Vip>().IsPatron(role) || role.VipLevel < area.condition) ? Status.VIP_EFFECT_NOT_OPEN
            : role.Own<HuntBook>().Left < 1 ? Status.REMAIN_HOOK_TIME_NOT_ENOUGH
            : Hunters(area, ask.roomId).Count >= Setting("roomsLimit") ? Status.HOOK_ROOM_ROLE_LMT
            : 0;
        if (refused != 0)
        {
            player.Refuse<EnterRoomRes>(refused);
            return;
        }

        player.Send(new EnterRoomRes { deadlineTime = server.Time.Second + role.Own<HuntBook>().Left });
        Join(player, area!, ask.roomId);
        EndInTime(player, stays[player] = new Stay(rooms[ask.roomId], server.LinkTime.Second));
    }

    /// <summary>At midnight a hunter gets more time.</summary>
    private void EndInTime(Player player, Stay stay) => server.LinkTime.After(TimeSpan.FromSeconds(player.Role.Own<HuntBook>().Left), () =>
    {
        if (stay.IsSettled || stays.GetValueOrDefault(player) != stay)
        {
            return;
        }

        if (Charge(player) > 0)
        {
            EndInTime(player, stay);
        }
        else
        {
            Settle(player, RS.TimeOut);
        }
    });

    private void Join(Player player, GuaJiQuYuPeiZhi area, int number)
    {
        if (rooms.TryGetValue(number, out var old) && !old.Fight.IsOver)
        {
            server.Feature<Fights>().Join(old.Fight, player);
            player.Tell(Describe(old));
            return;
        }

        var people = Hunters(area, number);
        var room = rooms[number] = new HuntRoom(area, number);
        var plan = new FightPlan(area.copyId)
        {
            Kind = BattleFieldLogicType.BFLT.Hook,
            System = SystemID.Hunt,
            IsOpen = true,
            IsEndless = true,
            TimeLeft = Charge,
            Camp = _ => Camps.Peace,
            Level = _ => area.monsterLv,
            WaveBegan = (fight, _) => Announce(room, fight),
            WaveBeaten = (fight, _) =>
            {
                Reward(fight, player => [(Experience, area.exp * Ratio(fight) / 1000)]);
                return true;
            },
            Died = (fight, fallen) =>
            {
                if (fallen.Monster != null)
                {
                    Reward(fight, player => (fallen.Monster.id == area.refreshBossId ? area.dropBossId : area.dropId).SelectMany(rule => server.Drops.Roll(player.Role, rule)));
                }
            },
            Ended = static (_, _) => { },
            Left = (_, player) =>
            {
                Settle(player, server.Players.Contains(player) ? RS.ActiveExit : RS.Logout);
                stays.Remove(player);
            },
        };
        room.Fight = server.Feature<Fights>().Begin(plan, [player], people);
    }

    private static HookRoleBatchInfoNty Describe(HuntRoom room) => new() { batch = Math.Max(1, room.Fight.Wave), bossRefreshRate = room.BossChance };

    /// <summary>The boss gets the likelier, the longer it hasn't come.</summary>
    private void Announce(HuntRoom room, Fight fight)
    {
        foreach (var player in fight.Players)
        {
            player.Tell(new HookRoleBatchInfoNty { batch = fight.Wave, bossRefreshRate = room.BossChance });
        }
        var area = room.Area;
        if (server.Random.Next(1000) < room.BossChance)
        {
            room.BossChance = 0;
            fight.Summon(area.refreshBossId, area.monsterLv, Fight.MonsterCamp, server.Content.Point(fight.Scene, area.refreshId), 0, true);
        }
        else
        {
            room.BossChance = Math.Min(1000, room.BossChance + area.probability);
        }
    }

    /// <summary>The more hunt, the more experience each of them has, in thousandths.</summary>
    private int Ratio(Fight fight) =>
        Numbers("expRatio") is { Count: > 0 } ratios ? ratios[Math.Clamp(fight.Fighters.Count(static fighter => fighter.Role != null), 1, ratios.Count) - 1] : 1000;

    /// <summary>Into the bags of those who still hunt. What finds no room there stays where it lies.</summary>
    private void Reward(Fight fight, Func<Player, IEnumerable<(int Item, long Count)>> find)
    {
        foreach (var player in fight.Players.Where(player => stays.GetValueOrDefault(player) is { IsSettled: false }))
        {
            Charge(player); // a server that is killed keeps the bag, too
            var bag = player.Role.Own<HuntBook>().Bag;
            var news = new BattleDropItemInfoNty { roleId = player.Role.Id };
            foreach (var (item, count) in find(player).Where(found => found.Count > 0))
            {
                if (HasRoom(player.Role, item, count))
                {
                    bag[item] = bag.GetValueOrDefault(item) + count;
                    news.dropItemInfo.Add(new BattleDropItemInfoNty.DropItemInfo { dropItems = new DropItem { typeId = item, count = count } });
                }
            }
            if (news.dropItemInfo.Count > 0)
            {
                player.Tell(news);
            }
        }
    }

    private bool HasRoom(Role role, int item, long count)
    {
        if (item is Experience or Gold)
        {
            return true;
        }

        var bag = role.Own<HuntBook>().Bag;
        int cells = Setting("beginItems") + Numbers("vips").Zip(Numbers("unlockItems")).Where(step => step.First <= role.VipLevel).Sum(static step => step.Second);
        return bag.Keys.Append(item).Distinct().Where(static thing => thing is not (Experience or Gold)).Sum(thing => CellsOf(thing, bag.GetValueOrDefault(thing) + (thing == item ? count : 0))) <= cells;
    }

    private long CellsOf(int item, long count) => server.Content.Row<Items>(item) is { overlay: > 0 and var stack } ? (count + stack - 1) / stack : 0;

    private BuyHookTimeRes Buy(Player player, BuyHookTimeReq ask)
    {
        var today = Daily.Of(player, Kind);
        if (today.Bought >= Setting("buyTime"))
        {
            throw new Refusal(Status.BUY_TIMES_OVER);
        }

        player.Pay(Currency.Diamond, Setting("buyPrice"));
        today.Bought++;
        player.Role.Own<HuntBook>().Buy(Setting("buyMin"));
        player.Tell(News(player));
        return new BuyHookTimeRes();
    }

    private ChangeModeRes ChangeMode(Player player, ChangeModeReq ask)
    {
        if (stays.GetValueOrDefault(player) is not { IsSettled: false } stay || stay.Room.Fight.Find(player.Role.Id) is not { } fighter)
        {
            throw new Refusal(Status.ROLE_NOT_IN_HOOK_ROOM);
        }
        if (stay.Room.Area.areaType == Peaceful)
        {
            throw new Refusal(Status.HOOK_ROOM_CANT_PK);
        }

        bool isPeaceful = fighter.Camp == Camps.Peace;
        if (isPeaceful != ask.isPk)
        {
            return new ChangeModeRes(); // that's how he hunts already
        }
        if (server.Time.Second < stay.MayChangeAt)
        {
            throw new Refusal(Status.REFRESH_INTER_VAL);
        }

        stay.MayChangeAt = server.Time.Second + Setting(ask.isPk ? "cdTime" : "cdTime1");
        stay.Room.Fight.Do(() => stay.Room.Fight.ChangeCamp(fighter, ask.isPk ? stay.Room.FreeCamp : Camps.Peace));
        return new ChangeModeRes();
    }

    /// <summary>The hunt is over for one of them. He leaves when he has seen what it has brought.</summary>
    private void Settle(Player player, RS reason)
    {
        if (stays.GetValueOrDefault(player) is not { IsSettled: false } stay)
        {
            return;
        }

        Charge(player);
        stay.IsSettled = true;
        if (reason == RS.Logout)
        {
            return; // he finds his bag at the next login
        }

        HandOver(player);
        player.Tell(new SettleHookNty { settleReason = reason });
        player.Tell(News(player));
    }

    /// <summary>Takes off what has passed in a hunt. While the machine sleeps nobody hunts.</summary>
    /// <returns>the seconds that are left</returns>
    private int Charge(Player player)
    {
        var book = player.Role.Own<HuntBook>();
        if (stays.GetValueOrDefault(player) is { IsSettled: false } stay)
        {
            int now = server.LinkTime.Second;
            book.Left = Math.Max(0, book.Left - (now - stay.Since));
            stay.Since = now;
        }
        return book.Left;
    }

    private static void HandOver(Player player)
    {
        var bag = player.Role.Own<HuntBook>().Bag;
        player.Give(bag.Select(static thing => (thing.Key, thing.Value)));
        bag.Clear();
    }

    private sealed class Stay(HuntRoom room, int since)
    {
        public HuntRoom Room => room;

        /// <summary>From this second of the links' time on nothing has been taken off yet.</summary>
        public int Since { get; set; } = since;

        /// <summary>Since 1970, in seconds.</summary>
        public int MayChangeAt { get; set; }

        public bool IsSettled { get; set; }
    }
}
