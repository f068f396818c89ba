using Game;
using GameData;
using Package;

namespace Practice;

/// <summary>Who wears what, and what it adds to attributes and looks.</summary>
public sealed class Wearing : IFeature
{
    private const int Parts = 10;
    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Created += Dress;
        foreach (var role in server.World.Roles.Where(role => role.Own<Wardrobe>().Parts.Count == 0))
        {
            Dress(role); // it comes from a world before there was equipment
        }

        on.Entered += player => player.Send(Everything(player.Role));
        on.Grows += Grow;
        on.Looks += (role, look) => look.equipIds.InsertRange(0, Enumerable.Range(1, Parts).Select(part => Worn(role, part))); // ornaments stand behind
        on.Request<PutOnEquipmentReq, PutOnEquipmentRes>(PutOn);
    }

    private void Dress(Role role)
    {
        foreach (int id in server.Content.Row<RoleCreate>(role.Career)?.equipment ?? [])
        {
            int position = server.Content.Row<zZhuangBeiPeiZhiBiao>(id)!.position;
            Wear(role, role.Own<Wardrobe>().Part(position), server.Things.Give(role, id)[0].uId);
        }
    }

    /// <summary>0 for a part without anything.</summary>
    private static int Worn(Role role, int position)
    {
        var part = role.Own<Wardrobe>().Part(position);
        return part.equips.Find(piece => piece.equipId == part.wearingId)?.cfgId ?? 0;
    }

    private static EquipLoginPush Everything(Role role)
    {
        var push = new EquipLoginPush();
        push.equipLibs.AddRange(Enumerable.Range(1, Parts).Select(role.Own<Wardrobe>().Part));
        return push;
    }

    private void Grow(Role role, Attributes sum)
    {
        foreach (var part in role.Own<Wardrobe>().Parts)
        {
            if (part.equips.Find(piece => piece.equipId == part.wearingId) is { } piece && server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is { } row)
            {
                sum.Add(server.Content.Row<Attrs>(row.attrBaseValue));
                sum.Add(server.Content.Row<Attrs>(row.attrGrowValue), part.lv);
                sum.Add(piece.excellentAttrs);
            }
        }
    }

    private PutOnEquipmentRes PutOn(Player player, PutOnEquipmentReq ask)
    {
        if (ask.position is < 1 or > Parts)
        {
            throw new Refusal(Status.EQUIP_TYPE_ERROR);
        }

        var part = player.Role.Own<Wardrobe>().Part(ask.position);
        var piece = part.equips.Find(piece => piece.equipId == ask.equipId) ?? throw new Refusal(Status.EQUIP_NOT_EXIST);
        var row = server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId)!;
        int refused =
            part.wearingId == ask.equipId ? Status.EQUIP_IS_WEARING
            : row.occupation != 0 && row.occupation != player.Role.Career ? Status.EQUIP_CAREER_NOT_MATCH
            : row.level > player.Role.Level ? Status.NOT_MATCH_EQUIP_LV
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        Wear(player.Role, part, ask.equipId);
        player.Did(DeedKind.PieceWorn, piece.cfgId);
        return new PutOnEquipmentRes { position = ask.position, equipId = ask.equipId, blessValue = part.blessValue };
    }

    /// <summary>What is worn lies in no bag, so it can't be sold or broken up by mistake.</summary>
    internal static void Wear(Role role, EquipLib part, long id)
    {
        var bag = role.Own<Bag>();
        if (part.equips.Find(piece => piece.equipId == part.wearingId) is { } old)
        {
            bag.Add(new Stack { Id = old.equipId, Item = old.cfgId, Count = 1 });
        }

        bag.Change(bag.Find(id)!, 0);
        part.wearingId = id;
        part.equips.Find(piece => piece.equipId == id)!.binding = true;
    }
}
