/*
 * Keeps which piece each of the ten parts wears, and passes that on as attributes, looks and
 * messages. A piece's data stays in its part's equips whether it is worn or not; wearingId picks
 * the worn one, and only the others have a stack in the bag. PutOn and Dress both change this
 * through Wear. The other equipment features reach parts and pieces through PartOf, Owned and
 * Find, which throw a Refusal for what doesn't fit.
 */
using System.Globalization;

namespace Practice;

/// <summary>A piece on the part that wears it.</summary>
internal readonly record struct WornPiece(EquipLib Part, EquipSimpleInfo Piece, zZhuangBeiPeiZhiBiao Row);

/// <summary>Who wears what, and what it adds to attributes and looks.</summary>
public sealed class Wearing(PracticeServer server) : IFeature
{
    private const int Weapon = 1;
    private const int Parts = 10;

    public void Register(Answers on)
    {
        on.Created += Dress;
        foreach (var role in server.World.Roles.Where(role => role.Own<Wardrobe>().Parts.Count == 0))
        {
            Dress(role); // it comes from a world before there was equipment
        }

        on.Entered += player => player.Send(Everything(player.Role));
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.CareerChanged)
            {
                player.Tell(Everything(player.Role));
            }
        };
        on.Grows += Grow;
        // Empty parts give 0 instead of being left out, so the id of part n stands at index n - 1.
        on.Looks += (role, look) =>
        {
            look.equipIds.InsertRange(0, Enumerable.Range(1, Parts).Select(part => Worn(role, part))); // ornaments stand behind
            look.gogokNum = Wardrobe.WornOn(role.Own<Wardrobe>().Part(Weapon)) is { } weapon ? SuitRules.CountBest(weapon) : 0;
        };
        on.Request<PutOnEquipmentReq, PutOnEquipmentRes>(PutOn);
    }

    private void Dress(Role role)
    {
        foreach (int id in server.Content.Row<RoleCreate>(role.Career)?.equipment ?? [])
        {
            int position = server.Content.Row<zZhuangBeiPeiZhiBiao>(id)!.position;
            // Wear looks the new piece up in the bag and in the part's equips, so Give has to come
            // first.
            Wear(role, role.Own<Wardrobe>().Part(position), server.Things.Give(role, id)[0].uId);
        }
    }

    /// <summary>0 for a part without anything.</summary>
    private static int Worn(Role role, int position) => Wardrobe.WornOn(role.Own<Wardrobe>().Part(position))?.cfgId ?? 0;

    /// <summary>What is worn becomes the same for another career.</summary>
    internal void Remake(Role role, int career)
    {
        foreach (var piece in role.Own<Wardrobe>().Worn)
        {
            // The key is built from the role's present career, so this must run before Career
            // changes. With career 1 and piece 500, a row "1:500;2:600" turns the piece into 600
            // for career 2; without a fitting row or entry it stays as it is.
            string worn = $"{role.Career}:{piece.cfgId}";
            var same = server.Content.All<ZhuangBeiJiChengYingShe>().Select(row => row.equipTransFrom.Split(';')).FirstOrDefault(row => row.Contains(worn));
            // The colon belongs to the prefix: without it, career 1 would also match an entry of
            // career 10.
            if (same?.FirstOrDefault(each => each.StartsWith($"{career}:", StringComparison.Ordinal)) is { } other)
            {
                piece.cfgId = int.Parse(other.Split(':')[1], CultureInfo.InvariantCulture);
            }
        }
    }

    private EquipLoginPush Everything(Role role) => new()
    {
        ids = server.Feature<Suits>().Active(role),
        equipLibs = { Enumerable.Range(1, Parts).Select(role.Own<Wardrobe>().Part) },
    };

    /// <summary>What its equipment gives a role.</summary>
    public void Grow(Role role, Attributes sum)
    {
        foreach (var part in role.Own<Wardrobe>().Parts)
        {
            // A part that wears nothing adds nothing, however high its level. The level counts
            // again for whatever is put on there.
            if (Wardrobe.WornOn(part) is { } piece && server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is { } row)
            {
                sum.Add(server.Content.Row<Attrs>(row.attrBaseValue));
                sum.Add(server.Content.Row<Attrs>(row.attrGrowValue), part.lv);
                sum.Add(piece.excellentAttrs);
                sum.Add(piece.starAttrs);
                foreach (var (type, amount) in piece.enchantAttrs.Select(attr => Enchantments.AmountOf(server.Content, piece.cfgId, attr)))
                {
                    sum.Add(type, amount);
                }
            }
        }
    }

    /// <summary>For those who make better what is worn: other pieces are refused.</summary>
    internal WornPiece Find(Player player, int position, long id)
    {
        var part = PartOf(player, position);
        var piece = Owned(part, id);
        // The piece may belong to the part and still lie in the bag, so owning it isn't enough
        // here.
        return part.wearingId == id ? new WornPiece(part, piece, server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId)!) : throw new Refusal(Status.NOT_WEARING_EQUIP);
    }

    internal static EquipLib PartOf(Player player, int position) =>
        position is >= 1 and <= Parts ? player.Role.Own<Wardrobe>().Part(position) : throw new Refusal(Status.EQUIP_TYPE_ERROR);

    internal static EquipSimpleInfo Owned(EquipLib part, long id) =>
        part.equips.Find(piece => piece.equipId == id) ?? throw new Refusal(Status.EQUIP_NOT_EXIST);

    private PutOnEquipmentRes PutOn(Player player, PutOnEquipmentReq ask)
    {
        var part = PartOf(player, ask.position);
        var piece = Owned(part, ask.equipId);
        var row = server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId)!;
        // The first reason that holds is the one the client gets. An occupation of 0 fits all
        // careers.
        int refused =
            part.wearingId == ask.equipId ? Status.EQUIP_IS_WEARING
            : row.occupation != 0 && row.occupation != player.Role.Career ? Status.EQUIP_CAREER_NOT_MATCH
            : row.level > player.Role.Level ? Status.NOT_MATCH_EQUIP_LV
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        // Wear asks nothing itself, so the checks have to be over before it.
        Wear(player.Role, part, ask.equipId);
        // Suits listens for this deed and tells the player which suits are active now.
        player.Did(DeedKind.PieceWorn, piece.cfgId);
        return new PutOnEquipmentRes { position = ask.position, equipId = ask.equipId, blessValue = part.blessValue };
    }

    /// <summary>What is worn lies in no bag, so it can't be sold or broken up by mistake.</summary>
    internal static void Wear(Role role, EquipLib part, long id)
    {
        var bag = role.Own<Bag>();
        // The old piece must go back before wearingId changes, since WornOn would no longer find
        // it. Its stack takes the equipId as Id, by which a later Wear finds it again.
        if (Wardrobe.WornOn(part) is { } old)
        {
            bag.Add(new Stack { Id = old.equipId, Item = old.cfgId, Count = 1 });
        }

        bag.Change(bag.Find(id)!, 0);
        part.wearingId = id;
        part.equips.Find(piece => piece.equipId == id)!.binding = true;
    }
}
