using static Package.MemberTitleType;

namespace Practice;

/// <summary>The practice people in guilds: most live in some of their own, the others want to join that of a player.</summary>
public sealed class GuildPeople(PracticeServer server) : IFeature
{
    private const int Fewest = 4;

    /// <summary>As many as there are places in the guilds' war.</summary>
    private const int Most = 8;

    /// <summary>People for whom there is another guild.</summary>
    private const int Crowd = 4;
    private const int HighestLevel = 4;
    private const int LowestLevel = 12;

    /// <summary>A day's worth of what each of them melts in the guild's stove.</summary>
    private const int SpareEssence = 5;

    /// <summary>Days' worth of what they give where nobody has ever given: enough for the first boss.</summary>
    private const int FirstGifts = 2;

    private const string HourOfGifts = "12:00";
    private const string HourOfBosses = "19:00";

    /// <summary>Seconds for which a no holds.</summary>
    private const int AskAgainAfter = 86400;

    // Texts: a name and, behind all names, the notice.
    private static readonly int[] Names = [788440, 788441, 788442, 788443, 793011, 793012, 793013, 793014];
    private const int NoticeBehind = 4;

    private static readonly TimeSpan SomebodyAsksAfter = TimeSpan.FromSeconds(60);

    private Guilds Guilds => server.Feature<Guilds>();

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.After(SomebodyAsksAfter, () => LetSomebodyAsk(player));
            foreach (var guild in Guilds.All.Where(guild => guild.Applicants.Exists(one => one.Role == player.Role.Id)))
            {
                Consider(guild, player.Role); // a server that stops forgets what it was about to decide
            }
        };
        server.Feature<Calendar>().At(HourOfGifts, CareForGuilds);
        server.Feature<Calendar>().At(HourOfBosses, CareForGuilds);
    }

    /// <summary>Founds theirs, and more of them in a world that has grown. Every fifth stays alone.</summary>
    public void Settle(IReadOnlyList<Role> people)
    {
        var members = people.Where(static (role, index) => role.Level >= LowestLevel && index % 5 != 0).Reverse().ToList();
        int count = Math.Clamp(members.Count / Crowd, Fewest, Most);
        int first = Guilds.All.Count(IsTheirs);
        members.RemoveAll(role => Guilds.Of(role) != null);
        if (first >= count || members.Count < count - first)
        {
            return;
        }

        var founded = new List<Guild>();
        for (int index = first; index < count; index++)
        {
            var guild = Guilds.Found(members[index - first], server.Content.Text(Names[index]), server.Content.Text(Names[index] + NoticeBehind), LowestLevel, index % 2 == 0);
            guild.Level = HighestLevel - HighestLevel * index / count;
            founded.Add(guild);
        }
        for (int index = founded.Count; index < members.Count; index++)
        {
            Guilds.Enrol(founded[index % founded.Count], members[index], (index / founded.Count) switch { 1 => MTT.ViceChairman, 2 => MTT.Manager, _ => MTT.Normal });
        }
    }

    /// <summary>What they do at noon and in the evening. The server's start makes up for it: many players come later than that.</summary>
    internal void CareForGuilds()
    {
        var done = server.World.Own<GuildCares>();
        int noon = LastDayOf(HourOfGifts);
        if (done.Gifts != noon)
        {
            int days = done.Gifts == 0 ? FirstGifts : noon - done.Gifts;
            done.Gifts = noon;
            Donate(days);
        }
        int evening = LastDayOf(HourOfBosses);
        if (done.Bosses != evening)
        {
            done.Bosses = evening;
            server.Feature<GuildBosses>().LetLeadersCall();
        }
    }

    private int LastDayOf(string hour) => server.Time.DayOf(server.Time.Last([hour]));

    private bool IsTheirs(Guild guild) => server.World.Find(guild.Chairman.Role) is { IsPlayed: false };

    /// <summary>Where practice people lead, everybody is welcome after a while.</summary>
    internal void Consider(Guild guild, Role applicant)
    {
        if (IsTheirs(guild))
        {
            server.LinkTime.After(TimeSpan.FromSeconds(server.Random.Next(3, 8)), () =>
            {
                if (guild.Applicants.Exists(one => one.Role == applicant.Id) && !Guilds.IsFull(guild))
                {
                    Guilds.Enrol(guild, applicant);
                }
            });
        }
    }

    /// <summary>One after the other, while a player leads a guild and there is room.</summary>
    private void LetSomebodyAsk(Player player)
    {
        player.After(SomebodyAsksAfter, () => LetSomebodyAsk(player));
        if (Guilds.Of(player.Role) is { } guild && guild.Chairman.Role == player.Role.Id && guild.Applicants.Count == 0
            && server.World.Roles.Find(role => !role.IsPlayed && role.Level >= Math.Max(LowestLevel, guild.LowestLevel) && Guilds.Of(role) == null && MayAsk(guild, role)) is { } person)
        {
            try
            {
                Guilds.Apply(guild, person);
                person.Own<GuildLife>().AskAgain[guild.Id] = server.Time.Second + AskAgainAfter;
            }
            catch (Refusal)
            {
                // it is full
            }
        }
    }

    private bool MayAsk(Guild guild, Role role) => Guilds.BarOf(role) == 0 && Guilds.PauseOf(role, guild, AskAgainAfter) == 0;

    /// <param name="days">that they do it for; fewer than 1 when the calendar was set back</param>
    private void Donate(int days)
    {
        foreach (var guild in days < 1 ? [] : Guilds.All)
        {
            foreach (var role in Guilds.People(guild).Where(static role => !role.IsPlayed).ToList())
            {
                Guilds.Reward(guild, role, "DonateReward", days);
                server.Things.Give(role, Guilds.EssenceItem, SpareEssence * days);
            }
            if (IsTheirs(guild))
            {
                Raise(guild);
            }
        }
    }

    /// <summary>As far as the fund goes, but for what the next boss costs.</summary>
    private void Raise(Guild guild)
    {
        while (Guilds.NextLevelOf(guild) is { } next && guild.Fund >= next.num + server.Feature<GuildBosses>().PriceOfCall(guild))
        {
            Guilds.Raise(guild, server.World.Find(guild.Chairman.Role)!);
        }
    }
}

/// <summary>The last days on which practice people have done something for their guilds.</summary>
public sealed class GuildCares
{
    /// <summary>Donations.</summary>
    public int Gifts { get; set; }

    /// <summary>Called for the evening.</summary>
    public int Bosses { get; set; }
}
