namespace Practice;

/// <summary>
/// What a client and the server have counted on one link. With a role in the game it outlives the socket:
/// what the client has not acknowledged waits here and leaves again when the client is back.
/// </summary>
public sealed class Conversation(Player first, PortKind kind)
{
    /// <summary>After it the numbers start at 1 again.</summary>
    private const int LastNumber = 2_100_000_000;

    /// <summary>The news of a month that a machine has slept are some 15,000, and come at once.</summary>
    internal const int MostUnconfirmed = 50_000;

    private const int AcknowledgedEvery = 100;
    private static readonly TimeSpan AnsweredWithin = TimeSpan.FromMinutes(1);

    private readonly Queue<Frame> unconfirmed = new();
    private bool counting;
    private int sent, heard;

    /// <summary>Who talks; a client that has signed in may play a role on that another one has left.</summary>
    public Player Player { get; internal set; } = first;

    public PortKind Kind => kind;

    /// <summary>None while the client is away.</summary>
    public Link? Link { get; internal set; }

    public Tokens Tokens { get; } = new();

    /// <summary>From here on every frame is numbered and kept until the client has acknowledged it.</summary>
    internal void StartCounting() => counting = true;

    /// <summary>Our half of what proves the player after a reconnect; the client answers with its own.</summary>
    internal void OfferToken()
    {
        Send(new UpdateToken { token = Tokens.Server, seq = 1 });
        Player.Server.LinkTime.After(AnsweredWithin, () =>
        {
            if (Link != null && Tokens.Client == null)
            {
                BrokenRule("has not answered the token");
            }
        });
    }

    public void Send(object record, int state = 0) => Send(Frame.Of(record, state, NextNumber()));

    /// <summary>Answers with a failure in place of a record of this type.</summary>
    public void Refuse(Type answer, int state) => Send(Frame.Bare(Opcodes.Of(answer), state, NextNumber()));

    internal void Resume(Link link)
    {
        Link?.Close();
        Link = link;
        link.Conversation = this;
        link.Send(Frame.Of(new RoleReconnectRes()));
        foreach (var frame in unconfirmed)
        {
            link.Send(frame);
        }
    }

    /// <summary>The client acknowledges a frame, and with it all before it, by sending back its head.</summary>
    internal void Acknowledged(Frame echo)
    {
        if (unconfirmed.All(frame => frame.Number != echo.Number))
        {
            BrokenRule($"acknowledges number {echo.Number}, which does not wait for it");
            return;
        }
        while (true)
        {
            var frame = unconfirmed.Dequeue();
            if (frame.Number != echo.Number)
            {
                continue;
            }

            if (!echo.Bytes.AsSpan(4, 10).SequenceEqual(frame.Bytes.AsSpan(4, 10)) || echo.Size != Frame.HeadSize)
            {
                BrokenRule($"acknowledges number {echo.Number} with another head than it had");
            }

            return;
        }
    }

    /// <summary>Confirms a frame that the client numbered; false if it was here before.</summary>
    internal bool Heard(int number)
    {
        int count = -number;
        if (count > heard + 1)
        {
            BrokenRule($"number {number} follows {-heard}");
        }

        bool isNew = count > heard;
        heard = Math.Max(heard, count);
        Link?.Send(Frame.Bare(AckNty.OP, number: -heard));
        return isNew;
    }

    internal void BrokenRule(string rule) => Player.Server.Log.BrokenRule(Link?.ToString() ?? kind.ToString(), rule);

    private void Send(Frame frame)
    {
        if (frame.Number != 0)
        {
            Remember(frame);
        }

        Link?.Send(frame);
    }

    private void Remember(Frame frame)
    {
        unconfirmed.Enqueue(frame);
        if (unconfirmed.Count == MostUnconfirmed)
        {
            // Not at once: an answer may be on its way that still needs the player.
            Player.Server.LinkTime.After(TimeSpan.Zero, () =>
                Player.Server.Dismiss(Player, AbnormalDisconnectNty.AbnormalType.ServerCachePacketTooMuch));
            return;
        }
        // In steps the seconds pass at once: nobody could have answered.
        if (Link is not { } link || frame.Number % AcknowledgedEvery != 0 || Player.Server.LinkTime.IsStepped)
        {
            return;
        }

        Player.Server.LinkTime.After(AnsweredWithin, () =>
        {
            if (Link == link && unconfirmed.Contains(frame))
            {
                BrokenRule($"has not acknowledged number {frame.Number}");
            }
        });
    }

    private int NextNumber()
    {
        if (!counting)
        {
            return 0;
        }

        return sent = sent == LastNumber ? 1 : sent + 1;
    }
}
