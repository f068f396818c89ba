namespace ViewGallery;

/// <summary>The views that this process looks at.</summary>
/// <param name="share">as 0/4; none for all</param>
/// <param name="wanted">the names of some; none for all</param>
internal sealed class GalleryShare(string share, IEnumerable<string> wanted)
{
    private readonly int[] parts = [.. (share ?? "0/1").Split('/').Select(int.Parse)];
    private readonly HashSet<string> wanted = [.. wanted];
    private int asked;

    /// <summary>Every process asks for the same views in the same order.</summary>
    public bool Takes(string view) => wanted.Count > 0 ? wanted.Contains(view) : asked++ % parts[1] == parts[0];
}
