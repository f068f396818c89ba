using GameData;

namespace Game;

/// <summary>The rune stones of one skill, of which one is embedded.</summary>
public class SkillRunesPanel : BaseUIBehaviour
{
    private const int EmbedText = 500007;
    private const int FindText = 511507;
    private const int NoRunesText = 511505;

    private ChoiceList<SkillRuneStoneItem, Runes_basic> stones = null!;
    private ListPool list = null!;
    private int skill;

    private static SkillRuneManager Manager => SkillRuneManager.Instance;

    public void Show(int skillID)
    {
        var rows = Manager.SkillRuneInfoDic.Count > 0 ? SkillRuneManager.GetRuneInfoDataBySkillID(skillID) : []; // they come with the second career
        ShowPart("HaveRuneStoneRoot", rows.Count > 0);
        ShowPart("NoRuneStoneRoot", rows.Count == 0);
        SetText("NoRuneStoneRoot", rows.Count == 0 && SkillUIManager.Instance.CheckSkillIsUnLock(skillID) ? GetLockTip(skillID) : "");
        var chosen = skill == skillID ? stones.Chosen : rows.Find(row => Manager.CheckRuneStoneIDIsEmbed(row.id, skillID));
        skill = skillID;
        stones.Show(rows, rows.IndexOf(chosen!));
    }

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListPool>("RuneStones");
        stones = new(list, ShowStone, ShowChosen);
        On("RuneStoneEmbedBtn", OnClickEmbedRuneStone);
        On("RuneStoneUpgradeBtn", LinkNavigationManager.OpenSkillRuneUI);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnRuneStoneChangedNty, () => Show(skill));
        Listen<int>(EventNames.OnRunedStoneUpgradeRes, _ => Show(skill));
        Listen<int>(EventNames.OnRuneStoneEmbedRes, changed =>
        {
            if (changed == skill)
            {
                Show(skill);
                list.GetItemComponent<SkillRuneStoneItem>(SkillRuneManager.GetRuneInfoDataBySkillID(skill).FindIndex(row => row.id == stones.Chosen?.id))?.PlayEmbedded();
            }
        });
    }

    /// <summary>When a skill that the role knows gets its first stone.</summary>
    private static string GetLockTip(int skillID) =>
        ChangeCareerManager.Instance.IsCareerChanged() && SkillRuneManager.GetRuneInfoDataBySkillID(skillID).MinBy(static row => row.unlockLv) is { } first
            ? SkillRuneManager.GetLockTip(first)
            : Words.Of(NoRunesText);

    private static void ShowStone(SkillRuneStoneItem item, Runes_basic row)
    {
        item.UpdateUI(row);
        if (Manager.NewOpenRuneStones.TryGetValue(row.skillId, out var news) && news.Remove(row.id))
        {
            item.PlayUnlocked();
        }
    }

    private void ShowChosen(Runes_basic row)
    {
        var isThere = Manager.CheckRuneStoneIsUnLock(row.id);
        SetText("RuneStoneNameText", Words.Of(row.name));
        SetText("RuneStoneDownDesc", Words.Of(Manager.GetRunesCfgData(row.id)?.desc ?? 0));
        var isSought = !isThere && row.artifactId > 0 && !SkillUIManager.Instance.CheckSkillIsUnLock(skill);
        SetText("BtnName", isThere ? Words.Of(EmbedText) : isSought ? Words.Of(FindText) : SkillRuneManager.GetLockTip(row));
        Enable("RuneStoneEmbedBtn", isSought || (isThere && !Manager.CheckRuneStoneIDIsEmbed(row.id, skill)));
    }

    /// <summary>A stone of a skill that the role hasn't leads to the weapon that brings it.</summary>
    private void OnClickEmbedRuneStone()
    {
        if (stones.Chosen is not { } row)
        {
            return;
        }
        if (Manager.CheckRuneStoneIsUnLock(row.id))
        {
            Manager.SendEmbedRunedStoneReq(skill, row.id);
        }
        else
        {
            LinkNavigationManager.OpenGodWeaponUI(row.artifactId);
        }
    }
}
