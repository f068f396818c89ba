namespace Engine;

/// <summary>
/// The pictures out of bundles that are still in use. A bundle goes as soon as it has been read and comes again for the next
/// who needs a picture of it: that one takes the same instead of a copy, which would be unpacked and take the device's memory anew.
/// </summary>
internal static class LivingTextures
{
    private static readonly Dictionary<string, WeakReference<Texture>> ByPath = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The one in use, unless the file has another picture now.</summary>
    public static Texture Share(string path, Texture read)
    {
        if (ByPath.TryGetValue(path, out var known) && known.TryGetTarget(out var living) && living && living.IsSameAs(read))
        {
            return living;
        }
        ByPath[path] = new WeakReference<Texture>(read);
        return read;
    }

    public static void Reset() => ByPath.Clear();
}
