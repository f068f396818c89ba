using Game;
using Package;
using XNetwork;

namespace Play;

/// <summary>What the game hears without a server that says it.</summary>
internal static class News
{
    /// <summary>As if the data server had sent it.</summary>
    public static void Hear<T>(T record, short state = Status.SUCCESS) where T : class =>
        NetworkService.Instance.HandlePacketData(NetworkUtility.GetRecvPacketsType(typeof(T)), (state, record), ServerType.Data);
}
