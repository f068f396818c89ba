namespace Practice;

/// <summary>
/// A fight that the server decides: who is in it, its time, and who has won. What happens in it is up to its parts, which find
/// each other through the fight; the mode that has planned it does the rest.
/// </summary>
public sealed partial class Fight
{
    public const int PlayerCamp = 1;
    public const int MonsterCamp = 3;

    /// <summary>Whoever hasn't loaded the place by then comes late.</summary>
    private static readonly TimeSpan LongestLoad = TimeSpan.FromSeconds(40);

    /// <summary>Clients ping every 7.5 s, and say more than that in a fight.</summary>
    private static readonly TimeSpan HeardWithin = TimeSpan.FromSeconds(10);

    internal static readonly TimeSpan Tick = TimeSpan.FromSeconds(0.2);

    // Fights that are won when their time is up.
    private const int Survive = 2;
    private const int Protect = 3;

    private readonly PracticeServer server;
    private readonly FuBenJiChuPeiZhi row;
    private readonly Dictionary<long, Fighter> fighters = [];
    private readonly List<Participant> participants = [];
    private readonly Waves waves;

    /// <summary>Of the dice: a client that reckons throws the same ones.</summary>
    private readonly long seed;
    private DateTime begun;
    private int lastKey;

    /// <summary>Whose client watches those whom nobody plays, and whether it can.</summary>
    private (Player?, bool) watch;

    internal Fight(PracticeServer server, FightPlan plan, bool isMixed)
    {
        (this.server, Plan, IsMixed) = (server, plan, isMixed);
        row = server.Content.Row<FuBenJiChuPeiZhi>(plan.Instance) ?? throw new InvalidDataException($"there is no instance {plan.Instance}");
        seed = server.Random.Next();
        News = new FightNews(this);
        Reports = new ClientReports(server, this);
        Effects = new Effects(server, this);
        Blows = new Blows(server, this, seed);
        Buffs = new Buffs(server, this);
        Minds = new Minds(server, this);
        waves = new Waves(server, this, row);
        server.LinkTime.After(LongestLoad, Begin);
    }

    public FightPlan Plan { get; }

    /// <summary>The one who plays reckons with the server: his client moves everybody, and reports each blow.</summary>
    public bool IsMixed { get; }

    public FightFacts Facts { get; } = new();

    /// <summary>Going through them makes no garbage, as it would behind an interface: minds do it all the time.</summary>
    public Dictionary<long, Fighter>.ValueCollection Fighters => fighters.Values;

    public IEnumerable<Player> Players => participants.Select(participant => participant.Player);

    /// <summary>Seconds since the beginning.</summary>
    public int Seconds => begun == default ? 0 : (int)(server.LinkTime.Now - begun).TotalSeconds;

    /// <summary>The wave that is on, counted from 1.</summary>
    public int Wave => waves.Current;

    public bool IsOver { get; private set; }

    /// <summary>The countdown is over, and nobody has won yet.</summary>
    internal bool IsRunning { get; private set; }

    /// <summary>The scene of the fight.</summary>
    internal int Scene => row.scene;

    internal FightNews News { get; }

    internal ClientReports Reports { get; }

    internal Effects Effects { get; }

    internal Blows Blows { get; }

    internal Buffs Buffs { get; }

    internal Minds Minds { get; }

    public Fighter? Find(long id) => fighters.GetValueOrDefault(id);

    /// <summary>The mode has its own reason. Later ones change nothing.</summary>
    public void End(bool isWon)
    {
        if (IsOver)
        {
            return;
        }

        (IsOver, IsRunning) = (true, false);
        if (begun == default)
        {
            begun = server.LinkTime.Now;
            TellBeginning(Players); // or they would wait at its gate for good, with the result behind it
        }
        fighters.Values.ToList().ForEach(fighter => EndForm(fighter));
        fighters.Values.Where(fighter => isWon && fighter is { Monster: not null, IsDead: false, Camp: not PlayerCamp }).ToList().ForEach(Slay);
        Plan.Ended(this, isWon);
        foreach (var player in Players)
        {
            ReportUse(player);
        }
    }

    /// <summary>Happens so much later, if the fight still goes on then.</summary>
    public void After(double seconds, Action action) => server.LinkTime.After(TimeSpan.FromSeconds(seconds), () =>
    {
        if (IsRunning)
        {
            Do(action);
        }
    });

    /// <summary>The next wave, where the mode has let it wait.</summary>
    public void GoOn() => waves.GoOn();

    /// <summary>A wound that nothing lessens.</summary>
    public void Hurt(Fighter by, Fighter target, long damage) => Blows.Hurt(by, target, 0, new DamageResult { ExactDamage = damage });

    /// <summary>Without a skill.</summary>
    public void Heal(Fighter healer, Fighter target, long benefit) => Blows.Heal(healer, target, 0, benefit, BattleAction_Treat.TreatSrcType.Treat);

    /// <summary>Attributes that stay until the end of the fight.</summary>
    /// <param name="template">the row of them</param>
    public void Strengthen(Fighter fighter, int template) => Do(() => Buffs.Grant(fighter, template, 1));

    /// <summary>A monster falls without a blow.</summary>
    public void Slay(Fighter monster)
    {
        monster.Hp = 0;
        News.TellAll(new BattleAction_MakeDead { soldierId = monster.Id });
        Bury(monster);
    }

    /// <summary>Whose win it is: a pet's is its owner's.</summary>
    public Fighter? SlayerOf(Fighter fallen) => fallen.SlainBy is { } striker ? PersonBehind(striker) : null;

    /// <summary>What a pet does, its owner has done.</summary>
    internal Fighter? PersonBehind(Fighter striker) => striker.Role == null ? Find(striker.Info.ownerId) : striker;

    /// <summary>Somebody changes sides, and his pets with him.</summary>
    public void ChangeCamp(Fighter fighter, int camp)
    {
        foreach (var changed in PetsOf(fighter.Id).Prepend(fighter))
        {
            changed.Info.battleInfo.camp = camp;
            News.TellAll(new BattleAction_ChangeCamp { soldierId = changed.Id, camp = camp });
        }
    }

    internal void Add(Player player)
    {
        var participant = new Participant(player);
        participants.Add(participant);
        AddRole(player.Role, player);
    }

    /// <summary>Its client goes to the place of the fight.</summary>
    internal void LetIn(Player player)
    {
        var self = fighters[player.Role.Id];
        if (self.IsDead)
        {
            LetLie(self); // another client can't know how long he has lain there
        }
        participants.Find(participant => participant.Player == player)?.HasLoaded = false; // another client may come
        var entered = new RoleEnteredFieldNty
        {
            type = IsMixed ? BattleFieldT.BFT.Mixed : BattleFieldT.BFT.BackEnd,
            logicType = Plan.Kind,
            dungeonId = row.id,
            cliDrvBattleRandSeed = seed,
        };
        entered.preloadMonsterId.AddRange(waves.Kinds);
        entered.preloadRoleTypeId.AddRange(fighters.Values.Where(fighter => fighter.Role != null).Select(fighter => fighter.Info.typeId).Distinct());
        entered.preloadPetId.AddRange(resting.Values.Select(pet => pet.Info.typeId).Distinct());
        entered.preloadRoleSkillId.AddRange(self.Info.battleInfo.skills.Select(skill => skill.skillId));
        player.TellAbroad(entered);
        player.TellAbroad(new SwitchMapRes
        {
            oldMapId = player.Role.Map,
            newMapId = row.scene,
            pos = self.Info.pos,
            vector = self.Info.vector,
            selfObj = self.Describe(),
            otherObjs = { fighters.Values.Concat(resting.Values).Where(fighter => fighter != self && !fighter.IsDead).Select(fighter => fighter.Describe()) },
        });
    }

    /// <summary>Those who are there see who comes late.</summary>
    internal void Announce(Role role)
    {
        var late = fighters[role.Id];
        var news = new MapObjEnterMapNty { mapId = row.scene, mapObjs = { late.Describe() } };
        news.mapObjs.AddRange(resting.Values.Where(pet => pet.Info.ownerId == role.Id).Select(pet => pet.Describe()));
        News.Show(news, late.Player);
    }

    /// <summary>A client has loaded the place. Who comes late finds the fight running.</summary>
    internal void Loaded(Player player)
    {
        participants.Find(participant => participant.Player == player)?.HasLoaded = true;
        player.Tell(new BattleLoadInfo { unloadRoleCount = participants.Count(participant => !participant.HasLoaded) });
        if (begun != default)
        {
            TellBeginning([player]);
            waves.Show(player);
            ShowForms(player);
            ShowLying(player);
            if (Find(player.Role.Id) is { } late)
            {
                Minds.AnnounceEntry(late);
            }
        }
        else
        {
            BeginWhenAllAreThere();
        }
    }

    /// <summary>The calendar has jumped.</summary>
    internal void SetClock(Player player)
    {
        if (begun != default && !IsOver && participants.Exists(participant => participant.Player == player && participant.HasLoaded))
        {
            TellTime(player);
        }
    }

    internal void Remove(Player player)
    {
        if (!Players.Contains(player))
        {
            return;
        }

        Plan.Left?.Invoke(this, player);
        if (!IsOver)
        {
            ReportUse(player); // as after a defeat
        }
        participants.RemoveAll(participant => participant.Player == player);
        Dismiss(player.Role);
        if (participants.Count == 0)
        {
            (IsOver, IsRunning) = (true, false);
        }
        else
        {
            BeginWhenAllAreThere(); // the others may have waited for him
            CheckDefeat();
        }
    }

    /// <summary>The others are told at once what has come of it.</summary>
    internal void Do(Action action)
    {
        action();
        News.Flush();
    }

    /// <summary>The client that watches somebody: its own player's, or the first that can. One that sleeps is better than none: it may wake up.</summary>
    internal Player? WatcherOf(Fighter fighter) => fighter.Player ?? FindWatcher()?.Player;

    private Participant? FindWatcher() => participants.Find(CanWatch) ?? participants.Find(static participant => participant.Player.Data?.Link != null);

    private bool CanWatch(Participant participant) =>
        participant is { HasLoaded: true, Player: { Data.Link: { } link, Role.Id: var id } }
        && server.LinkTime.Now - link.HeardAt < HeardWithin
        && fighters.ContainsKey(id);

    /// <summary>By which a client tells the end of what it watches.</summary>
    internal int NextKey() => ++lastKey;

    /// <summary>Null for the fallen, and when the fight is over.</summary>
    internal Fighter? FindActive(Player player) => IsRunning && Find(player.Role.Id) is { IsDead: false } fighter ? fighter : null;

    private void ReportUse(Player player)
    {
        if (Plan.System != 0)
        {
            player.Did(DeedKind.SystemUsed, Plan.System);
        }
    }

    private void BeginWhenAllAreThere()
    {
        if (participants.TrueForAll(static participant => participant.HasLoaded))
        {
            Begin();
        }
    }

    private void Begin()
    {
        if (begun != default || IsOver)
        {
            return;
        }

        var countdown = TimeSpan.FromMilliseconds(row.countdown);
        begun = server.LinkTime.Now + countdown;
        TellBeginning(Players);
        server.LinkTime.After(countdown, () =>
        {
            if (IsOver)
            {
                return; // they left before it began
            }
            IsRunning = true;
            waves.Begin(Plan.FirstWave);
            fighters.Values.ToList().ForEach(Minds.AnnounceEntry);
            News.Flush();
            Go();
        });
        if (row.time > 0 && Plan.TimeUp == null)
        {
            server.LinkTime.After(countdown + TimeSpan.FromSeconds(row.time), () => Do(() => End(row.completeTarget is Survive or Protect)));
        }
    }

    private void TellBeginning(IEnumerable<Player> players)
    {
        foreach (var player in players)
        {
            TellTime(player);
            player.Tell(new BattleNty { actions = { FightNews.Pack(new BattleAction_AllLoadDoneNty()) } });
        }
    }

    /// <summary>Clients follow the calendar, and the fight doesn't.</summary>
    private void TellTime(Player player)
    {
        int now = server.Time.Second;
        int begins = now + (int)Math.Ceiling((BeginningFor(player) - server.LinkTime.Now).TotalSeconds);
        int ends = Plan.TimeLeft?.Invoke(player) is { } left ? now + left : begins + row.time;
        player.Tell(new BattleTimeInfoNty { timeInfo = new BattleTimeInfo { serverTick = now, battleBeginTick = begins, battleEndTick = ends } });
    }

    /// <summary>Who has his own time and comes late loses none of it.</summary>
    private DateTime BeginningFor(Player player)
    {
        if (Plan.TimeUp is not { } timeUp || participants.Find(participant => participant.Player == player) is not { } turn)
        {
            return begun;
        }
        if (turn.Begun == default)
        {
            turn.Begun = server.LinkTime.Now > begun ? server.LinkTime.Now : begun;
            server.LinkTime.After(turn.Begun - server.LinkTime.Now + TimeSpan.FromSeconds(row.time), () =>
            {
                if (IsRunning && participants.Contains(turn))
                {
                    Do(() => timeUp(this, player));
                }
            });
        }
        return turn.Begun;
    }

    /// <summary>Everything that isn't an answer to somebody.</summary>
    private void Go()
    {
        if (!IsRunning)
        {
            return;
        }

        server.LinkTime.After(Tick, Go); // one bad thought doesn't end them all
        Do(() =>
        {
            waves.WatchGates();
            Buffs.Pass();
            EndForms();
            ChangeWatch();
            Minds.Think();
        });
    }

    /// <summary>What the last one has seen begin, nobody tells the end of.</summary>
    private void ChangeWatch()
    {
        var now = FindWatcher() is { } watcher ? (watcher.Player, CanWatch(watcher)) : default((Player?, bool));
        if (now != watch)
        {
            watch = now;
            Minds.BreakOff();
        }
    }

    private sealed class Participant(Player player)
    {
        public Player Player => player;

        public bool HasLoaded { get; set; }

        /// <summary>Where everybody has his own time.</summary>
        public DateTime Begun { get; set; }
    }
}
