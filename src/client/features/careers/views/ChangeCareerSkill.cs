using GameData;

namespace Game;

/// <summary>A skill that a career is known by.</summary>
public class ChangeCareerSkill : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("Selected", value);
    }

    public void SetSkill(int skill) =>
        ResourceManager.SetSprite(FindComponent<Image>("SkillIcon"), GameDataUtils.GetIcon(GameTables.Instance.Row<Skill>(skill)?.icon ?? 0));
}
