using GameData;

namespace Game;

/// <summary>The books that no mount has learned: the chosen one can be studied further, and taught to the mount of the window.</summary>
public class RideSkillLearnUIView : UIBase<RideSkillLearnUIView>
{
    private const int NeedText = 1009915;

    private ChoiceList<RideItem, Goods> books;
    private int place;

    /// <param name="place">of the mount's skills, which the book is for</param>
    public static void Open(int place)
    {
        if (UIManagerControl.Instance.OpenUI("RideSkillLearnUI") is RideSkillLearnUIView view)
        {
            view.place = place;
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        books = new(FindComponent<ListPool>("SkillList"), static (cell, book) => cell.SetItem(book.GetItemId(), "Lv." + RideManager.Instance.GetMountSkillLevel(book.GetLongId())), ShowInfo);
        On("BtnLevel", () => RideManager.Instance.SendLevelUpSkill(books.Chosen?.GetLongId() ?? 0));
        On("BtnLearn", () => RideManager.Instance.SendLoadSkill(RideManager.Instance.GetMountIdByCfgId(RideUIViewModel.RideCfgID), books.Chosen?.GetLongId() ?? 0, place, true));
    }

    protected override void AddListeners() => Listen(RideManagerEventNames.SkillLevelUp, UpdateDataUI);

    /// <summary>The chosen one stays chosen when it has got a level.</summary>
    protected override void UpdateDataUI()
    {
        var chosen = books.Chosen?.GetLongId();
        var all = RideManager.Instance.GetNoLearnSkills();
        books.Show(all, Math.Max(0, all.FindIndex(book => book.GetLongId() == chosen)));
        FindComponent<ItemCell>("SkillItem").Show(RideManager.Instance.SkillItemId);
        SetText("SkillItemNum", BackpackManager.Instance.OnGetGoodCount(RideManager.Instance.SkillItemId).ToString());
        ShowPart("Detail", all.Count > 0);
        ShowPart("NoBooks", all.Count == 0);
    }

    private void ShowInfo(Goods book)
    {
        var skill = RideManager.Instance.GetMountSkill(book.GetLongId());
        var need = skill == null ? 0 : RideManager.GetSkillLvNum(skill.quality, skill.lv);
        SetText("SkillName", skill == null ? "" : RideManager.GetSkillName(skill));
        SetText("SkillDesc", Words.Of(GameTables.Instance.Row<Items>(book.GetItemId())?.describeId1 ?? 0));
        SetText("SkillLevelNeedNum", need < 1 ? "" : Words.Of(NeedText, need));
        Enable("BtnLevel", need > 0);
    }
}
