namespace Practice;

public static class Chance
{
    /// <summary>One of them; what weighs twice as much comes twice as often.</summary>
    public static T Draw<T>(this Random random, IReadOnlyList<T> from, Func<T, int> weight)
    {
        int left = random.Next(Math.Max(1, from.Sum(weight)));
        return from.First(each => (left -= weight(each)) < 0);
    }

    public static T Pick<T>(this Random random, IReadOnlyList<T> from) => from[random.Next(from.Count)];

    /// <summary>The place of one of these weights.</summary>
    public static int Draw(this Random random, IReadOnlyList<int> weights) =>
        random.Draw([.. Enumerable.Range(0, weights.Count)], place => weights[place]);
}
