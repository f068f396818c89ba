using static Package.DefendFightMode.DFMD;
using Reason = Package.DefendFightBtlResultNty.Reason.RS;

namespace Practice;

/// <summary>
/// The lamp, the cart and the drums: each so many times a day. Now and then a strong one drops in whom nobody has asked; the
/// longer he hasn't been there, the likelier he comes.
/// </summary>
public sealed class Defences(PracticeServer server) : IFeature
{
    private const int Guest = 33003;

    /// <summary>Seconds after which he comes, and where.</summary>
    private const double GuestTime = 25;
    private const int GuestPoint = 11;

    /// <summary>For each of these shares that is left of a ward there is a reward; and what the guest leaves.</summary>
    private static readonly double[] Kept = [0.4, 0.65, 0.9];
    private const int KeptReward = 22610;
    private const int GuestReward = 22611;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new DefendFightInitNty
            {
                bossRandomRate = player.Role.Own<GuestChance>().Rate,
                modeInfo = { Kinds.Select(kind => Describe(player, kind)) },
            });
        };
        on.NewDay += (player, _) => TellEntries(player);
        on.Request<DefendFightReq, DefendFightRes>(Challenge);
        on.Request<DefendFightBuyChallengeReq, DefendFightBuyChallengeRes>(Buy);
        on.Request<DefendFightExitBtlReq>((player, _) => server.Feature<Fights>().Leave(player, new DefendFightExitBtlRes()));
    }

    private List<Kind> Kinds => field ??=
    [
        new(Hold, SystemID.SpecialOfGuard, 8, Read<FShouHuShuiJingFuBenPeiZhi>(static row => row.num, static row => row.date), (player, instance) => new LampDefence(server, player, instance)),
        new(Protect, SystemID.SpecialInstance, 7, Read<FHuSongKuangCheFuBenPeiZhi>(static row => row.num, static row => row.date), (player, instance) => new CartDefence(server, player, instance)),
        new(Save, SystemID.SpecialOfAttack, 6, Read<FXueCaiDianFengFuBenPeiZhi>(static row => row.num, static row => row.date), (player, instance) => new DrumAttack(server, player, instance)),
    ];

    private Settings Read<T>(Func<T, int> number, Func<T, List<int>> list) where T : class =>
        new(number(server.Content.Row<T>("dungeonId")!), number(server.Content.Row<T>("times")!), list(server.Content.Row<T>("price")!));

    private static Daily Today(Player player, Kind kind) => Daily.Of(player, $"defence {kind.Mode}");

    private DefendFightModeInfo Describe(Player player, Kind kind)
    {
        var today = Today(player, kind);
        return new DefendFightModeInfo
        {
            mode = kind.Mode,
            dungeonIds = { kind.Settings.Instance },
            todayChallengeTimes = today.Used,
            todayBuyTimes = today.Bought,
            todayCanChallengeTimes = today.Left(kind.Settings.Times),
            todayCanBuyTimes = Math.Min(kind.Settings.Prices.Count, server.Feature<Vip>().Times(player.Role, kind.Privilege)),
        };
    }

    /// <summary>The day has begun, or privileges have changed.</summary>
    internal void TellEntries(Player player) => Kinds.ForEach(kind => Tell(player, kind));

    private void Tell(Player player, Kind kind) => player.Tell(new DefendFightModeInfoNty { modeInfo = Describe(player, kind) });

    private DefendFightRes Challenge(Player player, DefendFightReq ask)
    {
        if (Kinds.Find(kind => kind.Settings.Instance == ask.dungeonId) is not { } kind || player.Role.IsAway)
        {
            throw new Refusal(Status.DUNGEON_NOT_EXIST);
        }
        if (Today(player, kind).Left(kind.Settings.Times) == 0)
        {
            throw new Refusal(Status.DEF_HAS_NO_CHALLENGE_TIMES);
        }

        Today(player, kind).Used++;
        var run = new Run(kind.Make(player, ask.dungeonId));
        var plan = run.Defence.Plan((fight, isWon) => Settle(player, run, fight, isWon)) with
        {
            System = kind.System,
            Left = (fight, _) =>
            {
                if (!fight.IsOver)
                {
                    Pay(player, run.Defence);
                    PayForGuest(player, run);
                }
            },
        };
        if (player.Role.Own<GuestChance>().Draw(server.Random))
        {
            plan = plan with
            {
                WaveBegan = plan.WaveBegan + ((fight, wave) =>
                {
                    if (wave == 1)
                    {
                        fight.After(GuestTime, () => LetIn(player, run, fight));
                    }
                }),
                Died = plan.Died + ((_, fallen) => run.IsGuestBeaten |= fallen == run.Guest),
            };
        }
        server.Feature<Fights>().Begin(plan, [player]);
        Tell(player, kind);
        return new DefendFightRes();
    }

    private void LetIn(Player player, Run run, Fight fight)
    {
        run.Guest = fight.Summon(Guest, player.Role.Level, Fight.MonsterCamp, server.Content.Point(fight.Scene, GuestPoint));
        player.Tell(new DefendFightStepNty { step = DefendFightStep.DFS.BossRandomEnter });
    }

    private void Settle(Player player, Run run, Fight fight, bool isWon)
    {
        var defence = run.Defence;
        var news = new DefendFightBtlResultNty
        {
            result = new ChallengeResult { winnerId = isWon ? player.Role.Id : 0, killTargetUsedTime = fight.Seconds },
            loseReason = isWon ? Reason.Win : defence.Failure,
            maxWave = defence.Passed,
            bossRandomRate = player.Role.Own<GuestChance>().Rate,
        };
        news.result.settleInfos.AddRange(fight.Facts.Fighters);
        news.normalDropItems.AddRange(Pay(player, defence));
        if (isWon)
        {
            news.extendDropItems.AddRange(player.Give(Kept.Where(share => defence.Left >= share).SelectMany(_ => server.Drops.Roll(player.Role, KeptReward))));
        }
        news.extendDropItems.AddRange(PayForGuest(player, run));
        player.Tell(news);
    }

    /// <summary>For what was reached, also when the player gives up.</summary>
    private List<ItemBriefInfo> Pay(Player player, Defence defence) =>
        player.Give(defence.Rewards.Take(defence.Passed).SelectMany(rule => server.Drops.Roll(player.Role, rule)));

    private static List<ItemBriefInfo> PayForGuest(Player player, Run run) => run.IsGuestBeaten ? player.GiveDrop(GuestReward) : [];

    private DefendFightBuyChallengeRes Buy(Player player, DefendFightBuyChallengeReq ask)
    {
        var kind = Kinds.Find(kind => kind.Mode == ask.mode) ?? throw new Refusal(Status.DUNGEON_NOT_EXIST);
        var today = Today(player, kind);
        today.CheckUsedUp(kind.Settings.Times);
        if (today.Bought >= Describe(player, kind).todayCanBuyTimes)
        {
            throw new Refusal(Status.DEF_HAS_NO_CHALLENGE_TIMES);
        }

        player.Pay(Currency.Diamond, kind.Settings.Prices[today.Bought]);
        today.Bought++;
        Tell(player, kind);
        return new DefendFightBuyChallengeRes();
    }

    /// <param name="System">that the daily tasks count</param>
    /// <param name="Privilege">that sells further entries</param>
    private sealed record Kind(DefendFightMode.DFMD Mode, int System, int Privilege, Settings Settings, Func<Player, int, Defence> Make);

    /// <param name="Times">free entries a day</param>
    /// <param name="Prices">of the further ones, in diamonds</param>
    private sealed record Settings(int Instance, int Times, List<int> Prices);

    private sealed class Run(Defence defence)
    {
        public Defence Defence => defence;

        public Fighter? Guest { get; set; }

        public bool IsGuestBeaten { get; set; }
    }
}

/// <summary>How likely the guest is in a role's next fight.</summary>
public sealed class GuestChance
{
    private const int AfterEachFight = 15;

    /// <summary>Per cent.</summary>
    public int Rate { get; set; } = AfterEachFight;

    public bool Draw(Random dice)
    {
        bool comes = dice.Next(100) < Rate;
        Rate = comes ? AfterEachFight : Math.Min(100, Rate + AfterEachFight);
        return comes;
    }
}
