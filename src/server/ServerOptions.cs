namespace Practice;

public sealed class ServerOptions
{
    /// <summary>Port numbers; 0 takes a free one.</summary>
    public int WebPort { get; set; }
    public int LoginPort { get; set; }
    public int DataPort { get; set; }
    public int ChatPort { get; set; }
    public int CrossPort { get; set; }

    /// <summary>Where the world is kept; without it the world ends with the server.</summary>
    public string? WorldFile { get; set; }

    /// <summary>The folder with the update files that the web address serves.</summary>
    public string? WebFolder { get; set; }

    /// <summary>The first moment (UTC) of a server that moves only when `Step` is called; none for one that runs by itself.</summary>
    public DateTime? SteppedFrom { get; set; }

    /// <summary>The moment (UTC) at which the calendar of a server that runs by itself begins; none for the real one.</summary>
    public DateTime? Date { get; set; }

    /// <summary>That of the players' clocks; none for this machine's, and for UTC where the server is stepped.</summary>
    public TimeZoneInfo? Zone { get; set; }

    /// <summary>How many practice people live in the towns.</summary>
    public int People { get; set; }

    /// <summary>The accounts whose developers' lines are obeyed; "*" is everybody's.</summary>
    public IReadOnlyCollection<string> Developers { get; set; } = [];

    /// <summary>New roles fight before they see the town.</summary>
    public bool BeginsWithFight { get; set; }

    /// <summary>How long a role stays in the game without its client.</summary>
    public TimeSpan ReconnectWithin { get; set; } = TimeSpan.FromMinutes(5);

    /// <summary>The link of a client that says nothing for so long counts as broken. It has a heartbeat every 30 seconds.</summary>
    public TimeSpan QuietAtMost { get; set; } = TimeSpan.FromSeconds(90);

    /// <summary>How long each request is under way to a server that runs by itself, and 80 times that until it starts: whoever relies on a quick one errs.</summary>
    public TimeSpan Slowness { get; set; }
}
