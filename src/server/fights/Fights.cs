namespace Practice;

/// <summary>
/// The fights that the server decides. A mode plans one, hears how it ended and lets its players out; all that happens between
/// goes on here.
/// </summary>
public sealed class Fights(PracticeServer server) : IFeature
{
    /// <summary>Far above all roles and things.</summary>
    private const long FirstId = 1L << 48;

    private readonly Dictionary<Player, Fight> running = [];

    /// <summary>For who comes into a fight and is nobody elsewhere.</summary>
    internal long NextId { get; set; } = FirstId;

    public void Register(Answers on)
    {
        on.Left += player => Remove(player);
        on.LostClient += player =>
        {
            if (Of(player) is { } fight && (fight.IsOver || fight.IsMixed || fight.Find(player.Role.Id) == null))
            {
                Remove(player); // nothing is left to see of it, nobody knows where the others were, or his part in it was over
            }
            Of(player)?.BecomeSelf(player.Role);
        };
        on.CameBack += player =>
        {
            if (Of(player) != null)
            {
                player.Tell(new BattleReconnCacheEndNty());
            }
        };
        on.Request<MapLoadDoneReport>((player, _) => Of(player)?.Do(() => Of(player)!.Loaded(player)));
        on.Request<UseSkillReq, UseSkillRes>((player, ask) => Do(player, fight => fight.Reports.Cast(player, ask)));
        on.Request<CancelUseSkillReq, CancelUseSkillRes>((_, ask) => new CancelUseSkillRes { skillId = ask.skillId });
        on.Request<AddEffectReq, AddEffectRes>((player, ask) => Do(player, fight =>
        {
            fight.Reports.AddEffect(player, ask);
            return new AddEffectRes { casterId = ask.casterId, effectId = ask.effectId, uniqueId = ask.uniqueId, skillId = ask.skillId };
        }));
        on.Request<UpdateEffectReq, UpdateEffectRes>((player, ask) => Do(player, fight =>
        {
            fight.Reports.UpdateEffect(player, ask);
            return new UpdateEffectRes { casterId = ask.casterId, uniqueId = ask.uniqueId };
        }));
        on.Request<AssaultReq, AssaultRes>((player, ask) => Do(player, fight =>
        {
            fight.Reports.Dash(player, ask);
            return new AssaultRes();
        }));
        on.Request<EndAssaultReq>((player, ask) => Hear(player, fight => fight.Reports.EndDash(player, ask)));
        on.Request<EndKnockReq>((player, ask) => Hear(player, fight => fight.Reports.EndManaging(player, ask.soldierId, ask.mgrSn, ask.pos, ask.vector, Managing.Knock)));
        on.Request<EndSkillManageReq>((player, ask) => Hear(player, fight => fight.Reports.EndManaging(player, ask.managedId, ask.mgrSn, ask.pos, ask.vector, Managing.Skill)));
        on.Request<EndSkillPressReq>((_, _) => { });
        on.Request<EndFitActionReq>((_, _) => { });
        on.Request<BattleReconnCacheConfirmReq>((_, _) => { });
        on.Request<BattleReliveReq, BattleReliveRes>((player, _) => Do(player, fight =>
        {
            fight.BuyRevival(player);
            return new BattleReliveRes();
        }));
        on.Request<BattlePickCollectionReq, BattlePickCollectionRes>((player, ask) => Do(player, fight =>
        {
            fight.PickUp(player, ask.pickIdx);
            return new BattlePickCollectionRes();
        }));
        on.Request<ClientDrvBattleCalcActPointReq, ClientDrvBattleCalcActPointRes>((_, _) => new ClientDrvBattleCalcActPointRes());
        on.Request<ClientDrvBattleEffectDmgReportReq, ClientDrvBattleEffectDmgReportRes>((player, report) =>
        {
            Hear(player, fight => fight.Reports.Repeat(report));
            return new ClientDrvBattleEffectDmgReportRes();
        });
        on.Request<ClientDrvBattleBuffDmgReportReq, ClientDrvBattleBuffDmgReportRes>((player, report) =>
        {
            Hear(player, fight => fight.Reports.Repeat(report));
            return new ClientDrvBattleBuffDmgReportRes();
        });
        on.Request<QueryBattleInfoReq, QueryBattleInfoRes>(Measure);
    }

    /// <summary>The one that somebody is in.</summary>
    public Fight? Of(Player player) => running.GetValueOrDefault(player);

    /// <summary>Lets them all in.</summary>
    /// <param name="allies">practice people who come along</param>
    public Fight Begin(FightPlan plan, IReadOnlyCollection<Player> players, IEnumerable<Role>? allies = null)
    {
        var fight = new Fight(server, plan, players.Count == 1 && !plan.IsOpen);
        foreach (var player in players)
        {
            Add(fight, player);
        }
        foreach (var ally in allies ?? [])
        {
            fight.AddAlly(ally);
        }
        foreach (var player in players)
        {
            LetIn(fight, player);
        }
        return fight;
    }

    /// <summary>
    /// One who plays alone goes in when his client has the answer: by it the mode makes itself ready. He counts as away at once, or who
    /// asks twice would pay twice.
    /// </summary>
    public void BeginSoon(FightPlan plan, Player player, IEnumerable<Role>? others = null)
    {
        server.Feature<Towns>().Leave(player);
        player.After(TimeSpan.Zero, () =>
        {
            if (Of(player) == null)
            {
                Begin(plan, [player], others);
            }
        });
    }

    /// <summary>One more comes into a fight that is open.</summary>
    public void Join(Fight fight, Player player)
    {
        Add(fight, player);
        LetIn(fight, player);
        fight.Announce(player.Role);
    }

    /// <summary>Nobody is in two fights.</summary>
    private void Add(Fight fight, Player player)
    {
        Remove(player);
        fight.Add(player);
        running[player] = fight;
    }

    /// <summary>Leads a new client into the fight in which its role still is. False for who is in none.</summary>
    internal bool TryLeadBack(Player player)
    {
        if (Of(player) is not { } fight)
        {
            return false;
        }

        fight.LetIn(player);
        fight.Plan.Returned?.Invoke(fight, player);
        return true;
    }

    /// <summary>Takes somebody back to town, with the mode's answer on the way.</summary>
    public void Leave(Player player, object answer) => Leave(player, () => answer);

    /// <param name="answer">made when what he leaves behind is settled</param>
    public void Leave<TAnswer>(Player player, Func<TAnswer> answer) where TAnswer : class
    {
        if (Remove(player) is not { } fight)
        {
            player.Refuse(answer().GetType(), Status.BATTLE_FIELD_NOT_FOUND);
            return;
        }

        player.Send(new RoleWillLeaveFieldNty());
        player.Send(answer());
        if (!server.Feature<CrossServer>().TryLetOut(player, fight.Scene))
        {
            server.Feature<Towns>().Return(player, fight.Scene);
        }
    }

    private void LetIn(Fight fight, Player player)
    {
        server.Feature<Towns>().Leave(player);
        fight.LetIn(player);
    }

    /// <returns>the one that he was in</returns>
    internal Fight? Remove(Player player)
    {
        if (running.Remove(player, out var fight))
        {
            fight.Do(() => fight.Remove(player));
        }
        return fight;
    }

    private TAnswer Do<TAnswer>(Player player, Func<Fight, TAnswer> answer)
    {
        var fight = Of(player) ?? throw new Refusal(Status.BATTLE_FIELD_NOT_FOUND);
        TAnswer result = default!;
        fight.Do(() => result = answer(fight));
        return result;
    }

    private void Hear(Player player, Action<Fight> report)
    {
        if (Of(player) is { } fight)
        {
            fight.Do(() => report(fight));
        }
    }

    /// <summary>In fights that a client runs by itself nobody else knows who has struck how hard.</summary>
    private QueryBattleInfoRes Measure(Player player, QueryBattleInfoReq ask)
    {
        var answer = new QueryBattleInfoRes { hurtInfoType = ask.hurtInfoType };
        foreach (var (id, facts) in Of(player)?.Facts.People ?? new Dictionary<long, PersonFacts>())
        {
            answer.info.Add(new QueryBattleInfoRes.HurtInfo
            {
                roleId = id,
                roleName = ask.needRoleName != 0 ? server.World.Find(id)?.Name ?? "" : "",
                totalHurt = ask.hurtInfoType switch
                {
                    BattleHurtInfoType.RoleMakeBossHurt => facts.BossDamage,
                    BattleHurtInfoType.RoleBeBossHurt => facts.Suffered,
                    BattleHurtInfoType.RoleBePkHurt => facts.SufferedFromPeople,
                    _ => facts.Damage,
                },
            });
        }
        return answer;
    }
}
