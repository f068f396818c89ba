using System.Buffers;

namespace Engine;

/// <summary>Where a line may end: between Chinese characters, after spaces and hyphens, and never before closing marks.</summary>
internal static class LineBreaks
{
    private const int FirstWideCode = 0x2e80;

    private static readonly SearchValues<char> NeverFirst = SearchValues.Create("，。、；：？！）》」』】〕〉…—”’％℃·,.;:?!)]}>%");
    private static readonly SearchValues<char> NeverLast = SearchValues.Create("（《「『【〔〈“‘([{<");

    public static bool IsAllowed(int before, int after)
    {
        if (after == ' ')
        {
            return false;
        }
        if (before is ' ' or '-')
        {
            return true;
        }
        return (before >= FirstWideCode || after >= FirstWideCode)
            && !Contains(NeverFirst, after) && !Contains(NeverLast, before);
    }

    private static bool Contains(SearchValues<char> marks, int code) => code < 0x10000 && marks.Contains((char)code);
}
