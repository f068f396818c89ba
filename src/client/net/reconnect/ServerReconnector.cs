using System.Net;

namespace Game;

/// <summary>
/// Brings one lost link back at a time; other losses wait for their turn. Main thread only, but for
/// <see cref="RequestReconnect"/>, which whoever notices the loss calls.
/// </summary>
/// <param name="logName">begins its lines in the log</param>
public abstract class ServerReconnector(string logName)
{
    private readonly List<ReconnectMessage> waitingList = [];
    private volatile bool hasInit;
    private volatile bool enable = true;
    private volatile bool isProcessing;

    /// <summary>Reconnecting is allowed. Switching it off ends what is under way.</summary>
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

    /// <summary>From the loss until the server has taken us back.</summary>
    public virtual bool IsProcessing
    {
        get => isProcessing;
        protected set => isProcessing = value;
    }

    public virtual IPEndPoint? CurrentIPEndPoint { get; protected set; }

    protected bool HasInit => hasInit;

    protected string WaitingLinks => string.Join(", ", waitingList.Select(m => m.serverType));

    /// <summary>The last account's links may have been closed after the release, which switches it off.</summary>
    public virtual void Init() => hasInit = enable = true;

    public virtual void Release()
    {
        hasInit = false;
        Stop();
        enable = true;
    }

    public virtual void RequestReconnect(IPEndPoint ipEndPoint, ServerType serverType, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack)
    {
        Log.Info($"{logName}.RequestReconnect");
        if (!hasInit || !enable)
        {
            return;
        }
        var message = new ReconnectMessage(ipEndPoint, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
        Loom.QueueOnMainThread(() => TakeRequest(message));
    }

    /// <summary>Ends a running reconnect; the next loss starts anew.</summary>
    public virtual void Stop()
    {
        IsProcessing = false;
        CurrentIPEndPoint = null;
        waitingList.Clear();
    }

    /// <summary>The first attempt for <see cref="CurrentIPEndPoint"/>.</summary>
    protected abstract void Begin();

    /// <summary>The current link is back: goes on with the next that waits.</summary>
    protected void CheckWaitingReconnectList()
    {
        waitingList.RemoveAll(m => m.ipEndPoint.Equals(CurrentIPEndPoint));
        if (waitingList.Count == 0)
        {
            return;
        }
        Log.Info($"{logName}.CheckWaitingReconnectList: {waitingList.Count}");
        var next = waitingList[0];
        RequestReconnect(next.ipEndPoint, next.serverType, next.onConnectSuccessCallBack, next.onConnectFailedCallBack);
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
        Begin();
    }
}
