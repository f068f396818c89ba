using System.Net.Sockets;

namespace XNetwork;

/// <summary>One attempt to connect. A completion whose id is no longer the one awaited is stale.</summary>
public sealed class NetworkConnectionData(Socket connection)
{
    public const int UnavailableID = 0;

    private static int poolID;

    public readonly int id = Interlocked.Increment(ref poolID);

    public readonly Socket connection = connection;
}
