using Package;

namespace Game;

/// <summary>The six classic parts with what the role wears there, and behind the other tab its numbers.</summary>
public class EquipPartUI : UIBase<EquipPartUI>
{
    private const int SetFX = 104;

    private static readonly (string Button, EquipLibType.ELT Part)[] Parts =
    [
        ("BtnWeapon", EquipLibType.ELT.Weapon), ("BtnNecklace", EquipLibType.ELT.Necklace), ("BtnTrousers", EquipLibType.ELT.Pant),
        ("BtnCloth", EquipLibType.ELT.Shirt), ("BtnShoe", EquipLibType.ELT.Shoe), ("BtnWaistPendant", EquipLibType.ELT.Waist),
    ];

    private readonly int[] setFx = new int[Parts.Length];
    private TabRow tabs;

    protected override void InitUI()
    {
        base.InitUI();
        foreach (var (button, part) in Parts)
        {
            FindComponent<EquipPartButton>(button).Bind(part, static chosen => EquipDetailedPopUI.Open(chosen, false));
        }
        tabs = new TabRow([FindComponent<TabItemBase>("ButtonEquip"), FindComponent<TabItemBase>("ButtonProperty")], ChangeEquipOrProperty);
    }

    protected override void AddListeners() => Listen(EventNames.EquipEquipmentSucess, RefreshUI);

    protected override void UpdateDataUI()
    {
        RefreshUI();
        tabs.Choose(0);
    }

    private void ChangeEquipOrProperty(int tab)
    {
        ShowPart("EquipPanel", tab == 0);
        if (tab == 0)
        {
            ClosePage();
        }
        else
        {
            OpenPage("ActorPropertyUI", "ActorPropertyPanel");
        }
    }

    private void RefreshUI()
    {
        for (var i = 0; i < Parts.Length; i++)
        {
            SetBtn(i);
        }
    }

    /// <summary>What belongs to a set shines.</summary>
    private void SetBtn(int index)
    {
        var (button, part) = Parts[index];
        var worn = FindComponent<EquipPartButton>(button);
        worn.Refresh();
        var row = EquipGlobal.GetEquipCfgDataByPos(part);
        SetText(button + "Name", row is null ? "" : GameDataUtils.GetItemName(row.id));
        SetText(button + "LV", row is null ? "" : $"Lv.{row.level}");
        if (row is { firstGroupId: > 0 })
        {
            setFx[index] = FXSpineManager.Instance.ReplaySpine(setFx[index], SetFX, worn.cell.icon.Transform, prefabName, uiDepth + 1);
        }
        else
        {
            FXSpineManager.Instance.DeleteSpine(setFx[index], true);
        }
    }
}
