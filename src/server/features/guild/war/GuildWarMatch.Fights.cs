namespace Practice;

/// <summary>What happens down in a mine while somebody plays there.</summary>
public sealed partial class GuildWarMatch
{
    // Where the right side begins, in all mines.
    private const int FarPoint = 8;

    private const int RightCamp = 2;

    /// <summary>What helps against the last champions.</summary>
    private const int UnderdogBuff = 794001;

    /// <summary>The fallen lie there for a while.</summary>
    private static readonly TimeSpan Burial = TimeSpan.FromSeconds(3);

    internal void GoDown(Player player, int number)
    {
        var fighter = Find(player.Role);
        int refused =
            fighter is not { IsThere: true, Mine: 0 } ? Status.NOT_IN_GUILD_WAR_WAITING_ROOM
            : IsOver ? Status.GUILD_WAR_NOT_IN_BATTLE
            : !fighter.IsUp ? Status.GUILD_WAR_ROLE_DEAD
            : mines.Find(mine => mine.Id == number) is not { } there ? Status.GUILD_WAR_DUNGEON_NOT_EXIST
            : !HasRoom(there, fighter.Guild) ? Status.GUILD_WAR_SOLDIER_NUM_LMT
            : 0;
        if (refused != 0)
        {
            player.Refuse<EnterGuildBattleRes>(refused);
            return;
        }

        player.Send(new EnterGuildBattleRes { battleNo = number });
        var (mine, fights) = (mines.Find(mine => mine.Id == number)!, server.Feature<Fights>());
        var others = fighters.Values.Where(other => other.Mine == number && other.IsUp).Select(static other => other.Role).ToList();
        (fighter!.Mine, fighter.ResourcesHere, hasChanged) = (number, 0, true);
        if (mine.Fight is { } fight)
        {
            fights.Join(fight, player);
        }
        else
        {
            mine.Fight = fights.Begin(Plan(mine), [player], others);
        }
        if (IsChampion(Other(fighter.Guild)))
        {
            player.Tell(new GuildWarEnterDungeonNty { buffId = UnderdogBuff });
        }
        player.Tell(DescribeProgress(mine));
        if (mine.Rich > 0)
        {
            player.Tell(new GuildWarMultiRewardCountdownNty { countdownSec = mine.Rich });
        }
    }

    /// <summary>On the way back into the city: the fallen wait at their base, the others come out where they went in.</summary>
    /// <returns>false for who isn't down there</returns>
    internal bool TryComeUp(Player player)
    {
        var role = player.Role;
        if (Find(role) is not { Mine: not 0 } fighter)
        {
            return false;
        }

        if (fighter.IsUp && mines.Find(mine => mine.Id == fighter.Mine)?.Fight?.Find(role.Id) is { IsDead: false } self)
        {
            fighter.Health = (double)self.Hp / self.HpLimit;
        }
        else
        {
            (role.X, role.Y) = BaseOf(fighter.Guild);
        }
        (fighter.Mine, hasChanged) = (0, true);
        player.Send(DescribeState(fighter)); // the client looks at it as soon as the city is there
        return true;
    }

    internal void BuyRevival(Player player)
    {
        if (Find(player.Role) is not { IsThere: true, IsUp: false, Mine: 0 } fighter)
        {
            throw new Refusal(Status.GUILD_WAR_RELIVE_HAS_DUE);
        }
        if (IsOver)
        {
            throw new Refusal(Status.GUILD_WAR_NOT_IN_BATTLE);
        }

        player.Pay(Currency.Diamond, Setting("ResurrectionDiamond"));
        Raise(fighter);
    }

    private bool HasRoom(GuildWarMine mine, Guild guild) => At(mine, guild).Count < mine.Row.People;

    private FightPlan Plan(GuildWarMine mine) => new(mine.Row.Id)
    {
        Kind = BattleFieldLogicType.BFLT.GuildWar,
        IsOpen = true,
        FarPoint = FarPoint,
        Camp = role => Find(role)?.Guild == Right ? RightCamp : Fight.PlayerCamp,
        Comes = (_, body) =>
        {
            if (body.Role is not { } role || Find(role) is not { } fighter)
            {
                return;
            }
            if (IsChampion(Other(fighter.Guild)))
            {
                body.Attributes.Add(server.Content.Row<Attrs>(server.Content.Row<Buff>(UnderdogBuff)?.targetPropId ?? 0), 1);
            }
            body.Harden(Setting("Health"));
            body.Hp = Math.Max(1, (long)(body.HpLimit * fighter.Health));
        },
        Died = Fall,
        Ended = static (_, _) => { }, // the match goes on
        Left = (_, player) => TryComeUp(player),
    };

    private void Fall(Fight fight, Fighter fallen)
    {
        if (fallen.Role is not { } role || Find(role) is not { IsUp: true } loser)
        {
            return;
        }

        var slayer = fight.SlayerOf(fallen)?.Role;
        Fall(loser, slayer == null ? null : Find(slayer));
        if (fallen.Player is { } player)
        {
            player.Tell(new GuildBattleWarResultNty { hp = 0, killerName = slayer?.Name ?? "" });
            return;
        }
        server.Time.After(Burial, () =>
        {
            if (!IsOver && loser is { Mine: not 0, IsUp: false })
            {
                ComeUp(loser);
                Wait(loser);
            }
        });
    }
}
