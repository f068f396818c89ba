using GameData;
using Package;

namespace Game;

/// <summary>What the team wants to do together, and who is strong enough to join. Its leader decides.</summary>
public class TeamSettingUI : UIBase<TeamSettingUI>
{
    /// <summary>Everything below is no kind of its own.</summary>
    private const int FirstKind = (int)DungeonType.ENUM.Other;

    private const int TeamActivity = 10002;

    // Words.
    private const int SelfTooWeakText = 516132;
    private const int LowestLevelText = 530383;
    private const int HighestLevelText = 530384;
    private const int TurnedRoundText = 516113;
    private const int OpenTimeText = 513168;

    private ChoiceList<TeamTargetItem, DuiWuMuBiao> targets;
    private Text minLVText;
    private Text maxLVText;

    // Levels that can be asked for: the lowest is that of the target.
    private int minCfgLv;
    private int maxCfgLv;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    public void RefreshUI()
    {
        minLVText.Content = (Teams.MyTeamData?.MinLV ?? minCfgLv).ToString();
        maxLVText.Content = maxCfgLv.ToString();
        RefreshTargetList();
    }

    public void RefreshTargetList()
    {
        var rows = TeamBasicManager.GetAllTeamTargetCfgList();
        var index = Teams.GetSelectTeamTargetCfgIndex(rows);
        targets.Show(rows, index);
        var scroll = FindComponent<ScrollRectCustom>("TeamTargetScr");
        scroll.OnHasBuilt = () =>
        {
            scroll.OnHasBuilt = null;
            scroll.Move2Index(index, true);
        };
    }

    protected override void InitUI()
    {
        base.InitUI();
        minLVText = FindComponent<Text>("MinLVText");
        maxLVText = FindComponent<Text>("MaxLVText");
        minCfgLv = GetLevel("MinimumLv");
        maxCfgLv = GetLevel("MaximumLv");
        targets = new(FindComponent<ListPool>("TeamTargetList"), static (row, target) => row.UpdateUI(target), OnClickSelectTarget);
        On("SureBtn", OnClickSureBtn);
    }

    protected override void UpdateDataUI() => RefreshUI();

    private static int GetLevel(string key) =>
        GameDataUtils.ToNumber(GameTables.Instance.Row<team>(key)?.value);

    private void OnClickSelectTarget(DuiWuMuBiao target)
    {
        minCfgLv = target.Lv;
        minLVText.Content = minCfgLv.ToString();
        SetText("ActivityTimeName", target.Type == (int)DungeonType.ENUM.Team
            ? Words.Of(OpenTimeText) + ActivityCenterManager.Instance.GetActivityOpenTimeByActivityType(TeamActivity)
            : "");
    }

    private void OnClickSureBtn()
    {
        var (minLV, maxLV) = (int.Parse(minLVText.Content), int.Parse(maxLVText.Content));
        if (EntityWorld.Instance.EntSelf?.Lv < minLV)
        {
            Toast.Show(SelfTooWeakText);
        }
        else if (minLV < minCfgLv)
        {
            Toast.Show(LowestLevelText, minCfgLv);
        }
        else if (maxLV > maxCfgLv)
        {
            Toast.Show(HighestLevelText, maxCfgLv);
            maxLVText.Content = maxCfgLv.ToString();
        }
        else if (maxLV < minLV)
        {
            Toast.Show(TurnedRoundText);
            maxLVText.Content = minLVText.Content;
        }
        else
        {
            var target = targets.Chosen;
            Teams.SendTeamSettingReq(minLV, maxLV, (DungeonType.ENUM)Math.Max(FirstKind, target?.Type ?? (int)DungeonType.ENUM.MultiPvp), target?.FuBen);
            Close();
        }
    }
}
