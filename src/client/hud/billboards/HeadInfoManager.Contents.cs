using GameData;
using Package;

namespace Game;

/// <summary>What the plates say.</summary>
public partial class HeadInfoManager
{
    /// <summary>The name of the first rank in a guild.</summary>
    private const int GuildTitleText = 515100;

    // What a broadcast about a role tells.
    private const int TitleChanged = 1;
    private const int GuildChanged = 2;

    public static string GetGuildTitle(int titleId) => Words.Of(GuildTitleText + titleId);

    public static string GetGuildTitle(string guildName, int titleId) => $"[{guildName}]{GetGuildTitle(titleId)}";

    public static string GetGuildTitle(GuildInfo? guild) => guild is { titles: [var first, ..] } ? GetGuildTitle(guild.guildName, first) : "";

    /// <param name="name">with the game's own colours, if any; what players write comes in by the next</param>
    public void SetName(long uuid, string name) => Change(uuid, data => data.name = name);

    /// <param name="serverID">where a role comes from, or 0; it shows where servers meet</param>
    public void SetName(long uuid, int level, int serverID, string name)
    {
        var plain = name.Plain();
        SetName(uuid, serverID > 0 && KuaFuActivityManager.Instance.IsInKuaFu
            ? $"LV.{level} {plain}({LoginManager.Instance.GetServerInfoNameByID(serverID, true)})"
            : $"LV.{level} {plain}");
    }

    public void SetName(long uuid, int level, string name, int quality) =>
        SetName(uuid, TextColorMgr.GetColorByQuality($"LV.{level} {name}", quality));

    public void SetName(long uuid, string name, int quality) =>
        SetName(uuid, TextColorMgr.GetColorByQuality(name, quality));

    public void SetTitle(long uuid, int titleId) => Change(uuid, data => data.titleId = titleId);

    public void SetGuildTitle(long uuid, string guildTitle) => Change(uuid, data => data.guildTitle = guildTitle);

    public void SetCommonIcon(long uuid, int iconId) => Change(uuid, data => data.commonIcon = iconId);

    public void SetMilitaryRank(long uuid, int militaryRankId) =>
        SetCommonIcon(uuid, militaryRankId > 0 ? DataReader<MilitaryRank>.Get(militaryRankId)?.icon ?? 0 : 0);

    /// <param name="isLogicShow">false as long as nobody has hurt it</param>
    public void SetBloodBar(long uuid, float fillAmount, bool isLogicShow)
    {
        if (GetData(uuid) is { } data)
        {
            data.bloodFillAmount = fillAmount;
            data.isBloodBarOff2 = isLogicShow;
            data.Unit.ShowBloodBar(data);
        }
    }

    /// <param name="bloodBarSize">width and height; 0 and what is missing stay as they are</param>
    public void SetBloodBarSize(long uuid, List<int> bloodBarSize) => GetData(uuid)?.Unit.SetBloodBarSize(bloodBarSize);

    private void OnRoleInfoBroadcastNty(short state, RoleInfoBroadcastNty? down)
    {
        // A new model, as on a mount, gets its plate from the entity.
        if (down == null || EntityWorld.Instance.GetEntityByID(down.roleId) is not { } role)
        {
            return;
        }
        if (down.type == GuildChanged)
        {
            role.GuildTitle = GetGuildTitle(down.guildInfo);
        }
        else if (down.type == TitleChanged)
        {
            role.TitleID = GameDataUtils.ToNumber(down.newValue);
        }
    }
}
