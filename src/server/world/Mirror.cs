/*
 * Keeps a picture of what the client was last told and sends only what differs from it. `Begin`
 * sets that picture, so it has to run before the first `Tell`; otherwise the whole role would
 * count as news. Attributes and look are found by comparing the role with the picture, whereas bag
 * and wardrobe note their own changes, which are sent and then emptied. People nearby hear only of
 * new levels and a new look.
 */
using Records;

namespace Practice;

/// <summary>
/// What a player's client knows of its role. Features just change the role: `Tell` finds what is new and sends it,
/// before the answer that the client redraws on.
/// </summary>
internal sealed class Mirror(Player player)
{
    /// <summary>
    /// Replaced as a whole by each `Begin` and `TellNumbers`, never edited, so the old object can
    /// still serve as the other side of the comparison.
    /// </summary>
    private Attributes known = new();
    /// <summary>
    /// The encoded decorations, since bytes can be compared by content.
    /// </summary>
    private byte[] look = [];

    private PracticeServer Server => player.Server;
    private Role Role => player.Role;

    /// <summary>The client has just been sent the whole role.</summary>
    public void Begin()
    {
        known = Server.Growth.InTown(Role);
        look = Look(out _);
        var (bag, wardrobe) = (Role.Own<Bag>(), Role.Own<Wardrobe>());
        // These changes are already part of the role that was sent; left here, the next `Tell`
        // would send them a second time.
        bag.Changes.Clear();
        wardrobe.New.Clear();
        wardrobe.Gone.Clear();
    }

    /// <summary>
    /// Equipment goes first: a new piece lies in the bag as a stack with the same id, so its
    /// details arrive before that stack does.
    /// </summary>
    public void Tell()
    {
        TellEquipment(Role.Own<Wardrobe>());
        TellBag(Role.Own<Bag>());
        TellNumbers();
        TellLook();
    }

    private void TellEquipment(Wardrobe wardrobe)
    {
        if (wardrobe.Gone.Count > 0)
        {
            player.Data?.Send(new DeleteEquipInfoNty { equips = { wardrobe.Gone } });
            wardrobe.Gone.Clear();
        }
        if (wardrobe.New.Count > 0)
        {
            player.Data?.Send(new AcquireNewEquipNty { equips = { wardrobe.New } });
            wardrobe.New.Clear();
        }
    }

    private void TellBag(Bag bag)
    {
        if (bag.Changes.Count == 0)
        {
            return;
        }

        // Each stack goes out with the count it has now, not with the difference.
        var update = new ItemUpdate { type = ItemOperation.IO.Modify, items = { bag.Changes.Values.Select(RoleRecords.Item) } };
        player.Data?.Send(new ItemUpdates { updates = { update } });
        bag.Changes.Clear();
    }

    private void TellNumbers()
    {
        var old = known;
        known = Server.Growth.InTown(Role);
        var changes = new RoleAttrChangedNty { type = MapObjectType.ENUM.Role, id = Role.Id };
        // The union also catches attributes that only one side has, such as a bonus that is gone.
        // Values are the new totals: gold going from 100 to 70 is sent as 70.
        foreach (var type in old.Types.Union(known.Types).Where(type => old[type] != known[type]))
        {
            changes.attrs.Add(new RoleAttrChangedNty.AttrPair { attrType = (int)type, attrValue = known[type] });
        }
        // Level and fighting power are attributes too, so with no change here nothing below could
        // apply.
        if (changes.attrs.Count == 0)
        {
            return;
        }

        player.Data?.Send(changes);
        TellGains(old);
        if (old[AttrType.Fighting] != known[AttrType.Fighting])
        {
            player.Data?.Send(new FightingChangedNty
            {
                oldFighting = (int)old[AttrType.Fighting],
                newFighting = (int)known[AttrType.Fighting],
                fightingType = FightingChangedNty.FightingType.Panel,
                asTips = old[AttrType.Lv] == known[AttrType.Lv], // a new level's picture tells it, too
            });
        }
        // Only for a rise; a level that falls is told by the numbers above alone.
        if (old[AttrType.Lv] < known[AttrType.Lv])
        {
            TellLevel(old);
        }
        if (changes.attrs.Exists(static change => (AttrType)change.attrType is AttrType.Lv or AttrType.VipLv or AttrType.Fighting or AttrType.FriendshipPoint))
        {
            Server.Feature<Teams>().Refresh(Role);
        }
    }

    /// <summary>Of what makes the role stronger. Levels have a picture of their own.</summary>
    private void TellGains(Attributes old)
    {
        var gains = new DisplayAttrChangedNty { type = MapObjectType.ENUM.Role, id = Role.Id };
        // Only rises count, and only of attributes with a row in this table. Unlike the totals
        // above, the difference is sent: attack going from 100 to 120 shows as 20.
        foreach (var type in known.Types.Where(type => known[type] > old[type] && Server.Content.Row<ZhanDouLiBiaoZhun>((int)type) is not null))
        {
            gains.attrs.Add(new DisplayAttrChangedNty.AttrPair { attrType = (int)type, attrValue = known[type] - old[type] });
        }
        if (gains.attrs.Count > 0 && old[AttrType.Lv] == known[AttrType.Lv])
        {
            player.Data?.Send(gains);
        }
    }

    /// <summary>
    /// Sent once however many levels were gained: from 3 to 5 it carries 3 and 5. `known` must
    /// already hold the new numbers.
    /// </summary>
    private void TellLevel(Attributes old)
    {
        player.Data?.Send(new RoleAfterLevelUpNty
        {
            oldLv = (int)old[AttrType.Lv],
            newLv = (int)known[AttrType.Lv],
            oldFighting = (int)old[AttrType.Fighting],
            newFighting = (int)known[AttrType.Fighting],
            oldEnergy = (int)old[AttrType.Energy],
            newEnergy = (int)known[AttrType.Energy],
            oldAttack = (int)old[AttrType.Atk],
            newAttack = (int)known[AttrType.Atk],
            oldDefence = (int)old[AttrType.Defence],
            newDefence = (int)known[AttrType.Defence],
            oldHp = (int)old[AttrType.HpLmt],
            newHp = (int)known[AttrType.HpLmt],
        });
        TellOthers(new RoleLevelUpBcast { roleId = Role.Id, name = Role.Name, oldLv = (int)old[AttrType.Lv], newLv = (int)known[AttrType.Lv] });
    }

    /// <summary>
    /// Compares whole encodings, so features have to fill the record's lists in a steady order, or
    /// an unchanged look would be sent again.
    /// </summary>
    private void TellLook()
    {
        byte[] now = Look(out var decorations);
        if (now.AsSpan().SequenceEqual(look))
        {
            return;
        }

        look = now;
        var change = new MapObjDecorationChangedNty { objId = Role.Id, decorations = decorations };
        player.Data?.Send(change);
        TellOthers(change);
    }

    /// <summary>
    /// Hands out the record besides its bytes, so that `TellLook` can send it without dressing the
    /// role twice.
    /// </summary>
    private byte[] Look(out MapObjDecorations decorations)
    {
        decorations = Server.Records.Look(Role);
        var bytes = new MemoryStream();
        RecordCodec.Encode(bytes, decorations);
        return bytes.ToArray();
    }

    private void TellOthers(object record)
    {
        foreach (var other in player.Others)
        {
            other.Tell(record);
        }
    }
}
