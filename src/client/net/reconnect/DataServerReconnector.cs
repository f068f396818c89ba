using System.Net;
using System.Text;
using Package;

namespace Game;

/// <summary>
/// Brings a dropped data or cross-server link back without a new login: connects, proves with the token who we are,
/// and has the link send what it kept. Main thread only, but for <see cref="RequestReconnect"/> and
/// <see cref="OnVerifyReconnectFailed"/>, which whoever notices the loss calls.
/// </summary>
public class DataServerReconnector(ServerType serverType) : IDataServerReconnector
{
    /// <summary>Automatic attempts before the player is asked.</summary>
    private const int AutoReconnectTimes = 3;

    private readonly ServerType serverType = serverType;
    private readonly List<ReconnectMessage> waitingList = [];
    private readonly ReconnectPrompts prompts = new();
    private IDataServerReconnectHandler reconnectHandler = DataServerCityReconnectHandler.Instance;
    private volatile bool hasInit;
    private volatile bool enable = true;
    private volatile bool isProcessing;
    private volatile bool isSendingVerify;
    private bool isReconnecting;
    private bool hasPausedBattle;
    private int failedCount;
    private uint verifyTimer;
    private uint waitReconnectTimer;

    /// <summary>That of the cross-server link while it is connected, else that of the data link.</summary>
    public static DataServerReconnector Instance => NetworkService.Instance.CurDataServerReconnector;

    public IDataServerReconnectHandler ReconnectHandler
    {
        set
        {
            Log.Info($"DataServerReconnectHandler: {value.GetType().Name}");
            reconnectHandler = value;
            EventDispatcher.Broadcast(HeartbeatManagerEvent.ForceSendHeartbeat);
        }
    }

    public bool IsReconnecting => isReconnecting;

    public bool IsSendingVerify => isSendingVerify;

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

    public virtual IPEndPoint CurrentIPEndPoint { get; protected set; }

    private string Token => TokenManager.Instance.GetToken(serverType == ServerType.KuaFu);

    public virtual void Init()
    {
        hasInit = true;
        NetworkManager.AddListenEvent<RoleReconnectRes>(OnVerifyReconnectSuccess, serverType);
    }

    public virtual void Release()
    {
        NetworkManager.RemoveListenEvent<RoleReconnectRes>(OnVerifyReconnectSuccess, serverType);
        hasInit = false;
        Stop();
        enable = true;
        reconnectHandler = DataServerCityReconnectHandler.Instance;
    }

    public virtual void RequestReconnect(IPEndPoint ipEndPoint, ServerType serverType, Action onConnectSuccessCallBack, Action onConnectFailedCallBack)
    {
        Log.Info("DataReconnectManager.RequestReconnect");
        if (!hasInit || !enable)
        {
            return;
        }
        var message = new ReconnectMessage(ipEndPoint, serverType, onConnectSuccessCallBack, onConnectFailedCallBack);
        Loom.QueueOnMainThread(() => TakeRequest(message));
    }

    /// <summary>The answer didn't come, or the link dropped before it did.</summary>
    public void OnVerifyReconnectFailed() => Loom.QueueOnMainThread(LoseVerify);

    /// <summary>Ends a running reconnect; the next loss starts anew.</summary>
    public void Stop()
    {
        IsProcessing = false;
        CurrentIPEndPoint = null;
        waitingList.Clear();
        isReconnecting = false;
        failedCount = 0;
        isSendingVerify = false;
        CancelTimers();
        prompts.Close();
    }

    public void ResendKeptFrames(object first) => NetworkManager.Instance.SendCacheData(serverType, first);

    public void PauseBattle()
    {
        hasPausedBattle = true;
        InstanceManager.IsAIThinking = false;
        XInputManager.EnabledLogic = false;
    }

    /// <summary>Also ends a pause that began under another handler.</summary>
    public void ResumeBattle()
    {
        if (!hasPausedBattle)
        {
            return;
        }
        hasPausedBattle = false;
        InstanceManager.IsAIThinking = true;
        XInputManager.EnabledLogic = true;
    }

    public void BeginSynchronizeServerBattle()
    {
        prompts.ShowSynchronizing();
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            self.IsSynchronizingServerBattle = true;
        }
    }

    public void EndSynchronizeServerBattle()
    {
        prompts.HideSynchronizing();
        ResendKeptFrames(new BattleReconnCacheConfirmReq());
        ResumeBattle();
    }

    public override string ToString() => new StringBuilder()
        .AppendLine("=================DataReconnectManager=================")
        .AppendLine($"ServerType: {serverType}")
        .AppendLine($"HasInit: {hasInit}")
        .AppendLine($"Enable: {enable}")
        .AppendLine($"IsProcessing: {isProcessing}")
        .AppendLine($"IsReconnecting: {isReconnecting}")
        .AppendLine($"IsSendingVerify: {isSendingVerify}")
        .AppendLine($"FailedCount: {failedCount}")
        .AppendLine($"Handler: {reconnectHandler.GetType().Name}")
        .AppendLine($"Waiting: {string.Join(", ", waitingList.Select(m => m.serverType))}")
        .ToString();

    protected virtual void OnReconnectSuccess()
    {
        Log.Info("DataReconnectManager.OnReconnectSuccess");
        VerifyReconnect();
    }

    protected virtual void OnReconnectFailed()
    {
        Log.Info("DataReconnectManager.OnReconnectFailed");
        FailAttempt();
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
        if (Token == null)
        {
            prompts.TellNoToken();
            return;
        }
        reconnectHandler.Begin(this);
        Reconnect(reconnectHandler.BeginCount);
    }

    private void Reconnect(int count)
    {
        Log.Info("DataReconnectManager.Reconnect");
        if (!enable || isSendingVerify || !isProcessing)
        {
            return;
        }
        Log.Info("开始重连");
        isReconnecting = true;
        failedCount = count;
        prompts.ShowAttempt(count);
        if (serverType == ServerType.KuaFu)
        {
            NetworkManager.Instance.ConnectKuaFuServer(CurrentIPEndPoint, OnReconnectSuccess, OnReconnectFailed);
        }
        else
        {
            NetworkManager.Instance.ConnectDataServer(CurrentIPEndPoint, OnReconnectSuccess, OnReconnectFailed);
        }
    }

    private void VerifyReconnect()
    {
        Log.Info("DataReconnectManager.VerifyReconnect");
        if (!enable || isSendingVerify || !isProcessing)
        {
            return;
        }
        var token = Token;
        if (token == null)
        {
            HandleReconnectFailed();
            return;
        }
        isReconnecting = false;
        isSendingVerify = true;
        verifyTimer = TimerHeap.AddTimer(NetworkUtility.ConnectVerifyTimeOut, 0, LoseVerify);
        var request = new RoleReconnectReq { roleId = EntityWorld.Instance.EntSelf.ID, token = token };
        NetworkManager.Instance.SendVerify(request, serverType);
    }

    private void OnVerifyReconnectSuccess(short state, RoleReconnectRes down)
    {
        if (!enable || !isSendingVerify)
        {
            return;
        }
        CancelTimers();
        IsProcessing = false;
        isReconnecting = false;
        isSendingVerify = false;
        failedCount = 0;
        prompts.HideAttempt();
        if (state != Status.SUCCESS)
        {
            Log.Info($"验证失败: {state}");
            prompts.TellRefused();
            return;
        }
        Log.Info("验证成功，连上场景服");
        NetworkManager.Instance.InitPing(serverType);
        reconnectHandler.SuccessEnd(this);
        CheckWaitingReconnectList();
    }

    private void LoseVerify()
    {
        if (!hasInit || !enable || !isSendingVerify)
        {
            return;
        }
        TimerHeap.DelTimer(verifyTimer);
        isReconnecting = true;
        isSendingVerify = false;
        FailAttempt();
    }

    private void FailAttempt()
    {
        if (!enable || !isProcessing)
        {
            return;
        }
        Log.Info("连接服务器失败，请稍后重连");
        TimerHeap.DelTimer(waitReconnectTimer);
        if (reconnectHandler.NextTime == 0)
        {
            HandleReconnectFailed();
        }
        else
        {
            waitReconnectTimer = TimerHeap.AddTimer(reconnectHandler.NextTime, 0, HandleReconnectFailed);
        }
    }

    private void HandleReconnectFailed()
    {
        Log.Info("DataReconnectManager.HandleReconnectFailed");
        if (failedCount < AutoReconnectTimes)
        {
            Reconnect(reconnectHandler.GetNextCount(failedCount));
            return;
        }
        prompts.HideAttempt();
        void tryAgain() => Reconnect(failedCount + 1);
        if (failedCount == AutoReconnectTimes)
        {
            prompts.AskToReconnect(tryAgain);
        }
        else
        {
            prompts.AskToReconnectOrLogin(tryAgain);
        }
    }

    private void CheckWaitingReconnectList()
    {
        waitingList.RemoveAll(m => m.ipEndPoint.Equals(CurrentIPEndPoint));
        if (waitingList.Count == 0)
        {
            return;
        }
        Log.Info($"DataReconnectManager.CheckWaitingReconnectList: {waitingList.Count}");
        var next = waitingList[0];
        RequestReconnect(next.ipEndPoint, next.serverType, next.onConnectSuccessCallBack, next.onConnectFailedCallBack);
    }

    private void CancelTimers()
    {
        TimerHeap.DelTimer(verifyTimer);
        TimerHeap.DelTimer(waitReconnectTimer);
        (verifyTimer, waitReconnectTimer) = (0, 0);
    }
}
