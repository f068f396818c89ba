namespace Practice;

/// <summary>What was rolled last for a slot of a piece, and waits for its owner's word.</summary>
public sealed class RolledEnchantment
{
    public long Piece { get; set; }
    public int Slot { get; set; }
    public ExcellentAttr? Attribute { get; set; }
}

/// <summary>Scrolls bring an attribute to a slot of a worn piece. Its owner chooses between that and the old one.</summary>
public sealed class Enchanting(PracticeServer server) : IFeature
{
    private const int EveryPart = 0;

    public void Register(Answers on)
    {
        on.Request<EnchantEquipReq, EnchantEquipRes>(Enchant);
        on.Request<EnchantEquipResultAckReq, EnchantEquipResultAckRes>(Accept);
    }

    private EnchantEquipRes Enchant(Player player, EnchantEquipReq ask)
    {
        var (_, piece, row) = server.Feature<Wearing>().Find(player, ask.libPosition, ask.equipId);
        var rune = server.Content.Row<FuMoDaoJuShuXing>(ask.enchantId);
        int refused =
            row.enchantNum < 1 || row.level < int.Parse(server.Content.Row<zZhuangBeiSheZhi>("enchantLv")!.value) ? Status.CAN_NOT_ENCHANT
            : ask.position < 0 || ask.position >= row.enchantNum ? Status.ERROR_ENCHANT_POSITION
            : rune == null || !(rune.position.Contains(EveryPart) || rune.position.Contains(ask.libPosition)) ? Status.UN_SUIT_FOR_POSITION
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        player.Pay(ask.enchantId, 1);
        var rolled = player.Role.Own<RolledEnchantment>();
        (rolled.Piece, rolled.Slot) = (piece.equipId, ask.position);
        rolled.Attribute = new ExcellentAttr { attrId = ask.enchantId, value = server.Random.Next(rune!.runeValue[0], rune.runeValue[1] + 1) };
        player.Did(DeedKind.SystemUsed, SystemID.EquipEnchantment);
        return new EnchantEquipRes
        {
            equipId = piece.equipId,
            oldEnchantAttr = piece.enchantAttrs.ElementAtOrDefault(ask.position) ?? new ExcellentAttr(),
            newEnchantAttr = rolled.Attribute,
        };
    }

    /// <summary>The client sends the attribute back, but only what was rolled counts.</summary>
    private EnchantEquipResultAckRes Accept(Player player, EnchantEquipResultAckReq ask)
    {
        var piece = server.Feature<Wearing>().Find(player, ask.libPosition, ask.equipId).Piece;
        var rolled = player.Role.Own<RolledEnchantment>();
        if (rolled.Attribute is not { } attribute || rolled.Piece != piece.equipId)
        {
            throw new Refusal(Status.NOT_ENCHANT_OPERATION);
        }

        while (piece.enchantAttrs.Count <= rolled.Slot)
        {
            piece.enchantAttrs.Add(new ExcellentAttr());
        }

        piece.enchantAttrs[rolled.Slot] = attribute;
        rolled.Attribute = null;
        return new EnchantEquipResultAckRes { equipId = piece.equipId, position = rolled.Slot, excellentAttr = attribute };
    }
}
