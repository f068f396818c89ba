/*
 * Checks each frame from a client and passes its decoded record to the answers. Take handles
 * confirmations, the rules of the head and pings, then goes on to Answer. On ports that count,
 * requests from a link whose player has no account yet wait in Keep, unless they are opening ones,
 * until TakeEarly sends them through Take again. An envelope goes from Answer through
 * AnswerEnclosed and back to Answer. Some broken rules are only logged, while others also end the
 * handling of the frame.
 */
namespace Practice;

/// <summary>Takes what clients send, holds it against the rules of the wire and hands it to its answer.</summary>
internal sealed class Reception(Answers answers, Journal log)
{
    private const int MostEarly = 100;
    private static readonly TimeSpan RecognisedWithin = TimeSpan.FromMinutes(1);

    /// <summary>A client counts these and keeps each until it is confirmed.</summary>
    private static readonly HashSet<Type> Numbered =
        [typeof(InstantlyAckReq), typeof(ClientDrvBattleEffectDmgReportReq), typeof(ClientDrvBattleBuffDmgReportReq)];

    public void Take(Link link, Frame frame)
    {
        bool counts = link.Port.Kind is PortKind.Data or PortKind.Cross;
        if (frame.Number > 0)
        {
            if (counts)
            {
                link.Conversation.Acknowledged(frame);
            }
            else
            {
                log.BrokenRule(link, $"number {frame.Number} on a link that does not count");
            }

            return;
        }
        // Logged only; the frame is still handled.
        if (frame.State != 0 || frame.Flag != 0 || frame.DataSize != frame.Size - Frame.HeadSize)
        {
            log.BrokenRule(link, $"{Opcodes.Name(frame.OpCode)} with state {frame.State}, flag {frame.Flag} and a record of {frame.DataSize} in {frame.Size} bytes");
        }

        if (Opcodes.Request(frame.OpCode) is not { } type)
        {
            log.BrokenRule(link, $"unknown opcode {frame.OpCode}");
            return;
        }
        // Both sides must agree: on a data port an InstantlyAckReq with number 0 breaks the rule,
        // while on a chat port it is the negative number that does.
        if (frame.Number < 0 != (counts && Numbered.Contains(type)))
        {
            log.BrokenRule(link, $"{type.Name} with number {frame.Number}");
        }

        // Comes before the check for an account, so a ping is answered before the client is
        // recognised.
        if (type == typeof(PingReq))
        {
            if (frame.Size != Frame.HeadSize)
            {
                log.BrokenRule(link, $"a ping of {frame.Size} bytes");
            }

            link.Send(Frame.Bare(PingRes.OP));
            return;
        }
        if (counts && link.Conversation.Player.Account == null && !answers.IsOpening(type))
        {
            Keep(link, frame);
            return;
        }
        // Stands after Keep, so a kept frame is not counted as heard until TakeEarly brings it
        // back.
        if (frame.Number < 0 && !link.Conversation.Heard(frame.Number))
        {
            return;
        }

        Answer(link, type, frame);
    }

    /// <summary>A reconnected client may go on talking while it still waits to be recognised.</summary>
    private void Keep(Link link, Frame frame)
    {
        // Frames beyond the first hundred are dropped without a note.
        if (link.Early.Count < MostEarly)
        {
            link.Early.Add(frame);
        }

        // Only the first frame kept starts the timer below.
        if (link.Early.Count > 1)
        {
            return;
        }

        link.Port.Server.LinkTime.After(RecognisedWithin, () =>
        {
            if (link.IsOpen && link.Early.Count > 0)
            {
                log.BrokenRule(link, $"{Opcodes.Name(frame.OpCode)} without a login or a reconnect");
            }
        });
    }

    /// <summary>The client of a link has been recognised: what it sent before is taken now.</summary>
    public void TakeEarly(Link link)
    {
        // Copied and cleared first, because Take may keep a frame again and so change the list
        // during the loop.
        Frame[] early = [.. link.Early];
        link.Early.Clear();
        foreach (var frame in early)
        {
            Take(link, frame);
        }
    }

    private void Answer(Link link, Type type, Frame frame)
    {
        object record;
        try
        {
            record = frame.Decode(type);
        }
        catch (InvalidDataException e)
        {
            log.BrokenRule(link, $"{type.Name} does not decode: {e.Message}");
            return;
        }
        if (record is InstantlyAckReq envelope)
        {
            AnswerEnclosed(link, envelope);
            return;
        }
        var player = link.Conversation.Player;
        if (!player.IsInGame && !answers.IsOpening(type))
        {
            log.BrokenRule(link, $"{type.Name} without a role in the game");
            return;
        }
        // Set only while the answer is given, and taken back even if that throws.
        player.Asking = link.Conversation;
        try
        {
            answers.Give(player, record);
        }
        finally
        {
            player.Asking = null;
        }
    }

    private void AnswerEnclosed(Link link, InstantlyAckReq envelope)
    {
        // A missing buffer becomes an empty one, which the length check refuses before Size or
        // Number is read.
        var enclosed = new Frame(envelope.argBuf ?? []);
        if (enclosed.Bytes.Length < Frame.HeadSize || enclosed.Size != enclosed.Bytes.Length || enclosed.Number != 0)
        {
            log.BrokenRule(link, "an envelope without a whole, unnumbered frame");
        }
        else if (Opcodes.Request(enclosed.OpCode) is not { } type || type == typeof(InstantlyAckReq))
        {
            log.BrokenRule(link, $"an envelope around opcode {enclosed.OpCode}");
        }
        else
        {
            // Goes to Answer and not to Take, since the envelope itself has already passed the
            // checks there.
            Answer(link, type, enclosed);
        }
    }
}
