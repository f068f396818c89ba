using Game;
using GameData;
using Package;
using Rules;

namespace Practice;

/// <summary>The gems in a role's equipment.</summary>
public sealed class InlaidGems
{
    public List<GemPartInfo> Parts { get; } = [];
}

/// <summary>Gems in the holes of equipment, which open by the role's level, and greater gems of smaller ones.</summary>
public sealed class Gems(PracticeServer server) : IFeature
{
    private const int Parts = 10;

    // Methods of composing
    private const int One = 1;
    private const int OfAnyLevel = 2;

    public void Register(Answers on)
    {
        on.Request<GemSysCompositeReq, GemSysCompositeRes>(Compose);
        on.Request<GemSysEmbedReq, GemSysEmbedRes>(Inlay);
        on.Request<GemSysTakeoffReq, GemSysTakeoffRes>(TakeOff);
        on.Entered += player =>
        {
            Open(player.Role);
            player.Send(new GemBaseInfoNty { gemPartInfos = { player.Role.Own<InlaidGems>().Parts } });
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached && Open(player.Role) is { Count: > 0 } opened)
            {
                player.Tell(new GemSlotOpenNty { slotOpen = { opened } });
            }
            else if (deed.Kind == DeedKind.CareerChanged)
            {
                player.Tell(new GemBaseInfoNty { gemPartInfos = { player.Role.Own<InlaidGems>().Parts } });
            }
        };
        on.Grows += (role, sum) =>
        {
            foreach (var gem in role.Own<InlaidGems>().Parts.SelectMany(part => part.gemEmbedInfo))
            {
                sum.Add(server.Content.Row<Attrs>(server.Content.Row<BaoShiShengJi>(gem.typeId)?.propertyType ?? 0));
            }
        };
    }

    /// <summary>The holes that the role's level has opened since the last time. Clients go by the order of the parts, so all are there.</summary>
    private List<GemSlotOpen> Open(Role role)
    {
        var opened = new List<GemSlotOpen>();
        var parts = role.Own<InlaidGems>().Parts;
        for (int part = 1; part <= Parts; part++)
        {
            var type = (EquipLibType.ELT)part;
            if (parts.ElementAtOrDefault(part - 1)?.type != type)
            {
                var known = parts.Find(known => known.type == type) ?? new GemPartInfo { type = type };
                parts.Remove(known);
                parts.Insert(part - 1, known);
            }

            var holes = parts[part - 1].gemEmbedInfo;
            foreach (var row in server.Content.Rows<BaoShiKongPeiZhi>(part).Where(row => row.openingCondition <= role.Level && !holes.Exists(gem => gem.hole == row.slotOpen)))
            {
                holes.Add(new GemEmbedInfo { hole = row.slotOpen });
                opened.Add(new GemSlotOpen { type = type, hole = row.slotOpen });
            }
        }
        return opened;
    }

    private static GemEmbedInfo Hole(Player player, EquipLibType.ELT type, int hole) =>
        player.Role.Own<InlaidGems>().Parts.Find(part => part.type == type)?.gemEmbedInfo.Find(gem => gem.hole == hole)
        ?? throw new Refusal(Status.INVALID_PARAMS);

    private GemSysEmbedRes Inlay(Player player, GemSysEmbedReq ask)
    {
        var place = Hole(player, ask.type, ask.hole);
        var stack = server.Things.Find(player.Role, ask.gemId);
        var fitting = server.Content.Rows<BaoShiKongPeiZhi>((int)ask.type).First(row => row.slotOpen == ask.hole).gemType;
        var gem = server.Content.Row<BaoShiShengJi>(stack.Item) ?? throw new Refusal(Status.GEM_NOT_FOUND);
        if (!fitting.Contains(gem.type) || !IsAllowed(player, gem))
        {
            throw new Refusal(fitting.Contains(gem.type) ? Status.GEM_HAS_NOT_REACH_LV : Status.GEM_EMBED_TYPE_ERROR);
        }

        int old = place.typeId;
        player.Pay(stack);
        (place.typeId, place.id) = (stack.Item, server.World.NextThingId++);
        if (old > 0)
        {
            player.Give(old);
        }

        player.Did(DeedKind.SystemUsed, SystemID.Gem);
        return new GemSysEmbedRes { type = ask.type, hole = ask.hole, newGemId = place.id, newGemTypeId = place.typeId };
    }

    private static GemSysTakeoffRes TakeOff(Player player, GemSysTakeoffReq ask)
    {
        var place = Hole(player, ask.type, ask.hole);
        if (place.typeId < 1)
        {
            throw new Refusal(Status.GEM_NOT_FOUND);
        }

        player.Give(place.typeId);
        (place.typeId, place.id) = (0, 0);
        return new GemSysTakeoffRes { type = ask.type, hole = ask.hole };
    }

    private bool IsAllowed(Player player, BaoShiShengJi gem) => server.Content.Row<Items>(gem.id)!.minLv <= player.Role.Level;

    private GemSysCompositeRes Compose(Player player, GemSysCompositeReq ask)
    {
        var gem = server.Content.Row<BaoShiShengJi>(ask.typeId);
        int count = 1;
        switch (ask.method)
        {
            case One when gem is { needId: > 0 }:
                if (!ComposeInBag(player, gem, false) && !Raise(player, gem, false))
                {
                    throw new Refusal(Status.GEM_HAS_NOT_ENOUGH);
                }
                break;
            case OfAnyLevel when gem is { needId: > 0 }:
                if (!Raise(player, gem, true) && !ComposeInBag(player, gem, true))
                {
                    throw new Refusal(Status.GEM_HAS_NOT_ENOUGH);
                }
                break;
            default:
                count = server.Feature<Materials>().Make(player, ask.typeId, gem?.needId ?? 0, gem?.composeAmount ?? 0, ask.method);
                break;
        }

        player.Did(DeedKind.SystemUsed, SystemID.Gem);
        return new GemSysCompositeRes { typeId = ask.typeId, method = ask.method, count = count };
    }

    private bool ComposeInBag(Player player, BaoShiShengJi gem, bool isOfAnyLevel)
    {
        if (Collect(player, gem, gem.value, isOfAnyLevel) is not { } price)
        {
            return false;
        }

        player.Pay(price);
        player.Give(gem.id);
        return true;
    }

    /// <summary>With the greatest gem of the kind that is inlaid: the new one takes its place. Requests name no hole.</summary>
    private bool Raise(Player player, BaoShiShengJi gem, bool isOfAnyLevel)
    {
        var places =
            from part in player.Role.Own<InlaidGems>().Parts
            from place in part.gemEmbedInfo
            let inlaid = server.Content.Row<BaoShiShengJi>(place.typeId)
            where inlaid?.type == gem.type && (isOfAnyLevel ? inlaid.lv < gem.lv : inlaid.id == gem.needId)
            orderby inlaid.lv descending
            select (part.type, place, inlaid.value);
        foreach (var (part, place, value) in places.ToList())
        {
            if (IsAllowed(player, gem) && Collect(player, gem, gem.value - value, isOfAnyLevel) is { } rest)
            {
                player.Pay(rest);
                (place.typeId, place.id) = (gem.id, server.World.NextThingId++);
                player.Tell(new GemSysEmbedRes { type = part, hole = place.hole, newGemId = place.id, newGemTypeId = gem.id });
                return true;
            }
        }
        return false;
    }

    private List<(int Item, long Count)>? Collect(Player player, BaoShiShengJi gem, long worth, bool isOfAnyLevel) =>
        GemRules.Collect(server.Content, gem, worth, isOfAnyLevel, item => server.Things.Count(player.Role, item));
}
