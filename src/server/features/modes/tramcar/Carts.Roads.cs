namespace Practice;

/// <summary>The roads: who is on the way, who guards and who robs, and what each is paid.</summary>
public sealed partial class Carts
{
    private const int TooLate = 240; // seconds after which nobody catches up with a cart
    private const int MostListed = 12;

    // What somebody has to do with a cart.
    private const int Owner = 0;
    private const int Helper = 1;
    private const int Robber = 2;

    /// <summary>Carts of practice people are on their way all the time: when one has arrived the next one sets out.</summary>
    private readonly Dictionary<long, Cart> traffic = [];

    /// <summary>Those that somebody who plays owns or guards.</summary>
    private readonly List<Cart> guarded = [];

    private readonly Dictionary<Player, Cart> raids = [];

    private int MostRobberies => Setting("oncefightlimits");

    private ProtectFightRes SetOut(Player player, ProtectFightReq ask)
    {
        var road = Road(ask.mapId);
        if (!Fits(road, player.Role))
        {
            throw new Refusal(Status.LV_NOT_MATCH);
        }
        if (player.Role.IsAway || !Calendar.IsOpen(Activity))
        {
            throw new Refusal(player.Role.IsAway ? Status.PROTECTING : Status.PROTECT_CLOSE);
        }
        if (Calendar.Left(player, Activity) == 0)
        {
            throw new Refusal(Status.PROTECT_TIMES_USED);
        }

        Calendar.Count(player, Activity);
        helpers.Remove(player.Role.Id, out var helper);
        Begin(player.Role, road, helper is { IsAway: false } && server.IsReachable(helper) ? helper : null);
        return new ProtectFightRes();
    }

    private void Begin(Role owner, KuangCheDiTuPeiZhi road, Role? helper)
    {
        var cart = new Cart(owner, road, Waiting(owner), server.Time.Second);
        owner.Own<CartBook>().Quality = 0;
        if (helper?.Own<CartBook>() is { } book)
        {
            book.Helps = book.HelpDay == server.Time.Day ? book.Helps + 1 : 1;
            book.HelpDay = server.Time.Day;
        }

        var roles = new[] { owner, helper }.OfType<Role>().ToList();
        var players = roles.Select(role => server.Playing(role.Id)).OfType<Player>().ToList();
        players.ForEach(player => ShowPay(player, cart));
        var escort = new Escort(server, cart, MostRobberies, (_, isWon) => Arrive(cart, isWon), player => EndRaid(player, true));
        guarded.RemoveAll(static old => old.Fight!.IsOver);
        cart.Fight = server.Feature<Fights>().Begin(Accompany(escort.Plan, cart), players, roles.Where(static role => !role.IsPlayed));
        guarded.Add(cart);
    }

    /// <summary>Clients reckon the pay by the road and load of which they last heard.</summary>
    private static void ShowPay(Player player, Cart cart) => player.Tell(new OpenTramcarPanelRes { mapId = cart.Road.id, curQuality = cart.Load.quality });

    /// <summary>Who was still after it goes without.</summary>
    private void Arrive(Cart cart, bool isWon)
    {
        if (cart.Robber is { } robber)
        {
            EndRaid(robber, false);
        }
        foreach (var player in cart.Fight!.Players.Where(player => player != cart.Robber).ToList())
        {
            bool isOwner = player.Role == cart.Owner;
            Settle(player, isWon, isOwner ? Owner : Helper, isOwner ? cart.Road.defenddropID : cart.Road.frienddropID, count => isOwner
                ? CartPay.Of(count, cart.Load.parament, cart.Robberies, Setting("RewardReductionPCT"))
                : CartPay.Of(count, cart.Load.parament));
        }
    }

    private void Settle(Player player, bool isWon, int part, IEnumerable<int> rules, Func<long, long> share)
    {
        var news = new ResultProtectFightNty { isWin = isWon, identityFlag = part };
        if (isWon)
        {
            var pay = rules.SelectMany(rule => server.Drops.Roll(player.Role, rule)).Select(thing => (thing.Item, share(thing.Count))).ToList();
            player.Give(pay);
            news.item.AddRange(pay.Where(static thing => thing.Item2 > 0).Select(static thing => new DropItem { typeId = thing.Item, count = thing.Item2 }));
            if (part < Robber)
            {
                player.Did(DeedKind.SystemUsed, SystemID.SpecialOfEscort);
            }
        }
        player.Tell(news);
    }

    private OpenGrabPanelRes ListCarts(Player player, OpenGrabPanelReq ask)
    {
        var role = player.Role;
        var known = role.Own<Acquaintances>();
        var list = new OpenGrabPanelRes { lastGrabTime = LastRobbery(role) };
        list.infoList.AddRange(OnTheWay(Road(ask.mapId)).Where(cart => cart.Owner != role).Take(MostListed).Select(cart => new TramcarRoomInfo
        {
            roleId = cart.Owner.Id,
            name = cart.Owner.Name,
            roleLv = cart.Owner.Level,
            career = cart.Owner.Career,
            fighting = (int)Keenness.PowerOf(server, cart.Owner),
            quality = cart.Load.quality,
            createTime = cart.Created,
            deadlineTime = cart.Created + TooLate,
            isFriend = known.IsFriend(cart.Owner.Id),
            isEnemy = role.Own<CartBook>().Enemies.Contains(cart.Owner.Id),
            isGrab = IsOutOfReach(cart, role),
        }));
        return list;
    }

    private bool IsOutOfReach(Cart cart, Role role) => cart.Robbers.Contains(role.Id) || cart.Robberies >= MostRobberies;

    private IEnumerable<Cart> OnTheWay(KuangCheDiTuPeiZhi road)
    {
        int now = server.Time.Second;
        foreach (var owner in server.World.Roles.Where(role => !role.IsPlayed && Fits(road, role)))
        {
            if (!traffic.TryGetValue(owner.Id, out var cart) || now - cart.Created >= TooLate)
            {
                traffic[owner.Id] = new Cart(owner, road, Draw(), now - server.Random.Next(TooLate / 2));
            }
        }
        return guarded.Where(static cart => !cart.Fight!.IsOver).Concat(traffic.Values).Where(cart => cart.Road == road && now - cart.Created <= TooLate);
    }

    private EnterGrabRes Rob(Player player, EnterGrabReq ask)
    {
        var (role, book, road) = (player.Role, player.Role.Own<CartBook>(), Road(ask.mapId));
        if (!Fits(road, role) || role.IsAway)
        {
            throw new Refusal(role.IsAway ? Status.PROTECTING : Status.LV_NOT_MATCH);
        }
        if (RobberiesLeft(player) == 0)
        {
            throw new Refusal(Status.GRAB_TIMES_USED);
        }
        if (server.Time.Second < LastRobbery(role) + Setting("fightCD"))
        {
            throw new Refusal(Status.GRAB_CD);
        }
        var cart = OnTheWay(road).FirstOrDefault(cart => cart.Owner.Id == ask.roleId && cart.Owner != role) ?? throw new Refusal(Status.FIGHT_CLOSE);
        if (IsOutOfReach(cart, role) || cart.Robber != null)
        {
            throw new Refusal(cart.Robber != null ? Status.GRABBING : Status.GRAB_OUT);
        }

        Daily.Of(player, "cart robbery").Used++;
        book.LastRobbery = server.Time.Second;
        cart.Robber = player;
        raids[player] = cart;
        ShowPay(player, cart);
        if (cart.Fight is { } fight)
        {
            server.Feature<Fights>().Join(fight, player);
            fight.After(Setting("fighttime"), () =>
            {
                if (raids.GetValueOrDefault(player) == cart)
                {
                    EndRaid(player, false); // his next one, by now, has a time of its own
                }
            });
        }
        else
        {
            var raid = new Raid(server, cart, role, (_, isWon) => EndRaid(player, isWon));
            server.Feature<Fights>().Begin(Accompany(raid.Plan, cart), [player], [cart.Owner]);
        }
        return new EnterGrabRes();
    }

    /// <summary>The others go on without the robber.</summary>
    private void EndRaid(Player player, bool isWon)
    {
        if (!raids.Remove(player, out var cart))
        {
            return;
        }

        cart.Robber = null;
        if (isWon && cart.Fight == null)
        {
            cart.Robberies++;
            cart.Robbers.Add(player.Role.Id);
        }
        Settle(player, isWon, Robber, cart.Road.faightdropID, count => CartPay.Of(count, cart.Load.parament));
        cart.Fight?.After(0, () => cart.Fight.Remove(player));
    }

    private FightPlan Accompany(FightPlan plan, Cart cart) => plan with
    {
        Left = (fight, player) => GiveUp(fight, cart, player),
        Returned = (_, player) =>
        {
            if (player != cart.Robber && player.Role != cart.Owner)
            {
                player.Tell(new ProtectFightPush { info = Describe(player, player.Role) }); // this client has never said yes
            }
            ShowPay(player, cart);
            player.Tell(new DungeonPanelInfoPush { beGrabTimes = cart.Robberies });
        },
    };

    /// <summary>Without its owner no cart arrives. He has gone when the others hear of it.</summary>
    private void GiveUp(Fight fight, Cart cart, Player player)
    {
        if (raids.Remove(player))
        {
            cart.Robber = null;
        }
        else if (cart.Owner == player.Role)
        {
            server.LinkTime.After(TimeSpan.Zero, () => fight.Do(() => fight.End(false)));
        }
    }
}
