/*
 * Connects the chat link again and logs in to chat over it. Begin calls Reconnect; a connection
 * leads to SendLoginChat, a failure of either step to a timer that calls Reconnect once more, and
 * a successful login to the next waiting link. Stop clears IsProcessing and the timer, so a
 * connect result or failure that comes in later is ignored.
 */
using System.Text;

namespace Game;

/// <summary>Brings a dropped chat link back in the background, without end and without a dialog.</summary>
public class ChatServerReconnector() : ServerReconnector("ChatReconnectManager")
{
    private const int ReconnectFailedText = 621274;

    private uint connectChatFailedTimer;

    public static ChatServerReconnector Instance { get; } = new();

    public override void Stop()
    {
        base.Stop();
        TimerHeap.DelTimer(connectChatFailedTimer);
        connectChatFailedTimer = 0;
    }

    public override string ToString() => new StringBuilder()
        .AppendLine("=================ChatReconnectManager=================")
        .AppendLine($"Enable: {Enable}")
        .AppendLine($"IsProcessing: {IsProcessing}")
        .AppendLine($"Waiting: {WaitingLinks}")
        .ToString();

    protected override void Begin() => Reconnect();

    protected virtual void OnReconnectSuccess()
    {
        if (!IsProcessing)
        {
            return;
        }
        Log.Info("ChatReconnectManager.VerifyReconnect");
        LoginManager.Instance.SendLoginChat(OnVerifyReconnectSuccess, OnReconnectFailed);
    }

    protected virtual void OnReconnectFailed()
    {
        if (!IsProcessing)
        {
            return;
        }
        // Deleting the former timer first leaves a single retry pending, even if two failures come
        // in.
        TimerHeap.DelTimer(connectChatFailedTimer);
        connectChatFailedTimer = TimerHeap.AddRealTimer(NetworkUtility.ConnectRetryInterval, Reconnect);
        Toast.Show(ReconnectFailedText);
    }

    private void Reconnect()
    {
        Log.Info("ChatReconnectManager.Reconnect");
        // TakeRequest sets the end point before Begin; Stop, which nulls it, also deletes the
        // timer that would lead here.
        NetworkManager.Instance.ConnectChatServer(CurrentIPEndPoint!, OnReconnectSuccess, OnReconnectFailed);
    }

    private void OnVerifyReconnectSuccess()
    {
        Log.Info("ChatReconnectManager.OnVerifyReconnectSuccess");
        // Cleared before the waiting list is looked at, since TakeRequest starts nothing while it
        // is true.
        IsProcessing = false;
        CheckWaitingReconnectList();
    }
}
