namespace Practice;

/// <summary>What players do for their mounts: levels by food, grades, attack and health beyond the usual, and all of it for another one.</summary>
public sealed class MountTraining(PracticeServer server) : IFeature
{
    private Mounts Mounts => server.Feature<Mounts>();

    public void Register(Answers on)
    {
        on.Request<MountLevelUpReq, MountLevelUpRes>((player, ask) => new MountLevelUpRes { mountInfo = Feed(player, ask) });
        on.Request<AdvanceReq, AdvanceRes>((player, ask) => new AdvanceRes { mountInfo = Advance(player, ask) });
        on.Request<BreakReq, BreakRes>((player, ask) => new BreakRes { mountInfo = Break(player, ask) });
        on.Request<InheritReq, InheritRes>(Inherit);
    }

    private int Setting(string name) => MountGrowth.Setting(server.Content, name);

    /// <summary>As much as leads one level up, or as far as its owner is.</summary>
    private MountInfo Feed(Player player, MountLevelUpReq ask)
    {
        var (mount, _) = Mounts.Find(player.Role, ask.mountId);
        int food = ask.itemId == Setting("lvup") ? ask.itemId : throw new Refusal(Status.INVALID_PARAMS);
        if (MountGrowth.ExpOf(server.Content, mount.Level) == 0)
        {
            throw new Refusal(Status.MOUNT_ALREADY_MAX_LV);
        }
        if (mount.Level >= player.Role.Level)
        {
            throw new Refusal(Status.MOUNT_LV_CAN_NOT_HIGHER_THAN_ROLE);
        }

        int most = ask.useUp ? player.Role.Level : mount.Level + 1;
        long held = server.Things.Count(player.Role, food);
        var (level, exp, eaten) = (mount.Level, mount.Exp, 0);
        do
        {
            eaten++;
            (level, exp) = MountGrowth.After(server.Content, level, exp + Setting("expup"), player.Role.Level);
        }
        while (eaten < held && level < most && MountGrowth.ExpOf(server.Content, level) > 0);
        player.Pay(food, eaten);
        (mount.Level, mount.Exp) = (level, exp);
        player.Did(DeedKind.SystemUsed, SystemID.Ride);
        return Mounts.Info(mount);
    }

    private MountInfo Advance(Player player, AdvanceReq ask)
    {
        var (mount, row) = Mounts.Find(player.Role, ask.mountId);
        if (row.num < 1 || MountGrowth.GradeOf(server.Content, mount.Kind, mount.Grade + 1) == null)
        {
            throw new Refusal(Status.MOUNT_ALREADY_MAX_STAR);
        }
        if (player.Role.Own<RankBook>().Rank < row.advancedStep)
        {
            throw new Refusal(Status.ADVANCED_STEP_NOT_ENOUGH);
        }

        player.Pay(ask.itemId == Setting("qualityup") ? ask.itemId : throw new Refusal(Status.INVALID_PARAMS), row.num);
        mount.Grade++;
        player.Did(DeedKind.SystemUsed, SystemID.Ride);
        return Mounts.Info(mount);
    }

    /// <summary>As often as was asked for, as there are things, and as its grade allows.</summary>
    private MountInfo Break(Player player, BreakReq ask)
    {
        var (mount, row) = Mounts.Find(player.Role, ask.mountId);
        if (!server.IsOpen(player.Role, SystemID.RideBreak) || mount.Level < Setting("lvlimit"))
        {
            throw new Refusal(Status.MOUNT_NOT_REACH_BREAK_CONDITION);
        }

        bool isAttack = ask.itemId == Setting("atkmaterial");
        if (!isAttack && ask.itemId != Setting("hpmaterial"))
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        var (step, now, limit) = isAttack
            ? (Setting("atk"), mount.Attack, MountGrowth.LimitOf(row, AttrType.Atk))
            : (Setting("hp"), mount.Health, MountGrowth.LimitOf(row, AttrType.HpLmt));
        if (now >= limit)
        {
            throw new Refusal(isAttack ? Status.MOUNT_ALREADY_MAX_ATK : Status.MOUNT_ALREADY_MAX_HP);
        }

        long held = server.Things.Count(player.Role, ask.itemId);
        int times = (int)Math.Clamp(Math.Min(held, (limit - now + step - 1) / step), 1, Math.Max(1, ask.breakTimes));
        player.Pay(ask.itemId, times);
        now = Math.Min(limit, now + times * step);
        (mount.Attack, mount.Health) = isAttack ? (now, mount.Health) : (mount.Attack, now);
        player.Did(DeedKind.SystemUsed, SystemID.Ride);
        return Mounts.Info(mount);
    }

    /// <summary>The giver begins anew. What the heir can't use now comes back as things.</summary>
    private InheritRes Inherit(Player player, InheritReq ask)
    {
        var (heir, giver) = (Mounts.Find(player.Role, ask.leftId).Mount, Mounts.Find(player.Role, ask.rightId).Mount);
        if (heir == giver || giver is { Grade: 1, Level: 1, Exp: 0 })
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        var after = MountGrowth.Inherit(server.Content, Mounts.Info(heir), Mounts.Info(giver), player.Role.Level, player.Role.Own<RankBook>().Rank);
        (heir.Grade, heir.Level, heir.Exp, heir.Attack, heir.Health) = (after.Grade, after.Level, after.Exp, after.Attack, after.Health);
        (giver.Grade, giver.Level, giver.Exp, giver.Attack, giver.Health) = (1, 1, 0, 0, 0);
        server.Feature<MountSouls>().Tell(player);
        var answer = new InheritRes { lMountInfo = Mounts.Info(heir), rMountInfo = Mounts.Info(giver) };
        (int Item, long Count)[] back =
        [
            (Setting("qualityup"), after.LeftThings),
            (Setting("lvup"), after.LeftExp / Math.Max(1, Setting("expup"))),
            (Setting("atkmaterial"), after.LeftAttack / Math.Max(1, Setting("atk"))),
            (Setting("hpmaterial"), after.LeftHealth / Math.Max(1, Setting("hp"))),
        ];
        answer.items.AddRange(player.Give(back.Where(static part => part.Count > 0)).Select(static part => new DropItem { typeId = part.cfgId, count = part.count }));
        return answer;
    }
}
