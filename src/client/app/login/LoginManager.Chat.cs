/*
 * Connects to the chat server and logs the player in there. OnChatServerInfoRes keeps the address
 * and keys, LoginChatServer connects, and a failed connection is tried again by timer. Once
 * connected, SendLoginChat sends the request and starts a second timer; either OnLoginChatRes or
 * LoginChatTimeOut ends that wait.
 */
using Package;

namespace Game;

/// <summary>The chat server is one of its own: the data server says where it is and what opens it.</summary>
public partial class LoginManager
{
    /// <summary>Milliseconds, as the one below.</summary>
    private const uint ChatRetryTime = 15000;
    private const uint ChatAnswerTime = 15000;

    private ChatServerInfo? chatServerInfo;
    private uint connectChatFailedTimer;
    /// <summary>
    /// 0 means that no answer is awaited.
    /// </summary>
    private uint loginChatFailedTimer;
    private Action? loginChatSuccessCallback;
    private Action? loginChatFailedCallback;

    public DateTime LastLoginChatTime { get; private set; }

    public void OnChatServerInfoRes(short state, ChatServerInfo down)
    {
        Log.Info($"OnChatServerInfoRes: {state}");
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        if (down != null)
        {
            chatServerInfo = down;
            LoginChatServer();
        }
    }

    /// <summary>
    /// Needs chatServerInfo, which is null before the data server's answer and after ReleaseChat.
    /// </summary>
    public void LoginChatServer() => NetworkManager.Instance.ConnectChatServer(
        chatServerInfo!.ip, chatServerInfo.port, OnChatServerConnectSuccess, OnChatServerConnectFailed);

    /// <summary>Either action may be absent.</summary>
    public void SendLoginChat(Action? loginSuccessCallback, Action? loginFailedCallback)
    {
        LastLoginChatTime = DateTime.Now;
        // A second call replaces the actions of the first, whose caller then hears nothing.
        loginChatSuccessCallback = loginSuccessCallback;
        loginChatFailedCallback = loginFailedCallback;
        TimerHeap.DelTimer(loginChatFailedTimer);
        loginChatFailedTimer = TimerHeap.AddRealTimer(ChatAnswerTime, LoginChatTimeOut);
        var request = new ChatLoginReq { roleId = EntityWorld.Instance.EntSelf!.ID, key = chatServerInfo!.key, token = chatServerInfo.token };
        NetworkManager.Send(request, ServerType.Chat);
    }

    public void OnLoginChatRes(short state, ChatLoginRes down)
    {
        // The answer came after the time ran out, and the failure has been reported already.
        if (loginChatFailedTimer == 0)
        {
            return;
        }
        // Before the actions: one of them may call SendLoginChat, and its new timer must not be
        // deleted.
        StopWaitingForChat();
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            loginChatFailedCallback?.Invoke();
            return;
        }
        loginChatSuccessCallback?.Invoke();
        NetworkManager.Instance.InitChatServerPing();
    }

    private void ReleaseChat()
    {
        // The retry reads chatServerInfo, so its timer has to go before that is set to null.
        TimerHeap.DelTimer(connectChatFailedTimer);
        connectChatFailedTimer = 0;
        StopWaitingForChat();
        chatServerInfo = null;
        loginChatSuccessCallback = loginChatFailedCallback = null;
    }

    private void OnChatServerConnectSuccess()
    {
        Log.Info("OnChatServerConnectSuccess");
        // The request carries the player's id, so without a player the connection stays open but
        // no login is sent.
        if (EntityWorld.Instance.EntSelf != null)
        {
            SendLoginChat(null, null);
        }
    }

    private void OnChatServerConnectFailed()
    {
        Log.Info("连接聊天服失败");
        connectChatFailedTimer = TimerHeap.AddRealTimer(ChatRetryTime, LoginChatServer);
    }

    private void LoginChatTimeOut()
    {
        StopWaitingForChat();
        loginChatFailedCallback?.Invoke();
    }

    private void StopWaitingForChat()
    {
        TimerHeap.DelTimer(loginChatFailedTimer);
        loginChatFailedTimer = 0;
    }
}
