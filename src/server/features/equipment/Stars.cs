using System.Globalization;

namespace Practice;

/// <summary>Stars of worn pieces. What each is made of says how likely it is and what it adds; taking all off gives a part of that back.</summary>
public sealed class Stars(PracticeServer server) : IFeature
{
    /// <summary>Per cent by the number of stars, for copper, silver and gold.</summary>
    private static readonly string[] Chances = ["copper", "silver", "gold"];

    public void Register(Answers on)
    {
        on.Request<EnhanceEquipStarReq, EnhanceEquipStarRes>(Enhance);
        on.Request<ResetEquipStarReq, ResetEquipStarRes>(Reset);
    }

    private ShengXingJiChuPeiZhi Setting(string key) => server.Content.Row<ShengXingJiChuPeiZhi>(key)!;

    private int MaterialOf(int item) => Setting("boostStarMaterial").value.IndexOf(item);

    /// <summary>Everything that the role wears has all its stars.</summary>
    internal bool IsFull(Role role) =>
        role.Own<Wardrobe>().Worn.All(piece => piece.star > 0 && server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is { } row && piece.star >= MostOf(row));

    private int MostOf(zZhuangBeiPeiZhiBiao row) => Math.Min(row.starNum, Setting("boostStarLevel").value.Count);

    private EnhanceEquipStarRes Enhance(Player player, EnhanceEquipStarReq ask)
    {
        var (part, piece, row) = server.Feature<Wearing>().Find(player, ask.libPosition, ask.equipId);
        int material = MaterialOf(ask.starMaterialId);
        var levels = Setting("boostStarLevel").value;
        int refused =
            material < 0 ? Status.NOT_EHCHANCE_STAR_MATERIAL
            : row.starNum < 1 || row.level < Setting("equipLv").num ? Status.NOT_CAN_ENCHANT_STAR
            : piece.star >= MostOf(row) ? Status.UP_TO_MAX_STAR
            : part.lv < levels[piece.star] ? Status.LESS_LV_TO_ENCHANCE
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        player.Pay(ask.starMaterialId, 1);
        if (server.Random.Next(100) < Setting(Chances[material]).value[piece.star])
        {
            piece.star++;
            piece.starToMaterial.Add(ask.starMaterialId);
            SumUp(piece, row);
        }

        player.Did(DeedKind.SystemUsed, SystemID.EquipStarUp);
        return new EnhanceEquipStarRes { equipId = piece.equipId, currentStar = piece.star, excellentAttrs = { piece.starAttrs } };
    }

    private void SumUp(EquipSimpleInfo piece, zZhuangBeiPeiZhiBiao row)
    {
        piece.starAttrs.Clear();
        piece.starAttrs.AddRange(
            from material in piece.starToMaterial
            let bonus = server.Content.Row<Attrs>(row.boostStarAttr[MaterialOf(material)])!
            group bonus.values[0] by bonus.attrs[0] into same
            select new ExcellentAttr { attrId = same.Key, value = same.Sum() });
    }

    private ResetEquipStarRes Reset(Player player, ResetEquipStarReq ask)
    {
        var piece = server.Feature<Wearing>().Find(player, ask.libPosition, ask.equipId).Piece;
        if (piece.star < 1)
        {
            throw new Refusal(Status.NOT_ENCHANCE_STAR);
        }

        player.Pay(Setting("resetCoinType").num, Setting("resetPrice").value[piece.star - 1]);
        player.Give(piece.starToMaterial.Select((material, star) => (material, ReturnOf(material, star + 1))));
        piece.star = 0;
        piece.starToMaterial.Clear();
        piece.starAttrs.Clear();
        return new ResetEquipStarRes { equipId = piece.equipId };
    }

    private long ReturnOf(int material, int star) => server.Content.Row<ShengXingFanHaiPeiZhi>(star) is not { } row ? 0 : long.Parse(
        MaterialOf(material) switch { 0 => row.copper, 1 => row.silver, _ => row.gold }, CultureInfo.InvariantCulture);
}
