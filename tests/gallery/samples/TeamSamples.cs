using Game;
using Package;
using Play;
using XNetwork;
using Action = System.Action;

namespace ViewGallery;

internal sealed class TeamSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["TeamBasicUI"] = static () =>
        {
            Join();
            LinkNavigationManager.OpenTeamBasicUI();
        },
        ["TeamSettingUI"] = static () =>
        {
            Join();
            UIManagerControl.Instance.OpenUI("TeamSettingUI");
        },
        ["TeamJoinUI"] = static () =>
        {
            TeamBasicManager.Instance.OpenSeekTeamUI(DungeonType.ENUM.Elite, 202, null);
            var found = new FindTeamInfoRes();
            for (var id = 1; id <= 5; id++)
            {
                var team = new TeamBaseInfo { teamId = id, minLv = 10 + id, maxLv = 60 };
                team.memberResume.AddRange(Mates.Take(1 + id % 3));
                found.teamInfo.Add(team);
            }
            TeamBasicManager.Instance.AddJoinTeamTimer(2, 24);
            TimerHeap.AddTimer(300, 0, () => News.Hear(found)); // after the server's own answer
        },
        ["InviteUI"] = static () =>
        {
            Join();
            UIManagerControl.Instance.OpenUI("InviteUI");
            News.Hear(new GetRoleResumeListRes { buddyRoleList = { Mates[0], Mates[1], Mates[2] } });
        },
        ["TeamStartFightReplyUI"] = static () =>
        {
            Join();
            TeamBasicManager.Instance.HandleTeamFightInvite(0, DungeonType.ENUM.Elite, 15, false);
        },
        ["MatchUI"] = static () => (LinkNavigationManager.OpenInFrontOfTown("MatchUI") as MatchUI)?.SetDataCanle(30, true, null, null),
        ["Figure"] = static () => FigureTime.Timer(12, null, null, 0.5f, true, false),
        ["MatchingTimeCalUI"] = static () => (LinkNavigationManager.OpenInFrontOfTown("MatchingTimeCalUI") as MatchingTimeCalUI)?.StartCal(),
        ["BattleTypeUI"] = static () => UIManagerControl.Instance.OpenUI("BattleTypeUI", null, true, UIType.FullScreen),
        ["EliteDungeonUI"] = static () =>
        {
            MeetElites();
            InstanceManagerUI.OpenEliteDungeonUI();
            EventDispatcher.Broadcast(EventNames.UpdataEliteInfo);
        },
        ["EliteInstanceDetailUI"] = static () =>
        {
            MeetElites();
            EliteInstanceDetailUI.Open(EliteDungeonManager.Instance.EliteDataList[0]);
        },
        ["EliteNewOpenCopyTipUI"] = static () => (UIManagerControl.Instance.OpenUI("EliteNewOpenCopyTipUI") as EliteNewOpenCopyTipUI)!.RefreshUI("恭喜，石魈头领的难度2已经开启"),
        ["EliteMopResultUI"] = static () => (UIManagerControl.Instance.OpenUI("EliteMopResultUI") as EliteMopResultUI)!.Refresh([2, 20002], [300, 1]),
        ["SpecialInstanceDescUI"] = static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, 50703, 50702),
        ["MultiPlayerUI"] = static () =>
        {
            News.Hear(new PveTodayChallengeCountNty { count = 2 });
            InstanceManagerUI.OpenMultiPlayerUI();
        },
        ["DarkTrialUI"] = static () =>
        {
            News.Hear(new MultiPveInfoNty { todayPlayerTimes = 1 });
            News.Hear(new MultiPveBestRecordInfoNty { records = { new MultiPveBestRecordInfoNty.BestRecordInfo { dungeonId = 12211, passTime = 140 } } });
            UIManagerControl.Instance.OpenUI("DarkTrialUI", null, true, UIType.FullScreen);
        },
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

    private static readonly MemberResume[] Mates =
    [
        new() { roleId = 11, name = "陆长风", career = CareerType.CT.Thug, level = 22, fighting = 16100, vipLv = 12, friendshipValue = 30 },
        new() { roleId = 12, name = "沈青衣", career = CareerType.CT.Engineer, level = 21, fighting = 15400 },
        new() { roleId = 13, name = "叶知秋", career = CareerType.CT.MadWarrior, level = 25, fighting = 21900, vipLv = 3 },
    ];

    /// <summary>The role leads a team of two, and a third wants to join.</summary>
    private static void Join()
    {
        var self = EntityWorld.Instance.EntSelf!;
        var team = new TeamBaseInfo { teamId = 1, leaderId = (ulong)self.ID, minLv = 10, maxLv = 60 };
        team.memberResume.Add(new MemberResume { roleId = self.ID, name = self.Name, career = (CareerType.CT)self.TypeID, level = 23, fighting = 18200 });
        team.memberResume.Add(new MemberResume { roleId = 7, name = "沈青衣", career = CareerType.CT.Engineer, level = 21, fighting = 15400, vipLv = 3, friendshipValue = 40 });
        News.Hear(new JoinTeamNty { teamInfo = team, dungeonInfo = new TeamDungeonInfo { dungeonType = DungeonType.ENUM.Elite, dungeonParams = { 1 } } });
        News.Hear(new AppointJoinTeamInfoNty { resume = new MemberResume { roleId = 8, name = "陆长风", career = CareerType.CT.Thug, level = 22, fighting = 16100 } });
    }

    /// <summary>The first arena is open, with the easiest grades.</summary>
    private static void MeetElites()
    {
        News.Hear(new EliteCopyPush { info = { new MapInfo { mapId = 1, openFlag = true } } });
        News.Hear(new GetEliteCopyInfoRes { info = { new EliteCopyInfo { mapId = 1, copyId = 201, clearance = true }, new EliteCopyInfo { mapId = 1, copyId = 202 } } });
    }
}
