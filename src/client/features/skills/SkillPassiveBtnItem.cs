using GameData;

namespace Game;

/// <summary>A skill that works by itself, in the list.</summary>
public class SkillPassiveBtnItem : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("SelectImg", value);
    }

    public void UpdatePassiveSkillItem(ArtifactSkill row)
    {
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(row.icon));
        ShowPart("Maskbg", !SkillUIManager.Instance.CheckArtifactSkillIsUnlock(row.id));
        SetText("SkillLVText", Words.Of(row.name));
    }
}
