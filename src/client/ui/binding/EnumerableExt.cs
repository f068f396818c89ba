/*
 * Steps from an array's element to its neighbour, picks a random element and runs an action over a
 * sequence. Next and Back differ only in the direction that they hand to Step.
 */
namespace Foundation.Core;

/// <summary>Steps through arrays in a circle.</summary>
public static class EnumerableExt
{
    /// <summary>The first element when there is no current one.</summary>
    public static T Next<T>(this T[] array, T current) => Step(array, current, 1);

    public static T Back<T>(this T[] array, T current) => Step(array, current, -1);

    /// <summary>The default value of an empty sequence.</summary>
    public static T? Random<T>(this IEnumerable<T> sequence)
    {
        var all = sequence.ToList();
        return all.Count == 0 ? default : all[System.Random.Shared.Next(all.Count)];
    }

    /// <summary>
    /// Runs at once and returns the same sequence, so a lazy one is evaluated again when the result
    /// is enumerated.
    /// </summary>
    public static IEnumerable<T> ForEach<T>(this IEnumerable<T> sequence, Action<T> action)
    {
        ArgumentNullException.ThrowIfNull(action);
        foreach (var item in sequence)
        {
            action(item);
        }
        return sequence;
    }

    private static T Step<T>(T[] array, T current, int by)
    {
        if (array == null || array.Length == 0)
        {
            return current;
        }
        if (current == null)
        {
            return array[0];
        }
        var index = Array.IndexOf(array, current);
        // The added length keeps a step back from 0 in range: (0 - 1 + 3) % 3 = 2. An unknown
        // element has index -1, which leads forwards to the first and backwards to the last.
        return index < 0 && by < 0 ? array[^1] : array[(index + by + array.Length) % array.Length];
    }
}
