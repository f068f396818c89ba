using GameData;
using Package;

namespace Game;

/// <summary>Another player, as the server has described him.</summary>
public partial class RoleShowUIViewModel : ViewModelBase
{
    public static RoleShowUIViewModel? Instance { get => field ? field : null; private set; }

    /// <summary>Null before the first.</summary>
    public FindBuddyRes? Shown { get; private set; }

    public string TextName { get; set => Set(ref field, value); } = "";

    public string TextLv { get; set => Set(ref field, value); } = "";

    public string TextPower { get; set => Set(ref field, value); } = "";

    public int m_profession { get; set; }

    public int level { get; set; }

    public List<BuddyPetFormation> BuddyPetFormations { get; set; } = [];

    /// <summary>How he looks; null for somebody whose equipment isn't known.</summary>
    public ExteriorArithmeticUnit? ExteriorUnit { get; set; }

    public void Show(FindBuddyRes down)
    {
        Shown = down;
        TextName = down.info.name;
        TextLv = $"Lv.{down.info.lv}";
        TextPower = down.info.fighting.ToString();
        (m_profession, level, BuddyPetFormations) = (down.info.career, down.info.lv, down.petFormation);
        SetEquipItems(down.equipInfos);
        ShowRoleModel(m_profession, down.equipInfos, down.fashionList, down.wearWing, down.modelId, down.magicList);
    }

    /// <summary>The pieces around him.</summary>
    public void SetEquipItems(List<WearEquipInfo> equipInfos) => RoleShowUIView.Instance?.ShowPieces(equipInfos);

    public void ShowRoleModel(
        int profession, List<WearEquipInfo> equipInfos, List<string> fashionInfos, WearWingInfo? wearWingInfo, int serverModelID, List<magicBrief> lstMagicBrief)
    {
        ExteriorUnit = GameTables.Instance.Row<RoleCreate>(profession) is null ? null : ExteriorArithmeticUnit.Of(
            profession, equipInfos, fashionInfos, wearWingInfo, serverModelID,
            lstMagicBrief.Select(static magic => (magic.magicType, magic.magicId, magic.magicLv)));
        ResetRoleModel();
    }

    public void ResetRoleModel() => RoleShowUIView.Instance?.ShowModel(ExteriorUnit);

    /// <summary>The pets of one of his formations, which he may not have.</summary>
    public List<PetInfo> GetPets(int index) => BuddyPetFormations.ElementAtOrDefault(index)?.petInfo ?? [];

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }
}
