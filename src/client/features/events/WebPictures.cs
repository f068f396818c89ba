namespace Game;

/// <summary>
/// Pictures from the web, kept while the game runs. Addresses come from the server's operators and may lead anywhere: only
/// web addresses are fetched, and nothing larger than a screen.
/// </summary>
public sealed class WebPictures
{
    private const int MostBytes = 4 << 20;
    private const int LongestSide = 2048;

    private static readonly HttpClient Web = new() { Timeout = TimeSpan.FromSeconds(30), MaxResponseContentBufferSize = MostBytes };

    private readonly Dictionary<string, Texture> pictures = [];
    private readonly HashSet<string> asked = [];

    public static bool IsAllowed(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);

    /// <summary>Null until it has come; also when it never will.</summary>
    public Texture? Find(string address) => pictures.GetValueOrDefault(address);

    /// <param name="then">runs when a picture has come</param>
    public void Fetch(string address, Action then)
    {
        if (!IsAllowed(address) || pictures.ContainsKey(address) || !asked.Add(address))
        {
            return;
        }
        System.Threading.Tasks.Task.Run(async () =>
        {
            var file = await TryLoad(address);
            Loom.QueueOnMainThread(() =>
            {
                if (asked.Remove(address) && file != null && Read(file) is { } picture)
                {
                    pictures[address] = picture;
                    then();
                }
            });
        });
    }

    /// <summary>Also drops what is still on its way.</summary>
    public void Clear()
    {
        foreach (var picture in pictures.Values)
        {
            EngineObject.Destroy(picture);
        }
        pictures.Clear();
        asked.Clear();
    }

    internal static Texture? Read(byte[] file)
    {
        try
        {
            var picture = Texture.FromFile(file);
            return picture is { Width: <= LongestSide, Height: <= LongestSide } ? picture : null;
        }
        catch (Exception e) when (e is InvalidDataException or ArgumentException)
        {
            return null;
        }
    }

    private static async System.Threading.Tasks.Task<byte[]?> TryLoad(string address)
    {
        try
        {
            return await Web.GetByteArrayAsync(address);
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException)
        {
            Log.Info($"the picture {address} can't be had: {e.Message}");
            return null;
        }
    }
}
