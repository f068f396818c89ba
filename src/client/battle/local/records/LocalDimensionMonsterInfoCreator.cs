/*
 * Builds the map record of one monster from its table row and level. The public method settles
 * identity, place and direction, then leaves the fighting part to the private ones: attributes are
 * gathered first, because the full Hp and Vp are worked out from them. No state is kept, and each
 * call gives a new record.
 */
using GameData;
using Package;

namespace Game;

/// <summary>The record of a monster of a type and a level.</summary>
internal static class LocalDimensionMonsterInfoCreator
{
    /// <param name="position">metres</param>
    public static MapObjInfo CreateMonsterMapObjInfo(
        int poolID, Monster row, int monsterLevel, long ownerID, int camp, bool isBoss, int sceneID, Vector3 position, bool isFighting)
    {
        var direction = InstanceManager.GetMonsterFixBornDirection(row.monsterBornDirection, sceneID, position, ownerID, row.scenePoint);
        // The ground plane is X and Z in metres there, but x and y in whole centimetres here: X
        // 1.234 and Z 5 become 123 and 500. The height is dropped.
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
        // The shared creator sets only Hp and Vp, so the action points have to be copied here.
        info.battleBaseAttr.ActPointLmt = attrs.ActPointLmt;
        info.battleBaseAttr.ActPoint = attrs.ActPoint;
        info.isFighting = isFighting;
        info.isBorning = true;
        info.isBoss = isBoss;
        // Indexes follow the order of the row and start at 1.
        info.skills.AddRange(row.skill.Select((skillID, index) => new BattleSkillInfo { skillId = skillID, skillIdx = index + 1 }));
        return info;
    }

    private static BattleBaseAttrs GetAttributes(Monster row, int level)
    {
        // A missing level is only logged. The record is still built, from whatever growth values
        // come back.
        if (MonsterGrowth.OfLevel(GameTables.Instance, row, level) == null)
        {
            Log.Error($"MonsterAttr has no level {level} of {row.AttributeTemplateID}");
        }
        var attrs = new BattleBaseAttrs();
        foreach (var (type, value) in MonsterGrowth.Of(GameTables.Instance, row, level))
        {
            attrs.SetValue(type, value);
        }
        return attrs;
    }
}
