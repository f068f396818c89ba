namespace Game;

/// <summary>What goes on while the role is in a town.</summary>
public partial class CityInstance : InstanceParent
{
    private static CityInstance instance;

    public static CityInstance Instance => instance ??= new CityInstance();

    /// <summary>Since the login.</summary>
    public bool HasEnteredCityBefore { get; set; }

    public override void PreLoadData(int sceneID)
    {
        LoadingRes.Instance.ExtractCityUiPrefab();
        LoadingRes.Instance.ExtractCityFXSpines();
    }

    public override void SetCommonLogic()
    {
        if (EntityWorld.Instance.EntSelf == null)
        {
            return;
        }
        if (!HasEnteredCityBefore)
        {
            HasEnteredCityBefore = true;
            EventDispatcher.Broadcast(MainTaskManager.EventNames.ReTriggerTaskOfLogin);
        }
        FXSpineManager.Instance.ShowBattleStart2(ShowTown);
    }

    /// <summary>After a fight the view comes back from which it began, unless the result led elsewhere.</summary>
    public void ShowTownUI()
    {
        UIManagerControl.Instance.FakeHideAllUI(false, UINodeBit.BitDefault);
        var views = SceneLoadedUIManager.Instance;
        var isChosen = views.IsFromBattleClick || MySceneManager.Instance.LastSceneType != SceneType.Battle;
        EventDispatcher.Broadcast(isChosen ? SceneLoadedUISetting.CurrentType : SceneLoadedUISetting.SHOW_PREVIOUS_UI);
        views.IsFromBattleClick = false;
        SceneLoadedUISetting.CurrentType = SceneLoadedUISetting.SHOW_TOWN_UI;
    }

    private void ShowTown()
    {
        LoadingUIView.Close();
        ShowTownUI();
        MySceneManager.Instance.PlayBGM();
        EventDispatcher.BroadcastAsync(CityManagerEvent.EnteredCity);
    }
}
