using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>The trial of another career: one fight with its looks and skills, which the client runs.</summary>
public partial class ChangeCareerInstanceManager
{
    private const int FirstSkillPlace = 11;

    public static ChangeCareerInstanceManager Instance { get; } = new();

    /// <summary>The career being tried.</summary>
    public int dst_profession { get; private set; }

    /// <summary>The player has won and wants the career at once.</summary>
    public bool IsWinWithChange { get; set; }

    public void EnterChangeCareerInstance(int profession)
    {
        IsWinWithChange = false;
        dst_profession = profession;
        var mode = ChangeCareerInstance.Instance;
        if (GameTables.Instance.Row<RoleCreate>(profession) is not { } row || mode.InstanceData is not { } place)
        {
            return;
        }
        ChangeCareerManager.SendInChallengeNty();
        InstanceManager.ChangeInstanceManager(mode, false);
        InstanceManager.SimulateEnterField((int)BattleField.Experience, null);
        var self = LocalInstanceHandler.Instance.CreateSelfInfo(place.id, profession, row.modle, GetDecorations(profession), [], GetBattleSkillInfos(profession));
        InstanceManager.SimulateSwicthMap(place.scene, self, null, 0);
    }

    /// <summary>What the role wears, as the career would wear it.</summary>
    public static MapObjDecorations GetDecorations(int profession)
    {
        var look = new MapObjDecorations { career = profession };
        if (EntityWorld.Instance.EntSelf?.Decorations is { } own)
        {
            look.equipIds.AddRange(own.equipIds.Select(piece => FindMappingEquipId(profession, piece)));
            (look.wingId, look.wingLv, look.wingHidden) = (own.wingId, own.wingLv, own.wingHidden);
        }
        return look;
    }

    /// <summary>0 for a piece that the career has nothing like.</summary>
    public static int FindMappingEquipId(int profession, int equipId)
    {
        var own = $"{EntityWorld.Instance.EntSelf?.TypeID}:{equipId}";
        var same = DataReader<ZhuangBeiJiChengYingShe>.DataList.Select(static row => row.equipTransFrom.Split(';')).FirstOrDefault(pieces => pieces.Contains(own));
        var other = same?.FirstOrDefault(piece => piece.StartsWith($"{profession}:", StringComparison.Ordinal));
        return other is null ? 0 : int.Parse(other.Split(':')[1], CultureInfo.InvariantCulture);
    }

    /// <summary>Its blows, its roll, and the skills that it is known by.</summary>
    public static List<BattleSkillInfo>? GetBattleSkillInfos(int profession)
    {
        if (GameTables.Instance.Row<RoleCreate>(profession) is not { } row)
        {
            return null;
        }
        List<(int Place, int Skill)> moves =
        [
            .. row.normalAttack.Take(1).Select(static pair => (pair.key, pair.value)),
            .. row.attack1.Take(1).Select(static pair => (pair.key, pair.value)),
            .. row.attack2.Take(1).Select(static pair => (pair.key, pair.value)),
            .. row.attack3.Take(1).Select(static pair => (pair.key, pair.value)),
            .. row.attack4.Take(1).Select(static pair => (pair.key, pair.value)),
            .. row.roll.Take(1).Select(static pair => (pair.key, pair.value)),
            .. row.roll2.Take(1).Select(static pair => (pair.key, pair.value)),
        ];
        return
        [
            .. moves.Select(static move => new BattleSkillInfo { skillIdx = move.Place, skillId = move.Skill }),
            .. GetSkills(row).Select(static (skill, index) => new BattleSkillInfo
            {
                skillIdx = FirstSkillPlace + index,
                skillId = skill,
                skillLv = SkillUIManager.Instance.GetSkillLvByID(skill),
            }),
        ];
    }

    /// <summary>The three that a career is known by.</summary>
    public static List<int> GetSkills(RoleCreate row) =>
    [
        .. row.skill1.Take(1).Select(static pair => pair.value),
        .. row.skill2.Take(1).Select(static pair => pair.value),
        .. row.skill3.Take(1).Select(static pair => pair.value),
    ];
}
