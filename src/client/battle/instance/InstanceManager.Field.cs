using GameData;

namespace Game;

/// <summary>Who and what is on the field of the running instance.</summary>
public static partial class InstanceManager
{
    private static int serverBatch = 1;

    /// <summary>The wave that fights now.</summary>
    public static int CurrentInstanceBatch => IsServerCreate ? ServerBatch : LocalInstanceHandler.Instance.CurrentBatch;

    /// <summary>As the server counts them, where it makes them.</summary>
    public static int ServerBatch
    {
        get => serverBatch;
        set
        {
            serverBatch = value;
            if (IsServerCreate)
            {
                EventDispatcher.Broadcast(InstanceManagerEvent.BatchChanged, value);
            }
            EventDispatcher.Broadcast<int, EntityMonster?, string>(EventNames.BattleDialogTrigger, BattleDialogType.Wave, null, value.ToString());
        }
    }

    /// <summary>Where the wave comes from, in metres; behind the last one, where there is still a way to go.</summary>
    public static bool GetCurrentBattlePathPoint(out Vector2 position)
    {
        position = Vector2.Zero;
        return CurrentInstance.InstanceData is { refreshId: { Count: > 0 } waves }
            && CurrentInstanceBatch > 0
            && MySceneManager.Instance.IsSceneExist
            && DataReader<BoCiBiao>.Get(waves[Math.Min(CurrentInstanceBatch, waves.Count) - 1]) is { } wave
            && MapDataManager.Instance.GetPathPointByBornPoint(MySceneManager.Instance.CurSceneID, wave.pathPoint, out position);
    }

    /// <summary>Where the enemy stands whom the player has chosen, or where the wave comes from.</summary>
    public static bool GetCurrentMarkPoint(out Vector2 position)
    {
        if (EntityWorld.Instance is not { EntSelf.Actor: not null, LockOnTarget.Actor: { } target })
        {
            return GetCurrentBattlePathPoint(out position);
        }
        var place = target.FixTransform.Position;
        position = new Vector2(place.X, place.Z);
        return true;
    }

    /// <summary>The camera watches whoever is an enemy now.</summary>
    public static void ResetCameraEvent()
    {
        var shown = EntityWorld.Instance.AllEntities.Values.FindAll(entity => entity.Actor && (entity.IsEntityPlayerType || entity.IsEntityMonsterType));
        foreach (var entity in shown)
        {
            EventDispatcher.Broadcast(entity.IsEntityMonsterType ? CameraEvent.MonsterDie : CameraEvent.PlayerDie, entity.Actor!.FixTransform);
        }
        foreach (var entity in shown)
        {
            if (!entity.IsDead && (entity.IsEntityMonsterType || !entity.IsPlayerMate))
            {
                EventDispatcher.Broadcast(
                    entity.IsEntityMonsterType ? CameraEvent.MonsterBorn : CameraEvent.PlayerBorn, entity.TypeID, entity.Actor!.FixTransform);
            }
        }
    }
}
