namespace Game;

/// <summary>
/// Holds the player back while the server lags behind: what the client fights ahead of it would be taken back.
/// </summary>
public sealed class CowardCheck
{
    /// <summary>How many answers may be missing.</summary>
    private const int MostMissing = 300;

    /// <summary>Milliseconds that answers may take where time counts.</summary>
    private const uint LongestWait = 1000;

    private int sent;
    private int answered;
    private uint timer;

    public enum CowardCheckType
    {
        Time = 0,
        Count = 1,
    }

    public CowardCheckType Type { get; set; } = CowardCheckType.Count;

    public bool MayFight { get; private set; } = true;

    public bool IsAllAnswered => answered >= sent;

    public void OnSent()
    {
        sent++;
        Trace();
        if (Type == CowardCheckType.Count)
        {
            MayFight = answered >= sent - MostMissing;
        }
        else if (timer == 0)
        {
            timer = TimerHeap.AddTimer(LongestWait, 0, CheckTime, sent);
        }
    }

    public void OnAnswered()
    {
        answered = Math.Min(sent, answered + 1);
        Trace();
        if (IsAllAnswered)
        {
            Restore();
        }
    }

    public void Reset()
    {
        (sent, answered) = (0, 0);
        Restore();
    }

    private void CheckTime(int sentBefore)
    {
        MayFight = answered >= sentBefore;
        if (MayFight)
        {
            Restore();
        }
    }

    private void Restore()
    {
        MayFight = true;
        TimerHeap.DelTimer(timer);
        timer = 0;
    }

    private void Trace()
    {
        if (ClientGMManager.Instance.BattleLog)
        {
            Log.Info($"ServerVitalSendCount: {sent}, ServerVitalReceiveCount: {answered}, IsServerEnableWithCowardCheck: {MayFight}");
        }
    }
}
