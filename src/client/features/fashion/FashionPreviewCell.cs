using GameData;

namespace Game;

/// <summary>What the player is offered below the picture.</summary>
public enum FashionPreviewCellType
{
    None = 0,
    Dress = 1,
    Undress = 2,
    Renewal = 3,
    Buy = 4,
    Wardrobe = 5,
}

/// <summary>The player's role in certain clothes, what one of them is and gives, and the button that fits.</summary>
public class FashionPreviewCell : BaseUIBehaviour
{
    private const int ForAWhile = 1;

    /// <summary>Degrees; wings are on the back.</summary>
    private const float FromAhead = 20;
    private const float FromBehind = 205;

    private string fashionDataID = "";

    /// <summary>Closes when a button has been pressed.</summary>
    public UIBase? BindUI { get; set; }

    /// <param name="all">what the role wears</param>
    /// <param name="id">the piece that is told of, or nothing</param>
    public void SetData(List<string> all, string id, FashionPreviewCellType type)
    {
        ShowLook(all, id);
        SetDetailData(id, type);
        ShowPart("FashionPreviewCellDressBtn", type == FashionPreviewCellType.Dress);
        ShowPart("FashionPreviewCellUndressBtn", type == FashionPreviewCellType.Undress);
        ShowPart("FashionPreviewCellRenewalBtn", type == FashionPreviewCellType.Renewal);
        ShowPart("FashionPreviewCellBuyBtn", type == FashionPreviewCellType.Buy);
    }

    /// <summary>A thing that is no fashion.</summary>
    public void SetData(ItemTipUIViewModel.PreviewData item)
    {
        SetData([], "", FashionPreviewCellType.None);
        var picture = FindComponent<DressedModel>("FashionPreviewCellModelProjection");
        if (item.displayType != ItemTipUIViewModel.DisplayType.Wing)
        {
            picture.Show(item.modelId);
        }
        else if (EntityWorld.Instance.EntSelf is { } self)
        {
            picture.Show(self.ExteriorUnit.WithWing(item.modelId));
        }
        SetText("FashionPreviewCellTitleName", item.title);
    }

    public void SetDetailData(string id, FashionPreviewCellType type)
    {
        fashionDataID = id;
        var row = GameTables.Instance.Row<ShiZhuangXiTong>(id);
        var item = GameTables.Instance.Row<Items>(row?.itemsID ?? 0);
        var gains = type == FashionPreviewCellType.Wardrobe ? [] : AttrUtility.GetAllStandardAddDesc(row?.gainProperty ?? 0);
        SetText("FashionPreviewCellTitleName", (row?.title > 0 ? Words.Of(row.title) + "\n" : "") + GameDataUtils.GetItemName(item));
        ShowPart("FashionPreviewCellTitleLimitMark", row?.quality == ForAWhile);
        SetText("FashionPreviewCellConditionText", item?.describeId2 > 0 ? Words.Of(item.describeId2) : "");
        SetText("FashionPreviewCellAttrText", string.Join("  ", gains));
    }

    protected override void InitUI()
    {
        On("FashionPreviewCellDressBtn", () => Act(FashionManager.Instance.Dress));
        On("FashionPreviewCellUndressBtn", () => Act(FashionManager.Instance.Undress));
        On("FashionPreviewCellRenewalBtn", () => Act(FashionManager.Instance.OpenBuyFashionUI));
        On("FashionPreviewCellBuyBtn", () => Act(FashionManager.Instance.OpenBuyFashionUI));
    }

    /// <summary>What was made for another career is shown without a weapon.</summary>
    private void ShowLook(List<string> all, string id)
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            var row = GameTables.Instance.Row<ShiZhuangXiTong>(id);
            var isWing = row?.kind == (int)FashionDataSelete.Wing;
            var look = self.ExteriorUnit.Copy();
            look.WrapSetData(() =>
            {
                look.FashionIDs = all;
                look.IsHideWing &= !isWing;
                look.EquipIDs = row is { career: > 0 } && row.career != self.TypeID ? [] : look.EquipIDs;
            });
            var picture = FindComponent<DressedModel>("FashionPreviewCellModelProjection");
            picture.turn = isWing ? FromBehind : FromAhead;
            picture.Show(look);
        }
    }

    private void Act(Action<string> action)
    {
        BindUI?.Close();
        action(fashionDataID);
    }
}
