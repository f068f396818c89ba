using GameData;
using Package;

namespace Practice;

/// <summary>What all fights about a cart share: the cart itself, which goes from stop to stop and stands while it sees a foe.</summary>
internal abstract class CartFight(PracticeServer server, Cart cart)
{
    // Groups of points of each road.
    protected const int Stops = 25;
    private const int Yard = 20;

    protected PracticeServer Server => server;

    protected Cart Cart => cart;

    protected Fighter? Ox { get; private set; }

    /// <summary>The next one on its way, from 0 on.</summary>
    protected int Stop { get; set; }

    protected abstract int Camp { get; }

    protected virtual int Begin => Yard;

    protected void Load(Fight fight, (float X, float Y)? at = null)
    {
        Ox = fight.Summon(cart.Load.id, cart.Owner.Level, Camp, at ?? server.Content.Point(fight.Scene, Begin));
        Ox?.Way.Enqueue(server.Content.Points(fight.Scene, Stops)[Stop]);
    }

    /// <returns>whether there was another stop</returns>
    protected bool GoOn(Fight fight)
    {
        var stops = server.Content.Points(fight.Scene, Stops);
        if (++Stop >= stops.Count)
        {
            return false;
        }
        Ox?.Way.Enqueue(stops[Stop]);
        return true;
    }
}

/// <summary>
/// A cart under guard. At each stop some wait beside the road, and people who are after the load come with them. Whoever brings
/// the cart down has robbed it; what is left is packed again and goes on.
/// </summary>
internal sealed class Escort(PracticeServer server, Cart cart, int mostRobberies, Action<Fight, bool> ended, Action<Player> robbed) : CartFight(server, cart)
{
    private const int Left = 21;
    private const int Right = 22;

    /// <summary>The rows of the waves that name who lies in wait, a step further for each road; and how many of each.</summary>
    private static readonly (int Row, int Count)[] Ambush = [(12300010, 3), (12300020, 2)];

    /// <summary>A load of this quality is worth a second robber.</summary>
    private const int Tempting = 4;

    private const int Spread = 130; // centimetres

    // Seconds.
    private const double Packing = 3;
    private const double Flight = 2;

    private readonly List<Role> robbers = [];

    protected override int Camp => Fight.PlayerCamp;

    private bool IsRobber(Role role) => robbers.Contains(role) || Cart.Robber?.Role == role;

    public FightPlan Plan => new(Cart.Road.area)
    {
        Kind = BattleFieldLogicType.BFLT.Defend,
        IsOpen = true,
        Camp = role => IsRobber(role) ? Fight.MonsterCamp : Fight.PlayerCamp,
        Comes = (fight, fighter) =>
        {
            if (fighter.Role is { } role && IsRobber(role))
            {
                (fighter.X, fighter.Y) = Hideout(fight, Server.Random.Next(2) == 0 ? Left : Right);
                fighter.Info.pos = new Pos { x = fighter.X, y = fighter.Y };
            }
        },
        WaveBegan = (fight, _) => Load(fight),
        WaveBeaten = static (_, _) => false,
        Arrived = Arrive,
        Died = Fall,
        Ended = ended,
    };

    private (float X, float Y) Hideout(Fight fight, int side)
    {
        var places = Server.Content.Points(fight.Scene, side);
        return places[Math.Min(Stop, places.Count - 1)];
    }

    private void Arrive(Fight fight, Fighter who)
    {
        if (who != Ox)
        {
            return;
        }
        if (Stop + 1 >= Server.Content.Points(fight.Scene, Stops).Count)
        {
            fight.End(true);
            return;
        }

        LieInWait(fight);
        GoOn(fight);
    }

    private void LieInWait(Fight fight)
    {
        var side = Server.Random.Next(2) == 0 ? Left : Right;
        var (x, y) = Hideout(fight, side);
        foreach (var (row, count) in Ambush)
        {
            int kind = Server.Content.Row<MonsterRefresh>(row + Cart.Road.id)!.monster;
            for (int i = 0; i < count; i++)
            {
                fight.Summon(kind, Cart.Owner.Level, Fight.MonsterCamp, (x + Server.Random.Next(-Spread, Spread), y + Server.Random.Next(-Spread, Spread)));
            }
        }
        if (Stop == 1 || (Stop == 2 && Cart.Load.quality >= Tempting))
        {
            SendRobber(fight);
        }
    }

    /// <summary>One who is about as strong, but for the time while somebody who plays is after it.</summary>
    private void SendRobber(Fight fight)
    {
        var somebody = Server.World.Roles
            .Where(role => !role.IsPlayed && fight.Find(role.Id) == null && role.Level <= Cart.Owner.Level && !Cart.Owner.Own<Acquaintances>().IsFriend(role.Id))
            .OrderByDescending(static role => role.Level)
            .Take(4)
            .ToList();
        if (Cart.Robber == null && somebody.Count > 0)
        {
            var robber = Server.Random.Pick(somebody);
            robbers.Add(robber);
            fight.Bring(robber);
        }
    }

    private void Fall(Fight fight, Fighter fallen)
    {
        if (fallen == Ox)
        {
            Rob(fight, fallen);
        }
        else if (fallen.Role is { } role && robbers.Contains(role))
        {
            Flee(fight, role);
        }
    }

    /// <summary>The nearest robber has it; others are only a nuisance.</summary>
    private void Rob(Fight fight, Fighter ox)
    {
        Cart.Robberies = Math.Min(mostRobberies, Cart.Robberies + 1);
        foreach (var player in fight.Players.Where(player => player != Cart.Robber))
        {
            player.Tell(new DungeonPanelInfoPush { beGrabTimes = Cart.Robberies });
        }
        if (fight.Fighters.Where(fighter => fighter is { Role: { } role, IsDead: false } && IsRobber(role)).MinBy(ox.DistanceTo) is { Role: { } robber } nearest)
        {
            Cart.Robbers.Add(robber.Id);
            Cart.Owner.Own<CartBook>().Enemies.Add(robber.Id);
            if (nearest.Player is { } player)
            {
                robbed(player);
            }
            else
            {
                Flee(fight, robber);
            }
        }
        fight.After(Packing, () => Load(fight, (ox.X, ox.Y)));
    }

    private static void Flee(Fight fight, Role robber) => fight.After(Flight, () => fight.Dismiss(robber));
}

/// <summary>One who plays is after the cart of one whom nobody plays. The guard is in the way, but he needn't fall.</summary>
internal sealed class Raid(PracticeServer server, Cart cart, Role robber, Action<Fight, bool> ended) : CartFight(server, cart)
{
    private const int Guards = 13;
    private const int OnTheWay = 14;

    /// <summary>The instance for robbers stands so far behind that for owners.</summary>
    private const int RaidsFrom = 10;

    protected override int Camp => Fight.MonsterCamp;

    protected override int Begin => OnTheWay;

    public FightPlan Plan => new(Cart.Road.area + RaidsFrom)
    {
        Kind = BattleFieldLogicType.BFLT.Defend,
        IsOpen = true,
        Camp = role => role == robber ? Fight.PlayerCamp : Fight.MonsterCamp,
        FarPoint = Guards,
        WaveBegan = (fight, _) =>
        {
            Stop = 2;
            Load(fight);
        },
        WaveBeaten = static (_, _) => false,
        Arrived = (fight, who) =>
        {
            if (who == Ox && !GoOn(fight))
            {
                fight.End(false);
            }
        },
        Died = (fight, fallen) =>
        {
            if (fallen == Ox)
            {
                fight.End(true);
            }
        },
        Ended = ended,
    };
}
