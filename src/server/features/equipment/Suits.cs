/*
 * Adds what worn pieces give together to attributes and skills, and forges a worn piece into a
 * suit. SuitRules works out the active suits anew from the worn pieces at each question, so
 * nothing about them is stored here. Clients hear of them after a PieceWorn deed and after
 * forging.
 */
namespace Practice;

/// <summary>What belongs together: sets, which pieces are part of from the beginning, and suits, for which great ones are forged.</summary>
public sealed class Suits(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Request<ForgingSuitReq, ForgingSuitRes>(Forge);
        on.Grows += Grow;
        on.Improves += (role, changes) =>
            SuitRules.SkillsOf(SuitRules.Active(server.Content, [.. role.Own<Wardrobe>().Worn])).ForEach(id => changes.Extend(id, 1));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.PieceWorn)
            {
                TellActive(player);
            }
        };
    }

    /// <summary>The suits of which enough is worn.</summary>
    internal SuitActiveIndexId Active(Role role) => new() { indexId = { SuitRules.Active(server.Content, [.. role.Own<Wardrobe>().Worn]).Select(row => row.id) } };

    private void TellActive(Player player) => player.Tell(new EquipSuitChangeNty { ids = Active(player.Role) });

    private void Grow(Role role, Attributes sum)
    {
        var worn = role.Own<Wardrobe>().Worn.ToList();
        foreach (var row in SuitRules.Active(server.Content, worn))
        {
            sum.Add(server.Content.Row<Attrs>(row.suitattr));
        }

        // Pieces without a row fall under key 0. Where no set is found, the comparison with null
        // is false and the loop below adds nothing.
        foreach (var pieces in worn.GroupBy(piece => server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId)?.firstGroupId ?? 0))
        {
            var set = server.Content.Row<zTaoZhuangPeiZhi>(pieces.Key);
            // Tiers add up and must stand in rising order, as the first one not reached ends the
            // loop: with 2, 4, 6 and five pieces worn, the first two count.
            for (int tier = 0; tier < set?.startCondition.Count && set.startCondition[tier] <= pieces.Count(); tier++)
            {
                sum.Add((AttrType)set.effectId[tier], set.effectValue[tier]);
            }
        }
    }

    private ForgingSuitRes Forge(Player player, ForgingSuitReq ask)
    {
        var piece = server.Feature<Wearing>().Find(player, ask.libPosition, ask.equipId).Piece;
        var suit = SuitRules.CanForge(server.Content, piece) ? SuitRules.SuitOf(server.Content, piece) : null;
        // A piece that can't be forged has a null suit, which differs from any suitId asked for,
        // so behind this check suit is there.
        if (suit?.suitId != ask.suitId || piece.suitId > 0)
        {
            throw new Refusal(piece.suitId > 0 ? Status.HAD_SUIT_ID : Status.NOT_CAN_FORGING_SUIT);
        }

        if (suit.suitcost.Exists(cost => server.Things.Count(player.Role, cost.key) < cost.value))
        {
            throw new Refusal(Status.NOT_ENOUGH_DATA); // the client leads to more of it
        }

        player.Pay(suit.suitcost.Select(cost => (cost.key, (long)cost.value)));
        piece.suitId = suit.suitId;
        // Forging raises no PieceWorn deed, so the client is told here, once the piece has its new
        // suitId.
        TellActive(player);
        player.Did(DeedKind.SystemUsed, SystemID.EquipSuitForge);
        return new ForgingSuitRes { equipId = piece.equipId, suitId = suit.suitId, libPosition = ask.libPosition };
    }
}
