/*
 * Passes each switch on to the two data reconnectors and the chat one, and hands a lost link to
 * the reconnector of its type. It keeps no state: the data reconnectors are fetched from
 * NetworkService at each call. Init has to come before RequestReconnect, as a reconnector ignores
 * requests until then.
 */
using System.Net;

namespace Game;

/// <summary>Switches the reconnectors of all links together.</summary>
public sealed class ReconnectManager
{
    public static ReconnectManager Instance { get; } = new();

    public bool Enable
    {
        // Switching off also stops the runs under way; switching on starts none, and the next loss
        // does.
        set
        {
            foreach (var reconnector in DataReconnectors)
            {
                reconnector.Enable = value;
            }
            ChatServerReconnector.Instance.Enable = value;
        }
    }

    /// <summary>
    /// OfType leaves out null and other types, so a link without such a reconnector is passed over.
    /// </summary>
    private static IEnumerable<DataServerReconnector> DataReconnectors =>
        new[] { NetworkService.Instance.KuaFuDataServerReconnector, NetworkService.Instance.NormalDataServerReconnector }.OfType<DataServerReconnector>();

    public void Init()
    {
        foreach (var reconnector in DataReconnectors)
        {
            reconnector.Init();
        }
        ChatServerReconnector.Instance.Init();
    }

    public void Release()
    {
        foreach (var reconnector in DataReconnectors)
        {
            reconnector.Release();
        }
        ChatServerReconnector.Instance.Release();
    }

    public void RequestReconnect(IPEndPoint ipEndPoint, ServerType serverType, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack)
    {
        Log.Info($"RequestReconnect: {serverType}");
        // The login links and Depend have no case, so a request for them ends here after the log
        // line.
        switch (serverType)
        {
            case ServerType.Data:
                NetworkService.Instance.NormalDataServerReconnector.RequestReconnect(ipEndPoint, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
                break;
            case ServerType.Chat:
                ChatServerReconnector.Instance.RequestReconnect(ipEndPoint, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
                break;
            case ServerType.KuaFu:
                NetworkService.Instance.KuaFuDataServerReconnector.RequestReconnect(ipEndPoint, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
                break;
        }
    }
}
