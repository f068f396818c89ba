/*
 * Finds name and icon for the lines of the statistics, fighters through GetName and skills through
 * GetSkill and GetSkillName. Monsters and pets are named from the data tables, roles by the name
 * in their record; a monster or pet without a table row gets an empty name and icon 0. Owners are
 * sought in dicSoldierSettleInfo, so all fighters must be entered there before the first GetName.
 */
using GameData;
using Package;
using SoldierSettleInfo = Package.ChallengeResult.SoldierSettleInfo;

namespace Game;

/// <summary>What the lines are called, and their icons.</summary>
public partial class BattleDmgCollectManager
{
    private const int SkillText = 50006;
    private const int OwnersText = 505063;
    private const int skillIconNormalId = 3619;

    /// <summary>Monsters and pets of players are called by their owners, too.</summary>
    public (string Name, int Icon) GetName(SoldierSettleInfo ssi) => ssi.wrapType switch
    {
        MapObjectType.ENUM.Monster when DataReader<Monster>.Get(ssi.soldierTypeId) is { } row => (NameWithOwner(ssi, row.name), IconOf(row.model)),
        MapObjectType.ENUM.Pet when DataReader<Pet>.Get(ssi.soldierTypeId) is { } row =>
            (NameWithOwner(ssi, row.name), IconOf(PetManagerBase.GetPlayerPetModel(row, 0, 0))),
        MapObjectType.ENUM.Role => (ssi.soldierName, IconOf(DataReader<RoleCreate>.Get(ssi.soldierTypeId)?.modle ?? 0)),
        _ => ("", 0),
    };

    private string NameWithOwner(SoldierSettleInfo ssi, int name)
    {
        var words = Words.Of(name);
        // An owner who isn't among the fighters, or has an empty name, leaves the bare name.
        return dicSoldierSettleInfo.GetValueOrDefault(ssi.ownerId) is { soldierName: { Length: > 0 } owner }
            ? owner + Words.Of(OwnersText) + words
            : words;
    }

    /// <summary>
    /// 0 stands for no model and skips the table; a model without a row gives icon 0 as well.
    /// </summary>
    private static int IconOf(int model) => model == 0 ? 0 : DataReader<AvatarModel>.Get(model)?.icon ?? 0;

    /// <summary>All that a role does while it is fused counts as the skill of its pet.</summary>
    private static int GetSkill(BattleDmgTreatRcd record) =>
        record.fitPetTypeId != 0 && DataReader<Pet>.Get(record.fitPetTypeId) is { } pet ? pet.fuseNeedSkill : record.skillId;

    private static (string Name, int Icon) GetSkillName(int id)
    {
        var row = DataReader<Skill>.Get(id);
        var name = row is { name: > 0 } ? Words.Of(row.name) : "";
        // Name and icon fall back separately: skill 77 without a row, or without words for its
        // name, is called by text 50006 followed by "77", and a missing icon becomes 3619.
        return (name.Length > 0 ? name : Words.Of(SkillText) + id, row is { icon: > 0 } ? row.icon : skillIconNormalId);
    }
}
