using System.Net;
using System.Net.Sockets;

namespace Practice;

public enum PortKind
{
    Login,
    Data,
    Chat,
    Cross,
}

/// <summary>One of the ports that clients connect to, with its links and what goes wrong on them.</summary>
public sealed class Port(PracticeServer server, PortKind kind, int number) : IDisposable
{
    private readonly List<Link> links = [];

    /// <summary>Listens while the port is open. While it is closed it only keeps the number, which the next server on this machine could get.</summary>
    private Socket? socket;
    private int nextId = 1;

    public PracticeServer Server => server;
    public PortKind Kind => kind;
    public Faults Faults { get; } = new();

    /// <summary>Stays the same when the port is closed and opened again.</summary>
    public IPEndPoint Address { get; private set; } = new(IPAddress.Loopback, number);

    public Link[] Links
    {
        get
        {
            lock (links)
            {
                return [.. links];
            }
        }
    }

    public void Open()
    {
        socket ??= TakeNumber();
        socket.Listen();
        _ = Accept(socket);
    }

    /// <summary>The server vanishes: no more links, and none are accepted.</summary>
    public void Close()
    {
        Dispose();
        socket = TakeNumber();
    }

    /// <summary>Closes the port for good.</summary>
    public void Dispose()
    {
        var closing = socket;
        socket = null;
        closing?.Dispose();
        Cut();
    }

    /// <summary>Ends every link of this port.</summary>
    public void Cut(bool reset = false)
    {
        foreach (var link in Links)
        {
            link.Close(reset);
        }
    }

    /// <summary>Puts any bytes on every link of this port.</summary>
    public void Write(byte[] bytes)
    {
        foreach (var link in Links)
        {
            link.Write(bytes);
        }
    }

    private Socket TakeNumber()
    {
        var taking = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        taking.Bind(Address);
        Address = (IPEndPoint)taking.LocalEndPoint!;
        return taking;
    }

    private async Task Accept(Socket from)
    {
        try
        {
            while (true)
            {
                var accepted = await from.AcceptAsync().ConfigureAwait(false);
                var link = new Link(accepted, this, nextId++, Arrived);
                lock (links)
                {
                    links.Add(link);
                }

                link.Start();
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            if (from == socket)
            {
                server.Log.Note($"{kind} port: {e.Message}");
            }
        }
    }

    private void Arrived(Link link, Frame? frame)
    {
        if (frame == null)
        {
            lock (links)
            {
                links.Remove(link);
            }
        }
        else if (Faults.Deaf)
        {
            return;
        }
        server.Arrived(link, frame);
    }
}
