namespace Practice;

/// <summary>When something is on, on the players' clocks. The `Calendar` makes them and tells of their changes.</summary>
/// <param name="from">the times that aren't over yet at a moment, in their order</param>
public sealed class OpenTimes(Func<DateTime, IEnumerable<(DateTime Begin, DateTime End)>> from)
{
    public bool Contains(DateTime moment) => from(moment).Any(time => time.Begin <= moment);

    /// <summary>When it begins, or ends if it is on; null when it never will again.</summary>
    public DateTime? NextChange(DateTime moment)
    {
        foreach (var (begin, end) in from(moment))
        {
            return begin > moment ? begin : end;
        }
        return null;
    }
}
