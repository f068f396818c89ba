using GameData;

namespace Game;

/// <summary>A skill in the list of those that have runes.</summary>
public class SkillRuneBtnItem : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("selectImg", value);
    }

    public void UpdateSkillItem(int skill) =>
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(GameTables.Instance.Row<Skill>(skill)?.icon ?? 0));
}
