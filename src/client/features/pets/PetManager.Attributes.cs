using GameData;
using Package;

namespace Game;

/// <summary>What the pets give their owner, and what the server says of their own attributes.</summary>
public partial class PetManager
{
    // Kinds of talents.
    public const int ID2SupportSkillCDMinus = 6;
    public const int ID2FuseTimePlus = 7;
    public const int ID2BeginActPoint = 8;

    private static readonly AttrType[] Shown = [AttrType.Atk, AttrType.Defence, AttrType.HpLmt];

    public void UpdatePetAttr(PetInfo petInfo, int attrType, long attrValue) => AttrRecords.Set(petInfo.publicBaseInfo, (AttrType)attrType, attrValue);

    /// <summary>Seconds more as a pet, and points that a fight begins with.</summary>
    public void RefreshTalents()
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            self.TotalFuseTimePlus = SumTalents(ID2FuseTimePlus);
            self.TotalBeginActPoint = SumTalents(ID2BeginActPoint);
        }
    }

    /// <summary>What a pet gives its owner. One that the player doesn't have is new.</summary>
    /// <param name="nextstar">with one star more</param>
    public int GetAtt(AttrType attId, Pet dataPet, PetInfo? petInfo, bool nextstar = false) =>
        Give(dataPet, (petInfo?.star ?? PET_INIT_STAR) + (nextstar ? 1 : 0), petInfo?.lv ?? PET_INIT_LEVEL, attId);

    public int GetATK(Pet dataPet, PetInfo? petInfo, bool nextstar = false) => GetAtt(AttrType.Atk, dataPet, petInfo, nextstar);

    public int GetDefence(Pet dataPet, PetInfo? petInfo, bool nextstar = false) => GetAtt(AttrType.Defence, dataPet, petInfo, nextstar);

    public int GetHP(Pet dataPet, PetInfo? petInfo, bool nextstar = false) => GetAtt(AttrType.HpLmt, dataPet, petInfo, nextstar);

    /// <summary>Attack, defence and health that the pets of a formation give together.</summary>
    public void GetFormationAddAttrValue(int formation, out int value1, out int value2, out int value3)
    {
        var members = GetMembers(formation).Select(GetPetInfo).OfType<PetInfo>().ToList();
        (value1, value2, value3) = (Sum(AttrType.Atk), Sum(AttrType.Defence), Sum(AttrType.HpLmt));

        int Sum(AttrType type) => members.Sum(pet => RowOf(pet) is { } row ? GetAtt(type, row, pet) : 0);
    }

    /// <summary>The power that the pets of the next fight give their owner.</summary>
    public long GetFormationAddFighting()
    {
        GetFormationAddAttrValue(CurrentFormationID, out var attack, out var defence, out var health);
        return EquipGlobal.CalculateFightingByIDAndValue([.. Shown.Select(static type => (int)type)], [attack, defence, health]);
    }

    public int GetFormationPetLevel() => GetCurrentPetFormation().Sum(pet => GetPetInfo(pet)?.lv ?? 0);

    public long GetAllHadPetFighting() => MaplistPet.Values.Sum(static pet => pet.publicBaseInfo.simpleInfo.Fighting);

    private static int Give(Pet row, int star, int level, AttrType type) =>
        (int)AttrUtility.GetAttValue(PetGrowth.AtStar(row.attributeAddToPlayerID, star), (int)type)
        + (int)AttrUtility.GetAttValue(PetGrowth.AtStar(row.attributeAddToPlayerGrowID, star), (int)type) * level;

    private List<UpgradeUnitData> CreateChangeAttrsOfNew(PetInfo petOld, PetInfo petNew) => RowOf(petNew) is not { } row ? [] :
    [
        .. Shown.Select(type => new UpgradeUnitData(AttrUtility.GetAttrName(type), GetAtt(type, row, petOld).ToString(), GetAtt(type, row, petNew).ToString())),
    ];

    private int SumTalents(int effect) => MaplistPet.Values
        .SelectMany(static pet => pet.talentIds)
        .Select(static id => DataReader<ChongWuTianFu>.Get(id))
        .Sum(row => row?.effect == effect ? row.parameter.FirstOrDefault() : 0);

    private void UpdateAttr(short state, RoleAttrChangedNty? down)
    {
        if (state != Status.SUCCESS || down is not { type: MapObjectType.ENUM.Pet } || !MaplistPet.TryGetValue(down.id, out var pet))
        {
            return;
        }
        down.attrs.ForEach(attr => UpdatePetAttr(pet, attr.attrType, attr.attrValue));
        RefreshTalents();
    }
}
