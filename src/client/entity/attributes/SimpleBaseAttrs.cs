using GameData;
using Package;

namespace Game;

/// <summary>What is known of another player in town.</summary>
public sealed class SimpleBaseAttrs : SimpleBaseAttrExtend, ISimpleBaseAttr, IClientBaseAttr
{
    private readonly AttrValues values;

    public SimpleBaseAttrs()
    {
        values = new AttrValues(AttrKinds.Simple, OnAttrChanged);
        ResetAllAttrs();
    }

    public int MoveSpeed { get => GetInt(AttrType.MoveSpeed); set => SetValue(AttrType.MoveSpeed, value); }
    public int ActSpeed { get => GetInt(AttrType.ActSpeed); set => SetValue(AttrType.ActSpeed, value); }
    public int Lv { get => GetInt(AttrType.Lv); set => SetValue(AttrType.Lv, value); }
    public long Fighting { get => GetValue(AttrType.Fighting); set => SetValue(AttrType.Fighting, value); }
    public int VipLv { get => GetInt(AttrType.VipLv); set => SetValue(AttrType.VipLv, value); }

    public int RealMoveSpeed
    {
        get => MoveSpeed;
        set
        {
            MoveSpeed = value;
            OnAttrChanged(AttrType.RealMoveSpeed, MoveSpeed, MoveSpeed);
        }
    }

    public int RealActionSpeed
    {
        get => ActSpeed;
        set
        {
            ActSpeed = value;
            OnAttrChanged(AttrType.RealActionSpeed, ActSpeed, ActSpeed);
        }
    }

    /// <summary>Nothing slows a player in town, so the real speeds are the plain ones.</summary>
    public override long GetValue(AttrType type) => type switch
    {
        AttrType.RealMoveSpeed => MoveSpeed,
        AttrType.RealActionSpeed => ActSpeed,
        _ => values.Get(type),
    };

    public override void SetValue(AttrType type, long value) => values.Set(type, value);

    public void AssignAllAttrs(SimpleBaseInfo origin)
    {
        foreach (var type in AttrKinds.Simple)
        {
            Assign(type, AttrRecords.Get(origin, type));
        }
    }

    /// <summary>Tells nobody.</summary>
    public void ResetAllAttrs() => values.Reset((AttrType.MoveSpeed, 1000), (AttrType.ActSpeed, 1000), (AttrType.Lv, 1));
}
