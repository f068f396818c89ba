namespace Engine;

/// <summary>Housekeeping over all loaded assets.</summary>
public static class Assets
{
    /// <summary>Lets go what nothing refers to any more. Over by the next frame; a routine can yield it.</summary>
    public static Wait UnloadUnused()
    {
        var frame = FrameClock.FrameCount;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, false);
        return new WaitUntil(() => FrameClock.FrameCount > frame);
    }
}
