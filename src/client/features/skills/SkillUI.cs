using GameData;

namespace Game;

/// <summary>The skills of the role: how good they are, which stand on the buttons of a fight, and the runes in them.</summary>
public class SkillUI : UIBase<SkillUI>
{
    private const int Title = 110028;
    private const int Notches = 3;

    private const int DamageText = 530508;
    private const int CoolDownText = 530511;
    private const int RoleLevelText = 719801;
    private const int UnlockText = 511506;
    private const int KeysText = 719802;
    private const int ChooseKeyText = 719803;
    private const int NotLearnedText = 530510;

    private const int RaisedFX = 3306;
    private const int HintFX = 115;
    private const int ConfiguredFX = 3022;
    private const int EffectDepth = 2001;

    private readonly int[] notchEffects = new int[Notches];

    private ChoiceList<SkillBtnItem, JiNengJieSuoBiao> skills = null!;
    private ChoiceList<SkillPassiveBtnItem, ArtifactSkill> passives = null!;
    private ListPool skillList = null!;
    private SkillRunesPanel runes = null!;

    /// <summary>The next press on one of the buttons puts the chosen skill there.</summary>
    private bool isChanging;

    private static SkillUIManager Manager => SkillUIManager.Instance;

    private int Skill => skills.Chosen?.skillId ?? 0;

    protected override void InitUI()
    {
        base.InitUI();
        skillList = FindComponent<ListPool>("SkillGrids");
        skills = new(skillList, ShowSkill, _ => RefreshSelectSkillDesc());
        passives = new(FindComponent<ListPool>("BeActivitySkillGrids"), static (item, row) => item.UpdatePassiveSkillItem(row), ShowPassive);
        runes = FindComponent<SkillRunesPanel>("RuneUpgradePanel");
        On("BtnActiveSkill", () => SetSkillPanelState(true));
        On("BtnBeActiveSkill", () => SetSkillPanelState(false));
        On("BtnGod", () => LinkNavigationManager.OpenGodWeaponUI(0));
        On("BtnTalent", LinkNavigationManager.OpenRoleTalentUI);
        On("SkillChangeBtn", () => SetChanging(!isChanging));
        OnSingle("SkillUpgradeBtn", OnClickSkillUpgrade);
        for (var notch = 1; notch <= Notches; notch++)
        {
            var pressed = notch;
            On("SkillNotch" + notch, () => OnClickSkillNotchBtn(pressed));
        }
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnSkillConfigInfoChangeNty, RefreshAllSkillData);
        Listen(EventNames.OnSkillTrainChangeNty, RefreshAllSkillData);
        Listen(ParticularCityAttrChangedEvent.SkillPointChanged, RefreshAllSkillData);
        Listen<int>(EventNames.OnSkillUpgradeRes, OnSkillUpgradeRes);
        Listen<int>(EventNames.OnSkillConfigRes, notch => PlayOnNotch(notch, ConfiguredFX));
    }

    /// <summary>On the skill that has new runes, or the one learned last.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        ShowPart("BtnGod", SystemOpenManager.IsSystemOn(SystemID.GodWeapon));
        ShowPart("BtnTalent", SystemOpenManager.IsSystemOn(SystemID.RoleTalent));
        var news = SkillRuneManager.Instance.NewOpenRuneStones.Keys;
        SetSkillPanelState(true, news.Count > 0 ? news.First() : Manager.OpenSkillIDs.LastOrDefault());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        StopHints();
        Manager.NewOpenSkillIDs.Clear();
        SkillRuneManager.Instance.NewOpenRuneStones.Clear();
    }

    /// <param name="skill">to be chosen; 0 for the one before</param>
    private void SetSkillPanelState(bool isShowActivity, int skill = 0)
    {
        ShowTab("BtnActiveSkill", "ActivitySkillPanel", isShowActivity);
        ShowTab("BtnBeActiveSkill", "BeActivitySkillPanel", !isShowActivity);
        SetChanging(false);
        if (isShowActivity)
        {
            Refresh(skill == 0 ? Skill : skill);
        }
        else
        {
            var rows = SkillUIManager.GetAllArtifactSkillCfgData();
            passives.Show(rows, rows.IndexOf(passives.Chosen!));
        }
    }

    private void ShowTab(string button, string panel, bool isOn)
    {
        FindTransformByParent(button, "Select")?.SceneObject.SetActive(isOn);
        ShowPart(panel, isOn);
    }

    private static void ShowSkill(SkillBtnItem item, JiNengJieSuoBiao row)
    {
        item.UpdateSkillItem(row.skillId);
        if (Manager.NewOpenSkillIDs.Remove(row.skillId))
        {
            item.PlayLearned();
        }
    }

    private void RefreshAllSkillData() => Refresh(Skill);

    private void Refresh(int chosen)
    {
        var rows = SkillUIManager.GetSkillUnlockCfgData();
        skills.Show(rows, rows.FindIndex(row => row.skillId == chosen));
        SetSkillNotchData();
        ShowPart("RedPointTip", Manager.CheckRoleSkillsCanUpgrade());
        ShowPart("TalentTip", RoleTalentManager.Instance.TalentPointBadge);
        ShowPart("GodTip", GodWeaponManager.Instance.IsAnyReady);
    }

    private void SetSkillNotchData()
    {
        for (var notch = 1; notch <= Notches; notch++)
        {
            var icon = FindTransformByParent("SkillNotch" + notch, "NotchIcon")!.GetComponent<Image>()!;
            var row = GameTables.Instance.Row<Skill>(Manager.SkillNotchDic.GetValueOrDefault(notch)?.skillId ?? 0);
            icon.SceneObject.SetActive(row != null);
            ResourceManager.SetSprite(icon, GameDataUtils.GetIcon(row?.icon ?? 0));
        }
    }

    private void RefreshSelectSkillDesc()
    {
        if (GameTables.Instance.Row<Skill>(Skill) is not { } row)
        {
            return;
        }
        var (isKnown, isLevelReached) = (Manager.CheckSkillIsUnLock(Skill), EntityWorld.Instance.EntSelf?.Lv >= Manager.SkillCanUpLevel);
        var next = Manager.GetSkillNextLvCfgDataByID(Skill);
        SetText("SkillNameText", Words.Of(row.name));
        SetText("SkillDownDesc", Words.Of(row.describeId));
        SetText("txCD", Words.Of(CoolDownText, row.cd / 1000f));
        SetText("txBaseDamage", Manager.GetSkillUpgradeCfgDataByID(Skill) is { } level ? Words.Of(DamageText, MathF.Round(level.skillDate1 * 100)) : "");
        ShowPart("SkillLvFullImg", isKnown && next == null);
        ShowPart("SkillCanNotUp", isKnown && !isLevelReached);
        SetText("SkillCanNotUp", Words.Of(RoleLevelText, Manager.SkillCanUpLevel));
        ShowPart("SkillUpgradeBtn", isKnown && next != null);
        Enable("SkillUpgradeBtn", isLevelReached);
        ShowPart("SkillUpItemInfo", isKnown && next != null);
        ShowPrice(next?.itemNum.FirstOrDefault() ?? 0);
        SetText("SkillUnLockTip", isKnown ? "" : GetUnlockTip());
        runes.Show(Skill);
    }

    private void ShowPrice(int price)
    {
        var points = EntityWorld.Instance.EntSelf?.SkillPoint ?? 0;
        ResourceManager.SetSprite(FindComponent<Image>("GoldIcon"), GameDataUtils.GetItemIcon(SpecialItem.SkillPoint));
        SetText("GoldNum", points < price ? $"<color=#d64a3a>{points}</color> / {price}" : $"{points} / {price}");
    }

    private string GetUnlockTip() => GameTables.Instance.Row<Artifact>(SkillUIManager.GetSkillUnlockArtifactID(Skill)) is { } weapon
        ? Words.Of(UnlockText, Words.Of(weapon.name), weapon.lv)
        : "";

    private void ShowPassive(ArtifactSkill row)
    {
        SetText("BeActivitySkillNameText", Words.Of(row.name));
        var lockTip = Manager.CheckArtifactSkillIsUnlock(row.id) ? "" : $"\n\n<color=#e9c46f>{SkillUIManager.GetArtifactNameLockTipByID(row.id)}</color>";
        SetText("BeActivityDownDescText", Words.Of(row.desc) + lockTip);
    }

    private void OnClickSkillUpgrade()
    {
        if (Manager.GetSkillSlotNumByID(Skill) is > 0 and var number)
        {
            Manager.SendSkillUpReq(number, Skill);
        }
        else
        {
            Toast.Show(NotLearnedText);
        }
    }

    private void SetChanging(bool isOn)
    {
        isChanging = isOn;
        SetText("Hint", Words.Of(isOn ? ChooseKeyText : KeysText));
        StopHints();
        for (var notch = 1; isOn && notch <= Notches; notch++)
        {
            PlayOnNotch(notch, HintFX);
        }
    }

    private void StopHints() => Array.ForEach(notchEffects, static effect => FXSpineManager.Instance.DeleteSpine(effect, false));

    /// <summary>Outside of a change it chooses the skill that stands there.</summary>
    private void OnClickSkillNotchBtn(int notch)
    {
        if (!isChanging)
        {
            Refresh(Manager.SkillNotchDic.GetValueOrDefault(notch)?.skillId ?? Skill);
            return;
        }
        SetChanging(false);
        if (Manager.GetSkillSlotNumByID(Skill) is > 0 and var number)
        {
            Manager.SendSkillConfigReq(number, notch);
        }
        else
        {
            Toast.Show(NotLearnedText);
        }
    }

    private void PlayOnNotch(int notch, int effect) => notchEffects[notch - 1] = FXSpineManager.Instance.ReplaySpine(
        notchEffects[notch - 1], effect, FindTransformByParent("SkillNotch" + notch, "SkillNotchFX")!, prefabName, EffectDepth);

    private void OnSkillUpgradeRes(int skill)
    {
        FXSpineManager.Instance.PlaySpine(RaisedFX, FindTransform("SkillUpgradeFX"), prefabName, EffectDepth);
        skillList.GetItemComponent<SkillBtnItem>(SkillUIManager.GetSkillUnlockCfgData().FindIndex(row => row.skillId == skill))?.PlayRaised();
    }
}
