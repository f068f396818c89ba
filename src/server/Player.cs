namespace Practice;

/// <summary>Who is at the other end of the links: nobody known at first, then an account, then a role in the game.</summary>
public sealed class Player(PracticeServer server)
{
    private readonly List<(object Record, bool IsAbroad)> waiting = [];
    private readonly List<object> afterwards = [];

    public PracticeServer Server => server;
    public string? Account { get; internal set; }

    /// <summary>The role in the game. Only the answers of the login see a player without one.</summary>
    public Role Role { get; internal set; } = null!;
    public bool IsInGame => Role != null;

    /// <summary>The role has gone on since its last client: it has kept its team, its fight and its place.</summary>
    public bool IsPlayedOn { get; internal set; }

    public Conversation? Data { get; private set; }
    public Conversation? Cross { get; private set; }
    public Conversation? Chat { get; private set; }

    /// <summary>Signed in on the server that several share, as well as at home.</summary>
    public bool IsAbroad => Cross?.Link != null;

    /// <summary>What its client adds to UTC, in seconds.</summary>
    internal int ClockOffset { get; set; }

    /// <summary>Which time it has last been told.</summary>
    internal int ClockSecond { get; set; }

    /// <summary>When the data link was last lost.</summary>
    internal DateTime LostAt { get; set; }

    /// <summary>Where the request came from that is being answered.</summary>
    internal Conversation? Asking { get; set; }

    /// <summary>Those at the same place.</summary>
    public IEnumerable<Player> Others => server.PlayersAt(Role.Place).Where(other => other != this);

    internal Mirror Mirror => field ??= new Mirror(this);

    /// <summary>To the link that asked, and to the data link when nothing was asked.</summary>
    public void Send(object record, int state = 0) => (Asking ?? Data)?.Send(record, state);

    /// <summary>Answers with a failure in place of a `T`.</summary>
    public void Refuse<T>(int state) => Refuse(typeof(T), state);

    public void Refuse(Type answer, int state) => (Asking ?? Data)?.Refuse(answer, state);

    /// <summary>
    /// Something that nobody asked for: clients take it on the data link only. During a request it waits until the client knows what has
    /// changed, and comes before the answer. Where clients reckon on with the answer, as by taking one off a count, tell what was before it.
    /// </summary>
    public void Tell(object record) => Tell(record, false);

    /// <summary>The same behind the answer, for what clients would undo when they take that.</summary>
    public void TellAfterwards(object record)
    {
        if (Asking == null)
        {
            Tell(record);
        }
        else
        {
            afterwards.Add(record);
        }
    }

    /// <summary>The same on the link of the shared server for who is signed in there: what leads into its fights, and what clients keep apart for there.</summary>
    public void TellAbroad(object record) => Tell(record, IsAbroad);

    /// <summary>Gives an item: money, experience, equipment or what else the table knows. The answer is what most records carry.</summary>
    public List<ItemBriefInfo> Give(int item, long count = 1) => server.Things.Give(Role, item, count);

    /// <summary>Experience comes first and gold second: results have room for the first two kinds of money only.</summary>
    public List<ItemBriefInfo> Give(IEnumerable<(int Item, long Count)> rewards) =>
        [.. rewards.GroupBy(reward => reward.Item).OrderBy(same => Math.Min(same.Key, Things.Gold + 1)).SelectMany(same => Give(same.Key, same.Sum(reward => reward.Count)))];

    /// <summary>Rolls a drop and gives what comes.</summary>
    public List<ItemBriefInfo> GiveDrop(int rule) => Give(server.Drops.Roll(Role, rule));

    /// <summary>Takes items or money, or throws the `Refusal` and takes nothing.</summary>
    public void Pay(int item, long count) => server.Things.Pay(Role, (item, count));

    /// <summary>Takes the whole price, or throws the `Refusal` and takes nothing.</summary>
    public void Pay(IEnumerable<(int Item, long Count)> price) => server.Things.Pay(Role, price);

    /// <summary>Takes from a stack that the player chose, and the price beside it, or throws the `Refusal` and takes nothing.</summary>
    public void Pay(Stack chosen, int count = 1, params IEnumerable<(int Item, long Count)> price) => Pay([(chosen, count)], price);

    public void Pay(IReadOnlyList<(Stack Stack, int Count)> chosen, params IEnumerable<(int Item, long Count)> price) =>
        server.Things.Pay(Role, chosen, price);

    /// <summary>Tells everybody who counts such deeds.</summary>
    public void Did(DeedKind kind, int id = 0, long amount = 1) => server.Answers.Do(this, new Deed(kind, id, amount));

    /// <summary>Runs when the world's clock comes to this second, if the same client still plays the role.</summary>
    public void At(int second, Action then) => server.Time.After(TimeSpan.FromSeconds(Math.Max(0, second - server.Time.Second)), IfStillThere(then));

    /// <summary>The same after a while that never jumps.</summary>
    public void After(TimeSpan delay, Action then) => server.LinkTime.After(delay, IfStillThere(then));

    public void Gain(Currency currency, long amount) => Role.Purse[currency] = Role.Has(currency) + amount;

    /// <summary>Throws the `Refusal` if there is not enough.</summary>
    public void Pay(Currency currency, long amount)
    {
        if (Role.Has(currency) < amount)
        {
            throw new Refusal(currency.Short());
        }

        Gain(currency, -amount);
        Did(DeedKind.MoneySpent, server.Things.ItemOf(currency), amount);
    }

    /// <summary>Everything that the client should know before it gets an answer.</summary>
    internal void TellAll()
    {
        if (IsInGame)
        {
            Mirror.Tell();
        }

        waiting.ForEach(news => LinkFor(news.IsAbroad)?.Send(news.Record));
        waiting.Clear();
    }

    /// <summary>What waited for the answer, which has been sent.</summary>
    internal void TellRest()
    {
        afterwards.ForEach(news => Data?.Send(news));
        afterwards.Clear();
    }

    private void Tell(object record, bool isAbroad)
    {
        if (Asking == null)
        {
            if (server.IsJumping)
            {
                server.Feature<ServerClock>().SetForNews(this);
            }
            LinkFor(isAbroad)?.Send(record);
        }
        else
        {
            waiting.Add((record, isAbroad));
        }
    }

    private Action IfStillThere(Action then)
    {
        var (role, client) = (Role, Data);
        return () =>
        {
            if (Role == role && Data == client)
            {
                then();
            }
        };
    }

    private Conversation? LinkFor(bool isAbroad) => isAbroad ? Cross : Data;

    internal void ForgetWaiting()
    {
        waiting.Clear();
        afterwards.Clear();
    }

    /// <summary>This link is the player's from now on.</summary>
    internal Conversation TalkOn(Link link)
    {
        var conversation = new Conversation(this, link.Port.Kind) { Link = link };
        switch (link.Port.Kind)
        {
            case PortKind.Data:
                Data = conversation;
                break;
            case PortKind.Cross:
                Cross = conversation;
                break;
            case PortKind.Chat:
                Chat = conversation;
                break;
        }
        return link.Conversation = conversation;
    }

    /// <summary>The client that has just signed in as the other one plays this role on. Its old one goes on as a stranger.</summary>
    internal void TakeClientOf(Player other)
    {
        Cross?.Link?.Close();
        Chat?.Link?.Close();
        (Cross, Chat) = (null, null);
        (Data, other.Data) = (other.Data, Data);
        (Data!.Player, other.Data!.Player) = (this, other);
        other.Account = null;
    }

    public override string ToString() => Role?.Name ?? Account ?? "somebody";
}
