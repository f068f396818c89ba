using GameData;
using Package;

namespace Game;

/// <summary>A monster of a wave, from the beginning of the instance to its death.</summary>
/// <param name="flushTime">milliseconds after those of its row begin to come</param>
internal sealed class LocalMonster(MapObjInfo info, MonsterRefresh row, int batch, float flushTime)
{
    internal const int Friendly = 1;
    internal const int Boss = 2;

    public MapObjInfo Info => info;

    public MonsterRefresh Row => row;

    /// <summary>Its wave, counted from 1.</summary>
    public int Batch => batch;

    public uint FlushTime { get; } = (uint)flushTime;

    public long ID => info.id;

    public bool IsAlive { get; private set; }

    /// <summary>It has died. Who is neither alive nor gone is still to come.</summary>
    public bool IsGone { get; private set; }

    public bool IsFriend => row.selfType == Friendly;

    /// <summary>A friend that the player must not lose.</summary>
    public bool IsNPC => IsFriend && DataReader<Monster>.Get(info.typeId) is { npcMark: > 0 };

    public bool IsBoss => row.target == Boss;

    /// <summary>The next wave waits for its death.</summary>
    public bool HoldsBatch => row.alwaysExist == 0;

    public void Come() => IsAlive = true;

    public void Go() => (IsAlive, IsGone) = (false, true);
}

/// <summary>One row of a wave.</summary>
internal sealed class LocalMonsterGenerator(MonsterRefresh row, int batch, List<LocalMonster> monsters)
{
    public MonsterRefresh Row => row;

    public int Batch => batch;

    public List<LocalMonster> Monsters => monsters;

    /// <summary>Waits until somebody comes near.</summary>
    public LocalDimensionRangeChecker? Trigger { get; set; }

    public void StopWaiting()
    {
        Trigger?.StopCheck();
        Trigger = null;
    }
}
