using System.Globalization;
using GameData;
using Package;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Game;

/// <summary>What the server tells of the war: its steps, the guilds' resources and the role's own.</summary>
public partial class GuildWarManager : BaseSubSystemManager
{
    // Rows of the schedule. Where several servers meet there are others.
    private const int FirstMatch = 2;
    private const int SecondMatch = 3;
    private const int Final = 4;
    private const int OwnServer = 1000;
    private const int CommonServer = 2000;

    /// <summary>The text before those of the days of the week.</summary>
    private const int Sunday = 513518;

    private int guildWarMatchEndUtc;

    public enum MineState
    {
        None = 0,
        My = 1,
        Enemy = 2,
        NoData = 3,
    }

    public GuildWarTimeStep.GWTS GuildWarTimeStep { get; private set; }

    /// <summary>The champions' gift of the day waits.</summary>
    public bool IsCanGetChampionPrize { get; private set; }

    /// <summary>-1 while it isn't told: the role is unhurt.</summary>
    public long RoleHp { get; private set; } = -1;

    public int RoleTotalResourceNum { get; private set; }

    public GuildResourceInfo? MyGuildWarResourceInfo { get; private set; }

    public GuildResourceInfo? EnemyGuildWarResourceInfo { get; private set; }

    /// <summary>The role has come back from a war on the server that several share; the town opens that hall again.</summary>
    public bool IsReturnFromKuaFuGuildWarScene { get; set; }

    /// <summary>The role stands at this mine; 0 at none.</summary>
    public int MineEnteredID { get; set; }

    public bool IsWaitForUI => MineEnteredID > 0;

    /// <summary>Asks whether the role fights for the mine.</summary>
    public void OnClickChallengeUI()
    {
        if (GameTables.Instance.Row<JunTuanZhanDou>(MineEnteredID) is not { } row)
        {
            return;
        }
        var mine = MineEnteredID;
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            GameDataUtils.GetChineseContent(621264),
            string.Format(GameDataUtils.GetChineseContent(515068), row.CoordinateTime, row.Resource + row.AddResource, row.KillResource),
            null,
            () => NetworkManager.Send(new EnterGuildBattleReq { battleNo = mine }, ServerType.Depend),
            GameDataUtils.GetChineseContent(621272),
            GameDataUtils.GetChineseContent(621271));
    }

    /// <summary>Pays for getting up at once.</summary>
    public void SendReliveInGuildWarReq() => NetworkManager.Send(new ReliveInGuildWarReq(), ServerType.Depend);

    public void SendLeaveWaitingRoomReq() => NetworkManager.Send(new LeaveWaitingRoomReq(), ServerType.Depend);

    /// <summary>When the match is that comes next or runs.</summary>
    public string GetGuildWarCurrentShowTime()
    {
        var match = GuildWarTimeStep switch { >= GWTS.HALF_MATCH2_END and <= GWTS.FINAL_MATCH_BEG => Final, >= GWTS.HALF_MATCH1_END and <= GWTS.HALF_MATCH2_BEG => SecondMatch, _ => FirstMatch };
        var server = KuaFuActivityManager.Instance.IsInKuaFu ? CommonServer : KuaFuActivityManager.Instance.IsOpenActivity ? OwnServer : 0;
        return GameTables.Instance.Row<JunTuanZhanShiJian>(match + server)?.OpenTime.Replace("\"", "").Split(';', ',') is [var day, var start, _, var end, ..]
            ? $"{GameDataUtils.GetChineseContent(Sunday + int.Parse(day, CultureInfo.InvariantCulture))}:{start}-{end}"
            : "";
    }

    /// <summary>Seconds.</summary>
    public int GetGuildWarMatchEndSecond() =>
        guildWarMatchEndUtc < 1 ? 0 : Math.Max(0, guildWarMatchEndUtc - TimeManager.Instance.PreciseServerSecond);

    public override void Release()
    {
        StopNavToMine();
        (RoleHp, RoleTotalResourceNum, guildWarMatchEndUtc, MineEnteredID) = (-1, 0, 0, 0);
        (MyGuildWarResourceInfo, EnemyGuildWarResourceInfo) = (null, null);
        IsCanGetChampionPrize = IsReturnFromKuaFuGuildWarScene = false;
    }

    protected override void AddListener()
    {
        Answer<GuildWarStepNty>(down =>
        {
            GuildWarTimeStep = down.step;
            if (!KuaFuActivityManager.Instance.IsInKuaFu)
            {
                ActivityCenterManager.Instance.ChangeGuildWarActivityTip(down.step);
            }
            EventDispatcher.Broadcast(EventNames.OnGuildWarStepNty);
        });
        Answer<GuildWarMisNty>(down =>
        {
            IsCanGetChampionPrize = down.championDailyPrize;
            EventDispatcher.Broadcast(EventNames.OnGuildWarMisNty);
        });
        Answer<ReliveInGuildWarRes>(static _ => UIManagerControl.Instance.HideUI("GuildWarReliveUI"));
        Answer<GuildWarMatchEndNty>(down => guildWarMatchEndUtc = down.endUtc);
        Answer<GuildWarSceneRoleInfoNty>(down => RoleHp = down.hp);
        Answer<GuildWarRoleResourceNty>(down =>
        {
            RoleTotalResourceNum = down.totalResource;
            TownUI.Instance?.SetCurResoucePointNum($"{RoleTotalResourceNum}");
        });
        Answer<GuildWarResourceInfoNty>(down =>
        {
            down.guildResourceInfo.ForEach(news => UpdateResources(news.guildId, news.resource));
            TownUI.Instance?.SetGuildWarCityResouceInfo(MyGuildWarResourceInfo, EnemyGuildWarResourceInfo);
        });
    }

    private static int MaxResouceNum =>
        float.TryParse(GameTables.Instance.Row<JunTuanZhanXinXi>("ResourcesLimit")?.value, CultureInfo.InvariantCulture, out var most) ? (int)most : 0;

    private void UpdateResources(long guildId, int resource)
    {
        var own = GuildManager.Instance.MyGuildnfo;
        var isOwn = own?.guildId == guildId;
        var info = (isOwn ? MyGuildWarResourceInfo : EnemyGuildWarResourceInfo)
            ?? new GuildResourceInfo { GuildID = guildId, GuildName = isOwn ? own!.name : "", MaxResourceNum = MaxResouceNum, IsLeft = isOwn };
        info.TotalResourceNum = resource;
        if (isOwn)
        {
            MyGuildWarResourceInfo = info;
        }
        else
        {
            EnemyGuildWarResourceInfo = info;
        }
    }
}
