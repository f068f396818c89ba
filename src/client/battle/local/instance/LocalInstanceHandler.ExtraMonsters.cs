using GameData;

namespace Game;

/// <summary>Monsters that belong to no wave: those of the instance's row, those that skills call, and the parts of large ones.</summary>
public sealed partial class LocalInstanceHandler
{
    private LocalSpawnPoints spawnPoints = new([]);
    private FuBenJiChuPeiZhi? ghostRow;

    public Vector3 GetSpawnPosition(int groupID) => spawnPoints.Take(groupID);

    public void SummonMonster(int monsterTypeID, int monsterLevel, long ownerID, int camp, int pointGroupID, Quaternion casterRotation, List<int> offset)
    {
        var point = new XPoint { position = spawnPoints.Take(pointGroupID), rotation = casterRotation };
        SummonMonster(monsterTypeID, monsterLevel, ownerID, camp, point.ApplyOffset(offset).position);
    }

    public void SummonMonster(int monsterTypeID, int monsterLevel, long ownerID, int camp, Vector3 pos) =>
        CreateExtraMonster(monsterTypeID, monsterLevel, ownerID, camp, false, pos);

    /// <param name="noumenonID">the monster that it is a part of</param>
    /// <returns>the id of the part; 0 for a type that there isn't</returns>
    public long CreateComponentMonster(int monsterTypeID, int monsterLevel, long ownerID, int camp, long noumenonID)
    {
        if (CreateMonsterInfo(monsterTypeID, monsterLevel, ownerID, camp, false, Vector3.Zero, false) is not { } info)
        {
            return 0;
        }
        EnterField(info, noumenonID);
        return info.id;
    }

    public void CreateGMMonster(int monsterTypeID, int monsterLevel, int camp, int pointGroupID, bool isBoss) =>
        CreateExtraMonster(monsterTypeID, monsterLevel, 0, camp, isBoss, spawnPoints.Take(pointGroupID));

    private void CreateGhostMonster()
    {
        if (ghostRow == null)
        {
            return;
        }
        foreach (var (typeID, level, group) in ghostRow.ghostMonsterTypeId.Zip(ghostRow.ghostMonsterLevel, ghostRow.ghostMonsterSpawnPoint))
        {
            CreateExtraMonster(typeID, level, 0, MonsterCamp, false, spawnPoints.Take(group));
        }
    }

    /// <summary>Where the field is full, only those come who weigh nothing.</summary>
    private void CreateExtraMonster(int typeID, int level, long ownerID, int camp, bool isBoss, Vector3 position)
    {
        if ((currentMonsterMass < maxMonsterMass || GetMass(typeID) < 1)
            && CreateMonsterInfo(typeID, level, ownerID, camp, isBoss, position) is { } info)
        {
            EnterField(info);
        }
    }
}
