using Names = Game.PetBasicUIViewModel.Names;

namespace Game;

/// <summary>The player's pets: the list, the groups in which they fight, those that belong together, and all that makes one grow.</summary>
public class PetBasicUIView : UIBase<PetBasicUIView>
{
    private const int Title = 110026;
    private const int UpFX = 303;
    private const int UpDepth = 2001;

    private Text m_lblBattlePower;
    private int fx_fighting_id;

    public PetTaskResultModel Stage { get; private set; }

    /// <summary>One of the panels that are views of their own.</summary>
    public UIBase? ShowPanel(string view, string place) => OpenPage(view, place);

    public void HidePanel() => ClosePage();

    /// <param name="isOut">leaves the window, and not only the pet for the list</param>
    public void SetBack(bool isOut) => CurrenciesUIViewModel.ShowFor(this, Title, back: isOut || PetManager.Instance.IsFromLink ? null : static () =>
    {
        PetBasicUIViewModel.Instance!.SubPanelPetInfo = false;
        PetBasicUIViewModel.Instance.SubPanelPets = true;
    });

    /// <summary>A gain is counted up.</summary>
    public void ShowFighting(long fightingNow, long fightingOld)
    {
        if (fightingNow <= fightingOld || fightingOld == 0)
        {
            m_lblBattlePower.Content = fightingNow.ToString();
            return;
        }
        fx_fighting_id = FXSpineManager.Instance.ReplaySpine(fx_fighting_id, UpFX, m_lblBattlePower.Transform, prefabName, UpDepth);
        XUtility.AddMissingComponent<ChangeNumAnim>(m_lblBattlePower.SceneObject).ShowChangeNumAnim(ChangeNumAnim.AnimType.Normal, m_lblBattlePower, fightingOld, fightingNow);
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_lblBattlePower = FindComponent<Text>("BattlePower");
        Stage = FindComponent<PetTaskResultModel>("Stage");
        On("BtnErrands", LinkNavigationManager.OpenPetTaskUI);
    }

    protected override void DataBinding()
    {
        BindVisible("Home", Names.Attr_IsHome);
        BindVisible("SubPanelPetInfo", Names.Attr_SubPanelPetInfo);
        BindVisible("SubFormationBadge", Names.Attr_SubFormationBadge);
        BindVisible("PanelLevel", Names.Attr_FnBtnLevel);
        BindVisible("FnBtnLevelBadge", Names.Attr_FnBtnLevelBadge);
        BindVisible("PanelUpgrade", Names.Attr_FnBtnUpgrade);
        BindVisible("FnBtnUpgradeBadge", Names.Attr_FnBtnUpgradeBadge);
        BindVisible("PanelSkillEvo", Names.Attr_FnBtnSkillEvo);
        BindVisible("FnBtnSkillEvoBadge", Names.Attr_FnBtnSkillEvoBadge);
        BindVisible("FnBtnWakenBadge", Names.Attr_FnBtnWakenBadge);
        BindVisible("SubPPIArrow", Names.Attr_ShowArrow);
        BindVisible("SPBtnBuy", Names.Attr_SPBtnBuyEnable);
        BindVisible("BtnFollow", Names.Attr_BtnFollowShow);
        BindVisible("BattlePowerBg", Names.Attr_BtnFollowShow);
        BindVisible("PieceExchangeBtn", Names.Attr_ShowExchange);
        BindVisible("SupportSkill", Names.Attr_SupportSkillShow);
        BindVisible("MorphBtn", Names.Attr_MorphBtnShow);
        BindVisible("UpNaturalEvo", Names.Attr_ShowUpNaturalEvo);
        var max = BindVisible("UpgradeMax", Names.Attr_UpgradeMax);
        max.InverseTarget = FindTransform("UpgradeNormal").SceneObject;
        BindList("BasicAttrs", WidgetName.PetBasicAttr, Names.Attr_BasicAttrs);
        BindList("LevelBasicAttrs", WidgetName.PetBasicAttr, Names.Attr_LevelBasicAttrs);
        BindList("ExpList", WidgetName.PetEXPUnit, Names.Attr_PetEXPs).ITEM_NAME = "ItemExp_";
        BindText("PetName", Names.Attr_PetName);
        BindText("PetLevel", Names.Attr_PetLevel);
        BindText("PetMainType", Names.Attr_PetMainType);
        BindText("MorphBtnText", Names.Attr_MorphBtnText);
        BindText("EXPNum", Names.Attr_EXPNum);
        BindText("UpMatNum", Names.Attr_FragNum);
        BindText("UpgradePetNowFighting", Names.Attr_UpgradePetNowFighting);
        BindText("UpgradePetUpFighting", Names.Attr_UpgradePetUpFighting);
        BindText("UpNaturalEvoName", Names.Attr_UpNaturalEvoName);
        BindText("UpNaturalEvoDesc", Names.Attr_UpNaturalEvoDesc);
        BindText("SkillPointInfo", Names.Attr_SkillPointInfo);
        BindText("BtnUpgradeText", Names.Attr_BtnUpgradeName);
        BindText("BtnFollowText", Names.Attr_BtnFollowName);
        BindSprite("PetTypeIcon", Names.Attr_PetTypeIcon);
        BindSprite("PetTypeZi", Names.Attr_PetTypeZi);
        BindSprite("PetQualityIcon", Names.Attr_PetQuality);
        BindSprite("UpgradeMaxQuality", Names.Attr_PetQuality);
        BindSprite("SupportSkillIcon", Names.Attr_SupportSkillIcon).HSVBinding.MemberName = Names.Attr_SupportSkillHSV;
        BindSprite("UpgradePetNowFrame", Names.Attr_UpgradePetNowFrame);
        BindSprite("UpgradePetNowIcon", Names.Attr_UpgradePetNowIcon);
        BindSprite("UpgradePetNowQuality", Names.Attr_UpgradePetNowQuality);
        BindSprite("UpgradePetUpFrame", Names.Attr_UpgradePetUpFrame);
        BindSprite("UpgradePetUpIcon", Names.Attr_UpgradePetUpIcon);
        BindSprite("UpgradePetUpQuality", Names.Attr_UpgradePetUpQuality);
        BindSprite("UpNaturalEvoIcon", Names.Attr_UpNaturalEvoIcon);
        BindFill("EXPBarFg", Names.Attr_EXPNumAmount);
        BindFill("UpMatBarFg", Names.Attr_FragNumAmount);
        Bind<ItemCellBinder>("FragmentCell").ItemBinding.MemberName = Names.Attr_UpgradeFragment;
    }

    protected override void EventsBinding()
    {
        BindToggle("SubPets", Names.Attr_SubPanelPets).OffWhenDisable = false;
        BindToggle("SubFormation", Names.Attr_SubPanelFormation).OffWhenDisable = false;
        BindToggle("SubCombination", Names.Attr_SubPanelCombination).OffWhenDisable = false;
        BindToggle("FnBtnLevel", Names.Attr_FnBtnLevel).OffWhenDisable = false;
        BindToggle("FnBtnUpgrade", Names.Attr_FnBtnUpgrade).OffWhenDisable = false;
        BindToggle("FnBtnSkillEvo", Names.Attr_FnBtnSkillEvo).OffWhenDisable = false;
        BindToggle("FnBtnWaken", Names.Attr_FnBtnWaken).OffWhenDisable = false;
        BindToggle("ToggleAttribute", Names.Attr_SubPanelSkillEvo).OffWhenDisable = false;
        BindToggle("ToggleNatural", Names.Attr_SubPanelNaturalEvo).OffWhenDisable = false;
        BindClick("MorphBtn", Names.Event_OnMorphBtnUp);
        BindClick("SPBtnBuy", Names.Event_OnSPBtnBuyUp);
        BindClick("BtnLevel1", Names.Event_OnBtnLevel1).EnabledBinding.MemberName = Names.Attr_BtnLevelOn;
        BindClick("BtnLevel10", Names.Event_OnBtnLevel10).EnabledBinding.MemberName = Names.Attr_BtnLevelOn;
        BindClick("BtnResetLevel", Names.Event_OnBtnResetLevel).EnabledBinding.MemberName = Names.Attr_BtnResetLevelOn;
        BindClick("BtnUpgradeObtain", Names.Event_OnBtnUpgradeObtainUp);
        BindClick("BtnUpgrade", Names.Event_OnBtnUpgradeUp).EnabledBinding.MemberName = Names.Attr_BtnUpgradeEnable;
        BindClick("BtnPreview", Names.Event_OnBtnPreview);
        BindClick("PieceExchangeBtn", Names.Event_OnBtnFragmentExchange);
        BindClick("SubPPIArrowL", Names.Event_OnPPIArrowL);
        BindClick("SubPPIArrowR", Names.Event_OnPPIArrowR);
        BindClick("BtnFollow", Names.Event_OnFollowUp);
        var support = Bind<Foundation.Core.Databinding.ButtonCustomBinder>("SupportSkill");
        support.OnDownBinding.MemberName = Names.Event_OnSupportSkillBtnDown;
        support.OnUpBinding.MemberName = Names.Event_OnSupportSkillBtnUp;
    }

    protected override void UpdateDataUI()
    {
        SetBack(true);
        ShowPart("BtnErrands", SystemOpenManager.IsSystemOn(SystemID.PetTask));
        ShowPart("ErrandsBadge", PetTaskManager.Instance.CheckIsExistAchieve() != null);
        PetBasicUIViewModel.Instance!.ResetAll();
    }
}
