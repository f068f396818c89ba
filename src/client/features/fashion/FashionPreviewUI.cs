namespace Game;

/// <summary>One piece of fashion, or another thing, as it will look.</summary>
public class FashionPreviewUI : UIBase<FashionPreviewUI>
{
    private FashionPreviewCell Cell => FindComponent<FashionPreviewCell>("Cell");

    public static FashionPreviewUI? Open(Transform root)
    {
        var view = UIManagerControl.Instance.OpenUI("FashionPreviewUI", root) as FashionPreviewUI;
        view?.SetAsLastSibling();
        return view;
    }

    public void SetPreview(List<string> all, string id, FashionPreviewCellType type) => Cell.SetData(all, id, type);

    public void SetItemModelPreview(ItemTipUIViewModel.PreviewData item) => Cell.SetData(item);

    protected override void InitUI()
    {
        base.InitUI();
        Cell.BindUI = this;
    }
}
