namespace Game;

/// <summary>The kinds of fights. Those that aren't there yet are left out.</summary>
public class BattleTypeUI : UIBase<BattleTypeUI>
{
    private const int Title = 110022;

    protected override void InitUI()
    {
        base.InitUI();
        On("ItemStory", "InstanceSelectUI", static () => InstanceManagerUI.OpenTheLastInstanceSelectUI(InstanceType.DungeonNormal));
        On("ItemInstance", "EliteDungeonUI", InstanceManagerUI.OpenEliteDungeonUI);
        On("ItemMulti", "MultiPlayerUI", InstanceManagerUI.OpenMultiPlayerUI);
        On("ItemPVP", "PVPUI", static () => LinkNavigationManager.OpenPVPUI(false));
        On("ItemGangFight", "GangFightUI", LinkNavigationManager.OpenGangFightUI);
        On("ItemSC", "SurvivalChallengeUI", LinkNavigationManager.OpenSurvivalChallengeUI);
        On("ItemSpecialInstance", "SpecialInstanceUI", LinkNavigationManager.OpenSpecialInstanceUI);
        On("ItemElement", "MemCollabUI", LinkNavigationManager.OpenMemCollabUI);
    }

    protected override void AddListeners() => Listen(EventNames.ShowCanGetRewardNty, () => ShowTip(true));

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        EventDispatcher.Broadcast(EventNames.RefreshTipsButtonStateInUIBase, (UIBase)this);
        ShowTip(false);
    }

    private void ShowTip(bool isShow) => FindTransform("ButtonTips").SceneObject.SetActive(isShow);

    private void On(string entry, string view, Action open)
    {
        var button = FindComponent<ButtonCustom>(entry);
        button.onClickCustom = _ => open();
        button.SceneObject.SetActive(LinkNavigationManager.IsBuilt(view));
    }
}
