using System.Collections.Concurrent;

namespace Practice;

/// <summary>
/// A small game server on this machine: the peer of the tests and of a player who names no other.
/// It runs by itself, or moves only in `Step`; everything in the world happens one after the other.
/// </summary>
public sealed class PracticeServer : IDisposable
{
    private const int MostWaiting = Conversation.MostUnconfirmed; // a client may acknowledge them all at once
    private const int Marquee = 1;
    private const int UnsavedText = 621314;
    private static readonly TimeSpan Rounds = TimeSpan.FromSeconds(30);
    private static readonly TimeSpan GoneWithin = TimeSpan.FromSeconds(5);

    /// <summary>A short break isn't noticed by others.</summary>
    private static readonly TimeSpan MissedWithin = TimeSpan.FromSeconds(15);
    private static readonly TimeSpan HeardLately = TimeSpan.FromSeconds(30);
    private static readonly TimeSpan LongestDrift = TimeSpan.FromMinutes(1);

    private readonly ServerOptions options;
    private readonly ConcurrentQueue<(Link Link, Frame? Frame)> arrivals = new();
    private readonly AutoResetEvent somethingToDo = new(false);
    private readonly Lock worldLock = new();
    private readonly List<IFeature> features = [];
    private readonly List<Player> players = [];
    private readonly Reception reception;
    private readonly WorldFile? worldFile;

    /// <summary>What the calendar is ahead of the machine's clock.</summary>
    private TimeSpan ahead;
    private Thread? thread;
    private volatile bool stopping;

    public PracticeServer(ServerOptions? options = null)
    {
        this.options = options ??= new ServerOptions();
        bool isStepped = options.SteppedFrom != null;
        var zone = options.Zone ?? (isStepped ? TimeZoneInfo.Utc : TimeZoneInfo.Local);
        Time = new Timeline(options.SteppedFrom ?? options.Date ?? DateTime.UtcNow, isStepped, zone);
        LinkTime = new Timeline(Time.Now, isStepped, zone);
        ahead = Time.Now - DateTime.UtcNow;
        Random = isStepped ? new Random(1) : new Random();
        if (options.WorldFile != null && !Content.IsThere)
        {
            throw new InvalidDataException("The folder \"content\" is missing. Without it stored roles would lose what it describes.");
        }
        worldFile = options.WorldFile == null ? null : new WorldFile(options.WorldFile, Log);
        World = worldFile?.Read() ?? new World();
        World.Open(Time.Second);
        Login = new Port(this, PortKind.Login, options.LoginPort);
        Data = new Port(this, PortKind.Data, options.DataPort);
        Chat = new Port(this, PortKind.Chat, options.ChatPort);
        Cross = new Port(this, PortKind.Cross, options.CrossPort);
        Web = new WebSite(this, options.WebPort, options.WebFolder);
        Answers = new Answers(this);
        Growth = new Growth(this);
        Things = new Things(this);
        Drops = new Drops(this);
        Smith = new Smith(this);
        Records = new RoleRecords(this);
        reception = new Reception(Answers, Log);
        foreach (var type in typeof(IFeature).Assembly.GetTypes().Where(t => t.IsClass && t.IsAssignableTo(typeof(IFeature))))
        {
            features.Add((IFeature)Activator.CreateInstance(type, type.GetConstructors()[0].GetParameters().Length == 0 ? [] : [this])!);
        }

        features.ForEach(feature => feature.Register(Answers));
    }

    public Journal Log { get; } = new();

    /// <summary>The world's clock and calendar, which `Skip` moves on.</summary>
    public Timeline Time { get; }

    /// <summary>What watches the links: it never jumps.</summary>
    internal Timeline LinkTime { get; }

    /// <summary>What is left to chance; the same in every run of a stepped server.</summary>
    public Random Random { get; }
    public World World { get; }
    public GameContent Content { get; } = new();
    public Answers Answers { get; }
    public Growth Growth { get; }
    public Things Things { get; }
    public Drops Drops { get; }
    public Smith Smith { get; }
    public RoleRecords Records { get; }

    /// <summary>Much time passes at once: clients hear of each thing that falls due long after its moment.</summary>
    internal bool IsJumping { get; private set; }
    internal bool BeginsWithFight => options.BeginsWithFight;
    public Port Login { get; }
    public Port Data { get; }
    public Port Chat { get; }
    public Port Cross { get; }
    public WebSite Web { get; }

    /// <summary>Those with a role in the game, also while their client is away.</summary>
    public IReadOnlyList<Player> Players => players;

    public void TellAll(object news)
    {
        foreach (var player in players)
        {
            player.Tell(news);
        }
    }

    public IEnumerable<Player> PlayersAt(Place place) => players.Where(player => player.Role.Place == place);

    /// <summary>Who is in the game: those who are played, and the practice people.</summary>
    public IEnumerable<Role> Present => players.Select(player => player.Role).Concat(World.Roles.Where(role => !role.IsPlayed));

    /// <summary>Whose link has only just broken will soon be back for what he missed. Whoever is missed counts as gone, though his place is kept.</summary>
    public bool IsReachable(Role role) =>
        !role.IsPlayed || (Playing(role.Id) is { } player && (player.Data?.Link != null || LinkTime.Now - player.LostAt < MissedWithin));

    /// <summary>A client was heard lately. Without one nobody needs to be kept company.</summary>
    internal bool HasListeners => players.Exists(player => player.Data?.Link is { } link && LinkTime.Now - link.HeardAt < HeardLately);

    /// <summary>The role has come to where this feature opens.</summary>
    public bool IsOpen(Role role, int system) =>
        Content.Row<GameData.SystemOpen>(system) is not { } row || (role.Level >= row.level && (row.taskId < 1 || Quests.HasPassed(role, row.taskId)));

    internal bool IsDeveloper(Player player) => options.Developers.Contains("*") || options.Developers.Contains(player.Account);

    public Player? Playing(long roleId) => players.Find(player => player.Role.Id == roleId);

    /// <summary>A feature itself, where a test wants to change how it answers.</summary>
    public T Feature<T>() where T : IFeature => features.OfType<T>().Single();

    public void Start()
    {
        foreach (var port in Ports)
        {
            port.Open();
        }

        Web.Start();
        LinkTime.After(Rounds, GoAround);
        Time.After(Time.UntilMidnight, BeginDay);
        Answers.EndDay();
        Feature<People>().Wake(options.People);
        if (options.SteppedFrom != null)
        {
            return;
        }

        thread = new Thread(RunByItself) { IsBackground = true, Name = "practice server" };
        thread.Start();
    }

    /// <summary>Handles what has arrived, then lets the time pass. Only for a stepped server.</summary>
    public void Step(double seconds = 0) => Do(() =>
    {
        var span = TimeSpan.FromSeconds(seconds);
        HandleArrivals();
        LinkTime.Pass(span);
        Time.Pass(span);
    });

    /// <summary>Moves the calendar on while people play: what falls due meanwhile happens, and the clients set their clocks.</summary>
    public void Skip(TimeSpan span) => Do(() =>
    {
        ahead += span;
        Jump(span);
    });

    /// <summary>What a machine's sleep leaves behind: its clock has gone on, and no stopwatch.</summary>
    public void Sleep(TimeSpan span) => Do(() => ahead += span);

    /// <summary>Touches the world from outside while the server runs by itself.</summary>
    public void Do(Action action)
    {
        lock (worldLock)
        {
            action();
            TellPlayers();
        }

        somethingToDo.Set();
    }

    /// <summary>Ends a player's game and tells the client why.</summary>
    public void Dismiss(Player player, AbnormalDisconnectNty.AbnormalType reason)
    {
        var link = player.Data?.Link;
        Leave(player);
        SendAway(link, reason);
    }

    public void Dispose()
    {
        stopping = true;
        somethingToDo.Set();
        thread?.Join();
        foreach (var port in Ports)
        {
            port.Dispose();
        }

        Web.Dispose();
        lock (worldLock)
        {
            foreach (var player in players.ToArray())
            {
                Leave(player);
            }

            worldFile?.Write(World);
        }
        worldFile?.Dispose();
    }

    internal void Enter(Player player, Role role)
    {
        (player.Role, player.IsPlayedOn) = (role, false);
        players.Add(player);
        player.Data!.StartCounting();
        WatchSilence(player);
    }

    internal void Leave(Player player)
    {
        if (!players.Remove(player))
        {
            return;
        }

        Answers.Leave(player);
        if (player.Data?.Link != null)
        {
            player.Role.LastLogout = Time.Second; // others are away since they lost their link
        }
        player.Role = null!;
        player.Account = null;
        player.Cross?.Link?.Close();
        player.Chat?.Link?.Close();
    }

    /// <summary>A new client has signed in for a role that is still in the game, and plays it on.</summary>
    internal void PlayOn(Player player, Player newcomer)
    {
        var link = player.Data?.Link;
        Answers.LoseClient(player);
        player.TakeClientOf(newcomer);
        player.IsPlayedOn = true;
        player.Data!.StartCounting();
        SendAway(link, AbnormalDisconnectNty.AbnormalType.AnotherDeviceLogin);
    }

    /// <summary>The client of a link is a player that was away.</summary>
    internal void ComeBack(Conversation conversation, Link link)
    {
        conversation.Resume(link);
        Answers.ComeBack(conversation.Player);
        ClientRecognised(link);
    }

    /// <summary>What the client sent before can be answered now.</summary>
    internal void ClientRecognised(Link link) => reception.TakeEarly(link);

    /// <summary>Called from the sockets' threads.</summary>
    internal void Arrived(Link link, Frame? frame)
    {
        Thread.Sleep(options.Slowness);
        if (arrivals.Count > MostWaiting && frame != null)
        {
            if (link.IsOpen)
            {
                Log.BrokenRule(link, "sends more than can be answered");
            }

            link.Close();
            return;
        }
        arrivals.Enqueue((link, frame));
        somethingToDo.Set();
    }

    private void SendAway(Link? link, AbnormalDisconnectNty.AbnormalType reason)
    {
        if (link != null)
        {
            link.Send(Frame.Of(new AbnormalDisconnectNty { abnormalType = reason }));
            LinkTime.After(GoneWithin, () => link.Close());
        }
    }

    private Port[] Ports => [Login, Data, Chat, Cross];

    private void RunByItself()
    {
        Thread.Sleep(options.Slowness * 80);
        while (!stopping)
        {
            TimeSpan? untilNext;
            lock (worldLock)
            {
                try
                {
                    HandleArrivals();
                    LinkTime.Pass();
                    Time.Pass();
                    TellPlayers();
                }
                catch (Exception e)
                {
                    Log.Failure($"something due failed: {e}");
                }
                untilNext = arrivals.IsEmpty ? Earlier(LinkTime.UntilNext, Time.UntilNext) : TimeSpan.Zero;
            }
            somethingToDo.WaitOne(untilNext ?? Timeout.InfiniteTimeSpan);
        }
    }

    private void TellPlayers() => players.ForEach(player => player.TellAll());

    private static TimeSpan? Earlier(TimeSpan? one, TimeSpan? other) => one < other ? one : other ?? one;

    private void HandleArrivals()
    {
        CatchUp(); // or what a client begins after a sleep would seem to have begun before it
        while (arrivals.TryDequeue(out var arrival))
        {
            var (link, frame) = arrival;
            link.Conversation ??= new Player(this).TalkOn(link);
            link.HeardAt = LinkTime.Now;
            if (frame == null)
            {
                Ended(link);
            }
            else
            {
                reception.Take(link, frame.Value);
            }
        }
    }

    private void Ended(Link link)
    {
        var conversation = link.Conversation;
        if (conversation.Link != link)
        {
            return;
        }

        conversation.Link = null;
        var player = conversation.Player;
        if (conversation.Kind != PortKind.Data || !players.Contains(player))
        {
            return;
        }

        player.Role.LastLogout = Time.Second;
        var lostAt = player.LostAt = LinkTime.Now;
        AfterLoss(MissedWithin, Answers.Miss);
        AfterLoss(options.ReconnectWithin, Leave);

        void AfterLoss(TimeSpan span, Action<Player> act) => LinkTime.After(span, () =>
        {
            if (player.Data == conversation && conversation.Link == null && player.LostAt == lostAt && player.IsInGame)
            {
                act(player);
            }
        });
    }

    private void WatchSilence(Player player)
    {
        if (!players.Contains(player))
        {
            return;
        }

        if (player.Data?.Link is { } link && LinkTime.Now - link.HeardAt >= options.QuietAtMost)
        {
            Log.Note($"{link} has said nothing for {options.QuietAtMost.TotalSeconds} seconds");
            link.Close(reset: true); // networks mostly die without a word: his place is kept as for any broken link
        }
        LinkTime.After(options.QuietAtMost / 3, () => WatchSilence(player));
    }

    private void GoAround()
    {
        LinkTime.After(Rounds, GoAround);
        try
        {
            worldFile?.Write(World);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Failure($"the world can't be saved: {e.Message}");
            TellAll(new StringTipNty { types = { Marquee }, strings = { Content.Text(UnsavedText) } }); // or they would play on for nothing
        }
    }

    /// <summary>While a machine sleeps its stopwatches stand still, and the players' day with them.</summary>
    private void CatchUp()
    {
        var slept = DateTime.UtcNow + ahead - Time.Now;
        if (!Time.IsStepped && slept > LongestDrift)
        {
            Jump(slept);
        }
    }

    private void Jump(TimeSpan span)
    {
        IsJumping = true;
        try
        {
            Time.Pass(span);
        }
        finally
        {
            IsJumping = false;
            SetClocks();
        }
    }

    private void BeginDay()
    {
        Time.After(Time.UntilMidnight, BeginDay);
        Answers.EndDay();
        Feature<People>().LiveOn();
        players.ToList().ForEach(Answers.CheckDay);
        SetClocks(); // clients ask again for what is counted by days
    }

    private void SetClocks()
    {
        foreach (var player in players)
        {
            Feature<ServerClock>().Set(player);
            Feature<Fights>().Of(player)?.SetClock(player);
        }
    }
}
