namespace Practice;

/// <summary>One of the places that two guilds fight for. Whoever stands there alone takes it, and keeps it when he goes.</summary>
public sealed class GuildWarMine(JunTuanZhanDou row)
{
    /// <summary>It is taken; the client counts in thousandths.</summary>
    private const int Taken = 1000;

    public JunTuanZhanDou Row => row;

    public int Id => row.CollectionId;

    public Guild? Owner { get; private set; }

    /// <summary>Who is about to take it, or has.</summary>
    public Guild? Taker { get; private set; }

    public int Progress { get; private set; }

    /// <summary>Seconds for which it still yields twice as much.</summary>
    public int Rich { get; private set; }

    /// <summary>Runs while a player is down there. The others fall by the dice.</summary>
    public Fight? Fight { get => field is { IsOver: false } ? field : null; set; }

    private int waited;
    private (Guild? Taker, int Progress) told;

    /// <summary>A second of a guild that is alone there.</summary>
    /// <returns>whether that was the last one needed</returns>
    public bool Take(Guild guild, int people)
    {
        if (guild != Taker)
        {
            (Taker, Progress) = (guild, 0);
        }
        if (guild == Owner || (Progress += row.Occupy + row.AddOccupy * (people - 1)) < Taken)
        {
            Progress = guild == Owner ? Taken : Progress;
            return false;
        }

        (Owner, Progress, Rich, waited) = (guild, Taken, row.Multiple, 0);
        return true;
    }

    /// <summary>Whether those who are there have something new to hear since the last call.</summary>
    public bool HasMoved()
    {
        var before = told;
        told = (Taker, Progress);
        return told != before;
    }

    /// <summary>Nobody is there: what wasn't finished is lost.</summary>
    public void Rest() => (Taker, Progress) = (Owner, Owner == null ? 0 : Taken);

    /// <summary>A second of work.</summary>
    /// <param name="isAbroad">it lies on the side of the others, and yields more</param>
    public int Yield(bool isAbroad)
    {
        int times = Rich > 0 ? 2 : 1;
        Rich = Math.Max(0, Rich - 1);
        if (Owner == null || ++waited < row.CoordinateTime)
        {
            return 0;
        }
        waited = 0;
        return (row.Resource + (isAbroad ? row.AddResource : 0)) * times;
    }
}
