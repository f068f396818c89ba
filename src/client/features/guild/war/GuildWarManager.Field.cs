using GameData;
using Package;

namespace Game;

/// <summary>The city and its mines: what both guilds hold there, and how the own role does.</summary>
public partial class GuildWarManager
{
    private bool isNavToMine;
    private int navToMineID;

    public enum MineState
    {
        None = 0,
        My = 1,
        Enemy = 2,
        NoData = 3,
    }

    /// <summary>With so many resources a guild has won.</summary>
    public int MaxResouceNum { get; private set; }

    /// <summary>-1 while it isn't told: the role is unhurt.</summary>
    public long RoleHp { get; private set; } = -1;

    /// <summary>The role gets up at this second of the server; -1 when it stands.</summary>
    public int RoleReliveTime { get; private set; } = -1;

    public int RoleTotalResourceNum { get; private set; }

    /// <summary>Of the battle at the present mine.</summary>
    public int RoleInFieldResourceNum { get; private set; }

    public GuildResourceInfo? MyGuildWarResourceInfo { get; private set; }

    public GuildResourceInfo? EnemyGuildWarResourceInfo { get; private set; }

    /// <summary>The role stands at this mine; 0 at none.</summary>
    public int MineEnteredID { get; set; }

    public bool IsWaitForUI => MineEnteredID > 0;

    public bool CheckIsNavToMine() => isNavToMine;

    /// <summary>Walks to a mine; who fights stays where he is.</summary>
    public void NavToMine(int id)
    {
        if (DataReader<JunTuanZhanCaiJi>.Get(id)?.CoordinatePoint is not [var x, _, var z, ..])
        {
            return;
        }
        (isNavToMine, navToMineID) = (true, id);
        if (EntityWorld.Instance.EntSelf is { IsInBattle: false } self)
        {
            self.NavToSameScenePoint(x * 0.01f, z * 0.01f, 0, static () => { });
        }
    }

    public void StopNavToMine()
    {
        (isNavToMine, navToMineID) = (false, 0);
        EntityWorld.Instance.EntSelf?.StopNavigation();
    }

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
            () => SendEnterGuildBattleReq(mine),
            GameDataUtils.GetChineseContent(621272),
            GameDataUtils.GetChineseContent(621271));
    }

    /// <summary>Pays for getting up at once.</summary>
    public void SendReliveInGuildWarReq() => Send(new ReliveInGuildWarReq());

    private void InitField() => MaxResouceNum = ReadNumber(GameTables.Instance.Row<JunTuanZhanXinXi>("ResourcesLimit")?.value);

    private void ReleaseField()
    {
        StopNavToMine();
        (RoleHp, RoleReliveTime, RoleTotalResourceNum, MineEnteredID) = (-1, -1, 0, 0);
        (MyGuildWarResourceInfo, EnemyGuildWarResourceInfo) = (null, null);
    }

    /// <summary>Between the matches nobody holds a mine.</summary>
    private void ClearBattleData()
    {
    }

    /// <summary>Who has won and by how much.</summary>
    private static void ShowMatchResult(GuildMatchResultNty down)
    {
    }

    private void AddFieldListeners()
    {
        Answer<ReliveInGuildWarRes>(static _ => UIManagerControl.Instance.HideUI("GuildWarReliveUI"));
        Answer<GuildWarSceneRoleInfoNty>(down => SetRoleState(down.hp, down.reliveCD));
        Answer<GuildWarRoleResourceNty>(down =>
        {
            RoleTotalResourceNum = down.totalResource;
            TownUI.Instance?.SetCurResoucePointNum($"{RoleTotalResourceNum}");
        });
        Answer<GuildWarResourceInfoNty>(down =>
        {
            down.guildResourceInfo.ForEach(news => UpdateResources(news.guildId, news.resource));
            ShowResources();
        });
    }

    private void SetRoleState(long hp, int reliveTime)
    {
        (RoleHp, RoleReliveTime) = (hp, reliveTime);
        TownUI.Instance?.RedrawRole();
    }

    private void UpdateEnemyGuildName()
    {
        if (EnemyGuildWarResourceInfo is { } enemy)
        {
            enemy.GuildName = EnemyGuildName;
            ShowResources();
        }
    }

    private void UpdateResources(long guildId, int resource)
    {
        var isOwn = GuildManager.Instance.IsJoinInGuild() && guildId == MyGuildID;
        var info = (isOwn ? MyGuildWarResourceInfo : EnemyGuildWarResourceInfo) ?? new GuildResourceInfo
        {
            GuildID = guildId,
            GuildName = isOwn ? MyGuildName : EnemyGuildName,
            MaxResourceNum = MaxResouceNum,
            IsLeft = isOwn == IsMyGuildInSceneLeft,
        };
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

    private void ShowResources() => TownUI.Instance?.SetGuildWarCityResouceInfo(MyGuildWarResourceInfo, EnemyGuildWarResourceInfo);
}
