using Package;

namespace Game;

/// <summary>An advisor of their own for those who have paid much. The server says who is offered one.</summary>
public class SuperVIPManager : BaseSubSystemManager
{
    private const int Offered = 1;
    private const int Seen = 2;

    public static SuperVIPManager Instance { get; } = new();

    public int nState { get; private set; }

    public bool IsOffered => nState != 0;

    /// <summary>The first look at the offer ends its mark.</summary>
    public void OpenSuperVIPUI()
    {
        if (nState == Offered)
        {
            nState = Seen;
            VitalSend(new OpenVipCustomer());
            EventDispatcher.Broadcast(EventNames.SuperVIPOpenOrClose);
        }
    }

    public override void Release() => nState = 0;

    protected override void AddListener() => Answer<PushVipCustomerState>(down =>
    {
        nState = down.state;
        EventDispatcher.Broadcast(EventNames.SuperVIPOpenOrClose);
    });
}
