using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class TeamSamples : ISamples
{
    private const int Elite = 201;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["TeamBasicUI"] = static () => Lead(static () => LinkNavigationManager.OpenTeamBasicUI()),
        ["TeamSettingUI"] = static () => Lead(static () => UIManagerControl.Instance.OpenUI("TeamSettingUI")),
        ["TeamJoinUI"] = static () => Teams.OpenSeekTeamUI(DungeonType.ENUM.Elite, Elite, null),
        ["InviteUI"] = static () => Lead(MultiInviteListUI.Open),
        ["TeamStartFightReplyUI"] = static () => Lead(static () => Teams.HandleTeamFightInvite(Elite, DungeonType.ENUM.Elite, 15, false)),
        ["MatchUI"] = static () => (LinkNavigationManager.OpenInFrontOfTown("MatchUI") as MatchUI)?.SetDataCanle(30, true, null, null),
        ["Figure"] = static () => FigureTime.Timer(12, null, null, 0.5f, true, false),
        ["MatchingTimeCalUI"] = static () => (LinkNavigationManager.OpenInFrontOfTown("MatchingTimeCalUI") as MatchingTimeCalUI)?.StartCal(),
        ["BattleTypeUI"] = static () => UIManagerControl.Instance.OpenUI("BattleTypeUI", null, true, UIType.FullScreen),
        ["EliteDungeonUI"] = static () => InstanceManagerUI.OpenEliteDungeonUI(),
        ["EliteInstanceDetailUI"] = static () => EliteInstanceDetailUI.Open(EliteDungeonManager.Instance.EliteDataList[0]),
        ["EliteNewOpenCopyTipUI"] = static () => (UIManagerControl.Instance.OpenUI("EliteNewOpenCopyTipUI") as EliteNewOpenCopyTipUI)!.RefreshUI("恭喜，石魈头领的难度2已经开启"),
        ["EliteMopResultUI"] = static () => (UIManagerControl.Instance.OpenUI("EliteMopResultUI") as EliteMopResultUI)!.Refresh([2, 20002], [300, 1]),
        ["SpecialInstanceDescUI"] = static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, 50703, 50702),
        ["MultiPlayerUI"] = static () => InstanceManagerUI.OpenMultiPlayerUI(),
        ["DarkTrialUI"] = static () => UIManagerControl.Instance.OpenUI("DarkTrialUI", null, true, UIType.FullScreen),
        ["DefendZeroUI"] = static () => UIManagerControl.Instance.OpenUI("DefendZeroUI", null, true, UIType.FullScreen),
        ["MultiBattlePassUI"] = static () =>
        {
            var view = (MultiBattlePassUIView)UIManagerControl.Instance.OpenUI("MultiBattlePassUI")!;
            (view.ObtainExps, view.ObtainCoins) = (1500, 640);
            view.SetRewardItem([KeyValuePair.Create(20002, 1L), KeyValuePair.Create(7, 2L)]);
            view.SetBossRewardItems(new() { [20004] = 1 });
            view.OnCountDown(10, null);
        },
        ["MultiBattleLoseUI"] = static () => ((MultiBattleLoseUI)UIManagerControl.Instance.OpenUI("MultiBattleLoseUI")!).OnCountDown(10, null),
    };

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    /// <summary>The role leads a team of two, and a third wants to join.</summary>
    private static void Lead(Action then)
    {
        if (!Teams.IsHaveTeam())
        {
            Teams.SendOrganizeTeamReq(DungeonType.ENUM.Elite, [Elite], SystemID.ExpertInstance);
            Teams.SendInvitePartnerReq(0); // the whole world
            Samples.When(static () => Teams.AskForJoinTeamList.Count > 1, static () => Teams.SendLeaderProcessAppointReq(Teams.AskForJoinTeamList[0].roleId, true));
        }
        Samples.When(static () => Teams.MyTeamData?.TeamRoleList.Count > 1, then);
    }
}
