namespace Practice;

/// <summary>Behind some doors waits somebody for whom one isn't enough. The team comes together before the door, and ends with the fight.</summary>
public sealed partial class SlaySpire
{
    private void RegisterElites(Answers on)
    {
        on.Request<KillTowerOrganizeTeamReq, KillTowerOrganizeTeamRes>((player, _) => Gather(player));
        on.Request<KillBigBossDissolveTeam>((player, _) => Part(player));
        on.Request<KillBigBossLeaveReq>((player, _) =>
        {
            Leave(player, new KillBigBossLeaveRes());
            Part(player);
        });
    }

    /// <summary>One that is left from another door makes room.</summary>
    private KillTowerOrganizeTeamRes Gather(Player player)
    {
        Part(player);
        var team = server.Feature<Teams>().Found(player, new TeamDungeonInfo { dungeonType = DungeonType.ENUM.KillTowerBigBoss });
        return new KillTowerOrganizeTeamRes { teamId = team.Id, teamName = team.Name, minLv = team.MinLevel, maxLv = team.MaxLevel, dungeonInfo = team.Target };
    }

    private void Part(Player player)
    {
        if (server.Feature<Teams>().Of(player.Role) is { Target.dungeonType: DungeonType.ENUM.KillTowerBigBoss } team && team.Leader == player.Role)
        {
            server.Feature<Teams>().Dissolve(team);
        }
    }

    /// <summary>
    /// The door opens when all are ready, and only for its climber: when he goes, the fight is over for all. Whoever comes along is
    /// unhurt, and climbs no stairs by it.
    /// </summary>
    private void ChallengeElite(Player player, int index)
    {
        var door = Enter(player, index, DoorKind.Elite);
        server.Feature<Teams>().Assemble(player, DungeonType.ENUM.KillTowerBigBoss, door.dungeonId, static _ => null, (players, people) =>
        {
            var run = new Run(door);
            player.Tell(new KillingTowerChallengeDoorRes { index = index });
            var plan = PlanOf(player, run);
            server.Feature<Fights>().Begin(
                plan with
                {
                    IsOpen = true,
                    Comes = (fight, fighter) =>
                    {
                        if (fighter.Role == null || fighter.Role == player.Role)
                        {
                            plan.Comes!(fight, fighter);
                        }
                    },
                    WaveBegan = (fight, _) =>
                    {
                        if (!fight.Players.Contains(player))
                        {
                            fight.End(false); // he went while the others were on their way
                        }
                    },
                    Died = static (fight, _) => fight.LoseIfAllLie(),
                    HealthBack = fighter => fighter.Role == player.Role ? ClimbOf(player).Health : 1,
                    Left = plan.Left + ((fight, leaver) =>
                    {
                        if (leaver == player)
                        {
                            fight.After(0, () => fight.End(false));
                        }
                    }),
                },
                players,
                people);
        }, showsLeader: true);
    }

    private void PayPartners(Player leader, Fight fight, KillingTowerPredictDoor door, bool isWon)
    {
        foreach (var partner in fight.Players.Where(player => player != leader))
        {
            partner.Tell(ResultOf((DoorKind)door.doorType, isWon, isWon ? server.Feature<Teams>().Pay(partner, fight, isWon, server.Drops.Roll(partner.Role, (int)door.rewardId)) : []));
        }
    }
}
