namespace Practice;

/// <summary>The soul that a role's mounts share.</summary>
public sealed class MountSoul
{
    public int Level { get; set; } = 1;

    /// <summary>Since the level began. What is too much for a level that it can't leave yet counts later.</summary>
    public int Exp { get; set; }

    /// <summary>How often it has broken through.</summary>
    public int Stage { get; set; }

    /// <summary>The mounts in its places, which count from 1.</summary>
    public Dictionary<int, int> Places { get; set; } = [];
}

/// <summary>
/// Souls of mounts eat, rise, and have to break through at some levels, which opens places for mounts. These lend their owner a part of
/// what they have, whichever is active.
/// </summary>
public sealed class MountSouls(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Entered += Tell;
        on.Did += (player, deed) =>
        {
            // It has awoken, or a mount has more to lend now.
            if (deed is { Kind: DeedKind.LevelReached } or { Kind: DeedKind.SystemUsed, Id: SystemID.Ride } && server.IsOpen(player.Role, SystemID.RideSoul))
            {
                Tell(player);
            }
        };
        on.Grows += (role, sum) =>
        {
            var (attack, health) = Total(role);
            sum.Add(AttrType.Atk, attack);
            sum.Add(AttrType.HpLmt, health);
        };
        on.Request<MountSwallowSoulReq, MountSwallowSoulRes>(Feed);
        on.Request<MountSoulAdvancedReq, MountSoulAdvancedRes>(BreakThrough);
        on.Request<AddMountSoulReq, AddMountSoulRes>(Place);
    }

    /// <summary>What it lends grows and shrinks with the mounts in its places.</summary>
    internal void Tell(Player player) => player.Tell(Info(player.Role));

    private MountSoulLv? LevelRow(int level) => server.Content.Row<MountSoulLv>(level);

    private MountSoulAdvanced? StageRow(int stage) => server.Content.Row<MountSoulAdvanced>(stage);

    /// <summary>The level that it can't leave before it breaks through, or the last one.</summary>
    private int HeldAt(MountSoul soul) => StageRow(soul.Stage + 1)?.needLv ?? server.Content.All<MountSoulLv>().Max(static row => row.lv);

    private MountSoul Find(Role role) => server.IsOpen(role, SystemID.RideSoul) ? role.Own<MountSoul>() : throw new Refusal(Status.MOUNT_SOUL_NOT_OPEN);

    /// <summary>No more than leads to the next level.</summary>
    private MountSwallowSoulRes Feed(Player player, MountSwallowSoulReq ask)
    {
        var soul = Find(player.Role);
        int worth = server.Content.Row<MountSoulItemInfo>(ask.itemId)?.experience ?? 0;
        if (worth < 1 || ask.itemNum < 1)
        {
            throw new Refusal(Status.MOUNT_SOUL_ITEM_ERROR);
        }
        if (soul.Level >= HeldAt(soul))
        {
            throw new Refusal(Status.MOUNT_SOUL_EXPERIENCE_FULL);
        }

        int count = Math.Min(ask.itemNum, Math.Max(1, (LevelRow(soul.Level)!.experience - soul.Exp + worth - 1) / worth));
        player.Pay(ask.itemId, count);
        soul.Exp += count * worth;
        Rise(soul);
        player.Did(DeedKind.SystemUsed, SystemID.RideSoul);
        var info = Info(player.Role);
        return new MountSwallowSoulRes
        {
            lv = info.lv,
            curExperience = info.curExperience,
            curMaxExperience = info.curMaxExperience,
            totalAtk = info.totalAtk,
            totalHp = info.totalHp,
            lvAttr = info.lvAttr,
        };
    }

    private MountSoulAdvancedRes BreakThrough(Player player, MountSoulAdvancedReq ask)
    {
        var soul = Find(player.Role);
        if (StageRow(soul.Stage + 1) is not { } next || soul.Level < next.needLv)
        {
            throw new Refusal(Status.MOUNT_SOUL_LV_ERROR);
        }

        player.Pay(next.itemId, next.itemNum);
        soul.Stage++;
        Rise(soul);
        var info = Info(player.Role);
        var answer = new MountSoulAdvancedRes
        {
            advanced = info.advanced,
            advancedLv = info.advancedLv,
            slotNum = info.slotNum,
            lv = info.lv,
            curExperience = info.curExperience,
            curMaxExperience = info.curMaxExperience,
            totalAtk = info.totalAtk,
            totalHp = info.totalHp,
            lvAttr = info.lvAttr,
            advancedAttr = info.advancedAttr,
        };
        answer.slotAttr.AddRange(info.slotAttr);
        return answer;
    }

    /// <summary>Takes the place of the one who stood there.</summary>
    private AddMountSoulRes Place(Player player, AddMountSoulReq ask)
    {
        var soul = Find(player.Role);
        server.Feature<Mounts>().Find(player.Role, ask.soulMountId);
        if (ask.slot < 1 || ask.slot > StageRow(soul.Stage)?.slot)
        {
            throw new Refusal(Status.MOUNT_SOUL_SLOT_ERROR);
        }
        if (soul.Places.ContainsValue(ask.soulMountId))
        {
            throw new Refusal(Status.MOUNT_SOUL_HAS_USED);
        }

        soul.Places[ask.slot] = ask.soulMountId;
        var info = Info(player.Role);
        return new AddMountSoulRes { totalAtk = info.totalAtk, totalHp = info.totalHp, slotAttr = info.slotAttr.Find(place => place.slot == ask.slot) };
    }

    private void Rise(MountSoul soul)
    {
        while (soul.Level < HeldAt(soul) && LevelRow(soul.Level) is { experience: > 0 and var needed } && soul.Exp >= needed)
        {
            soul.Exp -= needed;
            soul.Level++;
        }
    }

    private MountSoulInfoRes Info(Role role)
    {
        var soul = role.Own<MountSoul>();
        int needed = LevelRow(soul.Level)?.experience ?? 0;
        var (attack, health) = Total(role);
        var info = new MountSoulInfoRes
        {
            lv = soul.Level,
            advanced = soul.Stage,
            advancedLv = HeldAt(soul),
            curExperience = Math.Min(soul.Exp, needed),
            curMaxExperience = needed,
            slotNum = StageRow(soul.Stage)?.slot ?? 0,
            totalAtk = attack,
            totalHp = health,
            lvAttr = Gain(OfLevel(soul.Level), OfLevel(soul.Level + 1)),
            advancedAttr = Gain(OfStage(soul.Stage), OfStage(soul.Stage + 1)),
        };
        info.slotAttr.AddRange(soul.Places.OrderBy(static place => place.Key).Select(place =>
        {
            var (lentAttack, lentHealth) = Lent(role, place.Value);
            return new MountSoulSlotInfo { slot = place.Key, mountId = place.Value, atk = lentAttack, hp = lentHealth };
        }));
        return info;
    }

    /// <summary>Behind the last row there is nothing more to come.</summary>
    private static MountSoulAttrInfo Gain((int Attack, int Health) now, (int Attack, int Health) next) => new()
    {
        curAddAtk = now.Attack,
        curAddHp = now.Health,
        nextAddAtk = Math.Max(now.Attack, next.Attack),
        nextAddHp = Math.Max(now.Health, next.Health),
    };

    private (int Attack, int Health) Total(Role role)
    {
        if (!server.IsOpen(role, SystemID.RideSoul))
        {
            return default;
        }

        var soul = role.Own<MountSoul>();
        return soul.Places.Values.Select(mount => Lent(role, mount)).Append(OfLevel(soul.Level)).Append(OfStage(soul.Stage))
            .Aggregate(static (sum, part) => (sum.Attack + part.Attack, sum.Health + part.Health));
    }

    private (int Attack, int Health) OfLevel(int level) => LevelRow(level) is { } row ? Both(row.attrType.Zip(row.attrValue)) : default;

    private (int Attack, int Health) OfStage(int stage) => StageRow(stage) is { } row ? Both(row.attrType.Zip(row.attrValue)) : default;

    /// <summary>Rounded up: also a young mount lends something.</summary>
    private (int Attack, int Health) Lent(Role role, int mount)
    {
        int percent = StageRow(role.Own<MountSoul>().Stage)?.addition ?? 0;
        return role.Own<OwnedMounts>().Of(mount) is { } owned
            ? Both(server.Feature<Mounts>().Gains(owned).Select(gain => ((int)gain.Type, (int)((gain.Value * percent + 99) / 100))))
            : default;
    }

    private static (int Attack, int Health) Both(IEnumerable<(int Type, int Value)> gains)
    {
        var sums = gains.ToLookup(static gain => (AttrType)gain.Type, static gain => gain.Value);
        return (sums[AttrType.Atk].Sum(), sums[AttrType.HpLmt].Sum());
    }
}
