namespace Practice;

/// <summary>Higher ranks of a career. Each has stages, a stage takes some time of research and then some tasks.</summary>
public sealed class Ranks(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new AdvancedOccupationLoginPush { advancedTimes = player.Role.Own<RankBook>().Honours });
            player.Send(State(player.Role));
            WaitForResearch(player);
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.CareerChanged)
            {
                player.Tell(State(player.Role));
            }
            else if (deed.Kind == DeedKind.SideTaskDone)
            {
                Finish(player, deed.Id);
            }
        };
        on.Request<AdvanceResearchReq, AdvanceResearchRes>(Research);
        on.Request<AdvancedOccupationReq, AdvancedOccupationRes>(Honour);
        on.Grows += (role, sum) => Had(role).ForEach(rank => sum.Add(server.Content.Row<Attrs>(rank.attrsDelta)));
        on.Looks += (role, look) => look.modelId = Had(role).LastOrDefault()?.advanced1Model ?? 0;
        on.Improves += (role, changes) => Had(role).ForEach(rank => changes.Extend(rank.skillExtendId, 1));
    }

    /// <returns>how many the role has now</returns>
    internal int Reach(Player player)
    {
        var book = player.Role.Own<RankBook>();
        for (int rank = book.Rank; book.Rank == rank && rank < Chain(player.Role).Count && Current(player.Role) is var (row, stage);)
        {
            GoOn(player, row, stage);
        }
        return book.Rank;
    }

    private List<AdvancedJob> Chain(Role role) =>
        [.. (server.Content.Row<JobIndex>(role.Career)?.AdvancedJobId ?? []).Select(id => server.Content.Row<AdvancedJob>(id)).OfType<AdvancedJob>()];

    private List<AdvancedJob> Had(Role role) => role.Own<RankBook>().Rank == 0 ? [] : [.. Chain(role).Take(role.Own<RankBook>().Rank)];

    /// <summary>What the role works at. Who has all ranks stands at the last stage of the last one.</summary>
    private (AdvancedJob Rank, StageInfo Stage)? Current(Role role)
    {
        var (chain, book) = (Chain(role), role.Own<RankBook>());
        bool isOver = book.Rank >= chain.Count;
        return (isOver ? chain.LastOrDefault() : chain[book.Rank]) is { stageId.Count: > 0 } rank
            && server.Content.Row<StageInfo>(isOver ? rank.stageId[^1] : rank.stageId[Math.Min(book.Stage, rank.stageId.Count - 1)]) is { } stage
            ? (rank, stage)
            : null;
    }

    private CareerAdvancedPush State(Role role)
    {
        var book = role.Own<RankBook>();
        book.ResearchEnd = server.Time.EndOf(book.ResearchEnd, SecondsOfResearch(role));
        var info = new CareerAdvancedInfo { curResearchEndTime = book.ResearchEnd };
        if (Current(role) is var (rank, stage))
        {
            (info.advancedCfgId, info.stageCfgId) = (rank.id, stage.stageId);
            info.finishedTaskId.AddRange(book.Rank >= Chain(role).Count ? stage.taskid : book.Tasks);
        }
        return new CareerAdvancedPush { careerAdvancedInfo = info };
    }

    private int SecondsOfResearch(Role role) => 60 * (Current(role)?.Stage.researchTime ?? 0);

    private AdvanceResearchRes Research(Player player, AdvanceResearchReq ask)
    {
        var book = player.Role.Own<RankBook>();
        var levels = server.Content.Row<JobIndex>(player.Role.Career)?.level ?? [];
        int refused =
            Current(player.Role) is not var (rank, stage) || (rank.id, stage.stageId) != (ask.advancedCfgId, ask.stageCfgId) ? Status.HAD_NOT_OPEN
            : book.ResearchEnd > 0 ? Status.RESEARCHING
            : book.ResearchEnd == 0 ? Status.HAD_RESEARCH
            : player.Role.Level < levels.ElementAtOrDefault(book.Rank) ? Status.LV_NOT_ENOUGH_TO_ADVANCED
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        book.ResearchEnd = server.Time.Second + SecondsOfResearch(player.Role);
        player.Tell(State(player.Role));
        WaitForResearch(player);
        player.Did(DeedKind.SystemUsed, SystemID.RankUpChange);
        return new AdvanceResearchRes();
    }

    private void WaitForResearch(Player player)
    {
        if (player.Role.Own<RankBook>().ResearchEnd is > 0 and var end)
        {
            player.At(end, () => EndResearch(player));
        }
    }

    private void EndResearch(Player player)
    {
        var book = player.Role.Own<RankBook>();
        if (book.ResearchEnd <= 0 || book.ResearchEnd > server.Time.Second)
        {
            return; // another login has waited as well
        }

        book.ResearchEnd = 0;
        player.Tell(State(player.Role));
        Current(player.Role)?.Stage.taskid.ForEach(task => server.Feature<Quests>().Open(player, task));
    }

    private void Finish(Player player, int task)
    {
        var book = player.Role.Own<RankBook>();
        if (book.ResearchEnd != 0 || Current(player.Role) is not var (rank, stage) || !stage.taskid.Contains(task) || book.Tasks.Contains(task))
        {
            return;
        }

        book.Tasks.Add(task);
        player.Tell(new StageChangeNty { stageCfgId = stage.stageId, finishedTaskId = task });
        if (stage.taskid.TrueForAll(book.Tasks.Contains))
        {
            GoOn(player, rank, stage);
        }
    }

    private void GoOn(Player player, AdvancedJob rank, StageInfo stage)
    {
        var book = player.Role.Own<RankBook>();
        book.Tasks = [];
        book.ResearchEnd = RankBook.NotBegun;
        if (++book.Stage < rank.stageId.Count)
        {
            player.Tell(new StageFinishedNty { curStageCfgId = stage.stageId, nextStageCfgId = rank.stageId[book.Stage] });
        }
        else
        {
            (book.Rank, book.Stage) = (book.Rank + 1, 0);
            player.Tell(new AdvanceFinishedNty { curAdvancedCfgId = rank.id, nextAdvancedCfgId = Chain(player.Role).ElementAtOrDefault(book.Rank)?.id ?? 0 });
        }
        player.Tell(State(player.Role));
    }

    private static AdvancedOccupationRes Honour(Player player, AdvancedOccupationReq ask)
    {
        var book = player.Role.Own<RankBook>();
        if (ask.advancedStep != book.Honours + 1 || ask.advancedStep > book.Rank)
        {
            throw new Refusal(Status.ADVANCED_STEP_NOT_ENOUGH);
        }

        book.Honours++;
        player.Tell(new AdvancedOccupationNty { advancedTimes = book.Honours });
        player.Did(DeedKind.SystemUsed, SystemID.RankUp);
        return new AdvancedOccupationRes();
    }
}
