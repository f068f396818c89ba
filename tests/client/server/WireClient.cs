using System.Diagnostics;
using System.Net.Sockets;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using Package;

namespace Practice.Tests;

/// <summary>The plainest client: it sends and reads single frames, and keeps the rules only where a test does.</summary>
internal sealed class WireClient : IDisposable
{
    private readonly PracticeServer server;
    private readonly Socket socket = new(SocketType.Stream, ProtocolType.Tcp);
    private readonly List<Frame> read = [];
    private string account;

    public WireClient(PracticeServer server, Port port)
    {
        this.server = server;
        socket.Connect(port.Address);
        socket.NoDelay = true;
    }

    public string ServerToken { get; private set; }

    public static WireClient InGame(RunningServer server, string account) => InGame(server.Ask(static server => server), account);

    /// <summary>Logs an account and its only role in; makes the role if there is none.</summary>
    public static WireClient InGame(PracticeServer server, string account)
    {
        var client = new WireClient(server, server.Data) { account = account };
        client.Send(new LoginAuthReq { account = account });
        client.ServerToken = client.Expect<UpdateToken>().token;
        var role = client.Expect<LoginAuthRes>().roles.FirstOrDefault();
        client.Send(new UpdateTokenAck { token = ClientToken, seq = 0 });
        if (role == null)
        {
            client.Send(new CreateRoleReq { roleName = account, typeId = 4 });
            role = client.Expect<CreateRoleRes>().info;
        }
        client.Send(new LoginReq { roleId = role.roleId });
        client.Expect<ChatServerInfo>();
        return client;
    }

    /// <summary>What proves this client's player on a new link.</summary>
    public string ReconnectToken(long roleId) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(ClientToken + ServerToken + roleId)));

    private static string ClientToken { get; } = new('c', 32);

    /// <summary>The server has it before anything else happens, as two links have no order between them.</summary>
    public void Send(object record, int number = 0)
    {
        Write(Sent(record, number).Bytes);
        Settle();
    }

    public void Write(byte[] bytes) => socket.Send(bytes);

    /// <summary>A request as a client frames it.</summary>
    public static Frame Sent(object record, int number = 0) => Frame.Coded(record.GetType().GetCustomAttribute<ForSendAttribute>(false)!.code, record, 0, number);

    /// <summary>Steps the server until it has answered with this record; what comes before it is passed over.</summary>
    public T Expect<T>(int state = 0) => (T)ExpectFrame<T>(state).Decode(typeof(T));

    public Frame ExpectFrame<T>(int state = 0)
    {
        var found = Await<T>();
        Assert.Equal(state, found.State);
        return found;
    }

    /// <summary>Null where it is refused.</summary>
    public T ExpectAny<T>() where T : class => Await<T>() is { State: 0 } answer ? (T)answer.Decode(typeof(T)) : null;

    private Frame Await<T>()
    {
        short opCode = Opcodes.Of(typeof(T));
        Frame found = default;
        Wait(() =>
        {
            int at = read.FindIndex(frame => frame.OpCode == opCode);
            if (at < 0)
            {
                return false;
            }

            found = read[at];
            read.RemoveRange(0, at + 1);
            return true;
        }, typeof(T).Name);
        return found;
    }

    /// <summary>All frames that arrive before the answer to a last ping.</summary>
    public List<Frame> ReadAll()
    {
        Settle();
        List<Frame> all = [.. read];
        read.Clear();
        return all;
    }

    /// <summary>Hears what is under way, and keeps it. The server has then also handled all that was sent: before much time passes, it has to.</summary>
    public void Settle()
    {
        Write(Frame.Bare(PingReq.OP).Bytes);
        Wait(() =>
        {
            int at = read.FindIndex(static frame => frame.OpCode == PingRes.OP);
            if (at >= 0)
            {
                read.RemoveAt(at);
            }
            return at >= 0;
        }, "the answer to a ping");
    }

    /// <summary>Ends the link of one in the game; before much time passes, the server knows.</summary>
    public void Leave()
    {
        var player = server.Players.First(player => player.Account == account);
        Dispose();
        Assert.True(Patience.Until(() =>
        {
            server.Step();
            return player.Data?.Link == null;
        }));
    }

    public void WaitForEnd() => Wait(() => socket.Poll(0, SelectMode.SelectRead) && socket.Available == 0, "the end of the link");

    public void Wait(Func<bool> until, string what)
    {
        var watch = Stopwatch.StartNew();
        while (!until())
        {
            Assert.True(watch.Elapsed < Patience.Span, $"{what} does not come; {string.Join("; ", server.Log.Failures)}");
            server.Step();
            if (socket.Poll(1000, SelectMode.SelectRead) && socket.Available >= Frame.HeadSize)
            {
                read.Add(ReadFrame());
                Acknowledge(read[^1]);
            }
        }
    }

    public void Dispose() => socket.Dispose();

    /// <summary>As clients do with every hundredth.</summary>
    private void Acknowledge(Frame frame)
    {
        if (frame.Number > 0 && frame.Number % 100 == 0)
        {
            Write(Frame.Bare(frame.OpCode, frame.State, frame.Number).Bytes);
        }
    }

    private Frame ReadFrame()
    {
        var head = ReadBytes(Frame.HeadSize);
        return new Frame([.. head, .. ReadBytes(new Frame(head).DataSize)]);
    }

    private byte[] ReadBytes(int count)
    {
        var bytes = new byte[count];
        for (int filled = 0; filled < count;)
        {
            filled += socket.Receive(bytes.AsSpan(filled));
        }

        return bytes;
    }
}
