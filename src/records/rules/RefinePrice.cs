#nullable enable

using System.Globalization;
using GameData;

namespace Rules;

/// <summary>The gold that it takes to refine.</summary>
public static class RefinePrice
{
    /// <param name="points">what the things are worth together</param>
    public static long Of(ITables tables, int points) =>
        (long)Math.Ceiling(points * decimal.Parse(tables.Row<GlobalParams>("refine_body_exp_to_gold_coin")?.value ?? "0", CultureInfo.InvariantCulture));
}
