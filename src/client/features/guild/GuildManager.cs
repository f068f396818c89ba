using GameData;
using Package;

namespace Game;

/// <summary>The player's guild: who is in it, what he may do there, and the guilds that he could join.</summary>
public partial class GuildManager : BaseSubSystemManager
{
    /// <summary>Guilds on a page of their list.</summary>
    public const int Npage = 10;

    private const int FirstTitle = 515101;
    private const int NoTitle = 530308;

    private List<MemberInfo>? m_guildMemberList;
    private List<GuildBriefInfo> searchApplicationGuilds = [];

    public static GuildManager Instance { get; } = new();

    /// <summary>Null for who is in none.</summary>
    public GuildBaseInfo? MyGuildnfo { get; private set; }

    public MemberInfo? MyMemberInfo { get; private set; }

    public InviteSetting? MyGuildInviteSetting { get; private set; }

    /// <summary>Who are here come first, then the higher and the stronger. Null until the server has been asked.</summary>
    public List<MemberInfo>? MyGuildMemberList
    {
        get
        {
            m_guildMemberList?.Sort(MemberSortCompare);
            return m_guildMemberList;
        }
    }

    /// <summary>Who has asked to be let in; null for who may not know.</summary>
    public List<ApplicantInfo>? ApplicationPlayers { get; set; }

    public List<ApplicantInfo>? SortApplicationPlayers
    {
        get
        {
            ApplicationPlayers?.Sort(ApplicationSortCompare);
            return ApplicationPlayers;
        }
    }

    /// <summary>The server's guilds as far as they have been asked for, in its order.</summary>
    public List<GuildBriefInfo>? OwnApplicationGuilds { get; set; }

    public IReadOnlyList<GuildBriefInfo> SearchApplicationGuilds => searchApplicationGuilds;

    /// <summary>The last page was the end of its list.</summary>
    public bool CanNotRequire { get; set; }

    /// <summary>The player doesn't want others to read his guild over his head.</summary>
    public bool IsHideTitle { get; private set; }

    private MemberTitleType.MTT? Title => MyMemberInfo is { title: [var first, ..] } ? first : null;

    public bool IsJoinInGuild() => MyGuildnfo != null;

    public long GetGuildId() => MyGuildnfo?.guildId ?? 0;

    public string GetGuildName() => MyGuildnfo?.name ?? "";

    public int GetGuildLevel() => MyGuildnfo?.lv ?? 0;

    public MemberInfo? GetMember(long roleId) => m_guildMemberList?.Find(member => member.roleId == roleId);

    public bool IsGuildCaptain(long roleID) => MyGuildnfo?.chairmanId == roleID;

    /// <param name="isSearch">what was looked for by name</param>
    public List<GuildBriefInfo> GetApplicationGuilds(bool isSearch)
    {
        var guilds = isSearch ? searchApplicationGuilds : OwnApplicationGuilds ?? [];
        guilds.Sort(ApplicationGuildSortCompare);
        return guilds;
    }

    public static string GetTitleName(MemberTitleType.MTT title) =>
        title is >= MemberTitleType.MTT.Normal and <= MemberTitleType.MTT.Manager ? Words.Of(FirstTitle + (int)title - 1) : "";

    /// <summary>The publisher counts from the top: 1 for the chairman to 4; 0 for all others.</summary>
    public int GetGuildSDKTitleID() => Title switch
    {
        MemberTitleType.MTT.Chairman => 1,
        MemberTitleType.MTT.ViceChairman => 2,
        MemberTitleType.MTT.Manager => 3,
        MemberTitleType.MTT.Normal => 4,
        _ => 0,
    };

    public string GetGuilSDKdTitleName() => Title is { } title ? GetTitleName(title) : Words.Of(NoTitle);

    /// <summary>What stands over the player's head.</summary>
    public string GetGuildTitle() =>
        MyGuildnfo is { } guild && Title is { } title && !IsHideTitle ? HeadInfoManager.GetGuildTitle(guild.name, (int)title) : "";

    /// <summary>How long ago a member was here.</summary>
    public static string GetOffLineStatus(int offlineSec)
    {
        const int Here = 506016;
        const int Away = 506017;
        const int Days = 509000;
        const int Hours = 509001;
        const int Minutes = 509002;
        return offlineSec switch
        {
            < 0 => Words.Of(Here),
            < 60 => Words.Of(Away),
            < 3600 => $"{Words.Of(Away)}{offlineSec / 60}{Words.Of(Minutes)}",
            < 86400 => $"{Words.Of(Away)}{offlineSec / 3600}{Words.Of(Hours)}",
            _ => $"{Words.Of(Away)}{offlineSec / 86400}{Words.Of(Days)}",
        };
    }

    /// <summary>By the member's title.</summary>
    public bool CheckMemberHasPrivilege(GuildPrivilegeState privilege) =>
        Title is { } title && GuildTitles.Allows(title, privilege, static key => GameTables.Instance.Row<GongHuiXinXi>(key)!);

    /// <summary>The member stands below the player.</summary>
    public bool IsAbove(MemberInfo member) => Title is { } title && member.title is [var other, ..] && GuildTitles.IsAbove(title, other);

    /// <summary>What is said when something happens; empty where the setting lacks.</summary>
    public static string GetTipContentByKey(string key) => NumberOf(key) is > 0 and var text ? Words.Of(text) : "";

    /// <summary>How many are in a guild, and how many have room.</summary>
    public static string GetMemberNum(int memberSize, int level) => $"{memberSize}/{GameTables.Instance.Row<GongHuiDengJi>(level)?.member ?? memberSize}";

    public override void Release()
    {
        ClearGuildInfo();
        ReleaseStove();
        IsGuildFieldOpen = false;
    }

    public void ClearGuildInfo()
    {
        (MyGuildnfo, MyMemberInfo, m_guildMemberList) = (null, null, null);
        (MyGuildInviteSetting, guildLogList) = (null, []);
        (ApplicationPlayers, OwnApplicationGuilds) = (null, null);
    }

    internal static int NumberOf(string key) => GameDataUtils.ToNumber(GameTables.Instance.Row<GongHuiXinXi>(key)?.value);

    /// <summary>The numbers of a setting, between these signs.</summary>
    internal static List<int> NumbersOf(string key, char sign = ',') =>
        [.. (GameTables.Instance.Row<GongHuiXinXi>(key)?.value ?? "").Split(sign).Select(GameDataUtils.ToNumber)];

    private static int MemberSortCompare(MemberInfo one, MemberInfo other)
    {
        var isHere = (other.offlineSec < 0).CompareTo(one.offlineSec < 0);
        if (isHere != 0 || one.title is not [var title, ..] || other.title is not [var otherTitle, ..])
        {
            return isHere;
        }
        return GuildTitles.IsAbove(title, otherTitle) ? -1
            : GuildTitles.IsAbove(otherTitle, title) ? 1
            : other.fighting.CompareTo(one.fighting);
    }

    private static int ApplicationSortCompare(ApplicantInfo one, ApplicantInfo other) =>
        (other.fighting, other.lv).CompareTo((one.fighting, one.lv));

    private static int ApplicationGuildSortCompare(GuildBriefInfo one, GuildBriefInfo other) =>
        (other.fighting, one.roleMinLv).CompareTo((one.fighting, other.roleMinLv));
}
