/*
 * Shows the ways to draw and carries out draws. Draw checks the row and the level, lets Pay settle
 * the price, rolls the row's drop rules as many times as the row says and hands each result to
 * Give. DrawBook keeps, for each role, when a free draw comes back: Pay sets that time and FreeIn
 * turns it into the seconds still to wait. After a draw the client gets the whole state again.
 */
namespace Practice;

/// <summary>The luck draw: pets and treasures for tickets or diamonds, and one of the pets a day for nothing.</summary>
public sealed class LuckDraws(PracticeServer server) : IFeature
{
    private const int PetItem = 6;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new LuckDrawLoginPush { luckDrawInfos = { All(player) } });
        };
        on.Request<DrawReq, DrawRes>(Draw);
    }

    private int FreeIn(Player player, ChouJiangXiaoHao row)
    {
        var freeAt = player.Role.Own<DrawBook>().FreeAt;
        // A way that was never drawn for free has no entry and counts as ready.
        if (!freeAt.TryGetValue(row.id, out int end))
        {
            return 0;
        }

        // The end that EndOf returns is written back, so merely showing the state updates the book
        // too.
        freeAt[row.id] = end = server.Time.EndOf(end, row.freetime);
        return Math.Max(0, end - server.Time.Second);
    }

    /// <summary>
    /// hadTimes is 1 only where the row has a free draw and it is ready. Rows with a freetime of 0
    /// show 0, although their refreshTime may be 0 as well.
    /// </summary>
    private IEnumerable<LuckDrawInfo> All(Player player) => server.Content.All<ChouJiangXiaoHao>().Select(row => new LuckDrawInfo
    {
        drawId = row.id,
        open = player.Role.Level >= row.openLv,
        refreshTime = FreeIn(player, row),
        hadTimes = row.freetime > 0 && FreeIn(player, row) == 0 ? 1 : 0,
    });

    private DrawRes Draw(Player player, DrawReq ask)
    {
        var row = server.Content.Row<ChouJiangXiaoHao>(ask.drawId) ?? throw new Refusal(Status.INVALID_PARAMS);
        if (player.Role.Level < row.openLv)
        {
            throw new Refusal(Status.ROLE_LEVEL_LIMIT);
        }

        // Pay throws when the player has too little, so nothing is rolled or given without
        // payment.
        Pay(player, row);
        var answer = new DrawRes();
        for (int i = 0; i < row.times; i++)
        {
            foreach (var (item, count) in row.dropId.SelectMany(rule => server.Drops.Roll(player.Role, rule)))
            {
                answer.awardInfos.Add(Give(player, item, count));
            }
        }
        player.Did(DeedKind.SystemUsed, SystemID.LuckDraw, row.times);
        player.Tell(new DrawChangeNty { luckDrawInfos = { All(player) } });
        return answer;
    }

    /// <summary>Nothing, tickets, or diamonds, whichever comes first.</summary>
    private void Pay(Player player, ChouJiangXiaoHao row)
    {
        // One free use covers the whole row, however many times it rolls. With a freetime of 3600
        // the next one comes an hour later.
        if (row.freetime > 0 && FreeIn(player, row) == 0)
        {
            player.Role.Own<DrawBook>().FreeAt[row.id] = server.Time.Second + row.freetime;
            return;
        }

        bool hasTickets = row.lotteryAmount > 0 && server.Things.Count(player.Role, row.lotteryId) >= row.lotteryAmount;
        // Tickets are used only when there are enough for the full price. With 7 of 10 tickets and
        // an amount of 100, the player pays 100 of itemId and keeps the tickets. When the row has
        // no other price, the ticket stays the price even if too few are there, and the refusal
        // names it.
        var (item, count) = hasTickets || row.amount < 1 ? (row.lotteryId, row.lotteryAmount) : (row.itemId, row.amount);
        if (server.Things.Count(player.Role, item) < count)
        {
            throw new Refusal(Status.ITEM_NOT_ENOUGH_COUNT, new DrawRes { resId = item });
        }
        player.Pay(item, count);
    }

    /// <summary>Pets come at once, not as things.</summary>
    private AwardInfo Give(Player player, int item, long count)
    {
        var row = server.Content.Row<Items>(item)!;
        var award = new AwardInfo { itemId = item, itemCount = (int)count, itemFirstType = (ItemFirstType.IFT)row.firstType };
        if (row.firstType != PetItem)
        {
            player.Give(item, count);
            return award;
        }

        // For a pet, the item's effectId leads to a ConsumeEffect row whose value is the pet's id.
        award.petCfgId = server.Content.Row<ConsumeEffect>(row.effectId)!.value;
        // Looked up before Obtain, so that hadFlag and petOldStar tell how things stood before
        // this draw.
        var own = player.Role.Own<OwnedPets>().Of(award.petCfgId);
        (award.hadFlag, award.petOldStar) = (own != null, own?.Star ?? 0);
        // A level below 1 in the row counts as 1.
        server.Feature<Pets>().Obtain(player, award.petCfgId, Math.Max(1, row.level), item);
        return award;
    }
}

/// <summary>
/// Owned by the role and keyed by the id of the row drawn from.
/// </summary>
public sealed class DrawBook
{
    /// <summary>When each way to draw is free again, in seconds since 1970.</summary>
    public Dictionary<int, int> FreeAt { get; set; } = [];
}
