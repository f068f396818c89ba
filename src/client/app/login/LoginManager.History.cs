using System.Text.Json;
using System.Text.Json.Nodes;

namespace Game;

/// <summary>
/// Which servers the player has entered and with which accounts, the last used first, kept from run to run.
/// A server is known by its address and its id: the same id elsewhere is another server.
/// </summary>
public partial class LoginManager
{
    private const int MaxRecentLoginHistoryDataCount = 10;

    /// <summary>Held an older format.</summary>
    private const string LoginPrefsSaveKey = "LoginMessage";
    private const string SaveRecentLoginHistoryDatasKey = nameof(SaveRecentLoginHistoryDatasKey);
    private const string SaveLoginDomainDataKey = nameof(SaveLoginDomainDataKey);
    private const string SaveLoginServerDataKey = nameof(SaveLoginServerDataKey);
    private const string SaveLoginAccountDataKey = nameof(SaveLoginAccountDataKey);

    private List<LoginHistoryData> recentLoginHistoryDatas = [];
    private List<LoginDomainData> domainDatas = [];
    private bool hasInitLocalData;

    public List<LoginHistoryData> RecentLoginHistoryDatas => recentLoginHistoryDatas;

    public bool HasInitLocalData => hasInitLocalData;

    public string GetDomainName(string host, int port) => $"{host}:{port}";

    /// <summary>Reads the history, once until the next return to the login. What is damaged is forgotten.</summary>
    public void GetLoginPrefs()
    {
        if (hasInitLocalData)
        {
            return;
        }
        ForgetHistory();
        hasInitLocalData = true;
        LocalStorage.SetString(LoginPrefsSaveKey, "");
        try
        {
            recentLoginHistoryDatas = ParseRecentLoginHistoryDatas(LocalStorage.GetString(SaveRecentLoginHistoryDatasKey));
            var servers = ParseSaveLoginServerDataString(LocalStorage.GetString(SaveLoginServerDataKey));
            var accounts = ParseSaveLoginAccountDataString(LocalStorage.GetString(SaveLoginAccountDataKey));
            domainDatas = ParseSaveLoginDomainDataString(LocalStorage.GetString(SaveLoginDomainDataKey)).ConvertAll(domain => new LoginDomainData
            {
                domainName = domain.domainName,
                serverDatas = domain.serverDataIndexes.ConvertAll(server => new LoginServerData
                {
                    serverID = servers[server].serverID,
                    accountNames = servers[server].accountIndexes.ConvertAll(account => accounts[account]),
                }),
            });
        }
        catch (Exception e) when (e is FormatException or ArgumentException or OverflowException)
        {
            Log.Info(e.Message);
            recentLoginHistoryDatas = [];
            domainDatas = [];
        }
    }

    /// <summary>The current server and account were let in.</summary>
    public void SaveLoginPrefs()
    {
        if (CurrentServerInfo == null || currentAccountName.Length == 0)
        {
            return;
        }
        var (domain, id) = (DomainOf(CurrentServerInfo), CurrentServerInfo.serverId);
        RememberRecent(domain, id);
        RememberAccount(domain, id);
        Store();
    }

    public bool TryGetLastServerAndAccount(out int serverID, out string accountName)
    {
        var server = domainDatas.FirstOrDefault()?.serverDatas.FirstOrDefault();
        accountName = server?.accountNames.FirstOrDefault() ?? "";
        serverID = accountName.Length > 0 ? server!.serverID : 0;
        return accountName.Length > 0;
    }

    public bool TryGetLastAccountByServerID(string domainName, int serverID, out string accountName)
    {
        var server = domainDatas.Find(domain => domain.domainName == domainName)?.serverDatas.Find(data => data.serverID == serverID);
        accountName = server?.accountNames.FirstOrDefault() ?? "";
        return server?.accountNames.Count > 0;
    }

    public List<LoginHistoryData> ParseRecentLoginHistoryDatas(string text) => Groups(text, 3)
        .Select(entry => new LoginHistoryData { domainName = entry[0], serverID = int.Parse(entry[1]), accountName = entry[2] })
        .ToList();

    public string GetRecentLoginHistoryDatasString() => JsonSerializer.Serialize(recentLoginHistoryDatas
        .Take(MaxRecentLoginHistoryDataCount)
        .SelectMany(entry => new object[] { entry.domainName, entry.serverID, entry.accountName }));

    public List<SaveLoginDomainData> ParseSaveLoginDomainDataString(string text) => ParsePairs(text, (name, positions) =>
        new SaveLoginDomainData { domainName = name, serverDataIndexes = positions });

    public string GetSaveLoginDomainDataString(List<SaveLoginDomainData> domains) => JsonSerializer.Serialize(domains
        .SelectMany(domain => new object[] { domain.domainName, JsonSerializer.Serialize(domain.serverDataIndexes) }));

    public List<SaveLoginServerData> ParseSaveLoginServerDataString(string text) => ParsePairs(text, (id, positions) =>
        new SaveLoginServerData { serverID = int.Parse(id), accountIndexes = positions });

    public string GetSaveLoginServerDataString(List<SaveLoginServerData> servers) => JsonSerializer.Serialize(servers
        .SelectMany(server => new object[] { server.serverID, JsonSerializer.Serialize(server.accountIndexes) }));

    public List<string> ParseSaveLoginAccountDataString(string text) => TextsOf(text)?.ConvertAll(UnicodeEscaper.UnEscape) ?? [];

    public string GetSaveLoginAccountDataString(List<string> accounts) => JsonSerializer.Serialize(accounts.ConvertAll(UnicodeEscaper.Escape));

    private string DomainOf(ServerInfo server) => GetDomainName(server.host, server.port);

    private void ForgetHistory()
    {
        recentLoginHistoryDatas = [];
        domainDatas = [];
        hasInitLocalData = false;
    }

    private void RememberRecent(string domain, int id)
    {
        bool IsSame(LoginHistoryData entry) => entry.domainName == domain && entry.serverID == id;
        var current = recentLoginHistoryDatas.Find(IsSame)
            ?? new LoginHistoryData { domainName = domain, serverID = id, accountName = currentAccountName };
        recentLoginHistoryDatas = recentLoginHistoryDatas
            .Where(entry => !IsSame(entry))
            .Prepend(current)
            .Take(MaxRecentLoginHistoryDataCount + 1)
            .ToList();
    }

    private void RememberAccount(string domainName, int id)
    {
        var domain = domainDatas.Find(data => data.domainName == domainName) ?? new LoginDomainData { domainName = domainName };
        var server = domain.serverDatas.Find(data => data.serverID == id) ?? new LoginServerData { serverID = id };
        server.accountNames.RemoveAll(name => name == currentAccountName);
        server.accountNames.Insert(0, currentAccountName);
        domain.serverDatas.RemoveAll(data => data.serverID == id);
        domain.serverDatas.Insert(0, server);
        domainDatas.RemoveAll(data => data.domainName == domainName);
        domainDatas.Insert(0, domain);
    }

    /// <summary>Flat lists that name each other's elements by position.</summary>
    private void Store()
    {
        var domains = new List<SaveLoginDomainData>();
        var servers = new List<SaveLoginServerData>();
        var accounts = new List<string>();
        foreach (var domain in domainDatas)
        {
            domains.Add(new SaveLoginDomainData
            {
                domainName = domain.domainName,
                serverDataIndexes = Enumerable.Range(servers.Count, domain.serverDatas.Count).ToList(),
            });
            foreach (var server in domain.serverDatas)
            {
                servers.Add(new SaveLoginServerData
                {
                    serverID = server.serverID,
                    accountIndexes = Enumerable.Range(accounts.Count, server.accountNames.Count).ToList(),
                });
                accounts.AddRange(server.accountNames);
            }
        }
        LocalStorage.SetString(SaveRecentLoginHistoryDatasKey, GetRecentLoginHistoryDatasString());
        LocalStorage.SetString(SaveLoginDomainDataKey, GetSaveLoginDomainDataString(domains));
        LocalStorage.SetString(SaveLoginServerDataKey, GetSaveLoginServerDataString(servers));
        LocalStorage.SetString(SaveLoginAccountDataKey, GetSaveLoginAccountDataString(accounts));
        LocalStorage.Save();
    }

    /// <summary>Null when the text is not a list.</summary>
    private static List<string>? TextsOf(string json)
    {
        try
        {
            return (JsonNode.Parse(json) as JsonArray)?.Select(element => element?.ToString() ?? "").ToList();
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static List<string[]> Groups(string json, int size)
    {
        var texts = TextsOf(json) ?? [];
        return texts.Count % size == 0 ? texts.Chunk(size).ToList() : throw new FormatException($"{texts.Count} texts don't make groups of {size}");
    }

    /// <summary>A name or number and positions after it. One pair without its positions spoils all.</summary>
    private static List<T> ParsePairs<T>(string text, Func<string, List<int>, T> make)
    {
        var pairs = Groups(text, 2).ConvertAll(pair => (Key: pair[0], Positions: TextsOf(pair[1])));
        return pairs.Exists(pair => pair.Positions == null) ? [] : pairs.ConvertAll(pair => make(pair.Key, pair.Positions!.ConvertAll(int.Parse)));
    }

    public class LoginHistoryData
    {
        public string domainName;
        public int serverID;
        public string accountName;
    }

    public class LoginDomainData
    {
        public string domainName;
        public List<LoginServerData> serverDatas = [];
    }

    public class LoginServerData
    {
        public int serverID;
        public List<string> accountNames = [];
    }

    public class SaveLoginDomainData
    {
        public string domainName;
        public List<int> serverDataIndexes = [];
    }

    public class SaveLoginServerData
    {
        public int serverID;
        public List<int> accountIndexes = [];
    }
}
