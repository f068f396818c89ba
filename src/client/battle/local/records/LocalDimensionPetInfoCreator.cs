/*
 * Turns a PetInfo into the map record of a pet in the player's camp, placed at a fixed point of
 * the scene. The public method fills the outer record and the private one its battle part, which
 * starts with full Hp and Vp, not yet fighting.
 */
using Package;

namespace Game;

/// <summary>The record of a pet. It comes into the field when it is called.</summary>
internal static class LocalDimensionPetInfoCreator
{
    private const int PlayerCamp = 1;
    private const int PetPoint = 7;

    /// <param name="index">its place among the owner's pets</param>
    public static MapObjInfo CreatePetMapObjInfo(long ownerID, int index, PetInfo item, int sceneID) => new()
    {
        objType = MapObjectType.ENUM.Soldier,
        id = item.id,
        ownerId = ownerID,
        typeId = item.petId,
        modelId = PetManagerBase.GetPlayerPetModel(item.petId, item.star, item.holeNum / 10),
        name = item.name,
        rankValue = item.star,
        holeNum = item.holeNum,
        pos = LocalDimensionInfoCreator.GetScenePoint(sceneID, PetPoint),
        vector = new Package.Vector2 { y = 1 },
        battleInfo = CreatePetBattleBaseInfo(item, index),
    };

    private static BattleBaseInfo CreatePetBattleBaseInfo(PetInfo item, int index)
    {
        // The attributes come ready-made with the pet, so nothing is computed from a table as for
        // monsters.
        var info = LocalDimensionInfoCreator.CreateBattleInfo(MapObjectType.ENUM.Pet, PlayerCamp, item.publicBaseInfo);
        info.battleBaseAttr.ActPointLmt = item.actPointLmt;
        info.battleBaseAttr.ActPoint = item.actPoint;
        info.battleBaseAttr.Affinity = item.affinity;
        info.battleBaseAttr.OnlineTime = PetManager.Instance.GetExistTime(item);
        info.ownedListIdx = index;
        // 0 when there is no own role at this moment.
        info.finalOwnerId = EntityWorld.Instance.EntSelf?.ID ?? 0;
        info.isFighting = false;
        info.isBorning = true;
        // Added to the record's own list, so the pet manager's result isn't kept here.
        info.skills.AddRange(PetManager.Instance.GetSkillInfo(item));
        return info;
    }
}
