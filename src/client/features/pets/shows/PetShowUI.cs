using GameData;

namespace Game;

/// <summary>A moment to remember: the pet steps out of the light and shows what it can; the words come then, or at a press.</summary>
public abstract class PetShowUI<T> : UIBase<T> where T : PetShowUI<T>
{
    private const int SkillTalent = 1;

    protected static PetManager Pets => PetManager.Instance;

    /// <param name="wait">milliseconds of light before it is there</param>
    protected void Enter(Pet row, int model, int effect, uint wait)
    {
        ResourceManager.SetCodeTexture(FindComponent<RawImage>("Place"), PetManagerBase.GetBackground(row.petType));
        ShowInfo(false);
        FindComponent<PetTaskResultModel>("Stage").Enter(model, effect, wait, PetManager.GetPetSkill((int)row.id, SkillTalent), () => ShowInfo(true));
    }

    protected void ShowTalent(ChongWuTianFu? talent)
    {
        ShowPart("PetNatural", talent != null);
        if (talent != null)
        {
            ResourceManager.SetIconSprite(FindComponent<Image>("NaturalIcon"), talent.picture);
            SetText("NaturalName", Words.Of(talent.name));
            SetText("NaturalDesc", PetEvoGlobal.GetDesc(talent.id, 1));
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnConfirm", OnConfirm);
        On("Skip", () => ShowInfo(true));
    }

    protected virtual void OnConfirm() => Close();

    /// <summary>What waits for its moment can come.</summary>
    protected override void OnDisable()
    {
        UIQueueManager.Instance.Islocked = false;
        base.OnDisable();
    }

    private void ShowInfo(bool isTime)
    {
        ShowPart("Skip", !isTime);
        ShowPart("PanelInfo", isTime);
    }
}
