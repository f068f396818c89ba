namespace Practice;

/// <summary>
/// A fight that the server decides. It lets the players in, sends the waves, reckons every blow and says who has won; the mode
/// that has planned it does the rest.
/// </summary>
public sealed partial class Fight
{
    public const int PlayerCamp = 1;
    public const int MonsterCamp = 3;

    /// <summary>Whoever hasn't loaded the place by then comes late.</summary>
    private static readonly TimeSpan LongestLoad = TimeSpan.FromSeconds(40);

    private static readonly TimeSpan Tick = TimeSpan.FromSeconds(0.2);

    // Fights that are won when their time is up.
    private const int Survive = 2;
    private const int Protect = 3;

    /// <summary>A critical hit without a rule of its own is a common one.</summary>
    private const int NoCritDamage = 1000;

    private readonly PracticeServer server;
    private readonly FuBenJiChuPeiZhi row;
    private readonly Dictionary<long, Fighter> fighters = [];
    private readonly List<Participant> participants = [];
    private readonly BattleConstants constants;

    /// <summary>A client that reckons throws the same dice.</summary>
    private readonly BattleCalculatorRandom dice;
    private readonly long seed;
    private DateTime begun;
    private bool isRunning;

    internal Fight(PracticeServer server, FightPlan plan, bool isMixed)
    {
        (this.server, Plan, IsMixed) = (server, plan, isMixed);
        row = server.Content.Row<FuBenJiChuPeiZhi>(plan.Instance) ?? throw new InvalidDataException($"there is no instance {plan.Instance}");
        seed = server.Random.Next();
        dice = new BattleCalculatorRandom((ulong)seed);
        constants = new BattleConstants(GetConstant(BattleConstants.CritDamageKey, NoCritDamage), GetConstant(BattleConstants.ParryReductionKey, 0));
        PlanWaves();
        server.LinkTime.After(LongestLoad, Begin);
    }

    public FightPlan Plan { get; }

    /// <summary>The one who plays reckons with the server: his client moves everybody, and reports each blow.</summary>
    public bool IsMixed { get; }

    public FightFacts Facts { get; } = new();

    public IEnumerable<Fighter> Fighters => fighters.Values;

    public IEnumerable<Player> Players => participants.Select(participant => participant.Player);

    /// <summary>Seconds since the beginning.</summary>
    public int Seconds => begun == default ? 0 : (int)(server.LinkTime.Now - begun).TotalSeconds;

    public bool IsOver { get; private set; }

    /// <summary>The scene of the fight.</summary>
    internal int Scene => row.scene;

    public Fighter? Find(long id) => fighters.GetValueOrDefault(id);

    /// <summary>The mode has its own reason. Later ones change nothing.</summary>
    public void End(bool isWon)
    {
        if (IsOver)
        {
            return;
        }

        (IsOver, isRunning) = (true, false);
        if (begun == default)
        {
            begun = server.LinkTime.Now;
            TellBeginning(Players); // or they would wait at its gate for good, with the result behind it
        }
        fighters.Values.ToList().ForEach(fighter => EndForm(fighter));
        fighters.Values.Where(fighter => isWon && fighter is { Monster: not null, IsDead: false, Camp: not PlayerCamp }).ToList().ForEach(Slay);
        Plan.Ended(this, isWon);
    }

    /// <summary>Happens so much later, if the fight still goes on then.</summary>
    public void After(double seconds, Action action) => server.LinkTime.After(TimeSpan.FromSeconds(seconds), () =>
    {
        if (isRunning)
        {
            Do(action);
        }
    });

    /// <summary>A monster falls without a blow.</summary>
    public void Slay(Fighter monster)
    {
        monster.Hp = 0;
        TellAll(new BattleAction_MakeDead { soldierId = monster.Id });
        Bury(monster);
    }

    /// <summary>Whose win it is: a pet's is its owner's.</summary>
    public Fighter? SlayerOf(Fighter fallen) => fallen.SlainBy is { } striker ? PersonBehind(striker) : null;

    /// <summary>What a pet does, its owner has done.</summary>
    private Fighter? PersonBehind(Fighter striker) => striker.Role == null ? Find(striker.Info.ownerId) : striker;

    /// <summary>Somebody changes sides, and his pets with him.</summary>
    public void ChangeCamp(Fighter fighter, int camp)
    {
        foreach (var changed in PetsOf(fighter.Id).Prepend(fighter))
        {
            changed.Info.battleInfo.camp = camp;
            TellAll(new BattleAction_ChangeCamp { soldierId = changed.Id, camp = camp });
        }
    }

    /// <summary>Somebody whom nobody plays comes into the running fight.</summary>
    public Fighter Bring(Role role)
    {
        AddRole(role, null);
        Announce(role);
        AnnounceEntry(fighters[role.Id]);
        return fighters[role.Id];
    }

    /// <summary>A role goes, and his pets with him. His own client still has a result to show.</summary>
    public void Dismiss(Role role)
    {
        if (!fighters.Remove(role.Id))
        {
            return;
        }

        var gone = new MapObjLeaveMapNty { mapId = row.scene, objIds = { role.Id } };
        foreach (var pet in PetsOf(role.Id))
        {
            fighters.Remove(pet.Id);
            resting.Remove(pet.Id);
            gone.objIds.Add(pet.Id);
        }
        Show(gone, server.Playing(role.Id));
    }

    internal void Add(Player player)
    {
        var participant = new Participant(player);
        participants.Add(participant);
        AddRole(player.Role, player);
    }

    /// <summary>Somebody whom nobody plays fights along.</summary>
    internal void AddAlly(Role role) => AddRole(role, null);

    /// <summary>Its client goes to the place of the fight.</summary>
    internal void LetIn(Player player)
    {
        var self = fighters[player.Role.Id];
        participants.Find(participant => participant.Player == player)?.HasLoaded = false; // another client may come
        var entered = new RoleEnteredFieldNty
        {
            type = IsMixed ? BattleFieldT.BFT.Mixed : BattleFieldT.BFT.BackEnd,
            logicType = Plan.Kind,
            dungeonId = row.id,
            cliDrvBattleRandSeed = seed,
        };
        entered.preloadMonsterId.AddRange(Kinds);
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
        Show(news, late.Player);
    }

    /// <summary>A client has loaded the place. Who comes late finds the fight running.</summary>
    internal void Loaded(Player player)
    {
        participants.Find(participant => participant.Player == player)?.HasLoaded = true;
        player.Tell(new BattleLoadInfo { unloadRoleCount = participants.Count(participant => !participant.HasLoaded) });
        if (begun != default)
        {
            TellBeginning([player]);
            ShowForms(player);
            ShowLying(player);
            if (Find(player.Role.Id) is { } late)
            {
                AnnounceEntry(late);
            }
        }
        else
        {
            BeginWhenAllAreThere();
        }
    }

    internal void Remove(Player player)
    {
        if (!Players.Contains(player))
        {
            return;
        }

        Plan.Left?.Invoke(this, player);
        participants.RemoveAll(participant => participant.Player == player);
        Dismiss(player.Role);
        if (participants.Count == 0)
        {
            (IsOver, isRunning) = (true, false);
        }
        else
        {
            BeginWhenAllAreThere(); // the others may have waited for him
            CheckDefeat();
        }
    }

    private void AddRole(Role role, Player? player)
    {
        var battle = server.Growth.Fighter(role, Plan.Formation);
        battle.camp = Plan.Camp(role);
        battle.clientDrive = IsMixed && player == null;
        battle.battleBaseAttr.ActPoint = Math.Min(row.actionPoint + battle.battleBaseAttr.ActPoint, battle.battleBaseAttr.ActPointLmt);
        battle.skills.AddRange(row.beginSkill.Except(battle.skills.ConvertAll(known => known.skillId)).Select(skill => new BattleSkillInfo { skillId = skill }));
        var info = server.Records.OnMap(role);
        (info.cityInfo, info.otherInfo, info.battleInfo) = (null, null, battle);
        info.decorations.mapParams.Clear(); // nobody rides into a fight
        info.objType = MapObjectType.ENUM.Soldier;
        bool isOpposed = battle.camp != PlayerCamp;
        var (x, y) = server.Content.Point(row.scene, isOpposed ? Plan.FarPoint : row.pointId);
        int place = fighters.Values.Count(other => other.Camp == battle.camp);
        info.pos = new Pos { x = x + place % RolesInRow * PlaceForRole, y = y + place / RolesInRow * (isOpposed ? PlaceForRole : -PlaceForRole) };
        info.vector = new Package.Vector2 { y = isOpposed ? -1 : 1 };
        var attributes = server.Growth.Of(role);
        var fighter = new Fighter(info, attributes) { Role = role, Player = player, IsBoss = false };
        Enter(fighter);
        AddPets(fighter);
    }

    /// <summary>Centimetres between those who come in together.</summary>
    private const float PlaceForRole = 130;

    private const int RolesInRow = 10;

    private void Enter(Fighter fighter)
    {
        var attributes = fighter.Attributes;
        attributes[AttrType.RealHpLmt] = attributes.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend);
        attributes[AttrType.Hp] = attributes[AttrType.RealHpLmt];
        attributes[AttrType.Vp] = attributes.Amended(AttrType.VpLmt, AttrType.VpLmtMulAmend);
        attributes[AttrType.ActPoint] = fighter.Info.battleInfo.battleBaseAttr.ActPoint;
        attributes[AttrType.ActPointLmt] = fighter.Info.battleInfo.battleBaseAttr.ActPointLmt;
        fighter.CameAt = server.LinkTime.Now;
        fighter.Learn(server.Content);
        fighters[fighter.Id] = fighter;
        Plan.Comes?.Invoke(this, fighter);
        fighter.ShowStrength();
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
            isRunning = true;
            BeginWave(Plan.FirstWave);
            fighters.Values.ToList().ForEach(AnnounceEntry);
            Flush();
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
            var begins = server.Time.Second + (int)Math.Ceiling((BeginningFor(player) - server.LinkTime.Now).TotalSeconds);
            player.Tell(new BattleTimeInfoNty { timeInfo = new BattleTimeInfo { serverTick = server.Time.Second, battleBeginTick = begins, battleEndTick = begins + row.time } });
            player.Tell(new BattleNty { actions = { Pack(new BattleAction_AllLoadDoneNty()) } });
        }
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
                if (isRunning && participants.Contains(turn))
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
        if (!isRunning)
        {
            return;
        }

        server.LinkTime.After(Tick, Go); // one bad thought doesn't end them all
        Do(() =>
        {
            WatchGates();
            EndBuffs();
            EndForms();
            Think();
        });
    }

    /// <summary>The others are told at once what has come of it.</summary>
    internal void Do(Action action)
    {
        action();
        Flush();
    }

    private int GetConstant(string key, int neutral) => server.Content.Row<BattleConstParams>(key)?.value ?? neutral;

    private sealed class Participant(Player player)
    {
        public Player Player => player;

        public bool HasLoaded { get; set; }

        /// <summary>Where everybody has his own time.</summary>
        public DateTime Begun { get; set; }
    }
}
