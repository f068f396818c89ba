using System.Net;
using System.Text;

namespace Game;

/// <summary>
/// Brings a dropped chat link back in the background, without end and without a dialog.
/// Main thread only, but for <see cref="RequestReconnect"/>.
/// </summary>
public class ChatServerReconnector
{
    private const int ReconnectFailedText = 621274;

    private readonly List<ReconnectMessage> waitingList = [];
    private volatile bool hasInit;
    private volatile bool enable = true;
    private volatile bool isProcessing;
    private uint connectChatFailedTimer;

    public static ChatServerReconnector Instance { get; } = new();

    public virtual bool Enable
    {
        get => enable;
        set
        {
            enable = value;
            if (!value)
            {
                Stop();
            }
        }
    }

    public virtual bool IsProcessing
    {
        get => isProcessing;
        protected set => isProcessing = value;
    }

    public virtual IPEndPoint CurrentIPEndPoint { get; protected set; }

    public virtual void Init() => hasInit = true;

    public virtual void Release()
    {
        hasInit = false;
        Stop();
        enable = true;
    }

    public virtual void RequestReconnect(IPEndPoint ipEndPoint, ServerType serverType, Action onConnectSuccessCallBack, Action onConnectFailedCallBack)
    {
        if (!hasInit || !enable)
        {
            return;
        }
        var message = new ReconnectMessage(ipEndPoint, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
        Loom.QueueOnMainThread(() => TakeRequest(message));
    }

    /// <summary>Ends a running reconnect; the next loss starts anew.</summary>
    public void Stop()
    {
        IsProcessing = false;
        CurrentIPEndPoint = null;
        waitingList.Clear();
        TimerHeap.DelTimer(connectChatFailedTimer);
        connectChatFailedTimer = 0;
    }

    public override string ToString() => new StringBuilder()
        .AppendLine("=================ChatReconnectManager=================")
        .AppendLine($"Enable: {enable}")
        .AppendLine($"IsProcessing: {isProcessing}")
        .AppendLine($"Waiting: {string.Join(", ", waitingList.Select(m => m.serverType))}")
        .ToString();

    protected virtual void OnReconnectSuccess()
    {
        if (!isProcessing)
        {
            return;
        }
        Log.Info("ChatReconnectManager.VerifyReconnect");
        LoginManager.Instance.SendLoginChat(OnVerifyReconnectSuccess, OnReconnectFailed);
    }

    protected virtual void OnReconnectFailed()
    {
        if (!isProcessing)
        {
            return;
        }
        TimerHeap.DelTimer(connectChatFailedTimer);
        connectChatFailedTimer = TimerHeap.AddTimer(NetworkUtility.ConnectRetryInterval, 0, Reconnect);
        UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(ReconnectFailedText));
    }

    private void TakeRequest(ReconnectMessage message)
    {
        // The client may have closed the link since.
        var isWanted = NetworkService.Instance.GetConnection(message.serverType) is not { IsManualDisconnect: true };
        if (!hasInit || !enable || !isWanted)
        {
            return;
        }
        if (!waitingList.Exists(message.IsSameLink))
        {
            waitingList.Add(message);
        }
        if (isProcessing)
        {
            return;
        }
        IsProcessing = true;
        CurrentIPEndPoint = message.ipEndPoint;
        Reconnect();
    }

    private void Reconnect()
    {
        Log.Info("ChatReconnectManager.Reconnect");
        NetworkManager.Instance.ConnectChatServer(CurrentIPEndPoint, OnReconnectSuccess, OnReconnectFailed);
    }

    private void OnVerifyReconnectSuccess()
    {
        Log.Info("ChatReconnectManager.OnVerifyReconnectSuccess");
        IsProcessing = false;
        waitingList.RemoveAll(m => m.ipEndPoint.Equals(CurrentIPEndPoint));
        if (waitingList.Count > 0)
        {
            var next = waitingList[0];
            RequestReconnect(next.ipEndPoint, next.serverType, next.onConnectSuccessCallBack, next.onConnectFailedCallBack);
        }
    }
}
