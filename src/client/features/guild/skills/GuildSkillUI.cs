/*
 * Lists the guild's skills and shows for the chosen one what it gives now, what its next level
 * gives and costs, and whether it can be raised. The data stays in GuildSkillManager: opening the
 * window draws what is stored there and then asks for it again. The manager calls RefreshUI or
 * RefreshUIById when an answer has changed its data, and the list hands the chosen skill to
 * UpdateInfoPanel. GuildAttrsItem draws one entry of that list.
 */
using GameData;
using Package;

namespace Game;

/// <summary>What a guild teaches: the skills, and beside them what the next level of the chosen one brings.</summary>
public class GuildSkillUI : UIBase<GuildSkillUI>
{
    private const string Highest = "Max";

    private ChoiceList<GuildAttrsItem, GuildSkillInfo> skills;

    /// <summary>
    /// 0 stands for no choice, and OnClickUp sends nothing for it.
    /// </summary>
    public int CurrentSkillId => skills.Chosen?.skillId ?? 0;

    /// <summary>
    /// Empty before the first answer, so the list can be drawn at any time.
    /// </summary>
    private static List<GuildSkillInfo> Skills => GuildSkillManager.Instance.GetSkillData()?.skillInfo ?? [];

    /// <summary>Also when somebody has joined or left the guild: the choice stays.</summary>
    public void RefreshUI() => RefreshUIById(CurrentSkillId);

    /// <summary>A skill has been raised.</summary>
    public void RefreshUIById(int skillId) => skills.Show(Skills, Skills.FindIndex(skill => skill.skillId == skillId));

    protected override void InitUI()
    {
        base.InitUI();
        skills = new(FindComponent<ListPool>("AttList"), static (cell, skill) => cell.Show(skill), UpdateInfoPanel);
        On("BtnUp", OnClickUp);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGuildBuildRes, ShowContribution);
        Listen(EventNames.UpdateGuildInfo, ShowContribution);
        Listen(EventNames.OnDissolveGuildRes, Close);
    }

    protected override void UpdateDataUI()
    {
        skills.Show(Skills);
        ShowContribution();
        GuildSkillManager.Instance.SendGetGuildSkillReq();
    }

    private void ShowContribution() => SetText("TextAttribution", $"{GuildManager.Instance.MyMemberInfo?.contribution ?? 0}");

    private void UpdateInfoPanel(GuildSkillInfo skill)
    {
        var next = GuildSkillManager.RowOf(skill.skillId, skill.skillLv + 1);
        // Either may be null. A skill at level 0 has no row yet and shows "+0" as its present
        // gain; one at its last level has no next row and shows "Max".
        var (has, gets) = (GuildSkillManager.GainOf(GuildSkillManager.RowOf(skill.skillId, skill.skillLv)), GuildSkillManager.GainOf(next));
        // The next level's attribute names the gain, so a skill not yet learnt has a name here,
        // too. At the last level the present one steps in.
        SetText("TextStr", (gets ?? has) is { Type: var type } ? Words.Of(type) : "");
        SetText("TextNowLvValue", $"Lv.{skill.skillLv}");
        SetText("TextAttrsName", $"+{has?.Amount ?? "0"}");
        SetText("TextNextLvValue", $"Lv.{(next == null ? Highest : next.level)}");
        SetText("TextNextAttrsValue", $"+{gets?.Amount ?? Highest}");
        SetText("TextCost", $"x{next?.cost ?? 0}");
        // The cap set by the guild's level counts only while there is a next level. So exactly one
        // of the three parts below is shown: the button, the message about the cap, or the one
        // about the last level.
        var isCapped = next != null && GuildTraining.IsCapped(GameTables.Instance.Row<GongHuiXinXi>("SkillLevelLimited"), GuildManager.Instance.GetGuildLevel(), skill.skillLv);
        ShowPart("BtnUp", next != null && !isCapped);
        ShowPart("TextMsg", isCapped);
        ShowPart("TextMsgMax", next == null);
    }

    private void OnClickUp()
    {
        if (CurrentSkillId > 0)
        {
            GuildSkillManager.Instance.SendUpGuildSkillReq(CurrentSkillId);
        }
    }
}

public class GuildAttrsItem : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("ImageSelect", value);
    }

    public void Show(GuildSkillInfo skill)
    {
        // Name and icon come from the row of level 1, whatever the skill's own level, because
        // level 0 has no row.
        var row = GuildSkillManager.RowOf(skill.skillId, 1);
        SetText("Name", Words.Of(row?.name ?? 0));
        SetText("Lv", $"Lv {skill.skillLv}");
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), GameDataUtils.GetIcon(row?.icon ?? 0));
    }
}
