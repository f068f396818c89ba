/*
 * Raises the level of a part of the body for a price, once or several times a request. Both
 * handlers get the part from Wearing and the row of its next level from NextOf or FindNext, then
 * hand them to Try, which pays, rolls and changes the part. Level and blessValue belong to the
 * part, not to the piece on it.
 */
namespace Practice;

/// <summary>Levels of the parts of the body. They stay when another piece is worn there. Each try that fails makes the next one likelier.</summary>
public sealed class Strengthening(PracticeServer server) : IFeature
{
    /// <summary>What one request for many brings at most: it shall not take a whole purse.</summary>
    private const int LevelsAtOnce = 5;

    public void Register(Answers on)
    {
        on.Request<IntensifyPositionReq, IntensifyPositionRes>(Strengthen);
        on.Request<AutoIntensifyPositionReq, AutoIntensifyPositionRes>(StrengthenOn);
    }

    /// <summary>No part has a higher level before it, whatever is worn there.</summary>
    internal bool IsFull(Role role) => role.Own<Wardrobe>().Parts.TrueForAll(part => server.Content.Row<zBuWeiQiangHua>(part.lv + 1) == null);

    private IntensifyPositionRes Strengthen(Player player, IntensifyPositionReq ask)
    {
        var part = Wearing.PartOf(player, ask.position);
        bool isSuccess = Try(player, part, NextOf(part));
        player.Did(DeedKind.SystemUsed, SystemID.EquipStrengthen);
        return new IntensifyPositionRes { isSuccess = isSuccess, intensifyInfo = StateOf(part) };
    }

    /// <summary>Several levels, unless the money is gone before.</summary>
    private AutoIntensifyPositionRes StrengthenOn(Player player, AutoIntensifyPositionReq ask)
    {
        var part = Wearing.PartOf(player, ask.position);
        // The limit is on levels won, not on tries: from level 12 it stops at 17, and failed tries
        // on the way cost money too.
        var last = part.lv + LevelsAtOnce;
        Try(player, part, NextOf(part));
        // Only tries after the first ask for the price beforehand, so a purse that runs short ends
        // the loop and what was won is still answered.
        while (part.lv < last && FindNext(part) is { } next && PriceOf(next).All(price => server.Things.Count(player.Role, price.Item) >= price.Count))
        {
            Try(player, part, next);
        }

        player.Did(DeedKind.SystemUsed, SystemID.EquipStrengthen);
        return new AutoIntensifyPositionRes { intensifyInfo = StateOf(part) };
    }

    /// <summary>
    /// FindNext gives only null, so the reason is sought here: nothing worn, then no higher level,
    /// and what remains is a step below openStep.
    /// </summary>
    private zBuWeiQiangHua NextOf(EquipLib part) => FindNext(part) ?? throw new Refusal(
        Worn(part) == null ? Status.EQUIP_NOT_EXIST
        : server.Content.Row<zBuWeiQiangHua>(part.lv + 1) == null ? Status.INTENSIFY_CFG_MAX_LV
        : Status.NOT_ENOUGH_STEP_LV);

    /// <summary>
    /// With nothing worn the step is null, which makes the comparison false.
    /// </summary>
    private zBuWeiQiangHua? FindNext(EquipLib part) =>
        server.Content.Row<zBuWeiQiangHua>(part.lv + 1) is { } next && Worn(part)?.step >= next.openStep ? next : null;

    private zZhuangBeiPeiZhiBiao? Worn(EquipLib part) =>
        Wardrobe.WornOn(part) is { } worn ? server.Content.Row<zZhuangBeiPeiZhiBiao>(worn.cfgId) : null;

    private static IEnumerable<(int Item, long Count)> PriceOf(zBuWeiQiangHua level) => level.coinType.Zip(level.cost, (item, count) => (item, (long)count));

    private bool Try(Player player, EquipLib part, zBuWeiQiangHua next)
    {
        player.Pay(PriceOf(next));
        part.blessValue = Math.Min(next.proficiency, part.blessValue + server.Random.Next(next.proficiencyInterval[0], next.proficiencyInterval[1] + 1));
        // The roll is 0 to proficiency - 1: with 100 and a blessValue of 30, the rolls 0 to 29
        // succeed. At the cap of 100 none can fail.
        if (server.Random.Next(next.proficiency) >= part.blessValue)
        {
            return false;
        }

        (part.lv, part.blessValue) = (part.lv + 1, 0);
        player.Did(DeedKind.PieceStrengthened, (int)part.type, part.lv);
        return true;
    }

    private static IntensifyInfo StateOf(EquipLib part) => new() { position = (int)part.type, lv = part.lv, blessValue = part.blessValue };
}
