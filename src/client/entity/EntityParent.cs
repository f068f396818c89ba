using Package;

namespace Game;

/// <summary>The base of everything that lives in the world.</summary>
public partial class EntityParent
{
    private const float DefaultMoveSpeed = 500;

    private ActorParent actor;
    private Vector3 pos;
    private Vector3 dir = Vector3.UnitZ;

    public long ID { get; set; }

    public string Name { get; set; } = "";

    /// <summary>What it is of its kind: a role's career, a monster's row.</summary>
    public int TypeID { get; set; }

    public int ModelID { get; set; }

    public int Lv { get; set; } = 1;

    /// <summary>Centimetres a second.</summary>
    public float MoveSpeed { get; private set; } = DefaultMoveSpeed;

    public int Floor { get; set; }

    public float CurFloorStandardHeight => Floor * MySceneManager.FloorHeight;

    public bool IsInBattle { get; set; }

    /// <summary>What is seen of it; none before it is shown.</summary>
    public ActorParent Actor
    {
        get => actor;
        set => actor = value;
    }

    /// <summary>The model that it shows now.</summary>
    public virtual int FixModelID => ModelID;

    /// <summary>In the world, also while nothing is seen of it.</summary>
    public Vector3 Pos
    {
        get => actor ? actor.FixTransform.Position : pos;
        set
        {
            pos = value;
            if (actor)
            {
                actor.FixTransform.Position = value;
            }
        }
    }

    public Vector3 Dir
    {
        get => actor ? actor.FixTransform.Forward : dir;
        set
        {
            dir = value;
            if (actor && value != Vector3.Zero)
            {
                actor.FixTransform.Forward = value;
            }
        }
    }

    /// <summary>Takes what the server says of it. Without a position it stays where it is.</summary>
    public virtual void SetDataByMapObjInfo(MapObjInfo info, bool isClientCreate)
    {
        if (info == null)
        {
            return;
        }
        ID = info.id;
        Name = info.name;
        TypeID = info.typeId;
        ModelID = info.modelId;
        Floor = info.mapLayer;
        if (info.otherInfo is { } simple)
        {
            (Lv, MoveSpeed) = (simple.Lv, simple.MoveSpeed);
        }
        if (info.pos is { } place)
        {
            Pos = MySceneManager.GetTerrainPoint(place.x * 0.01f, place.y * 0.01f, CurFloorStandardHeight);
        }
        if (info.vector is { } way && (way.x, way.y) != (0, 0))
        {
            Dir = Vector3.Normalize(new Vector3(way.x, 0, way.y));
        }
    }
}
