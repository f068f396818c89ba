/*
 * Builds the player's map record for an instance, replacing type, model, decorations, pets and
 * skills with those of a trial hero where they are given. The battle part starts from the town's
 * attributes, gets its action points, and is then filled by AddSkills. That method is shared with
 * the player's twin and writes into the record it is handed, so the record has to exist first.
 */
using GameData;
using Package;
using Records;

namespace Game;

/// <summary>The record of the player for an instance, as the own role or as a hero to try.</summary>
internal static class LocalDimensionSelfInfoCreator
{
    private const int PlayerCamp = 1;

    public static MapObjInfo CreateSelfMapObjInfo(
        EntitySelf self,
        FuBenJiChuPeiZhi instanceData,
        int trailType,
        int trailModel,
        MapObjDecorations? trialDecorations,
        List<PetInfo>? trialPetInfos,
        List<BattleSkillInfo>? trialSkillInfos)
    {
        var position = LocalDimensionInfoCreator.GetScenePoint(instanceData.scene, instanceData.pointId);
        // A type or model of 0 and null decorations or pets mean the player's own. The decorations
        // are cloned, so that the record doesn't hold the role's own object.
        return new MapObjInfo
        {
            objType = MapObjectType.ENUM.Role,
            id = self.ID,
            ownerId = self.OwnerID,
            typeId = trailType != 0 ? trailType : self.TypeID,
            modelId = trailModel != 0 ? trailModel : self.ModelID,
            name = self.Name,
            rankValue = self.TypeRank,
            titleId = self.TitleID,
            pos = position,
            vector = LocalDimensionInfoCreator.FaceLookPoint(instanceData.scene, position),
            decorations = RecordCodec.Clone(trialDecorations ?? self.Decorations),
            battleInfo = CreateSelfBattleBaseInfo(self, instanceData, trialPetInfos ?? PetManager.Instance.GetPetBattleInfo((InstanceType)instanceData.type), trialSkillInfos),
        };
    }

    /// <summary>The skills that call the pets come first, those of the instance follow, the player's own come last.</summary>
    public static void AddSkills(BattleBaseInfo info, List<PetInfo> pets, List<int> beginSkills, List<BattleSkillInfo>? trialSkillInfos)
    {
        // A pet without a row in the table is left out entirely and takes no place among the owned
        // ones.
        foreach (var pet in pets.Where(pet => DataReader<Pet>.Contains(pet.petId)))
        {
            // The count before adding is the pet's index, from 0. A pet without such a skill still
            // uses up its index: if the second of three has none, the third is nevertheless given
            // 2.
            if (PetManager.Instance.GetSummonSkillInfo(pet, info.ownedIds.Count) is { } skill)
            {
                info.skills.Add(skill);
            }
            info.ownedIds.Add(pet.id);
        }
        info.skills.AddRange(beginSkills.Select(skillID => new BattleSkillInfo { skillId = skillID }));
        // Comes last because it gets the list with the pets' and the instance's skills already in
        // it. Null trial skills are passed on as they are.
        SkillDataManager.Instance.ConstructBattleSkillInfo(info.skills, trialSkillInfos, info.skillExs);
    }

    private static BattleBaseInfo CreateSelfBattleBaseInfo(
        EntitySelf self, FuBenJiChuPeiZhi instanceData, List<PetInfo> pets, List<BattleSkillInfo>? trialSkillInfos)
    {
        var info = LocalDimensionInfoCreator.CreateBattleInfo(MapObjectType.ENUM.Role, PlayerCamp, AttrRecords.ToPublicBaseInfo(self.CityBaseAttrs));
        var points = instanceData.actionPoint + SkillDataManager.Instance.GetSkillProInitActPoint() + self.TotalBeginActPoint;
        info.battleBaseAttr.ActPointLmt = (int)GlobalNumbers.Get("actionpoint_limit_i");
        // The start never exceeds the limit: with a limit of 100, a sum of 120 gives 100 and a sum
        // of 80 stays 80.
        info.battleBaseAttr.ActPoint = Math.Min(points, info.battleBaseAttr.ActPointLmt);
        AddSkills(info, pets, instanceData.beginSkill, trialSkillInfos);
        return info;
    }
}
