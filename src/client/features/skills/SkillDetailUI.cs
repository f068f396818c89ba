using GameData;

namespace Game;

/// <summary>What one skill does.</summary>
public class SkillDetailUI : UIBase<SkillDetailUI>
{
    public void SetData(int skillID)
    {
        if (GameTables.Instance.Row<Skill>(skillID) is { } row)
        {
            SetText("SkillDetailUITitleName", Words.Of(row.name));
            SetText("SkillDetailUIInfo", Words.Of(row.describeId));
            ResourceManager.SetSprite(FindComponent<Image>("SkillDetailUIIconFG"), GameDataUtils.GetIcon(row.icon));
        }
    }

    protected override void Preprocessing() => ButtonCloseName = "SkillDetailUICloseBtn";
}
