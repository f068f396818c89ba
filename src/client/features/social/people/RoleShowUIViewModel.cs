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

    /// <summary>How he looks; null for somebody whose equipment isn't known.</summary>
    public ExteriorArithmeticUnit? ExteriorUnit { get; private set; }

    public void Show(FindBuddyRes down)
    {
        Shown = down;
        TextName = down.info.name;
        TextLv = $"Lv.{down.info.lv}";
        TextPower = down.info.fighting.ToString();
        ExteriorUnit = GameTables.Instance.Row<RoleCreate>(down.info.career) is null ? null : ExteriorArithmeticUnit.Of(
            down.info.career, down.equipInfos, down.fashionList, down.wearWing, down.modelId,
            down.magicList.Select(static magic => (magic.magicType, magic.magicId, magic.magicLv)));
    }

    /// <summary>The pets of one of his formations, which he may not have.</summary>
    public List<PetInfo> GetPets(int index) => Shown?.petFormation.ElementAtOrDefault(index)?.petInfo ?? [];

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }
}
