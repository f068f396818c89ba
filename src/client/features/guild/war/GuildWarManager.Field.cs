using Package;
using MemberCompare = System.Comparison<Game.GuildMemberInfoInGuildWarScene>;

namespace Game;

/// <summary>The running match: what both guilds hold, how the own role does, and what has happened.</summary>
public partial class GuildWarManager
{
    private const int UsualReports = 10;

    /// <summary>The brief with this number counts the whole city.</summary>
    private const int WholeCity = 0;

    /// <summary>Asks for the own members wherever they are.</summary>
    private const int Everywhere = -1;

    private const int InCityText = 530077;
    private const int LyingText = 530078;
    private const int AtMineText = 530079;

    private List<GuildMemberInfoInGuildWarScene>? myGuildMemberInSceneList;

    /// <summary>With so many resources a guild has won.</summary>
    public int MaxResouceNum { get; private set; }

    public int MaxReportNum { get; private set; } = UsualReports;

    /// <summary>In the city and its mines; -1 while it isn't told.</summary>
    public int MyGuildPeopleCount
    {
        get;
        set
        {
            field = value;
            MyGuildWarResourceInfo?.GuildMemberNum = value;
        }
    } = -1;

    public int EnemyGuildPeopleCount
    {
        get;
        set
        {
            field = value;
            EnemyGuildWarResourceInfo?.GuildMemberNum = value;
        }
    } = -1;

    public GuildResourceInfo? MyGuildWarResourceInfo { get; private set; }

    public GuildResourceInfo? EnemyGuildWarResourceInfo { get; private set; }

    /// <summary>What the role has gathered in this match.</summary>
    public int RoleTotalResourceNum
    {
        get;
        set
        {
            field = value;
            TownUI.Instance?.SetCurResoucePointNum($"{value}");
            BattleUI.Instance?.SetRewardPreviewDefaultExpText(value);
        }
    }

    /// <summary>Of the battle at the present mine.</summary>
    public int RoleInFieldResourceNum { get; set; }

    public int RoleKillCount
    {
        get;
        set
        {
            field = value;
            MineAndReportUI.Instance?.SetKillData();
        }
    }

    /// <summary>-1 while it isn't told: the role is unhurt.</summary>
    public long RoleHp { get; private set; } = -1;

    /// <summary>The role gets up at this second of the server; -1 when it stands.</summary>
    public int RoleReliveTime { get; private set; } = -1;

    /// <summary>The newest comes first.</summary>
    public List<string> ReportCache { get; } = [];

    /// <summary>Who has gathered most comes first. Null until the server has been asked.</summary>
    public List<GuildMemberInfoInGuildWarScene>? MyGuildMemberInSceneList
    {
        get
        {
            myGuildMemberInSceneList?.Sort(GuildMemberResourceSortCompare);
            return myGuildMemberInSceneList;
        }
    }

    /// <summary>By what they have gathered, then by power.</summary>
    public static MemberCompare GuildMemberResourceSortCompare { get; } = static (a, b) =>
        (b.ResourceNum, b.RoleFighting).CompareTo((a.ResourceNum, a.RoleFighting));

    /// <param name="status">0 in the city, -1 for who has fallen, or the mine</param>
    public static string GetMemberInSceneStatusDes(int status) => status switch
    {
        0 => Words.Of(InCityText),
        -1 => Words.Of(LyingText),
        _ => Words.Of(AtMineText, status),
    };

    /// <param name="resourceID">a mine, for both sides there; -1 for the own guild, wherever they are</param>
    public void SendGetMemberInGuildReq(int resourceID) => Ask(new GetMemberInGuildWarReq { resourceId = resourceID });

    private void InitField()
    {
        MaxResouceNum = ReadSetting("ResourcesLimit");
        MaxReportNum = ReadSetting("Report") is > 0 and var count ? count : UsualReports;
        ClearBattleData();
    }

    private void ReleaseField()
    {
        StopNavToMine();
        RemoveDieCountDown();
        (RoleHp, RoleReliveTime, MineEnteredID) = (-1, -1, 0);
        (MyGuildPeopleCount, EnemyGuildPeopleCount) = (-1, -1);
        (MyGuildWarResourceInfo, EnemyGuildWarResourceInfo, myGuildMemberInSceneList) = (null, null, null);
        GuildWarResourceBriefDic = null;
        ReportCache.Clear();
    }

    /// <summary>Between the matches nobody holds a mine.</summary>
    private void ClearBattleData()
    {
        GuildWarResourceBriefDic = new XDict<int, GuildWarResBriefNty.GuildWarResBrief>();
        for (var id = 1; id <= MineCount; id++)
        {
            GuildWarResourceBriefDic.Add(id, new GuildWarResBriefNty.GuildWarResBrief { resourceId = id });
        }
        BroadcastManager.Instance.TakeBack(ReportCache);
        ReportCache.Clear();
    }

    private void AddFieldListeners()
    {
        Answer<GetMemberInGuildWarRes>(OnGetMemberInGuildWarRes);
        Answer<GuildWarResourceInfoNty>(down =>
        {
            down.guildResourceInfo.ForEach(static news => Instance.UpdateResources(news.guildId, news.resource));
            ShowResources();
        });
        Answer<GuildWarResBriefNty>(OnGuildWarResBriefNty);
        Answer<GuildWarRoleResourceNty>(down =>
        {
            (RoleTotalResourceNum, RoleInFieldResourceNum) = (down.totalResource, down.fieldResource);
            RoleKillCount = down.killCount;
        });
        Answer<GuildWarLogNty>(OnGuildWarLogNty);
        Answer<GuildWarSceneRoleInfoNty>(down => SetRoleState(down.hp, down.reliveCD));
        AddStepListeners();
    }

    /// <summary>Who has won and by how much.</summary>
    private static void ShowMatchResult(GuildMatchResultNty down) => GuildWarResultUI.OpenView()?.RefreshUI(down);

    private void OnGetMemberInGuildWarRes(GetMemberInGuildWarRes down)
    {
        if (down.inResourceId != Everywhere)
        {
            EventDispatcher.Broadcast(EventNames.OnUpdateCurrentResourceInfo, down);
            return;
        }
        myGuildMemberInSceneList = down.myMembersInfo.ConvertAll(static member => new GuildMemberInfoInGuildWarScene(member.memberInfo.roleId)
        {
            RoleName = member.memberInfo.name,
            RoleLv = member.memberInfo.lv,
            RoleFighting = member.memberInfo.fighting,
            ResourceNum = member.resValue,
            Status = member.status,
        });
        EventDispatcher.Broadcast(EventNames.OnGetMyGuildMembersInGuildWar);
    }

    private void OnGuildWarResBriefNty(GuildWarResBriefNty down)
    {
        GuildWarResourceBriefDic ??= new XDict<int, GuildWarResBriefNty.GuildWarResBrief>();
        foreach (var brief in down.guildWarResBrief)
        {
            if (brief.resourceId == WholeCity)
            {
                (MyGuildPeopleCount, EnemyGuildPeopleCount) = (brief.myMemberCount, brief.faceMemberCount);
            }
            else
            {
                GuildWarResourceBriefDic.AddOrReplace(brief.resourceId, brief);
            }
        }
        EventDispatcher.Broadcast(GuildWarManagerEvent.UpdateAllMineLiveData);
        ShowResources();
        GuildWarInstance.Instance.TryUpdateOwnProgressUI();
        MineAndReportUI.Instance?.SetMineData();
    }

    /// <summary>The words come from the tables: a line that doesn't fit them is left out.</summary>
    private void OnGuildWarLogNty(GuildWarLogNty down)
    {
        var words = Words.Of(down.ChinesexId);
        try
        {
            var report = string.Format(words, [.. down.Parameters.Select(static part => part.Plain())]);
            ReportCache.Insert(0, report);
            BroadcastManager.Instance.AddQueue(report);
        }
        catch (FormatException)
        {
            Log.Error($"配置错误：中文表ID：{down.ChinesexId} 中文：{words} 参数：{string.Concat(down.Parameters.Select(static part => "_" + part))}");
        }
        if (ReportCache.Count >= MaxReportNum)
        {
            ReportCache.RemoveRange(MaxReportNum, ReportCache.Count - MaxReportNum);
        }
        MineAndReportUI.Instance?.SetReportData();
    }

    private void SetRoleState(long hp, int reliveTime)
    {
        (RoleHp, RoleReliveTime) = (hp, reliveTime);
        TownUI.Instance?.RedrawRole();
    }

    /// <summary>Each match has other opponents, and may begin on the other side.</summary>
    private void UpdateSides()
    {
        MyGuildWarResourceInfo?.IsLeft = IsMyGuildInSceneLeft;
        if (EnemyGuildWarResourceInfo is { } enemy)
        {
            (enemy.GuildID, enemy.GuildName, enemy.IsLeft) = (EnemyGuildID, EnemyGuildName, !IsMyGuildInSceneLeft);
        }
        ShowResources();
    }

    private void UpdateResources(long guildId, int resource)
    {
        if (GuildManager.Instance.IsJoinInGuild() && guildId == MyGuildID)
        {
            if (MyGuildWarResourceInfo?.GuildID != guildId) // the role may have changed its guild
            {
                MyGuildWarResourceInfo = new GuildResourceInfo(guildId, MyGuildName, MyGuildPeopleCount, 0, MaxResouceNum, IsMyGuildInSceneLeft);
            }
            MyGuildWarResourceInfo.TotalResourceNum = resource;
        }
        else
        {
            EnemyGuildWarResourceInfo ??= new GuildResourceInfo(guildId, EnemyGuildName, EnemyGuildPeopleCount, 0, MaxResouceNum, !IsMyGuildInSceneLeft);
            EnemyGuildWarResourceInfo.TotalResourceNum = resource;
        }
    }

    private void ShowResources()
    {
        TownUI.Instance?.SetGuildWarCityResouceInfo(MyGuildWarResourceInfo, EnemyGuildWarResourceInfo);
        BattleUI.Instance?.SetGuildWarCityResouceInfo(MyGuildWarResourceInfo, EnemyGuildWarResourceInfo);
    }
}
