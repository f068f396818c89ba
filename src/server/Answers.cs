namespace Practice;

/// <summary>
/// What the server says about one feature. Every class of this kind is found and registered by itself:
/// a new feature is one new file in features/.
/// </summary>
public interface IFeature
{
    /// <summary>Nothing for one that only serves others.</summary>
    void Register(Answers on) { }
}

/// <summary>Ends an answer with a failure; nothing may have changed before.</summary>
/// <param name="answer">for the few answers that say more than the state</param>
public sealed class Refusal(int state, object? answer = null) : Exception
{
    public int State => state;
    public object? Answer => answer;
}

/// <summary>Which request is answered how.</summary>
public sealed class Answers(PracticeServer server)
{
    private readonly Dictionary<Type, Action<Player, object>> answers = [];
    private readonly HashSet<Type> beforeTheGame = [];
    private readonly List<(Func<Items, bool> Kind, Action<Player, Items, int> Use)> uses = [];

    /// <summary>Right after a role has come into the game: the place for what features push at login.</summary>
    public event Action<Player>? Entered;

    /// <summary>Once for each role and day: at midnight, or when it comes in later. The place to refill what is counted by days, weeks or months.</summary>
    public event Action<Player, DayChange>? NewDay;

    /// <summary>
    /// At midnight, and at each start, for the server may have been off then: the place to settle what has ended since it was last
    /// settled. Who listens remembers how far that was. Practice people live on only afterwards, and pass nobody any more.
    /// </summary>
    public event Action? DayEnded;

    /// <summary>A role stands in a town or field, and its client loads it: the place for what features show there.</summary>
    public event Action<Player>? Arrived;

    /// <summary>A role leaves its town or field for a fight, or for another place of its own.</summary>
    public event Action<Player>? WentAway;

    /// <summary>When a role has left the game for good, not when its link is lost. The place to take it out of what others see.</summary>
    public event Action<Player>? Left;

    /// <summary>
    /// A client is gone for good: its role leaves, or another client plays it on, which is told everything as after any login.
    /// The place to end what the client ran by itself, looked for or waited for.
    /// </summary>
    public event Action<Player>? LostClient;

    /// <summary>The client of a role has been away for longer than a break of its link takes. It may still come back.</summary>
    public event Action<Player>? Missed;

    /// <summary>The client of a role that was away is back, and has got what it missed.</summary>
    public event Action<Player>? CameBack;

    /// <summary>A role signs in on the server that several share: the place for what its client keeps apart for there.</summary>
    public event Action<Player>? WentAbroad;

    /// <summary>A new role, before anybody sees it: the place for what it begins with.</summary>
    public event Action<Role>? Created;

    /// <summary>For those who count what players do.</summary>
    public event Action<Player, Deed>? Did;

    /// <summary>Adds what a feature gives a role in attributes. It is asked again after every request, so nobody reports changes.</summary>
    public event Action<Role, Attributes>? Grows;

    /// <summary>Adds what is seen of a role.</summary>
    public event Action<Role, MapObjDecorations>? Looks;

    /// <summary>Adds what a role takes into a fight: skills, and the pets of the formation with this number.</summary>
    public event Action<Role, BattleBaseInfo, int>? Fights;

    /// <summary>Adds what makes the skills of a role better.</summary>
    public event Action<Role, SkillChanges>? Improves;

    /// <summary>Every request, right before its answer: for those who only watch.</summary>
    public event Action<Player, object>? Asked;

    /// <summary>A request with one answer, or null where it comes later. A `Refusal` becomes that answer's state.</summary>
    public void Request<TRequest, TAnswer>(Func<Player, TRequest, TAnswer?> answer) where TAnswer : class =>
        answers.Add(typeof(TRequest), (player, request) =>
        {
            try
            {
                var answered = answer(player, (TRequest)request);
                player.TellAll(); // views redraw on the answer
                if (answered != null)
                {
                    player.Send(answered);
                }
                player.TellRest();
            }
            catch (Refusal refusal)
            {
                player.ForgetWaiting();
                if (refusal.Answer == null)
                {
                    player.Refuse<TAnswer>(refusal.State);
                }
                else
                {
                    player.Send(refusal.Answer, refusal.State);
                }
            }
            catch
            {
                player.ForgetWaiting();
                player.Refuse<TAnswer>(Status.INNER_ERROR);
                throw;
            }
        });

    /// <summary>A request with no answer, or with several.</summary>
    public void Request<TRequest>(Action<Player, TRequest> answer) =>
        answers.Add(typeof(TRequest), (player, request) =>
        {
            answer(player, (TRequest)request);
            player.TellAll();
            player.TellRest();
        });

    /// <summary>The same for what a client may send before its role is in the game.</summary>
    public void Opening<TRequest>(Action<Player, TRequest> answer)
    {
        Request(answer);
        beforeTheGame.Add(typeof(TRequest));
    }

    /// <summary>
    /// What things of one kind bring who uses so many of them: a pet, a mount, a costume. It runs before they are taken, so it may refuse.
    /// </summary>
    public void Uses(Func<Items, bool> kind, Action<Player, Items, int> use) => uses.Add((kind, use));

    /// <summary>Null for what is opened as a chest.</summary>
    public Action<Player, Items, int>? UseOf(Items item) => uses.Find(one => one.Kind(item)).Use;

    internal bool IsOpening(Type request) => beforeTheGame.Contains(request);

    internal void Give(Player player, object request)
    {
        Each(Asked, handler => handler(player, request));
        string name = request.GetType().Name;
        if (!answers.TryGetValue(request.GetType(), out var answer))
        {
            server.Log.Failure($"{player} sent {name}, which has no answer yet");
            return;
        }

        try
        {
            answer(player, request);
        }
        catch (Exception e)
        {
            server.Log.Failure($"the answer to {name} failed: {e}");
        }
    }

    internal void Miss(Player player) => Each(Missed, handler => handler(player));

    internal void ComeBack(Player player) => Each(CameBack, handler => handler(player));

    internal void Enter(Player player)
    {
        CheckDay(player);
        Each(Entered, handler => handler(player));
    }

    internal void GoAbroad(Player player) => Each(WentAbroad, handler => handler(player));

    internal void CheckDay(Player player)
    {
        var change = new DayChange(player.Role.Day, server.Time.Day);
        if (change.Last == change.Today)
        {
            return;
        }

        player.Role.Day = change.Today;
        Each(NewDay, handler => handler(player, change));
    }

    internal void EndDay() => Each(DayEnded, static handler => handler());

    internal void Arrive(Player player) => Each(Arrived, handler => handler(player));

    internal void GoAway(Player player) => Each(WentAway, handler => handler(player));

    internal void Leave(Player player)
    {
        LoseClient(player);
        Each(Left, handler => handler(player));
    }

    internal void LoseClient(Player player) => Each(LostClient, handler => handler(player));

    /// <summary>All or nothing: a role that lacks a part of its beginning is not created.</summary>
    internal void Create(Role role) => Created?.Invoke(role);

    internal void Do(Player player, Deed deed) => Each(Did, handler => handler(player, deed));

    internal void Grow(Role role, Attributes sum) => Each(Grows, handler => handler(role, sum));

    internal void Dress(Role role, MapObjDecorations look) => Each(Looks, handler => handler(role, look));

    internal void Arm(Role role, BattleBaseInfo fighter, int formation) => Each(Fights, handler => handler(role, fighter, formation));

    internal void Improve(Role role, SkillChanges changes) => Each(Improves, handler => handler(role, changes));

    /// <summary>One feature's mistake must not keep a player out of the game, nor the others from their turn.</summary>
    private void Each<T>(T? handlers, Action<T> call) where T : Delegate
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                call(handler);
            }
            catch (Exception e)
            {
                server.Log.Failure($"what a feature does when all are told failed: {e}");
            }
        }
    }
}
