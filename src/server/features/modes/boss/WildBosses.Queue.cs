namespace Practice;

/// <summary>Who waits for a boss that others fight. Clients stay in a queue until they hear of a number below 0.</summary>
public sealed partial class WildBosses
{
    // In place of the number of those ahead.
    private const int Over = -1;
    private const int NotReady = -2;

    private WildBoss? Awaited(Player player) => bosses.Find(boss => boss.Queue.Contains(player));

    private void Forget(WildBoss boss, Player player)
    {
        if (boss.Queue.Remove(player))
        {
            boss.Queue.ForEach(other => TellQueue(other, boss));
        }
    }

    private void TellQueue(WildBoss boss) => boss.Queue.ForEach(player => TellQueue(player, boss));

    private void TellQueue(Player player, WildBoss boss) => player.Tell(Describe(boss, boss.Queue.IndexOf(player) + 1));

    private void EndWait(WildBoss boss, Player player)
    {
        boss.Queue.Remove(player);
        player.Tell(Describe(boss, Over));
    }

    private WildBossQueueUpNty Describe(WildBoss boss, int ahead)
    {
        var news = new WildBossQueueUpNty { queueCount = ahead, bossCode = boss.Kind, bossLv = boss.Level, teamBoss = boss.IsForTeams, idx = boss.Number, detail = new() };
        if (boss.Fight?.Fighters.FirstOrDefault(fighter => fighter.Monster?.model == boss.Row.ModelId) is { } monster)
        {
            (news.detail.bossHp, news.detail.bossHpLmt) = (monster.Hp, monster.HpLimit);
        }
        news.detail.challengingRoles.AddRange(boss.Fight?.Fighters.Where(static fighter => fighter.Role != null).Select(fighter => Describe(fighter.Role!, fighter)) ?? []);
        news.detail.queueRoles.AddRange(boss.Queue.Select(waiting => Describe(waiting.Role, null)));
        return news;
    }

    private WildBossRoleShowInfo Describe(Role role, Fighter? fighter) => new()
    {
        roleId = role.Id,
        name = role.Name,
        career = role.Career,
        hp = fighter?.Hp ?? 0,
        hpLmt = fighter?.HpLimit ?? 0,
        fighting = (int)Keenness.PowerOf(server, role),
    };

    /// <summary>When everybody knows that a fight is over: a fight that its players have left ends without a word.</summary>
    private void LookLater() => server.LinkTime.After(TimeSpan.Zero, () => bosses.ForEach(CallNext));

    /// <summary>The one who is next goes in, unless he is elsewhere by now.</summary>
    private void CallNext(WildBoss boss)
    {
        if (boss is { Status: WildBossStatus.ENUM.Challenge, Fight.IsOver: true })
        {
            SetStatus(boss, WildBossStatus.ENUM.Born);
        }
        if (!IsFree() || boss.Queue.Count == 0)
        {
            return;
        }

        while (IsFree() && boss.Queue.FirstOrDefault() is { } next)
        {
            EndWait(boss, next);
            if (!next.Role.IsAway && next.Role.Map == boss.Map)
            {
                Enter(next, boss, _ => next.Tell(Describe(boss, NotReady)));
            }
            if (boss.IsPromised)
            {
                next.Tell(server.Feature<Teams>().Question(DungeonType.ENUM.MultiWildBoss, boss.Row.DungeonId));
            }
        }
        TellQueue(boss);

        bool IsFree() => boss is { Status: WildBossStatus.ENUM.Born, IsPromised: false };
    }
}
