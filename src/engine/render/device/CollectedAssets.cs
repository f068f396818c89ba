using System.Collections.Concurrent;

namespace Engine;

/// <summary>Something that holds memory of the graphics device.</summary>
internal interface IDeviceMemory
{
    void Free();
}

/// <summary>
/// Assets that were collected while they held memory of the graphics device. Only the thread that draws may free it, so
/// finalizers bring them here.
/// </summary>
internal static class CollectedAssets
{
    private static readonly ConcurrentQueue<IDeviceMemory> Waiting = new();

    public static void Add(IDeviceMemory asset) => Waiting.Enqueue(asset);

    /// <summary>Once a frame.</summary>
    public static void Free()
    {
        while (Waiting.TryDequeue(out var asset))
        {
            asset.Free();
        }
    }
}
