using System.Collections;

namespace Game;

/// <summary>The films: before the login, and in the story.</summary>
public partial class ClientApp
{
    private const string StoryMovie = "cartoon.mp4";

    /// <summary>Seconds in which the game comes out of the dark.</summary>
    private readonly float fadeTime = 1;

    private Image? darkness;

    /// <summary>The film comes out of black and leaves the game in it, which then fades in.</summary>
    public IEnumerator PlayCGMovie(Action? ac)
    {
        darkness = Darken();
        yield return null;
        if (!LoginChannels.WithoutStoryFilm.Contains(SDKManager.Instance.GetSDKType()))
        {
            yield return ShowMovie(StoryMovie);
        }
        for (var m_alpha = 1f; m_alpha > 0; m_alpha -= FrameClock.DeltaTime / fadeTime)
        {
            darkness.Color = Color.Black with { A = m_alpha };
            yield return null;
        }
        EndDarkness();
        ac?.Invoke();
    }

    /// <summary>The first film comes before the settings are read.</summary>
    private static Wait ShowMovie(string name) => MoviePlayer.Play(name, !PrefsExt.GetBool(SettingManager.IsMusicOnName, SystemConfig.IsMusicOn));

    private void EndDarkness()
    {
        if (darkness != null)
        {
            Destroy(darkness.SceneObject);
            darkness = null;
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
