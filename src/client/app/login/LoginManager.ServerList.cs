using System.Text.Json;

namespace Game;

/// <summary>
/// The servers to choose from. Their file is fetched at every start; one that can't be read is fetched again, and in the
/// end the last one that could be read does.
/// </summary>
public partial class LoginManager
{
    private const string ServerFileName = "server.json";

    /// <summary>The version whose players' servers a store's review may see too.</summary>
    private const string VersionOpenToReview = "1.8.1";

    private readonly Downloader listDownloader = new();
    private readonly List<ServerInfo> serverInfoList = [];
    private AddressType mAddressType;

    /// <summary>The steps of a fetch, which all ask the same address.</summary>
    public enum AddressType
    {
        DOMAIN = 0,
        CMCC = 1,
        CUCC = 2,

        /// <summary>The text of the last list that could be read.</summary>
        CACHE = 3,
    }

    public List<ServerInfo> ServerInfoList => serverInfoList;

    public ServerInfo? CurrentServerInfo { get; internal set; }

    /// <summary>The last server list was read; false while one is on its way.</summary>
    public bool IsAnalysisSuccess { get; internal set; }

    private static string ServerListPath => GameManager.AssetBundleBuildRoot + ServerFileName;

    public void GetServerListFile(AddressType type)
    {
        mIsEntering = false;
        IsAnalysisSuccess = false;
        var sdkName = SDKManager.Instance.GetSDKName();
        if (string.IsNullOrEmpty(sdkName))
        {
            Ask(Words.Of(530095), FetchFromTheStart);
            return;
        }
        mAddressType = type;
        listDownloader.Download([AppConst.GetRemoteFilePath(sdkName, ServerFileName, type)], [ServerListPath], null, null, null, UpdateServerList);
        WaitUI.OpenUI(0);
    }

    public void UpdateServerList(bool success)
    {
        WaitUI.CloseUI(0);
        if (success)
        {
            TakeUpServerList();
            return;
        }
        switch (mAddressType)
        {
            case AddressType.CMCC:
                Log.Info("电信IP下载服务器列表失败, 尝试用联通IP下载");
                GetServerListFile(AddressType.CUCC);
                return;
            case AddressType.CUCC:
                Log.Info("联通IP下载服务器列表失败, 用本地缓存");
                break;
            case AddressType.CACHE:
                Log.Info("本地缓存服务器列为空, 继续重连!!!");
                AskToFetchAgain();
                return;
        }
        mAddressType = AddressType.CACHE;
        TakeUpServerList();
    }

    /// <summary>Reads the file that is here. What can't be read leads to the next step of the fetch.</summary>
    public bool AnalysisServerList()
    {
        ServerListFile file;
        string text;
        try
        {
            text = mAddressType == AddressType.CACHE ? LocalStorage.GetString(ServerListPath) : File.ReadAllText(ServerListPath);
            file = ServerListFile.Parse(text);
            TakeVersions(file);
        }
        catch (Exception e) when (e is JsonException or FormatException or IOException or UnauthorizedAccessException)
        {
            Log.Info(e.Message);
            return GoOnFromBadList();
        }
        AddServers(file.serverlist);
        SortServers();
        LocalStorage.SetString(ServerListPath, text);
        return true;
    }

    /// <summary>Tells who shows it which server is chosen; at first that of the last login, else the newest.</summary>
    public void TrySetCurrentServer()
    {
        CurrentServerInfo ??= ChooseServer();
        if (CurrentServerInfo == null)
        {
            Log.Info("当前服务器数据为空!!!");
            return;
        }
        EventDispatcher.Broadcast(EventNames.Update_CurrentServer_Name, GetServerInfoNameByID(CurrentServerInfo.serverId, false));
    }

    /// <summary>The player has picked a server.</summary>
    public void SetCurrentServer(ServerInfo? info)
    {
        if (info == null)
        {
            Log.Info("设置服务器数据为空!!!");
            return;
        }
        CurrentServerInfo = info;
        UIManagerControl.Instance.OpenUI_Async(
            "LoginUI", _ => EventDispatcher.Broadcast(EventNames.Update_CurrentServer_Name, info.serverName));
    }

    public int GetCurrentServerId() => CurrentServerInfo?.serverId ?? 0;

    public string GetCurrentServerName() => CurrentServerInfo?.serverName ?? "";

    /// <summary>Also finds a server by one that was merged into it.</summary>
    public ServerInfo? GetServerInfoByID(int serverID) =>
        serverInfoList.Find(server => server.serverId == serverID || server.childServer.Contains(serverID));

    /// <param name="isShort">only the part before the first dash or blank</param>
    public string GetServerInfoNameByID(int serverID, bool isShort)
    {
        var name = serverInfoList.Find(server => server.serverId == serverID)?.serverName ?? "";
        return isShort ? name.Split('-', ' ')[0] : name;
    }

    public void OpenServerUI()
    {
        mIsEntering = false;
        UIManagerControl.Instance.OpenUI("ServerUI", UINodesManager.MiddleUIRoot);
    }

    public void CloseServerUI()
    {
        UIManagerControl.Instance.HideUI("ServerUI");
        LoginPanel.Instance?.OpenFXMeshRender();
    }

    private void TakeUpServerList()
    {
        DownloadAnnouncementFile.Instance.Down();
        IsAnalysisSuccess = AnalysisServerList();
        if (IsAnalysisSuccess)
        {
            CurrentServerInfo ??= ChooseServer();
            SetCurrentServerSoon();
        }
    }

    /// <summary>Together with the account that was last used there.</summary>
    private ServerInfo? ChooseServer()
    {
        GetLoginPrefs();
        if (TryGetLastServerAndAccount(out var lastServer, out var account) && GetServerInfoByID(lastServer) is { } last)
        {
            SetAccount(account);
            return last;
        }
        var newest = serverInfoList.FirstOrDefault();
        if (newest != null)
        {
            TryGetLastAccountByServerID(DomainOf(newest), newest.serverId, out account);
            SetAccount(account);
        }
        return newest;
    }

    /// <summary>The newest first.</summary>
    private void SortServers() => serverInfoList.Sort((a, b) => b.serverId.CompareTo(a.serverId));

    /// <summary>Later, when everybody who listens is there.</summary>
    private void SetCurrentServerSoon() => ClientApp.Instance.DelayAction(1, TrySetCurrentServer);

    private bool GoOnFromBadList()
    {
        switch (mAddressType)
        {
            case AddressType.DOMAIN:
                Log.Info("域名获取服务器列表格式有误, 尝试用电信IP获取");
                GetServerListFile(AddressType.CMCC);
                return false;
            case AddressType.CMCC:
                Log.Info("电信IP获取服务器列表格式有误, 尝试用联通IP获取");
                GetServerListFile(AddressType.CUCC);
                return false;
            case AddressType.CUCC:
                Log.Info("联通IP获取服务器列表格式有误, 尝试用本地缓存");
                mAddressType = AddressType.CACHE;
                TakeUpServerList();
                return IsAnalysisSuccess;
            default:
                Log.Info("本地缓存服务器列表格式有误, 继续重连!!!");
                AskToFetchAgain();
                return false;
        }
    }

    /// <summary>Files in the data folder replace what the list says, for developers.</summary>
    private static void TakeVersions(ServerListFile file)
    {
        var game = GameManager.Instance;
        game.serverVersion = file.version;
        game.auditVersion = file.audit_version ?? game.auditVersion;
        game.update_url = file.update_url ?? game.update_url;
        Log.Info($"client:{AppConst.ClientVersion} server:{game.serverVersion} audit:{game.auditVersion}");
        game.ServerVersionCode = (Replaced("versionCode.txt") ?? file.version_code) is { } code ? int.Parse(code) : game.ServerVersionCode;
        game.PatchUrlRoot = Replaced("patch_url.txt") ?? file.patch_url ?? game.PatchUrlRoot;
        game.ResVersion = Replaced("resVersion.txt") ?? file.res_version ?? game.ResVersion;
        TakeDeveloperVersions(game);
        game.AppUrl = file.app_url ?? game.AppUrl;
        var own = game.GetClientVersionString();
        if (UpdateManager.GetIsNewThan(UpdateManager.SetStringToDateTime(own), UpdateManager.SetStringToDateTime(game.ResVersion)))
        {
            game.ResVersion = own;
        }
    }

    private static string? Replaced(string fileName)
    {
        var path = AppConst.GetPath(fileName);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }

    /// <summary>Each holds for one reading of the list.</summary>
    private static void TakeDeveloperVersions(GameManager game)
    {
        if (UpdateManager.GMResVersion.Length > 0)
        {
            game.ResVersion = UpdateManager.GMResVersion;
            UpdateManager.GMResVersion = "";
        }
        if (UpdateManager.bUseLocalNetURL)
        {
            game.PatchUrlRoot = UpdateManager.HotUpdateURL + SDKManager.Instance.GetSDKName();
            UpdateManager.bUseLocalNetURL = false;
        }
        if (UpdateManager.bUseGMSdkName)
        {
            game.PatchUrlRoot = UpdateManager.HotUpdateURL + UpdateManager.GMSdkName;
            UpdateManager.bUseGMSdkName = false;
        }
    }

    /// <summary>A known server may have moved, or be under repair now: what the list says counts.</summary>
    private void AddServers(List<ServerListFile.Server> servers)
    {
        var client = Utils.SwitchVersion(AppConst.ClientVersion);
        var server = Utils.SwitchVersion(GameManager.Instance.serverVersion);
        var audit = string.IsNullOrEmpty(GameManager.Instance.auditVersion) ? 0 : Utils.SwitchVersion(GameManager.Instance.auditVersion);
        SystemConfig.IsAudit = audit != 0 && audit == client;
        Log.Info($"client:{client} server:{server} audit:{audit}");
        var added = "";
        foreach (var entry in servers.Where(entry => IsOffered(entry.is_test, client, server)).DistinctBy(entry => entry.sid))
        {
            var info = entry.ToInfo();
            serverInfoList.RemoveAll(known => known.serverId == info.serverId);
            serverInfoList.Add(info);
            if (CurrentServerInfo?.serverId == info.serverId)
            {
                CurrentServerInfo = info;
            }
            added += $"[{entry.sid}:{entry.is_test}]";
        }
        Log.Info("所有服务器列表[id:is_test]: " + added);
    }

    private static bool IsOffered(int isTest, int client, int server)
    {
        if (SystemConfig.IsAudit)
        {
            return isTest == 2 || (isTest == 0 && server == Utils.SwitchVersion(VersionOpenToReview));
        }
        if (client > server)
        {
            return isTest == 1;
        }
        return isTest == 0 || (isTest == 1 && UpdateManager.bShowTestServer);
    }

    /// <summary>The list could be read, but it is empty or meant for other versions.</summary>
    private void AskForServers() => Ask(Words.Of(530096, AppConst.ClientVersion), FetchFromTheStart, 621285);

    private void AskToFetchAgain() => Ask(Words.Of(621282), FetchFromTheStart);

    private void FetchFromTheStart() => GetServerListFile(AddressType.DOMAIN);

    /// <summary>One button, above everything else.</summary>
    private static void Ask(string content, Action goOn, int label = 621271) => NetworkDialogUIViewModel.Instance.ShowAsConfirm(
        Words.Of(621264), content, goOn, Words.Of(label));
}
