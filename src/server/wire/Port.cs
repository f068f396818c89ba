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
public sealed class Port(PracticeServer server, PortKind kind, int number)
{
    private readonly List<Link> links = [];
    private Socket? listener;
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
        listener = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        listener.Bind(Address);
        listener.Listen();
        Address = (IPEndPoint)listener.LocalEndPoint!;
        _ = Accept(listener);
    }

    /// <summary>The server vanishes: no more links, and none are accepted.</summary>
    public void Close()
    {
        var closing = listener;
        listener = null;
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

    private async Task Accept(Socket from)
    {
        try
        {
            while (true)
            {
                var socket = await from.AcceptAsync().ConfigureAwait(false);
                var link = new Link(socket, this, nextId++, Arrived);
                lock (links)
                {
                    links.Add(link);
                }

                link.Start();
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            if (from == listener)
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
