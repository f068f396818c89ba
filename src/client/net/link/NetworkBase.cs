/*
 * Keeps the server type for the links that derive from it.
 */
namespace XNetwork;

public abstract class NetworkBase(ServerType serverType)
{
    protected readonly ServerType serverType = serverType;
}
