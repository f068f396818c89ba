namespace Practice;

/// <summary>
/// The chapters and their stages. The client runs the fight; the server lets the role in, judges the stars and pays.
/// </summary>
public sealed class Dungeons(PracticeServer server) : IFeature
{
    /// <summary>Where new roles learn to fight.</summary>
    public const int First = 10101;

    private const int FurtherTries = 1; // kind of price

    private readonly Dictionary<Player, DungeonRun> runs = [];

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Beginning(player.Role));
        on.NewDay += (player, _) => player.Tell(new AllDungeonChallengeTimesResetNty());
        on.LostClient += player => runs.Remove(player);
        on.Request<GetDungeonDataReq, GetDungeonDataRes>((player, ask) => new GetDungeonDataRes { chapterInfo = Chapters(player, ask.chaterInfo) });
        on.Request<ChallengeDungeonReq, ChallengeDungeonRes>(Challenge);
        on.Request<ReChallengeReq, ReChallengeRes>((player, _) =>
        {
            Begin(player, Running(player).Stage);
            return new ReChallengeRes();
        });
        on.Request<SettleDungeonReq, SettleDungeonRes>((player, ask) => new SettleDungeonRes { result = Settle(player, ask) });
        on.Request<ExitChallengeReq>(Exit);
        on.Request<ResetChallengeTimesReq, ResetChallengeTimesRes>(Reset);
    }

    internal static Daily Tries(Player player, int stage) => Daily.Of(player, $"dungeon {stage}");

    /// <summary>For each kind of dungeon the chapter that the role has reached.</summary>
    private DungeonDataPush Beginning(Role role)
    {
        var push = new DungeonDataPush();
        foreach (var kind in server.Content.All<ZhuXianZhangJiePeiZhi>().GroupBy(chapter => chapter.chapterType))
        {
            push.chapterInfos.Add(new ChapterResume { dungeonType = (DungeonType.ENUM)kind.Key, chapterId = Reached(role, [.. kind.OrderBy(row => row.chapterOrder)]).id });
        }
        return push;
    }

    private ZhuXianZhangJiePeiZhi Reached(Role role, List<ZhuXianZhangJiePeiZhi> chapters)
    {
        var progress = role.Own<DungeonProgress>();
        return chapters.Find(chapter => StagesOf(chapter).Any(stage => !progress.HasWon(stage.id))) ?? chapters[^1];
    }

    private IEnumerable<ZhuXianPeiZhi> StagesOf(ZhuXianZhangJiePeiZhi chapter) =>
        server.Content.All<ZhuXianPeiZhi>().Where(stage => stage.chapterId == chapter.id).OrderBy(stage => stage.instance);

    /// <summary>All chapters up to the one that is asked for: clients find them by their order.</summary>
    private TypeInfo Chapters(Player player, ChapterResume ask)
    {
        var last = server.Content.Row<ZhuXianZhangJiePeiZhi>(ask.chapterId);
        if (last == null || last.chapterType != (int)ask.dungeonType)
        {
            throw new Refusal(Status.DUNGEON_NOT_EXIST);
        }

        var chapters = server.Content.All<ZhuXianZhangJiePeiZhi>().Where(row => row.chapterType == last.chapterType).OrderBy(row => row.chapterOrder).ToList();
        int shown = Math.Max(last.chapterOrder, Reached(player.Role, chapters).chapterOrder);
        var answer = new TypeInfo { dungeonType = ask.dungeonType };
        foreach (var chapter in chapters.Where(row => row.chapterOrder <= shown))
        {
            answer.chapters.Add(new ChapterInfo
            {
                chapterId = chapter.id,
                totalStar = player.Role.Own<DungeonProgress>().StarsIn(server.Content, chapter.id),
                dungeons = { StagesOf(chapter).Select(stage => State(player, stage)) },
            });
        }
        return answer;
    }

    private DungeonInfo State(Player player, ZhuXianPeiZhi stage)
    {
        var progress = player.Role.Own<DungeonProgress>();
        var tries = Tries(player, stage.id);
        return new DungeonInfo
        {
            dungeonId = stage.id,
            clearance = progress.HasWon(stage.id),
            star = progress.Stars.GetValueOrDefault(stage.id),
            remainingChallengeTimes = IsOf(DungeonType.ENUM.Elite, stage.id) ? server.Feature<EliteDungeons>().Paid(player.Role) : tries.Left(stage.num, stage.num),
            resetChallengeTimes = tries.Bought,
        };
    }

    private bool IsOf(DungeonType.ENUM kind, int stage) => server.Content.Row<FuBenJiChuPeiZhi>(stage)?.type == (int)kind;

    /// <summary>Elites have another way in, and can't be swept.</summary>
    internal ZhuXianPeiZhi FindStory(int id) =>
        server.Content.Row<ZhuXianPeiZhi>(id) is { } stage && IsOf(DungeonType.ENUM.Normal, id) ? stage : throw new Refusal(Status.DUNGEON_NOT_EXIST);

    private ChallengeDungeonRes Challenge(Player player, ChallengeDungeonReq ask)
    {
        var stage = FindStory(ask.dungeonId);
        if (player.Role.IsAway && runs.GetValueOrDefault(player) is { Result: null, IsLeft: false })
        {
            throw new Refusal(Status.RE_CHALLENGE_DUNGEON);
        }

        if (server.Feature<Fights>().Of(player) != null)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        Begin(player, stage);
        return new ChallengeDungeonRes { dungeonId = stage.id };
    }

    private void Begin(Player player, ZhuXianPeiZhi stage)
    {
        var tries = Tries(player, stage.id);
        int refused =
            player.Role.Level < stage.minLv ? Status.ROLE_LEVEL_LIMIT
            : !stage.frontInstance.TrueForAll(front => front == 0 || front == stage.id || player.Role.Own<DungeonProgress>().HasWon(front)) ? Status.PRE_DUNGEON_NOT_CLEARANCE
            : tries.Left(stage.num, stage.num) == 0 ? Status.DAILY_CHALLENGE_TIMES_LIMIT
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        player.Pay(Currency.Energy, stage.expendVit);
        tries.Used++;
        LetIn(player, stage);
        TellStage(player, stage);
    }

    private void LetIn(Player player, ZhuXianPeiZhi stage)
    {
        runs[player] = new DungeonRun(stage);
        server.Feature<Towns>().Leave(player);
    }

    /// <summary>Whatever it takes otherwise, and without the player's wish. False for what is no stage of the story.</summary>
    internal bool TryLetIn(Player player, int id)
    {
        if (server.Content.Row<ZhuXianPeiZhi>(id) is not { } stage || !IsOf(DungeonType.ENUM.Normal, id))
        {
            return false;
        }

        LetIn(player, stage);
        player.Tell(new ChallengeDungeonRes { dungeonId = id });
        return true;
    }

    private DungeonRun Running(Player player) => runs.GetValueOrDefault(player) ?? throw new Refusal(Status.NOT_CHALLENGE_DUNGEON);

    private ChallengeResult Settle(Player player, SettleDungeonReq facts)
    {
        var run = Running(player);
        if (run.Result != null)
        {
            return run.Result;
        }

        run.Result = new ChallengeResult { killTargetUsedTime = facts.killTargetUsedTime, treat = facts.treat };
        if (facts.isWin && !run.IsLeft)
        {
            Win(player, run.Stage, facts, run.Result);
        }

        return run.Result;
    }

    private void Win(Player player, ZhuXianPeiZhi stage, SettleDungeonReq facts, ChallengeResult result)
    {
        result.winnerId = player.Role.Id;
        result.items.AddRange(player.GiveDrop(stage.ruleId));
        foreach (var (kind, count) in StageMonsters.Believe(server.Content, stage.id, facts.deadMonster))
        {
            player.Did(DeedKind.MonsterKilled, kind, count);
        }

        GiveStars(player, stage, facts, result);
        player.Did(DeedKind.StageWon, stage.id);
    }

    /// <summary>A stage keeps the most that it has ever brought.</summary>
    internal void GiveStars(Player player, ZhuXianPeiZhi stage, SettleDungeonReq facts, ChallengeResult result)
    {
        result.condIdsPassed.AddRange(DungeonStars.Passed(server.Content, stage, facts));
        result.star = (uint)result.condIdsPassed.Count;
        var progress = player.Role.Own<DungeonProgress>();
        progress.Stars[stage.id] = Math.Max(progress.Stars.GetValueOrDefault(stage.id), result.condIdsPassed.Count);
        TellStage(player, stage);
        server.Feature<ChapterBoxes>().TellReached(player, stage.chapterId);
    }

    /// <summary>Fights of quests belong to no chapter: nobody lists them.</summary>
    internal void TellStage(Player player, ZhuXianPeiZhi stage)
    {
        if (server.Content.Row<ZhuXianZhangJiePeiZhi>(stage.chapterId) is { } chapter)
        {
            player.Tell(new DungeonChangedNty
            {
                dungeonType = (DungeonType.ENUM)chapter.chapterType,
                chapterId = stage.chapterId,
                chapterTotalStar = player.Role.Own<DungeonProgress>().StarsIn(server.Content, stage.chapterId),
                dungeon = State(player, stage),
            });
        }
    }

    /// <summary>The client needs these in this order. Who has not been let in is on its way to its first town.</summary>
    private void Exit(Player player, ExitChallengeReq ask)
    {
        if (!player.Role.IsAway || server.Feature<Fights>().Of(player) != null)
        {
            player.Refuse<ExitChallengeRes>(Status.NOT_CHALLENGE_DUNGEON);
            return;
        }

        int left = runs.GetValueOrDefault(player)?.Stage.id ?? 0;
        if (runs.TryGetValue(player, out var run))
        {
            run.IsLeft = true;
        }

        player.Send(new RoleWillLeaveFieldNty());
        player.Send(new ExitChallengeRes());
        server.Feature<Towns>().Return(player, server.Content.Row<FuBenJiChuPeiZhi>(left)?.scene ?? 0);
    }

    private ResetChallengeTimesRes Reset(Player player, ResetChallengeTimesReq ask)
    {
        var stage = FindStory(ask.dungeonId);
        var tries = Tries(player, stage.id);
        tries.CheckUsedUp(stage.num, stage.num);
        tries.Buy(player, FurtherTries, server.Feature<Vip>().Times(player.Role, Vip.Resets), Status.DUNGEON_RESET_TIMES_LIMIT);
        TellStage(player, stage);
        return new ResetChallengeTimesRes { dungeonId = stage.id };
    }
}
