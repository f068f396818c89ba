using System.Numerics;
using Engine;
using Game;
using Play;

namespace Drive;

/// <summary>
/// Fights with the keys of a player: runs to the nearest enemy, or to where the next ones come, and strikes. Rolls aside from
/// the blows of the strong ones when they are about to land.
/// </summary>
internal sealed class KeyFighter(Person player, DesktopHand hand)
{
    /// <summary>Metres from which a blow hits.</summary>
    private const float Reach = 2.2f;

    /// <summary>Metres to which the strong ones can strike.</summary>
    private const float Danger = 6;

    /// <summary>Of the role, and those that call its pets.</summary>
    private static readonly Key[] Skills = [Key.J, Key.U, Key.I, Key.B, Key.N];

    private readonly HashSet<Key> held = [];
    private readonly Dictionary<long, (string Action, float Begin)> windUps = [];
    private int turns;
    private Vector3 place;

    /// <summary>Moments in which a wall is walked along.</summary>
    private int aside;

    public static bool IsNearEnemy => Near() is { } way && way.Length() < Reach;

    public void Fight(int moments)
    {
        for (; moments > 0; moments--)
        {
            if (FindBlow() is { } blow)
            {
                Roll(blow);
            }
            var way = Near() ?? NextCourt();
            Steer(way.Length() > Reach ? AroundWalls(way) : Vector3.Zero);
            if (IsNearEnemy)
            {
                var key = ++turns % 6 == 0 ? Skills[turns / 6 % Skills.Length] : Key.K;
                hand.Press(key);
                player.Step(2);
                hand.Release(key);
            }
            player.Step(4);
        }
    }

    public void Stop() => Steer(Vector3.Zero);

    private static Vector3 WayTo(EntityParent monster) => (monster.Actor!.FixTransform.Position - EntityWorld.Instance.TraSelf!.Position) with { Y = 0 };

    /// <summary>The way to a strong one whose blow lands in a moment.</summary>
    private Vector3? FindBlow()
    {
        foreach (var monster in EntityWorld.Instance.GetEntities<EntityMonster>().Values.Where(static monster => monster is { IsDead: false, Actor: not null }))
        {
            var action = monster.Actor!.CurActionStatus;
            if (windUps.GetValueOrDefault(monster.ID).Action != action)
            {
                windUps[monster.ID] = (action, FrameClock.Time);
            }
            var late = FrameClock.Time - windUps[monster.ID].Begin - (action.StartsWith("skill", StringComparison.Ordinal) ? 0.7f : 0.35f);
            if (monster.MonsterRank > EntityParent.MonsterRankType.Rookie && ActionStatusName.IsSkillAction(action) && late is > 0 and < 0.3f && WayTo(monster).Length() < Danger)
            {
                return WayTo(monster);
            }
        }
        return null;
    }

    private void Roll(Vector3 blow)
    {
        Steer(new Vector3(-blow.Z, 0, blow.X));
        player.Step(1);
        hand.Press(Key.H);
        player.Step(2);
        hand.Release(Key.H);
        player.Step(10);
    }

    /// <summary>The way to the nearest enemy; where somebody has to be protected, to the one who is near to both.</summary>
    private static Vector3? Near()
    {
        var ward = EntityWorld.Instance.GetEntities<EntityMonster>().Values.FirstOrDefault(static friend => friend is { IsDead: false, Actor: not null } && friend.Camp == EntityWorld.Instance.EntSelf!.Camp);
        return EntityWorld.Instance.GetEntities<EntityMonster>().Values
            .Concat<EntityParent>(EntityWorld.Instance.GetEntities<EntityPlayer>().Values)
            .Where(static monster => monster is { IsDead: false, Actor: not null } && monster.Camp != EntityWorld.Instance.EntSelf!.Camp)
            .Select(static monster => (Vector3?)WayTo(monster))
            .MinBy(way => way!.Value.Length() + (ward == null ? 0 : (way.Value - WayTo(ward)).Length()));
    }

    private static Vector3 NextCourt() =>
        InstanceManager.GetCurrentBattlePathPoint(out var court) ? (new Vector3(court.X, 0, court.Y) - EntityWorld.Instance.TraSelf!.Position) with { Y = 0 } : Vector3.Zero;

    /// <summary>Who doesn't get on goes sideways for a while: gates are in the middle.</summary>
    private Vector3 AroundWalls(Vector3 way)
    {
        var here = EntityWorld.Instance.TraSelf!.Position;
        aside = Vector3.Distance(here, place) < 0.1f && aside == 0 ? 12 : Math.Max(0, aside - 1);
        place = here;
        return aside == 0 ? way : way with { Z = 0 };
    }

    /// <summary>Holds the arrows that lead there on the screen.</summary>
    private void Steer(Vector3 way)
    {
        var camera = CamerasMgr.CameraMain.Transform;
        var right = Vector3.Dot(way, camera.Right);
        var ahead = Vector3.Dot(way, Vector3.Normalize(camera.Forward with { Y = 0 }));
        var most = Math.Max(Math.Abs(right), Math.Abs(ahead)) * 0.4f;
        Hold(Key.Right, right > most);
        Hold(Key.Left, -right > most);
        Hold(Key.Up, ahead > most);
        Hold(Key.Down, -ahead > most);
    }

    private void Hold(Key key, bool isHeld)
    {
        if (isHeld && held.Add(key))
        {
            hand.Press(key);
        }
        else if (!isHeld && held.Remove(key))
        {
            hand.Release(key);
        }
    }
}
