namespace Practice;

/// <summary>Who has which mounts. The ridden one is seen by everybody, the active one makes its owner stronger.</summary>
public sealed class Mounts(PracticeServer server) : IFeature
{
    /// <summary>First type of things that are a mount.</summary>
    private const int MountItem = 11;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            var owned = player.Role.Own<OwnedMounts>();
            player.Send(new MountInfos
            {
                activateId = owned.Active,
                rideId = owned.Ridden,
                lastRideId = owned.RiddenLast,
                mountInfos = { owned.All.Where(mount => RowOf(mount) != null).Select(Info) },
            });
        };
        on.Looks += (role, look) =>
        {
            if (role.Own<OwnedMounts>() is { Ridden: > 0 } owned && owned.Of(owned.Ridden) is { } mount && RowOf(mount) is { } row)
            {
                look.mapParams.Add(row.model);
            }
        };
        on.Grows += Strengthen;
        on.Uses(static item => item.firstType == MountItem, (player, item, count) =>
        {
            for (; count > 0; count--)
            {
                Obtain(player, server.Content.Row<ConsumeEffect>(item.effectId)?.value ?? 0);
            }
        });
        on.Request<ChangeMountReq, ChangeMountRes>((player, ask) =>
        {
            var owned = player.Role.Own<OwnedMounts>();
            Find(player.Role, ask.mountId);
            owned.Ridden = owned.Ridden == ask.mountId ? 0 : ask.mountId;
            owned.RiddenLast = ask.mountId;
            return new ChangeMountRes { mountId = owned.Ridden };
        });
        on.Request<ActivationReq, ActivationRes>((player, ask) =>
        {
            Find(player.Role, ask.mountId);
            player.Role.Own<OwnedMounts>().Active = ask.mountId;
            return new ActivationRes { mountId = ask.mountId };
        });
    }

    /// <summary>Its row for the grade that it has.</summary>
    public ZuoQiDengJie? RowOf(OwnedMount mount) => MountGrowth.GradeOf(server.Content, mount.Kind, mount.Grade);

    /// <summary>The role's own mount with this id, or the `Refusal`.</summary>
    public (OwnedMount Mount, ZuoQiDengJie Row) Find(Role role, int id) =>
        role.Own<OwnedMounts>().Of(id) is { } mount && RowOf(mount) is { } row ? (mount, row) : throw new Refusal(Status.MOUNT_NOT_EXIT);

    public MountInfo Info(OwnedMount mount)
    {
        var row = RowOf(mount)!;
        return new MountInfo
        {
            mountId = mount.Kind,
            cfgId = row.id,
            modelId = row.model,
            star = mount.Grade,
            lv = mount.Level,
            exp = mount.Exp,
            atk = mount.Attack,
            hp = mount.Health,
            fighting = (int)FightingPower.Of(server.Content, Gains(mount).Select(static gain => ((int)gain.Type, gain.Value))),
        };
    }

    /// <summary>Of two of a kind one becomes what it is worth, which is more for who has broken the limits of a mount.</summary>
    private void Obtain(Player player, int kind)
    {
        var first = MountGrowth.GradeOf(server.Content, kind, 1) ?? throw new Refusal(Status.MOUNT_NOT_EXIT);
        var owned = player.Role.Own<OwnedMounts>();
        if (owned.Of(kind) != null)
        {
            var worth = server.Content.Row<TouXiangKuangYanSe>(first.iconWord);
            bool isBroken = owned.All.Exists(static mount => mount.Attack > 0 && mount.Health > 0);
            player.GiveDrop((isBroken ? worth?.anotherdrop : worth?.drop)?.FirstOrDefault() ?? 0);
            player.Tell(new GetMountNty { cfgId = first.id });
            return;
        }

        var mount = new OwnedMount { Kind = kind };
        owned.All.Add(mount);
        player.Tell(new GetMountNty { cfgId = first.id, mountInfo = Info(mount) });
        if (owned.Active == 0)
        {
            owned.Active = kind;
            player.Tell(new ActivationRes { mountId = kind });
        }
    }

    /// <summary>What its mount gives a role.</summary>
    public void Strengthen(Role role, Attributes sum)
    {
        if (role.Own<OwnedMounts>() is { Active: > 0 } owned && owned.Of(owned.Active) is { } mount)
        {
            foreach (var (type, value) in Gains(mount))
            {
                sum.Add(type, value);
            }
        }
    }

    /// <summary>How fast it runs is no gain for its owner: on foot he is as fast as ever.</summary>
    public IEnumerable<(AttrType Type, long Value)> Gains(OwnedMount mount)
    {
        if (RowOf(mount) is { } row)
        {
            yield return (AttrType.Atk, MountGrowth.ValueOf(server.Content, row, mount.Level, AttrType.Atk) + mount.Attack);
            yield return (AttrType.HpLmt, MountGrowth.ValueOf(server.Content, row, mount.Level, AttrType.HpLmt) + mount.Health);
        }
    }
}
