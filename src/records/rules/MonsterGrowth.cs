/*
 * Builds a monster's attributes in one pass: values of its template at the level, then the
 * additions of its own row, then the type's rates per mille. The order matters, since the rates
 * also raise what the own row added. One table drives both the first and the last step, so an
 * attribute listed there is read and amplified alike.
 */
#nullable enable

using GameData;

namespace Rules;

/// <summary>What a monster of a type and a level can do.</summary>
public static class MonsterGrowth
{
    /// <summary>What the level gives, and by how much, per mille, the type has more.</summary>
    private static readonly (AttrType Type, Func<MonsterAttr, long> Value, Func<Monster, int> Rate)[] Amplified =
    [
        (AttrType.HpLmt, attr => attr.hp, row => row.HpAmplificationRate),
        (AttrType.Atk, attr => attr.atk, row => row.AttAmplificationRate),
        (AttrType.Defence, attr => attr.defence, row => row.DefAmplificationRate),
        (AttrType.HitRatio, attr => attr.hit, row => row.HitAmplificationRate),
        (AttrType.DodgeRatio, attr => attr.dex, row => row.DexAmplificationRate),
        (AttrType.CritRatio, attr => attr.crt, row => row.CrtAmplificationRate),
        (AttrType.DecritRatio, attr => attr.penetration, row => row.PenAmplificationRate),
        (AttrType.CritHurtAddRatio, attr => attr.critHurtAddRatio, row => row.CthAmplificationRate),
        (AttrType.ParryRatio, attr => attr.parry, row => row.ParAmplificationRate),
        (AttrType.DeparryRatio, attr => attr.vigour, row => row.VigAmplificationRate),
        (AttrType.ParryHurtDeRatio, attr => attr.parryHurtDeRatio, row => row.PrhAmplificationRate),
        (AttrType.ActSpeed, attr => attr.attackSpeed, row => row.AtsAmplificationRate),
        (AttrType.VpLmt, attr => attr.Vp, row => row.VpAmplificationRate),
        (AttrType.VpResume, attr => attr.VpResume, row => row.VsAmplificationRate),
        (AttrType.IdleVpResume, attr => attr.IdleVpResume, row => row.IvAmplificationRate),
    ];

    /// <summary>Null for a level that the table lacks.</summary>
    public static MonsterAttr? OfLevel(ITables tables, Monster row, int level) =>
        tables.All<MonsterAttr>().FirstOrDefault(attr => attr.id == row.AttributeTemplateID && attr.lv == level);

    public static Dictionary<AttrType, long> Of(ITables tables, Monster row, int level)
    {
        // A level that the table lacks still gives a monster, with 1000 for hit and attack speed
        // to start from.
        var ofLevel = OfLevel(tables, row, level) ?? new MonsterAttr { hit = 1000, attackSpeed = 1000 };
        // Throws if an attribute stands twice in Amplified, so each may have only one entry.
        var result = Amplified.ToDictionary(each => each.Type, each => each.Value(ofLevel));
        result[AttrType.Lv] = level;
        result[AttrType.MoveSpeed] = tables.Row<AvatarModel>(row.model)?.speed ?? 0;
        if (tables.Row<Attrs>(row.propId) is { } own)
        {
            foreach (var (type, value) in own.attrs.Zip(own.values))
            {
                // Adds rather than replaces: repeated types pile up, and one that the level
                // doesn't give starts from 0.
                result[(AttrType)type] = result.GetValueOrDefault((AttrType)type) + value;
            }
        }
        foreach (var (type, _, rate) in Amplified)
        {
            // A rate of 500 makes 451 of 301: 1.5 times is 451.5, and the cast drops the fraction.
            // Rate 0 changes nothing.
            result[type] = (long)((rate(row) * 0.001 + 1) * result[type]);
        }
        // Without hit points it couldn't come, and its wave would never end.
        result[AttrType.HpLmt] = Math.Max(result[AttrType.HpLmt], 1);
        return result;
    }
}
