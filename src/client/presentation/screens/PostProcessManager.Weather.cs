/*
 * Reads a list of timed weathers and switches each on, at once or through a timer. The overload
 * that takes text splits the list and hands each entry to the overload that takes an id, which
 * picks the effect. The ids of the timers are kept until DelWeatherTimerIds cancels them at the
 * unloading of a scene, so that a late entry can't begin in the next one.
 */
using System.Globalization;

namespace Game;

/// <summary>The weather that monsters bring: "1:0;2:5:8" is rain at once, and lightning after five seconds. It ends with the scene.</summary>
public partial class PostProcessManager
{
    private const char SPLIT_KEY_VALUE = ':';
    private const char SPLIT_ELEMENT = ';';

    private const int Rain = 1;
    private const int Lightning = 2;
    private const int Blossom = 3;

    /// <summary>Seconds that may pass between two flashes where the list doesn't say.</summary>
    private const float LightningPause = 10;

    private readonly List<uint> m_weatherTimerIds = [];

    /// <summary>What comes after a mistake is left out.</summary>
    public void ControlWeather(string args)
    {
        if (string.IsNullOrEmpty(args))
        {
            return;
        }
        foreach (var element in args.Split(SPLIT_ELEMENT))
        {
            var parts = element.Split(SPLIT_KEY_VALUE);
            // Entries before a bad one are already on or timed by now. An empty entry, as after a
            // closing ';', ends the list here too.
            if (parts.Length < 2 || !int.TryParse(parts[0], out var weather) || !int.TryParse(parts[1], out var seconds))
            {
                Log.Error($"'{element}' is no weather, in '{args}'");
                return;
            }
            var argument = parts.ElementAtOrDefault(2) ?? "";
            // Zero and less act at once, which also keeps negative numbers out of the cast to
            // uint.
            if (seconds < 1)
            {
                ControlWeather(weather, argument);
            }
            else
            {
                m_weatherTimerIds.Add(TimerHeap.AddTimer((uint)seconds * 1000, 0, ControlWeather, weather, argument));
            }
        }
    }

    public void ControlWeather(int weatherId, string argument)
    {
        switch (weatherId)
        {
            case Rain:
                EnableRain(true);
                break;
            // "2:5" gives an empty argument and takes 10 seconds, "2:5:8" takes 8. Text that is no
            // number fits neither case, and nothing happens.
            case Lightning when argument.Length == 0:
                EnableLightning(true, LightningPause);
                break;
            case Lightning when float.TryParse(argument, CultureInfo.InvariantCulture, out var pause):
                EnableLightning(true, pause);
                break;
            case Blossom:
                EnableYingHua(true);
                break;
        }
    }

    public void EnableRain(bool bEnable)
    {
        if (GameLevelManager.IsPostProcessReachQuality(Plain) && RainEffectManager.Instance is { } rain && rain)
        {
            rain.EnableRain(bEnable);
        }
    }

    /// <summary>Only some scenes have trees that shed their petals.</summary>
    public void EnableYingHua(bool bEnable) => SceneObject.Find("YingHua")?.Transform.Find("yinghua")?.SceneObject.SetActive(bEnable);

    private void DelWeatherTimerIds()
    {
        m_weatherTimerIds.ForEach(TimerHeap.DelTimer);
        m_weatherTimerIds.Clear();
    }
}
