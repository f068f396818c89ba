namespace Practice;

/// <summary>Two guilds against each other, until their time is up.</summary>
/// <param name="endUtc">seconds since 1970</param>
public sealed class GuildWarMatch(PracticeServer server, Guild left, Guild right, int endUtc)
{
    private Guild? winner;

    public Guild Left => left;

    public Guild Right => right;

    public int EndUtc => endUtc;

    public bool IsOver => winner != null;

    public Guild End() => winner ??= server.Feature<Guilds>().PowerOf(left) >= server.Feature<Guilds>().PowerOf(right) ? left : right;
}
