/*
 * Forms one tab in the list of team targets, with a button below it for each finer target that the
 * role's level allows. UpdateUI ties the tab to a row, SetSecondTypeBtns makes or reuses the
 * buttons, and Choose keeps one of them selected and copies its parameters to DungeonParams, which
 * the owner of the tab searches with. A click on a button also broadcasts an event, while the
 * automatic first choice stays silent.
 */
using GameData;

namespace Game;

/// <summary>A kind of fights that teams are formed for; below it open those that the role is strong enough for.</summary>
public class TeamBtnTypeItem : BaseUIBehaviour
{
    private const string LitTab = "fenleianniu_1";
    private const string DimTab = "fenleianniu_2";
    /// <summary>
    /// Rows with this label are left out of the buttons below the tab.
    /// </summary>
    private const int FirstLevel = 1;

    private readonly List<TeamSecondBtnTypeItem> teamSecondBtnList = [];
    private DuiWuMuBiao? m_teamTargetCfg;
    private TeamSecondBtnTypeItem? lastSecondBtnTypeItem;

    public Transform TeamFirstBtn => FindTransform("TeamFirstBtn");

    public int DungeonType => m_teamTargetCfg?.Type ?? 0;

    /// <summary>What is looked for: those of the chosen fight, where there are several.</summary>
    public List<int> DungeonParams { get; set; } = [];

    public bool Selected
    {
        get;
        set
        {
            field = value;
            SetBtnLightAndDim(value ? LitTab : DimTab, value);
        }
    }

    public bool IsShowSecond
    {
        get;
        set
        {
            field = value;
            if (value)
            {
                SetSecondTypeBtns();
            }
            else
            {
                HideAllSecondTypeBtns();
            }
        }
    }

    /// <param name="id">a row of targets</param>
    public void UpdateUI(int id)
    {
        // An unknown id changes nothing: the tab keeps its former row and look.
        if (GameTables.Instance.Row<DuiWuMuBiao>(id) is not { } row)
        {
            return;
        }
        // Only another row resets the choice; with the same row the player's earlier button and
        // its parameters survive. Clearing lastSecondBtnTypeItem is what lets SetSecondTypeBtns
        // choose the first button again.
        if (m_teamTargetCfg != row)
        {
            (m_teamTargetCfg, DungeonParams) = (row, row.FuBen);
            lastSecondBtnTypeItem?.Selected = false;
            lastSecondBtnTypeItem = null;
        }
        SetText("btnText", Words.Of(row.Word));
        // Runs although the buttons are hidden right afterwards, because it also chooses the first
        // one and so gives a closed tab its DungeonParams.
        SetSecondTypeBtns();
        (Selected, IsShowSecond) = (false, false);
    }

    /// <summary>Makes what is missing. Until the player chooses it is the first one.</summary>
    public void SetSecondTypeBtns()
    {
        if (m_teamTargetCfg is not { } own)
        {
            return;
        }
        // Without an own role the level counts as 0, which leaves only rows that demand none.
        var level = EntityWorld.Instance.EntSelf?.Lv ?? 0;
        var rows = DataReader<DuiWuMuBiao>.DataList.Where(row => row.Type == own.Type && row.Group == own.Group && row.label != FirstLevel && row.Lv <= level).ToList();
        // Runs over the longer of both lists. With 3 rows and 1 button, the first is refilled and
        // two are added; with 1 row and 3 buttons, the last two are hidden and kept for later.
        for (var i = 0; i < Math.Max(rows.Count, teamSecondBtnList.Count); i++)
        {
            if (i == teamSecondBtnList.Count)
            {
                AddSecond(rows[i]);
            }
            else if (i < rows.Count)
            {
                teamSecondBtnList[i].UpdateUI(rows[i].Id);
            }
            teamSecondBtnList[i].SceneObject.SetActive(i < rows.Count);
        }
        if (lastSecondBtnTypeItem == null && rows.Count > 0)
        {
            Choose(teamSecondBtnList[0]);
        }
    }

    public void HideAllSecondTypeBtns() => teamSecondBtnList.ForEach(static button => button.SceneObject.SetActive(false));

    /// <summary>Presses the button of a target, if it has one.</summary>
    /// <returns>whether the target belongs here</returns>
    public bool SetSelectTeamTargetID(int teamTargetCfgID)
    {
        // Type and group together decide whether a target belongs to this tab.
        if (m_teamTargetCfg is not { } own || GameTables.Instance.Row<DuiWuMuBiao>(teamTargetCfgID) is not { } row || row.Type != own.Type || row.Group != own.Group)
        {
            return false;
        }
        // There may be no button, for instance when the role's level is too low. The answer is
        // still true, so the caller opens this tab with the choice it already has.
        if (teamSecondBtnList.Find(button => button.TeamTargetCfgID == teamTargetCfgID) is { } found)
        {
            OnClickSecondBtn(found);
        }
        return true;
    }

    public void SetBtnLightAndDim(string btnIcon, bool isLight) => UIHelper.SetFenLeiAnNiuImg(TeamFirstBtn.SceneObject, btnIcon, isLight, "btnText");

    private void AddSecond(DuiWuMuBiao row)
    {
        var made = ResourceManager.GetInstantiate2Prefab("TeamSecondTypeBtn")!;
        made.Name = "TeamSecondTypeBtn" + row.Id;
        ViewTools.SetParent(Transform, made, false);
        var button = made.GetComponent<TeamSecondBtnTypeItem>()!;
        button.UpdateUI(row.Id);
        // The click passes on the button and not the row, since a button can be refilled with
        // another row later.
        button.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickSecondBtn(button);
        button.Selected = false;
        teamSecondBtnList.Add(button);
    }

    private void OnClickSecondBtn(TeamSecondBtnTypeItem button)
    {
        // Chosen first, so that listeners already find the new DungeonParams on the tab.
        Choose(button);
        EventDispatcher.Broadcast(EventNames.OnClickTeamTargetSecondBtn, button);
    }

    private void Choose(TeamSecondBtnTypeItem button)
    {
        // The old one is dimmed before the new one is lit; the other way round, choosing the same
        // button again would leave it dim.
        lastSecondBtnTypeItem?.Selected = false;
        button.Selected = true;
        (lastSecondBtnTypeItem, DungeonParams) = (button, button.DungeonParams);
    }
}
