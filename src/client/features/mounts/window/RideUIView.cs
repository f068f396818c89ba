/*
 * Ties the scene's nodes to members of RideUIViewModel by name, and draws what plain bindings
 * don't carry: the lists of mounts and break items, the attribute lines, the skill slots and the
 * model on the stage. UpdateDataUI has the model reset itself, the model's refresh calls back
 * ShowMounts, and the callback of that list hands the chosen mount to Model.ShowSelectedRide,
 * which fills the rest. InitUI has to run before the Show methods, since they use the lists that
 * it makes. A change of goods starts the same refresh while the window is visible.
 */
using Package;
using Names = Game.RideUIViewModel.Names;

namespace Game;

/// <summary>The player's mounts: the chosen one between all that he has and what makes it stronger.</summary>
public partial class RideUIView : UIBase<RideUIView>
{
    private const int Title = 110053;
    private const int LevelUpEffect = 917;
    private const int UpgradeEffect = 918;
    private const int OpensText = 530144;

    private ChoiceList<RideItem, MountInfo> mounts;
    private ChoiceList<RideItem, int> breakItems;
    private ListPool skillSlots;

    /// <summary>
    /// Found in InitUI and null until then. The view model reaches through it too, to set and show
    /// the model of the chosen mount.
    /// </summary>
    public PetTaskResultModel Stage { get; private set; }

    /// <summary>The thing that the break buttons take.</summary>
    public int BreakItem { get; private set; }

    /// <summary>
    /// Read anew at each use, so the view keeps no reference of its own. It needs the view model's
    /// Awake to have run, as the "!" checks nothing.
    /// </summary>
    private static RideUIViewModel Model => RideUIViewModel.Instance!;

    /// <param name="chosen">below 0 the first one</param>
    public void ShowMounts(List<MountInfo> owned, int chosen) => mounts.Show(owned, Math.Max(0, chosen));

    /// <summary>Attributes by the ids of their names, as they are and as they will be.</summary>
    public void ShowLines(string line, params ReadOnlySpan<(int Name, string Now, string Next)> attributes)
    {
        for (var i = 0; i < attributes.Length; i++)
        {
            // Rows in the scene count from 1: the second attribute of "LevelAttr" goes to the node
            // LevelAttr2. A next value equal to the present one becomes "", which is how a mount
            // at its last level shows no gain.
            var (name, now, next) = attributes[i];
            FindComponent<GrowthLine>(line + (i + 1)).Show(Words.Of(name), now, next == now ? "" : next);
        }
    }

    public void ShowLevelItem(int item)
    {
        var held = BackpackManager.Instance.OnGetGoodCount(item);
        FindComponent<ItemCell>("LevelItem").Show(item);
        SetText("LevelItemCount", held.ToString());
    }

    /// <summary>
    /// Keeps the player's choice through a refresh: with BreakItem in the second place the index is
    /// 1. Before any choice BreakItem is 0, IndexOf gives -1, and Max turns that into the first
    /// place.
    /// </summary>
    public void ShowBreakItems(List<int> items) => breakItems.Show(items, Math.Max(0, items.IndexOf(BreakItem)));

    /// <summary>The places for skills that a mount has in the end.</summary>
    /// <param name="chosen">-1 for none</param>
    public void ShowSkillSlots(MountInfo? mount, int count, int chosen) => skillSlots.Create(count, place =>
    {
        var slot = skillSlots.GetItemComponent<RideSkillSlot>(place);
        slot.SetItem(place, mount!);
        slot.SetSelected(place == chosen);
    });

    public void AnimSuccessOfLevelUp() => Stage.PlayFX(LevelUpEffect);

    public void AnimSuccessOfUpgradeUp() => Stage.PlayFX(UpgradeEffect);

    protected override void InitUI()
    {
        base.InitUI();
        Stage = FindComponent<PetTaskResultModel>("Stage");
        skillSlots = FindComponent<ListPool>("RideSkillList");
        // One function fills a cell, the other takes the chosen mount. Both are static and read
        // Model when they run, so the list may be made before the view model is needed.
        mounts = new(FindComponent<ListPool>("RideItemList"), static (cell, mount) => cell.SetItem(mount), static mount => Model.ShowSelectedRide(mount));
        // The count is read when a cell is filled, so new goods show up here after another
        // ShowBreakItems.
        breakItems = new(
            FindComponent<ListPool>("BreakItems"), static (cell, item) => cell.SetItem(item, BackpackManager.Instance.OnGetGoodCount(item).ToString()), ChooseBreakItem);
        // Set once for the life of the window; the refresh methods don't touch this icon.
        ResourceManager.SetSprite(FindComponent<Image>("UpgradeEXPIcon"), GameDataUtils.GetItemIcon(RideManager.Instance.UpgradeItemId));
        InitSoul();
    }

    protected override void DataBinding()
    {
        // A panel follows the same member that its toggle writes in EventsBinding: the press sets
        // the property, and the property shows the panel. A name changed here has to change there
        // too.
        BindVisible("PanelAttr", Names.Attr_SubBtnAttr);
        BindVisible("PanelSkill", Names.Attr_SubBtnSkill);
        BindVisible("SubBtnSkillBadge", Names.Attr_SubBtnSkillBadge);
        BindVisible("BtnUnload", Names.Attr_BtnUnloadShow);
        BindVisible("PanelBag", Names.Attr_SubBtnBag);
        BindVisible("PanelLevel", Names.Attr_FnBtnLevel);
        BindVisible("PanelUpgrade", Names.Attr_FnBtnUpgrade);
        BindVisible("PanelBreak", Names.Attr_FnBtnBreak);
        BindVisible("SubBtnAttrBadge", Names.Attr_SubBtnAttrBadge);
        BindVisible("FnBtnLevelBadge", Names.Attr_FnBtnLevelBadge);
        // The tab and both of its buttons share one member, so their dots light up and go out
        // together.
        BindVisible("BtnLevel1Badge", Names.Attr_FnBtnLevelBadge);
        BindVisible("BtnLevel10Badge", Names.Attr_FnBtnLevelBadge);
        BindVisible("FnBtnUpgradeBadge", Names.Attr_FnBtnUpgradeBadge);
        BindVisible("BtnUpgradeBadge", Names.Attr_FnBtnUpgradeBadge);
        BindVisible("FnBtnBreakBadge", Names.Attr_FnBtnBreakBadge);
        // One flag serves two nodes: "Owned" shows with a mount, "None" without.
        BindVisible("Owned", Names.Attr_HasMount).InverseTarget = FindTransform("None").SceneObject;
        BindVisible("BtnActivation", Names.Attr_BtnActivationShow);
        BindVisible("LevelButtons", Names.Attr_BtnLevelShow);
        BindVisible("BtnUpgrade", Names.Attr_BtnUpgradeShow);
        // RefreshBreakUI empties BreakNoTip when it shows these buttons, so the player sees either
        // the buttons or the reason for their absence.
        BindVisible("BreakButtons", Names.Attr_BreakShow);
        BindText("RideName", Names.Attr_RideName);
        BindText("BattlePower", Names.Attr_BattlePower);
        BindText("BtnRideText", Names.Attr_BtnRideName);
        BindText("MountLevel", Names.Attr_LevelNum);
        BindText("LevelEXPNum", Names.Attr_LevelEXPNum);
        BindText("MountGrade", Names.Attr_UpgradeNum);
        BindText("UpgradeEXPNum", Names.Attr_UpgradeEXPNum);
        BindText("BtnUpgradeName", Names.Attr_BtnUpgradeName);
        BindText("BreakNoTip", Names.Attr_BreakNoTip);
        BindText("PanelSkillName", Names.Attr_PanelSkillName);
        BindText("PanelSkillDesc", Names.Attr_PanelSkillDesc);
        BindSprite("RideRarityIcon", Names.Attr_RideRarityIcon);
        BindFill("LevelEXPBarFg", Names.Attr_LevelEXPAmount);
        BindFill("UpgradeEXPBarFg", Names.Attr_UpgradeEXPAmount);
        BindList("BagItems", "BackpackItem", Names.Attr_BagItems);
        BindSoul();
    }

    protected override void EventsBinding()
    {
        BindToggle("SubBtnAttr", Names.Attr_SubBtnAttr).OffWhenDisable = false;
        // The level goes in as a function, so it is read when the toggle or its background is
        // pressed and not fixed at binding.
        Limit("SubBtnSkill", Names.Attr_SubBtnSkill, static () => RideManager.Instance.SkillLvLimit);
        BindToggle("SubBtnBag", Names.Attr_SubBtnBag).OffWhenDisable = false;
        BindToggle("FnBtnLevel", Names.Attr_FnBtnLevel).OffWhenDisable = false;
        BindToggle("FnBtnUpgrade", Names.Attr_FnBtnUpgrade).OffWhenDisable = false;
        Limit("FnBtnBreak", Names.Attr_FnBtnBreak, static () => RideManager.Instance.BreakLvLimit);
        BindClick("BtnActivation", Names.Event_OnBtnActivation);
        BindClick("BtnRide", Names.Event_OnBtnRide);
        BindClick("BtnInherit", Names.Event_OnBtnInherit);
        BindClick("BtnBook", Names.Event_OnBtnBook);
        BindClick("BtnObtain", Names.Event_OnBtnObtain);
        BindClick("BtnQuestion", Names.Event_OnBtnQuestion);
        BindClick("BtnLevel1", Names.Event_OnBtnLevelOne);
        // In spite of the node's name this isn't ten levels: OnBtnLevelAll sends the request with
        // isAll set.
        BindClick("BtnLevel10", Names.Event_OnBtnLevelAll);
        // A second binding on the same button: BtnUpgradeOn enables it, and RefreshUpgradeUI sets
        // that by the role's rank.
        BindClick("BtnUpgrade", Names.Event_OnBtnUpgrade).EnabledBinding.MemberName = Names.Attr_BtnUpgradeOn;
        BindClick("BtnBreak1", Names.Event_OnBtnBreak1);
        BindClick("BtnBreak10", Names.Event_OnBtnBreak10);
        BindClick("BtnUnload", Names.Event_OnBtnUnload);
    }

    protected override void AddListeners() => Listen(EventNames.OnUpdateGoods, RefreshIfShown);

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, "", GoBack);
        // Whoever opens the window may pass a mount's cfgId. It has to be stored before ResetAll,
        // whose refresh looks for the chosen mount by RideCfgID. Without a number above 0 the
        // static value stays, and with it the last choice.
        if (UIBaseHelp.GetCustomData(prefabName) is int and > 0 and var linked)
        {
            RideUIViewModel.RideCfgID = linked;
        }
        Model.ResetAll();
    }

    /// <summary>A tab that opens with a level of the role: a press before tells which.</summary>
    private void Limit(string toggle, string member, Func<int> level)
    {
        var binder = BindToggle(toggle, member);
        binder.OffWhenDisable = false;
        // With a level of 30 the tab is limited at 29 and free at 30. Without a role the
        // comparison with null gives false, so there is no limit then.
        binder.m_actionToggleLimit = limited => limited.m_isToggleLimit = EntityWorld.Instance.EntSelf?.Lv < level();
        // The press that explains the limit is caught by a separate node, named after the toggle
        // with "Bg" behind it; such a node has to exist for each toggle given here.
        XUtility.AddMissingComponent<ButtonCustom>(FindTransform(toggle + "Bg").SceneObject).onClickCustom =
            _ => Toast.Show(OpensText, level());
    }

    private void ChooseBreakItem(int item)
    {
        // Kept for later: the view model's Break reads it when a break button is pressed, and
        // ShowBreakItems uses it to find the choice again.
        BreakItem = item;
        SetText("BreakItemName", GameDataUtils.GetItemName(item, true));
    }

    private void RefreshIfShown()
    {
        // A hidden window needs no refresh, because UpdateDataUI brings everything up to date
        // through ResetAll.
        if (isVisible)
        {
            Model.RefreshUI();
        }
    }
}
