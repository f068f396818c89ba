/*
 * Shows items with their counts in a grid of reused cells, under a title and above an optional
 * action. The static opener fills the window for plain display; SetRewardItem can also be called
 * directly with an action. It stores the action and two flags that the button and mask handlers
 * read later, so each call replaces the behaviour set by the one before.
 */
using Package;

namespace Game;

/// <summary>The window in which every feature shows items that the player has received or can receive.</summary>
public class RewardUI : UIBase
{
    private const float MaskOpacity = 0.8f;

    private readonly List<RewardItem> cells = [];
    private Action actionGet;
    private bool isHide;
    private bool isClickCallBack;

    /// <summary>Null when there is nothing to show. An empty title gives the usual one.</summary>
    public static RewardUI OpenRewardUI(List<DownLoadItemInfo> listItems, Transform root, string title)
    {
        // The pattern fails for null too, so a missing list and an empty one both open nothing.
        if (listItems is not { Count: > 0 })
        {
            return null;
        }
        if (UIManagerControl.Instance.OpenUI("RewardUI", root) is not RewardUI view)
        {
            return null;
        }
        view.SetAsLastSibling();
        view.SetRewardItem(
            title.Length > 0 ? title : GameDataUtils.GetChineseContent(530030),
            listItems.ConvertAll(item => item.itemID),
            listItems.ConvertAll(item => (long)item.itemNum),
            true, false, null);
        return view;
    }

    /// <param name="isClickBtnOn">the button closes the window</param>
    /// <param name="isClickMaskCallBack">a tap beside the window runs the action as well</param>
    public void SetRewardItem(string title, List<int> goods, List<long> goodNums, bool isClickBtnOn, bool isClickMaskCallBack, Action? actionGet)
    {
        SetMask(MaskOpacity, true, true);
        this.actionGet = actionGet;
        isHide = isClickBtnOn;
        isClickCallBack = isClickMaskCallBack;
        SetUITextContentIfExist(FindComponent<Text>("TitleName"), title);
        // Runs over the longer of goods and cells: with 5 cells and 3 goods the last two are
        // hidden, with 3 cells and 5 goods two are made. goodNums must be at least as long as
        // goods.
        for (var i = 0; i < Math.Max(goods.Count, cells.Count); i++)
        {
            var cell = CellAt(i);
            cell.SceneObject.SetActive(i < goods.Count);
            if (i < goods.Count)
            {
                cell.SetRewardItem(goods[i], goodNums[i]);
            }
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        SetUITextContentIfExist("BtnGetName", 330019);
        FindComponent<ButtonCustom>("BtnGet").onClickCustom = _ => OnClickGetReward();
    }

    protected override void OnClickMaskAction()
    {
        base.OnClickMaskAction();
        if (isClickCallBack)
        {
            actionGet?.Invoke();
        }
    }

    private void OnClickGetReward()
    {
        // Runs before isHide is tested, so an action that calls SetRewardItem again also decides
        // whether the window closes now.
        actionGet?.Invoke();
        if (isHide)
        {
            Show(false);
        }
    }

    private RewardItem CellAt(int index)
    {
        // Makes at most one cell, so indexes must come in ascending order without gaps, as the
        // loop in SetRewardItem gives them.
        if (index == cells.Count)
        {
            var cell = ResourceManager.GetInstantiate2Prefab("RewardItem");
            ViewTools.SetParent(FindTransform("Grid1"), cell, true);
            cells.Add(cell.GetComponent<RewardItem>());
        }
        return cells[index];
    }
}
