namespace Practice;

/// <summary>Magic gems in the slots of ornaments, and greater gems of smaller ones. An ornament takes gems for what it gives itself.</summary>
public sealed class OrnamentStones(PracticeServer server) : IFeature
{
    private const int ByRole = 1;
    private const int Embed = 0;
    private const int All = 1;

    public void Register(Answers on)
    {
        on.Request<MagicInlayStoneInfoReq, MagicInlayStoneInfoRes>((player, ask) =>
        {
            var magic = Own(player, ask.magicId);
            return new MagicInlayStoneInfoRes
            {
                magicId = magic.Id,
                canInlayType = { Kinds(magic) },
                stoneInfo = { Slots(player.Role, magic) },
                tatolAttr = { Total(magic) },
            };
        });
        on.Request<MagicInlayOrRemoveStoneReq, MagicInlayOrRemoveStoneRes>(Change);
        on.Request<MagicStoneComposeReq, MagicStoneComposeRes>(Compose);
    }

    private OwnedOrnament Own(Player player, int id) =>
        server.IsOpen(player.Role, SystemID.MagicEmbedFun) ? Ornaments.Own(player.Role, id) : throw new Refusal(Status.MAGIC_NOT_OPEN);

    private List<int> Kinds(OwnedOrnament magic)
    {
        var gains = server.Feature<Ornaments>().RowOf(magic.Id, magic.Level)?.attrType ?? [];
        return [.. server.Content.All<MagicStone>().Where(stone => stone.attrType.Exists(gains.Contains)).Select(static stone => stone.type).Distinct()];
    }

    private IEnumerable<MagicStoneInfo> Slots(Role role, OwnedOrnament magic)
    {
        var row = server.Content.Row<MagicInlayStone>(magic.Id);
        for (int slot = 0; slot < Math.Min(magic.Stones.Length, row?.slotNum ?? 0); slot++)
        {
            var (type, value) = (row!.openCondition[slot], row.openConditionValue[slot]);
            yield return new MagicStoneInfo
            {
                isOpen = (type == ByRole ? role.Level : magic.Level) >= value,
                condition = new MagicStoneOpenCondition { type = type, value = value },
                itemId = magic.Stones[slot],
            };
        }
    }

    private IEnumerable<MagicStoneAttr> Total(OwnedOrnament magic) => magic.Stones
        .Select(stone => server.Content.Row<MagicStone>(stone)).OfType<MagicStone>()
        .SelectMany(static stone => stone.attrType.Zip(stone.attrValue))
        .GroupBy(static gain => gain.First, static gain => gain.Second)
        .Select(static sum => new MagicStoneAttr { attrType = sum.Key, attrValue = sum.Sum() });

    /// <summary>A gem that is exchanged comes back into the bag.</summary>
    private MagicInlayOrRemoveStoneRes Change(Player player, MagicInlayOrRemoveStoneReq ask)
    {
        var magic = Own(player, ask.magicId);
        if (Slots(player.Role, magic).ElementAtOrDefault(ask.index) is not { isOpen: true } slot)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        bool isNew = ask.operateType == Embed;
        if (isNew && (server.Content.Row<MagicStone>(ask.itemId) is not { } stone || !Kinds(magic).Contains(stone.type)))
        {
            throw new Refusal(Status.MAGIC_REQ_TYPE_ERROR);
        }

        if (isNew)
        {
            player.Pay(ask.itemId, 1);
        }
        if (slot.itemId > 0)
        {
            player.Give(slot.itemId, 1);
        }
        magic.Stones[ask.index] = isNew ? ask.itemId : 0;
        player.Did(DeedKind.SystemUsed, SystemID.MagicEmbedFun);
        return new MagicInlayOrRemoveStoneRes
        {
            magicId = magic.Id,
            operateType = ask.operateType,
            index = ask.index,
            canInlayType = { Kinds(magic) },
            stoneInfo = { Slots(player.Role, magic) },
            tatolAttr = { Total(magic) },
        };
    }

    private MagicStoneComposeRes Compose(Player player, MagicStoneComposeReq ask)
    {
        if (server.Content.Row<MagicStone>(ask.itemId) is not { composeId: > 0, composeCostNum: > 0 } row)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        long times = ask.operateType == All ? Math.Max(1, server.Things.Count(player.Role, row.id) / row.composeCostNum) : 1;
        player.Pay(row.id, times * row.composeCostNum);
        player.Give(row.composeId, times);
        return new MagicStoneComposeRes();
    }
}
