using System.Collections;
using System.Diagnostics;
using GameData;
using Records;

namespace Game;

/// <summary>
/// Uses the time of the film, which nobody can skip. All is done as if somebody had asked for it, and nothing relies on it:
/// what isn't there when the film ends, or without one, comes when it is wanted.
/// </summary>
public static class HeadStart
{
    /// <summary>Milliseconds of a frame, so that the film's pictures come in time.</summary>
    private const double Longest = 20;

    /// <summary>Reads the tables.</summary>
    public static IEnumerator Run()
    {
        yield return null; // the film's first picture
        if (Application.Platform != Platform.Desktop || !EngineHost.HasWindow)
        {
            yield break; // a phone may get other content right after the film, and without a window nobody watches one
        }
        var start = Stopwatch.GetTimestamp();
        foreach (var row in typeof(ChineseData).Assembly.GetTypes().Where(IsRow))
        {
            if (Stopwatch.GetElapsedTime(start).TotalMilliseconds > Longest)
            {
                yield return null;
                start = Stopwatch.GetTimestamp();
            }
            if (!MoviePlayer.IsPlaying)
            {
                yield break;
            }
            TableOf(row).InitIfThere();
        }
    }

    private static bool IsRow(Type type) =>
        type.Namespace == nameof(GameData) && type.IsSubclassOf(typeof(Record)) && !type.Name.EndsWith("_ARRAY", StringComparison.Ordinal);

    private static ITableReader TableOf(Type row) =>
        (ITableReader)typeof(DataReader<>).MakeGenericType(row).GetProperty(nameof(DataReader<>.Reader))!.GetValue(null)!;
}
