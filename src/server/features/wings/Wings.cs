namespace Practice;

/// <summary>Wings are made of fragments, or come with a thing that is used. One pair grows and changes its look.</summary>
public sealed class Wings(PracticeServer server) : IFeature
{
    /// <summary>The client's word for wings whose time is over.</summary>
    private const int Over = -1;

    public void Register(Answers on)
    {
        on.Entered += Begin;
        on.Looks += (role, look) =>
        {
            var worn = role.Own<WornWing>();
            look.wingId = server.Content.Row<wings>(worn.Wing)?.id ?? 0;
            look.wingLv = role.Own<OwnedWings>().Find(worn.Wing)?.Level ?? worn.Level;
            look.wingHidden = worn.IsHidden;
        };
        on.Grows += (role, sum) => role.Own<OwnedWings>().All.ForEach(wing => sum.Add(server.Content.Row<Attrs>(LevelOf(wing)?.templateId ?? 0)));
        on.Uses(static item => item.secondType == (int)ItemSecondType.IST.Wing, (player, item, count) =>
        {
            for (; count > 0; count--)
            {
                Give(player, item.effectId);
            }
        });
        on.Request<WingComposeReq, WingComposeRes>(Compose);
        on.Request<WingUpLvReq, WingUpLvRes>(Raise);
        on.Request<WingWearReq, WingWearRes>(Wear);
        on.Request<WingHiddenReq, WingHiddenRes>((player, ask) => new WingHiddenRes { hidden = player.Role.Own<WornWing>().IsHidden = ask.hidden });
        on.Request<GetWingDetailReq, GetWingDetailRes>((player, _) =>
        {
            player.Role.Own<OwnedWings>().HasSeenLooks = true;
            return new GetWingDetailRes { firstGetWingDetail = false };
        });
    }

    /// <summary>Wings that last only for a while can come again: then they last longer.</summary>
    public void Give(Player player, int id)
    {
        var row = RowOf(id);
        var own = player.Role.Own<OwnedWings>().Find(id);
        if (own != null && row.time == 0)
        {
            throw new Refusal(Status.WING_HAS_EXIST);
        }

        player.Tell(new WingInfoChangeNty { wingInfo = Info(Add(player, row, own)) });
    }

    /// <summary>The wings that grow have their last look.</summary>
    internal bool IsFull(Role role) => role.Own<OwnedWings>().Find(OwnedWings.Grown) is { } wing && LevelOf(wing) is { } row && row.nextLv <= row.lv;

    private void Begin(Player player)
    {
        var (owned, worn) = (player.Role.Own<OwnedWings>(), player.Role.Own<WornWing>());
        owned.All.RemoveAll(wing => (wing.Until > 0 && wing.Until <= server.Time.Second) || server.Content.Row<wings>(wing.Id) == null);
        worn.Wing = owned.Find(worn.Wing)?.Id ?? 0;
        owned.All.ForEach(wing => Await(player, wing));
        player.Send(new WingInfoPush
        {
            wearWingId = worn.Wing,
            hidden = worn.IsHidden,
            firstGetWingDetail = !owned.HasSeenLooks,
            wingInfos = { owned.All.Select(Info) },
        });
    }

    private wings RowOf(int id) => server.Content.Row<wings>(id) ?? throw new Refusal(Status.WING_HAS_NOT_EXIST);

    private wingLv? LevelOf(OwnedWing wing) => LevelOf(wing.Id, wing.Level);

    private wingLv? LevelOf(int wing, int level) => server.Content.Rows<wingLv>(wing).FirstOrDefault(row => row.lv == level);

    private static WingInfo Info(OwnedWing wing) => new() { cfgId = wing.Id, lv = wing.Level, overdueUtc = wing.Until };

    private OwnedWing Add(Player player, wings row, OwnedWing? own)
    {
        if (own == null)
        {
            own = new OwnedWing { Id = row.id };
            player.Role.Own<OwnedWings>().All.Add(own);
        }

        if (row.time > 0)
        {
            own.Until = Math.Max(own.Until, server.Time.Second) + row.time;
            Await(player, own);
        }
        return own;
    }

    private WingComposeRes Compose(Player player, WingComposeReq ask)
    {
        var row = RowOf(ask.wingCfgId);
        int refused =
            !server.IsOpen(player.Role, SystemID.Wing) ? Status.WING_NOT_OPEN
            : player.Role.Own<OwnedWings>().Find(row.id) != null ? Status.WING_HAS_EXIST
            : row.activation.Count == 0 ? Status.WING_HAS_NOT_EXIST
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        player.Pay(row.activation[0].key, row.activation[0].value);
        var made = Info(Add(player, row, null));
        player.Did(DeedKind.SystemUsed, SystemID.Wing);
        return new WingComposeRes { wingInfo = made };
    }

    private WingUpLvRes Raise(Player player, WingUpLvReq ask)
    {
        var wing = player.Role.Own<OwnedWings>().Find(ask.wingCfgId) ?? throw new Refusal(Status.WING_TO_ACTIVITY);
        if (LevelOf(wing) is not { update: [var price, ..] } row || row.nextLv <= row.lv)
        {
            throw new Refusal(Status.WING_REACH_MAX_LV);
        }

        if (player.Role.Own<RankBook>().Rank < LevelOf(wing.Id, row.nextLv)?.JobLv)
        {
            throw new Refusal(Status.ADVANCED_STEP_NOT_ENOUGH);
        }
        if (server.Things.Count(player.Role, price.key) < price.value)
        {
            throw new Refusal(Status.ITEM_NOT_ENOUGH_COUNT, new WingUpLvRes { itemId = price.key });
        }

        player.Pay(price.key, price.value);
        wing.Level = row.nextLv;
        player.Did(DeedKind.SystemUsed, SystemID.Wing);
        return new WingUpLvRes { wingInfo = Info(wing) };
    }

    /// <summary>0 takes it off. What is put on is seen.</summary>
    private static WingWearRes Wear(Player player, WingWearReq ask)
    {
        if (ask.wingCfgId != 0 && player.Role.Own<OwnedWings>().Find(ask.wingCfgId) == null)
        {
            throw new Refusal(Status.WING_HAS_NOT_EXIST);
        }

        var worn = player.Role.Own<WornWing>();
        (worn.Wing, worn.IsHidden) = (ask.wingCfgId, false);
        return new WingWearRes { wingCfgId = worn.Wing };
    }

    private static void Await(Player player, OwnedWing wing)
    {
        int until = wing.Until;
        if (until == 0)
        {
            return;
        }

        player.At(until, () =>
        {
            if (wing.Until != until || !player.Role.Own<OwnedWings>().All.Remove(wing))
            {
                return;
            }

            if (player.Role.Own<WornWing>() is { } worn && worn.Wing == wing.Id)
            {
                worn.Wing = 0;
            }

            player.Tell(new WingInfoChangeNty { wingInfo = new WingInfo { cfgId = wing.Id, lv = wing.Level, overdueUtc = Over } });
        });
    }
}
