using GameData;
using Package;

namespace Game;

/// <summary>Chooses what to wear on one part: what is worn on the left, what could be in the middle, the chosen piece on the right.</summary>
public class EquipDetailedPopUI : UIBase<EquipDetailedPopUI>
{
    private const int TipDepth = 3000;

    private ListPool cells;
    private List<EquipSimpleInfo> pieces = [];

    public int CurrentSelectID { get; private set; }

    /// <summary>Opens it for a part.</summary>
    /// <param name="isShowStrength">with a way to strengthen what is worn</param>
    public static void Open(EquipLibType.ELT part, bool isShowStrength)
    {
        if (OpenView() is { } view)
        {
            view.SetSelectEquipTip(part, isShowStrength);
        }
    }

    public void SetSelectEquipTip(EquipLibType.ELT part, bool isShowStrength)
    {
        SetHasEquipedTip(part, isShowStrength);
        UpdateGoods(part);
    }

    public void SetHasEquipedTip(EquipLibType.ELT part, bool isShowStrength)
    {
        var worn = EquipGlobal.GetWearingEquipSimpleInfoByPos(part);
        EquipItemTipUI.In(FindTransform("LeftTip")).RefreshUI(worn?.equipId ?? 0, true, worn is null, isShowStrength, TipDepth);
    }

    /// <summary>The strongest first.</summary>
    public void UpdateGoods(EquipLibType.ELT part)
    {
        FindTransform("HaveEquips").SceneObject.SetActive(true);
        var lib = EquipmentManager.Instance.GetLib(part);
        pieces =
        [
            .. (lib?.equips ?? [])
                .Where(piece => piece.equipId != lib!.wearingId
                    && GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is { } row && EquipmentManager.CanWear(row))
                .OrderByDescending(piece => EquipmentManager.Instance.GetEquipFightingByEquipID(piece.equipId)),
        ];
        CurrentSelectID = 0;
        cells.Create(pieces.Count, Fill);
        FindComponent<ScrollRectCustom>("ListViewEquipLib").Move2First(true);
        SelectCenterEquipTip(pieces.FirstOrDefault()?.equipId ?? 0, pieces.Count == 0);
    }

    /// <summary>A piece that has just been made, beside what is worn in its place.</summary>
    public void SetBuildSuccess(long equipId)
    {
        if (GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(BackpackManager.Instance.OnGetGoodItemId(equipId)) is { } row)
        {
            SetHasEquipedTip((EquipLibType.ELT)row.position, false);
            SelectCenterEquipTip(equipId, false);
            FindTransform("HaveEquips").SceneObject.SetActive(false);
        }
    }

    public void SelectCenterEquipTip(long equipId, bool noEquip) =>
        EquipItemTipUI.In(FindTransform("RightTip")).RefreshUI(equipId, false, noEquip, false, TipDepth);

    protected override void InitUI()
    {
        base.InitUI();
        cells = FindComponent<ListPool>("Contair");
    }

    protected override void AddListeners()
    {
        Listen(EventNames.EquipEquipmentSucess, EquipEquipmentSucess);
        Listen<bool>(EventNames.OnGetEquipAdvancedRes, OnGetEquipAdvancedRes);
    }

    /// <summary>A link may have told which part it is about.</summary>
    protected override void UpdateDataUI()
    {
        if (UIBaseHelp.GetCustomData(prefabName) is EquipLibType.ELT part)
        {
            SetSelectEquipTip(part, false);
        }
    }

    private void Fill(int index)
    {
        var cell = cells.GetItemComponent<PetID>(index)!;
        cell.SetEquipItemData(pieces[index].cfgId, pieces[index].equipId, PetID.SelectImgType.HighLight);
        cell.Selected = index == CurrentSelectID;
        cell.GetComponent<ButtonCustom>()!.onClickCustom = _ => Select(index);
    }

    private void Select(int index)
    {
        cells.GetItemComponent<PetID>(CurrentSelectID)!.Selected = false;
        CurrentSelectID = index;
        cells.GetItemComponent<PetID>(index)!.Selected = true;
        SelectCenterEquipTip(pieces[index].equipId, false);
    }

    private void EquipEquipmentSucess() => Show(false);

    private void OnGetEquipAdvancedRes(bool haveChange) => Show(false);
}
