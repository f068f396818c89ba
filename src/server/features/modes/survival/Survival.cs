namespace Practice;

/// <summary>
/// Batch after batch, and wounds stay. Each stage ends with a boss, who pays; there one goes home or on. Who falls begins the
/// stage anew, and every day begins with the first.
/// </summary>
public sealed class Survival(PracticeServer server) : IFeature
{
    private const string Kind = "survival";
    private const int Instance = 10601;
    private const int FurtherTries = 8; // kind of privilege
    private const int PlacesOnPage = 20;
    private const int PerBatch = 10000; // points, of which seconds are taken

    private Board board = null!;

    public void Register(Answers on)
    {
        board = new Board(server, Kind) { Usual = static (role, _) => Score(5 * Math.Clamp(role.Level / 5, 1, 10), 240 + (int)(role.Id % 97)) };
        on.NewDay += (player, _) =>
        {
            player.Role.Own<SurvivalProgress>().Cleared = 0;
            player.Tell(News(player));
        };
        on.Entered += player => player.Send(News(player));
        on.Request<ChallengeSecretAreaReq, ChallengeSecretAreaRes>((player, _) => Challenge(player));
        on.Request<ContinueSecretAreaChallengeReq, ContinueSecretAreaChallengeRes>((player, ask) =>
        {
            GoOn(player, ask.isContinue);
            return new ContinueSecretAreaChallengeRes();
        });
        on.Request<ExitSecretAreaChallengeReq>((player, _) =>
        {
            server.Feature<Fights>().Leave(player, new ExitSecretAreaChallengeRes());
            player.Tell(News(player));
        });
        on.Request<SecretAreaRankListReq, SecretAreaRankListRes>((_, ask) => Rank(ask.page));
        on.Request<PurchaseSecretAreaTimesReq, PurchaseSecretAreaTimesRes>((player, _) => Buy(player));
    }

    private int Setting(string key) => server.Content.Row<ShengCunMiJingPeiZhi>(key)?.value ?? 0;

    private TiaoZhanBoCi Batch(int number) => server.Content.Row<TiaoZhanBoCi>(number)!;

    /// <summary>An entry would be good for nothing until tomorrow.</summary>
    private bool HasBeatenAll(Player player) => server.Content.Row<TiaoZhanBoCi>(player.Role.Own<SurvivalProgress>().Cleared + 1) == null;

    private SecretAreaLoginPush News(Player player)
    {
        var (today, progress) = (Daily.Of(player, Kind), player.Role.Own<SurvivalProgress>());
        return new SecretAreaLoginPush
        {
            challengeTime = today.Left(Setting("times")),
            challengeTimeBuyNum = today.Bought,
            currClearBatch = progress.Cleared,
            historyMaxClearBatch = (int)(board.ScoreOf(player.Role) / PerBatch),
        };
    }

    private ChallengeSecretAreaRes Challenge(Player player)
    {
        int first = player.Role.Own<SurvivalProgress>().Cleared + 1;
        var today = Daily.Of(player, Kind);
        if (player.Role.IsAway || today.Left(Setting("times")) == 0 || HasBeatenAll(player))
        {
            throw new Refusal(Status.LESS_CHALLENGE_TIMES);
        }

        today.Used++;
        server.Feature<Fights>().BeginSoon(Plan(player, new Run(first, server.Time.Day)), player);
        return new ChallengeSecretAreaRes { copyId = Instance };
    }

    private FightPlan Plan(Player player, Run run) => new(Instance)
    {
        Kind = BattleFieldLogicType.BFLT.Survival,
        System = SystemID.SurvivalChallenge,
        FirstWave = run.First,
        Level = batch => player.Role.Level + Batch(batch).stage - 1,
        WaveBegan = (_, batch) => player.Tell(new ChallengeBatchInfoNty { stage = Batch(batch).stage, batch = batch }),
        WaveBeaten = (fight, batch) => Clear(player, run, fight, batch),
        Ended = (fight, _) => Settle(player, run, fight),
    };

    /// <returns>whether the next batch comes at once</returns>
    private bool Clear(Player player, Run run, Fight fight, int batch)
    {
        var row = Batch(batch);
        bool isStageOver = row.bossId > 0;
        player.Tell(new ClearMonsterBatchNty { isBossBatch = isStageOver && batch < server.Content.All<TiaoZhanBoCi>().Count });
        if (!isStageOver)
        {
            return true;
        }

        run.Rewards.AddRange(player.GiveDrop(row.rewardId));
        run.Rewards.AddRange(player.GiveDrop(row.rewardId2));
        run.Cleared = batch;
        if (run.Day == server.Time.Day) // a new day has begun with the first stage
        {
            player.Role.Own<SurvivalProgress>().Cleared = batch;
        }
        board.Raise(player.Role, Score(batch, fight.Seconds));
        return batch == server.Content.All<TiaoZhanBoCi>().Count;
    }

    private void GoOn(Player player, bool isContinued)
    {
        if (server.Feature<Fights>().Of(player) is not { Plan.Instance: Instance } fight)
        {
            throw new Refusal(Status.NOT_CHALLENGE_SECRET_AREA);
        }

        if (isContinued)
        {
            fight.GoOn();
        }
        else
        {
            fight.End(true);
        }
    }

    /// <summary>Without a reward the client takes the stage for lost.</summary>
    private void Settle(Player player, Run run, Fight fight)
    {
        var news = new SecretAreaChallengeResultNty
        {
            startBatch = run.First,
            startStage = Batch(run.First).stage,
            endBatch = fight.Wave,
            endStage = run.Cleared == 0 ? 1 : Batch(run.Cleared).stage,
        };
        news.copyRewards.AddRange(run.Rewards.GroupBy(reward => reward.cfgId).Select(same => new ItemBriefInfo { cfgId = same.Key, count = same.Sum(each => each.count) }));
        player.Tell(news);
    }

    private SecretAreaRankListRes Rank(int page)
    {
        int passed = PlacesOnPage * (Math.Max(1, page) - 1);
        var answer = new SecretAreaRankListRes();
        answer.rankInfos.AddRange(board.First(passed + PlacesOnPage).Skip(passed).Select((role, index) => new SecretAreaRankInfo
        {
            rank = passed + index + 1,
            roleId = role.Id,
            name = role.Name,
            lv = role.Level,
            fighting = Keenness.PowerOf(server, role),
            maxClearBatch = (int)(board.ScoreOf(role) / PerBatch),
            clearCostTime = (int)(PerBatch - (board.ScoreOf(role) % PerBatch)),
        }));
        return answer;
    }

    /// <summary>The further, the better, and of those who came equally far the faster one.</summary>
    private static long Score(int batch, int seconds) => (batch * PerBatch) + PerBatch - Math.Clamp(seconds, 1, PerBatch);

    private PurchaseSecretAreaTimesRes Buy(Player player)
    {
        var today = Daily.Of(player, Kind);
        var price = server.Content.Row<ShengCunMiJingCiShuGouMai>(today.Bought + 1);
        if (price == null || HasBeatenAll(player) || today.Bought >= server.Feature<Vip>().Times(player.Role, FurtherTries))
        {
            throw new Refusal(Status.LESS_CHALLENGE_TIMES);
        }

        today.CheckUsedUp(Setting("times"));
        player.Pay(Currency.Diamond, price.needDiamond);
        today.Bought++;
        player.Tell(News(player));
        return new PurchaseSecretAreaTimesRes();
    }

    private sealed class Run(int first, int day)
    {
        public int Day => day;

        /// <summary>The batch that it began with.</summary>
        public int First => first;

        /// <summary>The last boss so far, as a batch.</summary>
        public int Cleared { get; set; } = first - 1;

        public List<ItemBriefInfo> Rewards { get; } = [];
    }
}

public sealed class SurvivalProgress
{
    /// <summary>The last boss of today, as a batch.</summary>
    public int Cleared { get; set; }
}
