using System.Globalization;

namespace Practice;

/// <summary>
/// Wave after wave for experience: those that a role has stood through pay, and once more for money. Blessings that it buys on
/// the way last until the end.
/// </summary>
public sealed class ExperienceCopies(PracticeServer server) : IFeature
{
    private const string Kind = "experience copy";

    /// <summary>Its monsters have the role's level; each later wave has one more.</summary>
    private const int EvenWave = 4;

    /// <summary>Of those who are there, also when it is over: what it has brought can be had once more.</summary>
    private readonly Dictionary<Player, Run> runs = [];

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(News(player));
            for (int i = 0; i < player.Role.Own<Blessings>().Waiting; i++)
            {
                player.Send(new BuyExperienceCopyBuffRes());
            }
        };
        on.NewDay += (player, _) => player.Tell(News(player));
        on.Request<ChallengeExperienceCopyReq, ChallengeExperienceCopyRes>((player, _) => Challenge(player));
        on.Request<ExtendExperienceCopyTimeReq, ExtendExperienceCopyTimeRes>((player, _) => Extend(player));
        on.Request<BuyExperienceCopyBuffReq, BuyExperienceCopyBuffRes>(Bless);
        on.Request<GetExperienceCopyRewardReq, GetExperienceCopyRewardRes>((player, ask) =>
        {
            if (ask.doubleReward)
            {
                PayAgain(player);
            }
            return new GetExperienceCopyRewardRes();
        });
        on.Request<ExitExperienceCopyReq>((player, _) => server.Feature<Fights>().Leave(player, new ExitExperienceCopyRes()));
    }

    private FJingYanFuBenPeiZhi Setting(string key) => server.Content.Row<FJingYanFuBenPeiZhi>(key) ?? new FJingYanFuBenPeiZhi();

    private int Left(Player player) => Daily.Of(player, Kind).Left(Setting("times").num);

    private ExperienceCopyInfoNty News(Player player) => new() { restChallengeTimes = Left(player), extendTimes = Daily.Of(player, Kind).Bought };

    private ChallengeExperienceCopyRes Challenge(Player player)
    {
        if (player.Role.IsAway || Left(player) == 0)
        {
            throw new Refusal(Status.EXPERIENCE_COPY_CHALLENGE_LIMIT);
        }

        Daily.Of(player, Kind).Used++;
        var blessings = player.Role.Own<Blessings>();
        var plan = new FightPlan(Setting("dungeonId").num)
        {
            Kind = BattleFieldLogicType.BFLT.ExperienceCopy,
            System = SystemID.ExpInstance,
            Level = wave => Math.Max(1, player.Role.Level + wave - EvenWave),
            Comes = (_, fighter) =>
            {
                for (int i = 1; i <= blessings.Waiting && fighter.Role == player.Role; i++)
                {
                    fighter.Attributes.Add(server.Content.Row<Attrs>(server.Content.Row<FZengYibuffPeiZhi>(i)!.templateId), 1);
                }
            },
            WaveBeaten = (_, wave) =>
            {
                runs[player].Passed = wave;
                return true;
            },
            Ended = Settle,
            Left = (fight, _) =>
            {
                if (runs.Remove(player, out var run) && !fight.IsOver)
                {
                    Pay(player, run);
                }
            },
        };
        runs[player] = new Run(server.Feature<Fights>().Begin(plan, [player])) { Blessings = blessings.Waiting };
        blessings.Waiting = 0;
        player.Tell(News(player));
        return new ChallengeExperienceCopyRes();
    }

    private ExtendExperienceCopyTimeRes Extend(Player player)
    {
        var today = Daily.Of(player, Kind);
        var prices = Setting("price").date;
        today.CheckUsedUp(Setting("times").num);
        if (today.Bought >= Math.Min(prices.Count, server.Feature<Vip>().Times(player.Role, Vip.ExperienceCopies)))
        {
            throw new Refusal(Status.EXPERIENCE_COPY_EXTEND_TIMES_LIMIT);
        }

        player.Pay(Currency.Diamond, prices[today.Bought]);
        today.Bought++;
        player.Tell(News(player));
        return new ExtendExperienceCopyTimeRes();
    }

    /// <summary>For the fight that runs, or else for the next one.</summary>
    private BuyExperienceCopyBuffRes Bless(Player player, BuyExperienceCopyBuffReq ask)
    {
        var (run, waiting) = (runs.GetValueOrDefault(player), player.Role.Own<Blessings>());
        if (run is { Fight.IsOver: true } || ask.id != (run?.Blessings ?? waiting.Waiting) + 1 || server.Content.Row<FZengYibuffPeiZhi>(ask.id) is not { } blessing)
        {
            throw new Refusal(Status.EXPERIENCE_COPY_BUF_ID_ERROR);
        }

        player.Pay(blessing.coinType, blessing.price);
        if (run == null)
        {
            waiting.Waiting++;
        }
        else
        {
            run.Blessings++;
            run.Fight.Strengthen(run.Fight.Find(player.Role.Id)!, blessing.templateId);
        }
        return new BuyExperienceCopyBuffRes();
    }

    /// <summary>For the waves passed, also when the player gives up.</summary>
    private List<ItemBriefInfo> Pay(Player player, Run run)
    {
        var rules = server.Content.All<FJingYanFuBenBoCi>().Where(wave => wave.id <= run.Passed).Select(wave => wave.rewardId);
        run.Reward = [.. rules.SelectMany(rule => server.Drops.Roll(player.Role, rule)).GroupBy(drop => drop.Item).Select(drops => (drops.Key, drops.Sum(drop => drop.Count)))];
        return player.Give(run.Reward);
    }

    /// <summary>Whoever falls, or runs out of time, keeps what the waves before have brought.</summary>
    private void Settle(Fight fight, bool isWon)
    {
        foreach (var player in fight.Players)
        {
            if (!runs.TryGetValue(player, out var run))
            {
                continue;
            }
            var news = new ResultExperienceCopyNty
            {
                isWin = isWon,
                rewardBatch = run.Passed,
                item = { Pay(player, run).Select(drop => new DropItem { typeId = drop.cfgId, count = drop.count }) },
            };
            player.Tell(news);
        }
    }

    private void PayAgain(Player player)
    {
        if (runs.GetValueOrDefault(player) is not { Reward: [_, ..] reward } run || Setting("ExpCost").value.Split(';') is not [var item, var price])
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        player.Pay(int.Parse(item, CultureInfo.InvariantCulture), int.Parse(price, CultureInfo.InvariantCulture));
        run.Reward = [];
        player.Give(reward);
    }

    private sealed class Run(Fight fight)
    {
        public Fight Fight => fight;

        public int Blessings { get; set; }

        /// <summary>So many waves have been beaten.</summary>
        public int Passed { get; set; }

        /// <summary>Can be had once more.</summary>
        public List<(int Item, long Count)> Reward { get; set; } = [];
    }
}

/// <summary>Of a role, for its next fight for experience.</summary>
public sealed class Blessings
{
    public int Waiting { get; set; }
}
