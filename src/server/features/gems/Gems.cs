using Game;
using GameData;
using Package;

namespace Practice;

/// <summary>The gems in a role's equipment.</summary>
public sealed class InlaidGems
{
    public List<GemPartInfo> Parts { get; } = [];
}

/// <summary>Gems in the holes of equipment, which open by the role's level, and greater gems of smaller ones.</summary>
public sealed class Gems(PracticeServer server) : IFeature
{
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
        };
        on.Grows += (role, sum) =>
        {
            foreach (var gem in role.Own<InlaidGems>().Parts.SelectMany(part => part.gemEmbedInfo))
            {
                sum.Add(server.Content.Row<Attrs>(server.Content.Row<BaoShiShengJi>(gem.typeId)?.propertyType ?? 0));
            }
        };
    }

    /// <summary>The holes that the role's level has opened since the last time.</summary>
    private List<GemSlotOpen> Open(Role role)
    {
        var opened = new List<GemSlotOpen>();
        foreach (var row in server.Content.All<BaoShiKongPeiZhi>().Where(row => row.openingCondition <= role.Level))
        {
            var type = (EquipLibType.ELT)row.position;
            var parts = role.Own<InlaidGems>().Parts;
            var part = parts.Find(part => part.type == type);
            if (part == null)
            {
                parts.Add(part = new GemPartInfo { type = type });
            }
            if (!part.gemEmbedInfo.Exists(gem => gem.hole == row.slotOpen))
            {
                part.gemEmbedInfo.Add(new GemEmbedInfo { hole = row.slotOpen });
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
        if (server.Content.Row<BaoShiShengJi>(stack.Item) is not { } gem || !fitting.Contains(gem.type))
        {
            throw new Refusal(Status.GEM_NOT_FOUND);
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

    private GemSysCompositeRes Compose(Player player, GemSysCompositeReq ask)
    {
        var gem = server.Content.Row<BaoShiShengJi>(ask.typeId);
        int count = server.Feature<Materials>().Make(player, ask.typeId, gem?.needId ?? 0, gem?.composeAmount ?? 0, ask.method);
        player.Did(DeedKind.SystemUsed, SystemID.Gem);
        return new GemSysCompositeRes { typeId = ask.typeId, method = ask.method, count = count };
    }
}
