/*
 * Gives the stages of a link; the default is NotConnected.
 */
namespace XNetwork;

public enum NetworkConnectState
{
    NotConnected = 0,
    Connecting = 1,
    Connected = 2,
}
