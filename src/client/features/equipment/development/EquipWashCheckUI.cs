namespace Game;

/// <summary>What a wash can bring to a piece.</summary>
public class EquipWashCheckUI : UIBase<EquipWashCheckUI>
{
    private ListPool brilliantAttrListPool;

    public void RefreshUI(int cfgId)
    {
        var attributes = EquipGlobal.GetExcellentCheckList(cfgId);
        brilliantAttrListPool.Create(attributes.Count, index => brilliantAttrListPool.GetItemComponent<BrilliantAttrCheckItem>(index).RefreshUI(cfgId, attributes[index]));
    }

    protected override void InitUI()
    {
        base.InitUI();
        brilliantAttrListPool = FindComponent<ListPool>("BrilliantAttrGrid");
        On("BtnConfirm", Close);
    }
}

/// <summary>An attribute, and how much of it there can be.</summary>
public class BrilliantAttrCheckItem : BaseUIBehaviour
{
    public void RefreshUI(int cfgId, int attrId)
    {
        SetText("AttrText", AttrUtility.GetAttrName(attrId));
        SetText("AttrRangeText", EquipGlobal.GetExcellentRangeText(cfgId, attrId));
    }
}
