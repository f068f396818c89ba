using Game;
using GameData;
using Package;

namespace Practice;

/// <summary>Levels of the parts of the body. They stay when another piece is worn there. Each try that fails makes the next one likelier.</summary>
public sealed class Strengthening : IFeature
{
    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Request<IntensifyPositionReq, IntensifyPositionRes>(Strengthen);
        on.Request<AutoIntensifyPositionReq, AutoIntensifyPositionRes>(StrengthenOn);
    }

    private IntensifyPositionRes Strengthen(Player player, IntensifyPositionReq ask)
    {
        var part = Wearing.PartOf(player, ask.position);
        bool isSuccess = Try(player, part, NextOf(part));
        player.Did(DeedKind.SystemUsed, SystemID.EquipStrengthen);
        return new IntensifyPositionRes { isSuccess = isSuccess, intensifyInfo = StateOf(part) };
    }

    /// <summary>Until the next level, or until the money is gone.</summary>
    private AutoIntensifyPositionRes StrengthenOn(Player player, AutoIntensifyPositionReq ask)
    {
        var part = Wearing.PartOf(player, ask.position);
        var next = NextOf(part);
        while (!Try(player, part, next) && PriceOf(next).All(price => server.Things.Count(player.Role, price.Item) >= price.Count))
        {
        }

        player.Did(DeedKind.SystemUsed, SystemID.EquipStrengthen);
        return new AutoIntensifyPositionRes { intensifyInfo = StateOf(part) };
    }

    private zBuWeiQiangHua NextOf(EquipLib part)
    {
        var worn = part.equips.Find(piece => piece.equipId == part.wearingId) ?? throw new Refusal(Status.EQUIP_NOT_EXIST);
        var next = server.Content.Row<zBuWeiQiangHua>(part.lv + 1) ?? throw new Refusal(Status.INTENSIFY_CFG_MAX_LV);
        return server.Content.Row<zZhuangBeiPeiZhiBiao>(worn.cfgId)!.step >= next.openStep ? next : throw new Refusal(Status.NOT_ENOUGH_STEP_LV);
    }

    private static IEnumerable<(int Item, long Count)> PriceOf(zBuWeiQiangHua level) => level.coinType.Zip(level.cost, (item, count) => (item, (long)count));

    private bool Try(Player player, EquipLib part, zBuWeiQiangHua next)
    {
        player.Pay(PriceOf(next));
        part.blessValue = Math.Min(next.proficiency, part.blessValue + server.Random.Next(next.proficiencyInterval[0], next.proficiencyInterval[1] + 1));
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
