using System.Globalization;
using GameData;
using Package;
using Goal = Package.TargetTaskInfo.GetRewardStatus;

namespace Game;

/// <summary>A goal of a contest: what it asks, who holds it, what it brings.</summary>
public class AcOpenServerItem : BaseUIBehaviour
{
    private const int SeveralText = 530138;
    private const int NobodyText = 530139;
    private const int RankingTitle = 530140;
    private const int ToReach = 1;

    private KaiFuPaiMing? activityTaskCfg;
    private ListPool itemsGrid;

    private static AcOpenServerManager Manager => AcOpenServerManager.Instance;

    public void UpdateUI(KaiFuPaiMing goal)
    {
        activityTaskCfg = goal;
        SetText("TitleText", goal.objective == ToReach
            ? Words.Of(goal.chinese, goal.parameter)
            : Words.Of(goal.chinese, goal.ranking1 == goal.ranking2 ? goal.ranking1 : $"{goal.ranking1}~{goal.ranking2}", goal.parameter));
        ShowHolders("", false);
        ShowState("");
        UpdateRewardItems();
        UpdateData(Manager.GetTargetTaskInfo(goal.Type, goal.taskId));
    }

    protected override void InitUI()
    {
        base.InitUI();
        itemsGrid = FindComponent<ListPool>("ItemsGrid");
        OnSingle("BtnGet", () => Manager.SendGetOpenServerActRewardReq(activityTaskCfg!.taskId, activityTaskCfg.Type));
        On("RoleNameBtn", ShowRanking);
    }

    protected override void AddListeners() => Listen<int>(EventNames.OnGetOpenServerActRewardRes, goal =>
    {
        if (goal == activityTaskCfg?.taskId)
        {
            ShowState("HadGetImg");
        }
    });

    private void UpdateRewardItems()
    {
        var rewards = activityTaskCfg!.rewardItem.Split(';', StringSplitOptions.RemoveEmptyEntries)
            .Select(static pair => pair.Split(','))
            .Select(static pair => (Item: int.Parse(pair[0], CultureInfo.InvariantCulture), Count: long.Parse(pair[1], CultureInfo.InvariantCulture)))
            .ToList();
        if (activityTaskCfg.labelItem != 0)
        {
            rewards.Add((activityTaskCfg.labelItem, 0));
        }
        itemsGrid.Create(rewards.Count, index => itemsGrid.GetItemComponent<GiftRewardItem>(index).SetItem(rewards[index].Item, rewards[index].Count));
    }

    private void UpdateData(TargetTaskInfo? targetInfo)
    {
        if (targetInfo == null)
        {
            return;
        }
        if (activityTaskCfg!.objective != ToReach)
        {
            var holders = Manager.GetRoleRankingInfoListByTargetID(activityTaskCfg.taskId);
            ShowHolders(holders switch { [] => Words.Of(NobodyText), [var one] => one.name.Plain(), _ => Words.Of(SeveralText) }, holders.Count > 0);
        }
        ShowState(targetInfo.status switch
        {
            Goal.HadGet => "HadGetImg",
            Goal.Available => "BtnGet",
            Goal.Unavailable => IsOver() ? "HadEndImg" : "NotAttainImg",
            _ => "NotGetImg",
        });
    }

    /// <summary>What can be pressed is underlined.</summary>
    private void ShowHolders(string words, bool isLink)
    {
        ShowPart("RoleNameBtn", words != "");
        SetText("RoleNameText", words);
        Enable("RoleNameBtn", isLink);
        ShowPart("RoleNameLine", isLink);
        var text = FindComponent<Text>("RoleNameText");
        FindComponent<Image>("RoleNameLine").RectTransform.SetSize(0, MathF.Min(text.PreferredWidth, text.RectTransform.Size.X));
    }

    private bool IsOver() => (GameTables.Instance.Row<KaiFuHuoDong>(activityTaskCfg!.Type)?.openDay.LastOrDefault() ?? 0) < Manager.OpenServerDay;

    private void ShowState(string shown)
    {
        foreach (var part in (ReadOnlySpan<string>)["BtnGet", "HadGetImg", "NotAttainImg", "HadEndImg", "NotGetImg"])
        {
            ShowPart(part, part == shown);
        }
    }

    private void ShowRanking()
    {
        if (Manager.GetRoleRankingNameContent(activityTaskCfg!.taskId) is [{ Length: > 0 } places, var names, var values]
            && FindTipsUI.OpenView() is { } view)
        {
            view.OnSetRolesAndValue(Words.Of(RankingTitle), places, names, values);
        }
    }
}
