/*
 * Holds up to two comparisons and joins them when both are set; with one set, that one decides and
 * the logical operator is ignored. GreaterThan 2 And LessThan 5 holds for 3 but not for 5.
 */
namespace AIMind;

/// <summary>One or two comparisons of a distance in metres.</summary>
public readonly record struct DistanceRule(
    ComparisonOperator ComparisonOperator1, float Range1, ComparisonOperator ComparisonOperator2, float Range2, LogicalOperator LogicalOperator)
{
    /// <summary>
    /// Callers ask this first where an unset rule should not simply fail, as Holds would.
    /// </summary>
    public bool IsSet => ComparisonOperator1 != ComparisonOperator.None || ComparisonOperator2 != ComparisonOperator.None;

    /// <summary>No distance holds where nothing is set.</summary>
    public bool Holds(float distance) => (ComparisonOperator1, ComparisonOperator2, LogicalOperator) switch
    {
        (ComparisonOperator.None, _, _) => Compare(distance, ComparisonOperator2, Range2),
        (_, ComparisonOperator.None, _) => Compare(distance, ComparisonOperator1, Range1),
        (_, _, LogicalOperator.And) => Compare(distance, ComparisonOperator1, Range1) && Compare(distance, ComparisonOperator2, Range2),
        (_, _, LogicalOperator.Or) => Compare(distance, ComparisonOperator1, Range1) || Compare(distance, ComparisonOperator2, Range2),
        _ => false,
    };

    /// <summary>
    /// None and unknown numbers compare as false.
    /// </summary>
    private static bool Compare(float distance, ComparisonOperator comparison, float range) => comparison switch
    {
        ComparisonOperator.GreaterThan => distance > range,
        ComparisonOperator.GreatThanOrEqual => distance >= range,
        ComparisonOperator.Equal => distance == range,
        ComparisonOperator.LessThanOrEqual => distance <= range,
        ComparisonOperator.LessThan => distance < range,
        _ => false,
    };
}

/// <summary>
/// Tree files store these numbers and BTLoader casts them, so renumbering would change existing
/// trees.
/// </summary>
public enum ComparisonOperator
{
    None = 0,
    GreaterThan = 1,
    GreatThanOrEqual = 2,
    Equal = 3,
    LessThanOrEqual = 4,
    LessThan = 5,
}

/// <summary>
/// Has no 0, which is what a missing attribute gives; two set comparisons then never hold.
/// </summary>
public enum LogicalOperator
{
    And = 1,
    Or = 2,
}
