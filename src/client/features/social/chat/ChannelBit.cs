using static Package.ChannelType;

namespace Game;

/// <summary>
/// The channels of the chat as the client names them, a bit each, so that one number can name several. The server
/// numbers them.
/// </summary>
public static class ChannelBit
{
    public const int SingleWorld = 1;
    public const int Guild = 2;
    public const int Private = 4;
    public const int System = 8;

    /// <summary>All servers.</summary>
    public const int World = 16;
    public const int Team = 32;

    /// <summary>News of the world, which stand among those of the system.</summary>
    public const int Broadcast = 64;

    /// <summary>Who looks for a team, or for members.</summary>
    public const int TeamOrg = 128;

    /// <summary>Those that have a list of their own.</summary>
    public static readonly int[] all_channelviews = [SingleWorld, Guild, Private, System, Team, TeamOrg];

    private static readonly Dictionary<int, Look> Looks = new()
    {
        [SingleWorld] = new(502000, 201, 205, "new_pindao_shijie"),
        [Guild] = new(502001, 203, 207, "new_pindao_juntuan"),
        [Private] = new(502002, 202, 206, "new_pindao_siliao"),
        [System] = new(502003, 204, 208, "new_pindao_xitong"),
        [Team] = new(502005, 212, 213, "new_pindao_duiwu"),
        [Broadcast] = new(502004, 211, 208, "new_pindao_xitong"),
        [TeamOrg] = new(502006, 214, 215, "new_pindao_zudui"),
    };

    public static int Server2ClientChannel(CT channel2Server) => channel2Server switch
    {
        CT.Faction => Guild,
        CT.Private => Private,
        CT.World => World,
        CT.Team => Team,
        CT.System => System,
        CT.TeamOrg => TeamOrg,
        _ => SingleWorld,
    };

    public static CT Client2ServerChannel(int channel2Client) => channel2Client switch
    {
        Guild => CT.Faction,
        Private => CT.Private,
        System => CT.System,
        World => CT.World,
        Team => CT.Team,
        TeamOrg => CT.TeamOrg,
        _ => CT.SingleWorld,
    };

    /// <summary>The lists in which a message of this channel stands; 0 for none.</summary>
    public static int GetDstChannels(int srcChannel) => srcChannel == Broadcast ? System : srcChannel == World || Looks.ContainsKey(srcChannel) ? srcChannel : 0;

    public static bool IsContainChannel(int dstChannels, int channel) => (dstChannels & channel) > 0;

    public static string GetChannelIcon(int channel) => (Looks.GetValueOrDefault(channel) ?? Looks[SingleWorld]).Icon;

    /// <summary>Empty for a channel without a name.</summary>
    public static string GetChannelNameWithColor(int channel) =>
        Looks.GetValueOrDefault(channel) is { } look ? TextColorMgr.GetColorByID(Words.Of(look.Name), look.TitleColor) : "";

    /// <summary>Of what is said there, where channels stand between each other.</summary>
    public static Color GetContentColor(int channel) => TextColorMgr.RGB.GetColor(Looks.GetValueOrDefault(channel)?.ContentColor ?? 0);

    /// <param name="Name">a text</param>
    private sealed record Look(int Name, int TitleColor, int ContentColor, string Icon);
}
