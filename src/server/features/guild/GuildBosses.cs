namespace Practice;

/// <summary>
/// The bosses that guilds call. Every member has a turn of his own against one and then rests; its wounds stay, and practice
/// people do their share. Whoever comes while others fight stands beside them.
/// </summary>
public sealed class GuildBosses(PracticeServer server) : IFeature
{
    /// <summary>Instances of this type are the guilds'.</summary>
    private const int InstanceKind = 120;
    private const string Turns = "turns against the guild's boss";

    /// <summary>Practice people who come along.</summary>
    private const int Companions = 2;

    /// <summary>What one of them does in a turn of his own, in thousandths of its hit points.</summary>
    private const int LeastShare = 12;
    private const int MostShare = 26;

    /// <summary>Below this share of its hit points it has another mind.</summary>
    private const double Half = 0.5;

    /// <summary>The share that it heals by whom it eats.</summary>
    private const double Meal = 0.0012;

    /// <summary>Seconds that a fallen member lies there.</summary>
    private const double Burial = 4;

    /// <summary>Seconds from one brood to the next.</summary>
    private const double BroodEvery = 16;

    // Rows of the table of letters.
    private const uint PlaceLetter = 791001;
    private const uint LastHitLetter = 791002;
    private const uint FallLetter = 791003;
    private const uint TurnLetter = 791004;

    private static readonly TimeSpan SomebodyStrikesAfter = TimeSpan.FromSeconds(60);

    private readonly Dictionary<Guild, GuildBossFight> fights = [];

    private Guilds Guilds => server.Feature<Guilds>();

    public void Register(Answers on)
    {
        on.Entered += Tell;
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.GuildJoined)
            {
                Tell(player);
            }
        };
        on.Request<GuildBossInfoReq, GuildBossInfoRes>((player, _) => Describe(player));
        on.Request<CallGuildBossReq, CallGuildBossRes>((player, ask) => Call(player.Role, ask.bossId));
        on.Request<ChallengeGuildBossReq>((player, _) => Challenge(player));
        on.Request<CleanGuildBossCdReq, CleanGuildBossCdRes>(SkipRest);
        on.Request<ExitGuildBossBattleReq>((player, _) =>
            server.Feature<Fights>().Leave(player, new ExitGuildBossBattleRes { canKillBossCD = RestOf(player.Role) }));
        server.Time.After(SomebodyStrikesAfter, LetOthersStrike);
    }

    /// <summary>Whether there is one for him: members see it before they ask.</summary>
    internal void Tell(Player player) => player.Tell(new GuildBossRefreshNty { guildBossStatus = Guilds.Of(player.Role)?.Own<CalledBoss>().IsThere ?? false });

    private void Tell(Guild guild) => Guilds.Players(guild).ToList().ForEach(Tell);

    private string Text(string key) => server.Content.Row<GongHuiXinXi>(key)?.value ?? "";

    private int CallsLeft(CalledBoss boss) => Math.Max(0, Guilds.Setting("SummonTime") - boss.CallsIn(DayChange.Week(server.Time.Day)));

    /// <summary>Seconds.</summary>
    private int RestOf(Role role)
    {
        var rest = role.Own<BossRest>();
        rest.Until = server.Time.EndOf(rest.Until, Guilds.Setting("BossRest"));
        return Math.Max(0, rest.Until - server.Time.Second);
    }

    private int NextCall(CalledBoss boss) => boss.NextCall = server.Time.EndOf(boss.NextCall, Guilds.Setting("CallRest"));

    /// <summary>Of the next one, from the fund.</summary>
    internal int PriceOfCall(Guild guild) => GuildBossPrices.OfCall(Text("Fund"), guild.Own<CalledBoss>().CallsIn(DayChange.Week(server.Time.Day)) + 1).Count;

    private void Rest(Role role) => role.Own<BossRest>().Until = server.Time.Second + Guilds.Setting("BossRest");

    private GuildBossInfoRes Describe(Player player)
    {
        var guild = Guilds.Demand(player.Role);
        fights.GetValueOrDefault(guild)?.Look();
        var (boss, today) = (guild.Own<CalledBoss>(), Daily.Of(player, Turns));
        var answer = new GuildBossInfoRes
        {
            guildFund = (int)Math.Min(int.MaxValue, guild.Fund),
            challenging = boss.IsThere,
            canKillBossCD = RestOf(player.Role),
            willChallengeBossTimes = today.Used + 1,
            canCallTimes = CallsLeft(boss),
            bossInfo = new GuildBossInfo { bossId = boss.Id, bossHp = boss.Hp, bossHpLmt = boss.HpLimit },
            fatal2BossRoleId = boss.LastToHit,
            rmCleanTimes = today.Bought,
            nextCanCallDt = NextCall(boss),
        };
        answer.hurtInfos.AddRange(boss.Hurts.Select(hurt => new GuildBossHurtInfo { roleId = hurt.Key, roleName = server.World.Find(hurt.Key)?.Name ?? "", hurtValue = hurt.Value }));
        return answer;
    }

    private CallGuildBossRes Call(Role role, int id)
    {
        var guild = Guilds.Demand(role, GuildPrivilegeState.OpenGuildBoss);
        var boss = guild.Own<CalledBoss>();
        var row = server.Content.Row<JunTuanBOSSMoXing>(id) ?? throw new Refusal(Status.GUILD_CLIENT_PARAM_INVALIDITY);
        int refused =
            boss.IsThere ? Status.GUILD_BOSS_STILL_LIVE
            : CallsLeft(boss) < 1 ? Status.GUILD_CALL_BOSS_TIME_REACH_MAX
            : NextCall(boss) > server.Time.Second ? Status.GUILD_BOSS_CALL_CD
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        var (item, price) = GuildBossPrices.OfCall(Text("Fund"), boss.Calls + 1);
        if (price > 0)
        {
            server.Things.Pay(role, (item, price));
        }
        boss.Calls++;
        boss.Appear(row.bossId, MonsterGrowth.Of(server.Content, server.Content.Row<Monster>((uint)row.bossId)!, row.bossLv)[AttrType.HpLmt]);
        Tell(guild);
        return new CallGuildBossRes { bossId = row.bossId, canCallTimes = CallsLeft(boss) };
    }

    private CleanGuildBossCdRes SkipRest(Player player, CleanGuildBossCdReq ask)
    {
        var today = Daily.Of(player, Turns);
        if (today.Bought >= Guilds.Setting("ClearTime") || !Guilds.Demand(player.Role).Own<CalledBoss>().IsThere)
        {
            throw new Refusal(Status.GUILD_CHALLENGE_BOSS_CD);
        }
        if (RestOf(player.Role) > 0)
        {
            player.Pay(Currency.Diamond, GuildBossPrices.OfRest(Text("RefurbishTime"), today.Used + 1));
            today.Bought++;
            player.Role.Own<BossRest>().Until = 0;
        }
        return new CleanGuildBossCdRes { rmCleanTimes = today.Bought };
    }

    private void Challenge(Player player)
    {
        var (role, guild) = (player.Role, Guilds.Of(player.Role));
        int refused =
            guild == null ? Status.NOT_JOIN_IN_AGUILD
            : !guild.Own<CalledBoss>().IsThere ? Status.GUILD_BOSS_CLOSE
            : role.IsAway ? Status.ALREADY_IN_GUILD_BOSS
            : RestOf(role) > 0 ? Status.GUILD_CHALLENGE_BOSS_CD
            : 0;
        if (refused != 0)
        {
            player.Refuse<ChallengeGuildBossRes>(refused);
            return;
        }

        Rest(role); // whoever leaves in the middle rests, too
        Daily.Of(player, Turns).Used++;
        player.Send(new ChallengeGuildBossRes { canKillBossCD = RestOf(role) });
        if (fights.GetValueOrDefault(guild!) is { Fight.IsOver: false } there)
        {
            there.Turns[player] = there.DamageOf(role);
            server.Feature<Fights>().Join(there.Fight, player);
            return;
        }
        Begin(guild!, player);
    }

    private void Begin(Guild guild, Player player)
    {
        fights.GetValueOrDefault(guild)?.Look();
        var boss = guild.Own<CalledBoss>();
        var there = fights[guild] = new GuildBossFight(boss);
        there.Turns[player] = 0;
        var mates = Rested(guild).OrderBy(_ => server.Random.Next()).Take(Companions).ToList();
        mates.ForEach(Rest);
        var row = server.Content.Row<JunTuanBOSSMoXing>(boss.Id)!;
        there.Fight = server.Feature<Fights>().Begin(Plan(guild, there, row), [player], mates);
    }

    private IEnumerable<Role> Rested(Guild guild) => Guilds.People(guild).Where(role => !role.IsPlayed && RestOf(role) == 0);

    private IEnumerable<MonsterRefresh> WaveOf(FuBenJiChuPeiZhi instance) =>
        server.Content.Row<BoCiBiao>(instance.refreshId[0])!.monsterRefreshId.Select(id => server.Content.Row<MonsterRefresh>(id)!);

    private FightPlan Plan(Guild guild, GuildBossFight there, JunTuanBOSSMoXing row)
    {
        var instance = server.Content.All<FuBenJiChuPeiZhi>().First(instance => instance.type == InstanceKind && WaveOf(instance).Any(refresh => refresh.monster == row.bossId));
        var brood = WaveOf(instance).Where(refresh => refresh.monster != row.bossId).ToList();
        return new FightPlan(instance.id)
        {
            Kind = BattleFieldLogicType.BFLT.GuildBoss,
            IsOpen = true,
            Level = _ => row.bossLv,
            IsKeen = static _ => false,
            Comes = (fight, fighter) =>
            {
                if (fighter.Monster?.id == row.bossId)
                {
                    there.Enter(fighter);
                    CallBrood(fight, fighter, brood, row.bossLv);
                }
            },
            MayCast = (fighter, skill) => fighter.Monster?.id != row.bossId || skill != fighter.Monster.skill[^1] || fighter.Hp < fighter.HpLimit * Half,
            Died = (fight, fallen) =>
            {
                if (fallen is { Role: null, SlainBy: { Monster.id: var slayer } eater } && slayer == row.bossId)
                {
                    fight.Heal(eater, eater, (long)(eater.HpLimit * Meal));
                }
                else if (fallen.Player is { } player)
                {
                    EndTurn(there, row, player, false);
                    fight.After(Burial, () =>
                    {
                        if (fight.Find(fallen.Id) == fallen) // who has paid for his rest may be back
                        {
                            fight.Dismiss(fallen.Role!);
                        }
                    });
                }
            },
            TimeUp = (fight, player) =>
            {
                fight.Dismiss(player.Role);
                EndTurn(there, row, player, false);
            },
            Ended = (_, isWon) =>
            {
                if (isWon)
                {
                    Fall(guild, row, there);
                }
            },
            Left = (_, player) =>
            {
                if (there.Turns.Remove(player, out long before))
                {
                    there.Look();
                    SendReward(there, row, player.Role, before);
                    EndWithTheLast(there, false);
                }
            },
        };
    }

    /// <summary>Small ones, which it eats where they come near its mouth.</summary>
    private void CallBrood(Fight fight, Fighter boss, List<MonsterRefresh> brood, int level) => fight.After(BroodEvery, () =>
    {
        CallBrood(fight, boss, brood, level);
        foreach (var refresh in brood)
        {
            for (int one = 0; one < refresh.num && !boss.IsDead; one++)
            {
                var places = server.Content.Points(fight.Scene, refresh.bornPoint);
                if (places.Count > 0 && fight.Fighters.Count(fighter => fighter is { Monster: not null, IsDead: false }) <= refresh.num * brood.Count)
                {
                    fight.Summon(refresh.monster, level, Fight.MonsterCamp, places[one % places.Count]);
                }
            }
        }
    });

    /// <summary>He has fallen, his time is over, or the boss lies there.</summary>
    private void EndTurn(GuildBossFight there, JunTuanBOSSMoXing row, Player player, bool isWon)
    {
        there.Look();
        if (!there.Turns.Remove(player, out long before))
        {
            return;
        }

        long damage = there.DamageOf(player.Role) - before;
        bool hasHelped = there.Boss.Hurts.GetValueOrDefault(player.Role.Id) > 0;
        var result = new ChallengeGuildBossNty { isEnd = isWon, hurtValue = damage, fatal2BossRoleId = there.Boss.LastToHit };
        var won = RewardOf(there, row, player.Role, damage);
        if (isWon && hasHelped)
        {
            won = won.Concat(server.Drops.Roll(player.Role, row.KillReward));
        }
        result.prizeItems.AddRange(player.Give(won).Select(static item => new ChallengeGuildBossNty.PrizeItemInfo { itemId = item.cfgId, itemCount = item.count }));
        player.Tell(result);
        EndWithTheLast(there, isWon);
    }

    /// <summary>Others may still look at their results.</summary>
    private static void EndWithTheLast(GuildBossFight there, bool isWon)
    {
        if (there.Turns.Count == 0)
        {
            there.Fight.End(isWon);
        }
    }

    /// <summary>The more somebody has done in his turn, the more.</summary>
    private IEnumerable<(int Item, long Count)> RewardOf(GuildBossFight there, JunTuanBOSSMoXing row, Role role, long damage) =>
        damage < 1 ? [] : Enumerable.Repeat(row.HurtReward, 1 + (int)(damage * 10 / there.Boss.HpLimit)).SelectMany(rule => server.Drops.Roll(role, rule));

    /// <summary>For who leaves before his turn is over.</summary>
    private void SendReward(GuildBossFight there, JunTuanBOSSMoXing row, Role role, long before)
    {
        var things = RewardOf(there, row, role, there.DamageOf(role) - before).Select(static stack => new Enclosure(stack.Item, stack.Count)).ToList();
        if (things.Count > 0)
        {
            server.Feature<Mails>().Send(role, TurnLetter, NameOf(row), "", things);
        }
    }

    private string NameOf(JunTuanBOSSMoXing row) => server.Content.Text(server.Content.Row<Monster>((uint)row.bossId)!.name);

    private void Fall(Guild guild, JunTuanBOSSMoXing row, GuildBossFight? there)
    {
        there?.Look();
        var boss = guild.Own<CalledBoss>();
        boss.Fall(server.Time.Second + Guilds.Setting("CallRest"));
        var present = there?.Turns.Keys.ToList() ?? [];
        present.ForEach(player => EndTurn(there!, row, player, true));
        var members = boss.Hurts.Where(hurt => hurt.Value > 0 && guild.Find(hurt.Key) != null); // the ranking knows no others
        foreach (var (place, hurt) in members.OrderByDescending(static hurt => hurt.Value).Index())
        {
            if (server.World.Find(hurt.Key) is { IsPlayed: true } role)
            {
                Thank(role, row, place, role.Id == boss.LastToHit, present.Exists(player => player.Role == role));
            }
        }
        if (Guilds.People(guild).FirstOrDefault(role => role.Id == boss.LastToHit) is { } hero)
        {
            server.Things.Give(hero, Guilds.FundItem, row.CorpsReward);
        }
        Tell(guild);
    }

    /// <summary>By letter: his place's reward, that of the last blow, and his share if he wasn't there to take it.</summary>
    /// <param name="place">by damage, from 0</param>
    private void Thank(Role role, JunTuanBOSSMoXing row, int place, bool isLast, bool wasThere)
    {
        var (mails, name) = (server.Feature<Mails>(), NameOf(row));
        string[] places = [row.OneReward, row.TwoReward, row.ThreeReward];
        if (place < places.Length)
        {
            mails.Send(role, PlaceLetter, name, $"{place + 1}", Enclose(places[place]));
        }
        if (isLast)
        {
            mails.Send(role, LastHitLetter, name, "", Enclose(row.LastReward));
        }
        if (!wasThere)
        {
            mails.Send(role, FallLetter, name, "", server.Drops.Roll(role, row.KillReward).Select(static stack => new Enclosure(stack.Item, stack.Count)));
        }
    }

    private static IEnumerable<Enclosure> Enclose(string rewards) => GuildBossPrices.Rewards(rewards).Select(static reward => new Enclosure(reward.Item, reward.Count));

    /// <summary>Practice people who lead players call one for them that is a match for the strongest of these.</summary>
    internal void LetLeadersCall()
    {
        var rows = server.Content.All<JunTuanBOSSMoXing>().ToList();
        foreach (var guild in Guilds.All)
        {
            var players = Guilds.People(guild).Where(static role => role.IsPlayed).ToList();
            if (players.Count > 0 && server.World.Find(guild.Chairman.Role) is { IsPlayed: false } leader)
            {
                try
                {
                    Call(leader, (rows.LastOrDefault(row => row.bossLv <= players.Max(static role => role.Level)) ?? rows[0]).bossId);
                }
                catch (Refusal)
                {
                    // one is there, or they can't pay
                }
            }
        }
    }

    /// <summary>One of the practice people after the other goes in while nobody else is there.</summary>
    private void LetOthersStrike()
    {
        server.Time.After(SomebodyStrikesAfter, LetOthersStrike);
        foreach (var guild in Guilds.All.Where(static guild => guild.Own<CalledBoss>().IsThere).ToList())
        {
            var there = fights.GetValueOrDefault(guild);
            there?.Look();
            if (there is { Fight.IsOver: false } || Rested(guild).FirstOrDefault() is not { } role)
            {
                continue;
            }

            fights.Remove(guild);
            Rest(role);
            var boss = guild.Own<CalledBoss>();
            boss.Suffer(role.Id, boss.HpLimit * server.Random.Next(LeastShare, MostShare) / 1000);
            if (boss.Hp == 0)
            {
                Fall(guild, server.Content.Row<JunTuanBOSSMoXing>(boss.Id)!, null);
            }
        }
    }
}
