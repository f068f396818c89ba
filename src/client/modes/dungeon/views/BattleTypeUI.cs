namespace Game;

/// <summary>The kinds of fights. Those that aren't there yet are left out.</summary>
public class BattleTypeUI : UIBase<BattleTypeUI>
{
    private const int Title = 110022;
    private const int OpensText = 530533;

    private readonly List<(string Entry, int System)> kinds = [];

    protected override void InitUI()
    {
        base.InitUI();
        On("ItemStory", "InstanceSelectUI", SystemID.Normal, static () => InstanceManagerUI.OpenTheLastInstanceSelectUI(InstanceType.DungeonNormal));
        On("ItemInstance", "EliteDungeonUI", SystemID.ExpertInstance, InstanceManagerUI.OpenEliteDungeonUI);
        On("ItemMulti", "MultiPlayerUI", SystemID.MultiInstance, InstanceManagerUI.OpenMultiPlayerUI);
        On("ItemPVP", "PVPUI", SystemID.PVP, static () => LinkNavigationManager.OpenPVPUI(false));
        On("ItemGangFight", "GangFightUI", SystemID.Melee, LinkNavigationManager.OpenGangFightUI);
        On("ItemSC", "SurvivalChallengeUI", SystemID.SurvivalChallenge, LinkNavigationManager.OpenSurvivalChallengeUI);
        On("ItemSpecialInstance", "SpecialInstanceUI", SystemID.SpecialInstance, LinkNavigationManager.OpenSpecialInstanceUI);
        On("ItemElement", "MemCollabUI", SystemID.MemCollab, LinkNavigationManager.OpenMemCollabUI);
    }

    protected override void AddListeners() => Listen(EventNames.ShowCanGetRewardNty, () => ShowTip(true));

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        EventDispatcher.Broadcast(EventNames.RefreshTipsButtonStateInUIBase, (UIBase)this);
        ShowTip(false);
        kinds.ForEach(ShowWhetherOpen);
    }

    private void ShowTip(bool isShow) => FindTransform("ButtonTips").SceneObject.SetActive(isShow);

    private void ShowWhetherOpen((string Entry, int System) kind)
    {
        var card = FindTransform(kind.Entry);
        var isOpen = SystemOpenManager.Instance.IsSystemOn(kind.System);
        card.Find("Glow")!.SceneObject.SetActive(isOpen);
        ImageColorMgr.SetImageColor(card.Find("Icon")!.GetComponent<Image>(), !isOpen);
        card.Find("About")!.SceneObject.SetActive(isOpen);
        var level = card.Find("Level")!;
        level.SceneObject.SetActive(!isOpen);
        level.GetComponent<Text>()!.Content = Words.Of(OpensText, SystemOpenManager.Instance.GetSystemOpenLv(kind.System));
    }

    private void On(string entry, string view, int system, Action open)
    {
        kinds.Add((entry, system));
        var button = FindComponent<ButtonCustom>(entry);
        button.onClickCustom = _ => open();
        button.SceneObject.SetActive(LinkNavigationManager.IsBuilt(view));
    }
}
