using Game;
using GameData;
using Package;

namespace Practice;

/// <summary>Breaking up equipment, and making better materials of plain ones.</summary>
public sealed class Materials : IFeature
{
    private const int One = 1;
    private const int AsManyAsPossible = -1;
    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Request<DecomposeEquipReq, DecomposeEquipRes>(BreakUp);
        on.Request<DataCompositeReq, DataCompositeRes>(Compose);
    }

    private DecomposeEquipRes BreakUp(Player player, DecomposeEquipReq ask)
    {
        var ids = ask.decomposeEquipInfos.SelectMany(part => part.equipIds).Distinct().ToList();
        var pieces = ids.ConvertAll(id => server.Things.Find(player.Role, id));
        var rows = pieces.ConvertAll(piece => server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.Item) ?? throw new Refusal(Status.EQUIP_NOT_EXIST));
        pieces.ForEach(piece => server.Things.Take(player.Role, piece));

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
        if (material < 1 || amount < 1 || ask.method is not (One or AsManyAsPossible))
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        long count = ask.method == One ? 1 : Math.Max(1, server.Things.Count(player.Role, material) / amount);
        player.Pay(material, count * amount);
        player.Give(ask.cfgId, count);
        return new DataCompositeRes { cfgId = ask.cfgId, method = ask.method, count = (int)count, tType = (int)ask.tType };
    }
}
