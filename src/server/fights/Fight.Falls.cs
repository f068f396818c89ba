namespace Practice;

/// <summary>Who falls, and who gets up again.</summary>
public sealed partial class Fight
{
    /// <summary>The fight is lost when the roles have fallen, as the row says.</summary>
    private const int LostByDeath = 1;

    // How the fallen come back.
    private const int ByTime = 1;
    private const int ByPaying = 2;
    private const int ByTimeOrPaying = 3;
    private const int ByPayingLater = 4;

    /// <summary>Brings somebody back, mostly unhurt. Clients would make one who has gone meanwhile anew.</summary>
    public void Revive(Fighter fighter)
    {
        if (!fighter.IsDead || IsOver || Find(fighter.Id) != fighter)
        {
            return;
        }

        fighter.Hp = Math.Max(1, (long)(fighter.HpLimit * (Plan.HealthBack?.Invoke(fighter) ?? 1)));
        if (Plan.ComesBack?.Invoke(this, fighter) is { } place)
        {
            fighter.Stand(place);
        }
        var info = fighter.Describe();
        News.TellAll(new BattleAction_Relive { soldierInfo = info });
        if (Plan.ComesBack != null)
        {
            News.Show(new MapObjectMoveNty2 { objId = fighter.Id, toPos = info.pos }); // clients let everybody rise where he lies
        }
        Minds.AnnounceEntry(fighter);
    }

    /// <summary>For fights in which the fallen get up again, as long as one of them stands.</summary>
    public void LoseIfAllLie()
    {
        if (Fighters.All(static fighter => fighter.Role == null || fighter.IsDead))
        {
            End(false);
        }
    }

    /// <summary>A player pays for coming back.</summary>
    internal void BuyRevival(Player player)
    {
        if (Find(player.Role.Id) is not { IsDead: true } fallen || IsOver || row.revive is not (ByPaying or ByTimeOrPaying or ByPayingLater) || row.reviveExpend is not [var item, var count, ..])
        {
            throw new Refusal(Game.Status.ILLEGAL_ACTION);
        }

        player.Pay(item, count);
        Revive(fallen);
    }

    internal void Fall(Fighter fallen, Fighter by)
    {
        Minds.Announce(new ConditionMessage(ConditionType.ExitBattleField, fallen));
        Buffs.TakeOff(fallen);
        (fallen.ManagedAs, fallen.Managing, fallen.Thoughts.Goal) = (0, Managing.Nothing, null);
        if (PersonBehind(by)?.Role is { } killer)
        {
            Facts.Of(killer.Id).Kills++;
        }
        fallen.SlainBy = by;
        EndForm(fallen, true);
        LoseHelp(fallen);
        Plan.Died?.Invoke(this, fallen);
        if (fallen.Role is { } role)
        {
            Facts.Of(role.Id).Deaths++;
            LetLie(fallen);
            CheckDefeat();
        }
        else if (fallen.Monster is { } kind)
        {
            if (PersonBehind(by)?.Player is { } player)
            {
                player.Did(DeedKind.MonsterKilled, (int)kind.id);
            }
            Bury(fallen);
        }
    }

    /// <summary>Until he gets up by himself, where the row lets him. His client counts the time from when it first sees him lie.</summary>
    private void LetLie(Fighter fallen)
    {
        if (row.revive is not (ByTime or ByTimeOrPaying))
        {
            return;
        }

        var time = fallen.FellAt = server.LinkTime.Now;
        server.LinkTime.After(TimeSpan.FromMilliseconds(row.reviveTime), () =>
        {
            // Who has paid meanwhile may have fallen again.
            if (fallen.FellAt == time)
            {
                Do(() => Revive(fallen));
            }
        });
    }

    /// <summary>
    /// Where the fallen may come back, the fight waits for them. One without monsters is won when the other side has fallen,
    /// unless more of them could come.
    /// </summary>
    private void CheckDefeat()
    {
        if (row.revive != 0 || IsOver)
        {
            return;
        }

        var roles = fighters.Values.Where(static fighter => fighter.Role != null).ToLookup(static fighter => fighter.Camp == PlayerCamp);
        if (row.failJudge >= LostByDeath && roles[true].All(static fighter => fighter.IsDead))
        {
            End(false);
        }
        else if (waves.Last == 0 && !Plan.IsOpen && roles[false].Any() && roles[false].All(static fighter => fighter.IsDead))
        {
            End(true);
        }
    }
}
