using System.Globalization;
using System.Runtime.CompilerServices;

namespace Practice;

/// <summary>
/// The gate of the city has to stand for four minutes; what he has left is the grade. Logs, oil and arrows clear a third of the
/// field each, for all who defend it, and rest long.
/// </summary>
public sealed class CityDefences(PracticeServer server) : IFeature
{
    private const string Kind = "city";

    /// <summary>Seconds.</summary>
    private const double BetweenWaves = 18;

    private const int LevelsHarder = 3;

    /// <summary>Of its hit points that a strong one loses instead of falling.</summary>
    private const double WoundOfStrong = 0.35;

    /// <summary>A fight that everybody has left goes without an end.</summary>
    private readonly ConditionalWeakTable<Fight, Run> runs = [];

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Times(player));
        on.NewDay += (player, _) => player.Tell(Times(player));
        on.Request<EnterZerocityReq, EnterZerocityRes>(Enter);
        on.Request<LeaveZerocityReq>((player, _) => server.Feature<Fights>().Leave(player, new LeaveZerocityRes()));
        on.Request<DefendZerocityUseSkillReq, DefendZerocityUseSkillRes>(Throw);
    }

    private static DefendZerocityInfoNty Times(Player player) => new() { todayPlayerTimes = Daily.Of(player, Kind).Used };

    private int Setting(string key) => int.Parse(server.Content.Row<guardBasic>(key)?.value ?? "0", CultureInfo.InvariantCulture);

    private List<int> Settings(string key) =>
        [.. (server.Content.Row<guardBasic>(key)?.value ?? "").Split(';').Select(static part => int.Parse(part, CultureInfo.InvariantCulture))];

    private EnterZerocityRes Enter(Player player, EnterZerocityReq ask)
    {
        var row = server.Content.All<guardDungeon>().FirstOrDefault(row => row.id == ask.dungeonId) ?? throw new Refusal(Status.DUNGEON_NOT_EXIST);
        int level = server.Content.All<DuiWuMuBiao>().FirstOrDefault(target => target.FuBen.Contains(row.id))?.Lv ?? 0;
        server.Feature<Teams>().Assemble(player, DungeonType.ENUM.DefendZerocity, row.id, BarredBy, (players, people) => Begin(row, players, people), DescribeTired);
        return new EnterZerocityRes();

        TeamDetailReason.RSType? BarredBy(Role role) =>
            role.Level < level ? TeamDetailReason.RSType.LvLimit
            : server.Playing(role.Id) is { } member && Daily.Of(member, Kind).Left(Setting("enterTimes")) == 0 ? TeamDetailReason.RSType.TimesLimit
            : null;

        static object DescribeTired(Role role) => new EnterZerocityRes { roleName = role.Name };
    }

    private void Begin(guardDungeon row, List<Player> players, List<Role> people)
    {
        var run = new Run(row);
        int level = players.Max(static player => player.Role.Level) + (row.Difficulty - 1) * LevelsHarder;
        foreach (var player in players)
        {
            Daily.Of(player, Kind).Used++;
            player.Tell(Times(player));
        }
        var plan = new FightPlan(row.id)
        {
            Kind = BattleFieldLogicType.BFLT.DefendZerocity,
            System = SystemID.DefendZero,
            IsOpen = true,
            Level = _ => level,
            Comes = (_, fighter) => run.Gate = fighter.Monster?.id == row.guardMonsterId ? fighter : run.Gate,
            Died = (fight, fallen) =>
            {
                if (fallen == run.Gate)
                {
                    fight.End(false);
                }
            },
            WaveBegan = static (fight, _) => fight.After(BetweenWaves, fight.GoOn),
            WaveBeaten = static (_, _) => false,
            Ended = (fight, isWon) => Settle(fight, run, isWon),
            Returned = (_, player) =>
            {
                run.Used.RemoveWhere(use => use.Player == player); // his new client asks without a price
                foreach (var (skill, ready) in run.ReadyAt)
                {
                    player.Tell(new DefendZerocityUseSkillCdNty { skillCfgId = skill, nextUseCD = ready });
                }
            },
        };
        runs.Add(server.Feature<Fights>().Begin(plan, players, people), run);
    }

    private DefendZerocityUseSkillRes Throw(Player player, DefendZerocityUseSkillReq ask)
    {
        if (server.Feature<Fights>().Of(player) is not { IsOver: false } fight || !runs.TryGetValue(fight, out var run) || run.Gate is not { } gate)
        {
            throw new Refusal(Status.BATTLE_FIELD_NOT_FOUND);
        }
        int place = Settings("skillId").IndexOf(ask.skillCfgId);
        if (place < 0 || run.ReadyAt.GetValueOrDefault(ask.skillCfgId) > server.Time.Second)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }
        var foes = fight.Fighters.Where(static fighter => fighter is { Camp: Fight.MonsterCamp, IsDead: false }).ToList();
        if (foes.Count == 0)
        {
            throw new Refusal(Status.NOT_FOUND_TARGETS); // they may have fallen under the question about the price
        }
        if (run.Used.Contains((player, ask.skillCfgId)))
        {
            player.Pay(Currency.Diamond, Setting("skillCost"));
        }

        run.Used.Add((player, ask.skillCfgId));
        int ready = run.ReadyAt[ask.skillCfgId] = server.Time.Second + (server.Content.Row<Skill>(ask.skillCfgId)?.cd ?? 0) / 1000;
        foreach (var other in fight.Players)
        {
            other.Tell(new DefendZerocityUseSkillCdNty { skillCfgId = ask.skillCfgId, nextUseCD = ready });
        }
        var struck = (place switch
        {
            0 => foes.OrderBy(gate.DistanceTo),
            1 => foes.OrderBy(foe => foes.Sum(foe.DistanceTo)),
            _ => foes.OrderByDescending(gate.DistanceTo),
        }).Take((foes.Count + 2) / 3).ToList();
        fight.Do(() => struck.ForEach(foe => fight.Hurt(gate, foe, foe.IsBoss ? (long)(foe.HpLimit * WoundOfStrong) : foe.Hp)));
        return new DefendZerocityUseSkillRes();
    }

    private void Settle(Fight fight, Run run, bool isWon)
    {
        runs.Remove(fight);
        double left = run.Gate is { } gate ? Math.Max(0, gate.Hp) * 100.0 / gate.HpLimit : 0;
        var limits = Settings("lowerLimit");
        int grade = limits.FindIndex(limit => limit <= left) is >= 0 and var index ? index : limits.Count - 1;
        foreach (var player in fight.Players)
        {
            var news = new DefendZerocitySettleNty { isWin = isWon };
            if (isWon)
            {
                news.items.AddRange(server.Feature<Teams>().Pay(player, fight, isWon, server.Drops.Roll(player.Role, run.Row.rewardDrop[grade])));
                player.Did(DeedKind.StageWon, run.Row.id);
            }
            player.Tell(news);
        }
    }

    private sealed class Run(guardDungeon row)
    {
        public guardDungeon Row => row;

        public Fighter? Gate { get; set; }

        /// <summary>The second from which each skill can be used again.</summary>
        public Dictionary<int, int> ReadyAt { get; } = [];

        /// <summary>The first use is free for everybody.</summary>
        public HashSet<(Player Player, int Skill)> Used { get; } = [];
    }
}
