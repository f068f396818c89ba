/*
 * Wash pays for a new roll and stores it in the piece's refineData, while excellentAttrs stays as
 * it was. Keep then writes the roll into the list, or Forget drops it. A piece holds one waiting
 * roll at a time, and another wash replaces it.
 */
namespace Practice;

/// <summary>Rolls one excellent attribute anew. What comes out waits with the piece until its owner keeps it or not.</summary>
public sealed class Washing(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Request<RefineEquipReq, RefineEquipRes>(Wash);
        on.Request<RefineEquipResultAckReq, RefineEquipResultAckRes>(Keep);
        on.Request<CancelRefineDataReq, CancelRefineDataRes>(Forget);
    }

    private RefineEquipRes Wash(Player player, RefineEquipReq ask)
    {
        var (_, piece, row) = server.Feature<Wearing>().Find(player, ask.libPosition, ask.equipId);
        if (ask.position < 0 || ask.position >= piece.excellentAttrs.Count)
        {
            throw new Refusal(piece.excellentAttrs.Count == 0 ? Status.CAN_NOT_REFINE : Status.ILLEGAL_REFNIE_POSITION);
        }

        // A waiting roll decides the place, otherwise the one last kept; below 0 means none yet.
        // With position -1 and a roll waiting for place 2, place 0 is refused, but after Forget
        // every place is free again.
        int washed = piece.refineData?.position ?? piece.position;
        if (washed >= 0 && washed != ask.position)
        {
            throw new Refusal(Status.ONLY_REFINE_ONE_POSITION);
        }

        player.Pay(ExcellentAttributes.WashPrice(row));
        // The attribute about to be replaced is left out of those handed to Roll.
        var rolled = server.Smith.Roll(row, [.. piece.excellentAttrs.Where((_, place) => place != ask.position)]);
        piece.refineData = new NoteData { attrId = rolled.attrId, value = rolled.value, color = rolled.color, position = ask.position };
        player.Did(DeedKind.SystemUsed, SystemID.EquipWash);
        return new RefineEquipRes { equipId = piece.equipId, excellentAttrs = rolled };
    }

    private RefineEquipResultAckRes Keep(Player player, RefineEquipResultAckReq ask)
    {
        var piece = server.Feature<Wearing>().Find(player, ask.libPosition, ask.equipId).Piece;
        // The client must name the very roll that waits, so an answer to one since replaced by a
        // different attribute is refused.
        if (piece.refineData is not { } rolled || rolled.attrId != ask.attrId || rolled.position != ask.position)
        {
            throw new Refusal(Status.NOT_REFINE_OPERATION);
        }

        var kept = new ExcellentAttr { attrId = rolled.attrId, value = rolled.value, color = rolled.color };
        // Together with the position set next, this ties later washes of the piece to the same
        // place.
        piece.excellentAttrs[rolled.position] = kept;
        (piece.position, piece.refineData) = (rolled.position, null);
        return new RefineEquipResultAckRes { equipId = piece.equipId, excellentAttrs = kept };
    }

    /// <summary>Also of a piece that isn't worn any more.</summary>
    private static CancelRefineDataRes Forget(Player player, CancelRefineDataReq ask)
    {
        Wearing.Owned(Wearing.PartOf(player, ask.libPosition), ask.equipId).refineData = null;
        return new CancelRefineDataRes();
    }
}
