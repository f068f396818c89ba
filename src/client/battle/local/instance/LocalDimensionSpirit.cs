using Package;

namespace Game;

/// <summary>What the instance itself knows of one of its entities.</summary>
public class LocalDimensionSpirit
{
    /// <summary>The hit points of somebody unknown.</summary>
    public const long ERROR_DATA = -1;

    public LocalDimensionSpirit(MapObjInfo info)
    {
        ID = info.id;
        OwnerID = info.ownerId;
        CurHp = info.battleInfo.battleBaseAttr.Hp;
        IsDead = CurHp == 0;
    }

    public long ID { get; }

    public long OwnerID { get; }

    public long CurHp { get; set; }

    public bool IsDead { get; set; }
}
