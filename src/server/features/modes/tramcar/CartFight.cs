namespace Practice;

/// <summary>
/// A cart under guard. At each stop some wait beside the road, and people who are after the load come with them. Whoever brings
/// the cart down has robbed it; what is left is packed again and goes on.
/// </summary>
internal sealed class Escort(PracticeServer server, Cart cart, int mostRobberies, Action<Fight, bool> ended, Action<Player> robbed)
{
    // Groups of points of each road.
    private const int Yard = 20;
    private const int Left = 21;
    private const int Right = 22;
    private const int Stops = 25;

    /// <summary>The rows of the waves that name who lies in wait, a step further for each road; and how many of each.</summary>
    private static readonly (int Row, int Count)[] Ambush = [(12300010, 3), (12300020, 2)];

    /// <summary>A load of this quality is worth a second robber.</summary>
    private const int Tempting = 4;

    /// <summary>They are after the load and strike so much softer on the way.</summary>
    private const int Haste = 2;

    private const int Spread = 130; // centimetres

    // Seconds.
    private const double Packing = 3;
    private const double Flight = 2;

    private readonly List<Role> robbers = [];
    private Fighter? ox;

    /// <summary>The next one on its way, from 0 on.</summary>
    private int stop;

    private bool IsRobber(Role role) => robbers.Contains(role) || cart.Robber?.Role == role;

    public FightPlan Plan => new(cart.Road.area)
    {
        Kind = BattleFieldLogicType.BFLT.Defend,
        IsOpen = true,
        Camp = role => IsRobber(role) ? Fight.MonsterCamp : Fight.PlayerCamp,
        IsKeen = role => !IsRobber(role), // a friend has to be worth what the others gain for him
        Comes = (fight, fighter) =>
        {
            if (fighter.Role is { } role && IsRobber(role))
            {
                (fighter.X, fighter.Y) = Hideout(fight, server.Random.Next(2) == 0 ? Left : Right);
                fighter.Info.pos = new Pos { x = fighter.X, y = fighter.Y };
            }
            if (robbers.Exists(robber => robber.Id == fighter.Id || robber.Id == fighter.Info.ownerId))
            {
                fighter.Attributes[AttrType.Atk] /= Haste;
            }
        },
        WaveBegan = (fight, _) => GoOn(fight, server.Content.Point(fight.Scene, Yard)),
        WaveBeaten = static (_, _) => false,
        Arrived = Arrive,
        Died = Fall,
        Ended = ended,
    };

    private (float X, float Y) Hideout(Fight fight, int side)
    {
        var places = server.Content.Points(fight.Scene, side);
        return places[Math.Min(stop, places.Count - 1)];
    }

    private void Arrive(Fight fight, Fighter who)
    {
        if (who != ox)
        {
            return;
        }

        var stops = server.Content.Points(fight.Scene, Stops);
        if (stop + 1 == stops.Count)
        {
            fight.End(true);
            return;
        }

        LieInWait(fight);
        who.Way.Enqueue(stops[++stop]);
    }

    /// <summary>A cart sets out, or what robbers have left of it.</summary>
    private void GoOn(Fight fight, (float X, float Y) from)
    {
        ox = fight.Summon(cart.Load.id, cart.Owner.Level, Fight.PlayerCamp, from);
        ox?.Way.Enqueue(server.Content.Points(fight.Scene, Stops)[stop]);
    }

    private void LieInWait(Fight fight)
    {
        var side = server.Random.Next(2) == 0 ? Left : Right;
        var (x, y) = Hideout(fight, side);
        foreach (var (row, count) in Ambush)
        {
            int kind = server.Content.Row<MonsterRefresh>(row + cart.Road.id)!.monster;
            for (int i = 0; i < count; i++)
            {
                fight.Summon(kind, cart.Owner.Level, Fight.MonsterCamp, (x + server.Random.Next(-Spread, Spread), y + server.Random.Next(-Spread, Spread)));
            }
        }
        if (stop == 1 || (stop == 2 && cart.Load.quality >= Tempting))
        {
            SendRobber(fight);
        }
    }

    /// <summary>One who is about as strong, but for the time while somebody who plays is after it.</summary>
    private void SendRobber(Fight fight)
    {
        var somebody = server.World.Roles
            .Where(role => !role.IsPlayed && fight.Find(role.Id) == null && role.Level <= cart.Owner.Level && !cart.Owner.Own<Acquaintances>().IsFriend(role.Id))
            .OrderByDescending(static role => role.Level)
            .Take(4)
            .ToList();
        if (cart.Robber == null && somebody.Count > 0)
        {
            var robber = server.Random.Pick(somebody);
            robbers.Add(robber);
            fight.Bring(robber);
        }
    }

    private void Fall(Fight fight, Fighter fallen)
    {
        if (fallen == ox)
        {
            Rob(fight, fallen);
        }
        else if (fallen.Role is { } role && robbers.Contains(role))
        {
            Flee(fight, role);
        }
    }

    /// <summary>The nearest robber has it; others are only a nuisance.</summary>
    private void Rob(Fight fight, Fighter fallen)
    {
        cart.Robberies = Math.Min(mostRobberies, cart.Robberies + 1);
        foreach (var player in fight.Players.Where(player => player != cart.Robber))
        {
            player.Tell(new DungeonPanelInfoPush { beGrabTimes = cart.Robberies });
        }
        if (fight.Fighters.Where(fighter => fighter is { Role: { } role, IsDead: false } && IsRobber(role)).MinBy(fallen.DistanceTo) is { Role: { } robber } nearest)
        {
            cart.Robbers.Add(robber.Id);
            cart.Owner.Own<CartBook>().Enemies.Add(robber.Id);
            if (nearest.Player is { } player)
            {
                robbed(player);
            }
            else
            {
                Flee(fight, robber);
            }
        }
        fight.After(Packing, () => GoOn(fight, (fallen.X, fallen.Y)));
    }

    private static void Flee(Fight fight, Role robber) => fight.After(Flight, () => fight.Dismiss(robber));
}

/// <summary>
/// One who plays is after the cart of one whom nobody plays. It stands while they fight over it; the guard is in the way, but he
/// needn't fall.
/// </summary>
internal sealed class Raid(PracticeServer server, Cart cart, Role robber, Action<Fight, bool> ended)
{
    // Points of each road.
    private const int Guards = 13;
    private const int Place = 14;

    /// <summary>The instance for robbers stands so far behind that for owners.</summary>
    private const int RaidsFrom = 10;

    /// <summary>A guard and his pets strike so much softer: he is to be passed, not to be beaten.</summary>
    private const int Weakness = 3;

    /// <summary>The cart stands, and takes so much more than one that walks.</summary>
    private const int Toughness = 2;

    private Fighter? ox;

    public FightPlan Plan => new(cart.Road.area + RaidsFrom)
    {
        Kind = BattleFieldLogicType.BFLT.Defend,
        IsOpen = true,
        Camp = role => role == robber ? Fight.PlayerCamp : Fight.MonsterCamp,
        FarPoint = Guards,
        Comes = (_, fighter) =>
        {
            if (fighter.Camp == Fight.MonsterCamp)
            {
                fighter.Attributes[AttrType.Atk] /= Weakness;
            }
            if (fighter.Monster?.id == cart.Load.id)
            {
                fighter.Hp = fighter.Attributes[AttrType.RealHpLmt] = fighter.Attributes[AttrType.HpLmt] *= Toughness;
            }
        },
        WaveBegan = (fight, _) => ox = fight.Summon(cart.Load.id, cart.Owner.Level, Fight.MonsterCamp, server.Content.Point(fight.Scene, Place)),
        WaveBeaten = static (_, _) => false,
        Died = (fight, fallen) =>
        {
            if (fallen == ox)
            {
                fight.End(true);
            }
        },
        Ended = ended,
    };
}
