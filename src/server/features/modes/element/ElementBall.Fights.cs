using IncidentType = Package.RandomIncidentType.IncidentType;

namespace Practice;

/// <summary>Blocks that somebody holds. Who wins stands there afterwards; who loses has spent the energy.</summary>
public sealed partial class ElementBall
{
    private void RegisterFights(Answers on)
    {
        on.Request<StartToFightReq, StartToFightRes>(StartFight);
        on.Request<ExitElementCopyReq>((player, _) => server.Feature<Fights>().Leave(player, new ExitElementCopyRes()));
    }

    private StartToFightRes StartFight(Player player, StartToFightReq ask)
    {
        var ball = Of(player.Role);
        var block = Beside(player, ball, ask.blockId);
        if (block.Kind is not (IncidentType.MONSTER or IncidentType.MINE))
        {
            throw new Refusal(Status.NOT_CHALLENGE_BLOCK);
        }
        if (block.IsDone)
        {
            throw new Refusal(Status.BLOCK_HAS_CHALLENGED);
        }
        if (player.Role.IsAway)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        Spend(player, ball);
        int instance = block.Kind == IncidentType.MINE
            ? server.Content.Row<YKuangJingKu>(block.Row)!.chapterId
            : server.Content.Row<YGuaiWuKu>(block.Row)!.chapterId;
        server.Feature<Fights>().BeginSoon(PlanOf(player, ball, ask.blockId, instance), player);
        return new StartToFightRes { copyId = instance };
    }

    private FightPlan PlanOf(Player player, BallProgress ball, string block, int instance) => new(instance)
    {
        Kind = BattleFieldLogicType.BFLT.ElementCopy,
        Level = _ => player.Role.Level,
        Comes = (_, fighter) => Prepare(ball, fighter),
        Ended = (_, isWon) => Settle(player, ball, block, isWon),
    };

    /// <summary>With what was found on the way.</summary>
    private static void Prepare(BallProgress ball, Fighter fighter)
    {
        if (fighter.Camp != Fight.PlayerCamp)
        {
            return;
        }

        foreach (var (property, percent) in fighter.Role != null ? ball.RoleBonuses : ball.PetBonuses)
        {
            fighter.Attributes.Add((AttrType)property, percent * 10);
        }
        fighter.Attributes[AttrType.RealHpLmt] = fighter.Attributes.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend);
        fighter.Hp = fighter.HpLimit;
    }

    private void Settle(Player player, BallProgress ball, string block, bool isWon)
    {
        var result = new ElementCopyBattleResultNty { result = isWon };
        if (isWon)
        {
            int drop = Setting(ball.Blocks[block].Kind == IncidentType.MINE ? "mineDrop" : "monsterDrop").num;
            result.copyRewards.AddRange(player.GiveDrop(drop).Select(static item => new CopyReward { itemId = item.cfgId, itemNum = (int)item.count }));
            var opened = Step(player, ball, block);
            player.Tell(new ExploreBlockRes { newOpenBlocks = { opened } });
            player.Did(DeedKind.SystemUsed, SystemID.ElementMine);
        }
        player.Tell(result);
    }
}
