using Reason = Package.DefendFightBtlResultNty.Reason.RS;

namespace Practice;

/// <summary>A fight in which something has to stand or to fall. It goes in steps, and each one that is passed pays.</summary>
internal abstract class Defence(PracticeServer server, Player player, int instance)
{
    protected PracticeServer Server => server;

    protected Player Player => player;

    /// <summary>What the players protect; null where there is nothing.</summary>
    protected Fighter? Ward { get; private set; }

    /// <summary>The rules by which the steps pay, in their order.</summary>
    public abstract IReadOnlyList<int> Rewards { get; }

    /// <summary>So many steps have been passed.</summary>
    public int Passed { get; protected set; }

    /// <summary>Why it was lost.</summary>
    public Reason Failure { get; private set; } = Reason.AllRoleDead;

    /// <summary>What is left of the ward, of 1.</summary>
    public double Left => Ward is { } ward ? Math.Max(0, ward.Hp) / (double)ward.HpLimit : 1;

    /// <summary>The monster that is the ward; 0 for none.</summary>
    protected virtual int WardKind => 0;

    protected virtual bool IsLed => false;

    public FightPlan Plan(Action<Fight, bool> ended) => new(instance)
    {
        Kind = BattleFieldLogicType.BFLT.Defend,
        IsOpen = IsLed,
        Comes = (fight, fighter) =>
        {
            if (fighter.Monster is { } kind && kind.id == WardKind)
            {
                Ward = fighter;
                Start(fight, fighter);
            }
        },
        Arrived = Arrive,
        Died = (fight, fighter) =>
        {
            if (fighter == Ward)
            {
                Failure = Reason.ProtectedNpcDead;
                fight.End(false);
            }
            else
            {
                Fall(fight, fighter);
            }
        },
        WaveBegan = Begin,
        WaveBeaten = Beat,
        Ended = (fight, isWon) =>
        {
            if (!isWon && Failure == Reason.AllRoleDead && fight.Fighters.Any(static fighter => fighter is { Role: not null, IsDead: false }))
            {
                Failure = Reason.BattleTimeout;
            }
            ended(fight, isWon);
        },
    };

    /// <summary>The ward is there.</summary>
    protected virtual void Start(Fight fight, Fighter ward)
    {
    }

    protected virtual void Begin(Fight fight, int wave)
    {
    }

    /// <returns>whether the next wave comes at once</returns>
    protected virtual bool Beat(Fight fight, int wave) => true;

    protected virtual void Fall(Fight fight, Fighter fallen)
    {
    }

    protected virtual void Arrive(Fight fight, Fighter who)
    {
    }
}

/// <summary>A lamp stands in the middle and has to burn until the time is up. The waves don't wait for each other.</summary>
internal sealed class LampDefence(PracticeServer server, Player player, int instance) : Defence(server, player, instance)
{
    private const int Lamp = 39021;

    /// <summary>Seconds.</summary>
    private const double BetweenWaves = 14;

    public override IReadOnlyList<int> Rewards => [.. Server.Content.All<FShouHuShuiJingFuBenBoCi>().Select(static wave => wave.rewardId)];

    protected override int WardKind => Lamp;

    protected override void Begin(Fight fight, int wave)
    {
        Passed = wave - 1;
        fight.After(BetweenWaves, () =>
        {
            Passed = wave;
            if (wave < Rewards.Count)
            {
                fight.GoOn();
            }
        });
    }

    protected override bool Beat(Fight fight, int wave) => false;
}

/// <summary>A cart goes through the gates, and stands while it sees a foe. At each gate some lie in wait for it alone.</summary>
internal sealed class CartDefence(PracticeServer server, Player player, int instance) : Defence(server, player, instance)
{
    private const int Cart = 39022;

    /// <summary>The group of points on its way. Each is a gate.</summary>
    private const int Way = 25;

    private const int Ambusher = 32001;

    /// <summary>To both sides of the cart, in cm.</summary>
    private const float AmbushDistance = 550;

    private int scene;

    public override IReadOnlyList<int> Rewards => [.. Server.Content.All<FHuSongKuangCheJiangLi>().Select(static gate => gate.rewardId)];

    protected override int WardKind => Cart;

    /// <summary>Where the cart is decides the fight, so the server moves everybody.</summary>
    protected override bool IsLed => true;

    protected override void Start(Fight fight, Fighter ward)
    {
        scene = fight.Scene;
        GoOn(ward);
    }

    protected override void Arrive(Fight fight, Fighter who)
    {
        Passed++;
        Player.Tell(new DefendFightCarReachTipsNty { wave = Passed });
        if (Passed < Server.Content.Points(scene, Way).Count)
        {
            foreach (var side in (float[])[-AmbushDistance, AmbushDistance])
            {
                fight.Summon(Ambusher, Player.Role.Level, Fight.MonsterCamp, (who.X + side, who.Y));
            }
            GoOn(who);
            fight.GoOn();
        }
        else
        {
            fight.End(true);
        }
    }

    /// <summary>Those behind the next gate come when the cart is through this one. It may be, if somebody has led these away from it.</summary>
    protected override bool Beat(Fight fight, int wave) => Passed >= wave;

    private void GoOn(Fighter cart) => cart.Way.Enqueue(Server.Content.Points(scene, Way)[Passed]);
}

/// <summary>Three drums drive the others on, each in its way. They have to fall in time, while more and more foes come.</summary>
internal sealed class DrumAttack(PracticeServer server, Player player, int instance) : Defence(server, player, instance)
{
    private const int FirstDrum = 39031;
    private const int Drums = 3;

    private const int Helper = 31002;
    private const int Helpers = 3;

    /// <summary>The group of points where they come in.</summary>
    private const int Gate = 25;

    /// <summary>Seconds.</summary>
    private const double BetweenHelpers = 20;

    public override IReadOnlyList<int> Rewards => [.. Server.Content.All<FXueCaiDianFengFuBenBoCi>().Select(static drum => drum.rewardId)];

    protected override void Begin(Fight fight, int wave)
    {
        fight.After(BetweenHelpers, () => Help(fight));
    }

    protected override bool Beat(Fight fight, int wave) => false;

    protected override void Fall(Fight fight, Fighter fallen)
    {
        if (fallen.Monster?.id is not (>= FirstDrum and < FirstDrum + Drums))
        {
            return;
        }

        Passed++;
        if (Passed == Drums)
        {
            fight.End(true);
        }
        else
        {
            Player.Tell(new DefendFightMonsterTipsNty { wave = Passed + 1 });
        }
    }

    private void Help(Fight fight)
    {
        foreach (var place in Server.Content.Points(fight.Scene, Gate).Take(Helpers))
        {
            fight.Summon(Helper, Player.Role.Level, Fight.MonsterCamp, place);
        }
        fight.After(BetweenHelpers, () => Help(fight));
    }
}
