/*
 * Runs the server-wide bosses from their opening hours to the letters that pay for them. Populate
 * builds a WorldBoss for each usable row, ties it to the calendar and lets Resume pick up the
 * stored state. Enter then joins a player to the running fight or begins one from Plan, whose
 * callbacks bring wounds and bought steps in and lead to Settle at the end. Settle pays and sets
 * the timer for the next boss. WorldBossState carries all this across restarts: a Day other than 0
 * means the places are still unpaid. Ranking and hit points are only as fresh as the last Look, so
 * Look comes before they are read.
 */
using STATUS = Package.WorldBossStatus.STATUS;

namespace Practice;

/// <summary>
/// The bosses of the whole server. Whoever comes joins the one fight against each, practice people are there already. Damage
/// gives the place, the place the reward; it comes by letter, so nobody has to wait for the end.
/// </summary>
public sealed class WorldBosses(PracticeServer server) : IFeature
{
    /// <summary>
    /// The item id under which Settle gives experience through player.Give.
    /// </summary>
    private const int Experience = 1;
    /// <summary>
    /// Matched against the type column of the reward rows in PayPlaces.
    /// </summary>
    private const int OfPlayers = 1;
    /// <summary>
    /// Length of the ranking sent to clients. Payment goes through the whole ranking, not just this
    /// part.
    /// </summary>
    private const int Shown = 20;

    /// <summary>Levels below those of players who may come: practice people are brave.</summary>
    private const int Bravery = 10;

    /// <summary>The share of its hit points that it has on top for each of them.</summary>
    private const double Crowd = 0.5;

    /// <summary>Centimetres from it to the practice people around it.</summary>
    private const float Ring = 1100;

    /// <summary>The part of the ring that they fill. Players come through the rest, and see it.</summary>
    private const double FullPart = 0.8;

    /// <summary>Those who follow each other never meet on the ring.</summary>
    private const double GoldenPart = 0.618034;

    /// <summary>Seconds until it walks on.</summary>
    private const int Rest = 20;

    // Rows of the table of letters.
    private const uint PlaceLetter = 7841;
    private const uint LastHitLetter = 7842;
    private const uint ServerLetter = 7843;

    /// <summary>
    /// Filled by Populate. Until then, or if no row has places, it is empty and Find refuses every
    /// id.
    /// </summary>
    private readonly List<WorldBoss> bosses = [];

    public IReadOnlyList<WorldBoss> All => bosses;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            // Nothing is sent on entering while there is no boss to describe.
            if (bosses.Count > 0)
            {
                player.Send(Describe(bosses));
            }
        };
        on.WentAbroad += player => player.Send(Describe(bosses));
        on.Request<GetWorldBossHurtRankReq, GetWorldBossHurtRankRes>((player, ask) => Describe(Find(ask.bossId), player));
        on.Request<EnterWorldBossBattleReq>(Enter);
        on.Request<LeaveWorldBossBattleReq>((player, _) => server.Feature<Fights>().Leave(player, new LeaveWorldBossBattleRes()));
        on.Request<BuyWorldBossBuffReq, BuyWorldBossBuffRes>(Strengthen);
        server.Time.After(TimeSpan.Zero, Populate);
    }

    private void Populate()
    {
        var calendar = server.Feature<Calendar>();
        // Both OpenTime[0] and OpenTime[1] are read below, so a row with fewer than two entries
        // cannot be used.
        foreach (var row in server.Content.All<ShiJieBOSSXinXi>().Where(static row => row.OpenTime.Count > 1))
        {
            // WorldBoss starts at places[0], so the list must hold at least one point.
            if (server.Content.Points(row.Scene, row.Point) is not { Count: > 0 } places)
            {
                continue; // a server on its own knows no places
            }
            var states = server.World.Own<WorldBossStates>().Bosses;
            // The stored state object itself goes into the boss, and a new one is put into the
            // dictionary at the same time. What the fights change is therefore changed in the
            // world's own data.
            var boss = new WorldBoss(row, places, states.TryGetValue(row.Id, out var state) ? state : states[row.Id] = new WorldBossState());
            bosses.Add(boss);
            // Day 0 of the row becomes 7; the others stay as they are, so [0, 3, 6] turns into [7,
            // 3, 6].
            var hours = calendar.Hours(row.OpenTime[0], row.OpenTime[1], [.. row.date.Select(static day => day == 0 ? 7 : day)]);
            calendar.Watch(hours, isOn => Open(boss, isOn));
            Resume(boss, calendar.IsOn(hours));
            Stroll(boss);
        }
    }

    /// <summary>As the server has left it. Its day may have ended meanwhile.</summary>
    private void Resume(WorldBoss boss, bool isOn)
    {
        boss.State.BackAt = server.Time.EndOf(boss.State.BackAt, SecondsUntilNext(boss));
        // Day is set back to 0 on payment, so today's number means an unpaid boss from today. It
        // keeps its wounds and its ranking.
        if (isOn && boss.State.Day == server.Time.Day)
        {
            boss.Status = STATUS.Appear;
        }
        else if (isOn && boss.State.Day == 0 && boss.State.BackAt > server.Time.Second)
        {
            // The state does not hold whether the last one was killed or left alone; both wait for
            // BackAt, and here both show as BeKill. The timer has to be set again because it is
            // not part of the state.
            boss.Status = STATUS.BeKill;
            AwaitNext(boss);
        }
        else
        {
            // An old boss may still owe its places. They are paid before Open, because Appear
            // empties the ranking from which the letters are made.
            PayPlaces(boss);
            Open(boss, isOn);
        }
    }

    /// <summary>
    /// Reached from the calendar when the hours begin or end, and from Resume at the start.
    /// Beginning replaces whatever boss there was with an unhurt one.
    /// </summary>
    private void Open(WorldBoss boss, bool isOn)
    {
        if (isOn)
        {
            Appear(boss);
        }
        else
        {
            // With no running fight there is none whose end would lead to Settle, so the places
            // are paid here. A running fight is ended as lost below and pays by way of its Ended
            // callback.
            if (boss is { Status: STATUS.Appear, Fight: null or { IsOver: true } })
            {
                boss.Look();
                PayPlaces(boss); // those who have all gone before its end
            }
            boss.Fight?.Do(() => boss.Fight.End(false));
            // AwaitNext brings a new boss only for BeKill or NotBeKill, so this status keeps a
            // pending timer from doing so outside the hours.
            boss.Status = STATUS.NotAppear;
        }
        Tell(boss);
    }

    /// <summary>
    /// Takes today's day number, which marks the new boss as unpaid.
    /// </summary>
    private void Appear(WorldBoss boss) => boss.Appear(HpOf(boss), server.Time.Day);

    /// <summary>The more there are to fight it, the more it can take.</summary>
    private long HpOf(WorldBoss boss)
    {
        var kind = server.Content.Row<Monster>((uint)boss.Row.bossId)!;
        long hp = MonsterGrowth.Of(server.Content, kind, boss.Row.BossLv)[AttrType.HpLmt];
        // With 1,000,000 hit points in the table and 10 practice people, the factor is 1 + 0.5 *
        // 10 = 6, which gives 6,000,000. A fraction is cut off.
        return (long)(hp * (1 + Crowd * Brave(boss).Count()));
    }

    /// <summary>Practice people who fight along.</summary>
    private IEnumerable<Role> Brave(WorldBoss boss) => server.World.Roles.Where(role => !role.IsPlayed && role.Level >= boss.Row.Lv - Bravery);

    private void Stroll(WorldBoss boss) => server.LinkTime.After(TimeSpan.FromSeconds(Rest), () =>
    {
        // The next walk is planned before anything else, so the chain goes on through times when
        // the boss is away or nobody is there to see it.
        Stroll(boss);
        if (boss.Status == STATUS.Appear && server.PlayersAt(new Place(boss.Row.Scene, 0)).Any())
        {
            // Set before the message is made, since Info reads Place. The pick may be the place
            // where it stands already.
            boss.Place = server.Random.Pick(boss.Places);
            server.TellAll(new WorldBossMoveNty { bossId = boss.Row.Id, pos = boss.Info.pos });
        }
    });

    /// <summary>
    /// For requests that need a boss: an unknown id ends in a refusal, not in null.
    /// </summary>
    private WorldBoss Find(int id) => bosses.Find(boss => boss.Row.Id == id) ?? throw new Refusal(Status.WORLD_BOSS_NOT_APPEAR);

    private static WorldBossStatusNty Describe(IEnumerable<WorldBoss> bosses) => new() { bossList = { bosses.Select(static boss => boss.Info) } };

    private void Tell(WorldBoss boss)
    {
        server.TellAll(Describe([boss]));
        foreach (var player in server.Players.Where(static player => player.IsAbroad))
        {
            // Players abroad get it through TellAbroad, in addition to the message to all.
            player.TellAbroad(Describe([boss]));
        }
    }

    private GetWorldBossHurtRankRes Describe(WorldBoss boss, Player player)
    {
        // Brings in the running fight first, so that hit points, ranking and own share in the
        // answer belong to the same moment.
        boss.Look();
        return new GetWorldBossHurtRankRes
        {
            bossInfo = boss.Info,
            bossHp = boss.Hp,
            bossHpLmt = boss.HpLimit,
            ownerRank = Share(boss, player.Role),
            rankList = { First(boss) },
            rankListByGameId = { ByServer(boss) },
        };
    }

    private IEnumerable<RoleRankHurtInfo> First(WorldBoss boss) => boss.Ranking.Take(Shown).Select((share, place) => Describe(boss, share, place));

    /// <summary>
    /// The index counts from 0, the rank from 1. Damage of 250 against a limit of 1000 is 25
    /// percent; a limit of 0 gives 0 instead of a division by it.
    /// </summary>
    private RoleRankHurtInfo Describe(WorldBoss boss, WorldBossShare share, int place) => new()
    {
        name = server.World.Find(share.Role)?.Name ?? "",
        hurt = share.Damage,
        rank = place + 1,
        percentage = boss.HpLimit == 0 ? 0 : share.Damage * 100f / boss.HpLimit,
    };

    /// <summary>There is only this one.</summary>
    private IEnumerable<RoleRankHurtInfo> ByServer(WorldBoss boss) => boss.Ranking.Count == 0 ? [] :
        [new RoleRankHurtInfo { game_id = server.Web.ServerList.ServerId, hurt = boss.Ranking.Sum(static share => share.Damage), rank = 1, percentage = 100 }];

    /// <summary>
    /// FindIndex gives -1 for a role without damage. Its entry then has only the name, with rank
    /// and damage left at 0.
    /// </summary>
    private RoleRankHurtInfo Share(WorldBoss boss, Role role) =>
        boss.Ranking.FindIndex(share => share.Role == role.Id) is >= 0 and var place ? Describe(boss, boss.Ranking[place], place) : new RoleRankHurtInfo { name = role.Name };

    private void Enter(Player player, EnterWorldBossBattleReq ask)
    {
        var (role, boss) = (player.Role, bosses.Find(boss => boss.Row.Id == ask.bossId));
        // The first reason that holds is the one sent. The pattern in the first case also catches
        // a null boss, so the later cases may use it. Players abroad need not be on the boss's
        // map.
        int refused =
            boss is not { Status: STATUS.Appear } ? Status.WORLD_BOSS_NOT_APPEAR
            : role.Level < boss.Row.Lv ? Status.WORLD_BOSS_LV_NOT_ENOUGH
            : role.IsAway || (role.Map != boss.Row.Scene && !player.IsAbroad) ? Status.WORLD_BOSS_SCENE_WRONG
            : 0;
        if (refused != 0)
        {
            player.Refuse<EnterWorldBossBattleRes>(refused);
            return;
        }

        player.Send(new EnterWorldBossBattleRes { bossId = ask.bossId, buffCount = boss!.Steps.GetValueOrDefault(role.Id) });
        // One fight per boss: whoever comes later joins it, and a new one begins only when there
        // is none or it is over.
        if (boss.Fight is { IsOver: false } fight)
        {
            server.Feature<Fights>().Join(fight, player);
            return;
        }

        boss.Look();
        // Only a boss without damage and without bought steps may be made anew; otherwise wounds,
        // ranking and paid strengthening would be lost. The new one gets hit points for the
        // present number of practice people.
        if (boss.Ranking.Count + boss.Steps.Count == 0)
        {
            Appear(boss); // who would fight along may have changed
        }
        // Handed over as a function, because WorldBoss.Begin first has to keep the ranking so far
        // as damage from earlier fights and drop the old fight.
        boss.Begin(() => server.Feature<Fights>().Begin(Plan(boss), [player], Brave(boss)));
        Report(boss, boss.Fight!);
    }

    private FightPlan Plan(WorldBoss boss) => new(boss.Row.DungeonId)
    {
        Kind = BattleFieldLogicType.BFLT.WorldBoss,
        IsOpen = true,
        Level = _ => boss.Row.BossLv,
        IsKeen = static _ => false,
        Comes = (fight, fighter) =>
        {
            if (fighter.Monster?.id == boss.Row.bossId)
            {
                // The table's hit points are replaced by the stored ones, so wounds from earlier
                // fights stay.
                boss.Enter(fighter);
            }
            else if (fighter is { Role: not null, Player: null })
            {
                // Only roles without a player are set on the ring, around the plan's far point.
                fighter.Stand(PlaceAround(server.Content.Point(fight.Scene, fight.Plan.FarPoint), fighter.Id));
            }
            // Each step has its own row of attributes and they add up: someone with 3 steps gets
            // rows 1, 2 and 3. Fighters without a role skip the loop.
            for (int step = 1; fighter.Role != null && step <= boss.Steps.GetValueOrDefault(fighter.Id); step++)
            {
                fighter.Attributes.Add(server.Content.Row<Attrs>(server.Content.Row<GuWuPeiZhi>(step)!.templateId), 1);
            }
        },
        Ended = (fight, isWon) => Settle(boss, fight, isWon),
        Left = (fight, player) =>
        {
            // Leaving without having hurt the boss does not count as taking part.
            if (!fight.IsOver && fight.Facts.Of(player.Role.Id).BossDamage > 0)
            {
                Count(boss, player); // he is paid for it, too
                boss.Look();
            }
        },
        Returned = (_, player) => player.Tell(new EnterWorldBossBattleRes { bossId = boss.Row.Id, buffCount = boss.Steps.GetValueOrDefault(player.Role.Id) }),
    };

    /// <summary>Players come from below.</summary>
    private static (float X, float Y) PlaceAround((float X, float Y) middle, long person)
    {
        // The fraction of person * 0.618034 lies from 0 up to 1, so the turn lies between -0.4 and
        // 0.4. Person 1 gets (0.618 - 0.5) * 0.8 = 0.094 of a circle, person 2 gets -0.211. Turn 0
        // points to greater Y, and the free fifth lies around smaller Y.
        double turn = (person * GoldenPart % 1 - 0.5) * FullPart;
        var (sin, cos) = MathF.SinCos((float)turn * MathF.Tau);
        return (middle.X + sin * Ring, middle.Y + cos * Ring);
    }

    /// <summary>Each second everybody there hears who leads, and how he does himself.</summary>
    private void Report(WorldBoss boss, Fight fight) => server.LinkTime.After(TimeSpan.FromSeconds(1), () =>
    {
        // Ends the chain when its fight is over or another has taken its place; the new fight has
        // a chain of its own.
        if (fight.IsOver || boss.Fight != fight)
        {
            return;
        }

        Report(boss, fight);
        boss.Look();
        var news = new WorldBossHurtRankNty { rankHurtList = { First(boss).Select(Shorten) }, rankListByGameId = { ByServer(boss).Select(Shorten) } };
        foreach (var player in fight.Players)
        {
            player.Tell(news);
            player.Tell(new WorldBossOwnerHurtNty { ownerRank = Share(boss, player.Role) });
        }

        // Leaves out rank and percentage; the order of the list still shows the places.
        static WorldBossHurtRankNty.RankHurtInfo Shorten(RoleRankHurtInfo info) => new() { name = info.name, hurt = info.hurt, game_id = info.game_id };
    });

    private BuyWorldBossBuffRes Strengthen(Player player, BuyWorldBossBuffReq ask)
    {
        var fight = server.Feature<Fights>().Of(player);
        // The player must be in a running fight, and it must be the fight of one of these bosses.
        var boss = bosses.Find(boss => fight is { IsOver: false } && boss.Fight == fight) ?? throw new Refusal(Status.BATTLE_FIELD_NOT_FOUND);
        // Steps are numbered from 1 and the number is the row's key, so the first missing row
        // marks the most one can buy.
        int next = boss.Steps.GetValueOrDefault(player.Role.Id) + 1;
        if (server.Content.Row<GuWuPeiZhi>(next) is not { } step)
        {
            throw new Refusal(Status.WORLD_BOSS_BUFF_MAX);
        }

        try
        {
            // Paid before anything changes: if the money is short, the steps stay as they were.
            player.Pay(step.coinType, step.price);
        }
        catch (Refusal refusal)
        {
            throw new Refusal(refusal.State, new BuyWorldBossBuffRes { buffCount = next }); // it says which money is short
        }
        // Stored for the fights to come, where the plan's Comes adds it again; the next line
        // strengthens the fighter in the present fight.
        boss.Steps[player.Role.Id] = next;
        fight!.Strengthen(fight.Find(player.Role.Id)!, step.templateId);
        return new BuyWorldBossBuffRes { buffCount = next };
    }

    private static void Count(WorldBoss boss, Player player)
    {
        // Add is false for a role already in the set, so the deed counts once per boss, however
        // often he leaves and returns. Appear empties the set.
        if (boss.Counted.Add(player.Role.Id))
        {
            player.Did(DeedKind.SystemUsed, SystemID.WorldBossID);
        }
    }

    /// <summary>Dead, or left alone when the time was up; either way another one comes after a while.</summary>
    private void Settle(WorldBoss boss, Fight fight, bool isWon)
    {
        // Takes over the final damage and hit points before ranking, letters and news are made
        // from them.
        boss.Look();
        boss.Status = isWon ? STATUS.BeKill : STATUS.NotBeKill;
        var news = new WorldBossCloseNty { bossBeKill = isWon, rankList = { First(boss) } };
        // If the last to hit is not a player in the fight, the first player there stands in for
        // him.
        var slayer = fight.Players.FirstOrDefault(player => player.Role == fight.Facts.LastToHitBoss) ?? fight.Players.FirstOrDefault();
        foreach (var player in fight.Players)
        {
            player.Tell(new WorldBossOwnerHurtNty { ownerRank = Share(boss, player.Role) });
            player.Tell(news);
            Count(boss, player);
            if (!boss.Ranking.Exists(share => share.Role == player.Role.Id))
            {
                continue; // he has only looked on
            }
            player.Give(Experience, server.Content.Row<ShiJieBOSSJingYan>(player.Role.Level)?.Exp ?? 0);
            if (isWon)
            {
                // The last number is 1 for the slayer and 0 for the others.
                player.Did(DeedKind.BossSlain, boss.Row.bossId, player == slayer ? 1 : 0);
            }
        }
        PayPlaces(boss);
        if (isWon)
        {
            PayForVictory(boss, fight);
        }
        Tell(boss);
        // Kept in the state, so that Resume can still wait for it after a restart.
        boss.State.BackAt = server.Time.Second + SecondsUntilNext(boss);
        AwaitNext(boss);
    }

    /// <summary>
    /// The row counts in minutes: 30 becomes 1800 seconds.
    /// </summary>
    private static int SecondsUntilNext(WorldBoss boss) => boss.Row.ResurrectionTime * 60;

    private void AwaitNext(WorldBoss boss) => server.Time.After(TimeSpan.FromSeconds(boss.State.BackAt - server.Time.Second), () =>
    {
        // Checked again when the timer fires, because the hours may have ended or another boss may
        // have come meanwhile.
        if (boss.State.BackAt <= server.Time.Second && boss.Status is STATUS.BeKill or STATUS.NotBeKill)
        {
            Appear(boss);
            Tell(boss);
        }
    });

    /// <summary>Once for each boss.</summary>
    private void PayPlaces(WorldBoss boss)
    {
        if (boss.State.Day == 0)
        {
            return;
        }

        // Set before the letters go out, so a later call for the same boss returns above. Settle,
        // Open and Resume may each get here.
        boss.State.Day = 0;
        var (mails, name) = (server.Feature<Mails>(), server.Content.Text(boss.Row.nameId));
        // The index counts from 0: a row for ranks 4 to 10 pays indices 3 to 9. Practice people
        // keep their places but get no letter, and nobody moves up for them.
        foreach (var (place, share) in boss.Ranking.Index())
        {
            if (server.World.Find(share.Role) is { IsPlayed: true } role
                && server.Content.All<ShangHaiPaiMingJiangLi>().FirstOrDefault(row =>
                    row.key == boss.Row.Id && row.type == OfPlayers && place + 1 >= row.rankingMin && place + 1 <= row.rankingMax) is { } reward)
            {
                mails.Send(role, PlaceLetter, name, $"{place + 1}", reward.itemId.Zip(reward.itemNum, static (item, count) => new Enclosure(item, count)));
            }
        }
    }

    private void PayForVictory(WorldBoss boss, Fight fight)
    {
        var (mails, name) = (server.Feature<Mails>(), server.Content.Text(boss.Row.nameId));
        if (fight.Facts.LastToHitBoss is { IsPlayed: true } last)
        {
            mails.Send(last, LastHitLetter, name, "", Pairs(boss.Row.LastHit));
        }
        // Goes to every played role that has this system open, whether it fought or not.
        foreach (var role in server.World.Roles.Where(role => role.IsPlayed && server.IsOpen(role, SystemID.WorldBossID)))
        {
            mails.Send(role, ServerLetter, name, "", Pairs(boss.Row.LastHitSeverReward));
        }
    }

    /// <summary>
    /// The list alternates item and count: [101, 5, 102, 3] gives two enclosures. A single number
    /// left at the end is dropped.
    /// </summary>
    private static IEnumerable<Enclosure> Pairs(List<int> items) => items.Chunk(2).Where(static pair => pair.Length == 2).Select(static pair => new Enclosure(pair[0], pair[1]));
}
