#nullable enable
using System.Numerics;
using Engine;
using Game;

namespace Play;

/// <summary>A fight as far as a role gets that only runs and strikes.</summary>
public static class Swordplay
{
    private const float Reach = 2.5f;

    /// <summary>Strikes whoever is near, and runs to whoever isn't, or to where the next ones come.</summary>
    public static void Strike(this Person player)
    {
        var actor = EntityWorld.Instance.EntSelf!.Actor!;
        var here = actor.FixTransform.Position;
        var way = EntityWorld.Instance.GetEntities<EntityMonster>().Values
            .Where(static monster => monster is { IsDead: false, Actor: not null })
            .Select(monster => monster.Actor!.FixTransform.Position - here)
            .OrderBy(static way => way.Length())
            .FirstOrDefault();
        if (way == default && InstanceManager.GetCurrentBattlePathPoint(out var court))
        {
            way = new Vector3(court.X, here.Y, court.Y) - here;
        }
        if (way.Length() > Reach)
        {
            actor.MoveToPoint(here + way, 1.5f, null);
            player.Step(10);
        }
        else
        {
            player.Press(Key.K, 5);
        }
    }
}
