namespace Game;

/// <summary>The instance of a fight that the client runs: everybody's hit points, the places where they appear, and the pets.</summary>
public interface ILocalDimension
{
    void Update(float deltaTime);

    Vector3 GetSpawnPosition(int groupID);

    long GetSpiritCurHp(EntityParent entity);

    void SetSpiritCurHp(EntityParent entity, long curHp);

    bool GetSpiritIsDead(EntityParent entity);

    /// <summary>By their places among the owner's pets.</summary>
    XDict<int, LocalDimensionPetSpirit> GetPetSpiritByOwnerID(long ownerID);

    void SummonPet(long ownerID, LocalDimensionPetSpirit spirit);

    void ReleasePet(LocalDimensionPetSpirit spirit, bool isDead);

    void RemovePetFuseRitualSkill(long ownerID, LocalDimensionPetSpirit spirit);

    /// <param name="offset">centimetres to the caster's left, then ahead of it, from a place of the group</param>
    void SummonMonster(int monsterTypeID, int monsterLevel, long ownerID, int camp, int pointGroupID, Quaternion casterRotation, List<int> offset);

    void SummonMonster(int monsterTypeID, int monsterLevel, long ownerID, int camp, Vector3 pos);
}
