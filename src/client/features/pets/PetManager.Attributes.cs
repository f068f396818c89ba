using GameData;
using Package;

namespace Game;

/// <summary>What the server says of the pets' attributes, and what their talents give the player for good.</summary>
public partial class PetManager
{
    // Kinds of talents.
    public const int ID2FuseTimePlus = 7;
    public const int ID2BeginActPoint = 8;

    public void UpdatePetAttr(PetInfo petInfo, int attrType, long attrValue) => AttrRecords.Set(petInfo.publicBaseInfo, (GameData.AttrType)attrType, attrValue);

    /// <summary>Seconds more as a pet, and points that a fight begins with.</summary>
    public void RefreshTalents()
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            self.TotalFuseTimePlus = SumTalents(ID2FuseTimePlus);
            self.TotalBeginActPoint = SumTalents(ID2BeginActPoint);
        }
    }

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
