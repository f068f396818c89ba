using GameData;

namespace Game;

/// <summary>An active skill in the list: its level, its button in a fight, and whether it can be raised.</summary>
public class SkillBtnItem : BaseUIBehaviour, IChoice
{
    private const int RaisedFX = 3023;
    private const int LearnedFX = 3027;
    private const int EffectDepth = 2002;

    private static readonly string[] Keys = ["", "J", "U", "I"];

    private int effect;

    public bool Selected
    {
        set => ShowPart("SelectImg", value);
    }

    public void UpdateSkillItem(int skill)
    {
        var manager = SkillUIManager.Instance;
        var (isKnown, button) = (manager.CheckSkillIsUnLock(skill), manager.GetSkillNotchNumber(skill));
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(GameTables.Instance.Row<Skill>(skill)?.icon ?? 0));
        ShowPart("Maskbg", !isKnown);
        ShowPart("SkillLockText", !isKnown);
        ShowPart("SkillLvBg", isKnown);
        SetText("SkillLVText", $"Lv.{manager.GetSkillLvByID(skill)}");
        ShowPart("SlotBg", button > 0);
        SetText("SlotNum", Keys[button]);
        ShowPart("SkillCanUpRedPointTip", manager.CheckSkillUpgradeCanShowRedPointTip(skill));
    }

    public void PlayRaised() => Play(RaisedFX);

    public void PlayLearned() => Play(LearnedFX);

    protected override void OnDestroy()
    {
        FXSpineManager.Instance.DeleteSpine(effect, false);
        base.OnDestroy();
    }

    private void Play(int fx) => effect = FXSpineManager.Instance.ReplaySpine(effect, fx, FindTransform("FXTrans"), "SkillUI", EffectDepth);
}
