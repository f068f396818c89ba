using GameData;

namespace Game;

/// <summary>A rune stone of a skill: locked, there, or embedded.</summary>
public class SkillRuneStoneItem : BaseUIBehaviour, IChoice
{
    private const int EmbeddedFX = 3026;
    private const int UnlockedFX = 3028;
    private const int EffectDepth = 2001;
    private const int LevelText = 719813;

    private int effect;

    public bool Selected
    {
        set => ShowPart("ImageFrameSelect", value);
    }

    public void UpdateUI(Runes_basic row)
    {
        var runes = SkillRuneManager.Instance;
        var isThere = runes.CheckRuneStoneIsUnLock(row.id);
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), GameDataUtils.GetIcon(row.icon));
        ShowPart("FrameMask", !isThere);
        ShowPart("EmbedIconImg", isThere && runes.CheckRuneStoneIDIsEmbed(row.id, row.skillId));
        SetText("RuneStoneLevel", isThere ? Words.Of(LevelText, runes.GetRuneStoneLV(row.id)) : "");
    }

    public void PlayEmbedded() => Play(EmbeddedFX);

    public void PlayUnlocked() => Play(UnlockedFX);

    protected override void OnDestroy()
    {
        FXSpineManager.Instance.DeleteSpine(effect, false);
        base.OnDestroy();
    }

    private void Play(int fx) => effect = FXSpineManager.Instance.ReplaySpine(effect, fx, FindTransform("FX"), "SkillUI", EffectDepth);
}
