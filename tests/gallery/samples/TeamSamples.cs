using Game;
using Package;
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
        ["TeamStartFightReplyUI"] = static () =>
        {
            Join();
            TeamBasicManager.Instance.HandleTeamFightInvite(0, DungeonType.ENUM.Elite, 15, false);
        },
        ["MatchUI"] = static () => (LinkNavigationManager.OpenInFrontOfTown("MatchUI") as MatchUI)?.SetDataCanle(30, true, null, null),
        ["Figure"] = static () => FigureTime.Timer(12, null, null, 0.5f, true, false),
        ["MatchingTimeCalUI"] = static () => (LinkNavigationManager.OpenInFrontOfTown("MatchingTimeCalUI") as MatchingTimeCalUI)?.StartCal(),
    };

    /// <summary>The role leads a team of two, and a third wants to join.</summary>
    private static void Join()
    {
        var self = EntityWorld.Instance.EntSelf!;
        var team = new TeamBaseInfo { teamId = 1, leaderId = (ulong)self.ID, minLv = 10, maxLv = 60 };
        team.memberResume.Add(new MemberResume { roleId = self.ID, name = self.Name, career = (CareerType.CT)self.TypeID, level = 23, fighting = 18200 });
        team.memberResume.Add(new MemberResume { roleId = 7, name = "沈青衣", career = CareerType.CT.Engineer, level = 21, fighting = 15400, vipLv = 3, friendshipValue = 40 });
        Hear(JoinTeamNty.OP, new JoinTeamNty { teamInfo = team, dungeonInfo = new TeamDungeonInfo { dungeonType = DungeonType.ENUM.Elite, dungeonParams = { 1 } } });
        Hear(AppointJoinTeamInfoNty.OP, new AppointJoinTeamInfoNty { resume = new MemberResume { roleId = 8, name = "陆长风", career = CareerType.CT.Thug, level = 22, fighting = 16100 } });
    }

    private static void Hear(short opCode, object record) => NetworkService.Instance.HandlePacketData(opCode, (Status.SUCCESS, record), ServerType.Data);
}
