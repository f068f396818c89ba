using System.Net;

namespace Game;

/// <summary>A link that waits for its reconnect. The callbacks are kept with it and never called.</summary>
public sealed record ReconnectMessage(IPEndPoint ipEndPoint, ServerType serverType, Action? onConnectSuccessCallBack, Action? onConnectFailedCallBack)
{
    public bool IsSameLink(ReconnectMessage other) => serverType == other.serverType && ipEndPoint.Equals(other.ipEndPoint);
}
