/*
 * Builds a second fighter out of the player's own entity, under an ID of its own. The flag
 * isCopyNow picks the source of the numbers: the present battle attributes with the present Hp, Vp
 * and action points, or the town's attributes with full Hp and Vp and the points of a fresh start.
 * The skills are added last, by the same method that serves the player's own record.
 */
using Package;

namespace Game;

/// <summary>The record of a twin of the player: another fighter with the player's skills, pets of its own and no look.</summary>
internal static class LocalDimensionPlayerInfoCreator
{
    private const int PlayerCamp = 1;
    private const int OtherCamp = 2;

    /// <param name="isCopyNow">as the player is now, hurt and strengthened, instead of as in town</param>
    public static MapObjInfo CreateSelfCopyMapObjInfo(
        EntitySelf self, int poolID, int sceneID, int pointGroupID, int instanceActionPoint, bool isSameCamp, bool isCopyNow, List<PetInfo> pets)
    {
        var position = LocalDimensionInfoCreator.GetScenePoint(sceneID, pointGroupID);
        // A twin of the other side gets the opposite camp: 2 if the player is in 1, otherwise 1.
        var info = new MapObjInfo
        {
            objType = MapObjectType.ENUM.Role,
            id = poolID,
            ownerId = self.OwnerID,
            typeId = self.TypeID,
            modelId = self.ModelID,
            name = self.Name,
            rankValue = self.TypeRank,
            pos = position,
            vector = LocalDimensionInfoCreator.FaceLookPoint(sceneID, position),
            battleInfo = CreateBattleInfo(self, isSameCamp ? self.Camp : self.Camp == PlayerCamp ? OtherCamp : PlayerCamp, isCopyNow),
        };
        // Only a copy of the present state has got its action points by now; a fresh one starts
        // with this sum.
        if (!isCopyNow)
        {
            info.battleInfo.battleBaseAttr.ActPoint = SkillDataManager.Instance.GetSkillProInitActPoint() + instanceActionPoint + self.TotalBeginActPoint;
        }
        LocalDimensionSelfInfoCreator.AddSkills(info.battleInfo, pets, [], null);
        return info;
    }

    private static BattleBaseInfo CreateBattleInfo(EntitySelf self, int camp, bool isCopyNow)
    {
        var attrs = AttrRecords.ToPublicBaseInfo(isCopyNow ? self.BattleBaseAttrs : self.CityBaseAttrs);
        var info = LocalDimensionInfoCreator.CreateBattleInfo(MapObjectType.ENUM.Pet, camp, attrs);
        info.battleBaseAttr.ActPointLmt = (int)GlobalNumbers.Get("actionpoint_limit_i");
        // Replaces the full Hp and Vp that were just derived from the attributes.
        if (isCopyNow)
        {
            (info.battleBaseAttr.ActPoint, info.battleBaseAttr.Hp, info.battleBaseAttr.Vp) = (self.ActPoint, self.Hp, self.Vp);
        }
        return info;
    }
}
