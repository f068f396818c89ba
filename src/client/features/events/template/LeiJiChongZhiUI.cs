using Package;

namespace Game;

/// <summary>For what one has recharged, with a box for each stage.</summary>
public class LeiJiChongZhiUI : TemplatePageUI<LeiJiChongZhiUI>
{
    private ListPool baoBoxList = null!;

    /// <summary>What lies in a box.</summary>
    public static void ShowRewardList(string strID)
    {
        if (Info?.tasks.Find(task => task.id == strID) is { } task)
        {
            RewardUI.OpenRewardUI([.. task.rewards.Select(static reward => new ItemBriefInfo { cfgId = reward.id, count = reward.num })], UINodesManager.MiddleUIRoot, Words.Of(201305057, TargetOf(task)));
        }
    }

    protected override string Describe(ActTemplateTasks task, ActTemplateCompletionAction done) =>
        Words.Of(201305057, $"{done.recharge_diamonds}/{TargetOf(task)}");

    protected override void InitUI()
    {
        base.InitUI();
        baoBoxList = FindComponent<ListPool>("BaoBoxList");
    }

    protected override void RefreshUI()
    {
        base.RefreshUI();
        var tasks = Info?.tasks ?? [];
        baoBoxList.Create(tasks.Count, index => baoBoxList.GetItemComponent<BaoBoxItemUnit>(index).SetValue(tasks[index], index, TargetOf(tasks[index])));
    }
}

/// <summary>A treasure box of a stage; greater ones behind the first.</summary>
public class BaoBoxItemUnit : BaseUIBehaviour
{
    private const int Looks = 6;

    public void SetValue(ActTemplateTasks task, int number, int target)
    {
        var isOpen = task.status == (int)StageState.Claimed;
        ResourceManager.SetSprite(FindComponent<Image>("BaoBoxImg"), ResourceManager.GetIconSprite("dailytask_icon_bag" + ((2 * Math.Min(Looks, number + 1)) - (isOpen ? 0 : 1))));
        SetText("Value", target.ToString());
        ShowPart("Ready", task.status == (int)StageState.ToBeClaimed);
        FindComponent<ButtonCustom>("BaoBoxImg").onClickCustom = _ => LeiJiChongZhiUI.ShowRewardList(task.id);
    }
}
