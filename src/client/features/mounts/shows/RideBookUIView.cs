using GameData;

namespace Game;

/// <summary>All mounts that there are, and how one gets them.</summary>
public class RideBookUIView : UIBase<RideBookUIView>
{
    private ChoiceList<RideItem, ZuoQiDengJie> books;
    private int mSelectedId;

    protected override void InitUI()
    {
        base.InitUI();
        books = new(FindComponent<ListPool>("BagItems"), static (cell, kind) => cell.SetItem(kind), ShowInfo);
    }

    protected override void UpdateDataUI()
    {
        var kinds = RideManager.Instance.GetBooks();
        books.Show(kinds, Math.Max(0, kinds.FindIndex(row => row.id == mSelectedId)));
    }

    private void ShowInfo(ZuoQiDengJie kind)
    {
        mSelectedId = kind.id;
        FindComponent<PetTaskResultModel>("Stage").SetModel(kind.model);
        ResourceManager.SetSprite(FindComponent<Image>("RideRarityIcon"), GameDataUtils.GetIcon(kind.iconWord));
        SetText("RideName", RideManager.GetNameWithColor(kind));
        SetText("BattlePower", RideManager.GetFighting(kind, 1, 0, 0).ToString());
        SetText("WayTip", Words.Of(kind.wordway));
    }
}
