using Package;

namespace Game;

/// <summary>The role among six of its parts. A press chooses one.</summary>
public class ActorLeftUI : UIBase<ActorLeftUI>
{
    private const int FirstStage = 10101;

    private static readonly (string Button, EquipLibType.ELT Part)[] Parts =
    [
        ("BtnWeapon", EquipLibType.ELT.Weapon), ("BtnCloth", EquipLibType.ELT.Shirt), ("BtnTrousers", EquipLibType.ELT.Pant),
        ("BtnShoe", EquipLibType.ELT.Shoe), ("BtnWaistPendant", EquipLibType.ELT.Waist), ("BtnNecklace", EquipLibType.ELT.Necklace),
    ];

    protected override void InitUI()
    {
        base.InitUI();
        foreach (var (button, part) in Parts)
        {
            FindComponent<EquipPartButton>(button).Bind(part, SetOnSelectUI);
        }
        On("BtnBackpack", static () => InstanceManagerUI.OpenInstanceUI(FirstStage));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.EquipEquipmentSucess, RefreshUI);
        Listen(EventNames.OnGetRoleAttrChangedNty, RefreshUI);
    }

    protected override void UpdateDataUI()
    {
        RefreshUI();
        SetOnSelectUI(EquipLibType.ELT.Weapon);
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            FindComponent<DressedModel>("ImageActor").Show(self.ExteriorUnit);
        }
    }

    private void RefreshUI()
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        SetText("TextLV", self.Lv.ToString());
        SetText("TextName", self.Name);
        SetText("TextPower", self.Fighting.ToString());
        foreach (var (button, part) in Parts)
        {
            FindComponent<EquipPartButton>(button).Show(part);
        }
    }

    private void SetOnSelectUI(EquipLibType.ELT chosen)
    {
        foreach (var (button, part) in Parts)
        {
            ShowPart(button + "Select", part == chosen);
        }
    }
}
