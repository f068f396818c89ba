namespace Practice;

/// <summary>The divine arms. What they eat gives them experience; the first meal that fills one wakes it.</summary>
public sealed class GodSoldiers(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Describe(player.Role));
        on.Grows += (role, sum) =>
        {
            foreach (var (type, soldier) in role.Own<OwnedSoldiers>().All)
            {
                sum.Add(server.Content.Row<Attrs>(LevelOf(type, soldier.Level)?.attrID ?? 0));
            }
        };
        on.Request<UpGodWeaponLvReq, UpGodWeaponLvRes>(Feed);
    }

    private SShenBingDengJi? LevelOf(int type, int level) => server.Content.Rows<SShenBingDengJi>(type).FirstOrDefault(row => row.level == level);

    public GodWeaponLoginPush Describe(Role role)
    {
        var push = new GodWeaponLoginPush();
        foreach (var row in server.Content.All<SShenBingPeiZhi>())
        {
            var soldier = role.Own<OwnedSoldiers>().All.GetValueOrDefault(row.id) ?? new OwnedSoldier();
            push.weaponInfo.Add(new GodWeaponInfo { Type = row.id, isOpen = soldier.Level > 0, gLevel = soldier.Level, gExp = soldier.Exp });
        }
        return push;
    }

    private UpGodWeaponLvRes Feed(Player player, UpGodWeaponLvReq ask)
    {
        var row = server.Content.Row<SShenBingPeiZhi>(ask.Type);
        if (row?.material.Contains(ask.material) != true)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        var all = player.Role.Own<OwnedSoldiers>().All;
        var soldier = all.GetValueOrDefault(ask.Type) ?? new OwnedSoldier();
        var next = LevelOf(ask.Type, soldier.Level + 1);
        int refused =
            !server.IsOpen(player.Role, SystemID.GodSoldier) ? Status.ROLE_LEVEL_LIMIT
            : next == null ? Status.INTENSIFY_CFG_MAX_LV
            : soldier.Level > 0 && player.Role.Own<RankBook>().Rank < next.advancedStep ? Status.ADVANCED_STEP_NOT_ENOUGH
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        player.Pay(ask.material, 1);
        all[ask.Type] = soldier;
        soldier.Exp += server.Things.Worth(ask.material);
        Grow(ask.Type, soldier, player.Role.Own<RankBook>().Rank);
        player.Did(DeedKind.SystemUsed, SystemID.GodSoldier);
        player.Tell(Describe(player.Role));
        return new UpGodWeaponLvRes();
    }

    /// <summary>What is too much for the last level, or for the role's rank, waits or is gone.</summary>
    private void Grow(int type, OwnedSoldier soldier, int rank)
    {
        while (LevelOf(type, soldier.Level + 1) is { } next && soldier.Exp >= next.EXP && rank >= next.advancedStep)
        {
            soldier.Exp -= next.EXP;
            soldier.Level++;
        }
        soldier.Exp = LevelOf(type, soldier.Level + 1) is { } open ? Math.Min(soldier.Exp, open.EXP) : 0;
    }
}

public sealed class OwnedSoldiers
{
    public Dictionary<int, OwnedSoldier> All { get; set; } = [];
}

public sealed class OwnedSoldier
{
    /// <summary>0 while it is sealed.</summary>
    public int Level { get; set; }

    /// <summary>Towards the next level.</summary>
    public int Exp { get; set; }
}
