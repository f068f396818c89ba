using static Package.Task.TaskStatus;

namespace Practice;

/// <summary>Fights of quests that happen in a copy of the open land. The server runs them; the quest goes on with who has won.</summary>
public sealed class TaskFights(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Request<ChallengeMirrorReq, ChallengeMirrorRes>(Challenge);
        on.Request<ExitMirrorReq>((player, _) => server.Feature<Fights>().Leave(player, new ExitMirrorRes()));
    }

    private ChallengeMirrorRes Challenge(Player player, ChallengeMirrorReq ask)
    {
        if (server.Content.Row<RenWuPeiZhi>(ask.taskId) is not { } quest || !QuestWork.IsInOpenLand(quest)
            || player.Role.Own<QuestLog>().Open.GetValueOrDefault(ask.taskId)?.Status != TaskReceived)
        {
            throw new Refusal(Status.TASK_NOT_EXISTED);
        }
        if (player.Role.IsAway)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        server.Feature<Fights>().Begin(new FightPlan(quest.target[0]) { Kind = BattleFieldLogicType.BFLT.MainCityMirror, Ended = Settle }, [player]);
        return new ChallengeMirrorRes();
    }

    private static void Settle(Fight fight, bool isWon)
    {
        foreach (var player in fight.Players)
        {
            player.Tell(new ResultMirrorNty { isWin = isWon });
            if (isWon)
            {
                player.Did(DeedKind.StageWon, fight.Plan.Instance);
            }
        }
    }
}
