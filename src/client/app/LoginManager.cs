using Package;

namespace Game;

/// <summary>Server list, account and the way into the game.</summary>
public partial class LoginManager
{
    public enum AddressType
    {
        DOMAIN = 0,
        CMCC = 1,
        CUCC = 2,
        CACHE = 3,
    }

    public static LoginManager Instance { get; } = new();

    /// <summary>The last server list was read; false while one is on its way.</summary>
    public bool IsAnalysisSuccess { get; internal set; }

    public void GetServerListFile(AddressType type) => IsAnalysisSuccess = false;

    /// <summary>Asks a login server for its data servers.</summary>
    public void GetDataServerList(ServerType serverType) =>
        NetworkManager.Send(new GetServerListReq { localtime = DateTime.Now.ToString("T") }, serverType);
}
