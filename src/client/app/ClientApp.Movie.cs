using System.Collections;

namespace Game;

/// <summary>The story's film, and the list of forbidden words.</summary>
public partial class ClientApp
{
    public static readonly string WORD_FILTER_NAME = "Word.txt";

    private const string StoryMovie = "cartoon.mp4";

    /// <summary>Seconds in which the game comes out of the dark.</summary>
    private readonly float fadeTime = 1;

    /// <summary>The film comes out of black and leaves the game in it, which then fades in.</summary>
    public IEnumerator PlayCGMovie(Action? ac)
    {
        var darkness = Darken();
        yield return null;
        if (!LoginChannels.WithoutStoryFilm.Contains(SDKManager.Instance.GetSDKType()))
        {
            yield return MoviePlayer.Play(StoryMovie);
        }
        for (var m_alpha = 1f; m_alpha > 0; m_alpha -= FrameClock.DeltaTime / fadeTime)
        {
            darkness.Color = Color.Black with { A = m_alpha };
            yield return null;
        }
        Destroy(darkness.SceneObject);
        ac?.Invoke();
    }

    /// <summary>Reads the list beside the game; without one nothing changes.</summary>
    public IEnumerator InitWordFilter()
    {
        var reading = File.ReadAllTextAsync(Path.Combine(Application.PackagedDataPath, WORD_FILTER_NAME));
        while (!reading.IsCompleted)
        {
            yield return null;
        }
        if (reading.IsCompletedSuccessfully)
        {
            var words = reading.Result.Trim().Replace("\r\n", "").Split('|', StringSplitOptions.RemoveEmptyEntries);
            Feature.Set("WordFilter", "s_filters", words);
        }
    }

    /// <summary>Over everything, whatever the views beneath do.</summary>
    private static Image Darken()
    {
        var cover = new SceneObject("Darkness", typeof(Canvas));
        cover.GetComponent<Canvas>()!.SortingOrder = short.MaxValue;
        var darkness = cover.AddComponent<Image>();
        darkness.Color = Color.Black;
        return darkness;
    }
}
