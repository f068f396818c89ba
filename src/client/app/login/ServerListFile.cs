using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>The file that names the game servers and the versions they accept.</summary>
internal sealed class ServerListFile
{
    [JsonRequired] public string version { get; set; }
    public string audit_version { get; set; }
    public string update_url { get; set; }
    public string version_code { get; set; }
    public string patch_url { get; set; }
    public string res_version { get; set; }
    public string app_url { get; set; }
    [JsonRequired] public List<Server> serverlist { get; set; }

    /// <summary>Whatever keeps the file from being used is a <see cref="JsonException"/>.</summary>
    public static ServerListFile Parse(string json)
    {
        var file = JsonSerializer.Deserialize(json, ServerListFormat.Default.ServerListFile);
        return file?.version != null && file.serverlist?.TrueForAll(server => server?.name != null) == true
            ? file
            : throw new JsonException("the server list lacks its version or its servers");
    }

    public sealed class Server
    {
        [JsonRequired] public int sid { get; set; }
        [JsonRequired] public string ip { get; set; }
        [JsonRequired] public string ip2 { get; set; }
        [JsonRequired] public int port { get; set; }
        [JsonRequired] public string name { get; set; }
        [JsonRequired] public int state { get; set; }
        [JsonRequired] public int is_test { get; set; }
        [JsonRequired] public string desc { get; set; }

        /// <summary>A number, or a text that holds one.</summary>
        public JsonElement is_ping { get; set; }
        public JsonElement is_sn { get; set; }
        public List<int> sids { get; set; }

        public LoginManager.ServerInfo ToInfo() => new()
        {
            serverId = sid,
            host = ip,
            host2 = ip2,
            port = port,
            serverName = name,
            status = (LoginManager.ServerInfo.ServerStatusType)state,
            desc = desc,
            is_test = is_test,
            is_ping = SwitchOf(is_ping),
            is_sn = SwitchOf(is_sn),
            childServer = sids ?? [],
        };

        /// <summary>On unless it says otherwise.</summary>
        private static int SwitchOf(JsonElement element) => int.TryParse(element.ToString(), out var number) ? number : 1;
    }
}

/// <summary>Reads the file without looking at types first, which would hold up the start.</summary>
[JsonSerializable(typeof(ServerListFile))]
internal sealed partial class ServerListFormat : JsonSerializerContext;
