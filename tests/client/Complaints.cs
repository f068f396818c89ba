namespace Game.Tests;

public static class Complaints
{
    /// <summary>Errors, mistakes and the like, which the message has whole: xunit shows the beginning of a few.</summary>
    public static void None(IEnumerable<string> lines) => Assert.True(!lines.Any(), string.Join('\n', lines));
}
