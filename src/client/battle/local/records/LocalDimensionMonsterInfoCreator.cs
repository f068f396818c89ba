using GameData;
using Package;

namespace Game;

/// <summary>The record of a monster of a type and a level.</summary>
internal static class LocalDimensionMonsterInfoCreator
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

    /// <param name="position">metres</param>
    public static MapObjInfo CreateMonsterMapObjInfo(
        int poolID, Monster row, int monsterLevel, long ownerID, int camp, bool isBoss, int sceneID, Vector3 position, bool isFighting)
    {
        var direction = InstanceManager.GetMonsterFixBornDirection(row.monsterBornDirection, sceneID, position, ownerID, row.scenePoint);
        return new MapObjInfo
        {
            objType = MapObjectType.ENUM.Soldier,
            id = poolID,
            ownerId = ownerID,
            typeId = (int)row.id,
            modelId = row.model,
            name = poolID.ToString(),
            pos = new Pos { x = (int)(position.X * 100), y = (int)(position.Z * 100) },
            vector = new Package.Vector2 { x = direction.X, y = direction.Z },
            battleInfo = CreateMonsterBattleBaseInfo(row, monsterLevel, camp, isBoss, isFighting),
        };
    }

    private static BattleBaseInfo CreateMonsterBattleBaseInfo(Monster row, int level, int camp, bool isBoss, bool isFighting)
    {
        var attrs = GetAttributes(row, level);
        var info = LocalDimensionInfoCreator.CreateBattleInfo(MapObjectType.ENUM.Monster, camp, AttrRecords.ToPublicBaseInfo(attrs));
        info.battleBaseAttr.ActPointLmt = attrs.ActPointLmt;
        info.battleBaseAttr.ActPoint = attrs.ActPoint;
        info.isFighting = isFighting;
        info.isBorning = true;
        info.isBoss = isBoss;
        info.skills.AddRange(row.skill.Select((skillID, index) => new BattleSkillInfo { skillId = skillID, skillIdx = index + 1 }));
        return info;
    }

    private static BattleBaseAttrs GetAttributes(Monster row, int level)
    {
        var ofLevel = GetLevel(row.AttributeTemplateID, level);
        var attrs = new BattleBaseAttrs { Lv = level, MoveSpeed = DataReader<AvatarModel>.Get(row.model)?.speed ?? 0 };
        foreach (var (type, value, _) in Amplified)
        {
            attrs.SetValue(type, value(ofLevel));
        }
        LocalAgent.AppDirectAttrChangeByTemplateID(attrs, row.propId, true);
        foreach (var (type, _, rate) in Amplified)
        {
            attrs.SetValue(type, (long)((rate(row) * BaseAttrConst.Permillage + 1) * attrs.GetValue(type)));
        }
        // Without hit points it couldn't come, and its wave would never end.
        attrs.HpLmt = Math.Max(attrs.HpLmt, 1);
        return attrs;
    }

    private static MonsterAttr GetLevel(int templateID, int level)
    {
        if (DataReader<MonsterAttr>.DataList.Find(attr => attr.id == templateID && attr.lv == level) is { } found)
        {
            return found;
        }
        Log.Error($"MonsterAttr has no level {level} of {templateID}");
        return new MonsterAttr { hit = 1000, attackSpeed = 1000 };
    }
}
