/*
 * Runs the reconnect of one data link as a chain of callbacks on the main thread. Begin takes the
 * first count from the handler, Reconnect opens the connection, VerifyReconnect sends the token,
 * and the RoleReconnectRes that comes back ends the run. A failed connection or a lost verify goes
 * to FailAttempt, which waits as long as the handler says before HandleReconnectFailed tries again
 * or asks the player. IsProcessing spans the run, while isReconnecting and isSendingVerify tell
 * its two phases apart; the steps check these flags, so callbacks, timers and buttons left over
 * from a stopped run do nothing.
 */
using System.Text;
using Package;

namespace Game;

/// <summary>
/// Brings a dropped data or cross-server link back without a new login: connects, proves with the token who we are,
/// and has the link send what it kept. <see cref="OnVerifyReconnectFailed"/> may come from any thread.
/// </summary>
public class DataServerReconnector(ServerType serverType) : ServerReconnector("DataReconnectManager"), IDataServerReconnector
{
    /// <summary>Automatic attempts before the player is asked.</summary>
    private const int AutoReconnectTimes = 3;

    private readonly ServerType serverType = serverType;
    private readonly ReconnectPrompts prompts = new();
    private IDataServerReconnectHandler reconnectHandler = DataServerCityReconnectHandler.Instance;
    private volatile bool isSendingVerify;
    private bool isReconnecting;
    /// <summary>
    /// Remembers that the pause came from here, so that ResumeBattle doesn't switch on thinking and
    /// input that something else has switched off.
    /// </summary>
    private bool hasPausedBattle;
    /// <summary>
    /// The count of the attempt under way, set as it starts, and not a sum of failures: a handler
    /// may begin at 0 or 1 or keep it at 0.
    /// </summary>
    private int failedCount;
    private uint verifyTimer;
    private uint waitReconnectTimer;

    /// <summary>That of the cross-server link while it is connected, else that of the data link.</summary>
    public static DataServerReconnector Instance => NetworkService.Instance.CurDataServerReconnector;

    public IDataServerReconnectHandler ReconnectHandler
    {
        get => reconnectHandler;
        set
        {
            Log.Info($"DataServerReconnectHandler: {value.GetType().Name}");
            // The field is read at each step, so a handler set during a run decides the next wait,
            // the next count and the ending, though another one began the run.
            reconnectHandler = value;
            EventDispatcher.Broadcast(HeartbeatManagerEvent.ForceSendHeartbeat);
        }
    }

    public bool IsReconnecting => isReconnecting;

    public bool IsSendingVerify => isSendingVerify;

    private string? Token => TokenManager.Instance.GetToken(serverType == ServerType.KuaFu);

    public override void Init()
    {
        base.Init();
        // Release has to take this back with the same server type, so each Init needs its Release.
        NetworkManager.AddListenEvent<RoleReconnectRes>(OnVerifyReconnectSuccess, serverType);
    }

    public override void Release()
    {
        NetworkManager.RemoveListenEvent<RoleReconnectRes>(OnVerifyReconnectSuccess, serverType);
        base.Release();
        // Set on the field and not through the property, which would also broadcast
        // ForceSendHeartbeat.
        reconnectHandler = DataServerCityReconnectHandler.Instance;
    }

    /// <summary>The answer didn't come, or the link dropped before it did.</summary>
    public void OnVerifyReconnectFailed() => Loom.QueueOnMainThread(LoseVerify);

    public override void Stop()
    {
        base.Stop();
        isReconnecting = false;
        failedCount = 0;
        isSendingVerify = false;
        CancelTimers();
        prompts.Close();
    }

    public void ResendKeptFrames(object? first) => NetworkManager.Instance.SendCacheData(serverType, first);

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

    /// <summary>
    /// Where the server ran the battle, SuccessEnd calls this instead of resending at once: the
    /// kept frames and the pause last until EndSynchronizeServerBattle.
    /// </summary>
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
        // The confirmation goes ahead of the kept frames, and the battle resumes only after both
        // have been handed to the link.
        ResendKeptFrames(new BattleReconnCacheConfirmReq());
        ResumeBattle();
    }

    public override string ToString() => new StringBuilder()
        .AppendLine("=================DataReconnectManager=================")
        .AppendLine($"ServerType: {serverType}")
        .AppendLine($"HasInit: {HasInit}")
        .AppendLine($"Enable: {Enable}")
        .AppendLine($"IsProcessing: {IsProcessing}")
        .AppendLine($"IsReconnecting: {isReconnecting}")
        .AppendLine($"IsSendingVerify: {isSendingVerify}")
        .AppendLine($"FailedCount: {failedCount}")
        .AppendLine($"Handler: {reconnectHandler.GetType().Name}")
        .AppendLine($"Waiting: {WaitingLinks}")
        .ToString();

    protected override void Begin()
    {
        // Stands before the token check, so the entries are dropped even when no attempt follows.
        NetworkService.Instance.UnderWay.DropEntries(serverType);
        if (Token == null)
        {
            prompts.TellNoToken();
            return;
        }
        // Comes before the first attempt, so that a handler that pauses the battle has done so by
        // the time the connection is tried.
        reconnectHandler.Begin(this);
        Reconnect(reconnectHandler.BeginCount);
    }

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

    private void Reconnect(int count)
    {
        Log.Info("DataReconnectManager.Reconnect");
        // Timers and dialog buttons lead here too. After Stop IsProcessing is false, and a verify
        // under way must not have its connection replaced.
        if (!Enable || isSendingVerify || !IsProcessing)
        {
            return;
        }
        Log.Info("开始重连");
        isReconnecting = true;
        failedCount = count;
        prompts.ShowAttempt(count);
        if (serverType == ServerType.KuaFu)
        {
            NetworkManager.Instance.ConnectKuaFuServer(CurrentIPEndPoint!, OnReconnectSuccess, OnReconnectFailed);
        }
        else
        {
            NetworkManager.Instance.ConnectDataServer(CurrentIPEndPoint!, OnReconnectSuccess, OnReconnectFailed);
        }
    }

    private void VerifyReconnect()
    {
        Log.Info("DataReconnectManager.VerifyReconnect");
        if (!Enable || isSendingVerify || !IsProcessing)
        {
            return;
        }
        var token = Token;
        if (token == null)
        {
            // Skips the wait of FailAttempt, but the attempt still counts: after count 1 the next
            // is 2.
            HandleReconnectFailed();
            return;
        }
        isReconnecting = false;
        // Set before the record goes out, because both the answer and LoseVerify are ignored while
        // it is false.
        isSendingVerify = true;
        verifyTimer = TimerHeap.AddRealTimer(NetworkUtility.ConnectVerifyTimeOut, LoseVerify);
        var request = new RoleReconnectReq { roleId = EntityWorld.Instance.EntSelf!.ID, token = token };
        NetworkManager.Instance.SendVerify(request, serverType);
    }

    /// <summary>
    /// Runs for every answer, also a refusal, which shows only in the state. An answer that comes
    /// after the timeout finds isSendingVerify false and is dropped.
    /// </summary>
    private void OnVerifyReconnectSuccess(short state, RoleReconnectRes down)
    {
        if (!Enable || !isSendingVerify)
        {
            return;
        }
        // The timers and flags are cleared first: a verify timer left running could fail a
        // finished run, and TakeRequest starts no waiting link while IsProcessing is true.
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

    /// <summary>
    /// Reached from the verify timer and from OnVerifyReconnectFailed. Whichever comes first clears
    /// isSendingVerify and the other returns, so one lost verify costs one attempt.
    /// </summary>
    private void LoseVerify()
    {
        if (!HasInit || !Enable || !isSendingVerify)
        {
            return;
        }
        TimerHeap.DelTimer(verifyTimer);
        isReconnecting = true;
        // Has to be false before FailAttempt, which may lead straight to Reconnect, and that
        // refuses to run while a verify is out.
        isSendingVerify = false;
        FailAttempt();
    }

    private void FailAttempt()
    {
        if (!Enable || !IsProcessing)
        {
            return;
        }
        Log.Info("连接服务器失败，请稍后重连");
        // Replaces a wait that is still running, so two failures in a row don't start two
        // attempts.
        TimerHeap.DelTimer(waitReconnectTimer);
        if (reconnectHandler.NextTime == 0)
        {
            HandleReconnectFailed();
        }
        else
        {
            waitReconnectTimer = TimerHeap.AddRealTimer(reconnectHandler.NextTime, HandleReconnectFailed);
        }
    }

    /// <summary>
    /// With the default handler the attempts count 1, 2 and 3; after the third the player may only
    /// try again. That attempt counts 4, and when it fails the dialog offers the login as well. The
    /// town handler starts at 0 and so makes four attempts before asking, and the client battle
    /// handler returns to 0 each time and never gets to a dialog.
    /// </summary>
    private void HandleReconnectFailed()
    {
        Log.Info("DataReconnectManager.HandleReconnectFailed");
        if (failedCount < AutoReconnectTimes)
        {
            Reconnect(reconnectHandler.GetNextCount(failedCount));
            return;
        }
        prompts.HideAttempt();
        // Reads failedCount when the button is pressed, not when the dialog opens.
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

    private void CancelTimers()
    {
        TimerHeap.DelTimer(verifyTimer);
        TimerHeap.DelTimer(waitReconnectTimer);
        (verifyTimer, waitReconnectTimer) = (0, 0);
    }
}
