using Package;

namespace Game;

/// <summary>All bonds.</summary>
public class YokeUIView : UIBase<YokeUIView>
{
    private const int Title = 140001;

    private ListPool mYokeInfoNodeList;

    protected override void InitUI()
    {
        base.InitUI();
        mYokeInfoNodeList = FindComponent<ListPool>("YokeInfoNodeList");
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        var yokes = YokeManager.Instance.YokeInfoList;
        mYokeInfoNodeList.Create(yokes.Count, index => mYokeInfoNodeList.GetItemComponent<YokeInfoItem>(index).SetYokeInfoItem(yokes[index].curYoke, yokes[index].nextYoke));
    }
}

/// <summary>A bond on its card.</summary>
public class YokeInfoItem : BaseUIBehaviour
{
    private const int MostMembers = 3;

    /// <param name="nextYoke">null where only the present counts; at the highest level it repeats it</param>
    public void SetYokeInfoItem(YokeInfo curYoke, YokeInfo? nextYoke)
    {
        AwakeBase(Foundation.Core.Databinding.BindingContext.BindingContextMode.None, false);
        var isFormed = curYoke.lv > 0;
        SetText("YokeName", Words.Of(curYoke.nameId));
        ResourceManager.SetIconSprite(FindComponent<Image>("YokeInfoItemBG"), isFormed ? "bg_yokeitem" : "bg_yokeitem_nothave");
        for (var i = 0; i < MostMembers; i++)
        {
            var cell = FindComponent<YokeItem>("YokeItem" + (i + 1));
            cell.SceneObject.SetActive(i < curYoke.itemId.Count);
            if (i < curYoke.itemId.Count)
            {
                cell.SetYokeItem(curYoke.itemId[i], curYoke.haveNum[i] > 0);
            }
        }
        SetText("AtrrItemCurLv", YokeManager.GetYokeLevelStr(Math.Max(1, curYoke.lv), isFormed));
        SetText("AtrrItemCurAttr", YokeManager.GetYokeAttrDesc(curYoke, isFormed));
        // A formed bond fulfils its own conditions: what counts is the next level.
        var hasNext = isFormed && nextYoke != null && nextYoke.lv != curYoke.lv;
        ShowPart("AtrrItemNext", hasNext);
        SetText("YokeConditionItemCurDesc", YokeManager.GetYokeCondition(hasNext ? nextYoke! : curYoke));
        if (hasNext)
        {
            SetText("AtrrItemNextLv", YokeManager.GetYokeLevelStr(nextYoke!.lv, false));
            SetText("AtrrItemNextAttr", YokeManager.GetYokeAttrDesc(nextYoke, false));
        }
    }
}

/// <summary>A member of a bond.</summary>
public class YokeItem : BaseUIBehaviour
{
    public void SetYokeItem(int itemID, bool isOwned)
    {
        var cell = GetComponentInChildren<ItemCell>(true)!;
        cell.Show(itemID);
        ImageColorMgr.SetImageColor(cell.icon, !isOwned);
        ImageColorMgr.SetImageColor(cell.frame, !isOwned);
        GetComponentInChildren<ButtonCustom>(true)!.onClickCustom = _ => ItemTipUIViewModel.ShowItem(itemID);
    }
}
