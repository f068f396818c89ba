using Package;

namespace Game;

/// <summary>One line of the damage statistics: a fighter, all monsters of one type, or a skill, with the lines below it.</summary>
public class DamageCalModel(long id, MapObjectType.ENUM type)
{
    /// <summary>Of the fighter, of the monsters' type or of the skill.</summary>
    public long id { get; } = id;

    /// <summary>What the fighter is; <see cref="MapObjectType.ENUM.OtherType"/> for a skill.</summary>
    public MapObjectType.ENUM ModelObjType { get; } = type;

    public string name { get; init; } = "";

    public int iconId { get; init; }

    /// <summary>How many monsters, or how often one of them was hit.</summary>
    public long amount { get; set; }

    public long damage { get; private set; }

    public long heal { get; private set; }

    public long total => damage + heal;

    public List<DamageCalModel> listChildren { get; } = [];

    /// <summary>The player looks at what lies below it.</summary>
    public bool open { get; set; }

    public void Add(BattleDmgTreatRcd record)
    {
        if (record.type == BattleDmgTreatRcd.ENUM.Treat)
        {
            heal += record.val;
        }
        else
        {
            damage += record.val;
        }
    }
}
