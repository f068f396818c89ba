/*
 * Keeps a role's ornaments: using an item adds one, a paid request raises its level, and another
 * request puts it on in the place of its kind. OwnedOrnaments holds what the role has and
 * WornOrnaments which ids it wears; only the id ties the two. Owned ornaments strengthen the role
 * whether worn or not, while the worn ones show in its looks. The static Own doubles as the check
 * that refuses an ornament the role lacks.
 */
namespace Practice;

/// <summary>Crowns, magic weapons and halos. Things that are used bring them; they rise one by one, and one of each kind is worn.</summary>
public sealed class Ornaments(PracticeServer server) : IFeature
{
    /// <summary>A first type.</summary>
    private const int OrnamentItem = 12;

    /// <summary>The level follows the id.</summary>
    private const int LevelsOfId = 10000;

    private const int BecameText = 787079;

    public void Register(Answers on)
    {
        // They stand behind the equipment.
        on.Looks += static (role, look) =>
        {
            var worn = role.Own<WornOrnaments>();
            // Id 101 at level 3 becomes 1010003. An empty place stays 0, so the other kinds keep
            // their positions.
            look.equipIds.AddRange(worn.Ids.Select(id => id == 0 ? 0 : id * LevelsOfId + worn.LevelOf(role, id)));
        };
        on.Grows += (role, sum) => role.Own<OwnedOrnaments>().All.ForEach(magic =>
        {
            if (RowOf(magic.Id, magic.Level) is { } row)
            {
                Add(sum, row.attrType.Zip(row.attrValue));
            }
            Add(sum, magic.Washed.Select(static washed => (washed.Key, washed.Value)));
            // OfType drops the nulls that come from stones without a row.
            foreach (var stone in magic.Stones.Select(stone => server.Content.Row<MagicStone>(stone)).OfType<MagicStone>())
            {
                Add(sum, stone.attrType.Zip(stone.attrValue));
            }
        });
        // The value of the item's effect is the ornament's id. Without an effect row the id is 0,
        // which Give refuses when no ornament has it.
        on.Uses(static item => item.firstType == OrnamentItem, (player, item, _) => Give(player, server.Content.Row<ConsumeEffect>(item.effectId)?.value ?? 0));
        on.Request<MagicInfoReq, MagicInfoRes>((player, _) => new MagicInfoRes
        {
            magicList = { server.Content.All<Magic>().Select(row => Describe(player.Role, row)) },
        });
        on.Request<MagicUpLvReq, MagicUpLvRes>(Raise);
        on.Request<MagicActivationReq, MagicActivationRes>((player, ask) => new MagicActivationRes { magicId = ask.magicId, lastMagicId = Wear(player.Role, ask.magicId) });
    }

    public static OwnedOrnament Own(Role role, int id) => role.Own<OwnedOrnaments>().Find(id) ?? throw new Refusal(Status.MAGIC_NOT_EXIST);

    /// <summary>
    /// The rows of one id are its levels. Null past the last of them is how Raise knows the top.
    /// </summary>
    public MagicInfo? RowOf(int id, int level) => server.Content.Rows<MagicInfo>(id).FirstOrDefault(row => row.lv == level);

    private static void Add(Attributes sum, IEnumerable<(int Type, int Value)> gains)
    {
        foreach (var (type, value) in gains)
        {
            sum.Add((GameData.AttrType)type, value);
        }
    }

    /// <summary>A second one of a kind becomes what ornaments grow by.</summary>
    private void Give(Player player, int id)
    {
        var row = server.Content.Row<Magic>(id) ?? throw new Refusal(Status.MAGIC_NOT_EXIST);
        var owned = player.Role.Own<OwnedOrnaments>();
        if (owned.Find(id) != null)
        {
            var (thing, count) = (row.itemId[0], row.num[0]);
            // This is the player's Give, which hands out items, not the method around it.
            player.Give(thing, count);
            player.Tell(new PushAddMagicFailInfo { textId = BecameText, magicNameId = row.name, itemNameId = thing, itemNum = count, magicItemId = id });
            return;
        }

        owned.All.Add(new OwnedOrnament { Id = id });
        player.Tell(new PushAddMagicInfo { magic = Describe(player.Role, row) });
    }

    private magicInformation Describe(Role role, Magic row)
    {
        var own = role.Own<OwnedOrnaments>().Find(row.id);
        // An ornament that isn't owned counts as level 0, so next is level 1 and the client sees
        // what that brings and costs.
        var (now, next) = (RowOf(row.id, own?.Level ?? 0), RowOf(row.id, (own?.Level ?? 0) + 1));
        var magic = new magicInformation
        {
            magicId = row.id,
            magicType = row.type,
            magicLv = own?.Level ?? 0,
            isHave = own != null,
            magicActivation = role.Own<WornOrnaments>().Ids.Contains(row.id),
        };
        magic.curAllAttr.AddRange(Gains(now));
        magic.nextAllAttr.AddRange(Gains(next));
        magic.itemInfo.AddRange(next?.itemId.Zip(next.itemNum, static (item, count) => new MagicUpLvItem { itemId = item, itemNum = count }) ?? []);
        return magic;

        static IEnumerable<MagicAttr> Gains(MagicInfo? level) =>
            level?.attrType.Zip(level.attrValue, static (type, value) => new MagicAttr { attrType = type, attrValue = value }) ?? [];
    }

    private MagicUpLvRes Raise(Player player, MagicUpLvReq ask)
    {
        var magic = Own(player.Role, ask.magicId);
        // The price stands in the row of the level to be reached: going from 4 to 5 pays what row
        // 5 asks.
        var next = RowOf(magic.Id, magic.Level + 1) ?? throw new Refusal(Status.MAGIC_LV_MAX);
        player.Pay(next.itemId.Zip(next.itemNum, static (item, count) => (item, (long)count)));
        // Only after the payment, so a refusal there leaves the level alone.
        magic.Level++;
        player.Did(DeedKind.SystemUsed, SystemID.OpenOrnamentSys);
        return new MagicUpLvRes { magic = Describe(player.Role, server.Content.Row<Magic>(magic.Id)!) };
    }

    /// <returns>the one that was worn before; 0 for none</returns>
    private int Wear(Role role, int id)
    {
        // Own refuses an ornament that the role lacks before the worn list is touched.
        int kind = server.Content.Row<Magic>(Own(role, id).Id)!.type;
        var worn = role.Own<WornOrnaments>().Ids;
        // The list is empty until something is worn; zeros fill it up to one place for each kind,
        // and a full list gets none.
        worn.AddRange(new int[Math.Max(0, WornOrnaments.Kinds - worn.Count)]);
        int before = worn[kind - 1];
        // Kinds count from 1 and places from 0, so kind 2 is at index 1. Putting on the same one
        // again throws before the assignment, and nothing changes.
        worn[kind - 1] = before == id ? throw new Refusal(Status.MAGIC_HAS_ACTIVATION) : id;
        return before;
    }
}
