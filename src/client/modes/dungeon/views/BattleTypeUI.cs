namespace Game;

/// <summary>The kinds of fights.</summary>
public class BattleTypeUI : UIBase<BattleTypeUI>
{
    private const int Title = 110022;
    private const int OpensText = 530533;

    private readonly List<(string Entry, int System)> kinds = [];

    protected override void InitUI()
    {
        base.InitUI();
        On("ItemStory", SystemID.Normal, static () => InstanceManagerUI.OpenTheLastInstanceSelectUI(InstanceType.DungeonNormal));
        On("ItemInstance", SystemID.ExpertInstance, InstanceManagerUI.OpenEliteDungeonUI);
        On("ItemMulti", SystemID.MultiInstance, InstanceManagerUI.OpenMultiPlayerUI);
        On("ItemPVP", SystemID.PVP, static () => LinkNavigationManager.OpenPVPUI(false));
        On("ItemGangFight", SystemID.Melee, LinkNavigationManager.OpenGangFightUI);
        On("ItemSC", SystemID.SurvivalChallenge, LinkNavigationManager.OpenSurvivalChallengeUI);
        On("ItemSpecialInstance", SystemID.SpecialInstance, LinkNavigationManager.OpenSpecialInstanceUI);
        On("ItemElement", SystemID.MemCollab, LinkNavigationManager.OpenMemCollabUI);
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
        var isOpen = SystemOpenManager.IsSystemOn(kind.System);
        card.Find("Glow")!.SceneObject.SetActive(isOpen);
        ImageColorMgr.SetImageColor(card.Find("Icon")!.GetComponent<Image>(), !isOpen);
        card.Find("About")!.SceneObject.SetActive(isOpen);
        var level = card.Find("Level")!;
        level.SceneObject.SetActive(!isOpen);
        level.GetComponent<Text>()!.Content = Words.Of(OpensText, SystemOpenManager.GetSystemOpenLv(kind.System));
    }

    private void On(string entry, int system, Action open)
    {
        kinds.Add((entry, system));
        FindComponent<ButtonCustom>(entry).onClickCustom = _ => open();
    }
}
