using GameData;
using Package;

namespace Game;

/// <summary>A piece of equipment beside the one that the player wears in its place.</summary>
public class EquipCompareTipUI : UIBase<EquipCompareTipUI>
{
    private EquipItemTipUI worn;
    private EquipItemTipUI shown;

    /// <summary>What somebody else wears.</summary>
    public void RefreshUI(WearEquipInfo? info, int depth)
    {
        if (info is not null)
        {
            shown.RefreshUIByWearingInfo(info, depth);
            ShowWorn(info.id, 0, depth);
        }
    }

    /// <param name="equipId">one piece of the player's; 0 for any of the kind</param>
    public void RefreshUI(int cfgId, long equipId, int depth)
    {
        if (EquipGlobal.GetEquipSimpleInfoByEquipID(equipId) is null)
        {
            equipId = 0;
            shown.RefreshUIByItemID(cfgId, depth);
        }
        else
        {
            shown.RefreshUIByEquipID(equipId, depth);
        }
        ShowWorn(cfgId, equipId, depth);
    }

    public void RefreshUI(int cfgId, int depth) => RefreshUI(cfgId, BackpackManager.Instance.OnGetGoodLongId(cfgId), depth);

    protected override void InitUI()
    {
        base.InitUI();
        worn = EquipItemTipUI.In(FindTransform("leftTip"));
        shown = EquipItemTipUI.In(FindTransform("rightTip"));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    /// <summary>What is worn itself needs no comparison.</summary>
    private void ShowWorn(int cfgId, long equipId, int depth)
    {
        var piece = EquipGlobal.GetWearingEquipSimpleInfoByPos((EquipLibType.ELT)(GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(cfgId)?.position ?? 0));
        var isOther = piece is not null && piece.equipId != equipId;
        worn.Transform.Parent!.SceneObject.SetActive(isOther);
        if (isOther)
        {
            worn.RefreshUIByEquipID(piece!.equipId, depth);
        }
    }
}
