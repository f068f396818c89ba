namespace Game;

/// <summary>Lets one request out at a time, where a second press would pay again. A lost answer holds it for some seconds only.</summary>
public sealed class RequestGate
{
    /// <summary>Seconds.</summary>
    private const float LongestWait = 5;

    private float closedUntil;

    /// <summary>An answer is on its way.</summary>
    public bool IsClosed => FrameClock.UnscaledTime < closedUntil;

    public void Send(object request)
    {
        if (!IsClosed)
        {
            closedUntil = FrameClock.UnscaledTime + LongestWait;
            NetworkManager.Send(request, ServerType.Depend);
        }
    }

    /// <summary>At the answer, whatever it says.</summary>
    public void Open() => closedUntil = 0;
}
