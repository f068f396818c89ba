/*
 * Plays one client of the practice server over a real TCP socket, without a game engine. The
 * constructor adds a role and logs it in; the owner then sets Fight and calls Play with a rising
 * time in seconds. Play reads what has arrived, lets Watch queue answers to battle events, sends
 * the queued words that are due, and strikes when the last action is over. It looks up fighters
 * directly in the server's Fight object, so it must run in the same process. Read can also be
 * called alone to drain and acknowledge the socket.
 */
using System.Net.Sockets;
using GameData;
using Package;
using Practice;
using Records;
using Role = Practice.Role;

/// <summary>A client of the practice server that only fights: it says what a real one would, and shows nothing.</summary>
internal sealed class BenchedPlayer : IDisposable
{
    private const int Struck = 3;
    private const int AcknowledgedEvery = 100;
    private const int FirstTown = 10001;

    // Seconds after which a blow lands, and its action is over.
    private const double Windup = 0.4;
    private const double Action = 0.8;

    private readonly PracticeServer server;
    private readonly long id;
    private readonly Socket socket = new(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
    /// <summary>
    /// Words to be sent once Play reaches their time, such as the blow that follows a skill.
    /// </summary>
    private readonly List<(double Time, object Word)> later = [];
    /// <summary>
    /// Holds received bytes from index 0 up to filled; between reads that is at most the start of
    /// an incomplete frame.
    /// </summary>
    private readonly byte[] buffer = new byte[1 << 20];
    private int filled;
    private double now;
    private double readyAt;
    private long lastEffect;

    public BenchedPlayer(PracticeServer server, int id)
    {
        (this.server, this.id) = (server, id);
        var account = "player" + id;
        // The role must exist before the login below asks for its account.
        server.World.Roles.Add(new Role { Id = id, Account = account, Name = account, Career = 4, Map = FirstTown, Level = 20 });
        socket.Connect(server.Data.Address);
        Ask<LoginAuthRes>(new LoginAuthReq { account = account });
        Send(new UpdateTokenAck { token = new string('c', 32) });
        Ask<ChatServerInfo>(new LoginReq { roleId = id });
    }

    public Player Player => server.Playing(id);

    /// <summary>
    /// To be set before the first Play, since Self, Strike and Watch all look fighters up in it.
    /// </summary>
    public Fight Fight { get; set; }

    private Fighter Self => Fight.Find(id);

    public void Send(object word) => socket.Send(Frame.Of(word).Bytes);

    public void Play(double time)
    {
        now = time;
        foreach (var frame in Read().Where(static frame => frame.OpCode == BattleNty.OP))
        {
            ((BattleNty)frame.Decode(typeof(BattleNty))).actions.ForEach(Watch);
        }
        // The filter is lazy and walks the list while sending, which works because Send adds
        // nothing to it. RemoveAll then uses the same condition, so exactly the sent words go.
        foreach (var (_, word) in later.Where(entry => entry.Time <= now))
        {
            Send(word);
        }
        later.RemoveAll(entry => entry.Time <= now);
        if (now >= readyAt)
        {
            Strike();
        }
    }

    /// <summary>All that has arrived, and acknowledges it.</summary>
    public List<Frame> Read()
    {
        var frames = new List<Frame>();
        while (socket.Available > 0)
        {
            filled += socket.Receive(buffer.AsSpan(filled));
            var start = 0;
            // The head tells the size of the whole frame, so the head must be complete before the
            // size is read. With 300 bytes held, a first frame of 120 and a second of 200, the
            // first is taken and the other 180 bytes move to the front to wait for the rest.
            while (filled - start >= Frame.HeadSize && new Frame(buffer[start..(start + Frame.HeadSize)]).Size is var size && filled - start >= size)
            {
                frames.Add(new Frame(buffer[start..(start + size)]));
                start += size;
            }
            buffer.AsSpan(start, filled - start).CopyTo(buffer);
            filled -= start;
        }
        // Frames 100, 200 and so on are answered with a bare frame of the same number. Zero also
        // divides by 100, hence the first test.
        foreach (var frame in frames.Where(static frame => frame.Number > 0 && frame.Number % AcknowledgedEvery == 0))
        {
            socket.Send(Frame.Bare(frame.OpCode, frame.State, frame.Number).Bytes);
        }
        return frames;
    }

    public void Dispose() => socket.Dispose();

    private void Strike()
    {
        var skill = server.Content.Row<Skill>(Self.Info.battleInfo.skills[0].skillId);
        // Up to three monsters, nearest first; the nearest is the skill's target, so the fight
        // must hold at least one.
        var near = Fight.Fighters.Where(static fighter => fighter.Monster != null).OrderBy(Self.DistanceTo).Take(Struck).ToList();
        // The longer of cooldown and action decides: a cd of 500 gives 0.8 seconds, a cd of 3,000
        // gives 3.
        readyAt = now + Math.Max(skill.cd / 1000.0, Action);
        Send(new UseSkillReq { skillId = skill.id, targetId = near[0].Id, pos = PlaceOf(Self), vector = new Package.Vector2 { y = 1 } });
        // The blow is put together now and sent 0.4 seconds later, so it keeps the targets and the
        // place of this moment.
        later.Add((now + Windup, Blow(Self, skill, near)));
    }

    /// <summary>What the server lets this client watch.</summary>
    private void Watch(BattleAction action)
    {
        switch ((BattleActionType.ENUM)action.actType)
        {
            // Answers only for casts that need managing and whose caster is still in the fight.
            // The blow falls on the cast's target, or on this client's own fighter if that one is
            // gone, and the end of the skill follows 0.4 seconds after the blow.
            case BattleActionType.ENUM.UseSkill when Decode<BattleAction_UseSkill>(action) is { needManage: true } cast && Fight.Find(cast.casterId) is { } caster:
                later.Add((now + Windup, Blow(caster, server.Content.Row<Skill>(cast.skillId), [Fight.Find(cast.targetId) ?? Self])));
                later.Add((now + Action, new EndSkillManageReq { managedId = caster.Id, pos = PlaceOf(caster), vector = new Package.Vector2 { y = 1 }, mgrSn = cast.mgrSn }));
                break;
            case BattleActionType.ENUM.UpdateEffect:
                // A fighter without a player is answered for by the first player of the fight, any
                // other by its own player. So one client reports the end of each knock, not all
                // who watch it.
                foreach (var hit in Decode<BattleAction_UpdateEffect>(action).targets.Where(hit => hit.knocked && Fight.Find(hit.targetId) is { } target && (target.Player ?? Fight.Players.First()) == Player))
                {
                    later.Add((now + Windup, new EndKnockReq { soldierId = hit.targetId, pos = hit.toPos, vector = new Package.Vector2 { y = 1 }, mgrSn = hit.mgrSn }));
                }
                break;
        }
    }

    private AddEffectReq Blow(Fighter caster, Skill skill, List<Fighter> targets)
    {
        // The id of the client fills the upper 32 bits of uniqueId and a running number the lower,
        // so clients don't collide: the first blow of client 3 gets 12884901889. A skill without
        // effects sends its own id as the effect.
        var blow = new AddEffectReq
        {
            casterId = caster.Id,
            skillId = skill.id,
            effectId = skill.effect.FirstOrDefault(skill.id),
            uniqueId = id << 32 | ++lastEffect,
            pos = PlaceOf(caster),
            vector = new Package.Vector2 { y = 1 },
        };
        blow.targets.AddRange(targets.Select(static target => new EffectTargetInfo { targetId = target.Id }));
        return blow;
    }

    private static Pos PlaceOf(Fighter fighter) => new() { x = fighter.X, y = fighter.Y };

    private static T Decode<T>(BattleAction action) => RecordCodec.Decode<T>(action.argBuf.AsMemory(4));

    /// <summary>
    /// Waits for a frame with the opcode of T and drops whatever else arrives meanwhile. It steps
    /// the server itself, so that the answer can come while this thread waits.
    /// </summary>
    private void Ask<T>(object word)
    {
        Send(word);
        while (!Read().Exists(static frame => frame.OpCode == Opcodes.Of(typeof(T))))
        {
            server.Step();
            Thread.Sleep(1);
        }
    }
}
