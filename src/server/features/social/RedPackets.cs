using System.Globalization;

namespace Practice;

/// <summary>Great deeds bring red packets: everybody in the game can open one, as long as there are any.</summary>
public sealed class RedPackets(PracticeServer server) : IFeature
{
    /// <summary>Diamonds, bought at once.</summary>
    private const int GreatPurchase = 3000;

    private readonly List<Offer> offers = [];
    private int lastId;

    public void Register(Answers on)
    {
        on.Entered += Tell;
        on.Request<GetRedPacketReq, GetRedPacketRes>(Open);
    }

    /// <summary>What somebody has done is shared with all, if it is worth it.</summary>
    internal void Share(Role role, Deed deed)
    {
        var (type, what) = deed.Kind switch
        {
            DeedKind.BossSlain when deed.Amount > 0 && server.Content.Row<Monster>((uint)deed.Id) is { } boss => (GetRedPacketRes.RedPacketType.KillBoss, server.Content.Text(boss.name)),
            DeedKind.Recharged when deed.Amount >= GreatPurchase => (GetRedPacketRes.RedPacketType.Recharges, ""),
            DeedKind.VipReached => (GetRedPacketRes.RedPacketType.VipLv, deed.Amount.ToString(CultureInfo.InvariantCulture)),
            _ => default,
        };
        var row = server.Content.All<HongBaoShiJie>().FirstOrDefault(row => row.Type == (int)type);
        if (row == null || server.Random.Next(100) >= row.Probability)
        {
            return;
        }

        var offer = new Offer(++lastId, row, type, [role.Name, what, row.Number.ToString(CultureInfo.InvariantCulture)], server.Time.Second + row.Time);
        offers.Add(offer);
        server.TellAll(new RedPacketNty { redPackets = offer.Info });
        server.Time.After(TimeSpan.FromSeconds(row.Time), () => server.Players.ToList().ForEach(Tell)); // it is gone
    }

    private GetRedPacketRes Open(Player player, GetRedPacketReq ask)
    {
        var offer = Open(player.Role).FirstOrDefault(offer => offer.Info.id == ask.id);
        var answer = new GetRedPacketRes { id = ask.id, Status = offer != null };
        if (offer != null)
        {
            offer.Takers.Add(player.Role.Id);
            (answer.taskId, answer.Type) = (offer.Row.Task, offer.Type);
            answer.parameter.AddRange(offer.Parameters);
            answer.rewards.AddRange(offer.Row.Reward.SelectMany(player.GiveDrop));
        }
        Tell(player);
        return answer;
    }

    /// <summary>Those that a role can still open.</summary>
    private IEnumerable<Offer> Open(Role role)
    {
        offers.RemoveAll(offer => offer.Info.times <= server.Time.Second);
        return offers.Where(offer => offer.Takers.Count < offer.Row.Number && !offer.Takers.Contains(role.Id));
    }

    private void Tell(Player player) => player.Tell(new OwnerRedPacketsNty { redPackets = { Open(player.Role).Select(offer => offer.Info) } });

    private sealed record Offer(int Id, HongBaoShiJie Row, GetRedPacketRes.RedPacketType Type, string[] Parameters, int Until)
    {
        public RedPacketInfos Info { get; } = new() { id = Id, times = Until };

        public HashSet<long> Takers { get; } = [];
    }
}
