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

    /// <summary>A method of composing: one gem of smaller ones of any level.</summary>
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
        if (server.Content.Row<BaoShiShengJi>(ask.typeId) is not { needId: > 0 } gem)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        var price = GemRules.Collect(server.Content, gem, gem.value, ask.method == OfAnyLevel, item => server.Things.Count(player.Role, item))
            ?? throw new Refusal(Status.GEM_HAS_NOT_ENOUGH);
        int count = 1;
        if (ask.method == OfAnyLevel)
        {
            player.Pay(price);
            player.Give(gem.id);
        }
        else
        {
            count = server.Feature<Materials>().Make(player, gem.id, gem.needId, gem.composeAmount, ask.method);
        }

        player.Did(DeedKind.SystemUsed, SystemID.Gem);
        return new GemSysCompositeRes { typeId = ask.typeId, method = ask.method, count = count };
    }
}
