/*
 * Lets logins through at once, or makes them wait while Open has set a number of places. Pass puts
 * a login in line, Tell sends its place and starts a timer, and MoveUp lowers the place and either
 * tells again or admits. Leaving the line cancels a login, because MoveUp ignores an entry that is
 * no longer in it.
 */
namespace Practice;

/// <summary>Lets logins wait in line, for tests and for the curious: normally nobody waits.</summary>
public sealed class LoginQueue(PracticeServer server) : IFeature
{
    private readonly List<Waiting> line = [];
    private int places, perMinute;

    public void Register(Answers on)
    {
        on.Opening<CancelLoginReq>((player, _) =>
        {
            line.RemoveAll(waiting => waiting.Player == player);
            player.Send(new CancelLoginRes());
        });
    }

    /// <summary>From now on every login waits behind this many others; 0 lets everybody in again.</summary>
    public void Open(int places, int perMinute = 60)
    {
        // Logins already in line keep their place and still wait, but their next step uses the new
        // pace.
        this.places = places;
        this.perMinute = perMinute;
    }

    internal void Pass(Player player, Action admit)
    {
        if (places == 0)
        {
            admit();
            return;
        }
        // The starting place does not depend on how many are in line. With 3 places and 60 per
        // minute, the client is told 3, 2 and 1 a second apart and is admitted one second later.
        var waiting = new Waiting(player, admit) { Place = places };
        line.Add(waiting);
        Tell(waiting);
    }

    private void Tell(Waiting waiting)
    {
        waiting.Player.Send(new QueueLoginNty { sequent = waiting.Place, enterPerMinute = perMinute });
        server.LinkTime.After(TimeSpan.FromMinutes(1.0 / perMinute), () => MoveUp(waiting));
    }

    private void MoveUp(Waiting waiting)
    {
        if (!line.Contains(waiting))
        {
            return;
        }

        // A client whose connection has gone is dropped without being admitted.
        if (waiting.Player.Data?.Link == null)
        {
            line.Remove(waiting);
        }
        else if (--waiting.Place > 0)
        {
            Tell(waiting);
        }
        else
        {
            line.Remove(waiting);
            waiting.Admit();
        }
    }

    private sealed class Waiting(Player player, Action admit)
    {
        public Player Player => player;
        public Action Admit => admit;
        public int Place { get; set; }
    }
}
