using Package;

namespace Game;

/// <summary>One team, its leader always first.</summary>
public sealed class TeamData(long teamID, long leaderID)
{
    private long? opener;

    public long TeamID { get; } = teamID;

    public string TeamName { get; set; } = "";

    public long LeaderID { get; set; } = leaderID;

    public int MinLV { get; set; }

    public int MaxLV { get; set; }

    /// <summary>Who asks to join does so at once, while the one who wants it so leads.</summary>
    public bool IsAutoAgree { get => opener == LeaderID; set => opener = value ? LeaderID : null; }

    // What it wants to do together.

    public DungeonType.ENUM TargetDungeonType { get; private set; } = DungeonType.ENUM.MultiPvp;

    /// <summary>The first is the dungeon, where the target has several.</summary>
    public List<int> ChallengeIDParams { get; private set; } = [];

    public List<MemberResume> TeamRoleList { get; } = [];

    public bool IsMember(long roleID) => TeamRoleList.Exists(member => member.roleId == roleID);

    /// <param name="target">none for a team that wants to fight others</param>
    public void SetTarget(TeamDungeonInfo? target)
    {
        TargetDungeonType = target?.dungeonType ?? DungeonType.ENUM.MultiPvp;
        ChallengeIDParams = target?.dungeonParams ?? [];
    }

    public void Add2RoleMemberList(MemberResume member)
    {
        if (!IsMember(member.roleId))
        {
            TeamRoleList.Add(member);
        }
        PutTeamLeaderToFirst();
    }

    public void Update2RoleMemberList(MemberResume member)
    {
        var place = TeamRoleList.FindIndex(known => known.roleId == member.roleId);
        if (place >= 0)
        {
            TeamRoleList[place] = member;
        }
        PutTeamLeaderToFirst();
    }

    public void RemoveRoleMemberByID(long roleID)
    {
        TeamRoleList.RemoveAll(member => member.roleId == roleID);
        PutTeamLeaderToFirst();
    }

    /// <summary>Who stood there takes the leader's place.</summary>
    public void PutTeamLeaderToFirst()
    {
        var place = TeamRoleList.FindIndex(member => member.roleId == LeaderID);
        if (place > 0)
        {
            (TeamRoleList[0], TeamRoleList[place]) = (TeamRoleList[place], TeamRoleList[0]);
        }
    }
}
