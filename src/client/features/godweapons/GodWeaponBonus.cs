using GameData;

namespace Game;

/// <summary>What a god weapon brings a role of the player's career.</summary>
public sealed record GodWeaponBonus(int Icon, string Name, string Description)
{
    /// <summary>Null for a weapon that has nothing for this career.</summary>
    public static GodWeaponBonus? Of(Artifact weapon)
    {
        var tables = GameTables.Instance;
        var id = weapon.systemParameter.Find(pair => pair.key == EntityWorld.Instance.EntSelf?.TypeID)?.value ?? 0;
        return (GodWeaponSystem)weapon.system switch
        {
            GodWeaponSystem.Skill when tables.Row<Skill>(id) is { } skill => Create(skill.icon, skill.name, skill.describeId),
            GodWeaponSystem.Rune when tables.Row<Runes_basic>(id) is { } rune => Create(rune.icon, rune.name, tables.Row<Runes>(id)?.desc ?? 0),
            GodWeaponSystem.Feature when tables.Row<SystemOpen>(id) is { } feature => Create(feature.icon, feature.name, feature.bewrite),
            GodWeaponSystem.PassiveSkill when tables.Row<ArtifactSkill>(id) is { } skill => Create(skill.icon, skill.name, skill.desc),
            GodWeaponSystem.Attributes => Create(weapon.icon, weapon.skillName, weapon.skillExplain),
            _ => null,
        };
    }

    private static GodWeaponBonus Create(int icon, int name, int description) => new(icon, Words.Of(name), Words.Of(description));
}

/// <summary>The kinds of what weapons bring, as the table numbers them.</summary>
public enum GodWeaponSystem
{
    Skill = 1,
    Rune = 2,
    Feature = 3,
    PassiveSkill = 4,
    Attributes = 5,
}
