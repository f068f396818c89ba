namespace Practice;

/// <summary>Breaking up equipment, and making better materials of plain ones.</summary>
public sealed class Materials(PracticeServer server) : IFeature
{
    private const int One = 1;
    private const int AsManyAsPossible = -1;

    public void Register(Answers on)
    {
        on.Request<DecomposeEquipReq, DecomposeEquipRes>(BreakUp);
        on.Request<DataCompositeReq, DataCompositeRes>(Compose);
    }

    private DecomposeEquipRes BreakUp(Player player, DecomposeEquipReq ask)
    {
        var ids = ask.decomposeEquipInfos.SelectMany(part => part.equipIds).Distinct().ToList();
        var pieces = ids.ConvertAll(id => server.Things.Find(player.Role, id));
        var rows = pieces.ConvertAll(piece => server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.Item) ?? throw new Refusal(Status.EQUIP_NOT_EXIST));
        rows.ForEach(row => server.Drops.Check(player.Role, row.resolveDrop));
        player.Pay(pieces.ConvertAll(piece => (piece, 1)));

        var answer = new DecomposeEquipRes();
        answer.decomposeEquipIds.AddRange(ids);
        answer.decomposeItems.AddRange(
            from item in rows.SelectMany(row => player.GiveDrop(row.resolveDrop))
            group item.count by item.cfgId into same
            select new DecomposeItem { itemId = same.Key, num = (int)same.Sum() });
        return answer;
    }

    private DataCompositeRes Compose(Player player, DataCompositeReq ask)
    {
        var (material, amount) = ask.tType == DataCompositeReq.OpType.RisingStar
            ? server.Content.Row<ShengXingCaiLiaoHeCheng>(ask.cfgId) is { } star ? (star.needId, star.composeAmount) : default
            : server.Content.Row<FuMoDaoJuHeCheng>(ask.cfgId) is { } enchantment ? (enchantment.needId, enchantment.composeAmount) : default;
        int count = Make(player, ask.cfgId, material, amount, ask.method);
        return new DataCompositeRes { cfgId = ask.cfgId, method = ask.method, count = count, tType = (int)ask.tType };
    }

    /// <summary>Makes things of so many others of one kind each.</summary>
    /// <param name="method">1 for one, -1 for as many as there is material for</param>
    /// <returns>how many were made</returns>
    internal int Make(Player player, int item, int material, int amount, int method)
    {
        if (material < 1 || amount < 1 || method is not (One or AsManyAsPossible))
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        long count = method == One ? 1 : Math.Max(1, server.Things.Count(player.Role, material) / amount);
        server.Things.Check(item);
        player.Pay(material, count * amount);
        player.Give(item, count);
        return (int)count;
    }
}
