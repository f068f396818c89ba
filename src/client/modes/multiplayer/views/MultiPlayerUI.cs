using GameData;
using Package;

namespace Game;

/// <summary>The fight of several players: when it is open, what it gives, and the ways into it.</summary>
public class MultiPlayerUI : UIBase<MultiPlayerUI>
{
    private const int UsualTimes = 3;
    private const int NoTimesText = 530380;

    private ListPool drops;
    private int joinTimes;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    /// <param name="id">the activity; there is only one of this kind</param>
    public void SettingUI(int id, string arg)
    {
        if (id != (int)ActivityType.MultiPeople)
        {
            return;
        }
        joinTimes = ActivityCenterManager.GetActivityCfgData(id)?.num ?? UsualTimes;
        ResourceManager.SetTexture(FindComponent<RawImage>("ImageMap"), GetSetting("Background"));
        FindComponent<Text>("activityTime").Content = ActivityCenterManager.Instance.GetActivityOpenTimeByActivityType(id);
        var items = DataReader<TongGuanDiaoLuo>.DataList.FirstOrDefault()?.ItemIds ?? [];
        drops.Create(items.Count, index => drops.GetItemComponent<RewardItem>(index).SetRewardItem(items[index], 0));
        OnRefreshChallengeCount(MultiPlayerManager.Instance.remainChallengeTimes);
    }

    /// <param name="count">times that are left today</param>
    public void OnRefreshChallengeCount(int count) => FindComponent<Text>("TextTimes").Content = $"{Math.Max(0, joinTimes - count)}/{joinTimes}";

    public void RefreshUI()
    {
        FindTransform("haveTeamButtons").SceneObject.SetActive(Teams.IsHaveTeam());
        FindTransform("noTeamButtons").SceneObject.SetActive(!Teams.IsHaveTeam());
    }

    protected override void InitUI()
    {
        base.InitUI();
        drops = FindComponent<ListPool>("Drop");
        On("quickEnterBtn", OnClickQuickEnterTeamBtn);
        On("createTeamBtn", static () => MultiPlayerManager.Instance.OnMakeTeam(DungeonType.ENUM.Team, [], SystemID.MultiInstance));
        On("beginButton", MultiPlayerManager.Instance.CheckCanStartFight);
        On("MyTeamButton", OnClickMyTeamBtn);
        On("introductionBtn", OnClickIntroduction);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.CreateTeamSuccess, OnCreateTeamSuccess);
        Listen<int>(EventNames.RefreshChallengeCount, OnRefreshChallengeCount);
        Listen(EventNames.LeaveTeamNty, RefreshUI);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, GetNumber("title"));
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
        SettingUI((int)ActivityType.MultiPeople, "");
        RefreshUI();
    }

    private static string GetSetting(string key) => GameTables.Instance.Row<MultiCopy>(key)?.value ?? "";

    private static int GetNumber(string key) => GameDataUtils.ToNumber(GetSetting(key));

    private static void OnClickQuickEnterTeamBtn()
    {
        if (!ActivityCenterManager.Instance.CheckActivityIsOpen((int)ActivityType.MultiPeople))
        {
            Toast.ShowNotNow();
        }
        else if (MultiPlayerManager.Instance.remainChallengeTimes <= 0)
        {
            Toast.Show(NoTimesText);
        }
        else
        {
            MultiPlayerManager.Instance.SendDarkTrainQuickEnterReq();
        }
    }

    private static void OnClickMyTeamBtn() => Teams.ShowTeamFor(DungeonType.ENUM.Team, []);

    private void OnCreateTeamSuccess()
    {
        RefreshUI();
        if (UIManagerControl.Instance.IsOpen("MultiPlayerUI"))
        {
            OnClickMyTeamBtn();
        }
    }

    private static void OnClickIntroduction() =>
        SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, GetNumber("Rule"), GetNumber("introduction"));
}
