#nullable enable

using System.Globalization;
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Rules;

/// <summary>What a role's progress makes of the skills that it takes into a fight.</summary>
public sealed class SkillChanges(ITables tables)
{
    /// <summary>The first kind of pets that a rule of their time counts with; the others follow.</summary>
    private const int FirstPetKey = 9;

    private readonly List<(Kind Kind, string Rule, int Level)> rules = [];
    private readonly List<damageIncrease> increases = [];

    /// <summary>What a rule changes, as the tables number it.</summary>
    private enum Kind
    {
        InitActPoint = 1,
        OtherSkill = 2,
        CoolDown = 4,
        ActPoint = 5,
        PetTime = 6,
        PassiveSkill = 10,
    }

    /// <summary>Action points that a fight begins with besides its own.</summary>
    public int InitActPoint => Of(Kind.InitActPoint)
        .Select(rule => tables.Row<Attrs>((int)Number(rule)))
        .Sum(attrs => attrs?.attrs.Zip(attrs.values).Where(pair => pair.First == (int)AttrType.ActPoint).Sum(pair => pair.Second) ?? 0);

    /// <summary>Seconds that the pet stays longer.</summary>
    public int PetTime(Pet pet) => Of(Kind.PetTime).Select(Split).Sum(rule => rule.Key == pet.function + FirstPetKey ? rule.Amount : 0);

    /// <param name="id">a row of skillExtend</param>
    /// <param name="level">of a skill that it brings</param>
    public void Extend(int id, int level)
    {
        if (tables.Row<skillExtend>(id) is { } row)
        {
            Extend(row.type, row.ruleDetail, level);
        }
    }

    public void Extend(talent_template talent) => Extend(talent.type, talent.ruleDetail, 1);

    /// <param name="id">a row of damageIncrease</param>
    public void Strengthen(int id)
    {
        if (tables.Row<damageIncrease>(id) is { } row)
        {
            increases.Add(row);
        }
    }

    /// <summary>Changes the skills of a fight, and says what becomes of all skills of a type.</summary>
    public void Apply(List<BattleSkillInfo> skills, List<BattleSkillExtend> extends)
    {
        var changed = new OrderedDictionary<int, BattleSkillInfo>();
        foreach (var skill in skills)
        {
            changed[skill.skillId] = RecordCodec.Clone(skill); // of its own, or the bonuses would pile up with every fight
        }
        var byType = new OrderedDictionary<int, BattleSkillExtend>();
        foreach (var (kind, rule, level) in rules)
        {
            Apply(kind, rule, level, changed, byType);
        }
        foreach (var row in increases)
        {
            changed.Values.FirstOrDefault(skill => skill.skillId == row.targetSkill)?.attrAdd.Add(
                new BattleSkillAttrAdd { attrType = row.attrType, multiAdd = row.Value1, addiAdd = row.Value2 });
        }
        skills.Clear();
        skills.AddRange(changed.Values);
        extends.Clear();
        extends.AddRange(byType.Values);
    }

    private void Extend(int type, string rule, int level) => rules.Add(((Kind)type, rule, level));

    private IEnumerable<string> Of(Kind kind) => rules.Where(rule => rule.Kind == kind).Select(rule => rule.Rule);

    private static void Apply(Kind kind, string rule, int level, OrderedDictionary<int, BattleSkillInfo> skills, OrderedDictionary<int, BattleSkillExtend> byType)
    {
        switch (kind)
        {
            case Kind.OtherSkill:
                var (from, to) = Split(rule);
                if (skills.TryGetValue(from, out var changed))
                {
                    changed.skillId = to;
                }
                break;
            case Kind.CoolDown:
                OfType().cdOffset += Split(rule).Amount;
                break;
            case Kind.ActPoint:
                OfType().actPointOffset += Split(rule).Amount;
                break;
            case Kind.PassiveSkill:
                var id = (int)Number(rule);
                skills.TryAdd(id, new BattleSkillInfo { skillId = id, skillLv = level });
                break;
        }

        BattleSkillExtend OfType()
        {
            var type = Split(rule).Key;
            if (!byType.TryGetValue(type, out var extend))
            {
                byType.Add(type, extend = new BattleSkillExtend { skillType = type });
            }
            return extend;
        }
    }

    /// <summary>Exported numbers can end with ".0".</summary>
    private static float Number(string rule) => float.Parse(rule, CultureInfo.InvariantCulture);

    /// <summary>A kind and what is added to it, like "5,-300", or two skills.</summary>
    private static (int Key, int Amount) Split(string rule) => rule.Split(',') is [var key, var amount, ..]
        ? (int.Parse(key, CultureInfo.InvariantCulture), int.Parse(amount, CultureInfo.InvariantCulture))
        : default;
}
