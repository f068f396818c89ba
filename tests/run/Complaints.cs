global using Complaints = Play.Complaints;
using Xunit;

namespace Play;

public static class Complaints
{
    /// <summary>Errors, mistakes and the like, which the message has whole: xunit shows the beginning of a few.</summary>
    public static void None<T>(IEnumerable<T> lines) => Assert.True(!lines.Any(), string.Join('\n', lines));
}
