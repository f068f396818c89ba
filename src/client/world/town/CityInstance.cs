/*
 * Brings the role into a town and chooses the view that opens there. SetCommonLogic goes to
 * ArriveInTown, at times by way of a film; that plays an opening effect and passes on ShowTown,
 * which opens the UI, takes up navigation again and announces EnteredCity, on which NPCManager
 * puts in its NPCs. ShowTownUI uses up what the last scene left in the view settings.
 */
namespace Game;

/// <summary>What goes on while the role is in a town.</summary>
public partial class CityInstance : InstanceParent
{
    /// <summary>Whose results lead back to where they were entered, also when a task led there.</summary>
    private static readonly InstanceType[] Contests =
        [InstanceType.Arena, InstanceType.GangFight, InstanceType.SurvivalChallenge, InstanceType.Element, InstanceType.Defence];

    public static CityInstance Instance { get; } = new();

    /// <summary>Since the login.</summary>
    public bool HasEnteredCityBefore { get; set; }

    public override void PreLoadData(int sceneID)
    {
        LoadingRes.Instance.ExtractCityUiPrefab();
        LoadingRes.Instance.ExtractCityFXSpines();
    }

    public override void SetCommonLogic()
    {
        // Without a role the flag stays unset, so the next call still counts as the first arrival.
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        // Read before the flag is set, because both conditions below need the old value.
        var isFirst = !HasEnteredCityBefore;
        HasEnteredCityBefore = true;
        if (isFirst)
        {
            EventDispatcher.Broadcast(CityManagerEvent.ReTriggerTaskOfLogin);
        }
        if (isFirst && self.Lv == 1 && Application.Platform != Platform.Desktop)
        {
            ClientApp.Instance.StartRoutine(ClientApp.Instance.PlayCGMovie(ArriveInTown));
        }
        else
        {
            ArriveInTown();
        }
    }

    /// <summary>After a fight the view comes back from which it began, unless its result, or its task, led elsewhere.</summary>
    public void ShowTownUI()
    {
        UIManagerControl.Instance.FakeHideAllUI(false, UINodeBit.BitDefault);
        GuideManager.Instance.StopGuideIfInstance();
        var views = SceneLoadedUIManager.Instance;
        // The chosen view is kept after a battle click, after a task's instance that is no
        // contest, or when the last scene was no battle. An Arena fight with a task but without
        // the click meets none of these, so the previous view returns.
        var isChosen = views.IsFromBattleClick
            || (InstanceManager.IsLastInstanceWithTask && !Contests.Contains(InstanceManager.LastInstanceType))
            || MySceneManager.Instance.LastSceneType != SceneType.Battle;
        EventDispatcher.Broadcast(isChosen ? SceneLoadedUISetting.CurrentType : SceneLoadedUISetting.SHOW_PREVIOUS_UI);
        // Both are reset only after the broadcast has read them; otherwise the next arrival would
        // inherit this choice.
        views.IsFromBattleClick = false;
        SceneLoadedUISetting.CurrentType = SceneLoadedUISetting.SHOW_TOWN_UI;
    }

    private void ArriveInTown() => FXSpineManager.Instance.ShowBattleStart2(ShowTown);

    private void ShowTown()
    {
        LoadingUIView.Close();
        TownUI.IsOpenAnimationOn = true;
        ShowTownUI();
        // A role that was on its way when the scene changed goes on from here.
        if (EntityWorld.Instance.EntSelf is { IsNavGoingOn: true })
        {
            EventDispatcher.Broadcast(EventNames.BeginNav);
        }
        MySceneManager.Instance.PlayBGM();
        EventDispatcher.BroadcastAsync(CityManagerEvent.EnteredCity);
        FirstArrival.Show();
    }
}
