/*
 * Keeps the set of foes the camera may focus on and decides which of them is the current boss.
 * AddBoss admits actors with a positive rank, GetMaxPriorityBoss chooses among them, and SetBoss
 * makes the switch by moving the selection mark, the lock-on target and, where the model's row
 * asks for it, the camera's distance and height. Births and deaths choose by rank, while
 * OnSwitchCamera steps through the same set by distance alone.
 */
using GameData;

namespace Game;

/// <summary>Whom it may keep in sight: the higher a foe's rank in the tables, the sooner, and the nearest among equals.</summary>
public partial class FollowCamera
{
    private const string BossCamera = "2_";

    private readonly Dictionary<Transform, Candidate> bosses = [];
    private Transform? boss;

    /// <summary>The next foe by distance; after the farthest comes the nearest again.</summary>
    public void OnSwitchCamera()
    {
        var near = bosses.Keys.Where(candidate => candidate).OrderBy(GetDistance).ToList();
        if (near.Count > 0)
        {
            // Without a current boss IndexOf gives -1, so the nearest is taken. With three
            // candidates, index 2 leads to 3 % 3 = 0, the nearest again.
            SetBoss(near[(near.IndexOf(boss!) + 1) % near.Count]);
        }
    }

    private void OnActorBorn(int typeId, Transform actor)
    {
        if (AddBoss(actor))
        {
            SetBoss(GetMaxPriorityBoss());
        }
    }

    private void OnActorDie(Transform actor)
    {
        // Removed before the choice, since GetMaxPriorityBoss would otherwise find the dead actor
        // in the set and could keep it.
        bosses.Remove(actor);
        SetBoss(GetMaxPriorityBoss());
    }

    private void OnClearWorld() => bosses.Clear();

    private bool AddBoss(Transform actor)
    {
        // Refuses rank 0, which also stands for a missing row, and the -1 of an actor that is
        // neither monster nor player.
        if (!actor || GetPriority(actor) is not (> 0 and var priority))
        {
            return false;
        }
        // A rank without a row of its own shares the one for 0: rank 3 looks for "2_3" and falls
        // back to "2_0".
        var own = BossCamera + priority;
        bosses[actor] = new Candidate(priority, GetRow(DataReader<camera>.Contains(own) ? own : BossCamera + 0));
        return true;
    }

    private static int GetPriority(Transform actor)
    {
        switch (actor.GetComponent<ActorParent>())
        {
            case ActorMonster monster:
                return DataReader<Monster>.Get(monster.theEntity.TypeID)?.cameraLock ?? 0;
            case ActorPlayer player:
                return DataReader<RoleCreate>.Get(player.theEntity.TypeID)?.cameraLock ?? 0;
            case var other:
                Log.Error($"<color=red>Error:</color>GetPriority=NEITHER Monster NOR Player {other}");
                return -1;
        }
    }

    /// <summary>The one in sight stays there until somebody of a higher rank comes.</summary>
    private Transform? GetMaxPriorityBoss()
    {
        var top = bosses.Where(candidate => candidate.Key).OrderByDescending(candidate => candidate.Value.Priority)
            .ThenBy(candidate => GetDistance(candidate.Key)).FirstOrDefault();
        // With no candidates, top is the default pair with a null key and priority 0, so the
        // result is null. A current boss of rank 2 stays when a nearer one of rank 2 appears, but
        // gives way to rank 3.
        return boss && bosses.TryGetValue(boss, out var current) && current.Priority >= top.Value.Priority ? boss : top.Key;
    }

    private void SetBoss(Transform? newBoss)
    {
        // Keeps a repeated choice from selecting the actor again and resetting the camera's
        // distance and height.
        if (newBoss == boss)
        {
            return;
        }
        GetActor(boss)?.OnSelected(false);
        boss = newBoss;
        if (GetActor(boss) is not { } actor)
        {
            return;
        }
        actor.OnSelected(true);
        EntityWorld.Instance.LockOnTarget = actor.GetEntity();
        if (actor.GetEntity() is { } entity && DataReader<AvatarModel>.Get(entity.FixModelID) is { CameraDistance: > 0 } row)
        {
            SetCameraPosition(row.CameraDistance, row.CameraHeight);
        }
    }

    /// <summary>
    /// Without a role all distances are equal, and the stable sort leaves the candidates in the
    /// order in which they are enumerated.
    /// </summary>
    private float GetDistance(Transform actor) => role ? Vector3.Distance(role.Position, actor.Position) : 0;

    private static Vector3 GetBossPositionWithHeight(Transform boss) =>
        boss.Position + Vector3.UnitY * (GetActor(boss)?.CameraPointHeight ?? 0);

    private static ActorParent? GetActor(Transform? node) => node ? node.GetComponent<ActorParent>() : null;

    private readonly record struct Candidate(int Priority, camera Row);
}
