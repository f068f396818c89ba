using System.Text.Json;

namespace Practice;

/// <summary>The versions that clients compare with their own, and this server as the only one to choose.</summary>
public sealed class ServerList
{
    public string Version { get; set; } = "2.0.2";

    /// <summary>"yyMMddHHmm" of the newest resources; empty if there are none to fetch.</summary>
    public string ResVersion { get; set; } = "";
    public int ServerId { get; set; } = 1;
    public string ServerName { get; set; } = "S1-练剑坪";

    internal byte[] ToJson(PracticeServer server) => JsonSerializer.SerializeToUtf8Bytes(new
    {
        version = Version,
        res_version = ResVersion,
        patch_url = server.Web.Address.ToString().TrimEnd('/'),
        serverlist = new[]
        {
            new
            {
                sid = ServerId,
                ip = server.Data.Address.Address.ToString(),
                ip2 = "",
                port = server.Data.Address.Port,
                name = ServerName,
                state = 0,
                is_test = 0,
                desc = "",
                is_ping = 1,
                is_sn = 1,
            },
        },
    });
}
