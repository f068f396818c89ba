using System.Globalization;
using GameData;
using Package;
using Records;

namespace Game;

/// <summary>The skills that the player takes into a fight that the client runs, with all that makes them better.</summary>
public class SkillDataManager : BaseSubSystemManager
{
    /// <summary>The first kind of pets that an extension of their time counts with; the others follow.</summary>
    private const int FirstPetKey = 9;

    private readonly List<BattleSkillInfo> staticSkills = [];

    /// <summary>What an extension changes, as its row numbers it.</summary>
    private enum ExtendType
    {
        InitActPoint = 1,
        OtherSkill = 2,
        CoolDown = 4,
        ActPoint = 5,
        PetTime = 6,
        PassiveSkill = 10,
    }

    public static SkillDataManager Instance { get; } = new();

    public override void Release() => staticSkills.Clear();

    /// <summary>What the role's career knows.</summary>
    public void SetFixedSkill(List<BattleSkillInfo> skills)
    {
        staticSkills.Clear();
        staticSkills.AddRange(skills);
        EntityWorld.Instance.EntSelf?.RefreshStaticSkills(skills);
    }

    /// <summary>Adds to the skills of a fight those of the player, and changes them all as the player's progress says.</summary>
    /// <param name="appointedBattleSkillInfos">take the place of the player's own</param>
    public void ConstructBattleSkillInfo(
        List<BattleSkillInfo> battleSkillInfos, List<BattleSkillInfo>? appointedBattleSkillInfos, List<BattleSkillExtend> battleSkillExtends)
    {
        var skills = new XDict<int, BattleSkillInfo>();
        foreach (var skill in battleSkillInfos.Concat(appointedBattleSkillInfos ?? staticSkills))
        {
            // Of its own, or the bonuses would pile up with every fight.
            skills.AddOrReplace(skill.skillId, RecordCodec.Clone(skill));
        }
        var extends = new XDict<int, BattleSkillExtend>();
        foreach (var (row, level) in GetExtends())
        {
            Extend(row, level, skills, extends);
        }
        foreach (var id in Extenders.SelectMany(extender => extender.GetDamageIncreaseIDs()))
        {
            if (DataReader<damageIncrease>.Get(id) is { } row)
            {
                skills.Values.Find(skill => skill.skillId == row.targetSkill)?.attrAdd.Add(
                    new BattleSkillAttrAdd { attrType = row.attrType, multiAdd = row.Value1, addiAdd = row.Value2 });
            }
        }
        battleSkillInfos.Clear();
        battleSkillInfos.AddRange(skills.Values);
        battleSkillExtends.Clear();
        battleSkillExtends.AddRange(extends.Values);
    }

    /// <summary>Action points that a fight begins with besides its own.</summary>
    public int GetSkillProInitActPoint() => OfType(ExtendType.InitActPoint)
        .Select(row => DataReader<Attrs>.Get(int.Parse(GameDataUtils.SplitString4Dot0(row.ruleDetail), CultureInfo.InvariantCulture)))
        .Sum(attrs => attrs?.attrs.Zip(attrs.values).Where(pair => pair.First == (int)AttrType.ActPoint).Sum(pair => pair.Second) ?? 0);

    /// <summary>Seconds that the pet stays longer.</summary>
    public int GetPetExistTimeChange(Pet pet) => OfType(ExtendType.PetTime)
        .Select(row => Split(row.ruleDetail))
        .Sum(rule => rule.Key == pet.function + FirstPetKey ? rule.Amount : 0);

    protected override void AddListener() => Answer<PushFixedSkill>(down => SetFixedSkill(down.skills));

    private static IEnumerable<ISkillExtender> Extenders => ListManager.OfType<ISkillExtender>();

    private static IEnumerable<(skillExtend Row, int Level)> GetExtends() =>
        from extend in Extenders.SelectMany(extender => extender.GetSkillExtendIDs())
        let row = DataReader<skillExtend>.Get(extend.ID)
        where row != null
        select (row, extend.Level);

    private static IEnumerable<skillExtend> OfType(ExtendType type) => GetExtends().Select(extend => extend.Row).Where(row => row.type == (int)type);

    private static void Extend(skillExtend row, int level, XDict<int, BattleSkillInfo> skills, XDict<int, BattleSkillExtend> extends)
    {
        switch ((ExtendType)row.type)
        {
            case ExtendType.OtherSkill when row.ruleDetail.Split(',') is [var from, var to, ..]:
                if (skills.TryGetValue(int.Parse(from, CultureInfo.InvariantCulture), out var changed))
                {
                    changed.skillId = int.Parse(to, CultureInfo.InvariantCulture);
                }
                break;
            case ExtendType.CoolDown:
                OfKind(row).cdOffset += Split(row.ruleDetail).Amount;
                break;
            case ExtendType.ActPoint:
                OfKind(row).actPointOffset += Split(row.ruleDetail).Amount;
                break;
            case ExtendType.PassiveSkill:
                var id = (int)float.Parse(row.ruleDetail, CultureInfo.InvariantCulture);
                if (!skills.ContainsKey(id))
                {
                    skills.Add(id, new BattleSkillInfo { skillId = id, skillLv = level });
                }
                break;
        }

        BattleSkillExtend OfKind(skillExtend row)
        {
            var kind = Split(row.ruleDetail).Key;
            if (!extends.TryGetValue(kind, out var extend))
            {
                extends.Add(kind, extend = new BattleSkillExtend { skillType = kind });
            }
            return extend;
        }
    }

    /// <summary>A kind and what is added to it, like "5,-300".</summary>
    private static (int Key, int Amount) Split(string rule) => rule.Split(',') is [var key, var amount, ..]
        ? (int.Parse(key, CultureInfo.InvariantCulture), int.Parse(amount, CultureInfo.InvariantCulture))
        : default;
}
