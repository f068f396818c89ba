/*
 * Pushes a state to players of VIP level 6 and above when they enter and after a recharge: 1 until
 * they have opened the advisor, 2 from then on. The request just sets the flag in SuperVipState,
 * which the next push reads.
 */
namespace Practice;

/// <summary>Offers an advisor of their own to those who have paid much.</summary>
public sealed class SuperVip : IFeature
{
    private const int Level = 6; // of VIP
    private const int Offered = 1;
    private const int Seen = 2;

    public void Register(Answers on)
    {
        on.Entered += player => Tell(player, record => player.Send(record));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.Recharged)
            {
                Tell(player, player.Tell);
            }
        };
        on.Request<OpenVipCustomer>(static (player, _) => player.Role.Own<SuperVipState>().IsSeen = true);
    }

    private static void Tell(Player player, Action<object> send)
    {
        // Lower levels get no message at all.
        if (player.Role.VipLevel >= Level)
        {
            send(new PushVipCustomerState { state = player.Role.Own<SuperVipState>().IsSeen ? Seen : Offered });
        }
    }
}

public sealed class SuperVipState
{
    public bool IsSeen { get; set; }
}
